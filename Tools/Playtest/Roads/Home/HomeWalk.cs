using Pelso.Scene.Dialog.Reward;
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

    /// <summary>Taps through whatever login bonuses lie on the way home.</summary>
    /// <returns>how many they were</returns>
    public static async Task<int> PassBonuses(this Walk walk)
    {
        for (var receipts = 0; ; await walk.Wait(.3))
        {
            await walk.Until(static () => SceneManager.CurrentSceneType is SceneType.HomeTop or SceneType.TitleLoginBonus && !SceneManager.IsMoving,
                "come home");
            if (SceneManager.CurrentSceneType == SceneType.HomeTop) return receipts;
            if (Walk.IsOpen<RewardReceiptCompleteDialog>())
            {
                await walk.Answer<RewardReceiptCompleteDialog>();
                receipts++;
            }
            else await walk.TapScreen();
        }
    }

    /// <summary>Waits for the home screen, and closes whatever it opens on entry.</summary>
    public static async Task PassNews(this Walk walk)
    {
        await walk.PassBonuses();
        await walk.CloseDialogs();
    }

    static async Task CloseDialogs(this Walk walk)
    {
        await walk.Wait(1);
        while (DialogManager.Waiting.Count > 0)
        {
            await walk.Back();
            await walk.Wait(1);
        }
    }

    /// <summary>Waits for a screen, and closes the pages that it opens at a first visit.</summary>
    public static async Task Enter(this Walk walk, SceneType scene)
    {
        await walk.Until(() => SceneManager.CurrentSceneType == scene && ScreenTapManager.IsEnabledTap, $"enter {scene}");
        await walk.CloseDialogs();
        await walk.Scene(scene);
    }

    public static async Task OpenSideMenu(this Walk walk)
    {
        await walk.Tap("storageMenuButton");
        await walk.Until(static () => IsMenuOpen && Walk.IsAtRest, "open the menu");
    }
}
