using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The sign in which a hero's transformation begins: the stone, with the team's sign alight in its depth.</summary>
static class TransformationMark
{
    const int Size = 512, Middle = Size / 2;
    const float Stone = 1.06f;

    public static byte[] Paint(HeroLook hero, Suit suit) => Picture.Cutout(Size, Size, c =>
    {
        c.Glow(Middle, Middle, 252, suit.Glow.Fade(.6f));
        using var sign = Picture.Draw(336, 336, sheet => sheet.Move(166, 156, () =>
        {
            sheet.Layer(SKBlendMode.SrcOver, () => Emblems.Draw(sheet, hero.Team, suit.Glow), 9);
            Emblems.Draw(sheet, hero.Team, Tone.White);
        }, 2.1f));
        // so large, a pale stone would look like horn
        using var clear = FilmPrint.Of((1.34f, -.22f, -.06f), (-.08f, 1.3f, -.16f), (-.12f, -.26f, 1.36f));
        using var print = new SKPaint { ColorFilter = clear };
        c.SaveLayer(print);
        c.Move(Middle, Middle, () => ClearStone.Draw(c, suit.Colour, sign), Stone);
        c.Restore();
    });
}
