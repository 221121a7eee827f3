/*
 * Paints two tied piles and then the open letter before them. A pile grows upwards from y 0, one
 * letter every 9, so each covers part of the one below. The string can only follow when all
 * letters lie there, and it has to find the uppermost one again by the same sum that placed it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Two piles of letters that have come over the years, tied up with string, and one that lies open.</summary>
static class OldPost
{
    static readonly SKColor _ink = Tone.Hex("3A5AB8"), _red = Tone.Hex("D8384A");
    static readonly SKColor[] _papers = [Tone.Hex("FFFBF0"), Tone.Hex("F4E2C0"), Tone.Hex("FFE4DC"), Tone.Hex("E4ECFA"), Tone.Hex("ECD2A4")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Pile(c, -296, 8);
        Pile(c, 290, 6);
        c.Move(20, 40, () => Open(c), .92f, -3);
    }

    static void Pile(SKCanvas c, float at, int count)
    {
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(Curve.Closed($"{at - 96},2! {at + 92},-30! {at + 130},-28! {at + 138},8! {at + 104},18! {at - 80},16!"),
            Tone.Night.Fade(.42f)), 5);
        for (var i = 0; i < count; i++)
        {
            // The remainders shift the letters without chance: 0, 16, 11, 6, 1 and so on to the
            // right. Papers are counted from the top, so the uppermost letter has the first paper
            // in either pile, and those below it have numbers 3, 1, 4 and 2.
            var (x, y, paper) = (at + i * 37 % 21, -i * 9f, Shades.Of(_papers[(count - 1 - i) * 3 % 5]));
            c.Part($"{x - 96},{y}! {x + 96},{y - 2}! {x + 97},{y - 6}! {x + 96},{y - 10}! {x - 96},{y - 8}! {x - 97},{y - 4}!", paper, .2f);
            // one sees how each is folded, and the border of those that have flown
            c.Trace($"{x - 94},{y - 4}! {x + 94},{y - 6}!", paper.Line.Fade(.45f), 1.3f);
            // This picks letters 2 and 6, so the pile of eight has two with a border and the pile
            // of six has one.
            if (i % 4 == 2) Stripes(c, x, y);
            if (i == count - 1) Uppermost(c, x, y, paper);
        }
        // The front upper edge of the last letter: with 8 letters its y is -63, and its left
        // corner is 8 higher, at -71.
        var top = -count * 9f + 1;
        // The shift must be the same as in the loop, or the string misses the uppermost letter.
        // For 8 letters it is 7 * 37 % 21 = 7.
        var (last, twine) = (at + (count - 1) * 37 % 21, Shades.Of(Tone.Hex("C8804A")));
        // From the back edge of the uppermost letter over its face, then down the front of the
        // pile to y 0.
        c.Cord($"{last - 20},{top - 44}! {last - 24},{top}! {at - 20},{top * .5f} {at - 24},0!", twine, 4.6f, 2.6f);
        c.Cord($"{last - 88},{top - 15}! {last + 90},{top - 17}!", twine, 4.6f, 2.6f);
        // The bow sits where the two strings cross.
        c.Move(last - 22, top - 16, () =>
        {
            foreach (var side in new[] { -1, 1 }) c.Cord($"0,0 {side * 15},-11 {side * 24},-3 {side * 11},4 0,0", twine, 4.2f, 2.4f);
            c.Spot(0, 0, 4.4f, 4, twine.Shade, .8f);
        });
    }

    static void Stripes(SKCanvas c, float x, float y)
    {
        for (var i = 0; i < 16; i++)
            c.Trace($"{x - 90 + i * 12},{y - 1.4f}! {x - 86 + i * 12},{y - 7}!", i % 2 == 0 ? _red : _ink, 4);
    }

    /// <summary>One looks down on it: it has a stamp, which the post has struck.</summary>
    static void Uppermost(SKCanvas c, float x, float y, Shades paper)
    {
        // It starts at the upper edge of the letter's front and is narrower at the back, which
        // makes it look like a face seen at a slant.
        c.Part($"{x - 96},{y - 8}! {x + 96},{y - 10}! {x + 82},{y - 54}! {x - 84},{y - 52}!", paper, .4f);
        c.Part($"{x + 46},{y - 32}! {x + 80},{y - 33}! {x + 75},{y - 51}! {x + 44},{y - 50}!", Shades.Of(Tone.White), .1f);
        c.Fill(Curve.Poly(x + 49, y - 34.5f, x + 76, y - 35, x + 72, y - 48.5f, x + 47, y - 48), Tone.Hex("4AA8E0"), Tone.Hex("FFC88A"));
        c.Spot(x + 61, y - 40, 6, 4, Tone.Hex("FFF4B0"), .7f);
        foreach (var size in new[] { 15, 11 })
        {
            // The rings are flattened to lie on that face, and their centre is left of the stamp,
            // so they strike both stamp and paper.
            using var mark = Curve.Oval(x + 40, y - 39, size, size * .55f);
            c.Line(mark, Tone.Night.Fade(.65f), 1.6f);
        }
        foreach (var line in new[] { 17, 25, 33 }) c.Stroke($"{x - 66},{y - line} {x - 40},{y - line - 1} {x - 16},{y - line}", 2.8f, _ink, .5f, .7f);
    }

    /// <summary>The oldest of them has once been wet.</summary>
    static void Open(SKCanvas c)
    {
        c.Part($"-122,-26! 116,-28! 150,36! -152,42!", Shades.Of(Tone.Hex("FFEEC0")), .6f);
        // The sheet widens towards its lower edge and the lines with it: from -102..100 in the
        // first to -123..124 in the last.
        for (var i = 0; i < 4; i++) c.Stroke($"{-102 - i * 7},{-13 + i * 13} 0,{-15 + i * 13} {100 + i * 8},{-14 + i * 13}", 4, _ink, .5f, .8f);
        foreach (var (x, y, size) in new[] { (-40f, 4f, .8f), (62, -6, .6f), (34, 20, .7f), (-92, 20, .4f) })
            c.Move(x, y, () =>
            {
                // ink runs further on one side than on the other
                c.Spot(0, 0, 42, 21, _ink.Fade(.34f), .25f);
                c.Spot(12, -4, 23, 12, _ink.Fade(.34f), .5f);
                c.Spot(-18, 5, 15, 9, _ink.Fade(.4f), .5f);
            }, size);
    }
}
