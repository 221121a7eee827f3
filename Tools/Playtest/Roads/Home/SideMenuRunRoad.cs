using Pelso.Scene.Dialog.ResearchReturn;

namespace Pelso.Playtest.Roads;

/// <summary>The question about an unfinished run opens above the menu, which closes only when the run is taken up.</summary>
sealed class SideMenuRunRoad : Road
{
    public override void Go(PlayedGame game)
    {
        game.Play(static _ => Runs.To(1, 4));
        game.Play(static async walk =>
        {
            await walk.GoHome();
            await walk.OpenSideMenu();
            await walk.Tap("SideMenu/researchButton");
            await walk.Dialog<ResearchReturnDialog>();
            await walk.Back();
            await walk.Tap("SideMenu/researchButton");
            await walk.Answer<ResearchReturnDialog>(1);
            await walk.Scene(SceneType.ResearchIngame);
            await walk.ReachCommands();
            Walk.Expect(!HomeWalk.IsMenuOpen);
        });
    }
}
