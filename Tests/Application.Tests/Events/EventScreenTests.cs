/*
 * Plays the class event's screens in a running game. `Play` arranges the server's rows, starts a
 * `PlayedGame` and runs the given visit in it; some visits only compute with the loaded models,
 * others walk through scenes by tapping. Helpers such as `Event`, `Boss`, `Tickets` and
 * `WoundHardBoss` come from `EventWalk` through the static import. The expected numbers depend on
 * both the rows arranged and the game's own content.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Playtest.Roads;
using Pelso.Scene;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Application.Tests.Events;

public sealed class EventScreenTests
{
    [Fact]
    public void Damage_counts_only_at_its_own_level_which_leads_the_list() => Play(WoundHardBoss, static _ =>
    {
        var hard = Boss(CEventBattleDifficulty.Hard);
        // The wounded level 20 comes first, then the level above it and the one below.
        Assert.Equal([20, 21, 19], ClassEventBattleLevelCommon.LevelsOf(hard).Take(3));
        // The pair is full and remaining health: 4,500 damage was done at level 20, and level 1 is
        // untouched.
        Assert.Equal((21_400, 16_900), BattleClasssEventCommon.HpAt(hard, 20));
        Assert.Equal((10_000, 10_000), BattleClasssEventCommon.HpAt(hard, 1));
        return Task.CompletedTask;
    });

    /// <summary>
    /// The colour changes after each full ten, so 10 is still 0 and 11 is 1. The top level takes
    /// colour 2 at once, even when it is only level 8.
    /// </summary>
    [Theory]
    [InlineData(10, 30, 0), InlineData(11, 30, 1), InlineData(20, 30, 1), InlineData(21, 30, 2), InlineData(8, 8, 2)]
    public void Levels_change_their_colour_every_ten_and_at_the_top(int level, int top, int colour) =>
        Assert.Equal(colour, ClassEventBattleLevelViewLevelPanel.LevelColor(level, top));

    [Fact]
    public void The_boost_adds_half_a_percent_a_ticket_but_none_to_the_bonus_battle() => Play(Points(0, chance: 35), static _ =>
    {
        var (normal, bonus) = (BoostOf(CEventBattleDifficulty.Normal), BoostOf(CEventBattleDifficulty.Bonus));
        // A chance of 35 shows as 3.5 percent. The normal battle starts with two tickets, which
        // add 1.0 to make 4.5.
        Assert.Equal((4.5, false), (normal.Bonus, normal.IsDisplayMinus));
        normal.Plus();
        normal.Plus();
        // Each `Plus` adds two tickets here: six tickets give 3.5 + 3.0 = 6.5. The bonus battle
        // starts with none, and its `Plus` adds a single ticket.
        Assert.Equal((6.5, 6, 3.5), (normal.Bonus, normal.BoostConsumeTicket, bonus.Bonus));
        Assert.Equal(0, bonus.BoostConsumeTicket);
        bonus.Plus();
        Assert.Equal(1, bonus.BoostConsumeTicket);
        return Task.CompletedTask;

        static ClassEventBattleDeckBoostData BoostOf(CEventBattleDifficulty difficulty) => new(new(Event, Boss(difficulty), 1));
    });

    [Fact]
    public void A_boost_beyond_the_tickets_shows_how_many_are_missing() =>
        Play(static visit => visit.Rows<UItem>().Need(12).Num = 3, static async walk =>
    {
        ClassEventBattleDeckScene.ToNextScene(new(Event, Boss(CEventBattleDifficulty.Normal), 1));
        await walk.Scene(SceneType.EventBattleDeck);
        var shown = Walk.All<ClassEventBattleDeckPosession>()[0].Object.GetComponentsInChildren<Text>();
        // Three tickets are held and the starting boost uses two, leaving 1. One more step uses
        // four, and the screen shows -1 instead of refusing the step.
        Assert.Equal(["3", "1"], shown.Select(static text => text.Value));
        await walk.Tap("moreButton");
        Assert.Equal(["3", "-1"], shown.Select(static text => text.Value));
    });

    [Fact]
    public void A_reward_is_reached_at_its_threshold_and_only_once() => Play(Points(0), static _ =>
    {
        // From 200 to 500 points: the reward at 200 had been reached before and is left out, while
        // the one at exactly 500 is included. What remains to the next reward is counted from 500.
        var data = new StandardBattleIngameClassEventPtRewardData(Event, 200, 500);
        Assert.Equal(500, data.RewardDatas[^1].MinEventPt);
        Assert.DoesNotContain(data.RewardDatas, static reward => reward.MinEventPt == 200);
        Assert.Equal(data.NextReward!.Reward.MinEventPt - 500, data.NextReward.GetRestPt);
        Assert.Equal(data.FeatureReward!.Reward.MinEventPt, data.FeatureReward.GetRestPt);
        // Beyond the last threshold there is neither a next nor a featured reward.
        Assert.True(new StandardBattleIngameClassEventPtRewardData(Event, 0, 1_000_000) is { NextReward: null, FeatureReward: null });
        return Task.CompletedTask;
    });

    [Fact]
    public void A_held_reward_opens_one_pop_up_which_outlasts_the_panels_turn() => Play(Points(1500), static async walk =>
    {
        await walk.OpenEvent();
        var turn = Walk.All<EventTopRewardIconStateManager>()[0];
        // Waiting for one full turn of the panel and a moment more starts the hold early in the
        // `Reward` state, so the panel is sure to turn while the finger is down.
        await walk.Until(() => turn.ShowRewardState.Value == EventTopRewardIconState.FeatureReward, "turn");
        await walk.Until(() => turn.ShowRewardState.Value == EventTopRewardIconState.Reward, "turn back");
        await walk.Wait(.5);
        // The largest double stands for "not turned yet" and keeps the release condition below
        // false until the panel turns.
        var (popUps, turned) = (0, double.MaxValue);
        await walk.Driver.HoldUntil(Driver.Middle(walk.Driver.Find("nextReward/itemImg")!), () =>
        {
            popUps = Walk.All<PopUpDialogItemDetailViewMain>().Count;
            // `Math.Min` keeps the first moment of the turn. If it comes at 12.0 seconds, the hold
            // ends just after 13.0, and `popUps` holds the last count seen, a second after the
            // turn.
            if (turn.ShowRewardState.Value == EventTopRewardIconState.FeatureReward) turned = Math.Min(turned, Clock.UnscaledTime);
            return Clock.UnscaledTime - 1 > turned;
        });
        Assert.Equal(1, popUps);
        await walk.Until(static () => Walk.All<PopUpDialogItemDetailViewMain>().Count == 0, "close the pop-up");
    });

    [Fact]
    public void A_deck_without_a_leader_opens_the_levels_and_starts_no_battle() =>
        Play(static visit => visit.Rows<UBattleDeck>().Find(1)!.ChaostoneNo1 = -1, static async walk =>
    {
        ClassEventBattleLevelScene.ToNextScene(Event);
        await walk.ChooseBoss(CEventBattleDifficulty.Easy);
        // Read before the start is tapped, so the last check can show that the refused battle cost
        // no tickets.
        var tickets = Tickets;
        await walk.Tap("startButton");
        await walk.Answer<TextDialogS>();
        Assert.Equal((SceneType.EventBattleDeck, tickets), (SceneManager.CurrentSceneType, Tickets));
    });

    /// <summary>
    /// The starting points are chosen so that one won battle reaches a reward with a new card.
    /// </summary>
    [Fact]
    public void The_back_key_leaves_during_a_new_card_and_notifications_go_on() => Play(Points(6990), static async walk =>
    {
        await WinRewards(walk);
        await walk.Until(FightWalk.Shows<GashaTimelineController>, "see the card");
        Assert.True(NotificationManager.IsPause);
        await walk.Back();
        await walk.Scene(SceneType.EventBattleLevel);
        // Leaving by the back key skips the normal end of the presentation, so the pause set for
        // it has to be lifted on this way out too.
        Assert.False(NotificationManager.IsPause);
    });

    [Fact]
    public void A_card_that_comes_again_is_told_of_and_not_presented() => Play(Points(17_990), static async walk =>
    {
        await WinRewards(walk);
        await walk.Answer<TextDialogS>();
        await walk.Page<StandardBattleIngameClassEventResult>("points");
        // The repeated card raises the evolution of the one already held, and a text dialog takes
        // the place of the presentation.
        Assert.Equal(1, DomainModelManager.GetCardModel(26)!.Evolution);
    });

    [Fact]
    public void The_gauge_falls_in_equal_steps_from_where_the_last_battle_left_it() => Play(WoundHardBoss, static async _ =>
    {
        var result = await EventWalk.Fight(CEventBattleDifficulty.Easy);
        // The first argument is the number of steps the gauge falls in. Of 21,400 health, 2,140
        // damage is a tenth, so the gauge starts at .9.
        var gauge = new StandardBattleIngameChaostoneClassEvent.EnemyGaugeDataClassEvent(2, new()
        {
            ClassEventModel = Event, EventBattleModel = Boss(CEventBattleDifficulty.Hard), EventBattleResult = result, BattleLevel = 20,
            CurrentTotalDamage = 2140,
        });
        gauge.SetWin(false);
        Assert.Equal((.9f, 16_900), (gauge.FillStart, gauge.DisplayRestHp));
        // Without a win the gauge ends at 16,900 / 21,400, about .79. One of two equal steps
        // before that is the midpoint, about .845.
        Assert.Equal((.9f + 16_900f / 21_400) / 2, gauge.FillSkipBeforeFinish, 4);
        gauge.SetWin(true);
        // A win empties the gauge whatever health was left: from .9 to 0 in two steps of .45.
        Assert.Equal((0f, .45f, 0), (gauge.FillFinish, gauge.Decrease, gauge.DisplayRestHp));
    });

    /// <summary>
    /// Wins an easy battle and answers the reward dialog. What follows, a card, a dialog or the
    /// points page, is left to the caller, whose starting points decide it.
    /// </summary>
    static async Task WinRewards(Walk walk)
    {
        ClassEventBattleDeckScene.ToNextScene(new(Event, Boss(CEventBattleDifficulty.Easy), 1));
        await walk.Scene(SceneType.EventBattleDeck);
        await walk.Tap("startButton");
        await walk.SkipFight();
        await walk.Tap("next");
        await walk.Answer<RewardGetDialog>();
    }

    static Action<Server.Frame.Visit> Points(int points, int chance = 0) =>
        visit => visit.Rows<UEvent>().Put(new UEvent { EventId = 1, EventPt = points, BonusBattleOccurrenceProbability = chance });

    static void Play(Action<Server.Frame.Visit> arrange, Func<Walk, Task> visit)
    {
        // The rows must be arranged before the game is played. The game is disposed as soon as
        // `Play` returns, so a visit must not leave work running behind it.
        using var game = new PlayedGame(new());
        game.Prearrange(arrange);
        game.Play(visit);
    }
}
