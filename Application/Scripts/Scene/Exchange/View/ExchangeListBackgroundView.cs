/*
 * Puts one picture into a small and a zoomed image and moves between the two by tap. The header
 * slides out for the zoom and in again after it. SetBg has to run first, as it binds both buttons
 * once the picture is loaded.
 */
namespace Pelso.Scene.Exchange;

/// <summary>A picture that a tap enlarges, and another puts back.</summary>
public sealed class ExchangeListBackgroundView : AnimatedView
{
    [Field] OskorImage _normalBg = null!, _zoomBg = null!;
    [Field] OskorButton _normalBgButton = null!, _zoomBgButton = null!;
    [Field] SceneObject _zoomBgContent = null!;

    public async Task SetBg(string path, CancellationToken token)
    {
        _normalBg.Sprite = _zoomBg.Sprite = await ResourceManager.Load<Sprite>(path, token, Object.Token);
        _normalBgButton.OnClickAsObservable().Bind(() => Zoom(true, token), token, DialogButtonSEType.None);
        _zoomBgButton.OnClickAsObservable().Bind(() => Zoom(false, token), token, DialogButtonSEType.None);
    }

    async Task Zoom(bool isZoomed, CancellationToken token)
    {
        SoundManager.PlaySeTabClick();
        // Active before either animation, or the slide would not be seen; it goes off only after
        // the way back has ended.
        _zoomBgContent.SetActive(true);
        await (isZoomed ? Task.WhenAll(HeaderManager.Out(token), Animator.In(token)) : Task.WhenAll(HeaderManager.In(token), Animator.Out(token)));
        _zoomBgContent.SetActive(isZoomed);
    }
}
