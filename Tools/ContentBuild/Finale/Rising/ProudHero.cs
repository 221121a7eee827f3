using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who feels the new power with open arms, and the pride of the suit, each as a picture of its own.</summary>
sealed class ProudHero(LookBook book, Studio studio, OwnWays ways)
{
    public const string Face = "triumph";

    /// <summary>Before the eyes open.</summary>
    public const string Dream = "closed";

    static readonly SKSizeI _large = new(1200, 750);

    const float Edge = 16;

    /// <summary>Where the face is if the hero is seen from near by, and how large.</summary>
    static readonly SKPoint _near = new(570, 380);

    const float Near = 1.3f;

    static readonly Reach _open = new(new(36, -6, 12), new(1, -.1f, .4f));

    static readonly Reach _folded = new(new(-6, -14, 22), new(-.9f, .5f, 0), Elbow: new(1, -.7f, 0));

    /// <summary>Where wings grow, below the middle of the face and in its units, and how large their bearer is if they fill the picture.</summary>
    const float Back = 170, Child = .6f;

    /// <summary>The weapon lies across the picture with its broad side to us, or a hammer with its star.</summary>
    static Lunge Spread(Suit suit) => new(Place.World.Turned(8, -12, 0),
        suit.Weapon == Weapon.Hammer ? new(new(14, -14, 8), new(.3f, .7f, .65f)) : new(new(36, -6, 12), new(.8f, .6f, .05f)), _open, Bow: 8, IsBroad: true);

    /// <param name="isBorne">by somebody whom one sees too</param>
    public byte[] Pride(CardLook card, PridePart part, bool isBorne = false)
    {
        var suit = book.Suit(card.Hero);
        var (painter, proud) = Posed(card, part, Spread(suit));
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
            if (suit.Back != SuitBack.Butterfly) return;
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
            if (isBorne) Bearer(c, card, face, FilmHero.Small * larger);
        });
    }

    /// <summary>The hero so near that the picture ends at the waist, with hands that are still empty.</summary>
    public byte[] Delight(CardLook card, string face)
    {
        var (painter, _) = Posed(card, PridePart.Back, ways.FitAlone(card.Hero, Moment.Delight, Spread(book.Suit(card.Hero))), false, face);
        using var hero = painter.On(_large, _near, Near).Paint();
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Photo(_large.Width, _large.Height, c =>
        {
            c.Aura(hero, Glory.Of(card, default).Light.Key.Thin(.4f), 14);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print);
            c.Bloom(hero, .14f);
        });
    }

    /// <summary>Whoever has grown wings is still small and in the dark between them, with the arms before the heart.</summary>
    void Bearer(SKCanvas c, CardLook card, SKPoint face, float scale)
    {
        var (painter, proud) = Posed(card, PridePart.Back, Spread(book.Suit(card.Hero)) with { Strike = _folded, Free = _folded }, false, Dream);
        var (back, small) = (face + new SKPoint(0, Back * scale), Child * scale);
        using var bearer = painter.On(_large, back - new SKPoint(0, Back * small), small).Of(form => !proud.IsProud(form), true).Paint();
        var light = Glory.Of(card, default).Light.Key.Mix(Tone.White, .6f);
        using var shade = SKColorFilter.CreateColorMatrix([.3f, .06f, 0, 0, .05f, .08f, .14f, 0, 0, .01f, .08f, .06f, .16f, 0, .1f, 0, 0, 0, 1, 0]);
        using var dim = new SKPaint { ColorFilter = shade };
        c.Aura(bearer, light, 22);
        c.Silhouette(bearer, light, 3);
        c.DrawImage(bearer, 0, 0, SKSamplingOptions.Default, dim);
        foreach (var side in new[] { -1, 1 }) Lighting.Rim(c, bearer, new(side, .3f), 9, light);
    }

    (SculptPainter Painter, ProudStatue Statue) Posed(CardLook card, PridePart part, Lunge lunge, bool isArmed = true, string face = Face)
    {
        var (glory, suit) = (Glory.Of(card, default), book.Suit(card.Hero));
        var statue = ways.Card(card.Hero) == OnCard.Stands ? glory.Statue(suit) : ways.Statue(card.Hero);
        var proud = new ProudStatue(isArmed ? statue : new UnarmedStatue(statue), part);
        var look = card with { Face = face, Turn = 4, Pose = FilmHero.Pose, Gaze = 0, Rise = .5f };
        return (new(book, studio, look, new NearStatue(new LungingStatue(proud, lunge), 120), FilmHero.Bathed(glory.Light),
            new(FilmHero.Likeness, FilmHero.Likeness), FilmHero.Middle, FilmHero.Small), proud);
    }
}
