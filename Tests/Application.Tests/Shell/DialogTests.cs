/*
 * Opens dialogs in a booted game and answers them by taps and the back key. Open starts a text
 * dialog and returns a task that ends with the player's answer, so a test keeps the task, lets the
 * driver act, and only then awaits it. The tests cover sizes, stacking, cancelled callers,
 * failures in single steps and memory. AssertCalm is the common end: taps are let through, no
 * frame is open and the dim ground is off.
 */
using Pelso.Engine.Events;
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.Shell;

public sealed class DialogTests : IDisposable
{
    /// <summary>
    /// The place in this array is the index the answer must have: left is 0, middle 1, right 2.
    /// </summary>
    static readonly (DialogButtonColor, DialogButtonSEType, string)[] Buttons =
        [(DialogButtonColor.Gray, DialogButtonSEType.None, "left"), (DialogButtonColor.Mint, DialogButtonSEType.None, "middle"),
            (DialogButtonColor.Pink, DialogButtonSEType.None, "right")];

    readonly ShellHost _shell = new();

    public void Dispose() => _shell.Dispose();

    static DialogController Controller => World.Roots.Select(static root => root.GetComponentInChildren<DialogController>()).OfType<DialogController>().First();

    /// <summary>
    /// Only frames that are switched on are found, so the length is the number of dialogs now
    /// shown.
    /// </summary>
    static DialogFrame[] OpenFrames => [.. Controller.Object.GetComponentsInChildren<DialogFrame>()];

    /// <summary>
    /// The argument true also finds the ground while it is switched off, which is just the state
    /// AssertCalm asks about.
    /// </summary>
    static DialogBG Dim => Controller.Object.GetComponentInChildren<DialogBG>(true)!;

    /// <summary>
    /// Buttons are taken from the left, so a smaller count does not shift the indexes.
    /// DialogEX_NoTitle has no arm of its own and falls to the last one.
    /// </summary>
    static Task<IDialogResult> Open(DialogSize size, string title, string text = "text", int buttons = 3)
    {
        var shown = Buttons[..buttons];
        return size switch
        {
            DialogSize.DialogS => DialogManager.OpenTextDialogS(title, text, DialogButtonType.Single, shown, default),
            DialogSize.DialogM => DialogManager.OpenTextDialogM(title, text, DialogButtonType.Single, shown, default),
            DialogSize.DialogL => DialogManager.OpenTextDialogL(title, text, DialogButtonType.Single, shown, default),
            DialogSize.DialogW => DialogManager.OpenTextDialogW(title, text, DialogButtonType.Single, shown, default),
            DialogSize.DialogEX => DialogManager.OpenTextDialogEX(title, text, DialogButtonType.Single, shown, default),
            _ => DialogManager.OpenTextDialogEXNoTitle(title, text, DialogButtonType.Single, shown, default),
        };
    }

    /// <summary>
    /// The cast throws on a result without a button, which fails the test.
    /// </summary>
    static int Answer(IDialogResult result) => ((IDialogButtonResult)result).ButtonIndex;

    /// <summary>Taps reach the screen, and nothing of a dialog is left upon it.</summary>
    static void AssertCalm()
    {
        Assert.True(ScreenTapManager.IsEnabledTap);
        Assert.Empty(OpenFrames);
        Assert.False(Dim.Object.ActiveSelf);
    }

    [Fact]
    public void Every_size_opens_at_once_and_answers_with_the_tapped_button() => _shell.Play(async driver =>
    {
        DialogSize[] sizes = [DialogSize.DialogS, DialogSize.DialogM, DialogSize.DialogL, DialogSize.DialogW, DialogSize.DialogEX, DialogSize.DialogEX_NoTitle];
        foreach (var size in sizes)
        {
            for (var place = 0; place < Buttons.Length; place++)
            {
                // Taken before the opening, so that the count below covers the whole way to the
                // first sight of the frame, which may last five frames at most.
                var frame = Clock.Frame;
                var answer = Open(size, "title");
                await driver.Until(static () => OpenFrames.Length == 1, $"show {size}");
                Assert.InRange(Clock.Frame - frame, 0, 5);
                await driver.Tap(Buttons[place].Item3);
                Assert.Equal(place, Answer(await answer));
                AssertCalm();
            }
        }
        Assert.Empty(_shell.Errors);
    });

