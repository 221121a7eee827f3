/*
 * Tests buying with real money against a local store and the game's server. Start builds a store
 * over the folder of the game, a controller for the platform and a fresh list of offers; the tests
 * then buy, restore and compare the paid diamonds of the player. The store keeps its payments in
 * purchases.json, which is how a payment outlives its controller. Tests damage, lock or put back
 * that file to imitate a program that ended at a bad moment.
 */
using Api.App.Classes.Shop;
using Pelso.Scene.Shop;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.Application.Tests.Shop;

/// <summary>Each new controller over the same folder is a new start of the program.</summary>
public sealed class PurchaseTests : IDisposable
{
    const int Diamonds = 100;

    readonly PlayedGame _game = new(new(Pelso.Server.FirstPlayer.Beginner));
    /// <summary>
    /// Filled by Start, so Offer can be read only after a Start has been awaited.
    /// </summary>
    ProductModelCollection _offers = null!;

    ProductModel Offer => _offers.FindById(1)!;
    string Purchases => Path.Combine(_game.Folder, "purchases.json");
    static int Paid => DomainModelManager.GetUserStatusModel().DiamondPaid;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The last two values say how often the goods have come after the purchase and after a
    /// restore. PayAndLose has 0 and 1: the purchase returns false with 0 diamonds, and the restore
    /// brings the 100.
    /// </summary>
    [Theory]
    [InlineData(StorePlatform.Android, StoreOutcome.Pay, 1, 1)]
    [InlineData(StorePlatform.IOS, StoreOutcome.Pay, 1, 1)]
    [InlineData(StorePlatform.Android, StoreOutcome.Cancel, 0, 0)]
    [InlineData(StorePlatform.Android, StoreOutcome.Fail, 0, 0)]
    [InlineData(StorePlatform.Android, StoreOutcome.PayAndLose, 0, 1)]
    [InlineData(StorePlatform.IOS, StoreOutcome.PayAndLose, 0, 1)]
    public void The_goods_come_once_for_a_payment_and_never_without(StorePlatform platform, StoreOutcome outcome, int atOnce, int inTheEnd) =>
        _game.Play(async _ =>
        {
            // Start is awaited before Offer is evaluated, so the offer comes from the list that
            // this start has loaded.
            Assert.Equal(atOnce == 1, await (await Start(Task.FromResult(outcome), platform)).Purchase(Offer, default));
            Assert.Equal(atOnce * Diamonds, Paid);
            await RestoreAll(platform);
            Assert.Equal(inTheEnd * Diamonds, Paid);
        });

