using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs towards us from the water, with both hands in the air.</summary>
sealed class FleeingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-10, 10);
    static readonly Stuff _sand = Shore("FFDC80", .75f), _wet = Shore("F4BC70", .6f), _print = Shore("D89450", .5f),
        _foam = Shore("FFFFFF", .8f), _water = Shore("6AC8F0", .4f),
        _light = Stuff.Of("FFE8B4", glow: 1), _clod = Stuff.Of("E0A058", glow: 1);

    /// <summary>Sand and water run into each other without a line.</summary>
    static Stuff Shore(string colour, float glow) => Stuff.Of(colour, glow: glow) with { Kind = "shore" };

    protected override Place Hips { get; } = _view.Turned(-28, 14, 8);
    protected override Place Chest => _view.Turned(4, 20, -15) with { Origin = Hips.At(0, 29, 5) };
    protected override float Hands => 1.1f;
    protected override Vector3 Wind => new(-8, 6, -14);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-2, 27, 25), _view.Way(-1, -.6f, -.1f), _view.Way(-.2f, 1, .1f), _view.Way(.1f, .1f, -1)).Startle();
        body.Arm(1, body.Shoulder(1) + _view.Way(6, 26, 22), _view.Way(1, -.6f, -.1f), _view.Way(.1f, 1, .15f), _view.Way(-.1f, .15f, -1)).Startle();
        var step = Hips.Origin + _view.Way(-31, -62, 14);
        body.Leg(-1, Hips.Origin + _view.Way(-8, -2, 52), _view.Way(-1, .3f, .2f), _view.Way(-.1f, 1, 0));
        body.Leg(1, Hips.Origin + _view.Way(34, -34, -44), _view.Way(.2f, -1, .3f), _view.Way(.5f, -.6f, -.3f));
        clay.As(FigurePart.Ground, () =>
        {
            Splash(clay, step - _view.Way(0, 11, -6));
            Beach(clay, _view with { Origin = step - _view.Way(0, 10, 0) });
        });
    }

    /// <summary>Sand leaps up on both sides of his shoe, in light tongues with a darker rim.</summary>
    static void Splash(Sculpture clay, Vector3 from)
    {
        var dice = new Random(8);
        const int tongues = 10;
        clay.Ball(_clod, _view with { Origin = from - _view.Front * 8 }, 21, 2.6f, 7);
        for (var i = 0; i < tongues; i++)
        {
            var (side, flat) = (i % 2 * 2 - 1, i / 2 / (tongues / 2 - 1f));
            var (far, high, thick) = (5 + 15 * flat + 5 * dice.NextSingle(), 17 - 10 * flat + 5 * dice.NextSingle(), 3.4f - .6f * flat);
            Vector3 Arch(float t) => from + _view.Way(side * (5 + far * t), high * (2 * t - t * t), -8);
            Tongue(_clod, 1, 0);
            Tongue(_light, .62f, 3);
            var (at, size) = (1.25f + .3f * dice.NextSingle(), .9f + .8f * dice.NextSingle());
            clay.Ball(_clod, _view with { Origin = Arch(at) }, size * 1.4f, size * 1.4f, size);
            clay.Ball(_light, _view with { Origin = Arch(at) + _view.Front * 2 }, size * .9f, size * .9f, size);

            void Tongue(Stuff stuff, float share, float near)
            {
                Ring On(float t, float wide) => new(Arch(t * (.8f + .2f * share)) + _view.Front * near, thick * share * wide);
                clay.Tube(stuff, _view.Front, [On(0, 1), On(.3f, 1.05f), On(.6f, .75f), On(.85f, .5f), On(.96f, .42f), On(1, .1f)], null, 0, 20, 14);
            }
        }
    }

    /// <summary>The water runs out on it in a white hem.</summary>
    static void Beach(Sculpture clay, Place at) => clay.Sheet(mark => mark.X < .05f ? _foam : mark.X < .1f ? _water : mark.X < .13f ? _foam
        : IsTrodden(Ground(mark.X, mark.Y)) ? _print : mark.X < .3f + .04f * MathF.Sin(mark.Y * 23) ? _wet : _sand, (u, v) =>
    {
        var spot = Ground(u, v);
        return at.At(spot.X, 0, spot.Y);
    }, 0, null, 90, 160);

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
