using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.StorageMenu;

namespace Pelso.Playtest;

/// <summary>Steps on the home screen and in the side menu.</summary>
public static class HomeWalk
{
    public static bool IsMenuOpen => Walk.All<StorageMenuViewMain>().Count > 0;

    /// <summary>Goes home by itself, and leaves the player free to tap.</summary>
    public static async Task GoHome(this Walk walk)
    {
        HomeTopScene.ToNextScene();
        await walk.PassNews();
    }

    /// <summary>Waits for the home screen, and closes whatever it opens on entry.</summary>
    public static async Task PassNews(this Walk walk)
    {
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.HomeTop && !SceneManager.IsMoving, "come home");
        await walk.Wait(1);
        while (DialogManager.Waiting.Count > 0)
        {
            await walk.Back();
            await walk.Wait(1);
        }
    }

    public static async Task OpenSideMenu(this Walk walk)
    {
        await walk.Tap("storageMenuButton");
        await walk.Until(static () => IsMenuOpen && Walk.IsAtRest, "open the menu");
    }
}
