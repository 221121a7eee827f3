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
            c.Part($"{side * 78},-15! {side * 104},-12 {side * 122},-2! {side * 118},14! {side * 100},8 {side * 78},9!", _strap, .6f);
        using var frame = Curve.Closed($@"0,-33! 46,-35 92,-18! 90,12 71,31 38,36 13,27! 0,14! -13,27! -38,36 -71,31 -90,12 -92,-18! -46,-35");
        c.Throw(frame, 5, 13);
        c.Part(frame, _frame, 3, .9f);
        // its rim is thick, and the glass lies within
        using var lens = Curve.Closed($@"0,-25! 44,-26 82,-12! 80,8 65,22 37,27 17,18! 0,3! -17,18! -37,27 -65,22 -80,8 -82,-12! -44,-26");
        c.Line(lens, _frame.Line, 4);
        c.Fill(lens, new SKPoint(0, -26), new SKPoint(0, 28), Tone.Hex("2A6CE8"), Tone.Hex("5CD8FF"), Tone.Hex("FFE08A"), Tone.Hex("FF6A8C"));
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
        Lock(c, $"-122,-34! -96,-42 -78,-30 -74,2! -88,-8 -98,-4 -112,18! -116,-4");
        Lock(c, $"4,-58! 26,-56 42,-40 40,-8! 30,-22 18,-30 6,-34!");
        Lock(c, $"122,-34! 104,-44 84,-32 88,6! 98,-6 106,0 116,18! 122,-2");

        void Lock(SKCanvas c, FormattableString outline)
        {
            using var shape = Curve.Closed(outline);
            c.Throw(shape, 2, 6);
            c.Rim(shape, tone.Line, 2.2f);
            c.Fill(shape, tip, tone.Base);
            c.Crescent(shape, new(-5, -3), tone.Shade);
        }
    });
}
