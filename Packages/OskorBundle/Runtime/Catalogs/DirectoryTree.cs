/*
 * Turns the flat, numbered folder lists of a DirectoryGroup into linked Directory objects.
 * CreateDirectoryTree follows each path from the root and stores the folder where it ends, so a
 * folder's number is its place in Paths, not in Directories. The first path makes the root that
 * later ones start from, so the root's empty path has to come first.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs.Serializes;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Directory = Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets.Directory;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;

/// <summary>The folders of a catalog by the numbers that its files use.</summary>
public sealed class DirectoryTree
{
    readonly List<Directory> directories = [];

    public Directory Root => directories[0];

    public Directory GetDirectory(ushort number) => directories[number];

    /// <exception cref="ArgumentOutOfRangeException">the catalog names a folder that it does not hold</exception>
    public static DirectoryTree CreateDirectoryTree(DirectoryGroup group, Database labels)
    {
        var tree = new DirectoryTree();
        var made = new Dictionary<ushort, Directory>();
        foreach (var path in group.Paths)
        {
            // The first pass finds no stored folder and makes the nameless root; an empty path
            // then leaves it as it is.
            var place = tree.directories.Count > 0 ? tree.Root : new Directory("", null, new Label(0, labels));
            foreach (var index in path.Indexes)
            {
                if (index >= group.Directories.Count || group.Directories[index].NameIndex >= group.Names.Count)
                {
                    Logger.Log("ディレクトリパスを復元できません " + place.RelativeName);
                    throw new ArgumentOutOfRangeException(nameof(group), index, "no such folder in the catalog");
                }
                var meta = group.Directories[index];
                // Paths that share a folder must share one object: [0] and [0, 1] both pass
                // through the same Directory for 0.
                if (!made.TryGetValue(index, out var next))
                    made[index] = next = new Directory(group.Names[meta.NameIndex], place, new Label(meta.LabelValue, labels));
                place = next;
            }
            tree.directories.Add(place);
        }
        ArgumentOutOfRangeException.ThrowIfZero(tree.directories.Count);
        return tree;
    }
}
