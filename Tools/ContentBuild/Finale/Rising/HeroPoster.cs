using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero as on a poster: close by, with the weapon towards us. What hangs behind is a picture of its own, as it follows a beat later.
/// </summary>
sealed class HeroPoster(LookBook book, Studio studio)
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    /// <summary>How high the eye is, and what the wind does to hair and cloth.</summary>
    const float High = .3f, Wind = .9f;

    const float Scale = 1.2f;

    /// <summary>From the fist to the weapon's tip, however long it is.</summary>
    const float Reach = 500;

    static readonly SKPoint Face = new(630, 296);

    /// <summary>By how much the fist is nearer than the shoulder, and how far the weapon goes on towards us: a large head would hide all else.</summary>
    static (float Hand, float Weapon) Nearness(Weapon weapon) => weapon switch
    {
        Weapon.Bow => (1, 0),
        Weapon.Blade or Weapon.Pin or Weapon.Ruler or Weapon.Baton => (1.9f, .4f),
        Weapon.Gauntlet or Weapon.Claw => (1.8f, .25f),
        Weapon.Anchor => (1.2f, 0),
        _ => (1.6f, .1f),
    };

    public static string PoseOf(int hero) => $"poster.{hero}";

    /// <summary>All pictures of a hero are made of these two.</summary>
    readonly Kept<CardLook, (SKColor Light, SKImage Hero, SKImage Behind)> _layers = new(card => Layers(book, studio, card));

    public byte[] Hero(CardLook card) => Picture.Photo(Width, Height, c =>
    {
        var (light, hero, _) = _layers.Get(card);
        Shine(c, light, hero);
        // from the weapon on, which is next to the light, to the far side of the body
        Within(c, hero, SKBlendMode.Multiply, () => c.Wash(SKBlendMode.SrcOver, new SKPoint(Width, 100), new SKPoint(300, Height), Tone.White, Tone.White,
            Tone.White, Tone.White, Tone.Hex("E2DCF2"), Tone.Hex("B0A8DA")));
        c.Bloom(hero, .14f);
    });

    public byte[] Behind(CardLook card) => Picture.Photo(Width, Height, c => Shine(c, _layers.Get(card).Light, _layers.Get(card).Behind));

    /// <summary>What a body of light throws behind it.</summary>
    public byte[] Shadow(CardLook card) => Picture.Photo(Width, Height, c =>
    {
        var (_, hero, behind) = _layers.Get(card);
        foreach (var layer in new[] { behind, hero }) c.Silhouette(layer, Tone.Ink, 0);
    });

    static void Within(SKCanvas c, SKImage figure, SKBlendMode mode, Action paint) => c.Layer(mode, () =>
    {
        paint();
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, inside);
    });

    static void Shine(SKCanvas c, SKColor light, SKImage figure)
    {
        c.Aura(figure, light.Thin(.4f), 20);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>Who thrusts the weapon at us is seen close by; the others are as on their card, with room for a weapon above or below them.</summary>
    static SculptPainter? Posed(LookBook book, Studio studio, CardLook card)
    {
        var suit = book.Suit(card.Hero);
        (Statue? Strike, float Scale, float Eyes) shot = suit.Weapon switch
        {
            Weapon.Blade => (new SwordStatue(suit, true), 1.15f, Face.Y),
            Weapon.Pin => (new ButterflyStatue(suit, true), 1.2f, Face.Y),
            Weapon.Gauntlet or Weapon.Ruler => (null, .86f, 200),
            Weapon.Spear => (null, .86f, 360),
            _ => (null, .98f, 280),
        };
        var look = card with { Face = suit.Face };
        if (shot.Strike != null) look = look with { Pose = PoseOf(card.Hero), Turn = 0 };
        var (face, glory) = (new SKPoint(Face.X, shot.Eyes), Glory.Of(look, Face));
        return (shot.Strike ?? glory.Statue(suit)) is { } statue
            ? new(book, studio, look, new NearStatue(statue), glory.Light, new(Width, Height), face, shot.Scale) : null;
    }

    static (SKColor Light, SKImage Hero, SKImage Behind) Layers(LookBook book, Studio studio, CardLook card)
    {
        if (Posed(book, studio, card) is { } posed)
            return (Glory.Of(card, Face).Light.Key, posed.Paint(), Picture.Draw(Width, Height, static _ => { }));
        var look = card with
        {
            Pose = PoseOf(card.Hero), Face = book.Suit(card.Hero).Face, Turn = 0, Slant = 0, Camera = High * CardPainter.Height / Height,
            Zoom = Scale / CardPainter.HeadToHips, X = Face.X / CardPainter.Width - .5f, Y = Face.Y / CardPainter.Height - .33f,
        };
        var (hero, nearness) = (book.Hero(card.Hero), Nearness(book.Suit(card.Hero).Weapon));
        var rig = Heroes.Figure.Of(book, hero with { Build = hero.Build.Facing() }, card.Costume, 2.8f).Combed();
        using var atlas = rig.Atlas;
        using var whole = Pose(rig);
        var (glory, isBefore, isArm) = (Glory.Of(look, Face), RisenHero.BeforeBack(rig), RisenHero.On(rig, "armR"));
        var figure = new LitFigure(glory.Light, glory.Own, Face, Scale);
        var view = CardPainter.View(look, whole);
        return (glory.Light.Key, Armed(), Shoot(i => !isBefore(i), view, view));

        SKImage Armed()
        {
            var (shoulder, grip, tip) = (At("armR"), At("weapon"), At("tip"));
            var near = view.PostConcat(Towards(shoulder, grip, nearness.Hand));
            var enlarged = SKMatrix.CreateScale(nearness.Hand, nearness.Hand, grip.X, grip.Y);
            var weapon = view.PostConcat(enlarged).PostConcat(Pointed(grip, enlarged.MapPoint(tip) - grip, nearness.Weapon));
            using var body = Shoot(i => isBefore(i) && !isArm(i), view, view);
            using var arm = Shoot(i => isBefore(i) && isArm(i), near, weapon);
            return Picture.Draw(Width, Height, sheet =>
            {
                sheet.DrawImage(body, 0, 0, SKSamplingOptions.Default);
                Planes.Throw(sheet, arm, Scale);
                sheet.DrawImage(arm, 0, 0, SKSamplingOptions.Default);
            });
        }

        SKPoint At(string node) => GloryPainter.Place(whole, view, node);
        SKImage Shoot(Func<int, bool> shows, SKMatrix from, SKMatrix weapon) => figure.Shoot(rig.Only(shows), Pose, new(Width, Height), from, weapon);
        RigPlayer Pose(Rig part) => studio.Pose(part, look.Pose, look.Face, Wind);
    }

    /// <summary>An arm that comes at the viewer grows from the shoulder on, and its hand stays where it is.</summary>
    static SKMatrix Towards(SKPoint shoulder, SKPoint hand, float near) => Leaning(shoulder, hand - shoulder, 1 / near, 1 - 1 / near);

    /// <summary>A weapon that points at the viewer is shorter, and grows towards its tip.</summary>
    static SKMatrix Pointed(SKPoint grip, SKPoint way, float thrust) => Leaning(grip, way, MathF.Min(1, Reach / way.Length) * (1 - thrust), thrust);

    /// <summary>Turns a flat thing out of the picture round its beginning.</summary>
    /// <param name="shorter">how long it then is, before it grows by being near</param>
    /// <param name="nearer">how much of its distance its end has lost</param>
    static SKMatrix Leaning(SKPoint from, SKPoint way, float shorter, float nearer)
    {
        var turn = MathF.Atan2(way.Y, way.X);
        return SKMatrix.CreateTranslation(-from.X, -from.Y).PostConcat(SKMatrix.CreateRotation(-turn)).PostConcat(SKMatrix.CreateScale(shorter, 1))
            .PostConcat(SKMatrix.Identity with { Persp0 = -nearer / (way.Length * shorter) })
            .PostConcat(SKMatrix.CreateRotation(turn)).PostConcat(SKMatrix.CreateTranslation(from.X, from.Y));
    }
}
