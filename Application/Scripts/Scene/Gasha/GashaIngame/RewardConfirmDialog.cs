namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The bonus that a draw of ten has brought.</summary>
public sealed class RewardConfirmDialog() : DialogBase<RewardConfirmFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_RewardConfirm.prefab")
{
    public override string TitleText => StringCategory.UIMission.Text("Dialog_ReceiptComplete");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<RewardConfirmDialog>(args, token);

    public sealed record DialogArgs(GashaModel.GashaBonusInfo RewaedInfo) : IDialogArgs;
}

public sealed class RewardConfirmFacilitator : DialogFacilitatorBase<RewardConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter() =>
        new GashaDialogPresenter(Roles, token => Roles.View<RewardConfirmViewMain>().SetUp(Args.RewaedInfo, token));
}

public sealed class RewardConfirmViewMain : ViewBase
{
    [Field] IconItemView _iconView = null!;
    [Field] Text _itemName = null!;
    [Field] CommonUISptiteNum01View _itemNum = null!;

    public async Task SetUp(ICommonItemRewardInfo reward, CancellationToken token)
    {
        await _iconView.SetItemIcon(reward, token);
        _iconView.HideItemNum();
        _itemName.Value = IconItemView.GetRewradName(reward);
        _itemNum.SetValue(reward.Num);
    }
}
