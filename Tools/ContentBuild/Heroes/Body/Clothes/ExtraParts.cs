/*
 * Adds the one extra named by the costume to the puppet. Add chooses the case and hands a paint
 * method to each part; the muffler's loose end swings on a node of its own, while apron and
 * pendant follow the trunk. Values without a case add nothing.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero who is off duty wears in place of the team's gear.</summary>
sealed class ExtraParts(Puppet puppet, Frame frame, Costume wear, Trunk trunk)
{
    /// <summary>
    /// Shared by muffler and apron; the pendant takes the plain colour for its stone.
    /// </summary>
    readonly Shades _tone = Shades.Of(wear.ExtraColor);

    public void Add()
    {
        switch (wear.Extra)
        {
            case Extra.Muffler:
                // Has to come first, because the loose end binds to this node by name.
                puppet.Node("muffler", "chest", -30, 170, new RigSpring(new(-44, 380), 40, 5, 1, .6f, 1));
                puppet.Part("mufflerEnd", 74, puppet.Along(p => p.Y, (170, "chest"), (380, "muffler")), MufflerEnd, 30);
                puppet.Part("muffler", 75, puppet.Along(p => p.Y, (120, "neck"), (190, "chest")), Muffler, 30);
                break;
            case Extra.Apron: trunk.Round(puppet.Part("apron", 47, trunk.Hold, Apron, 30), 13); break;
            case Extra.Pendant: trunk.Round(puppet.Part("pendant", 46, trunk.Hold, Pendant, 30), 12); break;
        }
    }

    void Muffler(SKCanvas c)
    {
        var n = frame.Neck;
        // The lower turn comes first, and the upper one then lies over it.
        Wool(c, Curve.Closed($"{-n - 30},146 {-n - 36},176 -14,212 {n + 20},194 {n + 36},160 {n + 20},138 0,150"));
        Wool(c, Curve.Closed($"{-n - 8},112! {-n - 28},128 {-n - 20},160 4,178 {n + 24},156 {n + 27},126 {n + 8},112! 0,138"));
    }

    void MufflerEnd(SKCanvas c)
    {
        // Six strips, from -72 to -22, each 7 wide with a gap of 3. The wool painted next covers
        // their tops.
        for (var x = -72; x < -18; x += 10) c.Part($"{x},360! {x + 7},360! {x + 5},394! {x - 2},394!", _tone, 0);
        Wool(c, Curve.Closed($"-58,176! -14,190! -12,280 -16,374! -76,368! -68,270"));
    }

    /// <summary>
    /// Takes over the shape and disposes of it at the end.
    /// </summary>
    void Wool(SKCanvas c, SKPath shape)
    {
        c.Throw(shape);
        c.Part(shape, _tone, 2.3f, 1.4f);
        c.Inside(shape, () => Prints.AllOver(c, PrintKind.Check, _tone.Light));
        shape.Dispose();
    }

    void Apron(SKCanvas c)
    {
        // Half widths, measured from the middle.
        var (bib, w, h) = (frame.Chest * .62f, frame.Waist + 8, frame.Hip + 12);
        // The straps reach down to 246, so the bib painted next hides their ends.
        foreach (var side in new[] { -1, 1 })
            c.Part($"{side * bib},246! {side * (bib - 15)},246! {side * (frame.Neck + 14)},148! {side * (frame.Neck + 28)},154!", _tone, .4f);
        using var apron = Curve.Both($"0,242 {bib},238! {bib + 4},310 {w},366! {h},470 {h + 8},680! 0,692");
        c.Part(apron, _tone, 2.2f, 0);
        c.Inside(apron, () => trunk.Drape(c, _tone, 4, Cloth.Cotton, apron));
        c.Part($"{-w},364! 0,372 {w},364! {w + 2},378! 0,387 {-w - 2},378!", _tone.Far, 0);
        c.Part($"-44,420! 44,420! 42,476 0,484 -42,476", _tone, .5f);
        c.Icon("heart", 0, 292, 40, Tone.Paper, _tone.Line, 3);
    }

    void Pendant(SKCanvas c)
    {
        var x = frame.Neck + 6;
        c.Trace($"{-x},146 {-x * .75f},192 0,236! {x * .75f},192 {x},146", Shades.Brass.Base, 2.8f);
        // The stone's top at 232 covers the lowest point of the chain at 236.
        c.Facets([new(0, 232), new(11, 248), new(0, 268), new(-11, 248)], wear.ExtraColor, .4f, 1.6f);
    }
}
