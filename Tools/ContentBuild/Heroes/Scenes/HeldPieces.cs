/*
 * Paints small objects around 0, 0, each from back to front, so that later shapes cover the joints
 * of earlier ones. A caller picks a painter from the table by its key and hands it a canvas and
 * the scene's layer. Sweet, envelope and button ask the layer for their main colour and name one
 * to fall back on; bun and message have fixed colours and leave the layer unread.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small things that lie in somebody's hands.</summary>
static class HeldPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["bun"] = Bun, ["sweet"] = Sweet, ["envelope"] = Envelope, ["message"] = Message, ["button"] = Button,
    };

    /// <summary>Half of a steamed one: the torn side is on the right.</summary>
    static void Bun(SKCanvas c, SceneLayer layer)
    {
        var (dough, meat) = (Shades.Of(Tone.Hex("FFF6E6")), Shades.Of(Tone.Hex("A8603C")));
        c.Part($"18,-66! -10,-64 -50,-44 -74,-8 -74,28 -52,46 0,52 26,48!", dough, 1.5f);
        foreach (var (x, y) in new[] { (-60, 2), (-42, -2), (-22, -4) }) c.Stroke($"8,-60 {x * .5f},{-44 - x * .1f} {x},{y}", 5, dough.Shade, .15f, .1f);
        // The torn side shares the points 18,-66 and 26,48 with the dough's outline; if only one
        // of the two is moved, they no longer meet.
        c.Part($"18,-66! 40,-54 56,-20 58,14 48,42 26,48! 6,44 -4,18 -6,-14 2,-46", Shades.Of(Tone.Hex("FFE9C4")), .3f);
        c.Part($"24,-40 42,-26 46,6 38,30 22,34 10,16 8,-12 14,-32", meat, .7f);
        foreach (var (x, y, size, tint) in new[] { (20f, -22f, 5f, "F0B878"), (34, -8, 6, "E8A468"), (22, 6, 5, "8CB45C"), (32, 18, 5, "F0B878"),
            (18, 20, 4, "8CB45C") })
            c.Spot(x, y, size, size * .8f, Tone.Hex(tint), .8f);
        c.Stroke($"16,-26 13,-10 15,6", 4, Tone.White.Fade(.75f), .4f, .3f);
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(SKCanvas c, SceneLayer layer)
    {
        var paper = Shades.Of(layer.Or(Tone.Hex("FF5040")));
        foreach (var side in new[] { -1, 1 })
        {
            // Each twist starts at 20, within the ball's 28, so the ball painted afterwards hides
            // the joint. A side of -1 mirrors the right end into the left one.
            c.Part($"{side * 20},-4! {side * 50},-25! {side * 47},-10! {side * 57},-1! {side * 48},9! {side * 51},23! {side * 20},5!", paper, .6f);
            foreach (var y in new[] { -12, 2, 13 }) c.Stroke($"{side * 24},0 {side * 34},{y * .4f} {side * 46},{y}", 3, paper.Shade, .2f, .6f);
        }
        using var ball = Curve.Oval(0, 0, 28, 23);
        c.Throw(ball, 2, 5);
        c.Part(ball, paper, 2, .8f);
        // The band reaches 26 up and down but the ball only 23, so the clip trims it to the round
        // outline.
        c.Inside(ball, () => c.Part($"-9,-26! 9,-26! 13,0 9,26! -9,26! -5,0", Shades.Of(Tone.Hex("FFE6B0")), .3f));
        c.Stroke($"-20,-6 -14,-15 -3,-18", 5, Tone.White.Fade(.9f));
    }

    /// <summary>Closed with a heart.</summary>
    static void Envelope(SKCanvas c, SceneLayer layer)
    {
        var (paper, seal) = (Shades.Of(layer.Or(Tone.Paper)), Tone.Hex("F0384E"));
        c.Part($"-84,-54! 84,-54! 84,54! -84,54!", paper, .4f);
        // The seams end at 12, 4, which lies under the flap; that is why the flap has to follow
        // them.
        foreach (var side in new[] { -1, 1 }) c.Stroke($"{side * 82},52 {side * 12},4", 3, paper.Shade, .1f, .1f);
        c.Part($"-84,-54! 84,-54! 8,10 0,14 -8,10", Shades.Of(paper.Base.Mix(paper.Shade, .12f)), .6f);
        c.Icon("heart", 0, 10, 38, seal, seal.Edge(), 4);
    }

    /// <summary>On the screen of a phone that is turned to the left.</summary>
    static void Message(SKCanvas c, SceneLayer layer)
    {
        var (shell, love) = (Shades.Of(Tone.Hex("7A5CFF")), Tone.Hex("FF4C8C"));
        c.Part($"-27,-56! -22,-60 24,-70 34,-66! 34,66! 24,70 -22,60 -27,56!", shell, .5f);
        using var screen = Curve.Closed("-22,-53! 21,-62! 21,62! -22,53!");
        c.Fill(screen, Tone.Hex("FFF0FA"), Tone.Hex("FFC4E0"));
        c.Line(screen, Tone.Night, 2.4f);
        // Moving by 0, 0 shifts nothing and only keeps the scale to the heart, which shrinks from
        // 46 to about 30 in width to suit the turned screen.
        c.Move(0, 0, () =>
        {
            c.Scale(.66f, 1);
            c.Icon("heart", 0, -4, 46, love, Tone.White, 4);
        });
    }

    /// <summary>A single one with a raised rim.</summary>
    static void Button(SKCanvas c, SceneLayer layer)
    {
        var shell = Shades.Of(layer.Or(Tone.Green));
        using var rim = Geo.Disc(0, 0, 30);
        // Lying 1 lower than the rim, the well leaves 11 of it above and 9 below.
        using var well = Geo.Disc(0, 1, 20);
        c.Part(rim, shell, 2, .8f);
        c.Fill(well, shell.Shade, shell.Base);
        foreach (var (x, y) in new[] { (-6, -6), (6, -6), (-6, 6), (6, 6) }) c.Spot(x, y, 3.6f, 3.6f, Tone.Night, .9f);
        c.Stroke($"-23,-8 -16,-19 -4,-25", 5, Tone.White.Fade(.9f));
    }
}
