/*
 * Reduces a costume or a suit to the same set of shades, a coat length and flags for bare limbs.
 * Each factory also keeps what it was made from, in Costume or in Suit, and leaves the other null.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The colours and shapes that remain of an outfit on a small figure.</summary>
/// <param name="Coat">length of the outer garment on the figure: 0 none, 1 to the waist, 2 to the knees</param>
sealed record SmallWear(Shades Top, Shades Sleeve, Shades Cuff, Shades? Outer, Shades Trim, int Coat, Shades Bottom, bool Skirt, bool BareArms, bool BareLegs,
    Shades Sock, Shades Shoe, Shades Hand, Shades Skin, Costume? Costume, Suit? Suit)
{
    public static SmallWear Of(HeroLook look, Costume wear)
    {
        var (skin, jacket, sleeved) = (Shades.Skin(look.Skin), wear.Jacket, wear.SleevedJacket);
        // A sleeved jacket decides over the top how far the arms are covered, just as it gives the
        // colours of sleeve and cuff.
        var sleeves = sleeved?.Sleeves ?? wear.Top.Sleeves;
        // No jacket gives coat 0, a hem at 600 still 1, one beyond it 2. Missing socks take the
        // colour of the skin.
        return new(Shades.Of(wear.Top.Color), Shades.Of(sleeved?.Color ?? wear.Top.Color), Shades.Of(sleeved?.Accent ?? wear.Top.Accent),
            jacket == null ? null : Shades.Of(jacket.Color), Shades.Of(jacket?.Accent ?? wear.Top.Accent), jacket == null ? 0 : jacket.Hem > 600 ? 2 : 1,
            Shades.Of(wear.BottomColor), wear.Skirted, sleeves is SleeveKind.None or SleeveKind.Short or SleeveKind.Rolled,
            wear.Skirted || wear.Bottom == BottomKind.Shorts, Shades.Of(wear.Socks ?? look.Skin), Shades.Of(wear.ShoeColor), skin, skin, wear, null);
    }

    public static SmallWear Of(HeroLook look, Suit suit)
    {
        var (cloth, panel, colour) = (Shades.Of(suit.Cloth), Shades.Of(suit.Panel), Shades.Of(suit.Colour));
        // The outer garment shares the sleeves' cloth, and the hands take the panel's colour, not
        // the skin's. Limbs count as covered even under a skirt, where the socks change from cloth
        // to panel.
        return new(panel, cloth, colour, cloth, Shades.Of(suit.Glow), suit.IsCoat ? 2 : 1, cloth,
            suit.IsSkirt, false, false, suit.IsSkirt ? panel : cloth, colour, panel, Shades.Skin(look.Skin), null, suit);
    }
}
