using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Wide pictures of heroes where they are at home.</summary>
sealed class PagePainter(Studio studio, Backdrops backdrops)
{
    /// <summary>Where each team is at home: the number of a place.</summary>
    static readonly Dictionary<Team, (int Place, Hour Hour)> Homes = new()
    {
        [Team.Compass] = (203, Hour.Day), [Team.Pulse] = (204, Hour.Evening), [Team.Tuner] = (205, Hour.Day),
        [Team.Prism] = (202, Hour.Day), [Team.Lantern] = (206, Hour.Night), [Team.Guide] = (1, Hour.Day),
    };

    public static int HomeOf(HeroLook hero) => Homes[hero.Team].Place;

    /// <summary>The hero before the team's street; the other half of the picture is calm, for words.</summary>
    public byte[] Paint(HeroLook hero, int width, int height, Framing framing) => Picture.Photo(width, height, c =>
    {
        var (number, hour) = Homes[hero.Team];
        c.DrawImage(backdrops.Get(number, hour, width, height), 0, 0, SKSamplingOptions.Default);
        using var all = Geo.Round(Geo.Box(0, 0, width, height), 0);
        var (near, far) = framing.X < .5f ? (0, width) : (width, 0);
        var deep = hero.Team.Deep().Mix(Tone.Dusk, .55f);
        c.Wash(SKBlendMode.Multiply, new SKPoint(near, 0), new SKPoint(far, height * .3f), Tone.White, deep.Mix(Tone.White, .5f), deep.Mix(Tone.White, .2f));
        c.Wash(SKBlendMode.SrcOver, new SKPoint(near, 0), new SKPoint(far, height * .3f), deep.Fade(0), deep.Fade(.35f), Tone.Night.Fade(.66f));
        c.Dots(all, new(width * .5f, 0), new(width, height), Tone.White.Fade(.07f), 16);
        c.Drift(Drift.Lights, width, height, hero.Accent, hero.Id);
        studio.Show(c, hero.Id, framing, width, height, 4);
    });
}
