/*
 * Paints back to front: the team's disc and emblem at the left, then the given name above the
 * look's own name in capitals, each laid over its white outline.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hero's name as lettering, in the team's colour.</summary>
static class NamePlate
{
    const int Width = 480, Height = 120;

    public static byte[] Paint(HeroLook hero, string name) => Picture.Cutout(Width, Height, c =>
    {
        var (color, deep) = (hero.Team.Color(), hero.Team.Deep());
        using var seal = Geo.Disc(56, 60, 36);
        c.Line(seal, Tone.White, 12);
        c.Line(seal, deep.Edge(), 4);
        c.Fill(seal, color, deep);
        c.Move(56, 60, () => Emblems.Draw(c, hero.Team, Tone.White), .56f);
        // Both passes share place, size and max, or the letters would slip off their outline; 108
        // + 352 = 460 stays within the width of 480.
        c.Text(name, 108, 48, TextStyle.Title.At(50), Tone.White, outline: Tone.White, outlineWidth: 17, max: 352);
        c.Text(name, 108, 48, TextStyle.Title.At(50), deep.Mix(Tone.Ink, .35f), max: 352, lower: deep);
        // Invariant, so that the build machine's language cannot change the capitals, as Turkish
        // does with i.
        var latin = hero.Name.ToUpperInvariant();
        c.Text(latin, 112, 94, TextStyle.Heading.At(22), Tone.White, outline: Tone.White, outlineWidth: 9);
        c.Text(latin, 112, 94, TextStyle.Heading.At(22), deep);
    });
}
