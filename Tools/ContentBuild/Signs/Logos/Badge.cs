/*
 * Holds one row of a badge sheet and draws its emblem, alone or on a medal. Load reads a sheet
 * under World/signs and keys the badges by id; an id that occurs twice makes ToDictionary throw.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Logos;

/// <summary>A team or a district: a name, its colours and its emblem.</summary>
sealed class Badge(TextRow row, TextTable table)
{
    public int Id { get; } = row.Int("id");
    public string Name { get; } = row["name"];
    public string Latin { get; } = row["latin"];
    public SKColor Color { get; } = row.Color("colour");
    public SKColor Deep { get; } = row.Color("deep");
    public string Source { get; } = row.Whole(table);

    readonly Action<SKCanvas, SKColor> _emblem = row.Pick("emblem", Emblems.All);

    public static Dictionary<int, Badge> Load(string root, string sheet)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs", sheet));
        return table.Rows.Select(r => new Badge(r, table)).ToDictionary(b => b.Id);
    }

    /// <summary>
    /// Emblems are drawn to a radius of 50, so r = 25 scales them by .5.
    /// </summary>
    public void Emblem(SKCanvas c, float x, float y, float r) => c.Move(x, y, () => _emblem(c, Deep.Edge()), r / 50);

    /// <summary>The emblem on a coloured disc with a white rim.</summary>
    public void Medal(SKCanvas c, float x, float y, float r) => c.Move(x, y, () =>
    {
        using var disc = Disc(0, 0, 50);
        c.Shadow(disc, 4, 4);
        // White goes under the dark line and the fill covers their inner halves. The rim thus
        // reaches 8.5 beyond the 50 of the disc: leave room for about 1.17 times r.
        c.Line(disc, Tone.White, 17);
        c.Line(disc, Deep.Edge(), 6);
        c.Fill(disc, P(-30, -50), P(30, 50), Color.Light(), Color, Deep);
        c.Inside(disc, () =>
        {
            using var shade = Poly(0, P(-60, 34), P(60, 2), P(60, 60), P(-60, 60));
            c.Fill(shade, Deep.Fade(.5f));
        });
        c.Dots(disc, P(-20, -40), P(60, 60), Tone.White.Fade(.2f), 8);
        // The scales multiply: for r = 25 the emblem's radius ends up as 34 times .5, which is 17.
        Emblem(c, 0, 0, 34);
    }, r / 50);
}
