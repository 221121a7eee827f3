namespace Pelso.Utility;

public static class PelsoIEnumerableUtility
{
    /// <summary>The rows of both, without those whose key came before: new rows go first, so that they replace old ones.</summary>
    public static IEnumerable<TSource> Union<TSource, TKey>(
        this IEnumerable<TSource> first, IEnumerable<TSource> second, Func<TSource, TKey> selector) => first.UnionBy(second, selector);
}
