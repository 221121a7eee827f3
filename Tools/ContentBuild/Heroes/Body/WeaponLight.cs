using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light of the weapon, which is held up on the right: it lies along the edges that are turned to it, within the outline.</summary>
static class WeaponLight
{
    const float Line = 3.4f, Wide = 7, Soft = .7f, Broad = 30;

    static readonly string[] _forms =
        ["hat", "Beret", "face", "frockR", "armR", "foreR", "padR", "cape"];

    /// <summary>On the chest the light runs on from one piece to the next.</summary>
    static readonly string[] _chest = ["body", "armhole", "roll", "neckSkin"];

    public static bool Covers(string part) => IsOne(part, _chest) || HasEdge(part);

    static bool HasEdge(string part) => IsOne(part, _forms) || IsOne(part, "hand") && part.EndsWith('R');

    static bool IsOne(string part, params string[] forms) => forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    public static void Draw(SKCanvas c, string part, SKColor glow, Action<SKCanvas> paint)
    {
        // on fair skin its full colour would look like a wire
        var light = part == "face" ? glow.Mix(Tone.White, .7f).Thin(.4f) : glow.Thin(.8f);
        // the round end of a forearm lies in the elbow, where no light shows it
        var down = part.StartsWith("fore", StringComparison.Ordinal) ? -.5f : .45f;
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            using var filter = Lamp(IsOne(part, "face") ? glow.Mix(Tone.White, .4f) : glow);
            using var lit = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
            c.SaveLayer(lit);
            c.DrawPicture(form);
            if (IsOne(part, _chest))
            {
                using var dark = Curve.Closed($"-400,0! 62,0! 58,150 76,214 92,262 130,318 190,350! 400,350! 400,1400! -400,1400!");
                using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
                using var away = new SKPaint { BlendMode = SKBlendMode.DstOut, MaskFilter = blur };
                c.DrawPath(dark, away);
            }
            else Flat(c, form, SKBlendMode.DstOut, Away(IsOne(part, "hand") ? Broad / 2 : Broad), 4, SKColors.White);
            c.Restore();
            if (!HasEdge(part)) return;
            c.Layer(SKBlendMode.SrcATop, () =>
            {
                Flat(c, form, SKBlendMode.SrcOver, Away(Line), Soft, light);
                Flat(c, form, SKBlendMode.DstOut, Away(Line + Wide), Soft, SKColors.White);
            });
        });

        SKPoint Away(float far) => new(-far, far * down);
    }

    /// <summary>What it shines on takes its colour, and the dark becomes brighter.</summary>
    static SKColorFilter Lamp(SKColor glow)
    {
        const float full = 1.12f, bright = 1.16f, dark = .15f;
        var (r, g, b) = (Share(glow.Red), Share(glow.Green), Share(glow.Blue));
        return SKColorFilter.CreateColorMatrix([r * bright, 0, 0, 0, r * dark, 0, g * bright, 0, 0, g * dark, 0, 0, b * bright, 0, b * dark, 0, 0, 0, 1, 0]);

        static float Share(byte channel) => 1 - (1 - channel / 255f) * full;
    }

    /// <summary>The whole form in one colour, moved away from what shines on it.</summary>
    public static void Flat(SKCanvas c, SKPicture form, SKBlendMode blend, SKPoint by, float soft, SKColor color)
    {
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(soft, soft);
        using var aside = SKImageFilter.CreateOffset(by.X, by.Y, blur);
        using var paint = new SKPaint { ColorFilter = flat, ImageFilter = aside, BlendMode = blend };
        c.SaveLayer(paint);
        c.DrawPicture(form);
        c.Restore();
    }
}
