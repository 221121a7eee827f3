/*
 * Joins the event's progress model to the extra views of the result. Numbers and notice go from
 * the model to the view, and the chosen way out goes back from the view to the model, which
 * UpdateEndOther then asks to move.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The result of a run during an event: a sixth page has its tickets, and two more ways out.</summary>
public sealed class ResearchResultPresenterClassEvent(Roles roles, ResearchResultScene.SceneArgs? sceneArgs) : ResearchResultPresenter(roles, sceneArgs)
{
    readonly ResearchResultModelProgressClassEvent _modelClassEvent = roles.Model<ResearchResultModelProgressClassEvent>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var view = MainView.ResultClassEvent;
        MainView.InitializeClassEvent();
        (_modelClassEvent.ActionSetClassEventResult, _modelClassEvent.ActionSetEventCampaignNotice) =
            (view.SetClassEventResult, view.SetResult03EventCampaignNotice);
        // The model's two actions are set before this call, so they are ready for its Initialize;
        // the second progress animation and the way out are joined after it.
        await base.Prepare(cancellationToken);
        (_modelClassEvent.FuncTaskPlayProgressSecond, view.ActionSetResultMoveType) = (view.TaskClassEventResult, _modelClassEvent.SetResultMoveType);
    }

    protected override void ViewSwitch() => MainView.SwitchResultView();
    /// <summary>
    /// Changes the scene only if one of the event's ways out was chosen.
    /// </summary>
    protected override void UpdateEndOther() => _modelClassEvent.MoveEventScene();
}
