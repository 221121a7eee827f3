namespace Pelso.Scene.Home;

public static class CharaOrder
{
    const long Moved = 17, Before = 9;

    /// <summary>As given, but that hero 17 stands right behind hero 9, or at the front of a list without hero 9.</summary>
    public static List<T> InListedOrder<T>(this IEnumerable<T> heroes, Func<T, long> charaId)
    {
        var ordered = heroes.ToList();
        var moved = ordered.FindAll(hero => charaId(hero) == Moved);
        ordered.RemoveAll(moved.Contains);
        ordered.InsertRange(ordered.FindIndex(hero => charaId(hero) == Before) + 1, moved);
        return ordered;
    }
}
