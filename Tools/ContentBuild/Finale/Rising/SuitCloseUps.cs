using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The suit close by, where it comes over the hero, in pictures that lie one below the other: the hand with the weapon, the feet that come down, the
/// head that turns to us.
/// </summary>
sealed class SuitCloseUps(LookBook book, Studio studio)
{
    /// <summary>As the hero looks out of the new suit.</summary>
    public const string Face = "assured";

    const int Width = 1120, Height = 630, Shots = 3;

    /// <summary>Pixels per unit of the head.</summary>
    const float Scale = 1.12f;

    static readonly SKPoint _face = new(560, 275);

    public byte[] Paint(CardLook card)
    {
        var (glory, drawn, size) = (Glory.Of(card, _face), new DrawnCloseUp(book, card.Hero), new SKSizeI(Width, Height));
        return Picture.Photo(Width, Height * Shots, c =>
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
        });

        IEnumerable<SKImage> Figures() =>
        [
            drawn.Hand(size), drawn.Feet(size),
            new SculptPainter(book, studio, card with { Face = Face }, new UnarmedStatue(glory.Statue(book.Suit(card.Hero))), glory.Light, size, _face, Scale)
                .Paint(),
        ];
    }
}
