/*
 * Extends the panel for news with a clickable area and a toggle whose state the presenter reads on
 * closing.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogViewPanelAnnouncement : CarouselDialogViewPanel
{
    [Field] SceneObject _objManual = null!;
    [Field] OskorButton _button = null!;
    [Field] OskorToggle _toggle = null!;

    public Observable<Unit> OnClickCarousel => _button.OnClickAsObservable();
    public bool IsCheckHide => _toggle.IsOn;

    public override void SetPanel(Sprite? sprite, string? text)
    {
        base.SetPanel(sprite, text);
        // Only null hides this object; an empty text still shows it.
        _objManual.SetActive(text != null);
    }

    protected override void OnCreated() => _toggle.ValueChanged += static _ => SoundManager.PlaySeTap();
}
