using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The district, or the place that is selected.</summary>
public sealed class ResearchBackView : ResearchViewBase
{
    [Field] OskorImage imageBg = null!;

    public Sprite? BaseBgSprite => imageBg.Sprite;

    public void Initialize() => Object.SetActive(false);
    public void SetBackgroundSprite(Sprite? sprite) => imageBg.Sprite = sprite ?? imageBg.Sprite;

    public Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        if (type is UIDisplayType.Normal or UIDisplayType.Inheritance or UIDisplayType.Adv) Object.SetActive(type != UIDisplayType.Adv);
        return Task.CompletedTask;
    }
}
