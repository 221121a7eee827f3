/*
 * Yields one 800 x 400 page for each row of the news table. The view and the heroes are read from
 * the row before the product is made, and the lambda only paints them. It works from back to
 * front: view, heroes, a veil of colour, stripes, then the headline.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Pages of the news that open on the home screen.</summary>
static class NewsMaker
{
    const int Width = 800, Height = 400;

    public static IEnumerable<Product> Products(string root, Atlas atlas, Guests guests)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/news.tsv"));
        foreach (var row in table.Rows)
        {
            var (view, heroes) = (new View(row, atlas), guests.Read(row));
            var (lead, title, upper, lower) = (row["lead"], row["title"], row.Color("upper"), row.Color("lower"));
            yield return Sign.Full(PelsoPathGetter.GetCarousel02Path(row.Int("direction"), row.Int("page")), Width, Height,
                row.Whole(table) + view.Source + guests.SourceOf(heroes), c =>
            {
                view.Fill(c, SKRect.Create(Width, Height));
                guests.Group(c, heroes, Width / 2, 160, 140);
                using var all = Round(Box(0, 0, Width, Height), 0);
                // Clear at 245 and nearly solid at the lower edge, so the headline at 330 gets a
                // calm ground.
                c.Fill(all, P(0, 245), P(0, Height), upper.Fade(0), upper.Mix(Tone.Night, .5f).Fade(.92f));
                c.Stripes(all, Tone.White.Fade(.05f), 50, 80);
                Headline.Paint(c, Width / 2, 330, 740, 74, lead, title, lower);
            });
        }
    }
}
