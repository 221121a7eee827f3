/*
 * Tells the player what an exchange has brought. Open passes the arguments through the facilitator
 * to the presenter, whose Start leaves the work to the view's SetItem: it writes the message,
 * shows the number now held where there is one, and loads the icon.
 */
namespace Pelso.Scene.Exchange;

public sealed class ExchangeListCompleteDialog() : DialogBase<ExchangeListCompleteDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    ExchangeCommon.Prefabs + "PrefabParts/Dialog/Dialog_ExchangeItem.prefab")
{
    public override string TitleText => StringCategory.UIExchange.Text("Dialog_Title03");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<ExchangeListCompleteDialog>(args, token);

    /// <param name="ExchangeCount">how many pieces have come; of a set, how many sets</param>
    /// <param name="PossessionNum">none for what is not counted</param>
    /// <param name="IsPartInBox">the player could not hold all of it</param>
    public sealed record DialogArgs(ExchangeRewardModel ExchangeRewardModel, int ExchangeCount, int? PossessionNum, bool IsPartInBox) : IDialogArgs;
}

public sealed class ExchangeListCompleteDialogFacilitator : DialogFacilitatorBase<ExchangeListCompleteDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Pink("OK")];

    protected override PresenterBase CreatePresenter() => new ExchangeListCompleteDialogPresenter(Roles, Args);
}

public sealed class ExchangeListCompleteDialogPresenter(Roles roles, ExchangeListCompleteDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ExchangeListCompleteDialogView _view = roles.View<ExchangeListCompleteDialogView>();

    public override Task Start(CancellationToken cancellationToken) => _view.SetItem(args, Token);
}

public sealed class ExchangeListCompleteDialogView : ViewBase
{
    [Field] Text _description = null!;
    [Field] RewardIconView _icon = null!;
    [Field] SceneObject _possessionNumBase = null!;
    [Field] CommonUISptiteNum01View _possessionNum = null!;

    public async Task SetItem(ExchangeListCompleteDialog.DialogArgs args, CancellationToken token)
    {
        var (offer, count, possession, isPartInBox) = args;
        // The note about the part that went to the box follows on a line of its own, and only when
        // there is such a part.
        _description.Value = StringCategory.UIExchange.Text("ExchangeItemDone", ExchangeCommon.GetName(offer), count)
            + (isPartInBox ? '\n' + StringCategory.UIExchange.Text("ExchangeItemRest") : "");
        // Null hides the number altogether, whereas a real 0 is shown. The 0 written below for
        // null is therefore not seen.
        _possessionNumBase.SetActive(possession != null);
        _possessionNum.SetValue(possession ?? 0);
        await _icon.Show(offer, token);
        // Written once Show has finished, so that nothing Show puts on the icon can replace the
        // count.
        _icon.Item.SetItemNum(count);
    }
}
