/*
 * Starts the program three times on the same game and checks at each later start what the one
 * before has saved. The first run changes settings and leaves by the full download, the second
 * resets them, changes some more and leaves by clearing the cache. The third boots and compares
 * the values.
 */
using Pelso.Playtest.Samples;

namespace Pelso.Playtest.Roads;

/// <summary>Settings outlive the program, also when the dialog is left for the download or by clearing the cache.</summary>
sealed class OptionRoad : Road
{
    /// <summary>
    /// Read from the manager at each use, so that a check after a restart sees the newly loaded
    /// data and not an object of the earlier run.
    /// </summary>
    static OptionSetting Setting => OptionSettingManager.OptionSettingData;

    public override void Go(PlayedGame game)
    {
        game.Play(static async walk =>
        {
            await new OptionDialogSample().Open(walk);
            await walk.Drag("bgm/slider", new(200, 0));
            await walk.Tap("voice/slider");
            await walk.Tap("se/mute");
            await walk.Drag("se/slider", new(200, 0));
            await walk.Tap("一瞬");
            await walk.Stop("story tab");
            await walk.Tap("システム");
            await walk.Tap("downloadAllButton");
            await walk.Answer<TextDialogS>(1);
            await walk.Scene(SceneType.TitleTop, 300);
        });
        game.Play(static async walk =>
        {
            // The same drag of 200 that takes the music to 10 leaves the effects at 5, because
            // they were muted before it.
            Walk.Expect(Setting is { BgmVolume: 10, SeUnMute: 0, SeVolume: 5, TextSpeed: 3 });
            await new OptionDialogSample().Open(walk);
            await walk.Tap("defaultButton");
            await walk.Tap("調査");
            await walk.Tap("sliderConvert");
            await walk.Tap("システム");
            await walk.Tap("powerToggleList.1");
            await walk.Tap("downloadAllButton");
            await walk.Answer<TextDialogS>();
            await walk.Tap("deleteCacheButton");
            await walk.Answer<TextDialogM>(1);
            await walk.Scene(SceneType.TitleTop);
        });
        game.Run(static async walk =>
        {
            await walk.Boot();
            // Volume 5, unmuted sound and text speed 1 come from the default button, as the run
            // before had started with 10, 0 and 3. The other values are checked after taps made
            // later than that reset.
            Walk.Expect(Setting is { BgmVolume: 5, SeUnMute: 1, TextSpeed: 1, IsCovert: 0, IsRest: 1, IsPowerSave: 0 });
        });
    }
}
