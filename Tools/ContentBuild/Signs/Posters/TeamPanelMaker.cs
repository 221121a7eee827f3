/*
 * Makes two pictures for each team in teams.tsv: a wide panel that fills its frame, and a small
 * cut-out icon with the medal alone. The sequence is lazy, so the table is read when a caller
 * starts to enumerate, and painting waits until a product's action runs. The team's own line is
 * part of both products' inputs.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Panels of the teams in the story selection.</summary>
static class TeamPanelMaker
{
    public static IEnumerable<Product> Products(string root)
    {
        foreach (var team in Badge.Load(root, "teams.tsv").Values)
        {
            yield return Sign.Full(PelsoPathGetter.GetPanelStory03_02Path(team.Id), 1280, 400, team.Source, c =>
            {
                // The layout is drawn on 640 x 200 and doubled, so a medal placed at 112, 98 lands
                // at 224, 196.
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
