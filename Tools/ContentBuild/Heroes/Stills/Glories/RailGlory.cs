/*
 * Paints a map of stars above three tracks of light that meet in one point, Horizon, with a flat
 * compass at their feet. Stage draws it all in one screened layer, so that it lightens what lies
 * beneath. Side enters the places of Horizon, tracks and compass alike, which keeps them in step
 * when the scene is mirrored.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who find the way: rails of light run to the horizon below a map of stars.</summary>
sealed class RailGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    SKPoint Horizon => new(Width * (.5f + Side * .2f), Height * .5f);

    protected override void Stage(SKCanvas c, Action<SKCanvas> place) => c.Layer(SKBlendMode.Screen, () =>
    {
        Stars(c);
        // Taking .1 off puts the feet at -1.05, 0 and 1.05 widths from the middle of the picture.
        foreach (var (foot, color) in new[] { (-.95f, Second), (.1f, Own), (1.15f, Second) }) Track(c, Width * (.5f + Side * (foot - .1f)), color);
        c.Glow(Horizon.X, Horizon.Y, 420, Pale.Fade(.8f));
        c.Move(Width * (.5f + Side * .1f), Height * .97f, () => Rose(c));
    });

    void Stars(SKCanvas c)
    {
        var pole = new SKPoint(Face.X, Face.Y - 60);
        for (var i = 1; i < 8; i++)
        {
            using var ring = Geo.Disc(pole.X, pole.Y, 130 + i * 105);
            c.Line(ring, Pale.Fade(.34f), i % 3 == 0 ? 5 : 2);
        }
        for (var i = 0; i < 12; i++)
            c.Move(pole.X, pole.Y, () =>
            {
                using var way = Curve.Poly(-1.5f, -240, 1.5f, -240, 1.5f, -1100, -1.5f, -1100);
                c.Fill(way, Pale.Fade(.3f));
            }, turn: i * 30 + 8);
        // ToArray keeps the points: they are gone through several times, and a bare query would
        // roll new stars on each pass.
        var stars = Enumerable.Range(0, 26).Select(_ => new SKPoint(Dice.Next(Width), Dice.Next((int)(Height * .56f)))).ToArray();
        foreach (var star in stars)
        {
            // Two stars that are each other's nearest draw the same line twice, which makes it
            // stronger.
            var next = stars.Where(other => other != star).MinBy(other => (other - star).LengthSquared);
            using var line = new SKPathBuilder();
            line.MoveTo(star);
            line.LineTo(next);
            using var way = line.Detach();
            c.Line(way, Second.Fade(.8f), 3);
        }
        foreach (var star in stars) c.Sparkle(star.X, star.Y, 12 + Dice.Next(26));
    }

    void Track(SKCanvas c, float foot, SKColor color)
    {
        for (var i = 0; i < 26; i++)
        {
            // The factor .82 crowds the sleepers toward Horizon: 1, .82, .67 and so on, down to
            // about .007 for the last.
            var near = MathF.Pow(.82f, i);
            Bar(near, near * .955f, -1.35f, 1.35f, color.Fade(.5f));
        }
        foreach (var side in new[] { -1f, 1 })
        {
            Rail(side, .22f, color.Fade(.35f));
            Rail(side, .09f, color);
            Rail(side, .035f, Tone.White);
        }

        void Rail(float at, float wide, SKColor tone) => Bar(1.1f, 0, at - wide, at + wide, tone);

        void Bar(float near, float far, float left, float right, SKColor tone)
        {
            using var bar = Geo.Poly(0, At(near, left), At(near, right), At(far, right), At(far, left));
            c.Fill(bar, tone);
        }

        // Near 0 is Horizon, and 1 is a point just below the picture, at 1.06 of its height; Rail
        // starts further still, at 1.1. One unit across is 128 wide at near 1.
        SKPoint At(float near, float across) => Curve.Mix(Horizon, new(foot + across * 128, Height * 1.06f), near);
    }

    /// <summary>A compass that lies on the ground.</summary>
    void Rose(SKCanvas c)
    {
        c.Save();
        // Squashes rings and needles alike, so that the compass lies flat; Restore has to come
        // after all of them.
        c.Scale(1, .3f);
        foreach (var radius in new[] { 400f, 470 })
        {
            using var ring = Geo.Disc(0, 0, radius);
            Glow(c, ring, Own, 5);
        }
        for (var i = 0; i < 16; i++)
            c.Move(0, 0, () =>
            {
                using var needle = Curve.Poly(0, i % 4 == 0 ? -460 : -380, i % 4 == 0 ? 36 : 14, -200, 0, -120, i % 4 == 0 ? -36 : -14, -200);
                c.Fill(needle, (i % 4 == 0 ? Second : Own).Fade(.4f));
            }, turn: i * 22.5f);
        c.Restore();
    }
}
