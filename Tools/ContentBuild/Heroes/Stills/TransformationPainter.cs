/*
 * Paints three separate pictures for a transformation and returns their bytes. Mark and Eye build
 * theirs from fixed shapes in the colours of suit and hero. Shadow has the Studio pose the hero,
 * shoots the figure and reduces it to a silhouette.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Pieces of a transformation: the hero's mark, an eye that lights up, and the shadow of what the hero is about to be.</summary>
sealed class TransformationPainter(Studio studio)
{
    public static readonly Framing Rising = new("raise", "closed", 1190, Costume: Suit.Number);

    public static byte[] Mark(HeroLook hero, Suit suit) => Picture.Cutout(512, 512, c =>
    {
        var colour = suit.Stone.Color();
        c.Glow(256, 256, 250, suit.Glow.Fade(.5f));
        for (var i = 0; i < 8; i++)
            c.Move(256, 256, () => c.Facets([new(0, -232 + i % 2 * 34), new(20, -168), new(0, -128), new(-20, -168)], colour, .4f, 3), turn: i * 45);
        using var disc = Geo.Disc(256, 256, 118);
        c.Line(disc, Tone.White, 26);
        c.Line(disc, suit.Colour.Edge(), 10);
        c.Fill(disc, suit.Colour.Mix(Tone.White, .3f), suit.Colour);
        c.Dots(disc, new(220, 200), new(370, 370), Tone.White.Fade(.3f), 15);
        c.Move(256, 256, () => Emblems.Draw(c, hero.Team, Tone.White), 1.72f);
    });

    public static byte[] Eye(HeroLook hero, Suit suit) => Picture.Cutout(256, 128, c =>
    {
        var (dark, glow) = (hero.Eyes.Mid, suit.Glow.Mix(Tone.White, .4f));
        using var lid = Curve.Closed($"14,70! 70,34 150,24 244,52! 190,92 110,102 50,92");
        c.Spot(130, 64, 128, 62, hero.Eyes.Mid.Fade(.55f), .2f);
        c.Fill(lid, dark.Mix(Tone.Ink, .3f), dark);
        c.Inside(lid, () =>
        {
            c.Spot(134, 64, 46, 44, glow, .55f);
            c.Spot(134, 62, 17, 24, dark.Mix(Tone.Ink, .6f), .7f);
            c.Spot(116, 48, 10, 10, Tone.White, .7f);
        });
        // Drawn after the clip has ended, so the streak runs past the lid over the whole width, 0
        // to 256.
        using var flash = Curve.Poly(0, 66, 128, 60, 256, 48, 128, 68);
        c.Fill(flash, Tone.White.Fade(.85f));
    });

    /// <summary>A dark outline with a rim of the hero's light.</summary>
    public byte[] Shadow(HeroLook hero, Suit suit) => Picture.Cutout(1024, 650, c =>
    {
        using var player = studio.Pose(hero.Id, Rising.Costume, Rising.Pose, Rising.Face, .9f);
        // At .84 pixels per unit, Density / scale - .3 is about 1.6, so the figure is drawn twice
        // as large and then scaled down.
        using var figure = Studio.Shoot(player, 1024, 650, new(400, 240), .84f, -4);
        // The glowing silhouette must come first: the ink one has no rim and leaves just an edge
        // of 5 showing.
        c.Silhouette(figure, suit.Glow, 5);
        c.Silhouette(figure, Tone.Ink, 0);
    });
}
