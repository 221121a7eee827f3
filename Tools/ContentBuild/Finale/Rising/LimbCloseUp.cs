using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The weapon's hand or the feet of a hero in the suit, so near that they fill the picture.</summary>
sealed class LimbCloseUp(Suit suit, GloryLight light, OwnWays ways)
{
    /// <summary>Nothing that hangs on an arm is farther away from it.</summary>
    const float Sleeve = 42;

    /// <summary>A hand in a glove is nowhere farther from its wrist.</summary>
    const float Cuff = 30;

    readonly Sculpture _clay = new();

    /// <summary>The hand that has taken the weapon.</summary>
    public SKImage Hand(Statue statue, Lunge lunge, SKSizeI size)
    {
        new LungingStatue(statue, lunge).Build(_clay);
        var arm = _clay.Arms[lunge.Side];
        var middle = ways.Middle(suit.Hero);
        // what is worn round the neck would hang there empty
        var collars = _clay.Forms.GroupBy(static form => form.Group)
            .Where(worn => worn.Key != _clay.Body?.Group && IsBehind(LungingStatue.Middle([.. worn.SelectMany(static form => form.Points)])))
            .Select(static worn => worn.Key).ToHashSet();
        _clay.Forms.RemoveAll(form => form.Part != FigurePart.Weapon
            && (_clay.Pride.Contains(form) || collars.Contains(form.Group) || form.Points.Exists(at => arm.Distance(at) > Sleeve)));
        var hand = Shoot(size, arm.Wrist + new Vector3(lunge.Side * middle.X, middle.Y, 0), middle.Z);
        return lunge.Side > 0 ? hand : Picture.Draw(size.Width, size.Height, c =>
        {
            c.Scale(-1, 1, size.Width / 2f, 0);
            c.DrawImage(hand, 0, 0, SKSamplingOptions.Default);
        });

        bool IsBehind(Vector3 place) => Vector3.Dot(place - arm.Shoulder, arm.Upper) < 0;
    }

    /// <summary>From the knees to the soles.</summary>
    public SKImage Legs(Statue statue, SKSizeI size)
    {
        const float scale = 11;
        var foot = ways.Foot(suit.Hero);
        new UnarmedStatue(statue).Build(_clay);
        // a hand lies on the first one's knee
        if (foot == FootShot.Other)
            _clay.Forms.RemoveAll(form => _clay.Arms.Values.Any(arm => form.Points.TrueForAll(at => Vector3.Distance(at, arm.Wrist) < Cuff)));
        _clay.Forms.RemoveAll(form => form.Part is FigurePart.Ground or FigurePart.Guest || _clay.Pride.Contains(form));
        // seen from the front, the cloth of a gown would hang before them
        if (foot == FootShot.Front) _clay.Forms.RemoveAll(form => form.Points.Exists(at => _clay.Legs.Values.All(leg => IsFar(at, leg))));
        return Shoot(size, new Stride(_clay, foot).Take(), scale);

        bool IsFar(Vector3 at, (Vector3 Knee, Vector3 Ankle) leg) =>
            MathF.Min(Vectors.Distance(at, _clay.Body!.Hips.Origin, leg.Knee), Vectors.Distance(at, leg.Knee, leg.Ankle)) > Cuff;
    }

    /// <param name="middle">what the picture shows in its middle</param>
    /// <param name="scale">pixels for a centimetre</param>
    SKImage Shoot(SKSizeI size, Vector3 middle, float scale)
    {
        const int finer = 2, shadows = 1200;
        var lamp = new LampView(SculptLight.Toward(light), middle, size.Width / scale, shadows);
        using Raster dark = new(shadows, shadows, RasterDetail.Depth), seen = new(size.Width * finer, size.Height * finer, RasterDetail.Full);
        var at = new Vector2(seen.Width, seen.Height) / 2;
        var lens = NearLens.On(middle, at, scale * finer, 140, at);
        dark.Draw(_clay.Forms, lamp);
        seen.Draw(_clay.Forms, lens);
        return new SculptLight(light, at, lens, seen, new(dark, lamp)).Paint().All;
    }
}
