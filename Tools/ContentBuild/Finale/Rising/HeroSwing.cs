using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who raises the weapon, and behind whom the blow lies. Each fills its picture.</summary>
sealed class HeroSwing(LookBook book, Studio studio, OwnWays ways)
{
    static readonly SKSizeI _square = new(900, 900), _small = new(700, 700), _near = new(800, 800),
        _wide = new(920, 690), _screen = new(1200, 738), _call = new(1240, 860), _named = new(1400, 790);

    static readonly Lunge _raised =
        new(Place.World.Turned(24, -8, -16), new(new(30, 38, -4), new(-.5f, .9f, -.1f)), new(new(34, -6, 20), new(1, -.2f, .4f)), Bow: 30);

    /// <summary>A hammer is swung from beside the head; above it, it would not fit into the picture.</summary>
    static readonly Lunge _heaved = new(Place.World.Turned(14, -8, -16), new(new(18, 12, 14), new(.62f, .74f, .2f), 82),
        new(new(34, -6, 20), new(1, -.2f, .4f)), Bow: 30);

    /// <summary>On the way to the enemy, with the weapon still drawn back and the other hand ahead.</summary>
    static readonly Lunge _diving =
        new(Place.World.Turned(30, 14, 40), new(new(24, 34, 6), new(.5f, .86f, .1f), 0, 1.2f), new(new(34, -16, 16), new(1, -.3f, .2f)), Bow: 34,
            IsPassed: true);

    static readonly Lunge _leaving =
        new(Place.World.Turned(10, 8, 6), new(new(30, 38, -4), new(.5f, .9f, -.1f)), new(new(34, -6, 20), new(1, -.2f, .4f)));

    /// <summary>The weapon is clear of the head, and the legs are far behind.</summary>
    static readonly Lunge _bursting =
        new(Place.World.Turned(10, 34, 40), new(new(44, 26, 4), new(.8f, .6f, .1f), 0, 1.2f), new(new(34, 2, -16), new(1, .1f, -.3f)));

    /// <summary>On both feet, with the weapon towards us.</summary>
    static readonly Lunge _calling = new(Place.World.Turned(22, 16, 18), new(new(36, 0, 30), new(.74f, .62f, .22f), 0, 1.15f), Reach.Back);

    static readonly Lunge _stepping = new(Place.World.Turned(18, 34, 14), new(new(30, -4, 30), new(.34f, .8f, .5f)), Reach.Back);

    static readonly Lunge _through = new(Place.World.Turned(22, 16, 26), new(new(36, -24, 30), new(1, -.3f, .24f), 0, 1.2f), Reach.Back);

    /// <summary>On the picture the weapon ends where it does on that of <see cref="HeroStrike"/>, which is smaller.</summary>
    static readonly Aim _passed = new(new(1220, 915), new(1207, 640), 695, 20, .64f, 1.235f, 55);

    /// <summary>Still in flight, right before the enemy: the weapon is far behind the head, and the free hand aims.</summary>
    static readonly Lunge _coiled =
        new(Place.World.Turned(40, 6, 14), new(new(30, 26, 4), new(.6f, .8f, .1f), 0, 1.15f), new(new(28, -14, 20), new(1, -.1f, .3f)), Bow: 36,
            IsPassed: true);

    /// <summary>Of the enemy, on whoever is that near.</summary>
    public static readonly SKColor Glare = Tone.Hex("FFC45A");

    /// <summary>Everybody is glad of the new power in their own way.</summary>
    public const string Glad = "triumph";

    /// <summary>Once the weapon has passed.</summary>
    public const string After = "finish";

    /// <summary>Of the head of whoever stands before an enemy twice as large.</summary>
    public const string Upwards = "behold";

    public byte[] Raised(CardLook card) => Raised(card, Moment.Raised, FilmHero.Assured,
        ways.Card(card.Hero) is OnCard.Crouches or OnCard.Sleeps ? SteppingStatue.Flying : null);

    /// <summary>The same right before the blow.</summary>
    public byte[] Heaved(CardLook card) => Raised(card, Moment.Heaved, FilmHero.Face);

    /// <summary>In a door that has burst open.</summary>
    public byte[] Leaving(CardLook card) => Dark(new(book, studio, ways, card, ways.Fit(card.Hero, Moment.Any, _leaving), FilmHero.Face, 4, 150,
        Free(card.Hero, SteppingStatue.Low)), _small, 1);

    /// <summary>And out of it at us, from the foot to the end of the weapon in one line.</summary>
    public byte[] Bursting(CardLook card) => Dark(new(book, studio, ways, card, ways.Fit(card.Hero, Moment.Any, _bursting), FilmHero.Face, 10, 170,
        Free(card.Hero, SteppingStatue.Flying), Upwards), _wide);

    /// <summary>Out of the sky, once a draw has brought the hero.</summary>
    public byte[] Calling(CardLook card) => Shining(new(book, studio, ways, card, ways.Fit(card.Hero, Moment.Through, _calling), After, 12, 125,
        Free(card.Hero, SteppingStatue.Low)), _call, 1);

