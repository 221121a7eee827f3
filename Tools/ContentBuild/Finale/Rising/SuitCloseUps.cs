using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The suit close by, where it comes over the hero, in pictures that lie one below the other: the hand with the weapon, the feet that come down, the
/// head that turns to us; and small below them the body of light of that last one.
/// </summary>
sealed class SuitCloseUps(LookBook book, Studio studio, OwnWays ways)
{
    const int Width = 1120, Height = 630, Shots = 3, Small = 2;

    /// <summary>Pixels per unit of the head.</summary>
    const float Scale = 1.12f;

    static readonly Lunge _taking = new(Place.World, new(new(36, 14, 34), new(.75f, .62f, .25f)));

    static readonly SKPoint _face = new(560, 275);

    public byte[] Paint(CardLook card)
    {
        var (suit, glory, size) = (book.Suit(card.Hero), Glory.Of(card, _face), new SKSizeI(Width, Height));
        var light = FilmHero.Bathed(glory.Light);
        var statue = new UnarmedStatue(glory.Statue(suit));
        var turning = new UnarmedStatue(ways.Posed(glory, suit, Moment.Suited));
        var head = new SculptPainter(book, studio, card with { Face = FilmHero.Assured }, turning, light, size, _face, Scale);
        return Picture.Photo(Width, Height * Shots + Height / Small, c =>
        {
            foreach (var (i, shot) in Figures().Index())
            {
                using var figure = shot;
                using var lit = Picture.Draw(Width, Height, sheet =>
                {
                    sheet.Aura(figure, card.Colour.Color().Mix(Tone.White, .2f), 12);
                    sheet.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
                    sheet.Bloom(figure, .2f);
                });
                c.DrawImage(lit, 0, i * Height, SKSamplingOptions.Default);
            }
            var shining = new SculptPainter(book, studio, card with { Face = FilmHero.Assured }, new StatueOfLight(turning), BodyOfLight.Within(light),
                new(Width / Small, Height / Small), _face.Times(1f / Small), Scale / Small);
            using var body = new BodyOfLight(shining, suit).Alone();
            c.DrawImage(body, 0, Height * Shots, SKSamplingOptions.Default);
        });

        LimbCloseUp Limb() => new(suit, light, ways);

        IEnumerable<SKImage> Figures() =>
        [
            Limb().Hand(ways.IsBare(card.Hero, Moment.Taking) ? statue : ways.Statue(card.Hero), ways.Fit(card.Hero, Moment.Taking, _taking), size),
            Limb().Legs(ways.Statue(card.Hero), size),
            head.Paint(),
        ];
    }
}
