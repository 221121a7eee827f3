/*
 * Turns a Random into yes-or-no throws, even picks and weighted picks, each from a single draw.
 */
namespace Pelso.Server.Books;

/// <summary>The ways in which the server's dice are thrown.</summary>
public static class Chances
{
    public static bool Hits(this Random random, int chance, int outOf = 100) => random.Next(outOf) < chance;

    public static T OneOf<T>(this Random random, IReadOnlyList<T> things) => things[random.Next(things.Count)];

    public static T Weighted<T>(this Random random, IEnumerable<T> things, Func<T, int> weightOf)
    {
        List<(T Thing, int Weight)> weighed = [.. things.Select(thing => (thing, weightOf(thing)))];
        var left = random.Next(weighed.Sum(static each => each.Weight));
        // With weights 2, 0 and 3, a draw of 2 leaves 0, 0, then -3, so the third wins; weight 0
        // never does.
        return weighed.First(each => (left -= each.Weight) < 0).Thing;
    }
}