    /// <summary>Over a wide step, so near that the screen ends at the shins, and the weapon runs out over its edge.</summary>
    public byte[] Named(CardLook card)
    {
        const float face = 730, top = 56, seen = .76f, least = 1, most = 1.3f;
        var hero = new FilmHero(book, studio, ways, card, ways.Fit(card.Hero, Moment.Named, _stepping), Glad, 8, 90,
            Free(card.Hero, SteppingStatue.Low));
        var (crown, sole) = (hero.Crown(), hero.Solid().Max(static at => at.Y));
        var larger = Math.Clamp((_named.Height - top) / (seen * (sole - crown)), least / FilmHero.Small, most / FilmHero.Small);
        using var picture = hero.Paint(_named, new(face, top + (FilmHero.Middle.Y - crown) * larger), FilmHero.Small * larger);
        return hero.Shining(picture, Glory.Of(card, default).Light.Key, 6);
    }

    public byte[] Coiled(CardLook card) =>
        Shining(new(book, studio, ways, card, ways.Fit(card.Hero, Moment.Coiled, _coiled), FilmHero.Face, 0, pose: Upwards), _near, ahead: Glare);

    public byte[] Diving(CardLook card) =>
        Shining(new(book, studio, ways, card, ways.Fit(card.Hero, Moment.Dive, _diving), FilmHero.Face, 14,
            step: ways.Card(card.Hero) is OnCard.Crouches or OnCard.Flies ? SteppingStatue.Flying : null), _screen);

    /// <summary>An arrow and the nose of a rocket are always ahead.</summary>
    public static bool Passes(Weapon weapon) => weapon is not Weapon.Bow and not Weapon.Cannon;

    /// <summary>With the weapon at the end of its way. A hammer lies on the ground, which is the picture's lower edge.</summary>
    public byte[] Through(CardLook card)
    {
        var lunge = ways.Fit(card.Hero, Moment.Through, _through);
        return book.Suit(card.Hero).Weapon == Weapon.Hammer ? Shining(Hero(lunge), _wide, 1) : _passed.Paint(lunge, Hero);

        FilmHero Hero(Lunge posed) => new(book, studio, ways, card, posed, After, 12, 125, Free(card.Hero, SteppingStatue.Low));
    }

    /// <summary>Nothing, if the legs are to stay as on the card.</summary>
    Func<Statue, Lunge, SteppingStatue>? Free(int hero, Func<Statue, Lunge, SteppingStatue> step) => ways.Steps(hero, Moment.Through) ? step : null;

    byte[] Raised(CardLook card, Moment moment, string face, Func<Statue, Lunge, SteppingStatue>? step = null) => Shining(new(book, studio, ways, card,
        ways.Fit(card.Hero, moment, book.Suit(card.Hero).Weapon == Weapon.Hammer ? _heaved : _raised), face, 4, step: step), _square);

    /// <param name="end">0 puts the hero into the middle of the picture, 1 on its lower edge</param>
    /// <param name="ahead">of the light there, if there is any</param>
    static byte[] Shining(FilmHero hero, SKSizeI size, float end = 0, SKColor ahead = default)
    {
        var (at, scale) = Fill(hero, size, end);
        using var picture = hero.Paint(size, at, scale);
        return hero.Shining(picture, ahead);
    }

    /// <summary>Before a light, which leaves little of the hero but the outline: nobody sees that all within it is small.</summary>
    static byte[] Dark(FilmHero hero, SKSizeI size, float end = 0)
    {
        var (at, scale) = Fill(hero, size, end);
        // its pixels are either full or empty, and become smooth as they are drawn smaller
        using var outline = hero.Outline(new(2 * size.Width, 2 * size.Height), at.Times(2), 2 * scale);
        using var within = hero.Paint(new(size.Width / 2, size.Height / 2), at.Times(.5f), scale / 2);
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        using var picture = Picture.Draw(size.Width, size.Height, c =>
        {
            c.DrawImage(outline, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear));
            c.DrawImage(within, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear), inside);
        });
        return hero.Shining(picture);
    }

    /// <summary>Where the face is, and how large the hero, for the picture to be full.</summary>
    static (SKPoint At, float Scale) Fill(FilmHero hero, SKSizeI size, float end)
    {
        var solid = hero.Solid();
        var (left, top, right, low) = (solid.Min(static at => at.X), solid.Min(static at => at.Y), solid.Max(static at => at.X), solid.Max(static at => at.Y));
        var room = new SKPoint(size.Width - 2 * FilmHero.Edge, size.Height - 2 * FilmHero.Edge);
        // who stands on the ground is seen from so near that the screen has no room for all of the picture
        var high = room.Y * (1 - .1f * end);
        var larger = MathF.Min(FilmHero.Most / FilmHero.Small, MathF.Min(room.X / (right - left), high / (low - top)));
        var free = room - new SKPoint(right - left, low - top).Times(larger);
        var corner = new SKPoint(FilmHero.Edge + free.X / 2, FilmHero.Edge + free.Y * (1 + end) / 2);
        return (corner + (FilmHero.Middle - new SKPoint(left, top)).Times(larger), FilmHero.Small * larger);
    }
}
