/*
 * Assembles a toy robot from rounded boxes, discs and cords, painted from back to front, so that
 * each part hides the joint of the one before. Its feet stand on 0 and everything else has a
 * negative y. Box and Lamp give all parts the same edge and gleam, and their light comes from the
 * upper left. The layer supplies only the word on the label; the colours are fixed.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A toy of painted tin with a key in its side, a label round its neck and one lamp that still works. It stands on 0.</summary>
static class TinRobot
{
    static readonly Shades _body = Shades.Of(Tone.Hex("34B8C4")), _red = Shades.Of(Tone.Hex("F0525A")), _tin = Shades.Of(Tone.Hex("E4E0F4")),
        _brass = Shades.Of(Tone.Hex("F4B848")), _paper = Shades.Of(Tone.Hex("FFF4E0"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Key(c);
        // Side mirrors the limbs: the centre is multiplied by it and half the width taken off, so
        // the legs run from -44 to -8 and from 8 to 44.
        foreach (var side in new[] { -1, 1 })
        {
            Box(c, side * 26 - 18, -44, 36, 34, _tin, 4);
            Box(c, side * 28 - 25, -16, 50, 16, _red, 6);
            // Five rings, each 15 high and 14 apart, overlap by 1 and leave no gap in the arm.
            for (var ring = 0; ring < 5; ring++) Box(c, side * 68 - 11, -142 + ring * 14, 22, 15, _tin, 6);
            c.Part($@"{side * 58},-72! {side * 80},-72! {side * 84},-46 {side * 76},-38! {side * 74},-54 {side * 64},-54 {side * 62},-38!
                {side * 54},-46", _red, .9f);
        }
        // The body ends at -40 and so covers the top 4 units of the legs, which begin at -44.
        Box(c, -56, -152, 112, 112, _body, 10);
        Box(c, -40, -98, 80, 44, _tin, 5);
        foreach (var (x, colour) in new[] { (-24f, "FFD23C"), (0, "FF6A7A"), (24, "6AE08A") }) Lamp(c, x, -84, 7, Tone.Hex(colour));
        for (var x = -30; x <= 30; x += 10) c.Trace($"{x},-70! {x},-60!", _tin.Line, 3);
        Box(c, -16, -164, 32, 16, _tin, 3);
        // The head, painted later, hides the lower end of this rod, and the lamp its upper one.
        c.Cord($"0,-236! 0,-262!", _tin, 6, 3.4f);
        Lamp(c, 0, -266, 9, _red.Base);
        foreach (var side in new[] { -1, 1 }) Box(c, side * 56 - 9, -212, 18, 26, _red, 5);
        Box(c, -50, -238, 100, 76, _body, 14);
        Box(c, -40, -222, 80, 36, Shades.Of(Tone.Hex("3A2E6A")), 14);
        Lamp(c, -18, -204, 12, Tone.Hex("FFE88A"));
        using var blind = Geo.Disc(18, -204, 12);
        c.Part(blind, Shades.Of(Tone.Hex("7A78A8")), 2.2f, .8f);
        for (var x = -20; x <= 20; x += 10) c.Trace($"{x},-178! {x},-169!", _body.Line, 3);
        // The label comes last, since it hangs in front of the chest.
        c.Move(6, -138, () => Label(c, layer.Word(0)), turn: 7);
    }

    static void Box(SKCanvas c, float x, float y, float wide, float high, Shades tone, float round)
    {
        using var box = Geo.Round(Geo.Box(x, y, wide, high), round);
        c.Part(box, tone, 2.6f, .9f);
        // The gleam starts behind the rounded corner and ends at 60 percent of the width: on the
        // body from -44 to 11.2. A box whose corner radius plus 2 exceeds that would have it
        // running backwards.
        c.Trace($"{x + round + 2},{y + 4}! {x + wide * .6f},{y + 4}!", Tone.White.Fade(.7f), 2.4f);
    }

    static void Lamp(SKCanvas c, float x, float y, float size, SKColor glow)
    {
        using var glass = Geo.Disc(x, y, size);
        // The glow reaches three times the lamp's size and brightens what is already painted, so a
        // lamp must come after the part it sits on.
        c.Layer(SKBlendMode.Screen, () => c.Glow(x, y, size * 3, glow.Fade(.6f)));
        c.Part(glass, Shades.Of(glow), 2.2f, .5f);
        c.Spot(x - size * .3f, y - size * .3f, size * .34f, size * .3f, Tone.White, .8f);
    }

    static void Key(SKCanvas c)
    {
        // The arm and the body are painted over this shaft, which therefore seems to come out of
        // the robot's side.
        c.Cord($"-50,-100! -84,-104!", _brass, 10, 6);
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = Curve.Oval(-94, -104 + side * 15, 12, 15);
            c.Line(ear, _brass.Line, 12);
            // The narrower line over the wider one leaves a dark edge of 2.5 on both sides.
            c.Line(ear, _brass.Base, 7);
        }
    }

    /// <summary>On a string.</summary>
    static void Label(SKCanvas c, string text)
    {
        c.Trace($"-30,-24! 0,-2! 26,-26!", _red.Line, 2.6f);
        using var paper = Geo.Round(new(-38, -4, 38, 36), 4);
        c.Throw(paper, 3, 5);
        c.Part(paper, _paper, 2.2f, .4f);
        c.Text(text, 0, 16, TextStyle.Title.At(28), Tone.Hex("4A2E7A"), Align.Center);
    }
}
