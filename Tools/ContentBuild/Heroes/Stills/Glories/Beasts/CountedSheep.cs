using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of those that are counted before one falls asleep. It looks to the left, and is about a hundred units wide.</summary>
static class CountedSheep
{
    static readonly Shades _face = Shades.Of(Tone.Hex("7A5AC0"));
    static readonly SKColor _wool = Tone.Hex("FFFDF4"), _cream = Tone.Hex("FFE4EC"), _shade = Tone.Hex("CDB4F2"), _deep = Tone.Hex("8E6CD0"),
        _line = Tone.Hex("3E2A88"), _rose = Tone.Hex("FF9AC0");

    static readonly (float X, float Y, float Radius)[] _locks = [(-26, -24, 15), (30, -26, 15), (-13, -19, 16), (13, -19, 17), (-25, -41, 16), (28, -42, 16),
        (0, -35, 24), (-9, -53, 17), (12, -54, 17)], _tuft = [(-46, -56, 7), (-39, -60, 8), (-32, -56, 7)];

    public static void Draw(SKCanvas c, bool sleeps)
    {
        if (!sleeps)
            foreach (var (x, turn) in new[] { (-22f, 52f), (-10, 38), (16, -36), (27, -52) })
                c.Move(x, -16, () => c.Part($"-4,0! -5,20 -4,27! 5,27! 5,20 5,0!", _face, .3f), turn: turn);
        Wool(c, _locks);
        c.Part($"-26,-48! -16,-54 -10,-46 -16,-40 -27,-42!", _face, .3f);
        c.Part($"-54,-42 -50,-55 -37,-57 -27,-46 -31,-30 -42,-24 -52,-30", _face, .6f);
        Wool(c, _tuft);
        c.Spot(-35, -35, 6, 4, _rose.Fade(.7f));
        foreach (var x in new[] { -48f, -37 })
            if (sleeps) c.Stroke($"{x - 4},-42 {x},-39 {x + 4},-42", 2.4f, Tone.White, .5f, .4f);
            else c.Spot(x, -42, 2.6f, 3.4f, Tone.White, .85f);
    }

    /// <summary>As deep and soft as the clouds beside it, in the light of the same star.</summary>
    static void Wool(SKCanvas c, (float X, float Y, float Radius)[] locks)
    {
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            foreach (var (x, y, r) in locks) c.Spot(x, y + 1, r + 3, r + 3, _line.Fade(.8f), .86f);
        }, .8f);
        new Cumulus([_deep, _shade, _cream, _wool], new(.5f, -.75f, .45f)) { Grain = .4f, Ends = 0 }.Draw(c, new Random(locks.Length), locks);
        // light comes through the thin ends of its locks
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var (x, y, r) in locks) c.Spot(x + r * .3f, y - r * .4f, r * .8f, r * .7f, _cream.Fade(.34f), .1f);
        }, 1);
    }
}
