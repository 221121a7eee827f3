/*
 * Paints a cup of three brushes with a scent bottle on its left. Brushes are drawn upright from
 * their own foot and then tilted, and the cup is painted over their handles, so they seem to stand
 * in it. The bottle follows last, because its right side reaches a little over the cup.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands on it before a mirror: a cup of brushes, and scent in a bottle with a heart on it. They stand on 0.</summary>
static class DressingTable
{
    static readonly Shades _cup = Shades.Of(Tone.Hex("3CC8D0")), _gold = Shades.Of(Tone.Hex("FFC84A")), _scent = Shades.Of(Tone.Hex("FFA23C")),
        _heart = Shades.Of(Tone.Hex("FF4A8A"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // The foot of each brush is put at -40, within the cup's height of 96, and so stays
        // hidden. The tallest comes last and stands before the other two.
        foreach (var (x, turn, high, hair) in new[] { (-22f, -17f, 150f, "8A5AE8"), (22, 15, 158, "FF6A9A"), (-2, -3, 180, "FFF0E0") })
            c.Move(x, -40, () => Brush(c, high, Shades.Of(Tone.Hex(hair))), turn: turn);
        using var cup = Curve.Closed($"-46,-96! 46,-96! 40,-30 36,0! -36,0! -40,-30");
        c.Throw(cup, 5, 6);
        c.Part(cup, _cup, 3, 1);
        c.Inside(cup, () =>
        {
            foreach (var y in new[] { -84, -14 }) c.Trace($"-50,{y} 0,{y + 7} 50,{y}", _gold.Base, 6);
            using var star = Geo.Star(0, 0, 8.5f, 5, .5f);
            // Four stars, at -30, -10, 10 and 30. The cosine sets the middle ones about 2 lower,
            // to follow the bands, which bend down in the middle as on something round.
            for (var x = -30; x <= 30; x += 20) c.Move(x, -48 + 3 * MathF.Cos(x * .05f), () => c.Fill(star, Tone.White));
            c.Stroke($"-34,-84 -33,-50 -29,-12", 7, Tone.White.Fade(.8f), .4f, .2f);
        });
        Scent(c);
    }

    /// <summary>It widens from its ferrule, and runs out to a soft point.</summary>
    static void Brush(SKCanvas c, float high, Shades hair)
    {
        // Heights are shares of the whole, so the parts fit at any length. For 150 the handle ends
        // at -82.5, the ferrule covers -79.5 to -102, and the tuft starts at -99.
        c.Part($"-5,0! -4,{-high * .55f}! 4,{-high * .55f}! 5,0!", _gold, .8f);
        using var tuft = Curve.Closed($"-8,{-high * .66f}! -19,{-high * .84f} -12,{-high} 0,{-high - 12} 12,{-high} 19,{-high * .84f} 8,{-high * .66f}!");
        c.Part(tuft, hair, 2.6f, 1);
        c.Inside(tuft, () =>
        {
            foreach (var x in new[] { -8, 0, 8 }) c.Stroke($"{x * .5f},{-high * .66f} {x},{-high * .8f} {x * .8f},{-high * .94f}", 2.4f, hair.Shade, .4f, .1f);
        });
        // Overlaps handle and tuft, and comes last to cover both joins.
        c.Part($"-9,{-high * .53f}! -9,{-high * .68f}! 9,{-high * .68f}! 9,{-high * .53f}!", Shades.Of(Tone.Silver), .9f);
    }

    static void Scent(SKCanvas c)
    {
        using var glass = Curve.Closed("-98,-62! -86,-74 -78,-78! -60,-78! -52,-74 -40,-62! -36,-10 -42,4! -96,4! -102,-10");
        c.Throw(glass, 5, 6);
        c.Part(glass, Shades.Of(Tone.Hex("FFE6F0")), 3, .7f);
        c.Inside(glass, () =>
        {
            // The scent stops at -46, well under the shoulders, which leaves air in the bottle.
            using var scent = Geo.Round(new(-97, -46, -41, -1), 8);
            c.Fill(scent, _scent.Light, _scent.Base);
            c.Stroke($"-92,-58 -94,-34 -90,-8", 5, Tone.White.Fade(.9f), .4f, .2f);
        });
        // Neck and heart stack upwards: the neck covers the top of the glass, and the heart's tip
        // rests on the neck.
        c.Part($"-80,-90! -58,-90! -58,-77! -80,-77!", _gold, .8f);
        c.Part($"-69,-112! -62,-122 -50,-120 -50,-108 -69,-89! -88,-108 -88,-120 -76,-122", _heart, .9f);
    }
}
