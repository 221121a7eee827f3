namespace Pelso.Scene.Home;

public static class CharaOrder
{
    const long Twin = 17, Original = 9;

    /// <summary>One hero has a second self, who stands right behind the first, or at the front without them.</summary>
    public static List<T> WithTwinBeside<T>(this IEnumerable<T> heroes, Func<T, long> charaId)
    {
        var ordered = heroes.ToList();
        var twins = ordered.FindAll(hero => charaId(hero) == Twin);
        ordered.RemoveAll(twins.Contains);
        ordered.InsertRange(ordered.FindIndex(hero => charaId(hero) == Original) + 1, twins);
        return ordered;
    }
}
