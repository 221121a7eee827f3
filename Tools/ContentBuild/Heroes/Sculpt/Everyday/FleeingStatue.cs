using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us from the water, with both hands in the air.</summary>
sealed class FleeingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithLegs(1.12f), wear)
{
    static readonly Place _view = Place.World.Turned(-10, 10);
    static readonly Stuff _foam = Shore("FFFFFF", .8f), _water = Shore("6AC8F0", .4f), _shallow = Shore("A8E4F4", .6f);

    /// <summary>From a grain in the shade to one in the sun.</summary>
    static readonly Stuff[] _sand = [.. Stuff.Run("DA9450", "FFF2B8", Finish.Cloth, 30, "shore").Select(static grain => grain with { Glow = .7f })];

    /// <summary>Sand and water run into each other without a line.</summary>
    static Stuff Shore(string colour, float glow) => Stuff.Of(colour, glow: glow) with { Kind = "shore" };

    protected override Place Hips { get; } = _view.Turned(-28, 14, 8);
    protected override Place Chest => _view.Turned(20, 20, -14) with { Origin = Hips.At(0, 29, 5) };
    protected override float Hands => 1.1f;
    protected override Vector3 Wind => new(-8, 6, -14);
    public override float Away => 104;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-11, 33, 13), _view.Way(-1, -.4f, 0), _view.Way(0, 1, .1f), _view.Way(.1f, .2f, -1)).Wave(9);
        body.Arm(1, body.Shoulder(1) + _view.Way(17, 25, -10), _view.Way(.6f, -1, -.3f), _view.Way(.3f, 1, -.1f), _view.Way(-.1f, .15f, -1)).Wave(9);
        var step = Hips.Origin + _view.Way(-31, -62, 14);
        body.Leg(-1, Hips.Origin + _view.Way(-14, 3, 42), _view.Way(-1.6f, .9f, .1f), _view.Way(-.6f, .25f, 1));
        body.Leg(1, Hips.Origin + _view.Way(50, -10, -50), _view.Way(.5f, -1, .5f), _view.Way(.5f, -.8f, -.2f));
        clay.As(FigurePart.Ground, () => Beach(clay, _view with { Origin = step - _view.Way(0, 10, 0) }));
    }

    /// <summary>The water runs out on it in a white hem.</summary>
    static void Beach(Sculpture clay, Place at) => clay.Sheet(mark => Washed(mark.X, Ground(mark.X, mark.Y)), (u, v) =>
    {
        var spot = Ground(u, v);
        return at.At(spot.X, 0, spot.Y);
    }, 0, null, 90, 160);

    /// <summary>Foam and water up to where they have run, and beyond that sand.</summary>
    /// <param name="up">from the sea, 0, to the land, 1</param>
    static Stuff Washed(float up, Vector2 spot)
    {
        var lace = up + .012f * MathF.Sin(spot.X * .11f) + .006f * MathF.Sin(spot.X * .23f + 1);
        if (lace < .14f)
        {
            var bubble = Grit.At(spot.X * 2.4f, spot.Y * 2.4f);
            return lace is < .045f or > .115f ? bubble > .9f ? _shallow : _foam : bubble > .86f ? _foam : lace < .08f ? _water : _shallow;
        }
        // the wind has drawn ripples where the sand is dry
        var dry = Vectors.Step(.26f, .4f, up + .03f * MathF.Sin(spot.X * .08f));
        var ripple = MathF.Sin(spot.Y * .8f + 1.6f * MathF.Sin(spot.X * .09f) + .6f * MathF.Sin(spot.X * .23f));
        var grain = Grit.At(spot.X * 3, spot.Y * 3) - .5f;
        return Stuff.Of(_sand, .46f + .34f * dry + .09f * dry * ripple + .24f * grain - (IsTrodden(spot) ? .26f : 0));
    }

    static Vector2 Ground(float u, float v)
    {
        var edge = -92 + 7 * MathF.Sin(v * 15) + 3 * MathF.Sin(v * 41 + 1) + 90 * (v - .5f);
        return new((v - .5f) * 420, edge + u * (110 - edge));
    }

    /// <summary>Where his shoes have left their soles in the sand.</summary>
    static bool IsTrodden(Vector2 spot)
    {
        for (var step = 0; step < 3; step++)
        {
            var off = spot - new Vector2(20 + step * 23, 2 - step * 24 + step % 2 * 12);
            var (along, across) = (off.Y * .77f - off.X * .64f, off.X * .77f + off.Y * .64f);
            if (IsWithin(along - 6, across, 9, 5.4f) || IsWithin(along + 9, across, 6, 4.4f) || MathF.Abs(along) < 9 && MathF.Abs(across) < 3.4f) return true;
        }
        return false;
    }

    static bool IsWithin(float x, float y, float wide, float high) => x * x / (wide * wide) + y * y / (high * high) < 1;
}
