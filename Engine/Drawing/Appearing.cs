namespace Pelso.Engine.Drawing;

/// <summary>What appears together is unpacked together, on all cores: drawn one after the other, each would wait for its own picture.</summary>
static class Appearing
{
    /// <summary>Where nothing is drawn, as in most tests, they would add up.</summary>
    const int Most = 512;

    static readonly List<Drawn> Waiting = [];

    public static void Add(Drawn drawn)
    {
        if (Waiting.Count < Most) Waiting.Add(drawn);
    }

    /// <summary>At the beginning of a picture.</summary>
    public static void Unpack()
    {
        foreach (var drawn in Waiting)
            if (drawn is { IsActive: true, Color.Alpha: > 0, Picture: { } picture }) Pixels.Start(picture);
        Waiting.Clear();
    }
}
