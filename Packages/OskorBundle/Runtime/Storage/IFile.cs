namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

public interface IAsset
{
    string Name { get; }

    /// <summary>The path in the catalog.</summary>
    string RelativeName { get; }
}

public interface IFile : IAsset
{
    uint Length { get; }

    /// <summary>Built in, or lying whole on this device.</summary>
    bool Exists { get; }

    IReadOnlyList<IFile> GetDependencies();
}

public interface IDirectory
{
    IReadOnlyList<IFile> GetFiles();
    IReadOnlyList<IDirectory> GetDirectories();
}
