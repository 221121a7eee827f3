namespace OskorUI.Utility;

/// <summary>Empty lists for use within one operation.</summary>
public static class ListPool<T>
{
    static readonly ObjectPool<List<T>> s_ListPool = new(null, static list => list.Clear());

    public static List<T> Get() => s_ListPool.Get();
    public static void Release(List<T> list) => s_ListPool.Release(list);
}
