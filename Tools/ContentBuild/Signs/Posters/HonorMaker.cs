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
            if (!Kit.HasSign(icon)) throw row.Wrong($"'{icon}' in column 'icon' is no sign");
            yield return Sign.Of(PelsoPathGetter.GetLogoHonorPath((int)category, honor.Int("id")), 400, 84, text + category + looks.Source(row), c =>
            {
                using var plate = Slant(Box(10, 10, 380, 60), 8);
                c.Shadow(plate, 3, 3);
                c.Line(plate, Tone.White, 12);
                if (fromEvent) c.Line(plate, P(0, 0), P(400, 80), Tone.Gold, Tone.HoloPink, 7);
                else c.Line(plate, color.Edge(), 5);
                c.Fill(plate, P(0, 0), P(400, 0), color, color.Mix(Tone.Night, .55f));
                c.Inside(plate, () =>
                {
                    using var edge = Round(Box(0, 10, 400, 6), 0);
                    c.Fill(edge, Tone.White.Fade(.7f));
                    using var gleam = Poly(0, P(306, 0), P(346, 0), P(318, 80), P(278, 80));
                    c.Fill(gleam, Tone.White.Fade(.22f));
                });
                c.Icon(icon, 48, 40, 36, Tone.White, color.Edge(), 9);
                c.Text(text, 216, 39, TextStyle.Heading.At(32), Tone.White, Align.Center, color.Edge(), 7, 284);
            });
        }
    }
}
