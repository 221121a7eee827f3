/*
 * Displays one slot's figure and plays its balloon in and out. Show with null switches the object
 * off and a texture switches it on again; Open sets the line before the balloon comes in.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One figure in the base, with its balloon.</summary>
public sealed class BaseSlotView : Component
{
    [Field] OskorRawImage _sdRawImage = null!;
    [Field] OskorButton _figureButton = null!;
    [Field] Animator _balloonAnim = null!;
    [Field] Text _text = null!;

    public Observable<Unit> OnClick => _figureButton.OnClickAsObservable();

    public void Show(RenderTexture? figure)
    {
        Object.SetActive(figure != null);
        _sdRawImage.RenderTexture = figure;
    }

    public void Open(string line)
    {
        _text.Value = line;
        _balloonAnim.Play("In");
    }

    public void Close() => _balloonAnim.Play("Out");
}
