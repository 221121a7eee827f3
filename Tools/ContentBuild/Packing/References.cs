using System.Xml;

namespace Pelso.ContentBuild.Packing;

/// <summary>Finds the other files of the pack that a text file names, so that they are loaded before it.</summary>
public static class References
{
    public static IReadOnlyList<string> In(ContentFile file, ReadOnlyMemory<byte> bytes)
    {
        if (!file.Path.EndsWith(".prefab", StringComparison.OrdinalIgnoreCase)) return [];
        var names = new SortedSet<string>(StringComparer.Ordinal);
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(bytes.ToArray()));
            while (reader.Read())
                while (reader.MoveToNextAttribute())
                    if (reader.Value.Contains('/')) names.Add(reader.Value);
        }
        catch (XmlException e)
        {
            throw new ContentException($"{file.Path}:{e.LineNumber}: {e.Message}");
        }
        return [.. names];
    }
}
