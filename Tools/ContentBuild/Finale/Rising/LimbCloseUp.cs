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

    readonly Stuff _sole = made.Sole ?? new(suit.Cloth);
    readonly Func<Vector3, Stuff> _hose = made.Trousers ?? Plain(suit.Colour), _shoe = made.Shoe ?? Plain(suit.Colour);

    readonly Sculpture _clay = new();

    /// <summary>The hand that has taken the weapon.</summary>
    public SKImage Hand(Statue statue, Lunge lunge, SKSizeI size)
    {
        new LungingStatue(statue, lunge).Build(_clay);
        var arm = _clay.Arms[lunge.Side];
        // a gauntlet is a hand itself, and a large one
        var isGauntlet = suit.Weapon == Weapon.Gauntlet;
        _clay.Forms.RemoveAll(form => form.Part != FigurePart.Weapon && form.Points.Exists(at => arm.Distance(at) > Sleeve));
        var hand = Shoot(size, arm.Wrist + new Vector3(lunge.Side * (isGauntlet ? 16 : 3), isGauntlet ? 12 : 5, 0), isGauntlet ? 11.5f : 21);
        return lunge.Side > 0 ? hand : Picture.Draw(size.Width, size.Height, c =>
        {
            c.Scale(-1, 1, size.Width / 2f, 0);
            c.DrawImage(hand, 0, 0, SKSamplingOptions.Default);
        });
    }

    /// <summary>One foot comes down on its toes, and the other leg is bent.</summary>
    public SKImage Feet(SKSizeI size)
    {
        var hips = Place.World.Turned(-52);
        var body = new StatueBody(_clay, _slim, hips, hips);
        foreach (var (side, ankle, knee, shin, toes) in new (int, Vector3, Vector3, Vector3, Vector3)[]
        {
            (1, new(-12, -78, 8), new(-.7f, .1f, .6f), new(-.62f, .78f, .1f), new(-.7f, -.7f, .25f)),
            (-1, new(24, -52, -12), new(-1, .3f, .5f), new(-.8f, .2f, .1f), new(-.2f, -1, .2f)),
        })
        {
            body.Leg(side, ankle, knee, _hose, .6f);
            _clay.Shoe(Place.Along(ankle, shin, toes), _shoe, _sole, 2);
        }
        return Shoot(size, new(-9, -76, 0), 11);
    }

    static Func<Vector3, Stuff> Plain(SKColor colour)
    {
        var stuff = new Stuff(colour);
        return _ => stuff;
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
