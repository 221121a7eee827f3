using System.Text;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;

/// <summary>A file as it was packed: text, or the bytes of something that another part of the program reads.</summary>
public sealed record TextAsset(string Name, ReadOnlyMemory<byte> Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes.Span);
}
