/*
 * Brings in buttons by type and passes their presses to ActionButtonClick. The caller's token
 * takes a button away again, while the skip button also leaves by itself after SkipShownSeconds.
 * _isSkipButtonDisplayed stays set during that wait, so further taps neither replay the entrance
 * nor start a second timer.
 */
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;
using static Pelso.Utility.PelsoAnimatorUtility;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The button that transforms the hero, and the one that a tap brings up for a while to skip it all.</summary>
public sealed class ResearchBattleQuarvelView : ViewBase
{
    const double SkipShownSeconds = 3;

    [Field] ResearchBattleQuarvelButton[] _quarvelButtons = null!;
    bool _isSkipButtonDisplayed;

    public Action<QuarvelDisplayType>? ActionButtonClick { get; set; }

    /// <param name="token">takes the button away again</param>
    public void PlayAnimation(QuarvelDisplayType type, CancellationToken token)
    {
        // A cancelled token stops every type, the flag only Skip, since && binds tighter than ||.
        if (token.IsCancellationRequested || type == QuarvelDisplayType.Skip && _isSkipButtonDisplayed) return;
        var button = ButtonOf(type);
        button.PlayAnimation(CommonAnimation.In);
        token.Register(() => button.PlayAnimation(CommonAnimation.Off));
        if (type == QuarvelDisplayType.Skip) TaskPlayOutAnimation(button, token).Forget("skip button");
    }

    public void ManualClickQuarvel() => ButtonOf(QuarvelDisplayType.Quarvel).ManualClickAction();

    protected override void OnCreated()
    {
        foreach (var button in _quarvelButtons) button.ActionButtonClick = type => ActionButtonClick?.Invoke(type);
    }

    /// <summary>
    /// First throws if no button in the array has this type.
    /// </summary>
    ResearchBattleQuarvelButton ButtonOf(QuarvelDisplayType type) => _quarvelButtons.First(button => button.DisplayType == type);

    async Task TaskPlayOutAnimation(ResearchBattleQuarvelButton button, CancellationToken token)
    {
        _isSkipButtonDisplayed = true;
        try
        {
            // Cancellation throws here, so Out is skipped and the Off registered on the token
            // takes the button away. The finally clears the flag either way.
            await Frames.Delay(SkipShownSeconds, token);
            button.PlayAnimation(CommonAnimation.Out);
        }
        finally { _isSkipButtonDisplayed = false; }
    }
}
