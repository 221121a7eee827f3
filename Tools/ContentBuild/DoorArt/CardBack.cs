/*
 * Paints the card from back to front, each layer covering part of the one before: ground, glow,
 * beams, borders, small stars, the great star and the dark disc in its middle. Paint moves the
 * origin to the card's centre after the ground and leaves it there, so all later measures are
 * offsets from the centre. Star and the beams place their corners through At, which counts degrees
 * clockwise from the top.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The back of the rarest card: a golden compass in a violet night, in whose middle the hero's stone lies.</summary>
static class CardBack
{
    public const int Width = 450, Height = 630;

    /// <summary>
    /// Rose is the reach of the great star's longest points, Hole the radius of the disc over its
    /// centre. Hole exceeds the star's inner radius of 92, so the notches between the points stay
    /// hidden.
    /// </summary>
    const float Rose = 196, Hole = 122;

    static readonly SKColor _light = Tone.Hex("FFF2B8"), _gold = Tone.Hex("FFC24A"), _dark = Tone.Hex("8A4412");

    public static void Paint(SKCanvas c)
    {
        // Measured from the upper left corner, and so filled before the origin moves.
        using var card = Round(Box(0, 0, Width, Height), 0);
        c.Fill(card, Tone.Hex("24124E"), Tone.Hex("4A2A9C"), Tone.Hex("24124E"));
        c.Translate(Width / 2f, Height / 2f);
        c.Glow(0, 0, 330, Tone.Hex("A860F0"));
        // 48 steps of 7.5 degrees close the circle. A length of 420 runs past the corners, which
        // lie about 387 from the centre.
        for (var i = 0; i < 48; i++)
        {
            using var beam = Poly(0, P(0, 0), At(i * 7.5f - 1.6f, 420), At(i * 7.5f + 1.6f, 420));
            c.Fill(beam, Tone.Hex("E8C8FF").Fade(i % 2 == 0 ? .22f : .1f));
        }
        foreach (var (inset, wide) in new[] { (24f, 5f), (36f, 2f) }) Border(c, Width / 2f - inset, Height / 2f - inset, wide);
        foreach (var side in new[] { -1, 1 })
            foreach (var up in new[] { -1, 1 })
                c.Move(side * 162, up * 252, () => Star(c, 8, 34, 12));
        foreach (var up in new[] { -1, 1 }) c.Move(0, up * 246, () => Star(c, 4, 46, 11));
        Star(c, 16, Rose, 92);
        using var rim = Disc(0, 0, Hole);
        // Three strokes on one circle, each narrower than the last, leave dark and gold edges
        // round a light line. The fill comes last and covers their inner halves.
        c.Line(rim, _dark, 22);
        c.Line(rim, _gold, 16);
        c.Line(rim, _light, 5);
        c.Fill(rim, Tone.Hex("3A1E86"), Tone.Hex("120A34"));
    }

    /// <summary>
    /// Takes half the width and half the height. With x = 201 the top edge runs from -171 to 171,
    /// as each corner loses 30.
    /// </summary>
    static void Border(SKCanvas c, float x, float y, float wide)
    {
        const float cut = 30;
        using var line = Poly(0, P(cut - x, -y), P(x - cut, -y), P(x, cut - y), P(x, y - cut), P(x - cut, y), P(cut - x, y), P(-x, y - cut), P(-x, cut - y));
        c.Line(line, _dark, wide + 3);
        c.Line(line, _gold, wide);
    }

    /// <summary>Each point has a lit and a dark half.</summary>
    static void Star(SKCanvas c, int points, float far, float near)
    {
        // The angle from a tip to the notch beside it: 11.25 degrees for 16 points, whose tips
        // stand 22.5 apart.
        var half = 180f / points;
        for (var i = 0; i < points; i++)
        {
            var turn = i * 2 * half;
            // Every quarter turn has a full point, the other even ones .82 of it and odd ones .72.
            // For 16 points and a reach of 196 that is 196, about 161 and about 141. Fewer than
            // four points would divide by zero.
            var tip = At(turn, far * (i % (points / 4) == 0 ? 1 : i % 2 == 0 ? .82f : .72f));
            using var whole = Poly(0, P(0, 0), At(turn - half, near), tip, At(turn + half, near));
            using var lit = Poly(0, P(0, 0), At(turn - half, near), tip);
            c.Line(whole, _dark, 5);
            c.Fill(whole, _gold.Mix(_dark, .45f));
            c.Fill(lit, _light, _gold);
        }
    }

    /// <param name="turn">in degrees from above</param>
    static SKPoint At(float turn, float far) => P(far * MathF.Sin(turn * MathF.PI / 180), -far * MathF.Cos(turn * MathF.PI / 180));
}
