using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Three strokes of a claw have torn the dark open, and fire shines through.</summary>
sealed class SlashGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFA05A"), Tone.Hex("7A3CA8"), new(.8f, -.6f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "3A0E3C", "6A123E", "2A0A34");
        c.Glow(700, 500, 900, Tone.Hex("E83A3A").Fade(.5f));
        foreach (var (x, wide, tilt) in new[] { (-330f, 64f, -5f), (-60, 104, 0), (250, 76, 4) })
            c.Move(480 + x, 560, () =>
            {
                using var glow = Curve.Closed($"{-wide * 1.7f},0 -14,-1020! {wide * 1.7f},-40 14,1080!");
                c.Layer(SKBlendMode.Screen, () => c.Fill(glow, Tone.Hex("E8303A").Fade(.7f)), 26);
                using var tear = Curve.Closed($"{-wide},0 -6,-960! {wide},-40 8,1000!");
                c.Fill(tear, Tone.Hex("FF6A3A"), Tone.Hex("FFD27A"), Tone.Hex("FFF4C8"), Tone.Hex("FFB04A"), Tone.Hex("F0384A"));
            }, turn: 38 + tilt);
        c.Wash(SKBlendMode.Multiply, Face, 1000, Tone.White, Tone.White, Tone.Hex("9A6AA8"));
    }

    public override void Before(SKCanvas c) => Splinters(c, "FF7A4A", "6A1038", (80, 1180, 150, 60), (900, 90, 150, 30), (40, 330, 70, 110),
        (820, 1300, 100, 80));
}
