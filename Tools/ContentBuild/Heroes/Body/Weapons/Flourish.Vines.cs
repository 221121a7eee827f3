using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>Wind takes leaves along.</summary>
    void Gust(SKCanvas c)
    {
        Bough(c);
        Wind(c, near: false);
        foreach (var (x, y, turn, size) in new[] { (126f, 96f, 20f, 1f), (-74, 108, -16, .9f), (90, 186, 10, .74f), (-30, 192, -10, .64f),
            (156, 36, 44, .8f), (-108, 40, -40, .76f), (134, 164, 26, .6f), (-78, 204, -24, .7f), (66, 262, 16, .56f), (-16, 280, -8, .6f) })
            c.Move(x, y, () => c.Part($"0,-28! 11,-6 0,34! -11,-6", Stone, .6f), size, turn);
    }

    /// <summary>The bow is alive: from its upper end a bough in bloom grows back over her head, with a leaf at each bend.</summary>
    void Bough(SKCanvas c)
    {
        const int leaves = 7;
        var bough = new Ribbon(Curve.Points("184,-34 204,-42 244,-64 272,-146 270,-226 240,-304"), Ribbon.Widths(7, 14, 17, 11, 0));
        DrawnLight.Draw(c, bough, Stone with { Light = Suit.Glow });
        // the first bend is left free, where the string is tied
        for (var i = 1; i < leaves; i++)
        {
            var along = (i + 1f) / leaves;
            var (at, next) = (bough.Point(along, 0), bough.Point(along - .04f, 0));
            var way = (next - at).Turn();
            c.Move(at.X, at.Y, () =>
            {
                c.Part($"0,0! 17,-16 17,-46 2,-74! -15,-46 -14,-16", Stone with { Base = Stone.Base.Mix(Suit.Glow, i % 3 * .2f) }, .8f);
                c.Stroke($"0,-4 2,-34 2,-62", 2.4f, Stone.Line, .1f);
            }, 1.15f - along * .4f, way + (i == leaves - 1 ? 0 : i % 2 == 0 ? 48 : -48));
        }
        foreach (var (along, across, size) in new[] { (.32f, .4f, 1f), (.51f, -.5f, 1.45f), (.7f, .5f, 1.2f), (.88f, -.3f, .8f) })
        {
            var at = bough.Point(along, across);
            c.Move(at.X, at.Y, () => Prints.Blossom(c, Tone.Hex("FFD86A")), size, along * 300);
        }
    }

    /// <summary>A vine winds round the shaft, ever closer to the arrow's head, with a leaf at each turn.</summary>
    /// <param name="near">the halves of its turns before the shaft; the others lie in the shade</param>
    void Wind(SKCanvas c, bool near)
    {
        const int halves = 4, steps = 12;
        SKPoint Place(float way) => new(27 - MathF.Cos(way * MathF.PI) * (22 - 3 * way), 12 + 23 * way + MathF.Sin(way * MathF.PI) * 7);
        var vine = new Ribbon([.. Enumerable.Range(0, halves * steps + 1).Select(i => Place((float)i / steps))],
            Ribbon.Widths(0, 4.6f, 4.6f, 4, 3.4f, 2.6f, 0));
        for (var half = near ? 0 : 1; half < halves; half += 2)
        {
            using var strand = vine.Slice((float)half / halves, (half + 1f) / halves, _ => -1, _ => 1);
            c.Soft(strand, Stone.Base.Fade(.5f), 5);
            c.Line(strand, Stone.Line, 2.4f);
            c.Fill(strand, near ? Stone.Base : Stone.Base.Mix(Stone.Shade, .6f));
            if (near) c.Crescent(strand, new(0, -2), Suit.Glow.Mix(Tone.White, .4f));
        }
        if (!near) return;
        for (var turn = 1; turn < halves; turn++)
            c.Move(Place(turn).X, Place(turn).Y, () =>
            {
                c.Part($"0,0! 11,10 9,28 0,44! -8,26 -8,9", Stone with { Base = Stone.Base.Mix(Suit.Glow, .3f) }, .6f);
                c.Stroke($"0,3 1,20 0,38", 2, Stone.Line, .1f);
            }, .7f + turn * .1f, turn % 2 == 0 ? 38 : -38);
    }
}
