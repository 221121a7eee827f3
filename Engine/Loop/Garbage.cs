using System.Runtime.InteropServices;
using Pelso.Engine.Sound;

namespace Pelso.Engine;

public static class Garbage
{
    static readonly nint Trim =
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "malloc_trim", out var trim) ? trim : 0;

    /// <summary>For those who keep what may be wanted again, and should now let go of what was not.</summary>
    internal static event Action? Collected;

    /// <summary>Frees all that is no longer used. Every thread stands still meanwhile, so the sound is mixed ahead first.</summary>
    public static void Collect()
    {
        SoundDevice.StockUp();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pixels go with their finalizers, and the C library keeps their room until it is asked for it.
        GC.WaitForPendingFinalizers();
        Collected?.Invoke();
        if (Trim != 0) unsafe { ((delegate* unmanaged<nuint, int>)Trim)(0); }
    }
}
