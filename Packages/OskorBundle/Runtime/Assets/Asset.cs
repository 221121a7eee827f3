using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;

/// <summary>A file that the catalog lists, and what is known of its copy on this device.</summary>
public abstract class Asset(string name, ulong checksum, uint size, Label label) : IFile
{
    ulong _checksum = checksum;
    uint _sizeByte = size;
    bool _isVerified;

    public string Name => name;
    public Label Label => label;

    /// <summary>Set by the import that the asset belongs to.</summary>
    public Directory Directory { get; internal set; } = null!;

    public string Path => Directory.RelativeName + Name;
    public string RelativeName => Path;
    public string CurrentPath => "Assets/" + Path;
    public uint SizeByte => _sizeByte;
    public uint Length => _sizeByte;
    public bool IsBuiltIn => _checksum == 0;
    public bool Exists => IsBuiltIn || _isVerified;

    internal string FullPath => $"{PathGetter.Private}/{CurrentPath}";

    /// <summary>Where the file grows until it is whole.</summary>
    internal string PartPath => FullPath + ".part";

    public virtual IReadOnlyList<IFile> GetDependencies() => [];

    public bool IsFileInfo(uint size, ulong checksum) => _sizeByte == size && _checksum == checksum;

    public void SetFileInfo(uint size, ulong checksum)
    {
        (_sizeByte, _checksum) = (size, checksum);
        _isVerified = false;
    }

    /// <summary>Whether the same bytes would become the same object in both.</summary>
    internal virtual bool IsReadLike(Asset other) => other.GetType() == GetType();

    public bool IsLabelWithParent(string labelName) => Label.IsLabel(labelName) || Directory.IsLabelWithParent(labelName);

    /// <summary>Checks the copy on this device and remembers whether it is whole.</summary>
    public bool Verify() => _isVerified = IsWhole(FullPath);

    /// <summary>Whether a file holds exactly what the catalog says.</summary>
    public bool IsWhole(string path) => VerifyTask.CheckFile(path, _sizeByte, _checksum);

    internal void SetDownloaded() => _isVerified = true;

    /// <summary>Releases what is loaded of it and deletes what lies of it on this device.</summary>
    public void Destroy()
    {
        Unload();
        if (File.Exists(FullPath))
        {
            Logger.Log("Asset削除 " + CurrentPath);
            File.Delete(FullPath);
        }
        if (File.Exists(PartPath)) File.Delete(PartPath);
        _isVerified = false;
    }

    public virtual void Unload() { }
}

/// <summary>A file that is read as plain bytes.</summary>
public sealed class BinaryAsset(string name, ulong checksum, uint size, Label label) : Asset(name, checksum, size, label);
