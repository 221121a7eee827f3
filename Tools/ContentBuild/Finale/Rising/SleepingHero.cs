/*
 * Paints a small likeness first, measures the box of its solid pixels, then paints the hero again
 * at the scale at which that box fills the picture inside its edge, over an aura in the key
 * light's colour.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>Who sleeps on the rarest card does so on the way to the enemy too.</summary>
static class SleepingHero
{
    const int Width = 900, Height = 800, Edge = 16;

    public static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        var glory = Glory.Of(card, default);
        var painter = new SculptPainter(book, studio, card, glory.Statue(book.Suit(card.Hero)), FilmHero.Bathed(glory.Light),
            new(FilmHero.Likeness, FilmHero.Likeness), FilmHero.Middle, FilmHero.Small);
        using var likeness = painter.Shape(FigurePart.All);
        var seen = WholeHero.Bounds(likeness);
        var larger = MathF.Min((Width - 2f * Edge) / seen.Width, (Height - 2f * Edge) / seen.Height);
        // The face is seldom the middle of the box, so its offset grows with the figure: 10 pixels
        // above it at three times the size becomes 30.
        var face = new SKPoint(Width / 2f, Height / 2f) + (FilmHero.Middle - new SKPoint(seen.MidX, seen.MidY)).Times(larger);
        using var hero = painter.On(new(Width, Height), face, FilmHero.Small * larger).Paint();
        return Picture.Photo(Width, Height, c =>
        {
            c.Aura(hero, glory.Light.Key.Thin(.4f), 14);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
        });
    }
}
