namespace Pelso.ContentBuild.Heroes;

/// <summary>Keeps the few results that were asked for last; whoever asks for one in the making waits for it.</summary>
/// <param name="most">for what takes up much memory</param>
sealed class Kept<TKey, TValue>(Func<TKey, TValue> make, int most = int.MaxValue) where TKey : notnull
{
    /// <summary>Each painter at work would else make it anew for each of its pictures. Where there is memory for more, the next maker finds it too.</summary>
    readonly int _limit = Math.Min(most, Math.Max(Environment.ProcessorCount + 4, (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 29)));

    readonly LinkedList<(TKey Key, Lazy<TValue> Value)> _recent = [];

    public TValue Get(TKey key)
    {
        var value = Recent(key, new(() => make(key)));
        if (value.IsValueCreated) return value.Value;
        var made = value.Value;
        // what took long may have been pushed out in the making, and is about to be asked for again
        Recent(key, value);
        return made;
    }

    /// <summary>Puts a result before all others.</summary>
    /// <param name="value">if there is none for the key</param>
    Lazy<TValue> Recent(TKey key, Lazy<TValue> value)
    {
        lock (_recent)
        {
            var node = _recent.First;
            while (node != null && !node.Value.Key.Equals(key)) node = node.Next;
            if (node != null) _recent.Remove(node);
            else
            {
                node = new((key, value));
                if (_recent.Count == _limit) _recent.RemoveLast();
            }
            _recent.AddFirst(node);
            return node.Value.Value;
        }
    }
}
