namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;

/// <summary>The label names that one catalog defines.</summary>
public sealed class Database(IEnumerable<string> names)
{
    public IReadOnlyList<string> Names { get; } = [.. names];
}

/// <summary>Which labels of its catalog a file or folder carries; bit i stands for the catalog's label i.</summary>
public sealed class Label(int flags, Database database)
{
    readonly Bit32 nameFlags = new(flags);

    public enum Name
    {
        Build, InvalidBuild, InvalidBuild_Android, InvalidBuild_iOS, Binary, Protect, CacheClear,
        BuiltIn, InvalidBuiltIn, InvalidBuiltIn_Android, InvalidBuiltIn_iOS,
    }

    public static string GetName(Name name) => $"OB_{name}";

    public bool IsLabel(string labelName)
    {
        for (var i = 0; i < Math.Min(database.Names.Count, Bit32.Size); i++)
            if (nameFlags[i] && database.Names[i].Contains(labelName, StringComparison.Ordinal))
                return true;
        return false;
    }
}
