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
    public static SKColor Partner(Attr stone) => stone switch
    {
        Attr.Red => Tone.Hex("FFB84A"),
        Attr.Blue => Tone.Hex("E08CFF"),
        Attr.Yellow => Tone.HoloPink,
        _ => Tone.HoloCyan,
    };

    /// <summary>What a stone's light turns into where it grows dim; mixed with night alone it would turn gray.</summary>
    public static SKColor Deep(Attr stone) => Tone.Hex(stone switch { Attr.Red => "B0207E", Attr.Blue => "6A3AE8", Attr.Yellow => "E8484A", _ => "2A62D8" });

    /// <summary>-1 or 1: the side from which a stage lights its hero.</summary>
    public static int Lamp(CardLook card, Team team) => card.Turn < 0 == (team != Team.Compass) ? 1 : -1;

    /// <param name="place">paints once more what is there already</param>
    public void Behind(SKCanvas c, Action<SKCanvas> place)
    {
        c.Wash(SKBlendMode.Multiply, face, 1150, Tone.White, Dark.Mix(Tone.White, .42f), Tone.Dusk.Mix(Tone.Lilac, .35f));
        Stage(c, place);
        // Behind the face it is calm.
        c.Wash(SKBlendMode.SrcOver, face, 430, Dark.Mix(Own, .3f).Fade(.72f), Dark.Fade(.5f), Dark.Fade(0));
        c.Wash(SKBlendMode.Screen, face, 600, Pale.Fade(.62f), Own.Fade(.4f), Dark.Fade(.16f), Dark.Fade(0));
        for (var i = 0; i < 26; i++)
        {
            var at = new SKPoint(Dice.Next(Width), Dice.Next(Height));
            if (MathF.Abs(at.X - face.X) > 230) c.Sparkle(at.X, at.Y, i < 5 ? 24 + Dice.Next(26) : 4 + Dice.Next(8));
        }
    }

    public void Before(SKCanvas c)
    {
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Front(c);
            c.Wash(SKBlendMode.SrcATop, default, new SKPoint(0, Height), Dark.Mix(Tone.Dusk, .3f).Fade(.15f), Dark.Mix(Tone.Dusk, .4f).Fade(.45f));
        }, 7);
        c.Wash(SKBlendMode.SoftLight, default, new SKPoint(Width, Height), Tone.Gold.Fade(.2f), Tone.HoloPink.Fade(.05f), Tone.HoloCyan.Fade(.2f),
            Tone.HoloPink.Fade(.3f));
    }

    protected abstract void Stage(SKCanvas c, Action<SKCanvas> place);

    /// <summary>What is nearer than the hero: a few large things at the picture's edges, in its shade. It is shown far out of focus.</summary>
    protected abstract void Front(SKCanvas c);

    /// <summary>A line that glows: wide and faint, narrower, and white within.</summary>
    protected static void Glow(SKCanvas c, SKPath line, SKColor color, float width)
    {
        c.Line(line, color.Fade(.16f), width * 6);
        c.Line(line, color.Fade(.4f), width * 2.6f);
        c.Line(line, color.Mix(Tone.White, .8f), width);
    }

    protected static void Shard(SKCanvas c, float height, SKColor color)
    {
        var w = height * .17f;
        SKPoint tip = new(w * .1f, -height), left = new(-w, -height * .66f), ridge = new(w * .15f, -height * .6f), right = new(w, -height * .74f);
        Facet(color.Mix(Tone.White, .25f), new(-w * .6f, 0), left, ridge, default);
        Facet(color.Mix(Tone.Dusk, .3f), default, ridge, right, new(w * .6f, 0));
        Facet(Tone.White, left, tip, ridge);
        Facet(color.Mix(Tone.White, .4f), ridge, tip, right);

        void Facet(SKColor top, params SKPoint[] corners)
        {
            using var facet = Geo.Poly(0, corners);
            c.Fill(facet, tip, default, top, top.Mix(color, .5f), Tone.Dusk);
            c.Line(facet, color.Mix(Tone.White, .7f).Fade(.7f), 2);
        }
    }
}
