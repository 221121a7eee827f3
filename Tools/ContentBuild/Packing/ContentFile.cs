namespace Pelso.ContentBuild.Packing;

/// <summary>One file on its way into the pack. Equal keys promise equal bytes.</summary>
public sealed record ContentFile(string Path, string ClassName, string Key, Func<byte[]> Read)
{
    /// <summary>Files with the same word are made one after the other.</summary>
    public string? Batch { get; init; }

    public bool BeginsFirst { get; init; }

    /// <summary>Lies beside the packs as it is, for the server alone: a path without a folder.</summary>
    public bool IsForServer => !Path.Contains('/');
}
