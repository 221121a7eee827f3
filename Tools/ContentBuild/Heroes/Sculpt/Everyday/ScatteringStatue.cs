using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Throws up thousands of cards, and looks after them to where we are.</summary>
sealed class ScatteringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-10, 24);
    static readonly Stuff _paper = Stuff.Of("FFFCF4"), _red = Stuff.Of("E2424E"), _ink = Stuff.Of("A8A0C8");

    protected override Place Hips { get; } = _view.Turned(-16, 0, 7);
    protected override Place Chest => _view.Turned(12, -8, -8) with { Origin = Hips.At(0, 30, 0) };
    protected override Vector3 Wind => _view.Way(-10, 8, -6);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(29, 19, 32), new(.6f, -1, 0), new(.3f, 1, .3f), new(-.1f, .2f, -1)).Pose(15, (4, 8, 5), (2, 6, 4),
            (5, 10, 6), (9, 14, 8));
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-33, 10, 27), new(-.5f, -1, 0), new(-.5f, 1, .3f), new(.1f, .2f, -1)).Pose(15, (4, 8, 5), (2, 6, 4),
            (5, 10, 6), (9, 14, 8));
        body.Leg(-1, Hips.Origin + _view.Way(-8, -86, 4), _view.Way(0, 0, 1), _view.Way(-.2f, 0, 1));
        body.Leg(1, Hips.Origin + _view.Way(14, -78, -22), _view.Way(.3f, 0, 1), _view.Way(.3f, -.3f, 1));
        var dice = new Random(4000);
        for (var i = 0; i < 110; i++)
        {
            var at = new Vector3(dice.Next(-95, 96), dice.Next(-110, 70), dice.Next(-70, 62));
            // none before her face
            if (at.Z > -14 && at.X * at.X + at.Y * at.Y < 1000 + 16 * MathF.Max(0, at.Z) || at.Z > -20 && MathF.Abs(at.X) < 20 && at.Y < 0) continue;
            var place = (Place.World with { Origin = Eyes + at }).Turned(dice.Next(-60, 61), dice.Next(-50, 51), dice.Next(360));
            var bend = .8f + dice.NextSingle();
            clay.Sheet(mark => IsStar(mark.X - .34f, mark.Y - .5f) ? _red : mark.X is > .66f and < .7f or > .78f and < .81f && MathF.Abs(mark.Y - .5f) < .3f
                ? _ink : _paper, (u, v) => place.At((v - .5f) * 9, (.5f - u) * 13, bend * MathF.Sin(u * MathF.PI)), .15f, null, 16, 12);
        }
    }

    static bool IsStar(float down, float aside) => ClothPrint.Shows(PrintKind.Star, aside * 22, -down * 31);
}
