using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The district, or the place that is selected, out of focus: heroes and controls are seen before it.</summary>
public sealed class ResearchBackView : ResearchViewBase
{
    [Field] BlurredImage imageBg = null!;
    [Field] Animator _dusk = null!;

    Sprite? _place;
    bool _isDimmed;

    public Sprite? BaseBgSprite => imageBg.Sharp;

    public void Initialize() => Object.SetActive(false);

    public void SetBackgroundSprite(Sprite? sprite)
    {
        if (sprite != null) Show(_place = sprite).Launch();
    }

    public Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        if (type is UIDisplayType.Normal or UIDisplayType.Inheritance or UIDisplayType.Adv) Object.SetActive(type != UIDisplayType.Adv);
        if (type is UIDisplayType.Area or UIDisplayType.RequestList) Dim(key == PlayKey.In);
        else if (type is UIDisplayType.AreaBack or UIDisplayType.TurnConfirm or UIDisplayType.Normal) Dim(false);
        return Task.CompletedTask;
    }

    /// <summary>Behind panels that fill the screen.</summary>
    void Dim(bool isDimmed)
    {
        if (isDimmed == _isDimmed) return;
        _isDimmed = isDimmed;
        _dusk.Play(isDimmed ? "In" : "Out");
    }

    /// <summary>The place before stays until this one is unpacked: the frame of a tap would wait for it.</summary>
    async Task Show(Sprite place)
    {
        if (imageBg.Sharp != null) await Pixels.Ready(place.Texture);
        if (place == _place && !Object.IsDestroyed) imageBg.Sharp = place;
    }
}
