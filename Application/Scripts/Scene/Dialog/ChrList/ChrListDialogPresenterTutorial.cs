/*
 * Leads the player to a tap on an overlay button and then ends the dialog with hero 1. The cell
 * beneath does not handle that tap, so the voice and the result are given here.
 */
using static Pelso.SystemManager.TutorialManager;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>The guide, who is already there, leads to the first hero.</summary>
public sealed class ChrListDialogPresenterTutorial(Roles roles) : ChrListDialogPresenter(roles)
{
    const int GuideLine = 6;

    readonly ChrListDialogViewTutorial _viewTutorial = roles.View<ChrListDialogViewTutorial>();

    public override async Task TaskUpdate()
    {
        _viewTutorial.Object.SetActive(true);
        // Shows page 1 whatever page the selected hero had opened.
        ModelControl.SetCharacterDataList((CClassType)1);
        await new Guide().Line(GuideLine).Hole(1, _viewTutorial.UnMaskRectTransform).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop)
            .Press(_viewTutorial.Button).HoleOff(1).Play(Token);
        var first = DomainModelManager.GetCharaModel(1)!;
        ChrListDialogModelControl.PlayVoice(first);
        DialogEnd(first);
    }
}
