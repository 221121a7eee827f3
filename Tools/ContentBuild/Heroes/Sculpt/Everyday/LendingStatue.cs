using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands under an umbrella, and holds out a second one by its middle, with the crook to whoever needs it.</summary>
sealed class LendingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _steel = Stuff.Of("D4DCF0", Finish.Metal), _green = Stuff.Of("2E8A5A", Finish.Leather), _wood = Stuff.Of("A8683A", Finish.Leather),
        _red = Stuff.Of("E8384E"), _band = Stuff.Of("A82238"), _gold = Stuff.Of("FFC84A", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(-14, 4, 9);
    protected override Place Chest => Place.World.Turned(-20, 14, -8) with { Origin = Hips.At(0, 30, 3) };
    protected override Vector3 Wind => new(10, 2, -4);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var shaft = new Vector3(-.09f, .84f, -.42f).Unit();
        var grip = body.Shoulder(1) + new Vector3(6, -7, 19);
        body.Hold(1, grip, shaft, 1.4f, new(.7f, -1, -.3f));
        clay.Tube(_steel, Vector3.UnitZ, [new(grip + shaft * 7, .7f), new(grip + shaft * 71, .6f)], null, 0, 20, 12);
        clay.Tube(_green, Vector3.UnitZ, [new(grip - shaft * 9, 1.5f), new(grip + shaft * 8, 1.3f)], null, 0, 12, 16);

        var lent = Place.Along(body.Shoulder(-1) + new Vector3(-10, -15, 37), new(-.22f, .85f, .5f), new(.2f, -.5f, .8f));
        body.Hold(-1, lent.Origin, lent.Up, 2, new(-.9f, -1, -.1f));
        Folded(clay, lent);
        body.Stand();
    }

    /// <summary>Its cloth is wound round the shaft and tied; the crook is above.</summary>
    static void Folded(Sculpture clay, Place at)
    {
        clay.Tube(mark => mark.X is > .7f and < .75f ? _band : (mark.Y + mark.X * 1.6f) * 4 % 1 < .12f ? _red.Fold : _red, at.Front,
            [new(at.At(0, -58, 0), .5f), new(at.At(0, -50, 0), 1.2f), new(at.At(0, -20, 0), 2.9f), new(at.At(0, -4, 0), 2.3f), new(at.At(0, 5, 0), 2.6f),
                new(at.At(0, 7, 0), 1.2f)], null, 0, 90, 40);
        clay.Tube(_gold, at.Front, [new(at.At(0, 6, 0), 1.5f), new(at.At(0, 8, 0), 1.5f)], null, 0, 4, 24);
        clay.Tube(_wood, at.Front, [.. Enumerable.Range(0, 13).Select(i => MathF.PI * 1.15f * i / 12).Select(turn =>
            new Ring(at.At(4.5f - 4.5f * MathF.Cos(turn), 17 + 4.5f * MathF.Sin(turn), 0), 1.35f)).Prepend(new(at.At(0, 7, 0), 1.3f))], null, 0, 90, 20);
    }
}
