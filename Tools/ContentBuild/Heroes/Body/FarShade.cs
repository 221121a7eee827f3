using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A mild shade on the side of trunk and legs that is turned from the light. It follows each form along its own curve.</summary>
static class FarShade
{
    static readonly SKColor _dusk = Tone.Hex("CDBBE6");

    /// <summary>What is large enough to have a far side.</summary>
    static readonly string[] _forms =
        ["body", "top", "jacket", "coat", "frock", "bolt", "skirt", "gown", "hakama", "nightgown", "bell", "curtain", "shorts"];

    /// <summary>How wide it lies on a limb, and on cloth that hangs round both legs.</summary>
    public const float Narrow = 21;
    const float Wide = 52;

    public static bool Covers(string part, float depth) =>
        depth is >= 16 and < 60 && _forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    public static float Width(string part) => part is "skirt" or "gown" or "hakamaR" or "nightgown" or "curtain" or "bell" ? Wide : Narrow;

    /// <summary>Paints a form and its shade.</summary>
    /// <param name="begins">the height at which the form comes out of another one, and has no side of its own yet</param>
    public static void Draw(SKCanvas c, float wide, Action<SKCanvas> paint, float? begins = null)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            c.Layer(SKBlendMode.Modulate, () =>
            {
                c.DrawColor(_dusk);
                using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
                using var aside = SKImageFilter.CreateOffset(-wide, 0);
                using var soft = SKImageFilter.CreateBlur(wide * .09f, wide * .09f, aside);
                using var lit = new SKPaint { ColorFilter = white, ImageFilter = soft };
                c.SaveLayer(lit);
                c.DrawPicture(form);
                c.Restore();
                if (begins is not { } top) return;
                using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, top + 110), [SKColors.White, SKColors.White.WithAlpha(0)],
                    SKShaderTileMode.Clamp);
                using var clear = new SKPaint { Shader = shader };
                c.DrawPaint(clear);
            });
        });
    }
}
