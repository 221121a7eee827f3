using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hero is shown on a picture.</summary>
/// <param name="View">units of the figure from one side of the picture to the other; a head is 230 wide</param>
/// <param name="X">where the face is, as a share of the width; y the same</param>
sealed record Framing(string Pose, string Face, float View, float X = .5f, float Y = .5f, int Costume = 1);

/// <summary>Icons, panels and profile pages: a hero on a plain ground or at home.</summary>
sealed class PortraitPainter(Studio studio)
{
    /// <summary>Where each team is at home: the number of a place.</summary>
    static readonly Dictionary<Team, (int Place, Hour Hour)> Homes = new()
    {
        [Team.Compass] = (203, Hour.Day), [Team.Pulse] = (204, Hour.Evening), [Team.Tuner] = (205, Hour.Day),
        [Team.Prism] = (202, Hour.Day), [Team.Lantern] = (206, Hour.Night), [Team.Guide] = (1, Hour.Day),
    };

    /// <summary>A hero alone, with a white rim.</summary>
    public byte[] Cutout(HeroLook hero, int width, int height, Framing framing) =>
        Picture.Cutout(width, height, c => Stand(c, hero, width, height, framing, 3));

    /// <summary>The face looks out over the upper edge of a coloured disc.</summary>
    public byte[] Badge(HeroLook hero, int size, Framing framing) => Picture.Cutout(size, size, c =>
    {
        var (middle, radius) = (new SKPoint(size * .5f, size * .53f), size * .43f);
        using var disc = Geo.Disc(middle.X, middle.Y, radius);
        c.Line(disc, Tone.White, size * .06f);
        c.Line(disc, hero.Team.Deep().Edge(), size * .02f);
        Ground(c, disc, hero, size * .05f);
        using var above = Geo.Round(Geo.Box(0, 0, size, middle.Y), 0);
        using var window = disc.Op(above, SKPathOp.Union);
        c.Inside(window, () => Stand(c, hero, size, size, framing, size * .014f));
    });

    /// <summary>A crystal-cut plate in the hero's own colour with the team's sign below.</summary>
    public byte[] Crest(HeroLook hero, int size, Framing framing) => Picture.Cutout(size, size, c =>
    {
        var (m, r) = (size / 2f, size * .44f);
        using var plate = Geo.Poly(size * .03f, new(m, m - r), new(m + r * .9f, m - r * .5f), new(m + r * .9f, m + r * .5f), new(m, m + r), new(m - r * .9f, m + r * .5f), new(m - r * .9f, m - r * .5f));
        c.Line(plate, Tone.White, size * .07f);
        c.Line(plate, hero.Accent.Edge(), size * .035f);
        c.Fill(plate, hero.Accent.Mix(Tone.White, .55f), hero.Accent);
        c.Dots(plate, new(m, m), new(m + r, m + r), Tone.White.Fade(.4f), size * .05f);
        c.Inside(plate, () => Stand(c, hero, size, size, framing, size * .012f));
        using var seal = Geo.Disc(m, m + r * .84f, size * .125f);
        c.Line(seal, Tone.White, size * .05f);
        c.Fill(seal, hero.Team.Color(), hero.Team.Deep());
        c.Move(m, m + r * .84f, () => Emblems.Draw(c, hero.Team, Tone.White), size * .125f / 66);
    });

    /// <summary>A panel in the team's colours, with its sign large behind the hero.</summary>
    public byte[] Panel(HeroLook hero, int width, int height, Framing framing) => Picture.Photo(width, height, c =>
    {
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        Ground(c, all, hero, 11);
        c.Move(width * .66f, height * .36f, () => Emblems.Draw(c, hero.Team, Tone.White.Fade(.3f)), MathF.Min(width, height) / 95f, -10);
        Stand(c, hero, width, height, framing, 4);
        c.Fill(all, new SKPoint(0, height * .7f), new SKPoint(0, height), hero.Team.Deep().Fade(0), hero.Team.Deep().Mix(Tone.Night, .5f).Fade(.6f));
    });

    /// <summary>The hero before the team's street; the other half of the picture is calm, for words.</summary>
    public byte[] Page(HeroLook hero, int width, int height, Framing framing) => Picture.Photo(width, height, c =>
    {
        var (number, hour) = Homes[hero.Team];
        c.DrawImage(studio.Backdrop(number, hour, width, height), 0, 0, SKSamplingOptions.Default);
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        var (near, far) = framing.X < .5f ? (0, width) : (width, 0);
        c.Fill(all, new SKPoint(near, 0), new SKPoint(far, height * .3f), hero.Accent.Mix(Tone.White, .6f).Fade(.2f), hero.Team.Deep().Mix(Tone.Night, .45f).Fade(.62f), Tone.Night.Fade(.82f));
        c.Dots(all, new(width * .5f, 0), new(width, height), Tone.White.Fade(.07f), 16);
        c.Drift(Drift.Lights, width, height, hero.Accent, hero.Id, 0);
        Stand(c, hero, width, height, framing, 4);
    });

    static void Ground(SKCanvas c, SKPath shape, HeroLook hero, float pitch)
    {
        var (b, color) = (shape.Bounds, hero.Team.Color());
        c.Fill(shape, new SKPoint(b.Left, b.Top), new SKPoint(b.Right, b.Bottom), color.Mix(Tone.White, .66f), color.Mix(Tone.White, .08f));
        c.Dots(shape, new(b.MidX, b.Top + b.Height * .3f), new(b.Right, b.Bottom), Tone.White.Fade(.35f), pitch);
    }

    void Stand(SKCanvas c, HeroLook hero, int width, int height, Framing framing, float rim)
    {
        using var player = studio.Pose(hero.Id, framing.Costume, framing.Pose, framing.Face);
        using var figure = Studio.Shoot(player, width, height, new(width * framing.X, height * framing.Y), width / framing.View);
        using var wide = SKImageFilter.CreateDilate(rim, rim);
        using var flat = SKColorFilter.CreateBlendMode(Tone.White, SKBlendMode.SrcIn);
        using var border = SKImageFilter.CreateColorFilter(flat, wide);
        using var paint = new SKPaint { ImageFilter = border };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, paint);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }
}
