using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A value for each pixel. A statue takes hundreds of megabytes of them, which go with it: the runtime would keep so large arrays for each painter.
/// </summary>
/// <param name="isBlank">whether all are zero at first; else they are whatever was there before</param>
sealed unsafe class Sheet<T>(int count, bool isBlank = false) : IDisposable where T : unmanaged
{
    T* _values = (T*)(isBlank ? NativeMemory.AllocZeroed((nuint)count, (nuint)sizeof(T)) : NativeMemory.Alloc((nuint)count, (nuint)sizeof(T)));
    int _count = count;

    ~Sheet() => NativeMemory.Free(_values);

    public ref T this[int pixel]
    {
        get
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)pixel, (uint)_count, nameof(pixel));
            return ref _values[pixel];
        }
    }

    public Span<T> From(int pixel) => new Span<T>(_values, _count)[pixel..];

    public void Dispose()
    {
        NativeMemory.Free(_values);
        _values = null;
        _count = 0;
        GC.SuppressFinalize(this);
    }
}
