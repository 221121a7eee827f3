using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero on the way to the enemy: whole, in the air, and with the weapon ahead, whose tip is always at the same place.</summary>
sealed class HeroFlight(LookBook book, Studio studio)
{
    const int Width = 1334, Height = 1000, Edge = 14;

    /// <summary>Of the head, which looks ahead.</summary>
    const float Tilt = 22;

    /// <summary>Pixels per unit of the head on a small likeness, and on the picture.</summary>
    const float Small = .12f, Least = .62f, Most = .95f;

    /// <summary>From the lens, in centimetres: what is far behind the face must not grow.</summary>
    const float Away = 150;

    static readonly SKPoint _tip = new(Width - Edge, 480);

    static readonly Place _flying = Place.World.Turned(20, 24, 42);
    static readonly Reach _ahead = new(new(46, -4, 16), new(1, -.06f, .3f));

    /// <summary>Before wings and puffed sleeves, which would hide an arm that lies behind them.</summary>
    static readonly Reach _free = new(new(30, 24, 14), new(.6f, 1, .2f));

    /// <summary>To the right, the legs far behind.</summary>
    static Lunge Of(int hero) => hero switch
    {
        // her sleeve would fly over the raised hand
        5 => new(_flying, _ahead, Reach.Back),
        // she keeps her bow drawn
        6 => new(Place.World.Turned(12, 18, 34)),
        // and he goes on conducting
        12 => new(_flying),
        // riding, with the rocket's nose ahead
        14 => new(Place.World.Turned(10, 0, -48)),
        // the lantern is at the near end of its pole
        16 => new(_flying, _ahead with { Tip = -_ahead.Tip }, _free),
        // what is flat shows its broad side
        4 or 8 or 13 => new(_flying, _ahead with { Roll = 90 }, _free),
        _ => new(_flying, _ahead, _free),
    };

    static Statue Posed(int hero, Glory glory, Suit suit) => hero switch
    {
        // on his card he crouches
        9 => new TalonStatue(suit, true),
        // who has a blow of their own holds the weapon well in it
        _ => Lunge.Of(hero) == null ? glory.Blow(suit) : glory.Statue(suit),
    };

    public byte[] Paint(CardLook card)
    {
        var (suit, middle) = (book.Suit(card.Hero), new SKPoint(200, 120));
        var (glory, look) = (Glory.Of(card, default), card with { Face = suit.Face, Turn = Tilt });
        var statue = new NearStatue(new LungingStatue(Posed(card.Hero, glory, suit), Of(card.Hero)), Away);
        using var likeness = new SculptPainter(book, studio, look, statue, glory.Light, new(400, 300), middle, Small).Shape(FigurePart.All);
        var solid = WholeHero.Solid(likeness);
        var tip = solid.MaxBy(static at => at.X);
        var larger = Math.Clamp(MathF.Min((_tip.X - Edge) / (tip.X - solid.Min(static at => at.X)),
            MathF.Min((_tip.Y - Edge) / (tip.Y - solid.Min(static at => at.Y)), (Height - Edge - _tip.Y) / (solid.Max(static at => at.Y) - tip.Y))),
            Least / Small, Most / Small);
        var face = _tip + (middle - tip).Times(larger);
        using var hero = new SculptPainter(book, studio, look, statue, glory.Light, new(Width, Height), face, Small * larger).Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Photo(Width, Height, c =>
        {
            c.Aura(hero, glory.Light.Key.Thin(.4f), 14);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print);
            c.Bloom(hero, .14f);
        });
    }
}
