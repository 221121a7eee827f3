using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hugs a bucket of popcorn in the cinema, and eats on through her tears.</summary>
sealed class MovieStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(8, 10);
    static readonly Stuff _red = Stuff.Of("E2323F"), _white = Stuff.Of("FFF8F4"), _inside = Stuff.Of("C08848"),
        _corn = Stuff.Of("FFF8E4", glow: .4f) with { Kind = "corn" }, _butter = Stuff.Of("FFD878", glow: .4f) with { Kind = "corn" },
        _skin = Stuff.Of("C87A2E", glow: .2f) with { Kind = "corn" };

    protected override Place Hips { get; } = _view.Turned(-10, 0, 4);
    protected override Place Chest => _view.Turned(-16, 12, -8) with { Origin = Hips.At(0, 29, 4) };
    protected override bool IsSeated => true;
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bucket = _view.Turned(4, 12, 5) with { Origin = Eyes + _view.Way(-5, -28, 24) };
        Bucket(clay, bucket);
        clay.IsBefore = true;
        var bite = body.Pinch(1, Eyes + new Vector3(5, -14, 13), _view.Way(1, -.8f, .1f), new(-.55f, 1, 0), new(.7f, .1f, .6f), .8f);
        Popped(clay, Place.World with { Origin = bite + new Vector3(-3.6f, 1.8f, 1.4f) }, 2.6f, 5);
        clay.IsBefore = false;
        body.Arm(-1, bucket.At(-15, -7, 6), _view.Way(-1, -.5f, .2f), bucket.Way(1, .15f, .35f), bucket.Way(-.3f, .1f, 1)).Relax(16, 5);
    }

    /// <summary>Its place is the middle of its rim.</summary>
    static void Bucket(Sculpture clay, Place rim)
    {
        const float wide = 9.6f, high = 26;
        clay.Tube(at => at.Y * 14 % 1 < .5f ? _red : _white, rim.Front, [new(rim.At(0, -high, 0), wide * .74f), new(rim.At(0, 0, 0), wide)], null, 0, 40, 112);
        clay.Hoop(_white, new(rim.Origin, rim.Right, rim.Front, -rim.Up), wide, .6f);
        clay.Ball(_inside, rim, wide * .95f, 3, wide * .95f);
        var dice = new Random(23);
        for (var i = 0; i < 24; i++)
        {
            var (far, turn) = (MathF.Sqrt(i / 24f), i * 2.4f);
            var (sin, cos) = MathF.SinCos(turn);
            Popped(clay, rim.To(cos * far * wide * .86f, 4.6f - 3.4f * far * far, sin * far * wide * .86f), 2.3f + .7f * dice.NextSingle(), i);
        }
    }

    static readonly Vector3[] _lobes = [.. new Vector3[] { new(1, .2f, .3f), new(-.8f, .6f, .3f), new(-.3f, -.8f, .6f), new(.3f, .8f, -.6f), new(.2f, -.2f, -1),
        new(-.1f, .3f, 1) }.Select(Vectors.Unit)];

    /// <summary>A grain has burst into lobes of all sizes, between which it is yellow.</summary>
    static void Popped(Sculpture clay, Place at, float size, int seed)
    {
        var place = at.Turned(seed * 67, seed * 41, seed * 23);
        clay.Tube(mark => High(mark.X, mark.Y) switch { < .3f => _skin, < .5f => _butter, _ => _corn }, place.Front, [.. Enumerable.Range(0, 13).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / 12f * .98f + .01f));
            return new Ring(place.At(0, -cos * size * .6f, 0), size * .6f * sin);
        })], (t, turn) => size * .62f * High(t, turn) * MathF.Sin(t * MathF.PI), 0, 30, 36);

        // from 0 between the lobes to 1 on them
        static float High(float t, float turn)
        {
            var ((across, up), (sin, cos)) = (MathF.SinCos(t * MathF.PI), MathF.SinCos(turn * MathF.Tau));
            var nearest = _lobes.Max(lobe => Vector3.Dot(lobe, new(cos * across, -up, sin * across)));
            return Vectors.Step(.62f, .95f, nearest);
        }
    }
}
