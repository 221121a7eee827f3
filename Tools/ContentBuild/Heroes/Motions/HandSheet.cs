/*
 * Draws each value of HandShape with one hero's skin and accent colours into a grid of labelled
 * cells, row by row, and writes that as one picture.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Every shape of a hand, large, to be looked at.</summary>
static class HandSheet
{
    const int Cell = 330, Across = 6;

    public static void Save(string root, string file, int hero = 1)
    {
        var look = new LookBook(root).Hero(hero);
        var hands = new Hands(look, Shades.Skin(look.Skin), Shades.Of(look.Accent), true);
        var shapes = Enum.GetValues<HandShape>();
        // Rounds the rows up, so that a last row that is not full still gets its height: 7 shapes
        // give (7 + 5) / 6 = 2 rows.
        using var sheet = Picture.Draw(Cell * Across, Cell * ((shapes.Length + Across - 1) / Across), c =>
        {
            c.Clear(Tone.Hex("DDE3F0"));
            for (var i = 0; i < shapes.Length; i++)
            {
                c.Text(shapes[i].ToString(), i % Across * Cell + 8, i / Across * Cell + 16, TextStyle.Note, Tone.Ink);
                c.Move(i % Across * Cell + Cell / 2f, i / Across * Cell + 60, () =>
                {
                    // The bar comes before the hand, so that the fingers lie over what they hold.
                    if (shapes[i] is HandShape.Carry or HandShape.Haft) c.Part($"-60,38! 60,38! 60,54! -60,54!", Shades.Of(Tone.Bronze));
                    hands.Draw(c, shapes[i]);
                }, 2.5f);
            }
        });
        ContactSheet.Write(sheet, file);
    }
}
