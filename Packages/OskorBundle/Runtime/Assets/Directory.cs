/*
 * Builds the folder tree of a catalog and finds folders in it by path. Each folder enters itself
 * into its parent's list as it is created, so the tree grows from the root down and a parent must
 * exist before its children. Labels are inherited: a folder counts as labelled when it or any
 * folder above it carries the label.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;

/// <summary>A folder of the catalog.</summary>
public sealed class Directory : IDirectory
{
    public Directory(string name, Directory? parent, Label label)
    {
        (Name, Parent, Label) = (name, parent, label);
        // The root leaves its own name out: "a" below it gets "a/", and "b" below that "a/b/".
        RelativeName = parent == null ? "" : $"{parent.RelativeName}{name}/";
        parent?.Directories.Add(this);
    }

    public string Name { get; }
    public Directory? Parent { get; }
    public Label Label { get; }
    public List<Asset> Assets { get; } = [];
    public List<Directory> Directories { get; } = [];

    /// <summary>The path from the root with a slash at its end; the root's is empty.</summary>
    public string RelativeName { get; }

    public IReadOnlyList<IFile> GetFiles() => Assets;
    public IReadOnlyList<IDirectory> GetDirectories() => Directories;

    public bool IsLabelWithParent(string labelName) => Label.IsLabel(labelName) || Parent?.IsLabelWithParent(labelName) == true;

    public static Directory? GetDirectory(Directory root, string directoryPath)
    {
        // Empty parts are dropped, so "" gives the root itself and "A//b\" looks for "a", then
        // "b". Names are compared exactly with the lowered path.
        var found = root;
        foreach (var name in directoryPath.ToLowerInvariant().Split(['/', '\\'], StringSplitOptions.RemoveEmptyEntries))
            if ((found = found.Directories.Find(d => d.Name == name)) == null)
                return null;
        return found;
    }
}
