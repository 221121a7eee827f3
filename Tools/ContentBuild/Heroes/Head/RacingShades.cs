using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Haru wears them against flies, and pushes them up as soon as he stands still. The roofs of his town are mirrored in them.</summary>
static class RacingShades
{
    static readonly Shades _frame = Shades.Of(Tone.Hex("FBFAFF")), _strap = Shades.Of(Tone.Hex("FF5C93"));

    public static void Draw(SKCanvas c) => c.Move(0, -106, () =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var strap = Curve.Closed($"{side * 80},-16! {side * 104},-10 {side * 126},2! {side * 124},24! {side * 102},14 {side * 80},10!");
            c.Throw(strap, 3, 8);
            c.Part(strap, _strap, 2.4f, .4f);
        }
        using var frame = Curve.Closed($@"0,-32! 46,-34 90,-19! 93,6 72,30 38,35 13,26! 0,13! -13,26! -38,35 -72,30 -93,6 -90,-19! -46,-34");
        c.Throw(frame, 5, 15);
        c.Part(frame, _frame, 3, 1);
        // its rim is thick, and the glass lies within
        using var lens = Curve.Closed($@"0,-24! 44,-25 81,-12! 82,6 65,21 37,26 17,17! 0,2! -17,17! -37,26 -65,21 -82,6 -81,-12! -44,-25");
        c.Line(lens, _frame.Line, 4);
        c.Fill(lens, new SKPoint(-70, -20), new SKPoint(70, 26), Tone.Hex("7CF4FF"), Tone.Hex("3A9CF8"), Tone.Hex("B45CF0"), Tone.Hex("FF5C93"));
        c.Inside(lens, () =>
        {
            using var roofs = Curve.Closed($@"-90,12! -70,8! -60,0! -50,9! -38,9! -38,2! -26,2! -26,11! 22,11! 22,3! 30,-4! 38,3! 38,10! 56,8! 56,1! 68,1! 68,7!
                90,10! 90,40! -90,40!");
            c.Fill(roofs, Tone.Hex("4A2AA0").Fade(.62f));
            c.Crescent(lens, new(0, 7), Tone.Hex("1E2A80").Fade(.45f));
            // it bends round the brow, and so does the light on it
            c.Stroke($"-72,10 -74,-6 -58,-17", 12, Tone.White.Fade(.9f), .5f, .3f);
            c.Stroke($"-48,-18 -34,-20 -20,-20", 6, Tone.White.Fade(.8f), .5f, .3f);
            c.Stroke($"62,-13 74,-7 74,6", 6, Tone.White.Fade(.7f), .5f, .3f);
        });
    });
}
