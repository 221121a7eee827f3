using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum SuitFront { Zip, Wrap, Breasted, Bodice, Vest, Romper }
enum SuitNeck { None, High, Wings, Sailor, Fleece, Muffler, Cravat }
enum SuitHead { None, Goggles, Headband, Circlet, Comb, Leaf, Cap, Ears, Aerial, Winged, TopHat, Roses, Bulb, Visor, Brim, Nightcap }
enum SuitShoulder { None, Star, Flame, Epaulettes, Leaf, Puffs, Plate, Cog, Inverness }
enum SuitArm { Cuff, Wide, Hanging, LongGlove, Work, Frill }
enum SuitBelow { Joggers, Flames, Gown, LabCoat, Hakama, Leaves, Petals, Nightgown, Sailcloth, Bolt, Tutu, Baggy, Swallowtails, Curtain, Apron, RidingCoat }
enum SuitLegs { Boots, Greaves, Laced, Winged, Slippers }

/// <summary>Leggings with or without something on them, and trousers.</summary>
enum Legwear { Hose, Garters, Current, Kindled, Entwined, Ringed, Spotted, Striped, Measured, Staved, Pocketed, Racing, Canvas, Breeches }

/// <summary>By what one knows a hero's boots.</summary>
enum BootTrim { None, Strap, Sun, Cog, Rule, Moon, Vine, Spats, Cord, Buckles }

enum SuitWaist { None, Belt, Ribbon, Tape, Sash, Vine, Chain, Plate, Cord, Crossed, Buckled, Obi, Girdle }
enum SuitBack { None, Muffler, Water, Panes, Crescent, Quiver, Butterfly, BoatCloak, Tail, Bow, Flag, Stave, Cog, Cloak, Cloud }

/// <summary>Where the stone is worn.</summary>
enum StonePlace { Chest, Forehead, Belt, Hand }

enum Weapon
{
    Blade, Gauntlet, Shears, Ruler, Crescent, Bow, Pin, Anchor, Claw, Wand, Spear, Baton, Fan, Cannon, Wrench, Lantern, Hammer,
}

/// <summary>What a hero wears after picking up: a row of suits.tsv.</summary>
/// <param name="Cloth">of the close-fitting suit</param>
/// <param name="Panel">of its middle</param>
/// <param name="Colour">of everything that stands out</param>
/// <param name="Boots">of boots, greaves and the sash</param>
/// <param name="Glow">of seams and light</param>
/// <param name="Shine">the light that the weapon throws on its wearer</param>
/// <param name="Gloves">their colour; none: bare hands</param>
/// <param name="Face">with which the hero fights: a row of faces.tsv</param>
/// <param name="Fabric">what the close-fitting suit is made of</param>
/// <param name="OwnSleeves">their colour where it is neither the suit's nor the shirt's</param>
sealed record Suit(int Hero, Attr Stone, SKColor Cloth, SKColor Panel, SKColor Colour, SKColor Boots, SKColor Glow, SKColor Shine, SuitFront Front,
    SuitNeck Neck, SuitHead Head, SuitShoulder Shoulder, SuitArm Arm, SuitBelow Below, SuitLegs Legs, SuitBack Back, StonePlace Worn, Weapon Weapon,
    SuitWaist Waist, Cloth Fabric, SKColor? Gloves, string Face, SKColor? OwnSleeves, Legwear Legwear, BootTrim Boot)
{
    /// <summary>Under which models and card pictures know it.</summary>
    public const int Number = 9001;

    /// <summary>The colour of the sleeves: under a bodice or a waistcoat they are the shirt's, and above long gloves the dress's.</summary>
    public SKColor Sleeves => OwnSleeves ?? Front switch
    {
        SuitFront.Bodice => Arm == SuitArm.LongGlove ? Colour : Panel,
        SuitFront.Vest when Arm != SuitArm.Frill => Panel,
        _ => Cloth,
    };

    /// <summary>The colour of a felt hat.</summary>
    public SKColor Felt { get; private init; } = Cloth.Mix(Colour, .4f);

    /// <summary>As a flat figure wears it: on cloth near to black nobody would see a fold, and below a dark hat no hair.</summary>
    public Suit Lifted() => this with { Cloth = Lift(Cloth), Felt = Colour.Mix(SKColors.White, .14f) };

    static SKColor Lift(SKColor cloth)
    {
        const float dark = 46, share = .42f;
        cloth.ToHsl(out var hue, out var full, out var light);
        return light < dark ? SKColor.FromHsl(hue, full * .92f, light + (dark - light) * share) : cloth;
    }

    public static Suit Read(TextRow row) =>
        new(row.Int("hero"), row.Attr("stone"), row.Color("cloth"), row.Color("panel"), row.Color("colour"), row.Color("boots"), row.Color("glow"),
        row.Color("shine"), row.Word<SuitFront>("front"), row.WordOr<SuitNeck>("neck"), row.WordOr<SuitHead>("head"), row.WordOr<SuitShoulder>("shoulder"),
        row.Word<SuitArm>("arm"), row.Word<SuitBelow>("below"), row.Word<SuitLegs>("legs"), row.WordOr<SuitBack>("back"),
        row.Word<StonePlace>("worn"), row.Word<Weapon>("weapon"), row.WordOr<SuitWaist>("waist"), row.Word<Cloth>("fabric"),
        row.ColorOrNone("gloves"), row["face"], row.ColorOrNone("sleeves"),
        row.WordOr<Legwear>("legwear"), row.WordOr<BootTrim>("boot"));
}
