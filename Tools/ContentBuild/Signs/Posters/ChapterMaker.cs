using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Panels of the main story's chapters: a place, and who matters there.</summary>
static class ChapterMaker
{
    const int FirstPart = 1;

    public static IEnumerable<Product> Products(string root, Atlas atlas, Guests guests)
    {
        var looks = new LookSheet(root, "World/signs/chapters.tsv", "number");
        foreach (var chapter in TextTable.Load(Path.Combine(root, "World/chapters.tsv")).Rows)
        {
            var (row, number) = (looks.Of(chapter, "number"), chapter.Int("number"));
            var (view, color, heroes) = (new View(row, atlas), row.Color("colour"), guests.Read(row));
            var source = looks.Source(row) + view.Source + guests.SourceOf(heroes);
            yield return Sign.Full(PelsoPathGetter.GetPanelStory01_01Path(FirstPart, number), 760, 550, source, c =>
            {
                c.Scale(760f / 435);
                Panel(c, SKRect.Create(435, 315));
            });
            yield return Sign.Full(PelsoPathGetter.GetPanelStory01_02Path(FirstPart, number), 640, 360, source, c => Panel(c, SKRect.Create(640, 360)));

            // On the dark band the screen writes number and title.
            void Panel(SKCanvas c, SKRect r)
            {
                view.Fill(c, r, 1.15f);
                guests.Pair(c, heroes, r.Width * .42f, r.Height * .45f, r.Height * .35f);
                using var foot = Poly(0, P(0, r.Height - 74), P(r.Width, r.Height - 56), P(r.Width, r.Height), P(0, r.Height));
                c.Fill(foot, Tone.Night.Fade(.92f));
                using var edge = Poly(0, P(0, r.Height - 79), P(r.Width, r.Height - 61), P(r.Width, r.Height - 56), P(0, r.Height - 74));
                c.Fill(edge, color);
            }
        }
    }
}
