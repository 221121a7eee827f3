/*
 * Turns the attributes of one element into typed values, throwing what `wrong` makes when one is
 * missing or malformed. The typed readers go through `Find`, which notes the name asked for. `End`
 * compares these notes with the attributes present, so it must come after the last read.
 */
using System.Xml.Linq;
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Drawing;

/// <summary>Reads the attributes of one element of a look file, and finds those that nobody asked for.</summary>
sealed class LookFields(XElement element, Func<XObject, string, Exception> wrong)
{
    readonly HashSet<string> _read = [];

    /// <summary>
    /// Leaves no note: an attribute that is only tested here still counts as unknown in `End`.
    /// </summary>
    public bool Has(string name) => element.Attribute(name) != null;

    public string Word(string name) => Find(name)?.Value ?? throw wrong(element, $"'{element.Name}' needs '{name}'");

    public string? WordOrNone(string name) => Find(name)?.Value;

    /// <summary>
    /// `empty` stands in only for a missing attribute; one that is present but malformed still
    /// throws.
    /// </summary>
    public float Number(string name, float? empty = null)
    {
        if (Find(name) is not { } attribute) return empty ?? throw wrong(element, $"'{element.Name}' needs '{name}'");
        return Values.Numbers(attribute.Value, 1)?[0] ?? throw wrong(attribute, $"'{attribute.Value}' in '{name}' is no number");
    }

    public ColorWords Color(string name, string? empty = null)
    {
        // The fallback is parsed like written words; without an attribute, the element gives the
        // place of a fault.
        var attribute = Find(name);
        var words = attribute?.Value ?? empty ?? throw wrong(element, $"'{element.Name}' needs '{name}'");
        return ColorWords.Parse(words) ?? throw wrong((XObject?)attribute ?? element, $"'{words}' is no colour");
    }

    public IReadOnlyList<ColorWords> Colors(string name)
    {
        // Spaces part the colours, so none may contain one; a blank attribute gives an empty list.
        var attribute = Find(name) ?? throw wrong(element, $"'{element.Name}' needs '{name}'");
        return [.. attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(words => ColorWords.Parse(words) ?? throw wrong(attribute, $"'{words}' is no colour"))];
    }

    public Ease Ease(string name) => Animation.Ease.Find(Word(name)) ?? throw wrong(element.Attribute(name)!, $"no ease '{Word(name)}'");

    public SKPath Path(string name)
    {
        var path = SKPath.ParseSvgPathData(Word(name)) ?? throw wrong(element.Attribute(name)!, $"'{Word(name)}' is no outline");
        // With even-odd filling, a contour inside another cuts a hole, whichever way it runs.
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    public SurfaceShape.Points? Points(string name, float radius = 0) => Find(name) is not { } attribute ? null
        : SurfaceShape.ReadPoints(attribute.Value, radius) ?? throw wrong(attribute, $"'{attribute.Value}' are no corners");

    public void End()
    {
        // Throws at the first attribute not noted.
        foreach (var attribute in element.Attributes())
            if (!_read.Contains(attribute.Name.LocalName)) throw wrong(attribute, $"'{element.Name}' has no '{attribute.Name}'");
    }

    XAttribute? Find(string name)
    {
        _read.Add(name);
        return element.Attribute(name);
    }
}
