namespace Pelso.ContentBuild.Heroes;

/// <summary>Keeps the few results that were asked for last; whoever asks for one in the making waits for it.</summary>
sealed class Kept<TKey, TValue>(Func<TKey, TValue> make) where TKey : notnull
{
    /// <summary>One for each painter at work, which would else make it anew for each of its pictures, and some that come back.</summary>
    static readonly int Limit = Environment.ProcessorCount + 4;

    readonly LinkedList<(TKey Key, Lazy<TValue> Value)> _recent = [];

    public TValue Get(TKey key)
    {
        Lazy<TValue> value;
        lock (_recent)
        {
            var node = _recent.First;
            while (node != null && !node.Value.Key.Equals(key)) node = node.Next;
            if (node != null) _recent.Remove(node);
            else
            {
                node = new((key, new Lazy<TValue>(() => make(key))));
                if (_recent.Count == Limit) _recent.RemoveLast();
            }
            _recent.AddFirst(node);
            value = node.Value.Value;
        }
        return value.Value;
    }
}
