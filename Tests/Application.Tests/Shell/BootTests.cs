using Pelso.Definitions;
using Pelso.Engine;
using Pelso.Scene.Debug;
using Pelso.SystemManager;

namespace Pelso.Tests.Shell;

public sealed class BootTests : IDisposable
{
    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void AfterABootTheScreenTakesTapsAtThirtyFramesASecond()
    {
        Assert.True(ScreenTapManager.IsEnabledTap);
        Assert.Equal(30, Clock.TargetFrameRate);
        Assert.Equal(SceneType.MainBoot, SceneManager.CurrentSceneType);
        Assert.Empty(_shell.Errors);
    }

    [Fact]
    public void WhereNoDialogCanOpenANoticeStartsTheGameAnew() => _shell.Play(async driver =>
    {
        await BootManager.ShutdownApplication(default);
        await BootManager.ReportFailure(new InvalidDataException("a service did not start"), canStay: false);
        await driver.Tap("再起動");
        await driver.Until(static () => SceneManager.IsReady, "boot again");
    });

    [Fact]
    public void DevelopersReachEverySceneAndTypesWithoutOneLeadBackToTheList() => _shell.Play(async driver =>
    {
        _shell.Scenes.Add(new DebugBootScene());
        await SceneManager.MoveTo(SceneType.EventBattleIngame, null);
        Assert.Equal(SceneType.DebugBoot, SceneManager.CurrentSceneType);
        var list = World.Roots.Select(static root => root.GetComponentInChildren<DebugBootSceneViewScroll>()).OfType<DebugBootSceneViewScroll>().Last();
        Assert.Equal(42, list.Buttons.Count());
        await driver.Tap("HomeTop");
        await driver.Until(static () => SceneManager.CurrentSceneType == SceneType.HomeTop, "reach the home screen");
    });
}
