/*
 * Visits the screens that carry the header and opens what its buttons lead to, closing each again
 * before the next. The table pairs the scene to expect with the call that moves there, so the road
 * jumps straight from screen to screen without their own buttons. Go waits for each scene and
 * hands Glance a button and a test that tells whether its target is open.
 */
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Exchange;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Mission.MissionList;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.StandardBattle.StandardBattleDeck;
using Pelso.Scene.StandardBattle.StandardBattleLevel;
using Pelso.Scene.Torix.TorixResearchDeck;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Playtest.Roads;

/// <summary>Wherever the header shows points and diamonds, more can be had there, and its question mark explains the screen.</summary>
sealed class HeaderDoorsRoad : Road
{
    /// <summary>
    /// Scenes that need arguments are wrapped in lambdas, so their models are looked up when the
    /// move is made, not when the table is built.
    /// </summary>
    static readonly (SceneType Scene, Action Move)[] Stops =
    [
        (SceneType.HomeTop, HomeTopScene.ToNextScene),
        (SceneType.StandardBattleLevel, StandardBattleLevelScene.ToNextScene),
        (SceneType.StandardBattleDeck, static () => StandardBattleDeckScene.ToNextScene(new(DomainModelManager.GetStandardBattleModel(3)!))),
        (SceneType.ResearchDeck, ResearchDeckScene.ToNextScene),
        (SceneType.TorixTop, TorixTopScene.ToNextScene),
        (SceneType.TorixResearchDeck, TorixResearchDeckScene.ToNextScene),
        (SceneType.ExchangeList, static () => ExchangeListScene.ToNextScene(0)),
        (SceneType.ItemList, ItemListScene.ToNextScene),
        (SceneType.MissionList, MissionListScene.ToNextScene),
        (SceneType.BeginnerMission, BeginnerMissionScene.ToNextScene),
        (SceneType.EventBattleLevel, static () => ClassEventBattleLevelScene.ToNextScene(EventWalk.Event)),
        (SceneType.EventBattleDeck, static () => ClassEventBattleDeckScene.ToNextScene(new(EventWalk.Event, EventWalk.Boss(CEventBattleDifficulty.Easy), 1))),
    ];

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.GoHome();
        foreach (var (scene, move) in Stops)
        {
            move();
            await walk.Enter(scene);
            // The plus signs for BP and diamonds are tapped without asking, so a stop that lacks
            // one fails; RP and help are tried only where they are shown.
            await Glance(walk, "bp/plus", Walk.IsOpen<RecoveryItemListDialogBp>);
            if (walk.IsShown("rp/plus")) await Glance(walk, "rp/plus", Walk.IsOpen<RecoveryItemListDialogRp>);
            if (walk.IsShown("helpButton")) await Glance(walk, "helpButton", static () => Walk.IsOpen<CarouselDialog>() || Walk.IsOpen<HelpDialog>());
            await Glance(walk, "diamond/plus", () => walk.IsShown("closeShop"));
        }
    });

    /// <summary>
    /// Uses one test for both directions: it must become true after the tap and false after the
    /// back key. It is called repeatedly, so it has to read the current state.
    /// </summary>
    static async Task Glance(Walk walk, string button, Func<bool> isOpen)
    {
        await walk.Tap(button);
        // An open target is not enough; the back key waits until taps are enabled.
        await walk.Until(() => isOpen() && ScreenTapManager.IsEnabledTap, $"open what '{button}' leads to");
        await walk.Back();
        await walk.Until(() => !isOpen() && Walk.IsAtRest, $"close what '{button}' leads to");
    }
}
