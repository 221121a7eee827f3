using System.Buffers;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A value for each pixel. A statue takes hundreds of megabytes of them, so the next one gets the same memory.</summary>
/// <param name="isBlank">whether all are zero at first; else they are whatever was there before</param>
sealed class Sheet<T>(int count, bool isBlank = false) : IDisposable where T : struct
{
    readonly T[] _values = Take(count, isBlank);

    public ref T this[int pixel] => ref _values[pixel];

    public Span<T> From(int pixel) => _values.AsSpan(pixel);

    public void Dispose() => ArrayPool<T>.Shared.Return(_values);

    static T[] Take(int count, bool isBlank)
    {
        var values = ArrayPool<T>.Shared.Rent(count);
        if (isBlank) Array.Clear(values, 0, count);
        return values;
    }
}
