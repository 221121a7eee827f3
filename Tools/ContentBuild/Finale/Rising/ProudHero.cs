using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who feels the new power with open arms, and the pride of the suit, each as a picture of its own.</summary>
sealed class ProudHero(LookBook book, Studio studio, OwnWays ways)
{
    public const string Face = "triumph";

    static readonly SKSizeI _size = new(1200, 675), _large = new(1200, 750);

    static readonly SKPoint _face = new(600, 235);

    /// <summary>Pixels per unit of the head.</summary>
    const float Scale = .78f;

    const float Edge = 16;

    static readonly Reach _open = new(new(36, -6, 12), new(1, -.1f, .4f));

    /// <summary>Beside the head the weapon stands free.</summary>
    static readonly Reach _armed = _open with { Tip = new(.1f, 1, .3f) };

    /// <summary>The weapon lies across the picture with its broad side to us, or a hammer with its star.</summary>
    static Lunge Spread(Suit suit) => new(Place.World.Turned(8, -12, 0),
        suit.Weapon == Weapon.Hammer ? new(new(14, -14, 8), new(.3f, .7f, .65f)) : new(new(36, -6, 12), new(.8f, .6f, .05f)), _open, Bow: 8, IsBroad: true);

    public byte[] Hero(CardLook card)
    {
        var open = new Lunge(Place.World.Turned(8, -12, 0), _armed, _open, Bow: 8);
        // a quiver is no pride
        var (painter, proud) = Posed(card, book.Suit(card.Hero).Weapon == Weapon.Bow ? PridePart.Weapon : PridePart.Back,
            ways.FitAlone(card.Hero, Moment.Proud, open), !ways.IsBare(card.Hero, Moment.Proud));
        using var hero = painter.On(_size, _face, Scale).Of(proud.IsWorn, true).Paint();
        return Picture.Photo(_size.Width, _size.Height, c =>
        {
            c.Aura(hero, Glory.Of(card, default).Light.Key.Thin(.4f), 14);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
            c.Bloom(hero, .14f);
        });
    }

    public byte[] Pride(CardLook card, PridePart part)
    {
        var (painter, proud) = Posed(card, part, Spread(book.Suit(card.Hero)));
        var alone = painter.Of(proud.IsProud, false);
        using var likeness = alone.Shape(FigurePart.All);
        var seen = WholeHero.Bounds(likeness);
        var larger = MathF.Min((_large.Width - 2 * Edge) / seen.Width, (_large.Height - 2 * Edge) / seen.Height);
        var face = new SKPoint(_large.Width / 2f, _large.Height / 2f) + (FilmHero.Middle - new SKPoint(seen.MidX, seen.MidY)).Times(larger);
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        using var pride = alone.On(_large, face, FilmHero.Small * larger).Paint();
        return Picture.Photo(_large.Width, _large.Height, c =>
        {
            c.Aura(pride, Glory.Of(card, default).Light.Key.Thin(.4f), 14);
            c.DrawImage(pride, 0, 0, SKSamplingOptions.Default, print);
            if (book.Suit(card.Hero).Back != SuitBack.Butterfly) return;
            // light shines through wings, most of all near the heart, but not through their veins
            using var veined = SKColorFilter.CreateColorMatrix([0, 3, 0, 0, -.52f, 0, 3.2f, 0, 0, -.86f, 0, 3.2f, 0, 0, -.8f, 0, 0, 0, 1, 0]);
            using var veins = new SKPaint { BlendMode = SKBlendMode.Multiply, ColorFilter = veined };
            c.DrawImage(pride, 0, 0, SKSamplingOptions.Default, veins);
            c.Layer(SKBlendMode.ColorDodge, () =>
            {
                c.DrawImage(pride, 0, 0, SKSamplingOptions.Default);
                c.Wash(SKBlendMode.SrcIn, new SKPoint(_large.Width / 2f, _large.Height / 2f), _large.Width * .5f,
                    Tone.Hex("341408"), Tone.Hex("281008"), Tone.Hex("180A04"), SKColors.Black);
            });
        });
    }

    (SculptPainter Painter, ProudStatue Statue) Posed(CardLook card, PridePart part, Lunge lunge, bool isArmed = true)
    {
        var (glory, suit) = (Glory.Of(card, default), book.Suit(card.Hero));
        var statue = ways.Card(card.Hero) == OnCard.Stands ? glory.Statue(suit) : ways.Statue(card.Hero);
        var proud = new ProudStatue(isArmed ? statue : new UnarmedStatue(statue), part);
        var look = card with { Face = Face, Turn = 4, Pose = FilmHero.Pose, Gaze = 0, Rise = .5f };
        return (new(book, studio, look, new NearStatue(new LungingStatue(proud, lunge), 120), FilmHero.Bathed(glory.Light),
            new(FilmHero.Likeness, FilmHero.Likeness), FilmHero.Middle, FilmHero.Small), proud);
    }
}
