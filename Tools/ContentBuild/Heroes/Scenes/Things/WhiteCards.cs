using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cards with another greeting on each, so that one need not say it. The wind takes them over the town.</summary>
static class WhiteCards
{
    static readonly SKColor _edge = Tone.Hex("8A80C0"), _ink = Tone.Hex("4A3C80");

    public static void Fly(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(41);
        for (var i = 0; i < 11; i++)
        {
            var (t, far) = (dice.NextSingle(), dice.NextSingle());
            var (x, y) = (-330 + t * 700, 120 - t * 210 - MathF.Sin(t * 5) * 50 + dice.Next(-70, 70));
            // each is seen from another side, and bends in the wind
            var (wide, bend, turn) = (9 + dice.Next(11), dice.Next(-7, 8), dice.Next(180));
            // white hair would be lost before them
            if (x < 60) c.Move(x, y, () => Card(c, wide, bend), .3f + far * .85f, turn);
        }
    }

    /// <summary>They leave an open hand at 0, the last of them nearest to us.</summary>
    public static void LetGo(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, size, turn) in new[] { (53, -190, .4f, 62), (5, -182, .46f, -38), (32, -150, .54f, 20), (-12, -136, .62f, 74) })
            c.Move(x, y, () => Card(c, 17, 6), size, turn);
        foreach (var (x, y, size, turn, words) in new (float, float, float, float, string[])[]
            { (10, -106, .76f, -24, ["楽しい", "折"]), (-46, -82, .94f, 22, ["お元気", "そうで"]), (-2, -34, 1.08f, -12, ["よい", "お天気で"]) })
            c.Move(x, y, () => Card(c, 20, 5, words), size, turn);
    }

    /// <summary>One that the wind has brought back into the house, close before us.</summary>
    public static void Return(SKCanvas c) => c.Move(606, 703, () => Card(c, 20, 6, "お先に", "どうぞ"), 1.9f, 13);

    /// <param name="words">that are near enough to be read, column for column</param>
    static void Card(SKCanvas c, float wide, float bend, params string[] words)
    {
        var isNear = words.Length > 0;
        using var sheet = Curve.Closed($"{-wide},-29! {bend},-27 {wide},-30! {wide + bend},0 {wide},29! {bend},32 {-wide},30! {-wide + bend},0");
        if (isNear) c.Throw(sheet, -3, 5, Tone.Hex("B8B4E4"), 3);
        c.Line(sheet, _edge, 1.6f);
        // the sun shines through them
        c.Fill(sheet, new SKPoint(wide, -24), new SKPoint(-wide, 24), Tone.White, Tone.Hex("FFFBE8"), Tone.Hex("FFE9D0"), Tone.Hex("DCCBEE"));
        if (!isNear)
        {
            foreach (var (line, share) in new[] { (-12, .5f), (0, .7f), (8, .4f) })
                c.Trace($"{-wide * .6f + bend * .6f},{line}! {-wide * .6f + wide * 1.2f * share + bend * .6f},{line}!", Tone.Dusk.Fade(.45f), 2);
            return;
        }
        c.Stroke($"{wide - 2},-26 {wide + bend - 2.4f},0 {wide - 2},26", 3, Tone.White, .5f, .3f);
        // from top to bottom, and from right to left
        foreach (var (column, line) in words.Index())
            for (var i = 0; i < line.Length; i++)
                c.Text(line[i..(i + 1)], 9 - column * 15 + bend * .7f, -19.5f + i * 13.2f, TextStyle.Title.At(12.6f), _ink, Align.Center);
    }
}
