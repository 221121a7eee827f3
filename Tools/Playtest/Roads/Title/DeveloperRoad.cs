/*
 * Walks through three tools of the debug menu in one play: a web page, the staging of a card's
 * transformation, and the notices. Each tool has to lead back to the menu before the next can be
 * tapped. After the staging, the first grid must still show the entry chosen before.
 */
using Pelso.Scene.Debug.DebugMenu;

namespace Pelso.Playtest.Roads;

/// <summary>A developer opens a page, then stages a card's transformation and comes back to the same choice, and sees every notice.</summary>
sealed class DeveloperRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        DebugMenuScene.ToNextScene(false);
        await walk.Scene(SceneType.DebugMenu);
        await walk.Tap("webViewTestButton");
        await walk.Tap("buttons.2");
        await walk.Answer<WebViewDialogL>();
        await walk.Tap("buttons.5");
        await walk.Tap("researchBattleButton");
        // Takes the shown entry with the highest remainder by 9 in each grid. Of the indices 0 to
        // 11 that is 8, since 9 gives 0 again; index 8 is also what the check after the return
        // looks for.
        foreach (var list in Walk.All<IconGrid>()) await walk.Tap(list.Shown<DebugMenuResearchBattleButton>().MaxBy(entry => entry.Index % 9).Icon.Object);
        await walk.Tap("buttonMove");
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchBattle, "stage the card");
        await walk.Tap("transform");
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.DebugMenu, "come back");
        await walk.Stop("back", "buttonMove");
        Walk.Expect(Walk.All<IconGrid>()[0].Shown<DebugMenuResearchBattleButton>().Any(static entry => entry.Index == 8));
        await walk.Tap("buttonBack");
        await walk.Tap("notificationTestButton");
        await walk.Stop("notice", static () => Walk.All<DialogFrame>().Count > 0);
        // Nothing is tapped during this wait, so the notices have to close by themselves before
        // they are counted.
        await walk.Wait(400);
        Walk.Expect(Walk.All<DialogFrame>().Count == 0);
    });
}
