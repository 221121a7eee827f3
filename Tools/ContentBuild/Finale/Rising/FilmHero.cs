using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A whole hero in the air, in the suit, as the films before a fight show them.</summary>
/// <param name="turn">of the head, in degrees</param>
/// <param name="away">from the lens, in centimetres: what is far behind the face must not grow</param>
/// <param name="isLow">over a wide step on the ground</param>
/// <param name="pose">of the head</param>
sealed class FilmHero(LookBook book, Studio studio, CardLook card, Lunge lunge, string face, float turn, float away = 150, bool isLow = false,
    string pose = FilmHero.Pose)
{
    /// <summary>While the weapon strikes.</summary>
    public const string Face = "cry";

    /// <summary>Of the head, which looks at the enemy.</summary>
    public const string Pose = "hunt";

    public const float Edge = 14;

    /// <summary>The side of a small likeness.</summary>
    public const int Likeness = 400;

    /// <summary>Pixels per unit of the head on it, and at most on the picture.</summary>
    public const float Small = .12f, Most = .95f;

    /// <summary>Where the face is on the small likeness.</summary>
    public static readonly SKPoint Middle = new(200, 160);

    readonly Glory _glory = Glory.Of(card, default);
    readonly CardLook _look = card with { Face = face, Turn = turn, Pose = pose, Gaze = .8f };
    SculptPainter? _likeness;
    List<SKPoint>? _solid;

    /// <summary>Before wings and puffed sleeves, which would hide an arm that lies behind them.</summary>
    public static readonly Reach Free = new(new(30, 24, 14), new(.6f, 1, .2f));

    /// <summary>Fits a way to fight to what a hero holds.</summary>
    public static Lunge Fit(int hero, Lunge lunge) => hero switch
    {
        // her sleeve would fly over the raised hand
        5 => lunge with { Free = Reach.Back },
        // she keeps her bow drawn, he goes on conducting, and she rides
        6 or 12 or 14 => new(lunge.Lean),
        // the lantern is at the near end of its pole
        16 => lunge with { Strike = lunge.Strike! with { Tip = -lunge.Strike.Tip } },
        // their broad sides are so wide that their tips are corners
        4 or 13 => lunge with { Strike = lunge.Strike! with { Roll = 90 } },
        _ => lunge,
    };

    /// <summary>While somebody changes, light comes from all round: no shade lies over the face, and hands and legs keep their colours.</summary>
    public static GloryLight Bathed(GloryLight light) => light with { Dusk = light.Dusk.Mix(Tone.Hex("FFE6EA"), .6f), Depth = .1f, Width = .45f };

    /// <summary>What the hero covers of the small likeness.</summary>
    public List<SKPoint> Solid() => _solid ??= Covered();

    List<SKPoint> Covered()
    {
        using var shape = Painter.Shape(FigurePart.All);
        return WholeHero.Solid(shape);
    }

    public SKImage Paint(SKSizeI size, SKPoint at, float scale)
    {
        using var hero = Painter.On(size, at, scale).Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Draw(size.Width, size.Height, c => c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print));
    }

    /// <summary>The same in the light of the own power.</summary>
    public byte[] Shining(SKImage hero) => Picture.Photo(hero.Width, hero.Height, c =>
    {
        c.Aura(hero, _glory.Light.Key.Thin(.4f), 14);
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        c.Bloom(hero, .14f);
    });

    /// <summary>Of the small likeness.</summary>
    SculptPainter Painter => _likeness ??= new(book, studio, _look, new NearStatue(Posed(Statue(card.Hero, _glory, book.Suit(card.Hero))), away), _glory.Light,
        new(Likeness, Likeness), Middle, Small);

    Statue Posed(Statue statue)
    {
        var broad = lunge with { IsBroad = book.Suit(card.Hero).Weapon is not (Weapon.Hammer or Weapon.Ruler or Weapon.Fan or Weapon.Baton) };
        return isLow ? new LowStatue(statue, broad) : new LungingStatue(statue, broad);
    }

    public static Statue Statue(int hero, Glory glory, Suit suit) => hero switch
    {
        // on his card he crouches
        9 => new TalonStatue(suit, true),
        // who has a blow of their own holds the weapon well in it
        _ => Lunge.Of(hero) == null ? glory.Blow(suit) : glory.Statue(suit),
    };
}
