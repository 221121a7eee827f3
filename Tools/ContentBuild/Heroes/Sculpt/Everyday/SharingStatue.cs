using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Breaks a steamed bun in two.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _dough = Stuff.Of("FFF6E8"), _crumb = Stuff.Of("FFE8C0") with { Kind = "inside" },
        _filling = Stuff.Of("B8704A", Finish.Leather) with { Kind = "inside" }, _fat = Stuff.Of("CC8A60", Finish.Leather) with { Kind = "inside" },
        _leek = Stuff.Of("8CA45C", Finish.Leather) with { Kind = "inside" };

    protected override Place Hips { get; } = Place.World.Turned(16, 4, -5);
    protected override Place Chest => Place.World.Turned(-14, 10, 7) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var middle = Eyes + new Vector3(0, -30, 27);
        foreach (var side in new[] { -1, 1 })
        {
            Share(clay, body, side, middle + new Vector3(side * 10, side * 2, 0));
            body.Leg(side, Hips.Origin + new Vector3(side * 12, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
        }
    }

    /// <summary>A hand lies round the outside of its half.</summary>
    static void Share(Sculpture clay, DressedBody body, int side, Vector3 at)
    {
        const float wide = 8;
        Half(clay, Place.Along(at, new(0, 1, 0), new(side * -.75f, .25f, .6f)), wide);
        body.Arm(side, at + new Vector3(side * (wide + 2.6f), -6, -9), new(side, -1, -.2f), new(side * -.1f, .4f, .9f), new(side, -.1f, .25f)).Relax(28, 4);
    }

    /// <summary>Flat below, and domed above with folds that meet on top; torn through the middle.</summary>
    static void Half(Sculpture clay, Place place, float wide)
    {
        clay.Sheet(at => at.X < .46f && at.Y * 9 % 1 < .1f ? _dough.Fold : _dough, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.PI);
            var (round, fold) = (MathF.Sin(u * MathF.PI), 1 - .07f * MathF.Abs(MathF.Sin(v * MathF.PI * 7)) * Vectors.Step(.6f, .2f, u));
            return place.At(cos * round * wide * fold, High(MathF.Cos(u * MathF.PI)) * wide, -sin * round * wide * fold);
        }, 0, null, 48, 64);
        clay.Sheet(Inside, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            var torn = (.05f * MathF.Sin(v * 31) + .04f * MathF.Sin(v * 57 + 1)) * Vectors.Step(.66f, 1, u);
            return place.At(cos * u * wide, (.12f * (1 - u) + High(sin * u)) * wide, wide * (.2f * (1 - u * u) + torn));
        }, 0, null, 30, 90);

        static Stuff Inside(Vector3 at)
        {
            if (at.X + .04f * MathF.Sin(at.Y * 19) + .03f * MathF.Sin(at.Y * 44) > .62f) return _crumb;
            // minced, with leek in it
            var (sin, cos) = MathF.SinCos(at.Y * MathF.Tau);
            var (x, y) = (cos * at.X * 13, sin * at.X * 13);
            var bit = MathF.Sin(x + 2 * MathF.Sin(y * .7f)) * MathF.Sin(y * 1.2f + 2 * MathF.Sin(x * .8f));
            return bit > .84f ? _leek : bit < -.5f ? _fat : _filling;
        }

        static float High(float at) => at * (at > 0 ? .88f : .5f);
    }
}
