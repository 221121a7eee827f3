/*
 * Builds the fountain from the ground up: rings on the pond, lower column, lower bowl, upper
 * column, upper bowl, and the water in front of it all. Each bowl has to follow the column below
 * it, since it hides that column's top.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Two bowls of stone in a pond, over whose rims the water falls. It rises from 0.</summary>
static class Fountain
{
    static readonly Shades _stone = Shades.Of(Tone.Hex("F6E6DC")), _water = Shades.Of(Tone.Hex("7AD8FA"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        foreach (var (wide, high) in new[] { (150f, 24f), (116, 17) })
        {
            using var ring = Curve.Oval(0, 2, wide, high);
            c.Line(ring, Tone.White.Fade(.7f), 4);
        }
        c.Part($"-26,4! -18,-60 -22,-96! 22,-96! 18,-60 26,4!", _stone, 1);
        Bowl(c, -112, 104);
        c.Part($"-13,-112! -9,-160 -12,-196! 12,-196! 9,-160 13,-112!", _stone, 1);
        // The column ends at -196, while this bowl's body reaches from -206 down to about -182, so
        // the joint is hidden.
        Bowl(c, -206, 58);
        // Side mirrors the x values. Two streams leave the upper bowl and end over the lower one,
        // two end in the pond at the x of a patch of foam, and the last springs from the middle up
        // to -284 and drops back into the upper bowl.
        foreach (var side in new[] { -1, 1 })
        {
            Fall(c, $"{side * 54},-206 {side * 76},-196 {side * 80},-122", 11);
            Fall(c, $"{side * 30},-200 {side * 42},-186 {side * 44},-112", 8);
            Fall(c, $"{side * 100},-112 {side * 126},-96 {side * 130},0", 14);
            Fall(c, $"{side * 58},-100 {side * 74},-80 {side * 78},8", 10);
            Fall(c, $"0,-212 {side * 6},-284 {side * 30},-282 {side * 38},-216", 8);
            c.Spot(side * 130, 2, 22, 8, Tone.White, .5f);
            c.Spot(side * 78, 8, 17, 7, Tone.White, .5f);
        }
    }

    static void Bowl(SKCanvas c, float y, float wide)
    {
        // The depth follows from the width: at 104 the foot lies about 44 below the rim.
        var (belly, foot) = (y + wide * .3f, y + wide * .42f);
        c.Part($"{-wide},{y}! {-wide * .8f},{belly} {-wide * .2f},{foot}! {wide * .2f},{foot}! {wide * .8f},{belly} {wide},{y}!", _stone, 1);
        using var rim = Curve.Oval(0, y, wide + 4, wide * .17f);
        c.Part(rim, _stone, 2.4f, .5f);
        using var pool = Curve.Oval(0, y, wide - 6, wide * .12f);
        c.Fill(pool, _water.Light, _water.Base);
    }

    static void Fall(SKCanvas c, FormattableString way, float wide)
    {
        // The same path three times, each narrower: a width of 11 gives 14, 11 and 5.5, so the
        // darker blue remains as an edge.
        c.Stroke(way, wide + 3, Tone.Hex("3A8AD0"), .7f, .5f);
        c.Stroke(way, wide, _water.Base, .7f, .5f);
        c.Stroke(way, wide * .5f, Tone.White, .7f, .4f);
    }
}
