/*
 * Backgrounds that can shatter: Init gives the pane its picture, directly or through
 * ChaosWorldScheme, before its states are played.
 */
namespace Pelso.Scene.Adv;

/// <summary>A background that cracks and flies apart.</summary>
public class AdvBgShatter : AdvStatefulItem
{
    [Field] protected ShatteredImage image = null!;

    public void Init(Sprite? bgSprite) => image.Sprite = bgSprite;
}

public sealed class AdvChaosBgShatter : AdvBgShatter
{
    public void Init(int chaosWorldId, string textureName) => ChaosWorldScheme.Show(image, chaosWorldId, textureName);
}
