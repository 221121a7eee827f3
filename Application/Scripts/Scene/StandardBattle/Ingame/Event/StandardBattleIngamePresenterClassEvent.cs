/*
 * Sets up the extra view of an event battle and joins it to the model. Prepare builds the event
 * view first, puts its display methods into the model's delegates and its button into the view,
 * and only then runs the base preparation. The timeline for a new card follows last, and only when
 * the model has such cards.
 */
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngamePresenterClassEvent(Roles roles, StandardBattleIngameModelControClassEvent control)
    : StandardBattleIngamePresenter(roles, control)
{
    readonly StandardBattleIngameModelControClassEvent _model = roles.Model<StandardBattleIngameModelControClassEvent>();
    readonly GashaIngameCardSpriteModel _gashaIngameCard = roles.Model<GashaIngameCardSpriteModel>();
    readonly StandardBattleIngameResourceHandlerClassEvent _resourceHandlerClassEvent = new();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var classEvent = View.GetClassEvent(await _resourceHandlerClassEvent.TaskCreateClassEvent(View.Transform, Token));
        (_model.ActionSetResultData, _model.FuncTaskDisplayResult) = (classEvent.SetResultData, classEvent.TaskDisplayResult);
        (_model.FuncTaskDisplayReward, _model.FuncTaskNewGetCard) = (classEvent.TaskDisplayReward, classEvent.TaskDisplayCardGet);
        classEvent.SetButtonAction(_model.ClassEventButtonAction);
        await base.Prepare(cancellationToken);
        // Null and an empty list both stop here, and TaskDisplayCardGet then has no timeline to
        // play.
        if (_model.GetNewGetCardModels() is not [_, ..] cards) return;

        var timeline = _resourceHandlerClassEvent.GetGashaTimelineController(classEvent.LinkTimeline);
        classEvent.SetGashaTimelineController(timeline);
        timeline.Init([.. cards]);
        timeline.SetCardSpriteModel(_gashaIngameCard);
        await _gashaIngameCard.CardSpriteLoad([.. cards], Token);
    }

    /// <summary>
    /// Field initialisers run before the base constructor, so the handler exists however early this
    /// is called.
    /// </summary>
    protected override StandardBattleIngameResourceHandler CreateResourceHanlder() => _resourceHandlerClassEvent;

    protected override void CreateHandlerObject()
    {
        if (_model.IsRewardGetCard) _resourceHandlerClassEvent.CreateObjectHandler();
    }
}
