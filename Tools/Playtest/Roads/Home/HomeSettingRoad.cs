/*
 * Changes the home settings in one play and checks in a second that they were kept. The picture,
 * the music and the hero are each chosen in a dialog above HomeSettingDialog, and the answer to
 * that one closes the whole choice. The second play goes home afresh before it reads the stored
 * model.
 */
using Pelso.Scene.Dialog.HomeSetting;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Playtest.Roads;

/// <summary>Another hero, and another picture of the room together with the switch for the hour, chosen by holding the hero.</summary>
sealed class HomeSettingRoad : Road
{
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 11, hour: 22) };

    static HomeSettingModel Stored => DomainModelManager.GetHomeSettingModel();

    public override void Go(PlayedGame game)
    {
        game.Play(static async walk =>
        {
            await walk.GoHome();
            await walk.Hold("touchArea");
            await walk.Dialog<HomeSettingDialog>();

            await walk.Tap("buttonSelectBg");
            await walk.Tap("Room", 1);
            await walk.Tap("oskorToggle");
            await walk.Answer<HomeSettingSelectBgDialog>(1);

            await walk.Tap("buttonSelectBgm");
            await walk.Answer<HomeSettingSelectBgmDialog>();

            await walk.Tap("buttonSelectChr");
            await walk.Tap("tabButtonList.2");
            await walk.Dialog<HomeSettingSelectCharaDialog>();
            // The panel is tapped at its middle through the driver, and has to be on screen
            // already, since a missing one is not waited for.
            await walk.Driver.Tap(Engine.Platform.Driver.Middle(walk.Driver.Find("panelList.0")!));
            await walk.Tap("Costume");
            await walk.Answer<HomeSettingSelectCharaCostumeDialog>(1);
            await walk.Answer<HomeSettingDialog>();
            await walk.Wait(1);
            await walk.Stop("changed");
        });
        game.Play(static async walk =>
        {
            await walk.GoHome();
            Walk.Expect(Stored is { CharaId: 3, IsChangeBg: true, HomeBgModel.BgTimeFrame: CBgTimeFrame.Evening });
            // The stored picture stays Evening, but with the switch for the hour on, the clock at
            // 22 turns the one shown into Night.
            Walk.Expect(HomeTopCommon.GetBgModel(Stored).BgTimeFrame == CBgTimeFrame.Night);
        });
    }
}
