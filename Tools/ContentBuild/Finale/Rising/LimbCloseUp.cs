using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The weapon's hand or the feet of a hero in the suit, so near that they fill the picture.</summary>
/// <param name="made">of what the hero's statue is made; one that is drawn flat does not tell</param>
sealed class LimbCloseUp(Suit suit, SuitCloth made, GloryLight light)
{
    /// <summary>Nothing that hangs on an arm is farther away from it.</summary>
    const float Sleeve = 42;

    static readonly Physique _slim = new(16, 13, 10, 14, .9f, .95f);

    readonly Sculpture _clay = new();

    /// <summary>The hand that has taken the weapon.</summary>
    public SKImage Hand(Statue statue, Lunge lunge, SKSizeI size)
    {
        new LungingStatue(statue, lunge).Build(_clay);
        var arm = _clay.Arms[lunge.Side];
        // what the picture shows in its middle, seen from the wrist, and pixels for a centimetre
        var (ahead, above, scale) = suit.Hero switch
        {
            2 => (16, 12, 11.5f),
            9 => (17, 12, 12),
            // an empty fist
            14 => (3, 5, 21),
            _ => (7, 8, 15),
        };
        _clay.Forms.RemoveAll(form => form.Part != FigurePart.Weapon && form.Points.Exists(at => arm.Distance(at) > Sleeve));
        var hand = Shoot(size, arm.Wrist + new Vector3(lunge.Side * ahead, above, 0), scale);
        return lunge.Side > 0 ? hand : Picture.Draw(size.Width, size.Height, c =>
        {
            c.Scale(-1, 1, size.Width / 2f, 0);
            c.DrawImage(hand, 0, 0, SKSamplingOptions.Default);
        });
    }

    /// <summary>One foot comes down on its toes, and the other leg is bent.</summary>
    public SKImage Feet(SKSizeI size)
    {
        var plain = new Stuff(suit.Colour);
        var hips = Place.World.Turned(-52);
        var body = new StatueBody(_clay, _slim, hips, hips);
        foreach (var (side, ankle, knee, shin, toes) in new (int, Vector3, Vector3, Vector3, Vector3)[]
        {
            (1, new(-12, -78, 8), new(-.7f, .1f, .6f), new(-.62f, .78f, .1f), new(-.7f, -.7f, .25f)),
            (-1, new(24, -52, -12), new(-1, .3f, .5f), new(-.8f, .2f, .1f), new(-.2f, -1, .2f)),
        })
        {
            body.Leg(side, ankle, knee, made.Trousers ?? (_ => plain), .6f);
            _clay.Shoe(Place.Along(ankle, shin, toes), made.Shoe ?? (_ => plain), made.Sole ?? new(suit.Cloth), 2);
        }
        return Shoot(size, new(-9, -76, 0), 11);
    }

    /// <param name="middle">what the picture shows in its middle</param>
    /// <param name="scale">pixels for a centimetre</param>
    SKImage Shoot(SKSizeI size, Vector3 middle, float scale)
    {
        const int finer = 2, shadows = 1200;
        var lamp = new LampView(SculptLight.Toward(light), middle, size.Width / scale, shadows);
        using Raster dark = new(shadows, shadows, true), seen = new(size.Width * finer, size.Height * finer, false);
        var at = new Vector2(seen.Width, seen.Height) / 2;
        var lens = NearLens.On(middle, at, scale * finer, 110, at);
        dark.Draw(_clay.Forms, lamp);
        seen.Draw(_clay.Forms, lens);
        return new SculptLight(light, at, lens, seen, dark, lamp).Paint().All;
    }
}
