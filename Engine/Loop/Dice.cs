namespace Pelso.Engine;

/// <summary>Every chance that the game takes on the main thread, so that a seed makes a whole play repeatable.</summary>
public static class Dice
{
    public static Random Shared { get; private set; } = Random.Shared;

    public static void Seed(int seed) => Shared = new(seed);
}
