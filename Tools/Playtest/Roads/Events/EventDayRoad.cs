/*
 * Follows one day of the event from a research run to a boss and on to the exchange. Tickets and
 * stickers are counted before the run and must have grown after it. The deck filled for the event
 * then shows a bonus in percent, which is remembered through the fight and used to work out the
 * points that have to arrive. Several waits look for a brief effect, so that its picture is taken
 * while it can be seen.
 */
using OskorUI.ColorManagement;
using Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Research;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Playtest.Roads;

/// <summary>A run with bonus cards brings stickers, tickets and a stone; that stone raises a boss's points; the stickers go to the exchange.</summary>
sealed class EventDayRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.OpenEvent();
        // Both numbers are taken now, because the same properties give the new counts after the
        // run.
        var (tickets, stickers) = (Tickets, Event.ExchangeStickerModel!.Num);
        await walk.Tap("researchButton");
        await walk.SkipHeroes();
        await walk.Borrow();
        await walk.Tap("classEventView");
        await walk.Answer<ClassEventSpecialEffectDialog>();
        await walk.Tap("next");
        await walk.Page<ResearchDeck03View>();
        await walk.RunOnAuto();
        // The effect has to be on the screen and the run has to have counted an event item, so
        // that the picture shows a real find.
        await walk.Until(static () => Walk.All<ResearchEffectDropItemClassEventView>().Count > 0 && Runs.Current.DropItemNumEvent > 0, "find a box", 1500);
        await walk.Wait(.3);
        walk.Picture("find");
        await walk.Until(static () => RunWalk.IsOver, "end the run", 1500);
        await walk.SkipFinale();
        await walk.ReachResultPage("eventCampaignNotice");
        await walk.ReachResultPage("buttonEventBattle");
        Walk.Expect(Tickets > tickets && Event.ExchangeStickerModel.Num > stickers);
        await walk.Tap("buttonEventBattle");

        await walk.ChooseBoss(CEventBattleDifficulty.Normal);
        await walk.Tap("autoButton");
        await walk.ChooseEventFill();
        // Read while the deck's panel is still open, as the points are checked only after the
        // fight.
        var percent = DeckWalk.View.ActivePanel.Deck!.ClassEvent!.SpecialEffectValue;
        Walk.Expect(percent > 0);
        await walk.Tap("linkSkillButton");
        await walk.Stop("link skills", static () => DialogManager.Waiting is [BattleLinkSkillDialogClassEvent]);
        await walk.TapTab(1);
        await walk.Stop("chaos skills");
        await walk.Press(0);
        await walk.Tap("startButton");
        await walk.Until(FightWalk.Shows<StandardBattleIngameMainPanelLinkSkillClassEvent>, "see a link skill");
        await walk.Stop("link skill");
        // One panel with colour set 1 is enough. That set is what tells a skill raised by the
        // event from a plain one.
        await walk.Until(static () => Walk.All<StandardBattleIngameCharaEffectFrontRenderTextureSkillPanelClassEvent>()
            .Exists(static panel => panel.Object.FindBelow("colorSetSpecialEffect")!.GetComponent<OskorColorSetController>()!.applyingColorSetIndex == 1),
            "see a raised skill");
        await walk.Wait(.25);
        walk.Picture("raised skill");
        await walk.WatchFight();
        await walk.Tap("report");
        await walk.Answer<BattleReportDialog>();
        await walk.Tap("next");
        await walk.Answer<RewardGetDialog>();
        await walk.Page<StandardBattleIngameClassEventResult>("points");
        var points = Boss(CEventBattleDifficulty.Normal).GetEventPt(1);
        // The bonus comes on top: 1000 points at 15 percent have to give 1150. Multiplying first
        // matters in whole numbers, where 15 / 100 alone would be 0. The equality also needs the
        // event to have had no points before this fight.
        Walk.Expect(Event.CurrentEventPt == points + points * percent / 100, "the server pays the bonus that the deck has shown");
        await walk.Back();
        await walk.Scene(SceneType.EventBattleLevel);
        await walk.Back();
        await walk.Scene(SceneType.ClassEvent);
        await walk.Tap("exchangeButton");
        await walk.Scene(SceneType.ExchangeList);
    });
}
