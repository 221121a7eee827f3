/*
 * Lets the player choose a number of exchanges and returns it with the button pressed. The
 * presenter works out the highest number allowed and gives it to the value selector, which reports
 * each choice back so that the view can update the total price. When a button closes the dialog,
 * Answer reads the selector's count into the result.
 */
namespace Pelso.Scene.Exchange;

/// <summary>Asks how often an offer is to be taken.</summary>
public sealed class ExchangeListConfirmDialog() : DialogBase<ExchangeListConfirmDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    ExchangeCommon.Prefabs + "PrefabParts/Dialog/Dialog_ExchangeConfirm.prefab")
{
    public override string TitleText => "交換確認";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ExchangeListConfirmDialog, DialogResult>(args, token);

    public sealed record DialogArgs(long ExchangeId, ExchangeRewardModel RewardItem) : IDialogArgs;

    /// <summary>
    /// The count is filled in on a cancel too, so callers have to look at IsCancel first.
    /// </summary>
    public sealed record DialogResult(bool IsCancel, int ExchangeCount) : IDialogResult;
}

public sealed class ExchangeListConfirmDialogFacilitator : DialogFacilitatorBase<ExchangeListConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIExchange.Text("BtnExchange"))];

    /// <summary>
    /// The arguments carry only the exchange's id; its model is looked up here and must exist.
    /// </summary>
    protected override PresenterBase CreatePresenter() =>
        new ExchangeListConfirmDialogPresenter(Roles, DomainModelManager.GetExchangeModel(Args.ExchangeId)!, Args.RewardItem);

    /// <summary>
    /// Button 0 is Cancel because it stands first in Buttons; changing that order changes the
    /// meaning of this test.
    /// </summary>
    protected override IDialogResult Answer(int button) =>
        new ExchangeListConfirmDialog.DialogResult(button == 0, Roles.View<ExchangeListSelectValueView>().Count);
}

public sealed class ExchangeListConfirmDialogPresenter(Roles roles, ExchangeModel exchange, ExchangeRewardModel offer) : PresenterBase(roles)
{
    /// <summary>
    /// Upper bound for an offer whose remaining count is negative, which stands for no limit.
    /// </summary>
    const int MostAtOnce = 999;

    public override Task Start(CancellationToken cancellationToken)
    {
        var view = Roles.View<ExchangeListConfirmDialogView>();
        // The callback ties the two views together: every count chosen is turned into a new total.
        Roles.View<ExchangeListSelectValueView>()
            .Initialize(GetMaxExchangeCount(), count => view.SetNeedExchangeItemNum(offer.ExchangeConsumeOptionNum, count), Token);
        view.SetItemRewardInfo(offer);
        view.SetExchangeCount(offer.RemainingExchangeCount, offer.ExchangeLimitCount);
        // An offer without a limit has no stock to show, so the figures set just above are hidden.
        view.SetActiveExchangeCount(offer.ExchangeLimitCount != ExchangeCommon.NoLimit);
        return Task.WhenAll(view.SetIcon(offer, Token), view.SetExchangeItem(exchange, offer.ExchangeConsumeOptionNum, Token));
    }

    /// <summary>
    /// The smaller of what is left and what the player can pay for. With 5 left, a price of 30 and
    /// 100 in hand, 100 / 30 gives 3, so 3 is the most. Without a limit, 100000 in hand at a price
    /// of 10 would pay for 10000, which is cut to 999. A price of 0 gives 0 and so avoids the
    /// division.
    /// </summary>
    int GetMaxExchangeCount() => Math.Min(
        offer.RemainingExchangeCount < 0 ? MostAtOnce : offer.RemainingExchangeCount,
        offer.ExchangeConsumeOptionNum == 0 ? 0 : ExchangeCommon.GetExchangeItemPossesionNum(exchange) / offer.ExchangeConsumeOptionNum);
}

public sealed class ExchangeListConfirmDialogView : ViewBase
{
    [Field] RewardIconView _icon = null!;
    [Field] Text _itemName = null!, _itemDetail = null!;
    [Field] SceneObject _exchangeCountObject = null!;
    [Field] ExchangeListConfirmNumView _exchangeCount = null!;
    [Field] CurrencyView _needExchangeItemNum = null!, _possessionExchangeItemNum = null!;
    [Field] CommonUISptiteNum01View _exchangeCountNum = null!;

    public Task SetIcon(ExchangeRewardModel offer, CancellationToken token) => _icon.Show(offer, token);
    public void SetExchangeCount(int remaining, int limit) => _exchangeCount.SetValue(remaining, limit);
    public void SetActiveExchangeCount(bool isShown) => _exchangeCountObject.SetActive(isShown);

    public void SetItemRewardInfo(ExchangeRewardModel offer) =>
        (_itemName.Value, _itemDetail.Value) = (ExchangeCommon.GetName(offer), ExchangeCommon.GetRewradDetail(offer));

    /// <summary>The price of one, beside what the player has.</summary>
    public Task SetExchangeItem(ExchangeModel exchange, int price, CancellationToken token)
    {
        // Matches the price shown next, which is that of a single exchange.
        _exchangeCountNum.SetValue(1);
        return Task.WhenAll(_needExchangeItemNum.Show(exchange, price, token),
            _possessionExchangeItemNum.Show(exchange, ExchangeCommon.GetExchangeItemPossesionNum(exchange), token));
    }

    public void SetNeedExchangeItemNum(int price, int count)
    {
        // A price of 30 taken 4 times shows 120. For counts up to the maximum the total stays
        // within what the player holds, since that maximum comes from dividing the holding by the
        // price.
        _needExchangeItemNum.SetAmount(price * count);
        _exchangeCountNum.SetValue(count);
    }
}
