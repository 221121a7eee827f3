/*
 * Boots the game through a ShellHost and checks the state it comes up in, how a failed start is
 * told to the player, and the developers' way from the list of scenes to the title. The host has
 * already booted when a test begins, so a test that wants another start shuts the application down
 * first. After that it drives the game by taps and keys, and waits for a condition before each
 * step that depends on it.
 */
using Pelso.Engine.Events;
using Pelso.Scene.Debug;
using Pelso.Scene.Debug.DebugMenu;

namespace Pelso.Application.Tests.Shell;

public sealed class BootTests : IDisposable
{
    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void After_a_boot_the_screen_takes_taps_of_one_finger_at_thirty_frames_a_second()
    {
        // No step comes before these checks, because the host has booted by the time its
        // constructor is done.
        Assert.True(ScreenTapManager.IsEnabledTap);
        Assert.False(Input.MultiTouchEnabled);
        Assert.Equal(30, Clock.TargetFrameRate);
        Assert.Equal(SceneType.MainBoot, SceneManager.CurrentSceneType);
        Assert.Empty(_shell.Errors);
    }

    /// <summary>
    /// Each name is a getter that MissingResident makes fail during the boot. The fault has to
    /// carry it, as in "get_DialogController fails", so that the log shows which service was at
    /// fault.
    /// </summary>
    [Theory]
    [InlineData(nameof(IRequiredPrefab.DialogController))]
    [InlineData(nameof(IRequiredPrefab.ScreenTapController))]
    [InlineData(nameof(IRequiredPrefab.HeaderController))]
    [InlineData(nameof(IRequiredPrefab.ConnectingController))]
    [InlineData(nameof(IRequiredPrefab.NowLoadingController))]
    public void A_service_that_does_not_start_is_told_and_the_game_starts_anew(string missing) => _shell.Play(async driver =>
    {
        await BootManager.ShutdownApplication(default);
        World.Clear();
        var fault = await Assert.ThrowsAnyAsync<Exception>(() => _shell.Boot(residents => MissingResident.In(residents, missing)));
        Assert.Contains($"get_{missing} fails", fault.ToString());
        // Kept and awaited only at the end, because the tap that answers the report has to come
        // first.
        var told = BootManager.ReportFailure(fault, canStay: false);
        // The query runs anew at each Any, so it also finds a notice that appears while the frames
        // go on.
        var notice = World.Roots.Select(static root => root.GetComponentInChildren<BootFailureNotice>()).OfType<BootFailureNotice>();
        // There are two ways to be told: by the boot's own notice, or by a dialog once dialogs and
        // taps work. The button to tap depends on which of them came up.
        await driver.Until(() => notice.Any() || DialogManager.IsReady && ScreenTapManager.IsEnabledTap, "tell the player");
        await driver.Tap(notice.Any() ? "再起動" : "button1");
        await driver.Until(static () => SceneManager.IsReady, "boot again");
        await told;
    });

    [Fact]
    public void Developers_start_on_the_list_of_scenes_and_go_on_from_there() => _shell.Play(async driver =>
    {
        await BootManager.ShutdownApplication(default);
        await FirstScene.Load("DebugBoot");
        await driver.Until(static () => SceneManager.IsReady && ScreenTapManager.IsEnabledTap, "boot");
        Assert.Equal(SceneType.DebugBoot, SceneManager.CurrentSceneType);
        var list = World.Roots.Select(static root => root.GetComponentInChildren<DebugBootSceneViewScroll>()).OfType<DebugBootSceneViewScroll>().Last();
        // The number of entries on the list; it has to follow when a scene is added or taken away.
        Assert.Equal(43, list.Buttons.Count());
        DebugMenuScene.ToNextScene(false);
        await driver.Until(static () => SceneManager.CurrentSceneType == SceneType.DebugMenu && ScreenTapManager.IsEnabledTap, "open the menu");
        await driver.Press(Key.Escape);
        await driver.Tap("debugBootButton");
        await driver.Tap("TitleTop");
        await driver.Until(static () => SceneManager.CurrentSceneType == SceneType.TitleTop, "reach the title");
    });
}
