using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum TopKind { Tee, Shirt, Turtleneck, Hoodie, Wrap, Knit, Tank, Sailor }
enum JacketKind { None, Vest, Rib, Lapel, Hood, Stand, Shawl }
enum SleeveKind { None, Short, Rolled, Long, Wide }
enum BottomKind { Trousers, Slim, Joggers, Cargo, Skirt, Flared, Tartan, LongSkirt, Shorts, Overall }
enum PrintKind { None, Star, Stripes, Bolt, Pulse, Bands, Check, Dots, Blossoms, Fish, Cogs, Sparks }
/// <summary>What makes a large skirt or a pair of trousers its owner's.</summary>
enum Motif { None, Waves, Curtain, Pleats, Pulse, Check, Knees, Rivets, Patches, Braid, Turnups, Stars, Compass, Pockets, Moons }
enum ShoeKind { Sneaker, Boxing, Boot, Buckled, Buttoned, Loafer, Slipper }

/// <summary>What is worn over all else. Whoever has large things of her own shows the team by the badge on the sleeve alone.</summary>
enum Extra { TeamGear, Badge, None, Muffler, Apron, Pendant }

[Flags]
enum JacketDetail
{
    None = 0, Ribbed = 1, Striped = 2, Pockets = 4, Split = 16, Waisted = 32, Woollen = 64, Creased = 128, Keys = 256, Paws = 512,
    Fish = 1024, Cogs = 2048, Chevrons = 4096, Flames = 8192,
}

/// <summary>Small things that only one or two heroes wear.</summary>
[Flags]
enum Trim
{
    None = 0, KneePad = 1, Plaster = 2, ThighStrap = 4, Warmers = 8, OddSocks = 16, Tablet = 32, Tassel = 64, Tools = 256, Ribbons = 512,
    Scarf = 1024, Headphones = 2048, Clipboard = 4096, Spanner = 8192, Pillow = 16384, Lamp = 32768, Lens = 65536, Fan = 131072,
    Champion = 262144, Galley = 524288, Goggles = 1048576, Feathers = 2097152, Constellation = 4194304, StarPins = 8388608,
    Shades = 16777216, Belt = 33554432, Obi = 67108864, Cable = 134217728, Cloud = 268435456,
}

/// <summary>The one large thing that only this hero has.</summary>
enum Belonging { None, Gloves, Umbrella, Roll, Satchel, Pan, Cat, Heart, Duffel, Case, Stole, Toolbox, Blanket, Tails, Sleeves }

