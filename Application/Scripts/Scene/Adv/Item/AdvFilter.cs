/*
 * Reads and sets the plate's colour, with the opacity as part of it; an alpha of 0.5 becomes the
 * byte 128.
 */
namespace Pelso.Scene.Adv;

/// <summary>The plate of one colour that covers the scene.</summary>
public sealed class AdvFilter : AdvItemBase
{
    [Field] OskorImage _filter = null!;

    public SKColor GetColor() => _filter.Color;

    public void SetColor(SKColor color) => _filter.Color = color;

    public void RsetColorAlpha() => SetColor(GetColor().WithAlpha(255));

    public void SetColor(string colorCode, float alpha) => SetColor(colorCode.Color().WithAlpha((byte)MathF.Round(255 * alpha)));
}
