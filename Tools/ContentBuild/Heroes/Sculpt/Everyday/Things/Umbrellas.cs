namespace Pelso.ContentBuild.Heroes;

static class Umbrellas
{
    static readonly Stuff _steel = Stuff.Of("D4DCF0", Finish.Metal), _handle = Stuff.Of("8A5A3C", Finish.Leather),
        _cloth = Stuff.Of("E8384A"), _band = Stuff.Of("A82444", Finish.Leather);

    /// <summary>What one sees of an open one below its canopy.</summary>
    /// <param name="hold">where a hand is on it, up along the shaft</param>
    /// <param name="length">from there to the canopy</param>
    public static void UmbrellaStick(this Sculpture clay, Place hold, float length)
    {
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 5, 0), .7f), new(hold.At(0, length, 0), .7f)], null, 0, 20, 12);
        Crook(clay, hold);
    }

    /// <summary>One that is closed, with a band round its cloth.</summary>
    /// <param name="hold">where a hand is on it, up towards its tip</param>
    public static void FurledUmbrella(this Sculpture clay, Place hold)
    {
        // its cloth lies in folds round the shaft
        clay.Tube(at => at.X is > .52f and < .6f ? _band : at.Y * 5 % 1 < .16f ? _cloth.Fold : _cloth, hold.Front, [new(hold.At(0, 8.5f, 0), 1.5f),
            new(hold.At(0, 10, 0), 2.6f), new(hold.At(0, 24, 0), 3.9f), new(hold.At(0, 36, 0), 3.1f), new(hold.At(0, 62, 0), .9f)], null, 0, 60, 48);
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 60, 0), .7f), new(hold.At(0, 67, 0), .5f)], null, 0, 8, 12);
        Crook(clay, hold);
    }

    static void Crook(Sculpture clay, Place hold) => clay.Tube(_handle, hold.Front, [new(hold.At(0, 8, 0), 1.2f), new(hold.At(0, -8, 0), 1.3f),
        new(hold.At(0, -15, 0), 1.3f), new(hold.At(-3, -19, 0), 1.3f), new(hold.At(-7, -18, 0), 1.3f), new(hold.At(-8.5f, -14, 0), 1.2f)], null, 0, 60, 16);
}
