/*
 * Opens each screen listed in Ways directly, checks its hint, presses back and expects the screen
 * above it. Reach does the waiting for both moves, and a single game serves the whole walk, so
 * each step begins where the last one ended.
 */
using Pelso.Engine.Interface;

namespace Pelso.Application.Tests.Screens;

public sealed class WayBackTests
{
    /// <summary>
    /// Each entry names a screen and those that lead back to it: from StoryBattle, for example, one
    /// press leads to StorySelect. Only one step is tested at a time, so a deeper path is covered
    /// by several entries.
    /// </summary>
    static readonly (SceneType To, SceneType[] From)[] Ways =
    [
        (SceneType.HomeTop,
        [
            SceneType.StorySelect, SceneType.StandardBattleLevel, SceneType.ResearchDeck, SceneType.TorixTop, SceneType.DearnessTop, SceneType.GashaTop,
            SceneType.ExchangeList, SceneType.ItemList, SceneType.AlbumList, SceneType.MissionList, SceneType.BeginnerMission, SceneType.HonorList,
            SceneType.FriendList, SceneType.PlayerProfileTop, SceneType.ClassEvent,
        ]),
        (SceneType.StorySelect, [SceneType.StoryBattle]),
        (SceneType.StandardBattleLevel, [SceneType.StandardBattleDeck]),
        (SceneType.TorixTop, [SceneType.TorixCardList, SceneType.TorixChaostoneList, SceneType.TorixBattleDeck, SceneType.TorixResearchDeck]),
        (SceneType.TorixChaostoneList, [SceneType.TorixChaostoneSell]),
        (SceneType.DearnessTop, [SceneType.DearnessVipRoop]),
        (SceneType.GashaTop, [SceneType.GashaHistory]),
        (SceneType.ClassEvent, [SceneType.EventBattleLevel]),
        (SceneType.EventBattleLevel, [SceneType.EventBattleDeck]),
    ];

    [Fact]
    public void Every_screen_gives_its_hint_and_the_back_key_leads_to_the_one_above_it()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            foreach (var (to, scenes) in Ways)
            {
                foreach (var from in scenes)
                {
                    // The move is not awaited; Reach polls until the scene has changed and can be
                    // tapped.
                    SceneManager.MoveTo(from, null).Forget();
                    await Reach(walk, from, $"open {from}");
                    await walk.Until(() => walk.Driver.Find("tickerText")?.GetComponent<Text>()!.Value != "", $"read the hint of {from}", 2);
                    await walk.Back();
                    await Reach(walk, to, $"go back from {from} to {to}");
                }
            }
        });
    }

    static async Task Reach(Walk walk, SceneType scene, string what)
    {
        // Dialogs are closed only once taps are enabled, and rest is awaited last, because closing
        // them sets the screen moving again.
        await walk.Until(() => SceneManager.CurrentSceneType == scene && ScreenTapManager.IsEnabledTap, what);
        // News and the help of a first visit, for which some screens wait.
        while (DialogManager.Waiting.Count > 0) await walk.Back();
        await walk.Until(static () => Walk.IsAtRest, what);
    }
}
