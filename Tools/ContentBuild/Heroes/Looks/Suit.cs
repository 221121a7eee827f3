using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum SuitCut { Skirt, Tails, Coat }
enum SuitCollar { Wings, High, Cape }

enum Weapon
{
    Blade, Gauntlet, Fork, Ruler, Crescent, Bow, Pin, Anchor, Claw, Wand, Spear, Baton, Fan, Cannon, Wrench, Lantern, Hammer,
}

/// <summary>What a hero wears after picking up: a row of suits.tsv.</summary>
/// <param name="Cloth">of the close-fitting suit</param>
/// <param name="Panel">of its middle, and of the gloves</param>
/// <param name="Colour">of everything that stands out: collar, gauntlets, boots</param>
/// <param name="Glow">of seams and light</param>
sealed record Suit(int Hero, Attr Stone, SKColor Cloth, SKColor Panel, SKColor Colour, SKColor Glow, SuitCut Cut, SuitCollar Collar, Weapon Weapon)
{
    /// <summary>Under which models and card pictures know it.</summary>
    public const int Number = 9001;

    public static Suit Read(TextRow row) =>
        new(row.Int("hero"), row.Attr("stone"), row.Color("cloth"), row.Color("panel"), row.Color("colour"), row.Color("glow"),
        row.Word<SuitCut>("cut"), row.Word<SuitCollar>("collar"), row.Word<Weapon>("weapon"));
}
