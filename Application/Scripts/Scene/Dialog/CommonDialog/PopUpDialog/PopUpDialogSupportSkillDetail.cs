/*
 * Shows the name, detail and level of a support effect in a pop-up. SetUp opens it from a long tap
 * on a panel, and Open can also be called directly by code that has its own long-tap state. The
 * effect travels in DialogArgs to the facilitator, whose Fill hands it to the view.
 */
namespace Pelso.Scene.Dialog;

public sealed class PopUpDialogSupportSkillDetail() : PopUpDialogBase<PopUpDialogSupportSkillDetailFacilitator>("Dialog_PopUpSupportSkill")
{
    public static void SetUp(SupportEffectPanel03View panel, ISupportEffectInfoWithCardModel effect, Transform popUpLink, CancellationToken token) =>
        PopUpWiring.OfPanel(panel.PanelTransform, panel.OnLongTap, panel.OnLongTapEnd, isLongTap => Open(effect, popUpLink, isLongTap, token), token);

    /// <summary>
    /// The caller owns isLongTap and passes it in, as the dialog only gets a read-only view of the
    /// hold.
    /// </summary>
    public static Task<DialogResult> Open(ISupportEffectInfoWithCardModel effect, Transform popUpLink, ReadOnlyReactiveProperty<bool> isLongTap,
        CancellationToken token) => Open<PopUpDialogSupportSkillDetail>(new DialogArgs(effect, popUpLink, isLongTap), token);

    public sealed record DialogArgs(ISupportEffectInfoWithCardModel SupportEffectInfo, Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap)
        : PopUpDialogArgs(PopUpLink, IsLongTap);
}

public sealed class PopUpDialogSupportSkillDetailFacilitator
    : PopUpDialogFacilitatorBase<PopUpDialogSupportSkillDetail.DialogArgs, PopUpDialogSupportSkillDetailViewMain>
{
    protected override Task Fill(PopUpDialogSupportSkillDetailViewMain view, CancellationToken token)
    {
        view.SetSupportEffectInfo(Args.SupportEffectInfo);
        // Nothing is loaded, so the view is complete when the setter returns.
        return Task.CompletedTask;
    }
}

public sealed class PopUpDialogSupportSkillDetailViewMain : PopUpDialogSkillViewBase
{
    [Field] CommonUISptiteNum01View _numSkillLv = null!;

    /// <summary>
    /// Asks only for ISupportEffectInfo, as the card model that comes with the argument plays no
    /// part in the display.
    /// </summary>
    public void SetSupportEffectInfo(ISupportEffectInfo supportEffectInfo)
    {
        SetWords(supportEffectInfo.EffectName, supportEffectInfo.EffectDetail);
        _numSkillLv.SetValue(supportEffectInfo.EffectLv);
    }
}
