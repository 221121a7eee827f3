using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The leaf of the door of a draw, thrown open towards us. Of its glass only splinters are left in the frame.</summary>
static class WideLeaf
{
    public const int Width = 230, Height = 760;

    /// <summary>Where the vanishing point is, to the right of the picture, and how far the hinge is from there in centimetres.</summary>
    const float CentreX = 380, CentreY = 225, Hinge = -60;

    /// <summary>Pixels of a centimetre one centimetre before the lens.</summary>
    const float Lens = 1000;

    const float Thick = 5, PerPixel = .4f, Above = 60;

    /// <summary>Where the free edge points, seen from above: to the left, and at us.</summary>
    static readonly SKPoint _way = new(-.36f, -.933f);

    static readonly SKRect _pane = Box(38, 34, DoorRooms.DoorWidth - 76, 318);

    public static void Paint(SKCanvas c, Action<SKCanvas> door)
    {
        const float Free = DoorRooms.DoorWidth * PerPixel, Tall = DoorRooms.DoorHeight * PerPixel;
        var (near, far) = (new SKPoint(Hinge + Free * _way.X, DoorRooms.Close + Free * _way.Y), new SKPoint(_way.Y, -_way.X).Times(Thick));
        using var side = Poly(0, Seen(near, 0), Seen(near, Tall), Seen(near + far, Tall), Seen(near + far, 0));
        c.Fill(side, Tone.Hex("5A50B8"), Tone.Hex("2A2470"));
        c.Save();
        var leaf = Leaf();
        c.Concat(in leaf);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            door(c);
            // the light comes past the hinge
            c.Wash(SKBlendMode.SrcATop, default, new SKPoint(DoorRooms.DoorWidth, 0), Tone.Hex("FFD8F0").Fade(.7f), Tone.Hex("C88CF0").Fade(.3f),
                Tone.Ink.Fade(.1f), Tone.Ink.Fade(.5f));
        });
        Splinters(c);
        c.Restore();
    }

    static void Splinters(SKCanvas c)
    {
        var dice = new Random(7);
        using var rests = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        using var hole = Poly(0, [.. Rim(dice)]);
        rests.AddRect(_pane);
        rests.AddPath(hole);
        using var glass = rests.Detach();
        c.Fill(glass, Tone.White.Fade(.8f), Tone.HoloCyan.Mix(Tone.White, .5f).Fade(.5f));
        c.Line(hole, Tone.White, 3);
    }

    /// <summary>Once round the pane: a few large splinters of every length are left, and elsewhere bare frame.</summary>
    static IEnumerable<SKPoint> Rim(Random dice)
    {
        for (var turn = 0f; turn < MathF.Tau;)
        {
            var (wide, deep) = (.12f + .34f * dice.NextSingle(), MathF.Pow(dice.NextSingle(), 1.6f));
            yield return At(turn, .99f);
            yield return At(turn + wide * (.2f + .6f * dice.NextSingle()), .94f - .6f * deep);
            turn += wide;
            if (dice.Next(3) > 0) continue;
            yield return At(turn, .99f);
            turn += .3f * dice.NextSingle();
        }

        static SKPoint At(float turn, float share)
        {
            var (y, x) = MathF.SinCos(turn);
            var edge = MathF.Min(_pane.Width / 2 / MathF.Max(MathF.Abs(x), .001f), _pane.Height / 2 / MathF.Max(MathF.Abs(y), .001f));
            return new(_pane.MidX + x * edge * share, _pane.MidY + y * edge * share);
        }
    }

    /// <param name="place">from above, in centimetres from the lens</param>
    /// <param name="down">from the leaf's upper edge</param>
    static SKPoint Seen(SKPoint place, float down) => new(CentreX + place.X * Lens / place.Y, CentreY + (down - Above) * Lens / place.Y);

    /// <summary>From the leaf as it is painted, with the hinge at its left, to where it is seen.</summary>
    static SKMatrix Leaf()
    {
        var (across, depth) = (_way.X * PerPixel, _way.Y * PerPixel);
        return new(CentreX * depth + Lens * across, 0, CentreX * DoorRooms.Close + Lens * Hinge,
            CentreY * depth, Lens * PerPixel, CentreY * DoorRooms.Close - Lens * Above, depth, 0, DoorRooms.Close);
    }
}
