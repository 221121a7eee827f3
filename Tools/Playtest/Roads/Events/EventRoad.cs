/*
 * Puts the player shortly before one of the event's rewards and fights twice: the first battle
 * brings the card, the second is the bonus battle. Prearrange stores tickets, points and the
 * rewards already received in a start of its own, and Play then goes from the banner through the
 * event's dialogs to the bosses. Fight serves both battles and leaves the screens after the result
 * to its caller, as they differ.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>From the banner through the event's dialogs to a boss, whose points bring a card and whose tickets the bonus battle.</summary>
sealed class EventRoad : Road
{
    /// <summary>
    /// Tied to the total checked near the end: the two fights have to bring at least 7540 - 6990 =
    /// 550 points.
    /// </summary>
    const int Points = 6990;

    public override void Go(PlayedGame game)
    {
        game.Prearrange(static visit =>
        {
            visit.Give(CAllItemGetRouteType.EventPt, Reward.Item((int)CItemEffectType.BossTicket, 30));
            visit.Rows<UEvent>().Put(new UEvent { EventId = 1, EventPt = Points, BonusBattleOccurrenceProbability = 1000 });
            // Each reward up to and including 6990 points is entered as received. Otherwise the
            // first fight would hand out the earlier ones too, and not just the step that it
            // crosses.
            foreach (var step in visit.Masters<MEventPtRewardContent>().Where(static step => step.EventId == 1 && step.MinEventPt <= Points))
                visit.Rows<UEventPtRewardContent>().Put(new UEventPtRewardContent { EventPtRewardContentId = step.EventPtRewardContentId });
        });
        game.Play(static async walk =>
        {
            await walk.GoHome();
            await walk.Tap("bannerButton");
            // The help has not been marked as seen here, so it opens over the event and has to be
            // closed before the scene can be used.
            await walk.Dialog<CarouselDialog>();
            await walk.Back();
            await walk.Scene(SceneType.ClassEvent);
            await walk.Tap("rewardListButton");
            await walk.Answer<EventRewardListDialog>();
            await walk.Tap("eventSpEffectButton");
            await walk.Dialog<ClassEventSpecialEffectDialog>();
            await walk.Tap("ToggleValue");
            await walk.Stop("stickers");
            for (var tab = 0; tab < 3; tab++) await walk.TapTab(tab);
            await walk.Press(0);
            await walk.Tap("eventBattleButton");
            await walk.Scene(SceneType.EventBattleLevel);
            await walk.Tap("buttons.0");
            await Fight(walk);
            await walk.Answer<RewardGetDialog>();
            await walk.Until(FightWalk.Shows<Scene.GashaTimelineController>, "present the card");
            await walk.Wait(3);
            walk.Picture("card");
            // The card's presentation waits for taps, and their number is not fixed, so they go on
            // until the reward page shows.
            await walk.TapUntil(FightWalk.Shows<EventRewardView>, "see the card");
            await walk.Wait(1);
            await walk.Stop("bonus");
            await walk.Scene(SceneType.EventBattleLevel);
            // No difficulty is tapped this time: the bonus battle has to be the one selected on
            // returning from the reward page.
            await Fight(walk);
            await walk.Page<StandardBattleIngameClassEventResult>("points");
            await walk.Tap("next");
            await walk.Scene(SceneType.EventBattleLevel);
            await walk.Back();
            await walk.Scene(SceneType.ClassEvent);
            Walk.Expect(EventTopScene.Latest.CurrentEventPt >= 7540);
            await walk.Tap("exchangeButton");
            await walk.Scene(SceneType.ExchangeList);
        });
    }

    /// <summary>
    /// Needs the level screen with a difficulty already selected. It takes the first level, raises
    /// the boost by one step and ends with the tap that leaves the first result page.
    /// </summary>
    static async Task Fight(Walk walk)
    {
        await walk.Wait(1);
        await walk.Stop("levels");
        await walk.Tap("Level");
        await walk.Scene(SceneType.EventBattleDeck);
        await walk.Tap("moreButton");
        await walk.Tap("startButton");
        await walk.SkipFight();
        await walk.Tap("next");
    }
}
