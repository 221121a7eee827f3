/*
 * Tests each file against the contracts whose path pattern covers it. Whole loads the XML and
 * fills in the templates, timelines and motions it names; then a contract's Subject picks elements
 * and its Holds is evaluated on each. Breaches joins the resulting messages with those of the look
 * and transformation checks. Templates are read only while the caller enumerates, so broken XML
 * throws at that point.
 */
using System.Xml;
using System.Xml.Linq;
using System.Xml.XPath;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Worlds;

namespace Pelso.ContentBuild.Contracts;

/// <summary>Holds the templates and timelines of a pack to their contracts, each as the game will see it with all that it names.</summary>
sealed class ContractCheck(IReadOnlyList<ContentFile> files)
{
    /// <summary>
    /// Paths that differ only in case count as duplicates and make the constructor throw.
    /// </summary>
    readonly Dictionary<string, ContentFile> _files = files.ToDictionary(static file => file.Path, StringComparer.OrdinalIgnoreCase);
    readonly List<ContentFile> _look = [.. files.Where(static file => LookFiles.Holds(file.Path))];
    readonly Dictionary<ContentFile, XElement> _read = [];

    /// <summary>A pack without any staging makes no promise about transformations.</summary>
    public IEnumerable<string> Breaches() => TemplateBreaches().Concat(LookCheck.Breaches(files))
        .Concat(_files.Keys.Any(static path => path.Contains("/QuarvelSequences/"))
            ? TransformationContract.Breaches(World.Of(Checkout.Find()), _files.Keys) : []);

    /// <summary>Each with its file and line.</summary>
    IEnumerable<string> TemplateBreaches() =>
        from contracts in Contract.All.GroupBy(static contract => contract.Files)
        let paths = new PathPatterns([contracts.Key])
        from file in files
        where paths.Match(file.Path)
        from contract in contracts
        from subject in Whole(file).XPathSelectElements(contract.Subject)
        // What comes from a used template has no line here, and is told of in its own file.
        where subject is IXmlLineInfo line && line.HasLineInfo() && !(bool)subject.XPathEvaluate($"boolean({contract.Holds})")
        select $"{file.Path}:{((IXmlLineInfo)subject).LineNumber}: needs {contract.Needs}, or the game waits for ever";

    XElement Whole(ContentFile file)
    {
        if (_read.TryGetValue(file, out var top)) return top;
        // The tree is remembered before it is filled in, so files that name each other in a circle
        // get the tree as it stands instead of recursing for ever.
        try { _read[file] = top = XDocument.Load(new MemoryStream(file.Read()), LoadOptions.SetLineInfo).Root!; }
        catch (XmlException e) { throw new ContentException($"{file.Path}:{e.LineNumber}: {e.Message}"); }
        // The list is fixed before anything is inserted; inserted elements come from trees that
        // went through Whole themselves.
        foreach (var element in top.Descendants().ToList())
        {
            switch (element.Name.LocalName)
            {
                case "use" when Named((string?)element.Attribute("template"), ".prefab") is { } used:
                    // Takes the children of the root's children, ahead of what the use already
                    // holds. They have a parent, so LINQ to XML inserts copies and the remembered
                    // template stays unchanged.
                    element.AddFirst(used.Elements().Elements());
                    break;
                case "Director" when Named((string?)element.Attribute("timeline"), ".playable") is { } timeline:
                    element.Add(new XElement(timeline));
                    break;
                case "state" when (string?)element.Attribute("motion") is { } motion:
                    element.Add(_look.Select(Whole).Elements("motion").Where(shared => (string?)shared.Attribute("name") == motion).Elements());
                    break;
                case "track" when ((string?)element.Attribute("keys"))?.Split(' ', StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } keys:
                    // Gives XPath plain attributes for the first and last value: keys of '0:0.2
                    // 1:0.8' become from 0.2 and to 0.8.
                    element.SetAttributeValue("from", keys[0].Split(':')[^1]);
                    element.SetAttributeValue("to", keys[^1].Split(':')[^1]);
                    break;
            }
        }
        return top;
    }

    /// <summary>
    /// Takes the first candidate path with this ending that the pack contains; null, when there is
    /// none, leaves the naming element as it was.
    /// </summary>
    XElement? Named(string? reference, string ending) => reference != null && AssetReference.Candidates(reference)
        .Where(path => path.EndsWith(ending, StringComparison.Ordinal)).Select(_files.GetValueOrDefault).FirstOrDefault(static file => file != null) is { } file
        ? Whole(file) : null;
}
