/*
 * Yields a 400 x 84 plate for each row of the honors table. The row gives the name, category and
 * id, while icon and colour come from a second table looked up by that id. As an iterator it reads
 * and checks a row only when the caller asks for the next product.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Honors: door plates with the post that one holds.</summary>
static class HonorMaker
{
    public static IEnumerable<Product> Products(string root)
    {
        var looks = new LookSheet(root, "World/signs/honors.tsv", "id");
        foreach (var honor in TextTable.Load(Path.Combine(root, "World/honors.tsv")).Rows)
        {
            var (row, text, category) = (looks.Of(honor, "id"), honor["name"], honor.Enum<CHonorCategory>("category"));
            var (icon, color, fromEvent) = (row["icon"], row.Color("colour"), category == CHonorCategory.Event);
            // Checked before the product is yielded, so a wrong icon stops the run at its row.
            if (!Kit.HasSign(icon)) throw row.Wrong($"'{icon}' in column 'icon' is no sign");
            yield return Sign.Of(PelsoPathGetter.GetLogoHonorPath((int)category, honor.Int("id")), 400, 84, text + category + looks.Source(row), c =>
            {
                // Read at half its size: nothing stands round the letters.
                using var plate = Round(Box(4, 4, 392, 76), 12);
                c.Fill(plate, color.Mix(Tone.Night, .6f));
                c.Inside(plate, () =>
                {
                    using var end = Round(Box(4, 4, 74, 76), 0);
                    if (fromEvent) c.Fill(end, Tone.Gold, Tone.HoloPink);
                    else c.Fill(end, color.Mix(Tone.Night, .12f));
                });
                c.Icon(icon, 41, 42, 46, Tone.White);
                // A width of 300 about 236 spans 86 to 386, clear of the coloured end, which stops
                // at 78.
                c.Text(text, 236, 41, TextStyle.Label.At(text.Length > 5 ? 49 : 58), Tone.White, Align.Center, max: 300);
            });
        }
    }
}
