/*
 * Tests buying: what a receipt gives, when it is turned down, and which offers may be bought at
 * all. Buy sends a freshly sealed receipt through Verifyios, while Refusal only asks Checkandroid
 * about an offer and returns the codes.
 */
using Api.App.Classes.Shop;
using Api.App.Classes.User;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class ShopTests : IDisposable
{
    const long Pass = 11, FirstSet = 12;

    readonly Device _device = new(FirstPlayer.Beginner);
    long _transactions;

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Counts up the transaction, so that two purchases of one offer are not taken for the same
    /// receipt. Offer 1 becomes pelso.product001, made out to this player's OpenId.
    /// </summary>
    StoreReceipt ReceiptOf(long offer) => new(++_transactions, $"pelso.product{offer:000}", _device.Rows<UUser>()[0].OpenId);

    void Buy(long offer) => _device.Call(ShopApi.Verifyios, new() { Receipt = ReceiptOf(offer).Seal() });

    (int, int) Refusal(long offer) => _device.Refused(ShopApi.Checkandroid, new() { ProductDeliveryId = offer });

    int PassPresents => _device.Look(static visit => visit.Rows<UPresentBoxContent>().Count(static present => present.PresentBoxContentMessage == "月間パス"));

    [Fact]
    public void A_receipt_gives_once()
    {
        var before = _device.Status.DiamondPaid;
        var (data, signature) = ReceiptOf(1).Sign();
        // Both calls must succeed, as a device may repeat a purchase whose answer it missed, yet
        // the 100 diamonds and the log entry come once.
        for (var twice = 0; twice < 2; twice++) _device.Call(ShopApi.Verifyandroid, new() { PurchaseData = data, Signature = signature });
        Assert.Equal(before + 100, _device.Status.DiamondPaid);
        Assert.Single(_device.Call(ShopApi.History).UProductGetLog!);
    }

    [Fact]
    public void A_forged_changed_foreign_or_senseless_receipt_gives_nothing()
    {
        // In order: nothing, text of the wrong form, a rightly signed text that is no receipt, a
        // product changed after sealing, another buyer, and a product that is not on offer.
        string?[] receipts =
        [
            null, "a b", $"{StoreReceipt.SignatureOf("a receipt")} a receipt",
            ReceiptOf(1).Seal().Replace("001", "007"), (ReceiptOf(1) with { Buyer = 1 }).Seal(), ReceiptOf(999).Seal(),
        ];
        Assert.All(receipts, receipt => Assert.Equal((493, 1), _device.Refused(ShopApi.Verifyios, new() { Receipt = receipt })));
    }

    [Fact]
    public void A_child_may_spend_five_thousand_a_month_and_a_set_sells_out()
    {
        // Born ten calendar years ago, so under age on any day of the year.
        _device.Call(UserApi.UserBirthday, new() { UserBirthday = $"{_device.Now.Year - 10}0101" });
        Buy(FirstSet);
        Buy(5);
        // After the two purchases, what is left of the month's limit still covers offer 3 but not
        // offer 4.
        _device.Call(ShopApi.Checkios, new() { ProductDeliveryId = 3 });
        Assert.Equal((493, 3), Refusal(4));
        Assert.Equal((493, 3), Refusal(FirstSet));
    }

    [Fact]
    public void The_pass_pays_on_thirty_days_and_cannot_be_bought_meanwhile()
    {
        Buy(Pass);
        Assert.Equal((493, 3), Refusal(Pass));
        // One start-up more than the pass has days: 31 visits must bring 30 presents, and on the
        // last day the pass can be bought again.
        for (var day = 0; day < 31; day++)
        {
            _device.Now += TimeSpan.FromDays(1);
            _device.StartUp();
        }
        Assert.Equal(30, PassPresents);
        _device.Call(ShopApi.Checkandroid, new() { ProductDeliveryId = Pass });
    }
}
