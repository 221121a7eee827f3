/*
 * Makes one banner for each row of banners.tsv, which names its items, an optional hero, the words
 * and two colours. Each is painted in layers: the ground with its rays, the hero, the items, and
 * last the shade and words from Banner, which must stay readable over the rest.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Items;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Banners that belong to no gacha and no event: missions, the monthly pass, exchange counters.</summary>
static class BannerMaker
{
    public static IEnumerable<Product> Products(string root, Guests guests, ItemBook items)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/banners.tsv"));
        foreach (var row in table.Rows)
        {
            // Hero 0 means none: nobody is painted, nothing is added to the source, and the items
            // get more room.
            var (things, hero) = (items.Read(row, "things"), guests.ReadOne(row, "hero"));
            var (lead, title, upper, lower) = (row["lead"], row["title"], row.Color("upper"), row.Color("lower"));
            var path = $"{PelsoPathGetter.BannerBasePath}Banner{row.Int("folder"):D2}/{row["file"]}.png";
            yield return Sign.Full(path, Banner.Width, Banner.Height, row.Whole(table) + (hero == 0 ? "" : guests.SourceOf([hero])), c =>
            {
                Ground(c, upper, lower);
                if (hero != 0) guests.Stand(c, hero, 566, 96, 112, true);
                for (var i = 0; i < things.Length; i++)
                {
                    // Between the words and a hero there is less room.
                    var size = (i == things.Length - 1 ? 112f : 92) * (hero != 0 ? .86f : 1);
                    var x = hero != 0 ? 430 + i * 40 : 440 + i * 92;
                    var thing = things[i];
                    // Items overlap from left to right, the last being largest and lowest, each
                    // earlier one 20 higher. Two without a hero have their middles at 440, 106 and
                    // 532, 126, with sizes 92 and 112.
                    c.Move(x - size / 2, 126 - size / 2 + (things.Length - 1 - i) * -20, () => Cutout.Paint(c, size, thing));
                }
                Banner.Words(c, lead, title, upper, lower);
            });
        }
    }

    static void Ground(SKCanvas c, SKColor upper, SKColor lower)
    {
        using var all = Round(Box(0, 0, Banner.Width, Banner.Height), 0);
        c.Fill(all, P(0, 0), P(Banner.Width, Banner.Height), upper, lower);
        // Sixteen rays, 22.5 apart, close the circle. Each starts 20 from the centre, is almost 9
        // degrees wide and has faded out at 520.
        for (var i = 0; i < 16; i++)
            c.Move(500, 110, () =>
            {
                using var ray = Poly(0, P(20, 0), P(700, -54), P(700, 54));
                c.Fill(ray, P(20, 0), P(520, 0), Tone.White.Fade(.36f), Tone.White.Fade(0));
            }, turn: i * 22.5f + 5);
        c.Glow(500, 110, 170, Tone.White.Fade(.7f));
        c.Dots(all, P(300, 0), P(700, 260), Tone.White.Fade(.26f), 11);
    }
}
