using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light of the weapon, which is held up on the right: it lies along the edges that are turned to it, within the outline.</summary>
static class WeaponLight
{
    const float Line = 3.4f, Wide = 9, Soft = .7f, Broad = 30;

    static readonly string[] _forms =
        ["hat", "Beret", "face", "frockR", "armR", "foreR", "padR", "cape"];

    /// <param name="isWeapon">a small lantern reaches no further than the face</param>
    public static bool Covers(string part, bool isWeapon) => !isWeapon ? part.StartsWith("face", StringComparison.Ordinal)
        : _forms.Any(form => part.StartsWith(form, StringComparison.Ordinal))
            || part.StartsWith("hand", StringComparison.Ordinal) && part.EndsWith('R');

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
            // a broad light on the side that is turned to it, and a narrow one along the edge
            foreach (var (from, wide, soft, strength) in new[] { (0f, Broad, Broad * .5f, .12f), (Line, Wide, Soft, 1f) })
                c.Layer(SKBlendMode.SrcATop, () =>
                {
                    Flat(c, form, SKBlendMode.SrcOver, Away(from), soft, light.Thin(strength));
                    Flat(c, form, SKBlendMode.DstOut, Away(from + wide), soft, SKColors.White);
                });
        });

        SKPoint Away(float far) => new(-far, far * down);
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
