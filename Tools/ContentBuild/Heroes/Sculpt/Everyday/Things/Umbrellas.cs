namespace Pelso.ContentBuild.Heroes;

static class Umbrellas
{
    static readonly Stuff _steel = Stuff.Of("E4E8F8", Finish.Leather), _handle = Stuff.Of("8A5A3C", Finish.Leather);

    /// <summary>What one sees of an open one below its canopy.</summary>
    /// <param name="hold">where a hand is on it, up along the shaft</param>
    /// <param name="length">from there to the canopy</param>
    public static void UmbrellaStick(this Sculpture clay, Place hold, float length)
    {
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 5, 0), 1), new(hold.At(0, length, 0), 1)], null, 0, 40, 24);
        Crook(clay, hold);
    }

    static void Crook(Sculpture clay, Place hold) => clay.Tube(_handle, hold.Front, [new(hold.At(0, 8, 0), 1.2f), new(hold.At(0, -8, 0), 1.3f),
        new(hold.At(0, -15, 0), 1.3f), new(hold.At(-3, -19, 0), 1.3f), new(hold.At(-7, -18, 0), 1.3f), new(hold.At(-8.5f, -14, 0), 1.2f)], null, 0, 60, 16);
}
