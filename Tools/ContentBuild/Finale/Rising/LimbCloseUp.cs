using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The weapon's hand or the feet of a hero in the suit, so near that they fill the picture.</summary>
sealed class LimbCloseUp(Suit suit, GloryLight light)
{
    /// <summary>Nothing that hangs on an arm is farther away from it.</summary>
    const float Sleeve = 42;

    static readonly Place _fromBelow = Place.World.Turned(16, -22, 6);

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
            14 => (9, 3, 26),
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

    /// <summary>From the knees to the soles, seen from near the ground: one foot carries the hero, the other comes down on us.</summary>
    public SKImage Legs(Statue statue, SKSizeI size)
    {
        const float scale = 6.3f, wide = 32, shoe = 23;
        new UnarmedStatue(statue).Build(_clay);
        _clay.Forms.RemoveAll(static form => form.Part == FigurePart.Ground);
        var hips = _clay.Body!.Hips;
        // the world's axes, once the body stands upright before us
        var turn = new Place(default, Seen(hips.Right.X, hips.Up.X, hips.Front.X), Seen(hips.Right.Y, hips.Up.Y, hips.Front.Y),
            Seen(hips.Right.Z, hips.Up.Z, hips.Front.Z));
        foreach (var form in _clay.Forms) form.Turn(hips.Origin, turn);
        var legs = _clay.Legs.ToDictionary(static leg => leg.Key,
            leg => new ArmJoints(hips.At(leg.Key * 7.5f, -2, 0), leg.Value.Knee, leg.Value.Ankle).Turned(hips.Origin, turn));
        var worn = _clay.Forms.ToLookup(form => legs.Where(leg => form.Points.TrueForAll(at => leg.Value.Distance(at) < wide))
            .OrderBy(leg => leg.Value.Distance(LungingStatue.Middle(form.Points))).Select(static leg => leg.Key).FirstOrDefault());
        foreach (var (side, leg) in legs)
        {
            var foot = _clay.Feet.MinBy(foot => Vector3.Distance(foot.Origin, _clay.Legs[side].Ankle));
            var (thigh, shin, toes) = side < 0 ? (Seen(-.3f, -1, 0), Seen(-.1f, -1, -.12f), Seen(-.6f, -.1f, 1)) : (Seen(.75f, -.75f, .95f), Seen(.12f, -1, -.1f), Seen(.8f, .1f, 1));
            var knee = leg.Shoulder + thigh.Unit() * StatueBody.Thigh;
            var moved = new MovedArm(leg, new(leg.Shoulder, knee, knee + shin.Unit() * StatueBody.Shin), turn.Way(foot.Front.X, foot.Front.Y, foot.Front.Z), toes);
            var sole = foot.At(0, -4, 7) - hips.Origin;
            sole = hips.Origin + turn.Way(sole.X, sole.Y, sole.Z);
            foreach (var form in worn[side])
                if (form.Points.TrueForAll(at => Vector3.Distance(at, sole) < shoe)) moved.Carry(form);
                else moved.Move([form]);
        }
        return Shoot(size, hips.Origin + Seen(8, -68, 8), scale);

        static Vector3 Seen(float x, float y, float z) => _fromBelow.Way(x, y, z);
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
