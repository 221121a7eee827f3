namespace Pelso.ContentBuild.Heroes;

static class Umbrellas
{
    static readonly Stuff _steel = Stuff.Of("D4DCF0", Finish.Metal), _handle = Stuff.Of("8A5A3C", Finish.Leather), _red = Stuff.Of("E2324C"),
        _band = Stuff.Of("A81E44");

    /// <summary>What one sees of an open one below its canopy.</summary>
    /// <param name="hold">where a hand is on it, up along the shaft</param>
    /// <param name="length">from there to the canopy</param>
    public static void UmbrellaStick(this Sculpture clay, Place hold, float length)
    {
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 5, 0), .7f), new(hold.At(0, length, 0), .7f)], null, 0, 20, 12);
        Crook(clay, hold);
    }

    /// <summary>A closed one, whose cloth is wound round it.</summary>
    /// <param name="hold">where a hand is on it, up towards its tip</param>
    public static void FurledUmbrella(this Sculpture clay, Place hold)
    {
        Crook(clay, hold);
        clay.Tube(at => at.X is > .2f and < .26f ? _band : (at.Y * 5 + at.X * 4) % 1 < .12f ? _red.Fold : _red, hold.Front,
            [new(hold.At(0, 7, 0), 1.6f), new(hold.At(0, 9, 0), 3.6f), new(hold.At(0, 20, 0), 4.4f), new(hold.At(0, 40, 0), 3.2f), new(hold.At(0, 62, 0), 1)],
            static (along, around) => .7f * MathF.Sin((around * 5 + along * 4) * MathF.Tau) * (1 - along), 0, 120, 80);
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 60, 0), .7f), new(hold.At(0, 70, 0), .5f)], null, 0, 8, 12);
    }

    static void Crook(Sculpture clay, Place hold) => clay.Tube(_handle, hold.Front, [new(hold.At(0, 8, 0), 1.2f), new(hold.At(0, -8, 0), 1.3f),
        new(hold.At(0, -15, 0), 1.3f), new(hold.At(-3, -19, 0), 1.3f), new(hold.At(-7, -18, 0), 1.3f), new(hold.At(-8.5f, -14, 0), 1.2f)], null, 0, 60, 16);
}
