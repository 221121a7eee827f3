/*
 * One entry of the scene list: takes a text, and gives out its taps and its RectTransform.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneViewScrollButton : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;

    public Observable<Unit> ButtonObservable => _button.OnClickAsObservable();
    public RectTransform ButtonTransform => Object.Rect;

    public void SetButtonText(string text) => _text.Value = text;
}
