using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light of the weapon, which is held up on the right: it lies along the edges that are turned to it, within the outline.</summary>
static class WeaponLight
{
    const float Line = 3.4f, Wide = 11, Soft = .7f, Broad = 30;

    static readonly string[] _cloth = ["hat", "Beret", "frockR", "armR", "foreR", "padR", "cape"];

    /// <summary>Not the hand, which is so small that its glove would be of another colour than the other one.</summary>
    public static bool Covers(string part) => IsOne(part, "face") || IsOne(part, _cloth);

    static bool IsOne(string part, params string[] forms) => forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));

    public static void Draw(SKCanvas c, string part, SKColor glow, Action<SKCanvas> paint)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            if (IsOne(part, "face")) Cheek(c, form, glow);
            // the round end of a forearm lies in the elbow, where no light shows it
            else Rim(c, form, IsOne(part, "fore") ? -.5f : .45f);
        });
    }

    /// <summary>On skin it lies broad and warm.</summary>
    static void Cheek(SKCanvas c, SKPicture form, SKColor glow)
    {
        using var filter = Lamp(glow.Mix(Tone.White, .7f));
        using var lit = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.SaveLayer(lit);
        c.DrawPicture(form);
        Flat(c, form, SKBlendMode.DstOut, new(-Broad, Broad * .45f), 4, SKColors.White);
        c.Restore();
    }

    /// <summary>Cloth becomes lighter and keeps its colour: that of the light would stain it.</summary>
    static void Rim(SKCanvas c, SKPicture form, float down)
    {
        const float bright = 1.42f, dark = .07f;
        using var filter = SKColorFilter.CreateColorMatrix([bright, 0, 0, 0, dark, 0, bright, 0, 0, dark, 0, 0, bright, 0, dark, 0, 0, 0, 1, 0]);
        using var lit = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        c.SaveLayer(lit);
        c.DrawPicture(form);
        Flat(c, form, SKBlendMode.DstIn, Away(Line), Soft, SKColors.White);
        Flat(c, form, SKBlendMode.DstOut, Away(Line + Wide), Soft, SKColors.White);
        c.Restore();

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
