using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The district, or the place that is selected.</summary>
public sealed class ResearchBackView : ResearchViewBase
{
    [Field] OskorImage imageBg = null!;
    [Field] BlurredImage _blurred = null!;
    [Field] Animator _blurAnimator = null!;

    Sprite? _place;
    bool _isBlurred;

    public Sprite? BaseBgSprite => imageBg.Sprite;

    public void Initialize() => Object.SetActive(false);

    public void SetBackgroundSprite(Sprite? sprite)
    {
        if (sprite != null) Show(_place = sprite).Launch();
    }

    public Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        if (type is UIDisplayType.Normal or UIDisplayType.Inheritance or UIDisplayType.Adv) Object.SetActive(type != UIDisplayType.Adv);
        if (type is UIDisplayType.Area or UIDisplayType.RequestList) Blur(key == PlayKey.In);
        else if (type is UIDisplayType.AreaBack or UIDisplayType.TurnConfirm or UIDisplayType.Normal) Blur(false);
        return Task.CompletedTask;
    }

    /// <summary>Behind panels that fill the screen, the words on the place's signs would be torn.</summary>
    void Blur(bool isBlurred)
    {
        if (isBlurred == _isBlurred) return;
        _isBlurred = isBlurred;
        if (isBlurred && _place != null) Show(_place).Launch();
        _blurAnimator.Play(isBlurred ? "In" : "Out");
    }

    /// <summary>The place before stays until this one is unpacked: the frame of a tap would wait for it.</summary>
    async Task Show(Sprite place)
    {
        if (imageBg.Sprite != null) await Pixels.Ready(place.Texture);
        if (place != _place || Object.IsDestroyed) return;
        imageBg.Sprite = place;
        if (_isBlurred) _blurred.Sharp = place;
    }
}
