using System.Runtime.InteropServices;
using Pelso.Engine.Sound;

namespace Pelso.Engine;

public static class Garbage
{
    const long WorthCollecting = 7 << 20, WorthShrinking = 24 << 20;

    /// <summary>The collector sees only the small part of a picture that is its own, and would let the screens of half a game pile up.</summary>
    const long MuchToKeep = 48 << 20;
    const double FirstLook = .3, SecondLook = 3;

    /// <summary>On a long stay in one screen, what its dialogs have left adds up.</summary>
    const double LongestHold = 30;

    const int TrimThreshold = -1, TopPad = -2;
    const int MostOfAFrame = 40 << 20, UsualOfAFrame = 20 << 20;

    static readonly nint Trim = Find("malloc_trim"), SetOption = Find("mallopt");

    /// <summary>Made once, as a screen that stands still shall leave nothing to collect.</summary>
    static readonly Giving Beside = new();

    static long _expected;
    static double _waited, _held;
    static bool _isGivingBack;

    /// <summary>Off where time counts and memory does not: what is no longer used then waits until the runtime needs its room.</summary>
    public static bool IsFetchedEarly { get; set; } = true;

    /// <summary>For those who keep what may be wanted again, and should now let go of what was not.</summary>
    internal static event Action? Collected;

    /// <summary>
    /// OpenGL in software takes up to 20 MB for each frame and frees them after it. The C library would hand them back to the system every time,
    /// and fetching them again takes longer than the drawing.
    /// </summary>
    internal static unsafe void KeepRoomOfFrames()
    {
        if (SetOption == 0) return;
        var set = (delegate* unmanaged<int, int, int>)SetOption;
        set(TrimThreshold, MostOfAFrame);
        set(TopPad, UsualOfAFrame);
    }

    /// <summary>Frees all that is no longer used. Every thread stands still meanwhile, so the sound is mixed ahead first.</summary>
    public static void Collect()
    {
        if (!IsFetchedEarly)
        {
            if (_expected >= MuchToKeep)
            {
                _expected = 0;
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true);
            }
            Collected?.Invoke();
            return;
        }
        SoundDevice.StockUp();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pixels go with their finalizers, and the C library keeps their room until it is asked for it.
        GC.WaitForPendingFinalizers();
        Collected?.Invoke();
        GiveBack();
    }

    /// <summary>Hands back the room that the collector holds since more was in use, if it is much.</summary>
    internal static void Shrink()
    {
        if (GC.GetGCMemoryInfo().TotalCommittedBytes - GC.GetTotalMemory(false) > WorthShrinking)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>Tells of a figure that has been let go of. Much of its screen goes with it, which the collector would leave for long.</summary>
    public static void Expect(long bytes)
    {
        _expected += bytes;
        if (_waited >= FirstLook) _waited = 0;
    }

    /// <summary>
    /// Frees what is young. What a tap sets going needs much room at once; the collection that this brings on would fall into the fullest frame
    /// and wait there for all threads that draw.
    /// </summary>
    internal static void MakeRoom()
    {
        if (IsFetchedEarly) GC.Collect(0, GCCollectionMode.Forced, blocking: true);
    }

    /// <summary>Collects beside the frames; twice, since the flow that has ended a screen may hold it a little longer.</summary>
    internal static void Step(double seconds)
    {
        if (!IsFetchedEarly) return;
        _held += seconds;
        if (_held >= LongestHold)
        {
            _held = 0;
            GiveBackBeside();
        }
        if (_expected < WorthCollecting) return;
        var before = _waited;
        _waited += seconds;
        if (_waited >= SecondLook)
        {
            (_expected, _waited) = (0, 0);
            GiveBackBeside();
        }
        else if (before >= FirstLook || _waited < FirstLook) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;

    /// <summary>One at a time: a test lets half a minute pass in no time, and its own work would never get a thread.</summary>
    static void GiveBackBeside()
    {
        if (Interlocked.Exchange(ref _isGivingBack, true)) return;
        ThreadPool.UnsafeQueueUserWorkItem(Beside, false);
    }

    /// <summary>Hands what the C library keeps free back to the system.</summary>
    public static unsafe void GiveBack()
    {
        if (Trim != 0) ((delegate* unmanaged<nuint, int>)Trim)(0);
    }

    sealed class Giving : IThreadPoolWorkItem
    {
        public void Execute()
        {
            GiveBack();
            Volatile.Write(ref _isGivingBack, false);
        }
    }
}
