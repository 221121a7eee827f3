using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Icons and panels: a hero on a plain ground, or where one finds them.</summary>
sealed class PortraitPainter(Studio studio, Backdrops backdrops)
{
    /// <summary>A hero alone, with a white rim.</summary>
    public byte[] Cutout(HeroLook hero, int width, int height, Framing framing) =>
        Picture.Cutout(width, height, c => studio.Show(c, hero.Id, framing, width, height, 3));

    /// <summary>The face on a coloured badge, round below as a chin is.</summary>
    public byte[] Badge(HeroLook hero, int size, Framing framing) => Picture.Cutout(size, size, c =>
    {
        using var shape = new SKRoundRect();
        var (edge, above, below) = (size * .06f, new SKPoint(size * .26f, size * .26f), new SKPoint(size * .42f, size * .42f));
        shape.SetRectRadii(new(edge, edge, size - edge, size - edge), [above, above, below, below]);
        using var outline = new SKPathBuilder();
        outline.AddRoundRect(shape);
        using var badge = outline.Detach();
        c.Line(badge, Tone.White, size * .10f);
        c.Line(badge, hero.Team.Deep().Edge(), size * .035f);
        Ground(c, badge, hero, size * .05f);
        c.Inside(badge, () => studio.Show(c, hero.Id, framing, size, size, size * .014f));
    });

    /// <summary>A crystal-cut plate in the hero's own colour with the team's sign at its corner.</summary>
    public byte[] Crest(HeroLook hero, int size, Framing framing) => Picture.Cutout(size, size, c =>
    {
        var (m, r) = (size / 2f, size * .44f);
        using var plate = Geo.Poly(size * .03f,
            new(m, m - r), new(m + r * .9f, m - r * .5f), new(m + r * .9f, m + r * .5f), new(m, m + r), new(m - r * .9f, m + r * .5f),
            new(m - r * .9f, m - r * .5f));
        c.Line(plate, Tone.White, size * .07f);
        c.Line(plate, hero.Accent.Edge(), size * .035f);
        c.Fill(plate, hero.Accent.Mix(Tone.White, .55f), hero.Accent);
        c.Dots(plate, new(m, m), new(m + r, m + r), Tone.White.Fade(.4f), size * .05f);
        c.Inside(plate, () => studio.Show(c, hero.Id, framing, size, size, size * .012f));
        var corner = new SKPoint(m + r * .74f, m + r * .66f);
        using var seal = Geo.Disc(corner.X, corner.Y, size * .125f);
        c.Line(seal, Tone.White, size * .05f);
        c.Fill(seal, hero.Team.Color(), hero.Team.Deep());
        c.Move(corner.X, corner.Y, () => Emblems.Draw(c, hero.Team, Tone.White), size * .125f / 66);
    });

    /// <summary>A panel in the team's colours, with its sign large behind the hero.</summary>
    public byte[] Panel(HeroLook hero, int width, int height, Framing framing) => Picture.Photo(width, height, c =>
    {
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        Ground(c, all, hero, 11);
        c.Move(width * .66f, height * .36f, () => Emblems.Draw(c, hero.Team, Tone.White.Fade(.3f)), MathF.Min(width, height) / 95f, -10);
        Stand(c, all, hero, framing, 4);
    });

    /// <summary>A panel with a place behind the hero.</summary>
    public byte[] Outing(HeroLook hero, int place, int width, int height, Framing framing) => Picture.Photo(width, height, c =>
    {
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        c.DrawImage(backdrops.Get(place, Hour.Day, width, height), 0, 0, SKSamplingOptions.Default);
        Stand(c, all, hero, framing, 0);
    });

    /// <summary>The hero before a panel's ground; towards its lower edge, where captions lie, both grow dark.</summary>
    void Stand(SKCanvas c, SKPath panel, HeroLook hero, Framing framing, float rim)
    {
        var (width, height, deep) = ((int)panel.Bounds.Width, (int)panel.Bounds.Height, hero.Team.Deep());
        studio.Show(c, hero.Id, framing, width, height, rim);
        c.Fill(panel, new SKPoint(0, height * .7f), new SKPoint(0, height), deep.Fade(0), deep.Mix(Tone.Night, .5f).Fade(.6f));
    }

    static void Ground(SKCanvas c, SKPath shape, HeroLook hero, float pitch)
    {
        var (b, color) = (shape.Bounds, hero.Team.Color());
        c.Fill(shape, new SKPoint(b.Left, b.Top), new SKPoint(b.Right, b.Bottom), color.Mix(Tone.White, .66f), color.Mix(Tone.White, .08f));
        c.Dots(shape, new(b.MidX, b.Top + b.Height * .3f), new(b.Right, b.Bottom), Tone.White.Fade(.35f), pitch);
    }
}
