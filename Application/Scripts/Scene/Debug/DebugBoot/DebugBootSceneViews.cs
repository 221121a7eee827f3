/*
 * Gathers the views of the developers' scene: the scrolling list and its buttons, the user id, the
 * reset button and the notice. They decide nothing themselves: taps go out as observables, and
 * texts and visibility come in through plain setters.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneViewScroll : ViewBase
{
    [Field] OskorScrollRect scrollRect = null!;

    readonly List<DebugBootSceneViewScrollButton> buttonList = [];

    public Transform ScrollRoot => scrollRect.Content!;
    public IEnumerable<DebugBootSceneViewScrollButton> Buttons => buttonList;

    /// <summary>
    /// List and content are emptied together; clearing only one would leave Buttons at odds with
    /// the screen.
    /// </summary>
    public void ClearButton()
    {
        buttonList.Clear();
        scrollRect.Cleanup();
    }

    public void AddButton(DebugBootSceneViewScrollButton button)
    {
        buttonList.Add(button);
        scrollRect.AddElementOfContentWithForcing(button.ButtonTransform);
    }
}

public sealed class DebugBootSceneViewScrollButton : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;

    public Observable<Unit> ButtonObservable => _button.OnClickAsObservable();
    public RectTransform ButtonTransform => Object.Rect;

    public void SetButtonText(string text) => _text.Value = text;
}

public sealed class DebugBootSceneViewUserId : ViewBase
{
    [Field] Text _text = null!;

    public void SetUserId(int userId) => _text.Value = $"UserID: {userId}";
}

public sealed class DebugBootSceneViewResetButton : ViewBase
{
    [Field] OskorButton _resetButton = null!;

    public Observable<Unit> OnClickResetButton => _resetButton.OnClickAsObservable();
}

/// <summary>Tells that the saved data is gone.</summary>
public sealed class DebugBootSceneViewInfo : ViewBase
{
    public void SetActive(bool isActive) => Object.SetActive(isActive);
}
