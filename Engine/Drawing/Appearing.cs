namespace Pelso.Engine.Drawing;

/// <summary>What appears together is unpacked together, on all cores: drawn one after the other, each would wait for its own picture.</summary>
static class Appearing
{
    /// <summary>Where nothing is drawn, as in most tests, they would add up.</summary>
    const int Most = 512;

    /// <summary>So many points take half a frame.</summary>
    const int Large = 700_000;

    static readonly List<Drawn> Waiting = [];

    public static void Add(Drawn drawn)
    {
        if (Waiting.Count < Most) Waiting.Add(drawn);
    }

    /// <summary>At the beginning of a picture.</summary>
    public static void Unpack()
    {
        foreach (var drawn in Waiting)
        {
            if (drawn.Picture is not { } picture) continue;
            if (drawn is { IsActive: true, Color.Alpha: > 0 }) Pixels.Start(picture);
            // Whoever gives a hidden image its picture will soon show it.
            else if (!drawn.IsDestroyed && picture.Width * picture.Height >= Large) Pixels.Prepare(picture);
        }
        Waiting.Clear();
    }
}
