using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Pelso.ContentBuild.Packing;

/// <summary>The files of the look: the five that all screens share, then those of single screens. The game gets a list of them.</summary>
public sealed class LookFiles : IMaker
{
    const string Folder = ContentSources.ResourceFolder + "/UI/Kit";

    static readonly string[] Shared = [.. new[] { "Tokens", "Signs", "Surfaces", "Motions", "Shaders" }.Select(static name => $"{Folder}/{name}.xml")];

    public IReadOnlyList<string> Sources => [];

    /// <summary>In the order in which they are read.</summary>
    public static IEnumerable<string> All(string root) =>
        Shared.Union(Directory.GetFiles(Path.Combine(root, Folder), "*.xml").Select(static file => $"{Folder}/{Path.GetFileName(file)}")
            .Order(StringComparer.Ordinal));

    /// <summary>The colours and signs that pictures may show.</summary>
    public static IEnumerable<string> ForPainters(string root) => Shared[..2].Where(file => File.Exists(Path.Combine(root, file)));

    public static bool Holds(string path) => path.StartsWith(Folder + '/', StringComparison.Ordinal) && path.EndsWith(".xml", StringComparison.Ordinal);

    public static IEnumerable<XElement> Entries(string root, string file)
    {
        try { return XDocument.Load(Path.Combine(root, file), LoadOptions.SetLineInfo).Root!.Elements(); }
        catch (XmlException e) { throw new ContentException($"{file}:{e.LineNumber}: {e.Message}"); }
    }

    /// <summary>Names that are given twice, so that the later one would change the screens of the earlier.</summary>
    public static IEnumerable<string> Clashes(string root) =>
        from file in All(root)
        from entry in Entries(root, file)
        group $"{file}:{((IXmlLineInfo)entry).LineNumber}" by $"{entry.Name} '{(string?)entry.Attribute("name")}'" into places
        where places.Count() > 1
        select $"{places.Last()}: the {places.Key} is in {places.First()} already";

    public IEnumerable<Product> Products(string root)
    {
        var list = string.Join('\n', All(root));
        return [new($"{Folder}/Look.txt", list, () => Encoding.UTF8.GetBytes(list))];
    }
}