/// <summary>What a hero wears: a row of costumes.tsv.</summary>
/// <param name="Number">as in the names of models: 1 is the everyday one</param>
sealed record Costume(int Hero, int Number, TopWear Top, Jacket? Jacket, BottomKind Bottom, SKColor BottomColor, SKColor? Socks, float SockTop,
    ShoeKind Shoes, SKColor ShoeColor, Extra Extra, SKColor ExtraColor, Trim Trims, Belonging Along, Motif Motif)
{
    public static Costume Read(TextRow row) => new(row.Int("hero"), row.Int("costume"),
        new TopWear(row.Word<TopKind>("top"), row.Color("topColor"), row.Color("topAccent"), row.Word<SleeveKind>("sleeves"),
            row.WordOr<PrintKind>("print"), row.ColorOrNone("tie"), row.ColorOrNone("bow")),
        row["jacket"].Length == 0 ? null : new Jacket(row.Word<JacketKind>("jacket"), row.Color("jacketColor"), row.Color("jacketAccent"),
            row.Float("hem", 480), row.Word<SleeveKind>("jacketSleeves"), row.Flags<JacketDetail>("details")),
        row.Word<BottomKind>("bottom"), row.Color("bottomColor"), row.ColorOrNone("socks"), row.Float("sockTop", 960),
        row.Word<ShoeKind>("shoes"), row.Color("shoeColor"), row.WordOr<Extra>("extra"), row.ColorOrNone("extraColor") ?? default,
        row.Flags<Trim>("trim"), row.WordOr<Belonging>("along"), row.WordOr<Motif>("motif"));

    /// <summary>Whether a muffler ends on the chest.</summary>
    public bool HasShortEnd { get; init; }

    /// <summary>Its sleeves have no folds; on elbows that are set down before us any would look like a gap.</summary>
    public bool HasCalmSleeves { get; init; }

    /// <summary>Its crossed collar stands up round the neck; a raised shoulder would cut off one that lies flat.</summary>
    public bool HasHighNape { get; init; }

    /// <summary>No stars are sewn on its cape; round a hand before that they would look like shards.</summary>
    public bool HasPlainCape { get; init; }

    public bool HasHeels => Shoes is not (ShoeKind.Sneaker or ShoeKind.Boxing or ShoeKind.Slipper);

    public bool Has(Trim trim) => Trims.HasFlag(trim);

    Jacket? SleevedJacket => Jacket is { Sleeves: not SleeveKind.None } j ? j : null;

    /// <summary>The colour of the garment into whose pockets the hands go.</summary>
    public SKColor Pocket => Jacket is { Hem: > 470 and < 800 } ? Jacket.Color : Top.Kind == TopKind.Hoodie ? Top.Color : BottomColor;

    /// <summary>What is sewn on the trousers goes with the jacket.</summary>
    public SKColor Patch => (Jacket?.Color ?? Shades.Of(BottomColor).Shade).Mix(BottomColor, .2f);

    /// <summary>The cloth that the arms wear on the outside.</summary>
    public Sleeve Sleeve => SleevedJacket is { } jacket
        ? new(jacket.Sleeves, jacket.Color, jacket.Accent, 6, jacket.Has(JacketDetail.Striped), Cloth: jacket.Cloth, Yoke: jacket.Yoke,
            IsPointed: true, Print: jacket.Print, Creased: jacket.Has(JacketDetail.Creased) && !jacket.Has(JacketDetail.Striped),
            Ribbed: jacket.Kind == JacketKind.Shawl, HasRibbedCuff: jacket.Cloth == Cloth.Knit || jacket.Kind is JacketKind.Rib or JacketKind.Hood)
        : new(Top.Sleeves, Top.Color, Top.Accent, Top.Sleeves == SleeveKind.Wide ? 6 : 3, Print: Top.Print, Cloth: Top.Cloth,
            HasRibbedCuff: Top.Cloth == Cloth.Knit);

    /// <summary>With a jacket that ends above raised thighs.</summary>
    public Costume Short() => Jacket is { } jacket ? this with { Jacket = jacket with { Hem = 350 } } : this;

    public bool Skirted => Bottom is BottomKind.Skirt or BottomKind.Flared or BottomKind.Tartan or BottomKind.LongSkirt;

    public bool HasTrousers => !Skirted && Bottom != BottomKind.Shorts;
}

/// <param name="Ease">how loosely it sits</param>
/// <param name="IsPointed">how a shoulder of another colour ends on it</param>
sealed record Sleeve(SleeveKind Kind, SKColor Color, SKColor Accent, float Ease, bool Striped = false, PrintKind Print = PrintKind.None,
    Cloth Cloth = Cloth.Cotton, SKColor? Yoke = null, bool IsPointed = false, bool Creased = false, bool Ribbed = false,
    bool HasRibbedCuff = false);

sealed record TopWear(TopKind Kind, SKColor Color, SKColor Accent, SleeveKind Sleeves, PrintKind Print, SKColor? Tie, SKColor? Bow)
{
    public Cloth Cloth => Kind is TopKind.Knit or TopKind.Turtleneck or TopKind.Hoodie ? Cloth.Knit : Cloth.Cotton;
}

/// <param name="Hem">height of the lower edge on the figure: 368 is the waist, 520 the crotch</param>
sealed record Jacket(JacketKind Kind, SKColor Color, SKColor Accent, float Hem, SleeveKind Sleeves, JacketDetail Details)
{
    public Cloth Cloth => Kind == JacketKind.Shawl || Has(JacketDetail.Woollen) ? Cloth.Knit : Cloth.Cotton;

    /// <summary>The pattern of its cloth, in the accent.</summary>
    public PrintKind Print => Has(JacketDetail.Fish) ? PrintKind.Fish : Has(JacketDetail.Cogs) ? PrintKind.Cogs : PrintKind.None;

    /// <summary>The colour of the shoulders, if they have one of their own.</summary>
    public SKColor? Yoke
    {
        get
        {
            if (Kind != JacketKind.Rib) return null;
            Color.ToHsl(out _, out _, out var light);
            return light > 70 ? Accent : Tone.Paper;
        }
    }

    public bool Has(JacketDetail detail) => Details.HasFlag(detail);
}
