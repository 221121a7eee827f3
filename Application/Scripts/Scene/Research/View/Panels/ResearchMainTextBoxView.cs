/*
 * Plays a message page by page in an animated box. TaskPlayAnimation may first hold until
 * WaitRelease, then shows each page and waits for a tap or for a time, and lastly sends the box
 * out. The mode and the page time are fields that can be changed while a message runs.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Tells what has happened, two lines at a time.</summary>
public sealed class ResearchMainTextBoxView : ResearchMainViewBase, IResearchViewDoubleSpeed
{
    const double BASE_WAIT_TIME = 1;
    const int LinesOnPage = 2;

    [Field] OskorText txt = null!;

    Func<Task>? _funcWaitBeforeTask;
    double _baseTime = BASE_WAIT_TIME;
    bool isWait;

    /// <summary>Pages wait for a tap, not for their time.</summary>
    public bool IsTypeTouchWait { get; private set; }
    public Func<Task> FuncTaskWaitTouchScreen { get; set; } = null!;

    /// <summary>
    /// At animator speed 2 a page stays for half a second. SetPlaySpeed therefore changes the
    /// animator first and calls this afterwards.
    /// </summary>
    public void SetBaseTime() => _baseTime = BASE_WAIT_TIME / Animator.Speed;
    public void WaitRelease() => isWait = false;
    public void SetWaitTouch(bool isTouch) => IsTypeTouchWait = isTouch;

    public void SetPlaySpeed(bool isDoubleSpeed)
    {
        ResearchCommon.SetAnimationPlaySpeed(Animator, isDoubleSpeed);
        SetBaseTime();
    }

    /// <summary>
    /// Empty lines are dropped before pairing, so "a\r\n\nb\nc" gives the pages "a\nb" and "c". An
    /// empty text gives no page.
    /// </summary>
    public static IEnumerable<string> Pages(string text) =>
        text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).Chunk(LinesOnPage).Select(static lines => string.Join('\n', lines));

    public async Task TaskPlayAnimation(ResearchParameter.TextBox message)
    {
        _funcWaitBeforeTask = message.FuncWaitBeforeTask;
        // The assignment is meant: each message sets the hold anew, so a WaitRelease that came
        // before it has no effect.
        if (isWait = message.IsTypeWait) await Frames.Until(() => !isWait, Token);
        foreach (var page in Pages(message.WindowText))
        {
            txt.Value = page;
            // From the second page on the box is already in, so this returns at once and only the
            // text changes.
            await TaskPlay(Animator, PlayKey.In);
            await TaskWait();
        }
        await TaskPlay(Animator, PlayKey.Out);
    }

    async Task TaskWait()
    {
        // The exchange takes the step out of the field, so it runs once per message, before the
        // first wait for a tap.
        if (IsTypeTouchWait && Interlocked.Exchange(ref _funcWaitBeforeTask, null) is { } step) await step();
        var start = Clock.Time;
        // The page time is read again on each check, so a change of speed also shortens or
        // lengthens the page that is showing.
        await (IsTypeTouchWait ? FuncTaskWaitTouchScreen() : Frames.Until(() => Clock.Time - start >= _baseTime, Token));
    }
}
