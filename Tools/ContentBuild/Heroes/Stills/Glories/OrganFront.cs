/*
 * Builds the organ in fixed coordinates from back to front: wall, rose window, three fields of
 * pipes, pillars, boards, candles. The order matters, since pillars hide the gaps between the
 * fields and the boards cover what ends at the ledge. Field works out place and height of its
 * pipes and leaves the painting to Pipe, while Pillar uses Board for its wood. OrganGlory calls
 * Draw for its background, and Window once more by itself to let the glass shine over it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The front of a church organ: pipes of polished tin between pillars of carved oak, with candles on the ledge below them.</summary>
static class OrganFront
{
    /// <summary>
    /// The height on which the feet of the pipes, the pillars and the candles stand; the boards
    /// begin here. Moving it takes the mouths along, but not the tops of the pipes, which are given
    /// as plain heights.
    /// </summary>
    const float Ledge = 1010;

    static readonly SKColor _gold = Tone.Hex("FFCB62"), _oak = Tone.Hex("A85A34"), _dark = Tone.Hex("3A1222"), _year = Tone.Hex("6A2A24");

    /// <summary>From side to side of a pipe.</summary>
    static readonly SKColor[] _tin = [.. new[] { "5A2A3A", "C8844A", "FFE8B0", "FFFFF0", "E8B468", "A0603E", "6A3040", "B87848" }.Select(Tone.Hex)];

    public static void Draw(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, default, new SKPoint(0, 1100), Tone.Hex("2A0E30"), Tone.Hex("4A1A30"), Tone.Hex("1E0A22"));
        Window(c);
        // the towers stand out, and carry the longest pipes; those between them leave the window free
        Field(c, -60, 70, 2, 30, 60, Ledge - 230);
        Field(c, 890, 1020, 2, 60, 30, Ledge - 230);
        Field(c, 106, 854, 11, 640, 110, Ledge - 40);
        // The fields leave 70 to 106 and 854 to 890 free. A pillar is 38 wide, so these two cover
        // 69 to 107 and 853 to 891; shift a field and its pillar must follow.
        foreach (var x in new[] { 88f, 872 }) Pillar(c, x);
        Board(c, Geo.Box(-20, Ledge, 1000, 54), 3);
        Board(c, Geo.Box(-20, Ledge + 64, 1000, 300), 8);
        c.Trace($"-20,{Ledge + 2}! 980,{Ledge + 2}!", _gold, 7);
        foreach (var (x, tall) in new[] { (36f, 84f), (104, 60), (862, 96), (926, 66) }) Candle(c, x, tall);
    }

    /// <summary>The sun stands behind it.</summary>
    public static void Window(SKCanvas c) => RoseWindow.Draw(c, new(500, 352), 330);

    /// <param name="first">where its outer pipes end</param>
    /// <param name="middle">how much lower those in its middle do</param>
    /// <param name="mouth">where its outer pipes sound</param>
    static void Field(SKCanvas c, float left, float right, int pipes, float first, float middle, float mouth)
    {
        var wide = (right - left) / pipes;
        for (var i = 0; i < pipes; i++)
        {
            // 0 in the middle of the field and near 1 at its sides. Of the eleven pipes the
            // outermost has .91, so its top is at 640 + 110 * .09 = 650 and the middle one's at
            // 750, while the mouths rise from about 962 to 880. With two pipes both have .5 and
            // are alike.
            var aside = MathF.Abs((i + .5f) / pipes * 2 - 1);
            Pipe(c, left + wide * (i + .5f), wide * .47f, first + middle * (1 - aside), mouth - 90 * (1 - aside));
        }
    }

    /// <param name="mouth">where it sounds</param>
    static void Pipe(SKCanvas c, float x, float half, float top, float mouth)
    {
        // The body keeps its width to 30 below the mouth, then narrows to a foot 18 wide on the
        // ledge. So the mouth must lie more than 30 above the ledge; the lowest, at 962, leaves 18
        // for the cone.
        using var pipe = Curve.Closed($@"{x - half},{top}! {x + half},{top}! {x + half},{mouth + 30}!
            {x + 9},{Ledge}! {x - 9},{Ledge}! {x - half},{mouth + 30}!");
        // Both ends of the gradient have the same height, so the colours run straight across, and
        // the whole range fits into any width of pipe.
        c.Fill(pipe, new SKPoint(x - half, 0), new SKPoint(x + half, 0), _tin);
        c.Line(pipe, _dark, 4);
        using var rim = Curve.Oval(x, top, half, half * .26f);
        c.Fill(rim, Tone.Hex("2A0E1E"), Tone.Hex("7A3A34"));
        c.Line(rim, Tone.Hex("FFE8B0"), 4);
        // its upper lip is pressed flat above the slot
        using var lip = Curve.Closed($@"{x - half * .7f},{mouth}! {x - half * .62f},{mouth - half * 1.5f} {x},{mouth - half * 2.9f}!
            {x + half * .62f},{mouth - half * 1.5f} {x + half * .7f},{mouth}!");
        c.Fill(lip, new SKPoint(x - half, mouth - half * 2), new SKPoint(x + half, mouth), Tone.Hex("FFF4D0"), Tone.Hex("E0A45A"), Tone.Hex("8A4A3A"));
        c.Line(lip, Tone.Hex("7A3A2E"), 3.4f);
        using var slot = Geo.Round(Geo.Box(x - half * .7f, mouth, half * 1.4f, 13), 3);
        c.Fill(slot, Tone.Hex("1A0614"));
        c.Trace($"{x - half * .7f},{mouth + 15}! {x + half * .7f},{mouth + 15}!", Tone.Hex("FFF4D0"), 4);
    }

    static void Pillar(SKCanvas c, float x)
    {
        // its grain runs upwards
        c.Move(x, 0, () => Board(c, Geo.Box(-20, -19, Ledge + 20, 38), 5), turn: 90);
        // The grooves keep between the two rings, which lie at 96 to 116 and from 970 on.
        foreach (var off in new[] { -9f, 0, 9 }) c.Trace($"{x + off},120! {x + off},{Ledge - 60}!", _dark.Fade(.6f), 3.4f);
        foreach (var (y, half) in new[] { (96f, 28f), (Ledge - 40, 26) })
        {
            using var ring = Geo.Round(Geo.Box(x - half, y, half * 2, 20), 8);
            c.Fill(ring, Tone.Hex("FFF0B0"), _gold, Tone.Hex("9A5228"));
            c.Line(ring, _dark, 3);
        }
    }

    static void Board(SKCanvas c, SKRect box, int tree)
    {
        using var board = Geo.Round(box, 3);
        c.Fill(board, _oak.Mix(_gold, .4f), _oak, _oak.Mix(_dark, .4f));
        c.Wood(board, _year, tree);
        c.Line(board, _dark, 4);
    }

    static void Candle(SKCanvas c, float x, float tall)
    {
        // The upper end of the wax: the flame goes up from here, and the wax down to the ledge.
        // The shine on it reaches 36 down, so a candle must be taller than that.
        var wick = Ledge - tall;
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, wick - 24, 190, Tone.Hex("FF9A3A").Fade(.8f)));
        using var wax = Curve.Closed($"{x - 13},{Ledge}! {x - 13},{wick + 3}! {x},{wick - 3} {x + 13},{wick + 3}! {x + 14},{Ledge}!");
        c.Fill(wax, Tone.Hex("FFFBE0"), Tone.Hex("FFD8A0"), Tone.Hex("C88A70"));
        c.Stroke($"{x - 9},{wick + 2} {x - 10},{wick + 20} {x - 9},{wick + 36}", 6, Tone.White.Fade(.8f), .3f, .5f);
        using var flame = Curve.Closed($"{x},{wick - 52}! {x + 9},{wick - 22} {x},{wick - 4} {x - 9},{wick - 22}");
        c.Fill(flame, Tone.Hex("FFE070"), Tone.Hex("FFFFF0"), Tone.Hex("FF9A3A"));
    }
}
