using System.Runtime.InteropServices;
using Pelso.Engine.Sound;

namespace Pelso.Engine;

public static class Garbage
{
    const int TrimThreshold = -1, TopPad = -2;
    const int MostOfAFrame = 64 << 20, UsualOfAFrame = 32 << 20;

    static readonly nint Trim = Find("malloc_trim"), SetOption = Find("mallopt");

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
        SoundDevice.StockUp();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pixels go with their finalizers, and the C library keeps their room until it is asked for it.
        GC.WaitForPendingFinalizers();
        Collected?.Invoke();
        GiveBack();
    }

    static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;

    static unsafe void GiveBack()
    {
        if (Trim != 0) ((delegate* unmanaged<nuint, int>)Trim)(0);
    }
}
