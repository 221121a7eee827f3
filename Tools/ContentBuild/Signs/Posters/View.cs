using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>A place at an hour, as a row of a sheet names them, to be used as the ground of a picture.</summary>
sealed class View(TextRow row, Atlas atlas)
{
    static readonly Dictionary<string, Hour> Hours = Enum.GetValues<Hour>().ToDictionary(h => h.ToString().ToLowerInvariant());

    readonly Place _place = atlas.Places.FirstOrDefault(p => p.Picture == row.Int("place"))
        ?? throw row.Wrong($"'{row["place"]}' in column 'place' is the picture of no place in places.tsv");
    readonly Hour _hour = row.Pick("hour", Hours);

    public string Source => _place.Source;

    /// <summary>Fills a rectangle with the part of the place round its motif.</summary>
    /// <param name="zoom">1 shows as much as fits, 2 half as much</param>
    public void Fill(SKCanvas c, SKRect r, float zoom = 1)
    {
        const float middle = 300;
        var scale = MathF.Max(r.Width / Space.Width, r.Height / Space.Height) * zoom;
        var (halfWidth, halfHeight) = (r.Width / 2 / scale, r.Height / 2 / scale);
        var x = Math.Clamp(Space.Width / 2 + _place.Shift, halfWidth, Space.Width - halfWidth);
        var y = Math.Clamp(middle, halfHeight, Space.Height - halfHeight);
        c.Save();
        c.ClipRect(r);
        c.Translate(r.MidX, r.MidY);
        c.Scale(scale);
        c.Translate(-x, -y);
        _place.Paint(c, _hour);
        c.Restore();
    }
}
