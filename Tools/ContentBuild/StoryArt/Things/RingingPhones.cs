/*
 * Lists eleven pictures for each suit in the look book: the phone, eight lights and two icons.
 * Products finds the hero of a suit, Of yields the pictures in turn, and its local function Part
 * gives each a path and a function that paints it. The painters count from the middle of the
 * picture, because Part moves the origin there before it calls them.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What a hero transforms with: the phone that rings, eight lights round it, and two marks on its screen.</summary>
static class RingingPhones
{
    const int Lights = 8;

    public static IEnumerable<Product> Products(LookBook book) => book.Suits.SelectMany(suit => Of(book.Hero(suit.Hero), suit));

    static IEnumerable<Product> Of(HeroLook hero, Suit suit)
    {
        yield return Part("", 220, 380, c => Phone(c, suit));
        // Numbered from 1, as in _Light01; even ones take the glow, odd ones the colour of the
        // stone.
        foreach (var light in Enumerable.Range(1, Lights))
            yield return Part($"_Light{light:D2}", 64, 96, c =>
                c.Facets([new(0, -38), new(20, 6), new(0, 36), new(-20, 6)], light % 2 == 0 ? suit.Glow : suit.Stone.Color(), .4f, 2, 5));
        yield return Part("_IconTorix01", 150, 150, c =>
        {
            using var disc = Geo.Disc(0, 0, 64);
            c.Line(disc, Tone.White, 12);
            c.Fill(disc, suit.Colour.Light(), suit.Colour);
            c.Move(0, 0, () => Emblems.Draw(c, hero.Team, Tone.White), .94f);
        });
        yield return Part("_IconTorix02", 150, 150, c => c.Gem(suit.Stone, 0, 0, 56));

        // An id of 7 becomes 0007 in both folder and name. For 220 by 380 the origin goes to 110,
        // 190.
        Product Part(string ending, int width, int height, Action<SKCanvas> paint) =>
            new($"{StoryArtMaker.Folder}Adv_Eff/Adv_Eff_QuarvelBelt/{hero.Id:D4}/Adv_Eff_QuarvelBelt_{hero.Id:D4}{ending}.png", hero.Source + suit,
                () => Picture.Cutout(width, height, c => c.Move(width / 2f, height / 2f, () => paint(c))));
    }

    static void Phone(SKCanvas c, Suit suit)
    {
        using var body = Geo.Cut(new(-96, -176, 96, 176), 30, 20);
        using var screen = Geo.Cut(new(-82, -150, 82, 160), 20, 12);
        using var button = Geo.Disc(0, 104, 32);
        using var speaker = Geo.Round(new(-24, -167, 24, -160), 4);
        // The wider line comes first, or it would cover the coloured one. The body ends 14 short
        // of the picture on all sides, which leaves room for both.
        c.Line(body, Tone.White, 18);
        c.Line(body, suit.Colour.Edge(), 7);
        c.Fill(body, suit.Colour.Light(), suit.Colour, suit.Colour.Shade());
        c.Fill(screen, Tone.Dusk, Tone.Ink);
        c.Dots(screen, new(0, -40), new(80, 160), suit.Glow.Fade(.3f), 11);
        c.Fill(speaker, suit.Colour.Edge());
        c.Line(button, Tone.White, 6);
        c.Fill(button, Tone.Mint.Light(), Tone.Mint);
        c.Icon("phone", 0, 104, 40, Tone.White);
    }
}
