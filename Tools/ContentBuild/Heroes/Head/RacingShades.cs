using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Haru wears them against flies, and pushes them up as soon as he stands still. The sky is mirrored in them.</summary>
static class RacingShades
{
    static readonly Shades _frame = Shades.Of(Tone.Hex("FBFAFF"));

    public static void Draw(SKCanvas c) => c.Move(0, -106, () =>
    {
        using var lens = Curve.Closed($@"0,-27! 44,-28 84,-14! 82,8 66,25 36,29 14,20! 0,6! -14,20! -36,29 -66,25 -82,8 -84,-14! -44,-28");
        c.Throw(lens, 4, 13);
        c.Line(lens, _frame.Line, 11);
        c.Line(lens, _frame.Base, 7);
        c.Fill(lens, new SKPoint(-60, -24), new SKPoint(60, 30), Tone.Hex("7CF4FF"), Tone.Hex("3A8CF0"), Tone.Hex("A04CE8"), Tone.Hex("FF5C93"));
        c.Inside(lens, () =>
        {
            foreach (var (x, wide) in new[] { (-58f, 17f), (-34, 6), (36, 17) })
            {
                using var light = Curve.Poly(x, -34, x + wide, -34, x + wide - 26, 34, x - 26, 34);
                c.Fill(light, Tone.White.Thin(.72f));
            }
        });
    });
}
