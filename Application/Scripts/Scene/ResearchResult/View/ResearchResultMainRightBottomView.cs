/*
 * Passes taps on to whichever action is set at that moment, so a caller can swap or clear
 * ActionClick between waits without touching the subscriptions. A tap does nothing while its
 * action is null.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The buttons below the pages.</summary>
public sealed class ResearchResultMainRightBottomView : ResearchResultMainViewBase
{
    [Field] OskorButton _buttonNext = null!, _buttonDisassembly = null!;

    public Action? ActionClick { get; set; }
    public Action? ActionDisassembly { get; set; }

    public void SetHiddenDisassembly(bool isHidden) => _buttonDisassembly.Object.SetActive(!isHidden);
    public void ClickAction() => ActionClick?.Invoke();
    public void ClickActionDisassembly() => ActionDisassembly?.Invoke();

    protected override void OnCreated()
    {
        _buttonNext.Clicked += ClickAction;
        _buttonDisassembly.Clicked += ClickActionDisassembly;
    }
}
