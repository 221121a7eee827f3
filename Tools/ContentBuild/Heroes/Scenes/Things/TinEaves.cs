/*
 * Lays 24 equal waves of tin side by side, each with its nail and perhaps a drop at the edge and
 * another falling, and then darkens the upper part of the whole roof. One seeded Random serves all
 * the waves in turn, so the rain falls alike in every build, but one more call to it changes all
 * the waves that follow.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A roof of corrugated tin from below; the rain gathers at its edge on 0, and lets go in drops.</summary>
static class TinEaves
{
    const int Pitch = 44;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (tin, dice) = (Shades.Of(layer.Or(Tone.Hex("7C8EC8"))), new Random(6));
        var hollow = tin.Shade.Mix(tin.Line, .45f);
        for (var x = -12 * Pitch; x < 12 * Pitch; x += Pitch)
        {
            using var wave = Curve.Closed($"{x},-300! {x + Pitch},-300! {x + Pitch},-4! {x + Pitch * .75f},4 {x + Pitch * .5f},8 {x + Pitch * .25f},4 {x},-4!");
            c.Rim(wave, tin.Line, 2.2f);
            // The gradient runs across the wave and begins and ends with the same dark colour, so
            // neighbours meet without a step.
            c.Fill(wave, new SKPoint(x, 0), new SKPoint(x + Pitch, 0), hollow, tin.Base, tin.Light, tin.Base, tin.Shade, hollow);
            c.Inside(wave, () =>
            {
                c.Stone(wave, Tone.Hex("B0AEDC"), x + 700);
                c.Stroke($"{x + 8},-12 {x + 22},-5 {x + 36},-12", 5, Tone.White.Fade(.8f), .5f, .2f);
            });
            c.Spot(x + 23, -37, 8, 8, tin.Line.Fade(.8f), .4f);
            using var nail = Geo.Disc(x + 22, -40, 5);
            c.Part(nail, Shades.Of(Tone.Silver), 1.4f, .3f);
            // Three waves in four get this drop. With its centre at most at x + 26 and a half
            // width of 7.2, it stays clear of the next wave, which is painted later.
            if (dice.Next(4) > 0) Drop(c, x + 17 + dice.Next(10), 8 + dice.Next(8), .6f + .6f * dice.NextSingle());
            if (dice.Next(3) > 0) Drop(c, x + 22, 40 + dice.Next(150), .8f);
        }
        // It fades to white, which Multiply leaves unchanged, so the shadow ends without an edge.
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-560, -300, 560, -70), 0), Tone.Hex("6A6AA8"), Tone.White), 6);
    }

    static void Drop(SKCanvas c, float x, float y, float size) => c.Move(x, y, () =>
    {
        using var drop = Curve.Closed("0,-13! 5,0 6,6 0,11 -6,6 -5,0");
        c.Line(drop, Tone.Hex("4A6AB0").Fade(.7f), 1.6f);
        c.Fill(drop, Tone.Hex("E8F8FF"), Tone.Hex("8AC4F0"));
        c.Spot(-2, 3, 1.8f, 3, Tone.White, .8f);
    }, size);
}
