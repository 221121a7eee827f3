/*
 * Runs the usual presenter on the tutorial's model, without an end request, and connects the guide
 * to the parts it lights.
 */
namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>
/// Passes arguments of its own, so the base finds them non-null; with the repeat flag off, the flow
/// cannot lead into another run.
/// </summary>
public sealed class ResearchResultPresenterTutorial(Roles roles) : ResearchResultPresenter(roles, new(false))
{
    readonly ResearchResultModelProgressTutorial _progressTutorial = roles.Model<ResearchResultModelProgressTutorial>();
    readonly ResearchResultTutorialView _tutorialView = roles.View<ResearchResultTutorialView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        // Has to come first, since the base sets the usual second part of the progress, which is
        // replaced below.
        await base.Prepare(cancellationToken);
        MainView.RightBottomView.SetHiddenDisassembly(true);
        ModelProgress.FuncTaskPlayProgressSecond = MainView.TaskPlayProgresSecondTutorial;
        _progressTutorial.FuncGetRectTransform = _tutorialView.GetMaskTargetRectTrasnsform;
        _progressTutorial.ActionSetButtonOneshot = _tutorialView.SetButtonOneshotAction;
    }

    /// <summary>
    /// The practice run was reported earlier, so nothing is sent and the arguments stay as passed.
    /// </summary>
    protected override Task TaskResearchEndRequest(CancellationToken cancellationToken) => Task.CompletedTask;
}
