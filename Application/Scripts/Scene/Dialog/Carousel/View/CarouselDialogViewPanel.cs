/*
 * Shows the picture and text of one page and is reused for all pages.
 */
namespace Pelso.Scene.Dialog.Carousel;

public class CarouselDialogViewPanel : Component
{
    [Field] OskorImage _imageBanner = null!;
    [Field] Text _text = null!;
    [Field] SwipeGesture _swipes = null!;

    public SwipeGesture SwipeGesture => _swipes;

    public virtual void SetPanel(Sprite? sprite, string? text)
    {
        _imageBanner.ChangeSpriteNotUsingAtlas(sprite, false);
        // A null text clears the field, so the previous page's text does not remain.
        _text.Value = text ?? "";
    }
}
