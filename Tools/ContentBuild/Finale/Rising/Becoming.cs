using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero in the air twice, side by side in one pose: in everyday clothes, and in the suit that takes their place.
/// </summary>
sealed class Becoming(LookBook book, Studio studio)
{
    public const string Face = "assured";

    /// <summary>Of the picture of each.</summary>
    const int Width = 800, Height = 750;

    const int Edge = 14, Soft = 70;

    /// <summary>Painted so much larger, as the lines round small fingers would hide their colour.</summary>
    const float Finer = 1.6f;

    static readonly Reach _up = new(new(30, 34, 6), new(.35f, 1, .1f)), _aside = new(new(36, -10, 10), new(1, -.1f, .3f));

    /// <summary>Some reach up into the light with one hand, some with both, and some lie on it with open arms.</summary>
    static Lunge Floating(int hero) => hero switch
    {
        1 or 8 or 10 or 14 => new(Place.World.Turned(0, -10, 0), _up, _up),
        5 or 7 or 13 or 16 => new(Place.World.Turned(0, -8, -5), _aside, _aside),
        3 or 9 or 11 or 15 => new(Place.World.Turned(0, -6, -6), _aside, _up),
        _ => new(Place.World.Turned(0, -6, 4), _up, _aside),
    };

    public byte[] Paint(CardLook card)
    {
        var (glory, clay) = (Glory.Of(card, default), new Sculpture());
        var suited = new UnarmedStatue(FilmHero.Statue(card.Hero, glory, book.Suit(card.Hero)));
        suited.Build(clay);
        var look = card with { Face = Face, Pose = FilmHero.Pose, Turn = 4 };
        (CardLook Look, Statue Statue)[] both =
            [(look with { Costume = 1 }, new EverydayTwin(book.Hero(card.Hero), book.Wear(card.Hero, 1), clay)), (look, suited)];
        SKRect[] bounds = [.. both.Select(each => Bounds(each.Look, each.Statue))];
        var (top, bottom) = (bounds.Min(static each => each.Top), bounds.Max(static each => each.Bottom));
        var larger = MathF.Min((Height - 2 * Edge) / (bottom - top), (Width - 2 * Edge) / bounds[0].Width);
        var face = new SKPoint(Width / 2f + (FilmHero.Middle.X - bounds[0].MidX) * larger, Edge + (FilmHero.Middle.Y - top) * larger);
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        return Picture.Photo(Width * both.Length, Height, c =>
        {
            foreach (var (i, (dressed, statue)) in both.Index())
            {
                using var figure = Painter(dressed, statue, new((int)(Width * Finer), (int)(Height * Finer)), face.Times(Finer),
                    FilmHero.Small * larger * Finer).Paint();
                c.DrawImage(figure, SKRect.Create(i * Width, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), print);
            }
            // a train or a wing is wider still
            foreach (var (edge, inside) in new[] { (Width, Width + Soft), (2 * Width, 2 * Width - Soft) })
            {
                c.Save();
                c.ClipRect(SKRect.Create(Math.Min(edge, inside), 0, Soft, Height));
                c.Wash(SKBlendMode.DstIn, new SKPoint(edge, 0), new SKPoint(inside, 0), Tone.White.Fade(0), Tone.White);
                c.Restore();
            }
        });

        SculptPainter Painter(CardLook dressed, Statue statue, SKSizeI size, SKPoint face, float scale) =>
            new(book, studio, dressed, new NearStatue(new LungingStatue(statue, Floating(card.Hero)), 170), FilmHero.Bathed(glory.Light), size, face, scale);

        SKRect Bounds(CardLook dressed, Statue statue)
        {
            using var shape = Painter(dressed, statue, new(FilmHero.Likeness, FilmHero.Likeness), FilmHero.Middle, FilmHero.Small).Shape(FigurePart.All);
            return WholeHero.Bounds(shape);
        }
    }
}
