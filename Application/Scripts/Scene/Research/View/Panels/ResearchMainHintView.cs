namespace Pelso.Scene.Research;

/// <summary>One line of advice, which runs when it is too long.</summary>
public sealed class ResearchMainHintView : ResearchMainViewBase, IResearchMainViewUiAnimator
{
    [Field] OskorText textHint = null!;
    [Field] TextScroller _textScroller = null!;
    [Field] SceneObject _objectHint = null!;

    public void Set(string text)
    {
        textHint.Value = text;
        _textScroller.ResetScroller();
    }

    public void SetStartStop(bool isRunning) => _textScroller.ScrollStartStop(isRunning);
    public void Hidden() => _objectHint.SetActive(false);
}
