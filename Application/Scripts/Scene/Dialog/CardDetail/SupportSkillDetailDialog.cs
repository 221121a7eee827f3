namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>One support effect, or the bond that a card starts with, in words.</summary>
public sealed class SupportSkillDetailDialog() : DialogBase<SupportSkillDetailDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_SupportEffect.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Tab_SupportEffect");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<SupportSkillDetailDialog>(args, token);

    public sealed record DialogArgs(ISupportEffectInfoWithCardModel? InfoWithCardModel, IBondStartDashInfo? BondStartDashInfo) : IDialogArgs;
}

public sealed class SupportSkillDetailDialogFacilitator : PanelListFacilitatorBase<SupportSkillDetailDialog.DialogArgs>
{
    protected override Task Fill(PanelListView view, CancellationToken cancellationToken)
    {
        var panel = view.Add<SupportEffectPanel01View>();
        if (Args.InfoWithCardModel is { } effect) panel.SetSupportEffect(effect);
        else panel.SetInitialBond(Args.BondStartDashInfo!);
        return Task.CompletedTask;
    }
}
