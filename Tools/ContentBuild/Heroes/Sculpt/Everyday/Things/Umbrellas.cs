namespace Pelso.ContentBuild.Heroes;

static class Umbrellas
{
    static readonly Stuff _steel = Stuff.Of("E4E8F8", Finish.Leather), _handle = Stuff.Of("8A5A3C", Finish.Leather),
        _cloth = Stuff.Of("F03A48") with { IsMatt = true }, _band = Stuff.Of("B01E3A"), _hub = Stuff.Of("3A3450", Finish.Leather);

    /// <summary>What one sees of an open one below its canopy.</summary>
    /// <param name="hold">where a hand is on it, up along the shaft</param>
    /// <param name="length">from there to the canopy</param>
    public static void UmbrellaStick(this Sculpture clay, Place hold, float length)
    {
        clay.Tube(_steel, hold.Front, [new(hold.At(0, 5, 0), 1), new(hold.At(0, length, 0), 1)], null, 0, 40, 24);
        clay.Tube(_hub, hold.Front, [new(hold.At(0, length - 4, 0), 1.4f), new(hold.At(0, length - 1, 0), 2), new(hold.At(0, length + 1.6f, 0), 2.6f)], null,
            0, 12, 24);
        clay.Tube(_handle, hold.Front, [new(hold.At(0, 8, 0), 1.2f), new(hold.At(0, -6, 0), 1.3f), new(hold.At(0, -8, 0), 1.8f),
            new(hold.At(0, -10, 0), 1.9f), new(hold.At(0, -11.4f, 0), 1)], null, 0, 40, 24);
    }

    /// <summary>One that is wound up.</summary>
    /// <param name="hold">where a hand is on its cloth, up towards the handle</param>
    public static void FoldedUmbrella(this Sculpture clay, Place hold)
    {
        const int ribs = 6;
        clay.Tube(at => at.X is > .7f and < .76f ? _band : (at.Y * ribs + at.X * 4) % 1 < .12f ? _cloth.Crease : _cloth, hold.Front,
            [new(hold.At(0, -50, 0), .6f), new(hold.At(0, -42, 0), 1.6f), new(hold.At(0, -22, 0), 2.9f), new(hold.At(0, 0, 0), 2.3f),
                new(hold.At(0, 5, 0), 2.1f), new(hold.At(0, 10.4f, 0), 2.7f), new(hold.At(0, 11, 0), 1)],
            static (t, turn) => .55f * MathF.Sin((turn * ribs + t * 4) * MathF.Tau), 0, 90, 90);
        // the ends of the ribs lie round the handle
        for (var i = 0; i < ribs; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / ribs);
            clay.Tube(_steel, hold.Front, [new(hold.At(cos * 2, 9.6f, sin * 2), .34f), new(hold.At(cos * 1.5f, 12.6f, sin * 1.5f), .3f)], null, 0, 6, 12);
        }
        clay.Tube(_steel, hold.Front, [new(hold.At(0, -56, 0), .5f), new(hold.At(0, -48, 0), .6f)], null, 0, 10, 12);
        Crook(clay, Place.Along(hold.At(0, 6, 0), -hold.Up, hold.Front));
    }

    static void Crook(Sculpture clay, Place hold) => clay.Tube(_handle, hold.Front, [new(hold.At(0, 8, 0), 1.2f), new(hold.At(0, -8, 0), 1.3f),
        new(hold.At(0, -15, 0), 1.3f), new(hold.At(-3, -19, 0), 1.3f), new(hold.At(-7, -18, 0), 1.3f), new(hold.At(-8.5f, -14, 0), 1.2f)], null, 0, 60, 16);
}
