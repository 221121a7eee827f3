/*
 * Tests SceneManager with two recording scenes, Home and Title, in a booted shell. Each scene
 * writes down the steps it goes through and can be told to fail in one, so the tests see the order
 * of a move and what follows a failure. A failed move ends in a dialog: with two buttons the
 * player can stay on the old scene, with one the game boots again. The last test repeats moves and
 * compares the memory in use.
 */
namespace Pelso.Application.Tests.Shell;

public sealed class SceneMoveTests : IDisposable
{
    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    /// <summary>
    /// The indexes follow the order in which ShellHost fills its list: boot, home, title.
    /// </summary>
    TestScene Home => (TestScene)_shell.Scenes[1];
    TestScene Title => (TestScene)_shell.Scenes[2];

    static DialogBotButtonSet? Buttons =>
        World.Roots.Select(static root => root.GetComponentInChildren<DialogBotButtonSet>()).FirstOrDefault(static buttons => buttons != null);

    static IEnumerable<string> Shown => World.Roots.Where(static root => !root.IsDestroyed && root.Name.EndsWith("Scene")).Select(static root => root.Name);

    [Fact]
    public void Moves_run_one_after_the_other_through_all_steps() => _shell.Play(async _ =>
    {
        var frame = Clock.Frame;
        // Both moves are asked for before either is awaited, so the second has to queue behind the
        // first.
        var (toHome, toTitle) = (SceneManager.MoveTo(SceneType.HomeTop, null), SceneManager.MoveTo(SceneType.TitleTop, null));
        SceneManager.SetInterruptScene(SceneType.HomeTop, null);
        Assert.False(ScreenTapManager.IsEnabledTap);
        await toHome;
        Assert.InRange(Home.FirstSeen - frame, 0, 8);
        // The slices split one list: five steps of arriving, then four of leaving. The second move
        // may already have added to it here, so only the first five are compared.
        Assert.Equal(["Download", "Load", "Init", "FadeIn", "Start"], Home.Steps[..5]);
        await toTitle;
        Assert.Equal(["BeforeSceneChange", "End", "FadeOut", "Unload"], Home.Steps[5..]);
        Assert.Equal(SceneType.TitleTop, SceneManager.CurrentSceneType);
        Assert.Equal(SceneType.HomeTop, SceneManager.CurrentInterruptSceneInfo?.SceneType);
        // The root of the old scene may still be listed in the frame in which the move ends.
        await Frames.Next();
        Assert.Equal(["TitleTopScene"], Shown);
        Assert.True(ScreenTapManager.IsEnabledTap);
        Assert.Empty(_shell.Errors);
    });

    /// <summary>Before the old screen is gone or covered, the player stays on it; afterwards only the way to the title is left.</summary>
    [Theory]
    [InlineData("Home", "BeforeSceneChange", true)]
    [InlineData("Title", "Create", true)]
    [InlineData("Title", "Download", true)]
    [InlineData("Title", "Load", true)]
    [InlineData("Title", "Init", true)]
    [InlineData("Home", "End", false)]
    [InlineData("Title", "FadeIn", false)]
    [InlineData("Home", "Unload", false)]
    [InlineData("Title", "Start", false)]
    [InlineData("Title", "Load", false, true)]
    public void A_failed_move_is_told_and_leaves_a_way_on(string scene, string step, bool canStay, bool isCovered = false) => _shell.Play(async driver =>
    {
        await SceneManager.MoveTo(SceneType.HomeTop, null);
        // With the screen already covered, a failure in Load, which otherwise lets the player
        // stay, must lead to the title.
        if (isCovered) await FadeResearchManager.FadeIn(CancellationToken.None);
        var failing = scene == "Home" ? Home : Title;
        failing.FailsAt = step;
        var move = SceneManager.MoveTo(SceneType.TitleTop, null);
        await driver.Until(() => Buttons != null && ScreenTapManager.IsEnabledTap, "tell of the failure");
        Assert.Equal(canStay ? DialogButtonType.Double : DialogButtonType.Single, Buttons!.CurrentButtonType);
        // The fault is taken away before a button is tapped, or the way on would fail at the same
        // step.
        failing.FailsAt = "";
        if (!canStay)
        {
            await driver.Tap("button1");
            // Waits for not ready first; otherwise the next wait would be met at once by the state
            // before the shutdown.
            await driver.Until(static () => !SceneManager.IsReady, "shut down");
            await driver.Until(static () => SceneManager.IsReady, "boot again");
            await Assert.ThrowsAsync<InvalidDataException>(() => move);
            return;
        }

        await driver.Tap(StringManager.GetDialogStringClose());
        await Assert.ThrowsAsync<InvalidDataException>(() => move);
        await Frames.Next();
        Assert.Equal(["HomeTopScene"], Shown);
        Assert.Equal(SceneType.HomeTop, SceneManager.CurrentSceneType);
        Assert.True(ScreenTapManager.IsEnabledTap);
        // A move to the same target that failed must now succeed, so the failure has left nothing
        // blocked.
        await SceneManager.MoveTo(SceneType.TitleTop, null);
        Assert.Equal(SceneType.TitleTop, SceneManager.CurrentSceneType);
    });

    [Fact]
    public void Fifty_moves_leave_no_memory_behind() => _shell.Play(async _ =>
    {
        async Task Move(int count)
        {
            // Starts with home and alternates, so an even count ends on the title and the next
            // batch begins with a real change.
            for (var i = 0; i < count; i++) await SceneManager.MoveTo(i % 2 == 0 ? SceneType.HomeTop : SceneType.TitleTop, null);
            // The recorded steps would otherwise grow with the moves and count as lost memory.
            Home.Steps.Clear();
            Title.Steps.Clear();
        }
        // A few moves first, so that what is loaded once and kept is part of the measure before
        // the fifty.
        await Move(6);
        var before = GC.GetTotalMemory(true);
        await Move(50);
        Assert.InRange(GC.GetTotalMemory(true), 0, before * 1.05);
    }, 600);
}
