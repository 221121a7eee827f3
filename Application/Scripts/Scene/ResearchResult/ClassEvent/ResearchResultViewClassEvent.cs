/*
 * Runs the event's part of the result: it waits for the player, switches the earlier page off,
 * brings in the ticket page with its bottom buttons, then races three ways out. The owner has to
 * fill the action and function properties before TaskClassEventResult runs, since they are called
 * without a null check. The exact destination goes out through ActionSetResultMoveType, and the
 * return value only tells Home from Other.
 */
using static Pelso.Scene.ResearchResult.ResearchResultDefine;
using static Pelso.Scene.ResearchResult.ResearchResultDefineClassEvent;

namespace Pelso.Scene.ResearchResult;

/// <summary>The event's page of drops and its page of tickets, and the choice of where to go from that.</summary>
public sealed class ResearchResultViewClassEvent : CancellableView
{
    [Field] ResearchResultRightResult03ViewClassEvent _result03View = null!;
    [Field] ResearchResultRightResult06ViewClassEvent _result06View = null!;
    [Field] ResearchResultRightBottomViewClassEvent _bottomViewClassEvent = null!;

    public ResearchResultRightResult03ViewClassEvent Result03ClassEvent => _result03View;
    public Action ActionDisplayResult05Off { get; set; } = null!;
    public Action ActionAutoStop { get; set; } = null!;
    public Action<ResultMoveType> ActionSetResultMoveType { get; set; } = null!;
    public Func<PlayKey, Task> FuncTaskRightBottomButtonAnimation { get; set; } = null!;
    public Func<Task> FuncTaskWaitButton { get; set; } = null!;

    public void SetClassEventResult(ResearchResultClassEventData data) => _result06View.SetEventResultData(data);
    public void SetResult03EventCampaignNotice(EventCampaignNoticeData data) => _result03View.SetEventCampaign(data);

    public async Task<ResultType> TaskClassEventResult()
    {
        await Task.WhenAll(FuncTaskRightBottomButtonAnimation(PlayKey.In), FuncTaskWaitButton());
        ActionDisplayResult05Off();
        // Started but not awaited yet, so that the blink is set off without waiting for both
        // entrances to end.
        var entrance = Task.WhenAll(_result06View.TaskPlayAanimation(PlayKey.In), _bottomViewClassEvent.TaskPlayAanimation(PlayKey.In));
        _result06View.PlayChaostoneBlink();
        await entrance;
        ActionAutoStop();

        using var choice = new Cancellation();
        choice.CreateCancellationTokenSource(Token);
        Task[] ways = [FuncTaskWaitButton(), _bottomViewClassEvent.TaskWaitOneShotEventTop(choice.Token),
            _bottomViewClassEvent.TaskWaitOneShotEventBattle(choice.Token)];
        var first = await Task.WhenAny(ways);
        // WhenAny does not throw for the task it hands back, so this await is what brings up that
        // task's failure or cancellation.
        await first;
        // The place in the array becomes the enum's number, so the order of ways has to follow the
        // values of ResultMoveType.
        var move = (ResultMoveType)Array.IndexOf(ways, first);
        ActionSetResultMoveType(move);
        return move == ResultMoveType.None ? ResultType.Home : ResultType.Other;
    }
}
