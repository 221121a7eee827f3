/*
 * Yields one 320 x 540 panel for each entry of Kinds. The place is painted first and cut to the
 * panel, then the hero, who may rise above it, then a veil, and last the icon and names. Two
 * outlines share the slanted sides: panel for what stays within, window for the hero.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The kinds of stories, in the order of their panels: a place, and a hero who looks out of the panel's upper edge.</summary>
static class StoryKindMaker
{
    const float Top = 62;

    /// <summary>
    /// The position sets the file's number, the first being 0001, so reordering entries swaps their
    /// pictures.
    /// </summary>
    static readonly (string Name, string Latin, string Icon, int Place, int Hero, float Face, SKColor Color)[] Kinds =
    [
        ("メイン", "MAIN", "book", 2, 2, 172, Tone.Pink), ("キャラ", "HERO", "heart", 4, 3, 138, Tone.Orange),
        ("クラス", "CLASS", "flag", 110, 6, 156, Tone.Mint), ("イベント", "EVENT", "star", 204, 11, 160, Tone.Hex("8C78E0")),
    ];

    public static IEnumerable<Product> Products(Atlas atlas, Guests guests) => Kinds.Select((kind, i) => Sign.Of(
        $"{PelsoPathGetter.PanelStoryBasePath}PanelStoryCategory/PanelStoryCategory_{i + 1:D4}.png", 320, 540,
        atlas.Picture(kind.Place).Source + guests.SourceOf([kind.Hero]), c =>
        {
            using var panel = Slant(Box(10, Top, 300, 464), 16);
            // The panel's sides go on above it.
            using var above = Poly(0, P(88, 90), P(309, 90), P(325, 0), P(104, 0));
            // Open at the top only, so the head can pass the upper edge while the sides still cut
            // the shoulders.
            using var window = panel.Op(above, SKPathOp.Union);
            using var veil = Poly(0, P(0, 230), P(320, 170), P(320, 540), P(0, 540));
            c.Sticker(panel, kind.Color, outline: 6);
            c.Inside(panel, () =>
            {
                c.Save();
                // Puts the middle of the place, scaled to .66 and corrected by its own shift, at
                // 160, half the picture's width. Without the Restore below, the tint would be
                // moved and scaled too.
                c.Translate(160 - Space.Width / 2 * .66f - atlas.Picture(kind.Place).Shift * .66f, Top - 10);
                c.Scale(.66f);
                atlas.Picture(kind.Place).Paint(c, Hour.Day);
                c.Restore();
                c.Fill(panel, P(0, Top), P(0, 400), kind.Color.Light().Fade(.3f), kind.Color.Light().Fade(.6f));
            });
            c.Inside(window, () => guests.Stand(c, kind.Hero, 176, kind.Face, 130));
            c.Inside(panel, () =>
            {
                // Comes after the hero, to fade the lower body into the colour on which the names
                // stand.
                c.Fill(veil, P(0, 214), P(0, 520), kind.Color.Fade(0), kind.Color.Fade(.78f), kind.Color.Mix(Tone.Night, .25f));
                c.Dots(veil, P(100, 290), P(340, 590), Tone.White.Fade(.25f), 10);
                c.Text(kind.Latin, 126, 484, new(Weight.Black, 30, 1), Tone.White.Fade(.85f), Align.Center);
            });
            c.Icon(kind.Icon, 150, 366, 76, Tone.White, kind.Color.Edge(), 6);
            c.Text(kind.Name, 137, 440, TextStyle.Title.At(54), Tone.White, Align.Center, kind.Color.Edge(), 13, 204);
        }));
}
