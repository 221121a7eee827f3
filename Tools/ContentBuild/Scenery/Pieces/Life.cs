using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Animals and people far away. People go away from us in the colour of the air, so that they never compete with the cast.</summary>
static class Life
{
    public enum Cat
    {
        Sits, Sleeps, Back
    }

    public static void Puss(this Stage s, Cat pose, SKColor fur, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        if (pose == Cat.Sleeps)
        {
            s.Stroke("M18 -4 C30 -2 26 -12 18 -11", fur.Edge(), 8);
            s.Stroke("M18 -4 C30 -2 26 -12 18 -11", fur, 5);
            s.Part(Svg("M-20 0 C-26 -16 -8 -19 4 -18 C20 -17 26 -6 20 0Z"), fur, 1.4f);
            Head(s, fur, -16, -10, true);
            return;
        }
        s.Stroke("M8 -3 C26 0 28 -14 22 -22", fur.Edge(), 8);
        s.Stroke("M8 -3 C26 0 28 -14 22 -22", fur, 5);
        s.Part(Svg("M-12 0 C-16 -14 -11 -26 0 -27 C11 -26 16 -14 12 0Z"), fur, 1.4f);
        if (pose == Cat.Sits)
        {
            s.Fill(Oval(0, -14, 5.5f, 8), fur.Light());
            s.Stroke("M-4 0 V-8 M4 0 V-8", fur.Shade(2), 1.2f);
        }
        Head(s, fur, 0, -33, false, pose == Cat.Back);
    }, size, mirror: mirror);

    static void Head(Stage s, SKColor fur, float x, float y, bool asleep, bool back = false) => s.Move(x, y, () =>
    {
        s.Part(Svg("M-10 -2 L-10 -15 L-3 -9 Q0 -10 3 -9 L10 -15 L10 -2 C11 8 -11 8 -10 -2Z"), fur, 1.4f, .2f);
        if (back)
            return;
        s.Fill(Svg("M-8.5 -12 L-8 -7 L-5 -9Z M8.5 -12 L8 -7 L5 -9Z"), Tone.Hex("FFB3C0"));
        if (asleep)
            s.Stroke("M-7 -1 q2 2 4 0 M3 -1 q2 2 4 0", Tone.Night, 1.3f);
        else
        {
            s.Dot(-4.4f, -1.5f, 1.7f, Tone.Night);
            s.Dot(4.4f, -1.5f, 1.7f, Tone.Night);
        }
        s.Fill(Svg("M-1.5 1.6 H1.5 L0 3.2Z"), Tone.Pink);
    });

    public static void Gull(this Stage s, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        s.Stroke("M-2 0 V-8 M4 0 V-8", Tone.Orange, 2);
        s.Part(Svg("M-26 -14 L-6 -22 C-4 -34 12 -36 12 -24 C16 -12 4 -6 -6 -8Z"), Tone.Paper, 1.3f, 0);
        s.Fill(Svg("M-26 -14 L-6 -20 Q4 -18 2 -12 Q-8 -8 -14 -12Z"), Hue.Steel);
        s.Part(Svg("M11 -28 L20 -25 L11 -23Z"), Tone.Orange, 1, 0);
        s.Dot(7, -28, 1.5f, Tone.Night);
    }, size, mirror: mirror);

    /// <summary>Gulls in the air: two strokes each, in screen units.</summary>
    public static void Gulls(this Stage s, params (float X, float Y, float Size)[] flock)
    {
        foreach (var (x, y, u) in flock)
            s.Move(x, y, () => s.Fill(Svg("M-22 -6 Q-10 -14 0 0 Q10 -14 22 -6 Q10 -7 1 5 Q-9 -6 -22 -6Z"), Tone.White), u, -8);
    }

    public static void Duck(this Stage s, SKColor color, bool mirror = false, float size = 1) => s.Move(0, 0, () =>
    {
        s.Part(Svg("M-22 -14 Q-16 -10 -8 -14 Q4 -18 6 -24 C4 -36 20 -36 19 -25 C24 -8 14 0 0 0 C-14 0 -20 -6 -22 -14Z"), color, 1.4f, 0);
        s.Fill(Svg("M-12 -8 Q0 -14 8 -8 Q2 -2 -12 -8Z"), color.Shade(1.5f));
        s.Part(Svg("M18 -27 L28 -24 L18 -22Z"), Tone.Orange, 1, 0);
        s.Dot(13, -28, 1.6f, Tone.Night);
    }, size, mirror: mirror);

    static readonly SKColor[] Coats = [Tone.Hex("3E78C8"), Tone.Hex("2F9C98"), Tone.Hex("5A66C4")];

    /// <summary>Somebody on the way, from behind. Height 165.</summary>
    /// <param name="color">of the distance</param>
    public static void Passer(this Stage s, SKColor color, int kind = 0, bool mirror = false) => s.Move(0, 0, () =>
    {
        var coat = Coats[kind % 3].Mix(color, .3f);
        s.Fill(Svg("M-12 0 L-7 -78 H9 L17 -3 H8 L1 -58 L-4 0Z"), color.Shade());
        s.Fill(Svg(kind % 3 == 1 ? "M-13 -126 Q0 -138 13 -126 L23 -56 H-21Z" : "M-16 -124 Q0 -138 16 -124 L14 -70 H-13Z"), coat);
        s.Rect(-3, -141, 8, 12, Tone.Hex("F2C6A4").Mix(color, .3f));
        s.Fill(Oval(1, -150, 11.5f, 13), Tone.Hex("5B4458").Mix(color, .3f));
        if (kind % 3 == 0)
            s.Fill(Round(Box(12, -84, 20, 24), 3), coat.Shade(1.6f));
        if (kind % 3 == 2)
        {
            s.Rect(15, -182, 2.4f, 82, color.Shade(2));
            s.Fill(Svg(
                "M-36 -166 C-30 -206 62 -206 68 -166 Q58 -174 50 -166 Q42 -174 33 -166 Q25 -174 16 -166 Q7 -174 -1 -166 Q-10 -174 -18 -166 "
                    + "Q-27 -174 -36 -166Z"), kind > 2 ? Tone.Yellow : Tone.Hex("FF8FB0"));
        }
    }, mirror: mirror);
}
