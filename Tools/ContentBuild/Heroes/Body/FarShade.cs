namespace Pelso.ContentBuild.Heroes;

/// <summary>A mild shade on the side of trunk and legs that is turned from the light. It follows each form along its own curve.</summary>
static class FarShade
{
    /// <summary>White turns to a clean blue and yellow to gold, which grey would soil.</summary>
    static readonly float[] _shade = [1, -.03f, -.12f, 0, 0, 0, .8f, .05f, 0, 0, -.06f, 0, .985f, 0, 0, 0, 0, 0, 1, 0];

    /// <summary>What is large enough to have a far side.</summary>
    static readonly string[] _forms =
        ["body", "coat", "frock", "bolt", "skirt", "gown", "hakama", "nightgown", "bell", "curtain", "shorts"];

    /// <summary>What has shoulders.</summary>
    static readonly string[] _trunk = ["body", "coat", "frock"];

    /// <summary>How wide it lies on a limb, and on cloth that hangs round both legs.</summary>
    public const float Narrow = 21;
    const float Wide = 52, Trunk = 36, Shoulders = 200;

    public static bool Covers(string part, float depth) =>
        depth is >= 16 and < 60 && _forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    static bool IsTrunk(string part) => _trunk.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    static float Width(string part) => part is "skirt" or "gown" or "hakamaR" or "nightgown" or "curtain" or "bell" ? Wide
        : IsTrunk(part) ? Trunk : Narrow;

    /// <summary>The lamp shines on both shoulders from above.</summary>
    public static void Draw(SKCanvas c, string part, Action<SKCanvas> paint) => Draw(c, Width(part), paint, IsTrunk(part) ? Shoulders : null);

    /// <summary>Paints a form and its shade.</summary>
    /// <param name="begins">the height at which the form comes out of another one, and has no side of its own yet</param>
    public static void Draw(SKCanvas c, float wide, Action<SKCanvas> paint, float? begins = null)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            using var filter = SKColorFilter.CreateColorMatrix(_shade);
            using var shade = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
            c.SaveLayer(shade);
            c.DrawPicture(form);
            Light(c, form, wide, begins);
            c.Restore();
        });
    }

    /// <summary>Takes the shade away from where the form itself, moved away from the lamp, still lies.</summary>
    static void Light(SKCanvas c, SKPicture form, float wide, float? begins)
    {
        using var aside = SKImageFilter.CreateOffset(-wide, 0);
        using var soft = SKImageFilter.CreateBlur(wide * .09f, wide * .09f, aside);
        using var lit = new SKPaint { ImageFilter = soft, BlendMode = SKBlendMode.DstOut };
        c.SaveLayer(lit);
        c.DrawPicture(form);
        c.Restore();
        if (begins is not { } top) return;
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, top + 110), [SKColors.White, SKColors.White.WithAlpha(0)],
            SKShaderTileMode.Clamp);
        using var clear = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstOut };
        c.DrawPaint(clear);
    }
}
