using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A feeling that has been heard out: a clear stone with the hero's face in it.</summary>
/// <param name="pictures">of the cards</param>
sealed class ChaostonePainter(Studio studio, Backdrops backdrops, Func<CardLook, Portrait> pictures)
{
    public const float Size = 2.35f;
    public const int Rays = 16;

    /// <summary>So many units of a figure lie between the sides of such a picture.</summary>
    const float Kept = 500;

    /// <summary>So much of that is on an icon, where the face has to be known at a glance.</summary>
    const float Near = .74f;

    /// <summary>Where the stone is on a card's picture.</summary>
    public static readonly SKPoint Middle = new(CardPainter.Width * .5f, CardPainter.Height * .47f);

    public static readonly (float X, float Y, float Size)[] Sparkles = [(230, 296, 60), (758, 941, 44), (672, 215, 30), (192, 887, 34)];

    /// <summary>It falls in where the stone sparkles.</summary>
    static readonly GloryLight _light = new(Tone.White, Tone.Hex("C8A4CC"), new SKPoint(-.86f, -.5f)) { Width = .7f };

    /// <summary>How the hero of the rarest cards looks out; the others do in the stone what they do on the card.</summary>
    public static Framing Look(CardLook card)
    {
        // not all look out from the very middle
        var x = .5f + (card.Hero % 3 - 1) * .035f;
        return new(card.Stance, card.Face, 540, x, .42f, card.Costume);
    }

    /// <summary>The number of the place that a stone of this colour has inside it.</summary>
    public static int World(CardLook card) => 300 + (int)card.Colour;

    public byte[] Icon(CardLook card, Attr? colour) => Picture.Cutout(220, 220, c =>
    {
        using var face = Face(card, 220, view: Near);
        c.Move(110, 111, () => ClearStone.Draw(c, colour?.Color() ?? Tone.Silver, face), .46f);
    });

    /// <summary>The stone in the world inside it, large.</summary>
    public Portrait Paint(CardLook card)
    {
        const int width = CardPainter.Width, height = CardPainter.Height;
        var colour = card.Colour.Color();
        using var face = Face(card, 900);
        return new Portrait(Picture.Draw(width, height, c =>
        {
            Ground(c, card);
            for (var i = 0; i < Rays; i++) Ray(c, i, colour);
            c.Drift(Drift.Shards, width, height, colour, card.Hero * 7 + card.Variation);
            c.Move(Middle.X, Middle.Y, () => ClearStone.Draw(c, colour, face), Size, -3);
            c.Drift(Drift.Shards, width, height, colour, card.Hero * 11 + card.Variation, true);
            foreach (var (x, y, r) in Sparkles) c.Sparkle(x, y, r);
        }), Middle, 2.0f);
    }

    public void Ground(SKCanvas c, CardLook card)
    {
        const int width = CardPainter.Width, height = CardPainter.Height;
        var colour = card.Colour.Color();
        c.DrawImage(backdrops.Get(World(card), Scenery.Hour.Day, width, height), 0, 0, SKSamplingOptions.Default);
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        c.Inside(all, () => c.Wash(SKBlendMode.SrcOver, Middle, 860, colour.Fade(0), colour.Fade(.2f), Glory.Deep(card.Colour).Fade(.7f), Tone.Dusk.Fade(.9f)));
        c.Glow(Middle.X, Middle.Y, 640, colour.Mix(Tone.White, .45f).Fade(.6f));
    }

    /// <summary>One of the lights that shine out from behind the stone.</summary>
    public static void Ray(SKCanvas c, int number, SKColor colour) => c.Move(Middle.X, Middle.Y, () =>
    {
        using var ray = Curve.Poly(-20, -200, 20, -200, 110, -1500, -110, -1500);
        c.Fill(ray, new SKPoint(0, -200), new SKPoint(0, -1100), Tone.White.Fade(.30f), colour.Fade(0));
    }, turn: number * 360f / Rays + 8);

    /// <param name="shut">with closed eyes</param>
    /// <param name="view">of the picture's breadth, round the face</param>
    public SKImage Face(CardLook card, int size, bool shut = false, float view = 1)
    {
        if (card.Rarity != Rarity.Ssr) return Moment(pictures(card), size, view);
        var look = Look(card);
        look = look with { View = look.View * view };
        using var player = studio.Pose(card.Hero, look.Costume, look.Pose, look.Face);
        if (shut)
        {
            Studio.CloseEyes(player);
            player.Solve(0);
        }
        using var plain = Studio.Shoot(player, size, size, new(size * look.X, size * look.Y), size / look.View, Math.Clamp(card.Turn, -12, 12));
        return Picture.Draw(size, size, c => _light.Draw(c, plain, (float)size / look.View, null));
    }

    /// <summary>The middle of a card's picture, which the stone has kept.</summary>
    static SKImage Moment(Portrait card, int size, float view)
    {
        var wide = MathF.Min(Kept * view * card.Scale, card.Picture.Width);
        var left = Math.Clamp(card.Face.X - wide * .5f, 0, card.Picture.Width - wide);
        var top = Math.Clamp(card.Face.Y - wide * .46f, 0, card.Picture.Height - wide);
        return Picture.Draw(size, size, c => c.DrawImage(card.Picture, SKRect.Create(left, top, wide, wide), SKRect.Create(size, size),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }
}
