using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A feeling that has been heard out: a clear stone with the hero's face in it.</summary>
sealed class ChaostonePainter(Studio studio, Backdrops backdrops)
{
    static readonly SKPoint[] _rim = [new(-20, -214), new(92, -176), new(146, -60), new(128, 96), new(34, 216), new(-74, 190), new(-140, 70), new(-134, -92)];
    static readonly SKPoint[] _table = [new(-15, -168), new(70, -140), new(112, -46), new(98, 74), new(25, 166), new(-56, 146), new(-107, 54), new(-103, -70)];

    /// <summary>How far each facet is lit, from white to its own shade.</summary>
    static readonly float[] _lit = [.45f, .1f, -.25f, -.55f, -.4f, -.1f, .3f, .75f];

    public static Framing Look(CardLook card) => new("chest", card.Rarity == Rarity.Ssr ? "gentle" : card.Face, 400, Costume: card.Costume);

    /// <summary>The number of the place that a stone of this colour has inside it.</summary>
    public static int World(CardLook card) => 300 + (int)card.Colour;

    public byte[] Icon(CardLook card, Attr? colour) => Picture.Cutout(220, 220, c =>
    {
        using var face = Face(card, 220);
        c.Move(110, 111, () => Stone(c, colour?.Color() ?? Tone.Silver, face), .46f);
    });

    /// <summary>The stone in the world inside it, large.</summary>
    public Portrait Paint(CardLook card)
    {
        const int width = CardPainter.Width, height = CardPainter.Height;
        var colour = card.Colour.Color();
        using var face = Face(card, 900);
        var middle = new SKPoint(width * .5f, height * .47f);
        return new Portrait(Picture.Draw(width, height, c =>
        {
            c.DrawImage(backdrops.Get(World(card), Scenery.Hour.Day, width, height), 0, 0, SKSamplingOptions.Default);
            using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
            c.Fill(all, Tone.White.Fade(.10f), colour.Mix(Tone.Night, .5f).Fade(.35f), Tone.Night.Fade(.72f));
            for (var i = 0; i < 16; i++)
                c.Move(middle.X, middle.Y, () =>
                {
                    using var ray = Curve.Poly(-20, -200, 20, -200, 110, -1500, -110, -1500);
                    c.Fill(ray, new SKPoint(0, -200), new SKPoint(0, -1100), Tone.White.Fade(.30f), colour.Fade(0));
                }, turn: i * 22.5f + 8);
            c.Drift(Drift.Shards, width, height, colour, card.Hero * 7 + card.Variation, 0);
            c.Glow(middle.X, middle.Y, 640, colour.Mix(Tone.White, .45f).Fade(.6f));
            c.Move(middle.X, middle.Y, () => Stone(c, colour, face), 2.35f, -3);
            c.Drift(Drift.Shards, width, height, colour, card.Hero * 11 + card.Variation, 1);
            foreach (var (x, y, r) in new[] { (.24f, .22f, 60f), (.79f, .70f, 44f), (.70f, .16f, 30f), (.20f, .66f, 34f) }) c.Sparkle(width * x, height * y, r);
        }), middle, 2.0f);
    }

    SKImage Face(CardLook card, int size)
    {
        var look = Look(card);
        using var player = studio.Pose(card.Hero, look.Costume, look.Pose, look.Face);
        return Studio.Shoot(player, size, size, new(size * look.X, size * look.Y), size / look.View);
    }

    static void Stone(SKCanvas c, SKColor colour, SKImage face)
    {
        var line = Shades.Of(colour).Line;
        using var rim = Geo.Poly(4, _rim);
        using var window = Geo.Poly(3, _table);
        c.Shadow(rim, 10, 9, .4f);
        c.Line(rim, Tone.White, 20);
        c.Line(rim, line, 8);
        for (var i = 0; i < _rim.Length; i++)
        {
            var j = (i + 1) % _rim.Length;
            using var facet = Geo.Poly(0, _rim[i], _rim[j], _table[j], _table[i]);
            c.Fill(facet, _lit[i] > 0 ? colour.Mix(Tone.White, _lit[i]) : colour.Mix(line, -_lit[i]));
            c.Line(facet, Tone.White.Fade(.35f), 1.6f);
        }
        c.Inside(window, () =>
        {
            c.Fill(window, colour.Mix(Tone.White, .82f), colour.Mix(Tone.White, .18f));
            c.Dots(window, new(0, -40), new(40, 190), Tone.White.Fade(.5f), 13);
            c.DrawImage(face, SKRect.Create(-168, -156, 336, 336), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            using var tint = SKShader.CreateLinearGradient(new(-100, -150), new(100, 160), [Tone.White.Fade(.45f), colour.Fade(.15f), colour.Fade(.85f)], null, SKShaderTileMode.Clamp);
            using var glass = new SKPaint { Shader = tint, BlendMode = SKBlendMode.SoftLight };
            c.DrawRect(-200, -240, 400, 480, glass);
            foreach (var glint in new[] { Curve.Poly(-92, -62, -14, -150, 14, -142, -84, 10), Curve.Poly(62, 104, 88, 66, 100, -42, 104, 0, 60, 130) })
            {
                c.Fill(glint, Tone.White.Fade(.30f));
                glint.Dispose();
            }
        });
        c.Line(window, Tone.White.Fade(.9f), 3.6f);
        c.Sparkle(-84, -128, 34);
        c.Sparkle(96, 118, 22);
    }
}
