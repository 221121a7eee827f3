using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The district, or the place that is selected: out of focus, so that words on its signs don't shout with the buttons.</summary>
public sealed class ResearchBackView : ResearchViewBase
{
    [Field] BlurredImage imageBg = null!;

    public Sprite? BaseBgSprite => imageBg.Sharp;

    public void Initialize() => Object.SetActive(false);

    public void SetBackgroundSprite(Sprite? sprite)
    {
        if (sprite == null) return;
        if (imageBg.Sharp == null) imageBg.Sharp = sprite;
        // the frame of a tap would wait for it
        else imageBg.Show(sprite).Launch();
    }

    public Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        if (type is UIDisplayType.Normal or UIDisplayType.Inheritance or UIDisplayType.Adv) Object.SetActive(type != UIDisplayType.Adv);
        return Task.CompletedTask;
    }
}
