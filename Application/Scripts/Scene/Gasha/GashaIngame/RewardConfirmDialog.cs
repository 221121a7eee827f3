/*
 * Shows one bonus in a dialog with a single close button. Open hands the arguments to the dialog
 * manager; the facilitator builds the presenter from them, the presenter's Start passes them to
 * the view, and the view has its one item fill in icon, name and amount. Nothing is kept or sent
 * back, so the caller must have chosen the bonus already.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The bonus of the latest draw of ten, shown after every draw.</summary>
public sealed class RewardConfirmDialog() : DialogBase<RewardConfirmFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_RewardConfirm.prefab")
{
    public override string TitleText => StringCategory.UIMission.Text("Dialog_ReceiptComplete");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<RewardConfirmDialog>(args, token);

    public sealed record DialogArgs(GashaModel.GashaBonusInfo RewaedInfo) : IDialogArgs;
}

public sealed class RewardConfirmFacilitator : DialogFacilitatorBase<RewardConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close with { Color = DialogButtonColor.Pink }];
    protected override PresenterBase CreatePresenter() => new RewardConfirmPresenterMain(Roles, Args);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The sheet is hidden before the base step, so it is already gone when the dialog comes
        // in.
        dialogFrame.HideSheet();
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class RewardConfirmPresenterMain(Roles roles, RewardConfirmDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly RewardConfirmViewMain _viewMain = roles.View<RewardConfirmViewMain>();

    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(args, Token);
}

public sealed class RewardConfirmViewMain : ViewBase
{
    [Field] RewardConfirmItem _baseItem = null!;

    public Task SetUp(RewardConfirmDialog.DialogArgs args, CancellationToken token) => _baseItem.Init(args.RewaedInfo, token);
}

public sealed class RewardConfirmItem : Component
{
    [Field] IconItemView _iconView = null!;
    [Field] Text _itemName = null!;
    [Field] CommonUISptiteNum01View _itemNum = null!;

    public async Task Init(ICommonItemRewardInfo reward, CancellationToken token)
    {
        // The icon is awaited before its own number is hidden, so that setting it cannot bring the
        // number back; the amount stands in _itemNum instead.
        await _iconView.SetItemIcon(reward, token);
        _iconView.HideItemNum();
        _itemName.Value = IconItemView.GetRewradName(reward);
        _itemNum.SetValue(reward.Num);
    }
}
