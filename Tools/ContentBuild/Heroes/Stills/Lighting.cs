using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The light of a card's scene, which the hero shares with the place.</summary>
/// <param name="Key">falls from behind on the right and draws a rim</param>
/// <param name="Fill">what is left of white near the face</param>
/// <param name="Shade">the same, far from it</param>
/// <param name="Bounce">a second rim, from the left</param>
/// <param name="From">-1 or 1: the side of a single strong lamp, which leaves the other side of the hero in the dusk; 0: there is none</param>
sealed record Lighting(SKColor Key, SKColor Fill, SKColor Shade, SKColor Bounce, int From = 0)
{
    /// <summary>What multiplies the side of a hero that lies away from the lamp. Blue would turn warm clothes gray.</summary>
    SKColor Dusk => Tone.Hex(Key.Red > Key.Blue ? "B08CC0" : "8E90D0");

    public static Lighting Of(CardLook card)
    {
        var own = card.Colour.Color();
        var (key, fill, shade) = card.Hour switch
        {
            Hour.Dawn => ("FFE6D0", "FFF4F4", "BFA8DC"),
            Hour.Day => ("FFFBE6", "FFFFFF", "CCC6EE"),
            Hour.Evening => ("FFC878", "FFF7F0", "CC9CD0"),
            _ => ("A8DCFF", "F8F4FF", "8C88D4"),
        };
        return card.Rarity switch
        {
            Rarity.R => new(Tone.Hex(key).Fade(.5f), Tone.Hex(fill), Tone.Hex(shade).Mix(Tone.White, .4f), own.Fade(0)),
            Rarity.Sr => new(Tone.Hex(key).Fade(.85f), Tone.Hex(fill), Tone.Hex(shade), own.Mix(Tone.White, .4f).Fade(.6f)),
            _ => new(own.Mix(Tone.White, .3f), Tone.White, Tone.Hex("E4E0F4"), own.Fade(0), 1),
        };
    }

    /// <param name="scale">pixels per unit of the figure</param>
    public SKImage On(SKImage figure, SKPoint face, float scale) => Picture.Draw(figure.Width, figure.Height, c =>
    {
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        c.Wash(SKBlendMode.Modulate, face, 660 * scale, Fill, Fill, Fill.Mix(Shade, .4f), Shade);
        if (From != 0)
        {
            c.Wash(SKBlendMode.Modulate, face + new SKPoint(-From * 62, -40).Times(scale), face + new SKPoint(-From * 230, -20).Times(scale), Tone.White,
                Dusk.Mix(Tone.White, .55f), Dusk.Mix(Tone.White, .4f));
            using var calm = Geo.Disc(face.X, face.Y + 14 * scale, 84 * scale);
            c.Save();
            c.ClipPath(calm, SKClipOperation.Difference, true);
            Rim(c, figure, new SKPoint(From * .95f, -.1f), 30 * scale, Dusk.Mix(Tone.White, .12f), 0, SKBlendMode.Multiply);
            c.Restore();
            c.Move(face.X, face.Y, () => Cheek(c), scale, mirror: From < 0);
            Rim(c, figure, new SKPoint(-From * .9f, .44f), 13, Key.Mix(Tone.White, .3f), 3.6f * scale);
            return;
        }
        c.Wash(SKBlendMode.SrcATop, face + new SKPoint(190, -190).Times(scale), 250 * scale, Key.Thin(.3f), Key.Thin(.07f), Key.Thin(0));
        Rim(c, figure, new SKPoint(-.85f, .55f).Times(scale), 9.5f, Key);
        if (Bounce.Alpha > 0) Rim(c, figure, new SKPoint(1, -.1f).Times(scale), 7, Bounce);
    });

    /// <summary>The lamp's colour on the near cheek ends sharply, as it is painted on film.</summary>
    void Cheek(SKCanvas c)
    {
        using var near = Curve.Closed("66,-40! 62,0 52,34 30,64 16,84! 140,120! 140,-40!");
        c.Inside(near, () => c.Wash(SKBlendMode.Modulate, new SKPoint(66, 34), 80, Key.Mix(Tone.White, .6f), Key.Mix(Tone.White, .65f), Tone.White));
    }

    /// <summary>Lights the edge that faces a lamp, just inside the figure's outline.</summary>
    /// <param name="way">one unit along the lamp's rays</param>
    /// <param name="line">width of the dark outline, which stays</param>
    public static void Rim(SKCanvas c, SKImage figure, SKPoint way, float width, SKColor color, float line = 3.6f,
        SKBlendMode blend = SKBlendMode.Screen) => c.Layer(blend, () =>
    {
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var lit = new SKPaint { ColorFilter = flat };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var unlit = new SKPaint { BlendMode = SKBlendMode.DstOut };
        // the picture's own border is no edge of the figure
        c.ClipRect(SKRect.Create(way.Times(width), new(figure.Width, figure.Height)).Grow(-1));
        c.DrawImage(figure, way.Times(line), SKSamplingOptions.Default, lit);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
        c.DrawImage(figure, new SKPoint(way.X * line, -way.Y * line * .55f), SKSamplingOptions.Default, within);
        c.DrawImage(figure, way.Times(width), SKSamplingOptions.Default, unlit);
    });
}
