using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A whole hero in the air, in the suit, as the films before a fight show them.</summary>
/// <param name="turn">of the head, in degrees</param>
/// <param name="away">from the lens, in centimetres: what is far behind the face must not grow</param>
/// <param name="step">what the legs do, if it is something else than on the card</param>
/// <param name="pose">of the head</param>
sealed class FilmHero(LookBook book, Studio studio, OwnWays ways, CardLook card, Lunge lunge, string face, float turn, float away = 150,
    Func<Statue, Lunge, SteppingStatue>? step = null, string pose = FilmHero.Pose)
{
    /// <summary>While the weapon strikes.</summary>
    public const string Face = "cry";

    /// <summary>Sure of the new power, before it strikes.</summary>
    public const string Assured = "assured";

    /// <summary>Of the head, which looks at the enemy.</summary>
    public const string Pose = "hunt";

    public const float Edge = 14;

    /// <summary>The side of a small likeness.</summary>
    public const int Likeness = 400;

    /// <summary>Pixels per unit of the head on it, and at most on the picture.</summary>
    public const float Small = .12f, Most = .95f;

    /// <summary>Where the face is on the small likeness.</summary>
    public static readonly SKPoint Middle = new(200, 160);

    /// <summary>Half of a head on the small likeness, with its ears, and how high hair and hats stand above the face; wings may be higher.</summary>
    const int Head = 14, Hat = 23;

    readonly Glory _glory = Glory.Of(card, default);
    readonly CardLook _look = card with { Face = face, Turn = turn, Pose = pose, Gaze = .8f };
    SculptPainter? _likeness;
    List<SKPoint>? _solid;

    /// <summary>While somebody changes, light comes from all round: no shade lies over the face, and hands and legs keep their colours.</summary>
    public static GloryLight Bathed(GloryLight light) => light with { Dusk = light.Dusk.Mix(Tone.Hex("FFE6EA"), .6f), Depth = .1f, Width = .45f };

    /// <summary>What the hero covers of the small likeness.</summary>
    public List<SKPoint> Solid() => _solid ??= Covered();

    /// <summary>The upper end of hair and hat on it.</summary>
    public float Crown() => Math.Max(Solid().Where(static at => Math.Abs(at.X - Middle.X) < Head).Min(static at => at.Y), Middle.Y - Hat);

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

    public SKImage Outline(SKSizeI size, SKPoint at, float scale) => Painter.On(size, at, scale).Shape(FigurePart.All);

    /// <summary>The same in the light of the own power.</summary>
    /// <param name="ahead">of another light, which the hero flies at</param>
    /// <param name="edge">how far that reaches round the hero, in pixels</param>
    public byte[] Shining(SKImage hero, SKColor ahead = default, float edge = 12) => Picture.Photo(hero.Width, hero.Height, c =>
    {
        c.Aura(hero, _glory.Light.Key.Thin(.4f), 14);
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        if (ahead.Alpha > 0) Lighting.Rim(c, hero, new(-1, .1f), edge, ahead);
        c.Bloom(hero, .14f);
    });

    /// <summary>Of the small likeness.</summary>
    SculptPainter Painter => _likeness ??=
        new(book, studio, _look, new NearStatue(Posed(ways.Statue(card.Hero)), away), _glory.Light, new(Likeness, Likeness), Middle, Small);

    /// <summary>One sees the broad side of a weapon, unless the hand holds it so already.</summary>
    Statue Posed(Statue statue)
    {
        var broad = lunge with { IsBroad = book.Suit(card.Hero).Weapon is not (Weapon.Hammer or Weapon.Fan or Weapon.Baton) };
        return step?.Invoke(statue, broad) ?? (Statue)new LungingStatue(statue, broad);
    }
}
