using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light of the weapon, which is held up on the right: a rim of its colour lies along the edges that are turned to it, and spills over the form.
/// </summary>
static class WeaponLight
{
    /// <summary>The outline stays dark.</summary>
    const float Line = 3.2f;

    const float Wide = 6, Spill = 26;

    /// <summary>Of hands only those that can hold a weapon.</summary>
    static readonly string[] _forms = ["face", "hat", "Beret", "frockR", "armR", "foreR", "padR", "cape", "handHaftR", "handGripR", "handPinchR"];

    public static bool Covers(string part) => _forms.Any(form => Begins(part, form));

    static bool Begins(string part, string form) => part.StartsWith(form, StringComparison.Ordinal);

    /// <param name="spills">whether more than its edge takes the colour</param>
    public static void Draw(SKCanvas c, string part, SKColor shine, bool spills, Action<SKCanvas> paint)
    {
        using var form = Painting.Record(paint);
        var isFace = Begins(part, "face");
        // the round end of a forearm lies in the elbow, where no light shows it
        var down = isFace ? 0 : Begins(part, "fore") ? -.5f : .45f;
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            // a green cheek would look sick
            if (isFace) Lay(Wide * 1.3f, .7f, shine.Mix(Tone.White, .6f).Fade(.8f));
            else
            {
                if (spills) Lay(Spill, 5, shine.Fade(.24f));
                Lay(Wide, .7f, shine.Fade(.85f));
            }
        });

        void Lay(float wide, float soft, SKColor light) => c.Layer(SKBlendMode.SrcATop, () =>
        {
            Flat(c, form, SKBlendMode.SrcOver, Away(Line), .7f, light);
            Flat(c, form, SKBlendMode.DstOut, Away(Line + wide), soft, SKColors.White);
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
