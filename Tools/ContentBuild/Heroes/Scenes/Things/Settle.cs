using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bench on which generations have waited, from edge to edge; the front of its seat is at 0.</summary>
static class Settle
{
    /// <summary>Whoever sits in the middle, and puts an arm round somebody, hides neither.</summary>
    static readonly int[] _posts = [-258, 318];

    static readonly Shades _iron = Shades.Of(Tone.Hex("4A4A80"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var oak = Shades.Of(layer.Or(Tone.Hex("E0904C")));
        foreach (var x in _posts) c.Part($"{x - 11},-240! {x + 11},-240! {x + 11},260! {x - 11},260!", _iron, .4f);
        foreach (var (i, y) in new[] { -256, -200, -144 }.Index()) Rail(c, y, oak, i + 2);
        c.Fill(Geo.Round(new(-600, -94, 600, 10), 0), oak.Line);
        // the back throws its shadow on the seat
        foreach (var (i, (y, high)) in new[] { (-84, 19), (-61, 25), (-32, 34) }.Index())
            Board(c, y, high, i == 0 ? oak : oak with { Base = oak.Base.Mix(oak.Light, .6f) }, i + 6);
        c.Fill(Geo.Round(new(-600, 2, 600, 30), 0), oak.Shade);
    }

    /// <summary>Of the back, screwed to its posts.</summary>
    static void Rail(SKCanvas c, float y, Shades oak, int tree)
    {
        Board(c, y, 42, oak, tree);
        c.Fill(Geo.Round(new(-600, y + 35, 600, y + 42), 0), oak.Line.Fade(.1f), oak.Line.Fade(.55f));
        foreach (var x in _posts)
        {
            using var bolt = Geo.Disc(x, y + 21, 7.4f);
            c.Spot(x - 2, y + 25, 13, 11, oak.Line.Fade(.7f), .5f);
            c.Part(bolt, Shades.Brass, 1.8f, .6f);
            c.Trace($"{x - 4},{y + 24}! {x + 4},{y + 18}!", Shades.Brass.Line, 1.8f);
        }
    }

    static void Board(SKCanvas c, float y, float high, Shades oak, int tree)
    {
        using var board = Geo.Round(new(-600, y, 600, y + high), 3);
        c.Rim(board, oak.Line, 2.2f);
        c.Down(board, y, y + high, oak.Light, oak.Base, oak.Base);
        c.Wood(board, oak.Shade.Mix(oak.Line, .25f), tree);
        // years of sleeves have polished its edge
        c.Trace($"-600,{y + 2.4f}! 600,{y + 2.4f}!", Tone.Hex("FFE8C0").Fade(.85f), 3);
        c.Spot(-330, y + high * .4f, 120, high * .3f, Tone.White.Fade(.24f), .2f);
        c.Spot(380, y + high * .4f, 90, high * .3f, Tone.White.Fade(.2f), .2f);
    }
}
