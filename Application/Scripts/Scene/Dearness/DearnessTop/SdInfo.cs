/*
 * Shows a figure from a render texture, or hides it when given null, and fills the speaker and
 * line of its balloon, whose animation is left to the caller through BalloonAnim.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One figure in the base, with its balloon.</summary>
public sealed class SdInfo : Component
{
    [Field] SceneObject _charaLink = null!;
    /// <summary>
    /// May be missing from the prefab, hence the null check in Show.
    /// </summary>
    [Field(Optional = true)] SceneObject? _shade;
    [Field] OskorRawImage _sdRawImage = null!;
    [Field] OskorButton _figureButton = null!;
    [Field] Animator _balloonAnim = null!;
    [Field] Text _speaker = null!, _text = null!;

    public Observable<Unit> OnClick => _figureButton.OnClickAsObservable();
    public Animator BalloonAnim => _balloonAnim;

    public void Show(RenderTexture? figure)
    {
        _charaLink.SetActive(figure != null);
        _shade?.SetActive(figure != null);
        _sdRawImage.RenderTexture = figure;
    }

    public void SetText(string speaker, string line) => (_speaker.Value, _text.Value) = (speaker, line);
}
