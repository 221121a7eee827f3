using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What goes up to the clock tower, and what hangs there. Each is painted round the middle of its picture.</summary>
static class TowerThings
{
    /// <summary>The corners of the stone that hangs before the tower.</summary>
    public static readonly SKPoint[] Stone = [new(0, -176), new(62, -60), new(54, 92), new(0, 172), new(-58, 88), new(-66, -56)];

    /// <summary>The phone that was lost: white, with a chipped corner.</summary>
    public static void WhitePhone(SKCanvas c) => c.Move(0, 0, () =>
    {
        using var body = Geo.Svg("M-62 -190 H78 Q104 -190 104 -164 V164 Q104 190 78 190 H-78 Q-104 190 -104 164 V-146 L-88 -152 L-84 -176Z");
        using var screen = Geo.Round(new(-86, -138, 86, 152), 12);
        using var speaker = Geo.Round(new(-22, -166, 22, -158), 4);
        using var shine = Geo.Svg("M-86 60 L86 -100 V-40 L-86 120Z");
        c.Line(body, Tone.White, 16);
        c.Line(body, Tone.Dusk, 7);
        c.Fill(body, Tone.White, Tone.Mist);
        c.Fill(screen, Tone.Dusk, Tone.Ink);
        c.Inside(screen, () => c.Fill(shine, Tone.White.Fade(.1f)));
        c.Fill(speaker, Tone.Dusk);
    }, turn: -8);

    /// <summary>One of Yue's cards.</summary>
    /// <param name="words">none for the occasion that has no words</param>
    public static void Card(SKCanvas c, string words) => c.Move(0, 0, () =>
    {
        c.Sheet(new(-90, -166, 90, 166), 8, Tone.White, Tone.Paper);
        using var frame = Geo.Round(new(-76, -152, 76, 152), 4);
        c.Line(frame, Tone.Lilac, 3);
        c.Icon("moon", 0, -122, 34, Tone.Gold);
        for (var i = 0; i < words.Length; i++) c.Text(words[i..(i + 1)], 0, -58 + i * 52, TextStyle.Title.At(48), Tone.Ink, Align.Center);
    }, turn: 6);

    /// <summary>The decoration on the clock tower.</summary>
    public static void Crystal(SKCanvas c)
    {
        c.Glow(0, 0, 218, Tone.HoloCyan.Light().Fade(.9f));
        using var ring = Geo.Svg("M-170 24 A170 44 0 1 0 170 24 A170 44 0 1 0 -170 24Z");
        c.Line(ring, Tone.Gold.Light(), 10);
        c.Facets(Stone, Tone.HoloCyan, .46f, 4, 10);
        c.Sparkle(-44, -110, 40);
        c.Sparkle(58, 60, 22);
    }
}
