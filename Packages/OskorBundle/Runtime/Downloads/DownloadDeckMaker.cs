/*
 * Walks the chosen files, then the chosen folders with all below them, and puts each file that
 * does not exist yet into one deck, along with the missing files it depends on.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>Gathers files and folders into a deck. Entries that the catalog did not know are passed over.</summary>
public sealed class DownloadDeckMaker
{
    public List<IFile?> Files { get; } = [];
    public List<IDirectory?> Directories { get; } = [];

    public DownloadDeckProgress CreateProgress()
    {
        var walked = new HashSet<IFile>();
        var missing = new List<IFile>();
        foreach (var file in Files) AddFile(file);
        var seen = new HashSet<IDirectory>();
        foreach (var directory in Directories) AddDirectory(directory);
        return new DownloadDeckProgress(missing);

        void AddFile(IFile? file)
        {
            if (file == null || !walked.Add(file)) return;
            // Needed files go in first, and even for a file that exists: if A needs B, the deck is
            // [B, A], or [B] when only B is missing. Marking A before this step ends a circle of
            // dependencies.
            foreach (var needed in file.GetDependencies()) AddFile(needed);
            if (!file.Exists) missing.Add(file);
        }

        void AddDirectory(IDirectory? directory)
        {
            if (directory == null || !seen.Add(directory)) return;
            foreach (var child in directory.GetDirectories()) AddDirectory(child);
            foreach (var file in directory.GetFiles()) AddFile(file);
        }
    }
}