    [Fact]
    public void Dialogs_stack_over_a_dim_ground_and_the_back_key_answers_the_upper_one() => _shell.Play(async driver =>
    {
        var lower = Open(DialogSize.DialogL, "lower");
        // Taps are let through again only when the opening is over; a second dialog opened earlier
        // would test something else.
        await driver.Until(() => ScreenTapManager.IsEnabledTap, "open the lower dialog");
        var upper = Open(DialogSize.DialogS, "upper");
        await driver.Until(() => OpenFrames.Length == 2 && ScreenTapManager.IsEnabledTap, "open the upper dialog");
        // The first dialog lies at 3 and the second at 5, which leaves 4 for the dim ground
        // between them. When the upper one closes, the ground goes down to 2, just beneath the one
        // that is left.
        Assert.Equal([3, 5], OpenFrames.Select(static frame => frame.Canvas.SortingOrder).Order());
        Assert.Equal(4, Dim.Object.GetComponentInChildren<Engine.Interface.Canvas>()!.SortingOrder);

        // The back key gives the answer 0, the same as a tap on the left button, and leaves the
        // lower task waiting.
        await driver.Press(Key.Escape);
        Assert.Equal(0, Answer(await upper));
        Assert.False(lower.IsCompleted);
        Assert.Equal(2, Dim.Object.GetComponentInChildren<Engine.Interface.Canvas>()!.SortingOrder);

        await driver.Tap("right");
        Assert.Equal(2, Answer(await lower));
        AssertCalm();
    });

    [Fact]
    public void The_next_dialog_lies_over_one_that_has_outlived_its_caller() => _shell.Play(async driver =>
    {
        using var caller = new CancellationTokenSource();
        // Opened without the helper, which passes a default token that can never be cancelled.
        var lower = TextDialogM.Open("lower", "text", DialogButtonType.Single, Buttons, caller.Token);
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "open the lower dialog");
        var middle = Open(DialogSize.DialogL, "middle");
        await driver.Until(static () => OpenFrames.Length == 2 && ScreenTapManager.IsEnabledTap, "open the middle dialog");
        caller.Cancel();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => lower);
        // The lower dialog has gone from beneath the middle one. The two that are left must again
        // stand at 3 and 5; with one order for both, it would be open which lies on top.
        var upper = Open(DialogSize.DialogS, "upper");
        await driver.Until(static () => OpenFrames.Length == 2 && ScreenTapManager.IsEnabledTap, "open the upper dialog");
        Assert.Equal([3, 5], OpenFrames.Select(static frame => frame.Canvas.SortingOrder).Order());

        await driver.Press(Key.Escape);
        // Both dialogs have a button named "right", so the upper one has to be gone before the
        // tap.
        await upper;
        await driver.Tap("right");
        await middle;
        AssertCalm();
    });

    [Fact]
    public void A_closed_caller_closes_its_dialog() => _shell.Play(async driver =>
    {
        using var caller = new CancellationTokenSource();
        var answer = TextDialogM.Open("title", "text", DialogButtonType.Single, Buttons, caller.Token);
        await driver.Until(static () => ScreenTapManager.IsEnabledTap, "open");
        caller.Cancel();
        // ThrowsAny also takes TaskCanceledException, which derives from this type. The calm is
        // checked with no wait between, so the dialog must be cleared away by the time its task
        // ends.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => answer);
        AssertCalm();
    });

    /// <summary>
    /// Each case names one step in the life of a TestDialog, from its template to the time after it
    /// has closed.
    /// </summary>
    [Theory]
    [InlineData("Template")]
    [InlineData("Download")]
    [InlineData("Load")]
    [InlineData("OnCreate")]
    [InlineData("BeforeDialogIn")]
    [InlineData("AfterDialogIn")]
    [InlineData("DialogMain")]
    [InlineData("BeforeDialogOut")]
    [InlineData("AfterDialogOut")]
    public void A_failed_step_leaves_nothing_half_open(string step) => _shell.Play(async driver =>
    {
        // FailsAt is static and outlives the dialog, so it is set back before the next one opens.
        TestDialog.FailsAt = step;
        await Assert.ThrowsAnyAsync<Exception>(static () => DialogManager.Open<TestDialog>(null, default));
        TestDialog.FailsAt = "";
        AssertCalm();
        // A lock on taps or a place in the stack that the failed dialog left behind would show up
        // here.
        var next = Open(DialogSize.DialogM, "next");
        await driver.Tap("left");
        Assert.Equal(0, Answer(await next));
        AssertCalm();
    });

    [Fact]
    public void A_hundred_dialogs_leave_no_memory_behind() => _shell.Play(async driver =>
    {
        // Even turns open the small size and odd ones the EX size. Each answer is awaited, so two
        // dialogs are never open at once.
        async Task OpenMany(int count)
        {
            for (var i = 0; i < count; i++)
            {
                var answer = Open(i % 2 == 0 ? DialogSize.DialogS : DialogSize.DialogEX, $"title {i}");
                await driver.Tap("left");
                await answer;
            }
        }
        // A few rounds first, three of each size, so that what is made once at the first use is
        // already in the measure.
        await OpenMany(6);
        var before = GC.GetTotalMemory(true);
        await OpenMany(100);
        // Both measures follow a forced collection. Five percent is left for noise: 100 MB before
        // allows 105 MB after.
        Assert.InRange(GC.GetTotalMemory(true), 0, before * 1.05);
    }, 1000);
}
