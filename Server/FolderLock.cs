namespace Pelso.Server;

/// <summary>Keeps a second copy of the program out of a data folder. The system takes the lock from a copy that dies.</summary>
public static class FolderLock
{
    /// <summary>What Linux, macOS and Windows answer for a file that another holds.</summary>
    static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    public sealed class Taken(string folder) : StartFailure(folder, "the game is running already on this folder");

    /// <exception cref="StartFailure">another copy has it, or the folder cannot be written</exception>
    public static IDisposable Take(string folder) => StartFailure.Guard(folder, () =>
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        try { return new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
        catch (IOException fault) when (Held.Contains(fault.HResult)) { throw new Taken(folder); }
    });
}
