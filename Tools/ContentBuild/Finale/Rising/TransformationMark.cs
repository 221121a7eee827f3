using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The sign in which a hero's transformation begins.</summary>
static class TransformationMark
{
    public static byte[] Paint(HeroLook hero, Suit suit) => Picture.Cutout(512, 512, c =>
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
}
