using System.Runtime.CompilerServices;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Haru wears them against flies, and pushes them up into his hair as soon as he stands still, so that some of it falls over their rim.
/// The sky above his town is mirrored in them.
/// </summary>
static class RacingShades
{
    static readonly Shades _frame = Shades.Of(Tone.Hex("FBFAFF")), _strap = Shades.Of(Tone.Hex("FF6A3C"));

    public static void Draw(SKCanvas c, HairLook hair) => c.Move(0, -106, () =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Part($"{side * 78},-15! {side * 98},-13 {side * 112},-6! {side * 110},10! {side * 96},7 {side * 78},9!", _strap, .6f);
        using var frame = Curve.Closed($@"0,-33! 46,-35 92,-18! 90,12 71,31 38,36 13,27! 0,14! -13,27! -38,36 -71,31 -90,12 -92,-18! -46,-35");
        c.Throw(frame, 5, 13);
        c.Part(frame, _frame, 3, .9f);
        // its rim is thick, and the glass lies within
        using var lens = Curve.Closed($@"0,-25! 44,-26 82,-12! 80,8 65,22 37,27 17,18! 0,3! -17,18! -37,27 -65,22 -80,8 -82,-12! -44,-26");
        c.Line(lens, _frame.Line, 4);
        c.Fill(lens, new SKPoint(0, -26), new SKPoint(0, 28), Tone.Hex("3A8CF0"), Tone.Hex("6CF0FF"), Tone.Hex("FF9AD0"), Tone.Hex("FF5C93"));
        c.Inside(lens, () =>
        {
            using var roofs = Curve.Closed($@"-90,10! -70,6! -60,-2! -50,7! -38,8! -38,0! -26,0! -26,10! -8,12! 8,12! 22,10! 22,1! 30,-6! 38,1! 38,9! 56,6!
                56,-1! 68,-1! 68,5! 90,9! 90,40! -90,40!");
            c.Fill(roofs, Tone.Hex("7A3AB8"), Tone.Hex("3A2A80"));
            using var shade = Curve.Closed($"-90,-40! 90,-40! 90,-10! 44,-19 0,-19 -44,-19 -90,-10!");
            c.Fill(shade, Tone.Hex("1E2A80").Fade(.5f));
            using var gleam = Curve.Closed($"-74,-8! -60,-16 -34,-19! -50,18! -66,14 -74,4");
            c.Fill(gleam, Tone.White.Thin(.7f));
        });
        var (tone, tip) = (Shades.Hair(hair.Color), hair.Tip);
        Lock("-132,-40! -116,-8 -92,34!", "-92,34! -94,-6 -78,-44!");
        Lock("-4,-62! 14,-34 34,-2!", "34,-2! 36,-34 30,-64!");
        Lock("74,-44! 94,-10 98,36!", "98,36! 118,-4 130,-38!");

        // it grows out of the hair above, from which no line parts it
        void Lock(string left, string right)
        {
            using var shape = Curve.Closed($"{left} {right}");
            c.Inside(lens, () => c.Throw(shape, 3, 7));
            c.Fill(shape, tone.Base, tip);
            c.Inside(shape, () => c.Move(-5, -2, () => c.Stroke(FormattableStringFactory.Create(right), 9, tone.Shade, .4f, .2f)));
            foreach (var side in new[] { left, right })
            {
                using var edge = Curve.Open(FormattableStringFactory.Create(side));
                c.Line(edge, tone.Line, 2.4f);
            }
        }
    });
}
