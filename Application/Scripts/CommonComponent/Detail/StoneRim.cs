using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>Lies over the facets of a stone's large picture, which has its hero's colour, and gives it the stone's own.</summary>
public sealed class StoneRim : Image
{
    public static Surface Surface => Look.FindSprite("stone-rim")!.Surface!;

    /// <summary>Clear for a stone without a colour, which stays as it was painted.</summary>
    public static SKColor ColorOf(CAttributeType attribute) => Values.Colors.GetValueOrDefault(attribute.ToString().ToLowerInvariant());

    public void SetColor(CAttributeType attribute)
    {
        Color = ColorOf(attribute);
        Foresee();
    }
}
