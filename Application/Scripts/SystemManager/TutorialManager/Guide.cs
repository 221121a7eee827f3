using Pelso.Scene.Dialog.Carousel;
using static Pelso.SystemManager.TutorialManager;
using LinkPosition = Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.SystemManager;

/// <summary>A guide's script: a chain of steps, one line of code for each thing that the player reads, which <see cref="Play"/> runs in order.</summary>
public sealed class Guide
{
    readonly List<Func<CancellationToken, Task>> _steps = [];

    public static string Text(int line) => StringCategory.TutoriaCharaText.Text(line);

    public static string Text(int line, CChara hero) => string.Format(Text(line), StringCategory.Others.Text(GetCallNameNumber(hero)));

    /// <summary>The names are listed by number, but the second hero of the shared body follows the first.</summary>
    static int GetCallNameNumber(CChara hero) => hero switch
    {
        <= CChara.Chara09 => 25 + (int)hero,
        CChara.Chara17 => 35,
        _ => 26 + (int)hero,
    };

    public async Task Play(CancellationToken cancellationToken)
    {
        foreach (var step in _steps)
        {
            cancellationToken.ThrowIfCancellationRequested();
            await step(cancellationToken);
        }
    }

    /// <summary>Any other step, which is awaited.</summary>
    public Guide Then(Func<CancellationToken, Task> step)
    {
        _steps.Add(step);
        return this;
    }

    public Guide Do(Action step) => Then(_ =>
    {
        step();
        return Task.CompletedTask;
    });

    /// <summary>The filter comes on dark.</summary>
    public Guide FilterOn() => Do(static () => SetActiveFilter(true));
    public Guide FilterOff() => Do(static () => SetActiveFilter(false));
    public Guide Black() => Do(BlackFilterOn);

    /// <summary>The filter still catches taps.</summary>
    public Guide Clear() => Do(TransparentFilterOn);

    public Guide Enter(LinkPosition place, int line, string? speaking = null, string? entering = GuideMotion.Dash) =>
        Then(token => DisplaySDChr(place, Text(line), entering, speaking, token));

    public Guide Enter(LinkPosition place, string text, string? speaking = null, string? entering = GuideMotion.Dash) =>
        Then(token => DisplaySDChr(place, text, entering, speaking, token));

    public Guide Line(int line, string? motion = null) => Do(() => SetActiveText(Text(line))).Motion(motion);
    public Guide Line(string text, string? motion = null) => Do(() => SetActiveText(text)).Motion(motion);
    public Guide Motion(string? motion, bool isLoop = false) => motion == null ? this : Do(() => SetSdMotion(motion, isLoop));
    public Guide Tap() => Then(ScreenTapWait);

    /// <summary>A line, and the tap that ends it.</summary>
    public Guide Say(int line, string? motion = null) => Line(line, motion).Tap();

    /// <summary>Opens one of the three holes; without a target it stays where it was.</summary>
    public Guide Hole(int hole, RectTransform? target = null) => Do(() =>
    {
        HoleOf(hole).Active(true);
        if (target != null) HoleOf(hole).SetUnmaskTarget(target);
    });

    /// <summary>For a target that is known only when the step has come.</summary>
    public Guide Hole(int hole, Func<RectTransform> target) => Hole(hole).Do(() => HoleOf(hole).SetUnmaskTarget(target()));

    public Guide HoleOff(params int[] holes) => Do(() => Array.ForEach(holes, static hole => HoleOf(hole).Active(false)));
    public Guide Finger(int hole, FingerDisplayType type, FingerDislayPosition position) => Do(() => HoleOf(hole).DisplayFinger(type, position));

    public Guide FingerOff(int hole) => Finger(hole, default, default);

    /// <summary>Waits for a control that lies above the filter.</summary>
    public Guide Press(Observable<Unit> taps) => Then(token => taps.FirstAsync(token));

    /// <summary>Lets one tap through the filter to a button below it, and waits for that tap.</summary>
    public Guide Press(OskorButton button) => Press(() => button);

    public Guide Press(Func<OskorButton> button) => Then(token =>
    {
        SetOverrideOneshotRaycast(button());
        return button().OnClickAsObservable().FirstAsync(token);
    });

    /// <summary>The help pages of a group, which close only on their last one.</summary>
    public Guide Help(int group) => Then(token => CarouselDialog.OpenHelpCarouselDialog(group, true, token));

    public Guide Wait(float seconds) => Then(token => Frames.Delay(seconds, token));
    public Guide Leave() => Then(HiddenActiveSDchr);
    public Guide Exit() => Leave().FilterOff();

    /// <summary>Holds the player before the loading screen until the download behind the tutorial has come so far.</summary>
    public Guide Downloaded(ResourceManager.TutorialDownloadProgress stage) => Then(token => ResourceManager.WaitTutorialDownload(stage, token));

    static ITutorialManagerUnMask HoleOf(int hole) => hole switch
    {
        1 => GetUnMaskObject1(),
        2 => GetUnMaskObject2(),
        3 => GetUnMaskObject3(),
        _ => throw new ArgumentOutOfRangeException(nameof(hole)),
    };
}
