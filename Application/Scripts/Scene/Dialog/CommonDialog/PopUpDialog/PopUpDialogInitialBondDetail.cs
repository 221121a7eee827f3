/*
 * Shows the detail of an initial bond in a pop-up. SetUp ties the long tap of a panel to Open,
 * which packs the bond info into DialogArgs. The facilitator's Fill then hands that info to the
 * view, which writes the words and the number.
 */
namespace Pelso.Scene.Dialog;

/// <summary>Shares its body with the pop-up of a support effect.</summary>
public sealed class PopUpDialogInitialBondDetail() : PopUpDialogBase<PopUpDialogInitialBondDetailFacilitator>("Dialog_PopUpSupportSkill")
{
    /// <summary>
    /// The lambda gets isLongTap from PopUpWiring, so the pop-up can follow the same hold that
    /// opened it.
    /// </summary>
    public static void SetUp(SupportEffectPanel03View panel, IBondStartDashInfo bondStartDash, Transform popUpLink, CancellationToken token) =>
        PopUpWiring.OfPanel(panel.PanelTransform, panel.OnLongTap, panel.OnLongTapEnd, isLongTap => Open(bondStartDash, popUpLink, isLongTap, token), token);

    public static Task<DialogResult> Open(IBondStartDashInfo bondStartDash, Transform popUpLink, ReadOnlyReactiveProperty<bool> isLongTap,
        CancellationToken token) => Open<PopUpDialogInitialBondDetail>(new DialogArgs(bondStartDash, popUpLink, isLongTap), token);

    public sealed record DialogArgs(IBondStartDashInfo BondStartDashInfo, Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap)
        : PopUpDialogArgs(PopUpLink, IsLongTap);
}

public sealed class PopUpDialogInitialBondDetailFacilitator
    : PopUpDialogFacilitatorBase<PopUpDialogInitialBondDetail.DialogArgs, PopUpDialogInitialBondDetailViewMain>
{
    protected override Task Fill(PopUpDialogInitialBondDetailViewMain view, CancellationToken token)
    {
        // Setting words and a number needs no loading, so Fill ends with a completed task.
        view.SetBondNum(Args.BondStartDashInfo);
        return Task.CompletedTask;
    }
}

public sealed class PopUpDialogInitialBondDetailViewMain : PopUpDialogSkillViewBase
{
    [Field] CommonUISptiteNum01View _numBondNum = null!;

    public void SetBondNum(IBondStartDashInfo bondStartDashInfo)
    {
        // The name depends on the rarity alone, while the detail is built from the whole info.
        SetWords(InitialBondText.Name(bondStartDashInfo.Rarity), InitialBondText.Detail(bondStartDashInfo));
        _numBondNum.SetValue(bondStartDashInfo.EffectLv);
    }
}
