/*
 * Makes two panels for each chapter, a wide and a tall one, from the same view, heroes and colour.
 * Chapters come from chapters.tsv, their looks from a second sheet joined by number. Both panels
 * are painted in the same order: view, heroes, then the slanting band at the foot, which has to
 * cover the heroes' lower parts.
 */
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
                // From here the wide panel is measured as 435 x 315, which this scale brings to
                // 760 x 550. The tall one below is measured in its own pixels.
                c.Scale(760f / 435);
                view.Fill(c, SKRect.Create(435, 315), 1.15f);
                guests.Pair(c, heroes, 183, 142, 110, Tone.Night);
                Foot(c, 435, 315, 74);
            });
            yield return Sign.Full(PelsoPathGetter.GetPanelStory01_02Path(FirstPart, number), 630, 790, source, c =>
            {
                view.Fill(c, SKRect.Create(630, 790), 1.02f);
                guests.Pair(c, heroes, 158, 344, 162, Tone.Night);
                Foot(c, 630, 790, 236);
            });

            // On the dark band the screen writes number and title.
            void Foot(SKCanvas c, float width, float bottom, float height)
            {
                // The band's upper edge falls by 18 from left to right: on the wide panel from 241
                // to 259. The coloured strip above it is 5 thick and repeats that slope, so both
                // need the same 18.
                var top = bottom - height;
                using var foot = Poly(0, P(0, top), P(width, top + 18), P(width, bottom), P(0, bottom));
                c.Fill(foot, Tone.Night.Fade(.92f));
                using var edge = Poly(0, P(0, top - 5), P(width, top + 13), P(width, top + 18), P(0, top));
                c.Fill(edge, color);
            }
        }
    }
}
