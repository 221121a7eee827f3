/*
 * Makes two families of comic pictures from tables: signs of feeling on 160-pixel squares, and
 * noise words on wide canvases. Products turns each row into a product that paints only when its
 * delegate is called. Feelings are painted around 0,0, which Products moves to the middle, and
 * most go through Sticker or Sign for a white rim; noises go through Lettering.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What is felt and heard, drawn as in a comic: signs beside a head, and words for noises.</summary>
static class Exclamations
{
    static readonly (string Name, Action<SKCanvas> Paint)[] Feelings =
    [
        ("Surprise", c => c.Move(0, 0, () => c.Burst("!", 0, 0, TextStyle.Title.At(124), Tone.Yellow), turn: 8)),
        ("Question", c => c.Move(0, 0, () => c.Burst("?", 0, 0, TextStyle.Title.At(116), Tone.Blue), turn: 8)),
        ("Anger", c => Sticker(c, "M-52 -14 Q-14 -14 -14 -52 L-32 -54 Q-30 -30 -54 -32Z M52 -14 Q14 -14 14 -52 L32 -54 Q30 -30 54 -32Z " +
            "M-52 14 Q-14 14 -14 52 L-32 54 Q-30 30 -54 32Z M52 14 Q14 14 14 52 L32 54 Q30 30 54 32Z", Tone.Red)),
        ("Sweat", c => Sticker(c, "M0 -56 C14 -26 36 -4 36 20 A36 36 0 0 1 -36 20 C-36 -4 -14 -26 0 -56Z", Tone.HoloCyan)),
        ("Note", c => Sign(c, "note", Tone.Mint)),
        ("Heart", c => Sign(c, "heart", Tone.Pink)),
        ("Sparkle", c => Sticker(c,
            "M-12 -56 Q-6 -16 30 -8 Q-6 0 -12 40 Q-18 0 -54 -8 Q-18 -16 -12 -56Z M36 12 Q39 33 58 36 Q39 39 36 60 Q33 39 14 36 Q33 33 36 12Z", Tone.Gold)),
        ("Silence", Silence),
    ];

    /// <summary>
    /// The first letter of the name sets the size: L gives 800 by 400 pixels, anything else 400 by
    /// 200.
    /// </summary>
    static readonly (string Name, string Word, SKColor Colour)[] Noises =
    [
        ("S_Crack", "ピシッ", Tone.HoloCyan), ("S_Run", "ダダダッ", Tone.Orange), ("S_Ring", "プルルル", Tone.Mint), ("S_Drop", "ことん", Tone.Lilac),
        ("S_Gulp", "ごくん", Tone.Gold), ("L_Horn", "ボーッ", Tone.Blue), ("L_Howl", "キーン", Tone.Pink), ("L_Blow", "ドゴォン！", Tone.Red),
        ("L_Break", "バキィン！", Tone.Blue), ("L_Wings", "バサァッ", Tone.HoloCyan), ("L_Hush", "しーん……", Tone.Lilac), ("S_Bell", "チリン", Tone.Gold),
    ];

    public static IEnumerable<Product> Products() =>
    [
        .. Feelings.Select(feeling => new Product($"{StoryArtMaker.Folder}Adv_Emo/{feeling.Name}.png", "",
            () => Picture.Cutout(160, 160, c => c.Move(80, 80, () => feeling.Paint(c))))),
        .. Noises.Select(noise => new Product($"{StoryArtMaker.Folder}Onomatope/Onomatope_{noise.Name}.png", "",
            () => Lettering(noise.Word, noise.Colour, noise.Name[0] == 'L' ? 2 : 1))),
    ];

    /// <summary>Each letter jumps by itself, and the first is the loudest.</summary>
    static byte[] Lettering(string word, SKColor colour, int times) => Picture.Cutout(400 * times, 200 * times, c => c.Move(200 * times, 100 * times, () =>
    {
        // Long words close up to stay within 330 units: four letters keep the full step of 80,
        // five get 66. Positions and sizes are in units of the small canvas, since the move around
        // them scales by times.
        var step = Math.Min(80, 330f / word.Length);
        // Runs backwards so that each letter lies over the one after it, and the big first one on
        // top.
        for (var i = word.Length - 1; i >= 0; i--)
        {
            // With five letters the size falls from 85.8 for the first to about 67 for the last.
            var (letter, size) = (word[i..(i + 1)], step * (1.3f - i * .07f));
            c.Move((i - (word.Length - 1) / 2f) * step, i % 2 * 14 - 7, () => c.Burst(letter, 0, 0, TextStyle.Title.At(size), colour), turn: i % 2 * 12 - 6);
        }
    }, times, -7));

    static void Sticker(SKCanvas c, string outline, SKColor colour)
    {
        using var shape = Geo.Svg(outline);
        // Widest first, as each layer covers the middle of the one before: the white shows 6 units
        // beyond the dark edge, and the fill hides that edge's inner half.
        c.Line(shape, Tone.White, 20);
        c.Line(shape, colour.Edge(), 8);
        c.Fill(shape, colour.Light(), colour);
    }

    static void Sign(SKCanvas c, string name, SKColor colour)
    {
        c.Icon(name, 0, 0, 124, Tone.White, Tone.White, 8);
        c.Icon(name, 0, 0, 124, colour, colour.Edge(), 3.4f);
    }

    static void Silence(SKCanvas c)
    {
        Sticker(c, "M-40 -42 H40 Q64 -42 64 -18 V4 Q64 28 40 28 H-14 L-44 52 L-38 28 Q-64 28 -64 4 V-18 Q-64 -42 -40 -42Z", Tone.Mist);
        for (var i = -1; i <= 1; i++)
        {
            // Height -7 is the middle of the bubble without its tail, which spans -42 to 28.
            using var dot = Geo.Disc(i * 32, -7, 9);
            c.Fill(dot, Tone.Dusk);
        }
    }
}
