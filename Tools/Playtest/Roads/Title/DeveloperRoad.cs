using Pelso.Scene.Debug.DebugMenu;
using Pelso.Scene.Dialog;

namespace Pelso.Playtest.Roads;

/// <summary>A developer opens a page, then stages a card's transformation and comes back to the same choice.</summary>
sealed class DeveloperRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        DebugMenuScene.ToNextScene(false);
        await walk.Scene(SceneType.DebugMenu);
        await walk.Tap("webViewTestButton");
        await walk.Tap("sizeButtons.2");
        await walk.Answer<WebViewDialogL>();
        await walk.Tap("pageBack");
        await walk.Tap("researchBattleButton");
        foreach (var list in Walk.All<CommonComponent.IconGrid>()) await walk.Tap(list.Shown<DebugMenuResearchBattleButton>().First().Icon.Object);
        await walk.Tap("buttonMove");
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchBattle, "stage the card");
        await walk.Tap("transform");
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.DebugMenu, "come back");
        await walk.Stop("back", "buttonMove");
    });
}
