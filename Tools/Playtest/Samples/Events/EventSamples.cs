/*
 * Opens the scenes and dialogs of a class event, from its top page to the boss fight and the
 * tickets in the result. Most samples work on the shared Event, while two search all events for
 * one that fits. Where a picture needs a history, Prepare makes it before the scene opens; derived
 * samples then change only the clock, the tab or the moment that is shown.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.ResearchResult;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Playtest.Samples;

class EventTopSample() : SceneSample<EventTopScene>(static () => EventTopScene.ToNextScene(Event))
{
    public override Task Prepare(Walk walk)
    {
        // Comes before the scene is opened, and holds for EventLastDaySample too, which inherits
        // it.
        KnowHelp();
        return Task.CompletedTask;
    }
}

/// <summary>With the countdown, when the panel has turned to the featured reward.</summary>
sealed class EventLastDaySample : EventTopSample
{
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 14, 22) };

    public override Task Pose(Walk walk) => walk.Wait(4.5);
}

/// <summary>
/// Ended is judged by the date of the last request, not by the device's clock. First throws if no
/// event ended before it.
/// </summary>
sealed class EventEndedSample() : SceneSample<EventTopScene>(static () =>
    EventTopScene.ToNextScene(DomainModelManager.AllClassEventModelCollection.First(static held => held.EndDate < HttpRequestManager.LastRequestDate)));

sealed class EventRewardListSample() : DialogSample<EventRewardListDialog>(static token => EventRewardListDialog.Open(new(Event), token));

/// <summary>
/// The effects are worked out for the first research deck, so its cards decide what the dialog
/// lists.
/// </summary>
class EventSpecialEffectSample() : DialogSample<ClassEventSpecialEffectDialog>(static token =>
    ClassEventSpecialEffectDialog.Open(new(Event, new(DomainModelManager.GetAllResearchDeckModelCollection()[0])), token));

sealed class EventSpecialEffectSkillsSample : EventSpecialEffectSample
{
    public override Task Pose(Walk walk) => walk.TapTab(0);
}

sealed class EventSpecialEffectCardsSample : EventSpecialEffectSample
{
    public override Task Pose(Walk walk) => walk.TapTab(1);
}

/// <summary>A beginner, in the event for which there are the fewest cards.</summary>
sealed class EventSpecialEffectBeginnerSample() : DialogSample<ClassEventSpecialEffectDialog>(static token => ClassEventSpecialEffectDialog.Open(new(
    DomainModelManager.AllClassEventModelCollection.MinBy(static held =>
        DomainModelManager.GetAllCardModelCollection().Count(card => card.HasCard && card.HasEventSpecialEffect(held.EventId)))!,
    new(DomainModelManager.GetAllResearchDeckModelCollection()[0])), token))
{
    /// <summary>
    /// This player also decides which event is opened, since the lambda counts owned cards with an
    /// effect for each event and takes the lowest count: of 4, 0 and 2 it takes the event with 0,
    /// and of equal counts the first.
    /// </summary>
    public override Setup Setup => new(FirstPlayer.Beginner);
}

class EventBattleLevelSample() : SceneSample<ClassEventBattleLevelScene>(static () => ClassEventBattleLevelScene.ToNextScene(Event));

sealed class EventBattleLevelsSample : EventBattleLevelSample
{
    public override async Task Prepare(Walk walk)
    {
        // Each fight is awaited before the next begins, so level 2 is fought only once level 1 is
        // over, and all three are done when the scene opens.
        for (var level = 1; level <= 3; level++) await Fight(CEventBattleDifficulty.Easy, level);
    }

    public override async Task Pose(Walk walk)
    {
        await walk.Tap("buttons.0");
        await walk.Wait(1);
    }
}

class EventBattleDeckSample()
    : SceneSample<ClassEventBattleDeckScene>(static () => ClassEventBattleDeckScene.ToNextScene(new(Event, Boss(CEventBattleDifficulty.Easy), 1)));

/// <summary>With what the event lays over the battle.</summary>
sealed class EventBossFightSample : EventBattleDeckSample
{
    /// <summary>
    /// Opening goes on past the deck scene into the battle and ends when the boss appears, so the
    /// 9.5 seconds of Pose count from there, however long the loading took.
    /// </summary>
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Tap("startButton");
        await walk.Until(static () => FightWalk.Shows<StandardBattleIngameCharaMenace>(), "meet the boss");
    }

    public override Task Pose(Walk walk) => walk.Wait(9.5);
}

/// <summary>
/// Moves through SceneManager with null for arguments; Forget lets the lambda return before the
/// move is done.
/// </summary>
sealed class EventTicketsSample() : SceneSample<ResearchResultScene>(static () => SceneManager.MoveTo(SceneType.ResearchResult, null).Forget())
{
    public override Task Pose(Walk walk) => walk.ReachResultPage("buttonEventTop");
}