    [Theory]
    [InlineData(11)]
    [InlineData(12)]
    public void What_can_be_bought_only_once_is_not_offered_again(long offerId) => _game.Play(async _ =>
    {
        var store = await Start(Task.FromResult(StoreOutcome.Pay));
        var offer = _offers.FindById(offerId)!;
        Assert.True(new ShopData(offer, 0).IsCanPay);
        await store.Purchase(offer, default);
        Assert.False(new ShopData(offer, 0).IsCanPay);
        // A new start loads the offers again, so the second check rests on what the server says
        // and not on the object changed by the purchase.
        await Start(Task.FromResult(StoreOutcome.Pay));
        Assert.False(new ShopData(_offers.FindById(offerId)!, 0).IsCanPay);
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ended_before_or_after_the_server_has_given_it_is_given_once(bool wasGiven) => _game.Play(async _ =>
    {
        await (await Start(Task.FromResult(StoreOutcome.PayAndLose))).Purchase(Offer, default);
        // Keeps the file as it was with the payment still open. Put back after a restore, it makes
        // the store present the same payment again, and the server must not give the goods twice:
        // the sum stays 100 in both cases.
        var unconfirmed = File.ReadAllBytes(Purchases);
        if (wasGiven) await RestoreAll();
        File.WriteAllBytes(Purchases, unconfirmed);
        await RestoreAll();
        Assert.Equal(Diamonds, Paid);
    });

    [Fact]
    public void A_payment_is_restored_although_its_offer_has_ended() => _game.Play(async _ =>
    {
        await (await Start(Task.FromResult(StoreOutcome.PayAndLose))).Purchase(Offer, default);
        // The store gets no function to ask the player, as a restore has no need to ask.
        var later = new PurchaseControllerAndroid(new(_game.Folder, null!));
        // The paid offer is left out of the list, so the restore has to work from the payment
        // alone.
        await later.InitializeProduct([.. _offers.Where(offer => offer != Offer)], default);
        Assert.True(await later.Restore(default));
        Assert.Equal(Diamonds, Paid);
    });

    [Fact]
    public void A_store_that_cannot_start_has_no_prices_and_sells_nothing() => _game.Play(async _ =>
    {
        // Held open without sharing until the test ends, so the store cannot open its file.
        using var held = File.Open(Purchases, FileMode.Create, FileAccess.Write, FileShare.None);
        var store = await Start(Task.FromResult(StoreOutcome.Pay));
        Assert.Equal((0, false), (store.GetStorePrice(Offer), await store.Purchase(Offer, default)));
    });

    [Fact]
    public void A_damaged_file_does_not_close_the_shop() => _game.Play(async _ =>
    {
        // JSON that breaks off in the middle of a name, as after an interrupted write.
        File.WriteAllText(Purchases, "[{\"Trans");
        Assert.True(await (await Start(Task.FromResult(StoreOutcome.Pay))).Purchase(Offer, default));
    });

    [Fact]
    public void An_answer_that_never_comes_is_waited_for_until_the_caller_gives_up() => _game.Play(async walk =>
    {
        using var caller = new CancellationTokenSource();
        // Nobody completes this source, so the question to the player stays open and the token is
        // the one way out.
        var purchase = (await Start(new TaskCompletionSource<StoreOutcome>().Task)).Purchase(Offer, caller.Token);
        await walk.Wait(120);
        Assert.False(purchase.IsCompleted);
        caller.Cancel();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => purchase);
        // Without a payment the server must not have been asked to verify one.
        Assert.DoesNotContain(ShopApi.Verifyandroid.Path, _game.Line.Asked);
    });

    [Fact]
    public void A_store_that_cannot_ask_keeps_nobody_waiting() => _game.Play(async _ =>
    {
        var controller = await Start(Task.FromException<StoreOutcome>(new InvalidDataException()));
        await Assert.ThrowsAsync<InvalidDataException>(() => controller.Purchase(Offer, default));
    });

    [Fact]
    public void A_shop_whose_list_does_not_come_leads_to_the_title_without_an_error() => _game.Play(async walk =>
    {
        _game.Line.CutOnce(Api.App.Classes.Info.InfoApi.Product.Path);
        ShopManager.Display();
        await walk.Press(1);
        await walk.Scene(SceneType.TitleTop);
    });

    async Task<IPurchaseManager> Start(Task<StoreOutcome> outcome, StorePlatform platform = StorePlatform.Android)
    {
        // The store gets the given task as its answer whatever it asks, so a test can hand in an
        // outcome, a failure or a task that does not end.
        var store = new LocalStore(_game.Folder, (_, _) => outcome);
        IPurchaseManager controller = platform == StorePlatform.Android ? new PurchaseControllerAndroid(store) : new PurchaseControllerIOS(store);
        _offers = (await APIProductList.Request(default)).ProductModelCollection;
        await controller.InitializeProduct(_offers, default);
        return controller;
    }

    /// <summary>
    /// Restores as a new start of the program would. The answer Cancel makes sure that nothing new
    /// is paid on the way.
    /// </summary>
    async Task RestoreAll(StorePlatform platform = StorePlatform.Android)
    {
        var controller = await Start(Task.FromResult(StoreOutcome.Cancel), platform);
        // IsExistRestoreProduct is read before Restore runs, so the result must be true exactly
        // when something was open.
        Assert.Equal(controller.IsExistRestoreProduct, await controller.Restore(default));
        // Nothing may be left open, neither in this controller nor in one that reads the store
        // afresh.
        Assert.False(controller.IsExistRestoreProduct || (await Start(Task.FromResult(StoreOutcome.Cancel), platform)).IsExistRestoreProduct);
    }
}
