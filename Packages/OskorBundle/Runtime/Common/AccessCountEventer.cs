/*
 * Keeps a list of users and calls finishDel when Sub leaves it empty or ClearAll empties it.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Common;

/// <summary>Counts users of something and tells when the last one has gone.</summary>
public sealed class AccessCountEventer<T>(Action? finishDel) where T : class
{
    readonly LinkedList<T> items = [];

    public bool IsUsed => items.Count > 0;

    public bool IsItem(T item) => items.Contains(item);

    public void Add(T item)
    {
        ArgumentNullException.ThrowIfNull(item);
        // The same item may stand here more than once: added twice, it needs two calls of Sub
        // before it is gone.
        items.AddLast(item);
    }

    public bool Sub(T item)
    {
        ArgumentNullException.ThrowIfNull(item);
        var removed = items.Remove(item);
        if (items.Count == 0) finishDel?.Invoke();
        return removed;
    }

    public void ClearAll()
    {
        items.Clear();
        finishDel?.Invoke();
    }
}
