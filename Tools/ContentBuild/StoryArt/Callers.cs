/*
 * Turns each caller into a 160-pixel square picture of a round badge, as a product whose painting
 * waits in a delegate. Badge lays the ground and moves the origin to its centre, so every painter
 * it is handed draws around 0,0 and stays inside the disc.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Who is on the phone, as its screen shows them: townspeople, stones that talk, and the counter.</summary>
sealed class Callers(Extras extras)
{
    const int Side = 160;

    public IEnumerable<Product> Products() =>
    [
        Badge("StoneRed", Tone.Red, c => Stone(c, Attr.Red)),
        Badge("StoneYellow", Tone.Yellow, c => Stone(c, Attr.Yellow)),
        Badge("StoneGreen", Tone.Green, c => Stone(c, Attr.Green)),
        Badge("Counter", Tone.Blue, c => c.Burst("17", 0, 0, TextStyle.Title.At(78), Tone.Pink)),
        Badge("Home", Tone.Gold, House),
        Face(Townsperson.Ken),
    ];

    static void Stone(SKCanvas c, Attr colour) => c.Gem(colour, 0, 0, 46);

    static void House(SKCanvas c)
    {
        using var walls = Geo.Svg("M-38 42 V-6 L0 -42 L38 -6 V42Z");
        using var door = Geo.Round(new(-11, 6, 11, 42), 3);
        c.Line(walls, Tone.Dusk, 9);
        c.Fill(walls, Tone.White, Tone.Mist);
        c.Fill(door, Tone.Gold);
    }

    Product Face(Townsperson who) => Badge(who.Name, Tone.Lilac, c =>
    {
        // The eyes land at 80,88, a little below the middle. The picture counts from its corner
        // but the badge from its centre, hence the shift by -80 below.
        using var face = extras.Shoot(who, "stand", "normal", new(Side, Side), new(Side / 2, 88), .56f);
        c.DrawImage(face, -Side / 2, -Side / 2, SKSamplingOptions.Default);
    }, extras.SourceOf(who));

    static Product Badge(string name, SKColor ground, Action<SKCanvas> paint, string source = "") =>
        new($"{StoryArtMaker.Folder}Caller/{name}.png", source, () => Picture.Cutout(Side, Side, c => c.Move(Side / 2f, Side / 2f, () =>
        {
            using var disc = Geo.Disc(0, 0, 70);
            // Stroked before the fill, which hides its inner half: 7 pixels of white remain, out
            // to radius 77 of 80.
            c.Line(disc, Tone.White, 14);
            c.Fill(disc, ground.Mix(Tone.White, .7f), ground.Mix(Tone.White, .2f));
            c.Inside(disc, () => paint(c));
        })));
}
