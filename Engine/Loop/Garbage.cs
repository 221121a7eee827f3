using System.Runtime.InteropServices;
using Pelso.Engine.Sound;

namespace Pelso.Engine;

public static class Garbage
{
    const long WorthCollecting = 7 << 20;
    const double FirstLook = .3, SecondLook = 3;

    const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3, LargePages = 14;
    const int MostOfAFrame = 128 << 20, UsualOfAFrame = 64 << 20, LargestPicture = 32 << 20;

    static readonly nint Trim = Find("malloc_trim"), SetOption = Find("mallopt"), MoveEnd = Find("sbrk"), Advise = Find("madvise");

    static nint _heap, _heapEnd;

    static long _expected;
    static double _waited;

    /// <summary>For those who keep what may be wanted again, and should now let go of what was not.</summary>
    internal static event Action? Collected;

    /// <summary>
    /// OpenGL in software takes up to 20 MB for each frame and frees them after it, and pictures come and go. The C library would hand them back to
    /// the system every time, and fetching them again takes longer than the drawing: on a virtual machine up to 40 µs for each small page.
    /// </summary>
    internal static unsafe void KeepRoomOfFrames()
    {
        if (SetOption == 0 || MoveEnd == 0 || Advise == 0) return;
        var set = (delegate* unmanaged<int, int, int>)SetOption;
        set(TrimThreshold, MostOfAFrame);
        set(TopPad, UsualOfAFrame);
        set(MapThreshold, LargestPicture);
        if (_heap == 0) _heap = HeapEnd() & -Environment.SystemPageSize;
        FetchLargePages();
    }

    /// <summary>Lets the heap grow before it must, since only what has not been touched yet comes in large pages.</summary>
    static unsafe void FetchLargePages()
    {
        if (_heap == 0 || _heapEnd == HeapEnd()) return;
        NativeMemory.Free(NativeMemory.Alloc(LargestPicture / 2));
        _heapEnd = HeapEnd();
        ((delegate* unmanaged<nint, nint, int, int>)Advise)(_heap, _heapEnd - _heap, LargePages);
    }

    static unsafe nint HeapEnd() => ((delegate* unmanaged<nint, nint>)MoveEnd)(0);

    /// <summary>Frees all that is no longer used. Every thread stands still meanwhile, so the sound is mixed ahead first.</summary>
    public static void Collect()
    {
        SoundDevice.StockUp();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pixels go with their finalizers, and the C library keeps their room until it is asked for it.
        GC.WaitForPendingFinalizers();
        Collected?.Invoke();
        GiveBack();
    }

    /// <summary>Tells of pixels that have been let go of. The collector sees only their small handle, and would take its time.</summary>
    public static void Expect(long bytes)
    {
        _expected += bytes;
        if (_waited >= FirstLook) _waited = 0;
    }

    /// <summary>Collects beside the frames; twice, since the flow that has ended a screen may hold it a little longer.</summary>
    internal static void Step(double seconds)
    {
        FetchLargePages();
        if (_expected < WorthCollecting) return;
        var before = _waited;
        _waited += seconds;
        if (_waited >= SecondLook)
        {
            (_expected, _waited) = (0, 0);
            ThreadPool.QueueUserWorkItem(static _ => GiveBack());
        }
        else if (before >= FirstLook || _waited < FirstLook) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;

    static unsafe void GiveBack()
    {
        if (Trim != 0) ((delegate* unmanaged<nuint, int>)Trim)(0);
    }
}
