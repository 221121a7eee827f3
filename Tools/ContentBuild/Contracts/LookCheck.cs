using System.Text;
using System.Xml;
using System.Xml.Linq;
using Pelso.ContentBuild.Packing;
using Pelso.Engine.Interface;

namespace Pelso.ContentBuild.Contracts;

/// <summary>Finds colours, surfaces, signs and text styles that templates name and no file of the look has.</summary>
static class LookCheck
{
    const string List = ContentSources.ResourceFolder + "/UI/Kit/Look.txt";

    /// <summary>Each with its file and line. Painting must be over: what painters may name is less than this reads.</summary>
    public static IEnumerable<string> Breaches(IReadOnlyList<ContentFile> files)
    {
        if (files.FirstOrDefault(static file => file.Path == List) is not { } list) return [];
        var look = files.Where(static file => LookFiles.Holds(file.Path)).ToDictionary(static file => file.Path, Text);
        foreach (var file in Text(list).Split('\n')) Look.Read(file, look[file]);
        return from file in files
            where file.Path.EndsWith(".prefab", StringComparison.Ordinal)
            from attribute in XDocument.Parse(Text(file), LoadOptions.SetLineInfo).Descendants().Attributes()
            where !IsKnown(attribute.Name.LocalName.Split('.')[^1], attribute.Value)
            select $"{file.Path}:{((IXmlLineInfo)attribute).LineNumber}: the look has no '{attribute.Value}' for '{attribute.Name}'";
    }

    static bool IsKnown(string field, string value) => field switch
    {
        "color" => ColorWords.Parse(value) != null,
        "sprite" => value.Contains('/') || Look.FindSprite(value) != null,
        "style" => TextStyle.Known.ContainsKey(value),
        _ => true,
    };

    static string Text(ContentFile file) => Encoding.UTF8.GetString(file.Read());
}
