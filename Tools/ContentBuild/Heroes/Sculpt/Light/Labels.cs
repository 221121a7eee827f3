using System.Collections.Concurrent;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of a few objects for each pixel, or none. They are kept as numbers, as the collector would follow millions of references.</summary>
sealed class Labels<T>(int count) : IDisposable where T : class
{
    readonly Sheet<ushort> _numbers = new(count, isBlank: true);
    readonly ConcurrentDictionary<T, ushort> _known = new(ReferenceEqualityComparer.Instance);
    T?[] _all = new T?[1];

    public T? this[int pixel] => _all[_numbers[pixel]];

    /// <summary>All that are on some pixel.</summary>
    public IEnumerable<T> Used => _known.Keys;

    public bool IsSame(int pixel, int other) => _numbers[pixel] == _numbers[other];

    public void Set(int pixel, T label)
    {
        // nearly always it is that of the pixel before
        var before = pixel > 0 ? _numbers[pixel - 1] : (ushort)0;
        var all = _all;
        // another thread may just have found that one
        _numbers[pixel] = before > 0 && before < all.Length && ReferenceEquals(all[before], label) ? before
            : _known.TryGetValue(label, out var number) ? number : Add(label);
    }

    ushort Add(T label)
    {
        lock (_known)
        {
            if (_known.TryGetValue(label, out var number)) return number;
            _all = [.. _all, label];
            return _known[label] = checked((ushort)(_all.Length - 1));
        }
    }

    public void Dispose() => _numbers.Dispose();
}
