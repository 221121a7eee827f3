using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// The worked frame of a drawn card: cast metal round a dark channel, with a stone in each corner. That of the rarest has a mount for the hero's sign.
/// </summary>
sealed class CardFrame(SKColor dark, SKColor main, SKColor light, SKColor stone, bool isGrand)
{
    public const int Width = 540, Height = 740;

    /// <summary>What the frame leaves free is the card's picture, which it covers a little.</summary>
    const float Card = 450, Tall = 630, Band = 26;

    public static readonly CardFrame
        Bronze = new(Tone.Hex("5A2414"), Tone.Bronze, Tone.Hex("FFE0C4"), Tone.Hex("4AA07A"), false),
        Silver = new(Tone.Hex("36406E"), Tone.Silver, Tone.White, Tone.Hex("3A8AE8"), false),
        Gold = new(Tone.Hex("6A3208"), Tone.Gold, Tone.Hex("FFF6C8"), Tone.Hex("E8307E"), true);

    public void Paint(SKCanvas c)
    {
        c.Translate(Width / 2f, Height / 2f);
        var (x, y) = (Card / 2 - 8, Tall / 2 - 8);
        using var ring = Ring(x, y, Band);
        c.Move(5, 10, () => c.Line(ring, Tone.Ink.Fade(.35f), 10));
        Metal(c, ring);
        using var channel = Ring(x + 9, y + 9, 6);
        c.Fill(channel, Tone.Hex("3A1450"), Tone.Hex("7A2A6A"));
        foreach (var side in new[] { -1f, 1 })
        {
            foreach (var up in new[] { -1f, 1 }) c.Move(side * (x + 6), up * (y + 6), () => Corner(c, side, up));
            c.Move(side * (x + 13), 0, () => Clasp(c, side));
        }
        if (isGrand) c.Move(0, -y - 12, () => Mount(c));
        c.Move(0, y + 13, () => Foot(c));
    }

    /// <summary>A band that is as wide on all sides; its corners are cut.</summary>
    static SKPath Ring(float x, float y, float band)
    {
        using var ring = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var (across, down, cut) in new[] { (x, y, 16f), (x + band, y + band, 16 + band * .6f) })
        {
            using var edge = Geo.Poly(0, new(-across + cut, -down), new(across - cut, -down), new(across, -down + cut), new(across, down - cut),
                new(across - cut, down), new(-across + cut, down), new(-across, down - cut), new(-across, -down + cut));
            ring.AddPath(edge);
        }
        return ring.Detach();
    }

    /// <summary>Lit from the upper left, with the sky and the ground mirrored in it.</summary>
    void Metal(SKCanvas c, SKPath shape)
    {
        var (from, to) = (new SKPoint(shape.Bounds.Left, shape.Bounds.Top), new SKPoint(shape.Bounds.Right, shape.Bounds.Bottom));
        c.Line(shape, dark.Mix(Tone.Ink, .5f), 7);
        c.Fill(shape, from, to, light, main, main.Mix(dark, .45f), light, main, main.Mix(dark, .6f), main.Mix(light, .5f));
        c.Inside(shape, () =>
        {
            c.Move(2.4f, 3, () => c.Line(shape, Tone.White.Fade(.9f), 3.4f));
            c.Move(-2.4f, -3, () => c.Line(shape, dark.Fade(.75f), 3.4f));
        });
    }

    /// <summary>Two leaves that run out along the sides, and the stone where they meet.</summary>
    void Corner(SKCanvas c, float side, float up)
    {
        foreach (var isUpright in new[] { false, true })
        {
            SKPoint At(float along, float beside) => isUpright ? new(side * beside, -up * along) : new(-side * along, up * beside);
            using var leaf = Geo.Poly(3, At(-16, 18), At(34, 22), At(112, 9), At(50, 2), At(10, -12), At(-12, -10));
            Metal(c, leaf);
        }
        Stone(c, side * 5, up * 5, 25);
    }

    void Stone(SKCanvas c, float x, float y, float r)
    {
        using var setting = Geo.Star(x, y, r * 1.36f, 4, .78f, 3);
        Metal(c, setting);
        c.Facets([new(x, y - r), new(x + r * .74f, y - r * .34f), new(x + r * .74f, y + r * .34f), new(x, y + r), new(x - r * .74f, y + r * .34f),
            new(x - r * .74f, y - r * .34f)], stone, .46f, 2.4f);
    }

    void Clasp(SKCanvas c, float side)
    {
        using var clasp = Geo.Poly(3, new(side * -14, -54), new(side * 11, -26), new(side * 17, 0), new(side * 11, 26), new(side * -14, 54), new(side * -7, 0));
        Metal(c, clasp);
    }

    /// <summary>Wings to both sides of a disc, into which the game puts the hero's sign.</summary>
    void Mount(SKCanvas c)
    {
        foreach (var side in new[] { -1f, 1 })
            for (var i = 2; i >= 0; i--)
            {
                using var feather = Geo.Poly(3, new(side * 20, 16 - i * 7), new(side * (128 - i * 24), -4 - i * 13), new(side * (92 - i * 20), 14 - i * 8),
                    new(side * 24, 28));
                Metal(c, feather);
            }
        using var disc = Geo.Disc(0, 2, 46);
        Metal(c, disc);
        using var well = Geo.Disc(0, 2, 35);
        c.Fill(well, Tone.Hex("2A1464"), Tone.Hex("6A2A8A"));
    }

    void Foot(SKCanvas c)
    {
        using var foot = Geo.Poly(3, new(-120, -6), new(-46, -20), new(46, -20), new(120, -6), new(40, 12), new(0, 26), new(-40, 12));
        Metal(c, foot);
        Stone(c, 0, 0, 17);
    }
}
