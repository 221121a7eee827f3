/*
 * Shows a research skill in a pop-up while its panel is held. SetUp wires the panel, the long tap
 * opens the dialog with the skill model in DialogArgs, and Fill passes that model on to the view.
 * The view sets the words and the colour set at once and returns the loading of the icon as its
 * task.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog;

public sealed class PopUpDialogResearchSkillDetail() : PopUpDialogBase<PopUpDialogResearchSkillDetailFacilitator>("Dialog_PopUpResearchSkill")
{
    public static void SetUp(ResearchSkillPanel03View panel, ResearchPartSkillModel researchPartSkillModel, Transform popUpLink, CancellationToken token) =>
        PopUpWiring.OfPanel(panel.PanelTransform, panel.OnLongTap, panel.OnLongTapEnd,
            isLongTap => Open<PopUpDialogResearchSkillDetail>(new DialogArgs(researchPartSkillModel, popUpLink, isLongTap), token), token);

    public sealed record DialogArgs(ResearchPartSkillModel ResearchPartSkillModel, Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap)
        : PopUpDialogArgs(PopUpLink, IsLongTap);
}

public sealed class PopUpDialogResearchSkillDetailFacilitator
    : PopUpDialogFacilitatorBase<PopUpDialogResearchSkillDetail.DialogArgs, PopUpDialogResearchSkillDetailViewMain>
{
    /// <summary>
    /// Returns the view's task, so filling is not over until the icon frame has been set.
    /// </summary>
    protected override Task Fill(PopUpDialogResearchSkillDetailViewMain view, CancellationToken token) =>
        view.SetResearchPartSkillModel(Args.ResearchPartSkillModel, token);
}

public sealed class PopUpDialogResearchSkillDetailViewMain : PopUpDialogSkillViewBase
{
    [Field] IconResearchSkillView _iconResearchSkillView = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    public Task SetResearchPartSkillModel(ResearchPartSkillModel researchPartSkillModel, CancellationToken cancellationToken)
    {
        SetWords(researchPartSkillModel.SkillName, researchPartSkillModel.SkillDetail);
        // The section counts from 1 and the colour sets from 0, so section 2 takes index 1. An
        // undefined section throws here, before the icon is asked for.
        _colorSetController.applyingColorSetIndex = SetOf(researchPartSkillModel.EffectSection, "researchPartSkillModel.EffectSection");
        return _iconResearchSkillView.SetIconFrame(researchPartSkillModel, cancellationToken);
    }
}
