namespace Pelso.ContentBuild.Packing;

/// <summary>One file on its way into the pack. Equal keys promise equal bytes.</summary>
public sealed record ContentFile(string Path, string ClassName, string Key, Func<byte[]> Read);
