using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>What the city leaves standing at the side of the way.</summary>
static class Kerbside
{
    /// <summary>Something flat on the floor, with the shade at its foot.</summary>
    public static void Stand(this Stage s, float x, float z, float half, Action draw)
    {
        s.Shadow(x, z, half, half * .4f, .2f);
        s.Front(x, 0, z, draw);
    }

    /// <summary>A street lamp with its light.</summary>
    public static void LampPost(this Stage s, float x, float z, float h, SKColor color, bool two = false)
    {
        s.Stand(x, z, 16, () => s.StreetLamp(h, color, two));
        s.Shine(x, h + 16, z, two ? 190 : 150, Hue.Warm);
    }

    /// <summary>Its lid shows a crystal, as all do in this city.</summary>
    public static void Manhole(this Stage s, float x, float z) => s.Level(x, 0, z, () =>
    {
        s.Part(Disc(0, 0, 30), Hue.Steel, 1.6f, 0);
        s.Line(Disc(0, 0, 23), Hue.Iron, 1.6f);
        s.Part(Poly(0, P(0, -18), P(11, -4), P(0, 18), P(-11, -4)), Tone.HoloCyan, 1, .5f);
    });

    public static void Cone(this Stage s)
    {
        s.Part(Poly(2, P(-3, -48), P(3, -48), P(13, -3), P(-13, -3)), Tone.Orange, 1.2f, .4f);
        s.Fill(Poly(0, P(-6.4f, -33), P(6.4f, -33), P(8.6f, -23), P(-8.6f, -23)), Tone.White);
        s.Panel(-18, -4, 36, 4, Tone.Orange.Shade(), 1, 1.2f, 0);
    }

    /// <summary>An oil drum, 64 high.</summary>
    public static void Drum(this Stage s, SKColor color)
    {
        s.Panel(-23, -64, 46, 64, color, 4, 1.5f);
        foreach (var y in new[] { -65f, -44, -22, -3 }) s.Panel(-24.5f, y, 49, 3.5f, color.Light(), 2, .9f, 0);
    }

    /// <summary>Rows of them, each 30 by 22; in some the newspaper still sticks.</summary>
    public static void Letterboxes(this Stage s, float x, float y, int columns, int rows)
    {
        for (var i = 0; i < columns * rows; i++)
        {
            var (left, top) = (x + i % columns * 30, y + i / columns * 22);
            s.Panel(left, top, 28, 20, Hue.Candy[i * 3 % 8].Mix(Tone.White, .25f), 2, 1, .2f);
            s.Rect(left + 5, top + 5, 18, 2.6f, Tone.Night);
            if (i % 4 == 1) s.Panel(left + 9, top - 1, 11, 8, Tone.White, 0, .6f, 0);
        }
    }

    /// <summary>The outer half of an air conditioner, 76 by 52.</summary>
    public static void Cooler(this Stage s, float x, float y)
    {
        s.Panel(x, y, 76, 52, Tone.Paper, 4, 1.6f, .16f);
        s.Dot(x + 28, y + 26, 19, Hue.Steel);
        s.Dot(x + 28, y + 26, 14, Hue.Iron);
        for (var i = 0; i < 4; i++) s.Rect(x + 54, y + 12 + i * 8, 15, 2.4f, Hue.Steel);
    }
}
