/*
 * Shows a place again in seven separate rings round one point, larger and tilted in them, so that
 * it seems to bend there. Stage turns and squashes the canvas round Source and then shifts the
 * origin back, so that Sound can paint in card coordinates. Sound clips to one ring after another,
 * paints the place and a tint into it, and ends with a wreath of bars.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who listen: rings of sound go out from them, and the place bends in each.</summary>
sealed class SoundGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    const int Rings = 7;

    SKPoint Source => new(Width * (.5f + Side * .14f), Height * .45f);

    /// <summary>Every hero hears from another side: rings stand upright or lie like those on water.</summary>
    protected override void Stage(SKCanvas c, Action<SKCanvas> place) => c.Move(Source.X, Source.Y, () =>
    {
        c.Save();
        // The turn further down is an argument, so it takes its number from Dice before this block
        // runs; the squash gets the next one.
        c.Scale(1.12f, .52f + .5f * Dice.NextSingle());
        c.Translate(-Source.X, -Source.Y);
        Sound(c, place);
        c.Restore();
    }, turn: Dice.Next(-32, 32));

    void Sound(SKCanvas c, Action<SKCanvas> place)
    {
        for (var i = Rings; i > 0; i--)
        {
            var radius = Radius(i);
            using var outer = Geo.Disc(Source.X, Source.Y, radius);
            // The band is 34 + 4i wide: 38 for ring 1, and 62 for ring 7 with its radius of 1250.
            using var inner = Geo.Disc(Source.X, Source.Y, radius - 34 - i * 4);
            c.Save();
            c.ClipPath(outer, SKClipOperation.Intersect, true);
            c.ClipPath(inner, SKClipOperation.Difference, true);
            c.Move(Source.X, Source.Y, () => c.Move(-Source.X, -Source.Y, () => place(c)), 1.22f, i % 2 == 0 ? 7 : -7);
            c.Fill(outer, new SKPoint(0, Source.Y - radius), new SKPoint(0, Source.Y + radius), Pale.Fade(.24f), Own.Fade(.26f), Second.Fade(.3f));
            c.Restore();
            c.Layer(SKBlendMode.Screen, () => Glow(c, outer, i % 3 == 0 ? Second : Own, i % 3 == 0 ? 4 : 2));
        }
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 48; i++)
                c.Move(Source.X, Source.Y, () =>
                {
                    // 48 bars at 7.5 degrees close the circle. Their feet stand 40 outside ring 3,
                    // at 418 + 40 = 458 from the source.
                    var tall = 30 + 120 * MathF.Abs(MathF.Sin(i * 1.7f) * MathF.Cos(i * .61f));
                    using var bar = Geo.Round(Geo.Box(-8, -Radius(3) - 40 - tall, 16, tall), 8);
                    c.Fill(bar, (i % 4 == 0 ? Second : Pale).Fade(.5f));
                }, turn: i * 7.5f);
        });
    }

    static float Radius(int ring) => 130 + ring * ring * 16f + ring * 48;
}
