using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What is used up: batteries for the phone, sweets for the voice, papers that teach a card.</summary>
static class Consumables
{
    public static void Battery(Stage s, SKColor color) => Battery(s, color, 1);
    public static void HalfBattery(Stage s, SKColor color) => s.Move(0, 3, () => Battery(s, color, .45f), .84f);

    static void Battery(Stage s, SKColor color, float charge) => s.Move(0, 0, () =>
    {
        s.Panel(-11, -46, 22, 10, Tone.Hex("C4CDE8"), 3, 2);
        using var body = Round(Box(-25, -38, 50, 80), 9);
        s.Part(body, Tone.Hex("F3F5FF"), 2, .24f);
        using var cell = Round(Box(-18, -31, 36, 66), 4);
        s.Fill(cell, Tone.Hex("C9CEE8"));
        s.Inside(cell, () =>
        {
            var top = 35 - 66 * charge;
            s.Wash(-18, top, 36, 66 * charge, color.Light(), color);
            s.Rect(8, top, 10, 66 * charge, color.Shade());
        });
        s.Move(0, 3, () => s.Stroke("M6 -22 L-9 3 H8 L-6 24", color.Edge(), 12));
        s.Move(0, 3, () => s.Stroke("M6 -22 L-9 3 H8 L-6 24", Tone.White, 6.5f));
    }, turn: 14);

    /// <summary>A cough drop in its wrapper.</summary>
    public static void Candy(Stage s, SKColor color) => s.Move(0, 5, () =>
    {
        using var left = Svg("M-22 0 L-48 -20 Q-42 -8 -46 0 Q-42 8 -48 20Z");
        s.Part(left, color.Light(), 2, 0);
        using var right = Svg("M22 0 L48 -20 Q42 -8 46 0 Q42 8 48 20Z");
        s.Part(right, color.Light(), 2, .4f);
        using var drop = Disc(0, 0, 28);
        s.Part(drop, color, 2.2f, 0);
        s.Inside(drop, () =>
        {
            using var shade = Svg("M-30 30 Q20 26 20 -30 H40 V40 H-30Z");
            s.Fill(shade, color.Shade(1.4f));
            for (var i = 0; i < 3; i++)
                s.Move(0, 0, () => s.Rect(-3.5f, -32, 7, 64, Tone.White.Fade(.75f)), turn: 45 + i * 60);
            using var middle = Disc(0, 0, 11);
            s.Fill(middle, color.Light());
        });
        s.Stroke("M-17 -12 Q-12 -19 -4 -20", Tone.White, 5);
    }, turn: -24);

    /// <summary>Fair copy, bound.</summary>
    public static void Notebook(Stage s, SKColor color) => s.Move(0, 0, () =>
    {
        s.Panel(-27, -38, 62, 84, Tone.Paper, 3, 2, .1f);
        foreach (var x in new[] { 30.5f, 32.5f }) s.Rect(x, -34, .8f, 77, Tone.Lilac, 0);
        s.Panel(-33, -43, 62, 84, color, 6, 2.2f, .2f);
        using var shine = Poly(3, P(-18, -41), P(14, -41), P(-18, 6));
        s.Fill(shine, color.Mix(Tone.White, .22f));
        s.Rect(-32, -42, 12, 82, color.Shade(2), 5);
        s.Rect(-29, -36, 2.4f, 60, color.Mix(Tone.White, .35f), 1);
        s.Rect(-12, -26, 36, 24, color.Shade(2), 3);
        s.Panel(-14, -29, 36, 24, Tone.Paper, 3, 1.2f, 0);
        s.Rect(-9, -23, 26, 4, color.Shade(), 2);
        s.Rect(-9, -15, 18, 4, Tone.Lilac, 2);
        using var star = Star(4, 17, 13, 5, .5f, 1);
        s.Part(star, Tone.Gold, 1.8f, 0);
    }, turn: 8);

    /// <summary>Exercise book with a pencil across it.</summary>
    public static void Exercise(Stage s, SKColor color)
    {
        s.Move(-4, 0, () =>
        {
            s.Panel(-30, -40, 60, 80, color, 4, 2.2f, .22f);
            s.Rect(-30, -40, 9, 80, color.Shade(2), 3);
            s.Panel(-13, -28, 36, 28, Tone.Paper, 3, 1.2f, 0);
            foreach (var y in new[] { -21f, -14, -7 }) s.Rect(-8, y, y == -7 ? 16 : 26, 3, Tone.Lilac, 1);
        }, turn: -6);
        s.Move(14, 14, () =>
        {
            s.Panel(-5.5f, -32, 11, 52, Tone.Yellow, 1, 2, .35f);
            s.Panel(-5.5f, -40, 11, 9, Tone.HoloPink, 3, 2, 0);
            using var tip = Poly(0, P(-5.5f, 20), P(5.5f, 20), P(0, 34));
            s.Part(tip, Hue.Cream, 2, 0);
            using var lead = Poly(0, P(-1.8f, 29), P(1.8f, 29), P(0, 34));
            s.Fill(lead, Tone.Night);
        }, turn: 38);
    }

    /// <summary>Three slips, one corner turned up; half of it can be read.</summary>
    public static void Memo(Stage s, SKColor color)
    {
        s.Move(4, 5, () => s.Panel(-32, -32, 64, 64, color.Mix(Tone.HoloPink, .5f), 1, 2, 0), turn: 12);
        s.Move(2, 2, () => s.Panel(-32, -32, 64, 64, color.Mix(Tone.Mint, .4f), 1, 2, 0), turn: 3);
        s.Move(-2, -2, () =>
        {
            using var sheet = Poly(1, P(-32, -32), P(32, -32), P(32, 16), P(16, 32), P(-32, 32));
            s.Part(sheet, color, 2, 0);
            s.Stroke("M-22 -18 q6 -8 10 0 t10 0 t10 0 t8 -2 M-22 -3 q5 -7 9 0 t9 0 t9 0 M-22 12 q5 -7 9 0 t7 0", Tone.Dusk, 4);
            using var fold = Poly(1, P(32, 16), P(16, 16), P(16, 32));
            s.Part(fold, color.Shade(1.6f), 2, 0);
        }, turn: -7);
    }
}
