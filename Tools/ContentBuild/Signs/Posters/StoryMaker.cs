/*
 * Makes the pictures of the story selection. Products joins two sequences: a tall panel for each
 * row of Kinds, with the row's place as background, and a wide panel and small icon for each team
 * in teams.tsv. Each product holds a paint action that draws later, so building the list touches
 * no canvas. In each painting the ground comes first and the lettering and icons last, because
 * later strokes cover earlier ones.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Panels of the story selection: kinds of stories and teams.</summary>
static class StoryMaker
{
    /// <summary>Kinds of stories in the order of their panels, with the place that shows each.</summary>
    static readonly (string Name, string Latin, string Icon, int Place, SKColor Color)[] Kinds =
    [
        ("メイン", "MAIN", "book", 2, Tone.Pink), ("キャラ", "HERO", "heart", 4, Tone.Orange),
        ("クラス", "CLASS", "flag", 119, Tone.Mint), ("イベント", "EVENT", "star", 204, Tone.Hex("8C78E0")),
    ];

    public static IEnumerable<Product> Products(string root, Atlas atlas) => [.. Categories(atlas), .. Teams(root)];

    /// <summary>
    /// The file number is the row's index plus one in four digits, so the first row becomes
    /// PanelStoryCategory_0001.png. Moving a row in Kinds gives its picture another file name.
    /// </summary>
    static IEnumerable<Product> Categories(Atlas atlas) => Kinds.Select((kind, i) =>
        Sign.Of($"{PelsoPathGetter.PanelStoryBasePath}PanelStoryCategory/PanelStoryCategory_{i + 1:D4}.png", 320, 480, atlas.Picture(kind.Place).Source, c =>
        {
            using var panel = Slant(Box(10, 10, 300, 452), 16);
            c.Sticker(panel, kind.Color, outline: 6);
            c.Inside(panel, () =>
            {
                c.Save();
                // Puts the place's motif at the panel's middle: its x of Space.Width / 2 + Shift,
                // scaled by .66, lands on 160. The move comes before the scale because it's
                // counted in panel units.
                c.Translate(160 - Space.Width / 2 * .66f - atlas.Picture(kind.Place).Shift * .66f, 0);
                c.Scale(.66f);
                atlas.Picture(kind.Place).Paint(c, Hour.Day);
                c.Restore();
                // The veil's upper edge rises from 250 at the left to 190 at the right, and the
                // lettering painted later stands on it.
                using var veil = Poly(0, P(0, 250), P(320, 190), P(320, 480), P(0, 480));
                c.Fill(veil, P(0, 200), P(0, 460), kind.Color.Fade(.72f), kind.Color.Mix(Tone.Night, .25f));
                c.Dots(veil, P(100, 200), P(340, 520), Tone.White.Fade(.25f), 10);
                c.Text(kind.Latin, 226, 430, new(Weight.Black, 50, 1, .9f), Tone.White.Fade(.3f), Align.Right, max: 190);
            });
            c.Icon(kind.Icon, 152, 282, 96, Tone.White, kind.Color.Edge(), 6);
            c.Text(kind.Name, 137, 374, TextStyle.Title.At(54), Tone.White, Align.Center, kind.Color.Edge(), 13, 204);
        }));

    static IEnumerable<Product> Teams(string root)
    {
        foreach (var team in Badge.Load(root, "teams.tsv").Values)
        {
            yield return Sign.Full(PelsoPathGetter.GetPanelStory03_02Path(team.Id), 1280, 400, team.Source, c =>
            {
                // Everything below is laid out for 640 x 200 and doubled to fill the 1280 x 400
                // frame.
                c.Scale(2);
                var r = SKRect.Create(640, 200);
                using var all = Round(r, 0);
                c.Fill(all, P(0, 0), P(640, 200), team.Color.Light(), team.Color, team.Deep);
                c.Stripes(all, Tone.White.Fade(.12f), 30, 50);
                c.Dots(all, P(200, 0), P(700, 260), Tone.White.Fade(.25f), 11);
                c.Text(team.Latin, 622, 150, new(Weight.Black, 92, 1, .9f), Tone.White.Fade(.24f), Align.Right, max: 430);
                team.Medal(c, 112, 98, 76);
                c.Text(team.Name, 214, 100, TextStyle.Title.At(66), Tone.White, Align.Left, team.Deep.Edge(), 16, 400);
            });
            yield return Sign.Of(PelsoPathGetter.GetClassIconTorixPhonePath(team.Id), 160, 160, team.Source, c => team.Medal(c, 80, 78, 64));
        }
    }
}
