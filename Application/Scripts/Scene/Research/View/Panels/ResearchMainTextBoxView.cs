using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Tells what has happened, two lines at a time.</summary>
public sealed class ResearchMainTextBoxView : ResearchMainViewBase, IResearchViewDoubleSpeed
{
    const double BASE_WAIT_TIME = 1;
    const int LinesOnPage = 2;

    [Field] OskorText txt = null!;

    bool _isWait;

    /// <summary>Pages wait for a tap, not for their time.</summary>
    public bool IsTypeTouchWait { get; private set; }
    public Func<Task> FuncTaskWaitTouchScreen { get; set; } = null!;

    public void SetPlaySpeed(bool isDoubleSpeed) => ResearchCommon.SetAnimationPlaySpeed(Animator, isDoubleSpeed);
    public void WaitRelease() => _isWait = false;
    public void SetWaitTouch(bool isTouch) => IsTypeTouchWait = isTouch;

    public static IEnumerable<string> Pages(string text) =>
        text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).Chunk(LinesOnPage).Select(static lines => string.Join('\n', lines));

    public async Task TaskPlayAnimation(ResearchParameter.TextBox message)
    {
        var before = message.FuncWaitBeforeTask;
        if (_isWait = message.IsTypeWait) await Frames.Until(() => !_isWait, Token);
        foreach (var page in Pages(message.WindowText))
        {
            txt.Value = page;
            await TaskPlay(Animator, PlayKey.In);
            if (IsTypeTouchWait && Interlocked.Exchange(ref before, null) is { } step) await step();
            await TaskWait();
        }
        await TaskPlay(Animator, PlayKey.Out);
    }

    Task TaskWait()
    {
        var start = Clock.Time;
        return IsTypeTouchWait ? FuncTaskWaitTouchScreen() : Frames.Until(() => (Clock.Time - start) * Animator.Speed >= BASE_WAIT_TIME, Token);
    }
}
