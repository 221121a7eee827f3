using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What surrounds a hero at the height of power. The place stays to be seen; every team makes something else of it.</summary>
abstract class Glory(CardLook card, SKPoint face)
{
    protected const int Width = CardPainter.Width, Height = CardPainter.Height;

    protected SKPoint Face => face;
    protected SKColor Own { get; } = card.Colour.Color();
    protected SKColor Second { get; } = Partner(card.Colour);
    protected SKColor Pale { get; } = card.Colour.Color().Mix(Tone.White, .7f);
    protected SKColor Dark { get; } = Deep(card.Colour);

    /// <summary>The glow behind the head, in a colour that the hero does not wear.</summary>
    public SKColor Halo { get; } = Tone.Hex(card.Colour switch { Attr.Blue => "FFD078", Attr.Green => "FFA4D0", Attr.Yellow => "FFE9B0", _ => "FFD8A8" });

    /// <summary>-1 or 1: where the camera leans.</summary>
    protected int Side { get; } = card.Turn < 0 ? -1 : 1;

    protected Random Dice { get; } = new(card.Seed);

    public static Glory Of(CardLook card, Team team, SKPoint face) => team switch
    {
        Team.Compass => new RailGlory(card, face),
        Team.Prism => new PrismGlory(card, face),
        Team.Tuner => new SoundGlory(card, face),
        Team.Pulse => new HeartbeatGlory(card, face),
        _ => new LanternGlory(card, face),
    };

    /// <summary>The second colour, which keeps a picture from drowning in the first.</summary>
    static SKColor Partner(Attr stone) => stone switch
    {
        Attr.Red => Tone.Hex("FFB84A"),
        Attr.Blue => Tone.Hex("E08CFF"),
        Attr.Yellow => Tone.HoloPink,
        _ => Tone.HoloCyan,
    };

    /// <summary>What a stone's light turns into where it grows dim; mixed with night alone it would turn gray.</summary>
    public static SKColor Deep(Attr stone) => Tone.Hex(stone switch { Attr.Red => "B0207E", Attr.Blue => "6A3AE8", Attr.Yellow => "E8484A", _ => "2A62D8" });

    /// <param name="place">paints once more what is there already</param>
    public void Behind(SKCanvas c, Action<SKCanvas> place)
    {
        c.Wash(SKBlendMode.Multiply, face, 1150, Tone.White, Dark.Mix(Tone.White, .42f), Tone.Dusk.Mix(Tone.Lilac, .35f));
        Stage(c, place);
        // The stage steps back behind the hero, and behind the face it is calm.
        c.Wash(SKBlendMode.Saturation, face, 1200, Tone.Dusk.Mix(Tone.Lilac, .5f).Fade(.35f), Tone.Dusk.Fade(.3f));
        c.Wash(SKBlendMode.Multiply, face, 1200, Tone.Hex("A8A4C0"), Tone.Hex("B4B0CC"));
        c.Wash(SKBlendMode.SrcOver, face, 660, Halo.Fade(.95f), Halo.Fade(.85f), Halo.Mix(Dark, .2f).Fade(.4f), Dark.Fade(0));
        c.Wash(SKBlendMode.Screen, face, 640, Halo.Fade(.4f), Halo.Fade(.3f), Halo.Fade(.12f), Halo.Fade(0));
        for (var i = 0; i < 26; i++)
        {
            var at = new SKPoint(Dice.Next(Width), Dice.Next(Height));
            if (MathF.Abs(at.X - face.X) > 230) c.Sparkle(at.X, at.Y, i < 5 ? 24 + Dice.Next(26) : 4 + Dice.Next(8));
        }
    }

    /// <summary>A breath of many colours over everything.</summary>
    public static void Before(SKCanvas c) => c.Wash(SKBlendMode.SoftLight, default, new SKPoint(Width, Height), Tone.Gold.Fade(.16f), Tone.Gold.Fade(0),
        Tone.HoloCyan.Fade(.12f));

    protected abstract void Stage(SKCanvas c, Action<SKCanvas> place);

    /// <summary>A line that glows: wide and faint, narrower, and white within.</summary>
    protected static void Glow(SKCanvas c, SKPath line, SKColor color, float width)
    {
        c.Line(line, color.Fade(.16f), width * 6);
        c.Line(line, color.Fade(.4f), width * 2.6f);
        c.Line(line, color.Mix(Tone.White, .8f), width);
    }
}
