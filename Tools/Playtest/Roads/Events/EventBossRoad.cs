/*
 * Fights a hard boss that survives two battles and keeps its damage from one to the next.
 * Prearrange stores the state in a start of its own: a boss already hurt at level 20 and a deck
 * with three slots emptied. The walk then tries the limits of the boost, changes to level 21 in
 * spite of the warning, and uses Continue to leave each unfinished battle. A last fight without
 * screens spends tickets, after which choosing a level leads to the research deck.
 */
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Playtest.Roads;

/// <summary>A boss that outlasts a battle, the question before its damage is dropped for another level, and tickets that run out.</summary>
sealed class EventBossRoad : Road
{
    public override void Go(PlayedGame game)
    {
        game.Prearrange(static visit =>
        {
            WoundHardBoss(visit);
            // Deck 1 keeps its first stone alone, which holds the damage low enough for the boss
            // to outlast both battles.
            var deck = visit.Rows<Api.App.Classes.PartsResponse.UBattleDeck>().Find(1)!;
            (deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4) = (-1, -1, -1);
        });
        game.Play(static async walk =>
        {
            await walk.OpenEvent();
            var hard = Boss(CEventBattleDifficulty.Hard);
            await walk.Tap("eventBattleButton");
            await walk.Scene(SceneType.EventBattleLevel);
            await walk.Tap("buttons.3/button");
            Walk.Expect(Walk.All<ClassEventBattleLevelViewLevelPanel>().Count == 0, "the bonus battle has not occurred");
            await walk.ChooseBoss(CEventBattleDifficulty.Hard, 1);
            // Row 1 is level 21, while the stored damage of 4500 belongs to level 20, so the bar
            // has to be full.
            Walk.Expect(walk.Driver.Find("bar/value")!.GetComponent<Engine.Interface.Image>()!.FillAmount == 1, "another level's damage does not count");
            for (var step = 0; step < 4; step++) await walk.Tap("moreButton");
            Walk.Expect(!walk.IsShown("moreButton"));
            await walk.Tap("startButton");
            await walk.Answer<TextDialogS>();
            for (var step = 0; step < 4; step++) await walk.Tap("fewerButton");
            await walk.Tap("startButton");
            // This answer keeps level 20 and its damage. Answer 1 further down gives them up and
            // starts the fight at level 21.
            await walk.Answer<TextDialogS>();
            Walk.Expect(hard.EventBattleLv == 20);
            await walk.Tap("startButton");
            await walk.Answer<TextDialogS>(1);
            await Continue(walk);
            var damage = hard.TotalBattleDamage;
            // An unfinished battle leaves its damage on the boss but pays no points yet.
            Walk.Expect(hard.EventBattleLv == 21 && damage > 0 && Event.CurrentEventPt == 0);

            await walk.ChooseBoss(CEventBattleDifficulty.Hard);
            await walk.Tap("startButton");
            await Continue(walk);
            Walk.Expect(hard.TotalBattleDamage > damage);
            // Sent as a bare request, so the level screen stays open and the next taps can go on
            // from it.
            await Fight(CEventBattleDifficulty.Easy);
            await walk.Scene(SceneType.EventBattleLevel);
            await walk.Tap("buttons.2");
            await walk.Tap("Level");
            await walk.Answer<TextDialogS>(1);
            await walk.Scene(SceneType.ResearchDeck);
        });
    }

    /// <summary>
    /// For a battle that the boss survives: the result has to show its continue mark and not the
    /// win mark. The reward list is opened on the way, and the last tap leaves the result.
    /// </summary>
    static async Task Continue(Walk walk)
    {
        await walk.SkipFight();
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameClassEventResult>("continue");
        Walk.Expect(walk.IsShown("resultJudge/continue") && !walk.IsShown("resultJudge/win"));
        await walk.Tap("buttonRewardList");
        await walk.Answer<EventRewardListDialog>();
        await walk.Tap("next");
    }
}
