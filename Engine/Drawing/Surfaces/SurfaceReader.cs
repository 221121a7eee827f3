/*
 * Turns one XML element into a Surface. Read takes the attributes through LookFields and goes one
 * of two ways: an element with "like" becomes a recoloured copy of a surface in known, while
 * another one gets its own shape, colours and layers. For these, ReadLayer turns each child
 * element into one SurfaceLayer. Whatever names no known shape, layer, sign or surface ends the
 * reading with the exception that the caller's wrong makes.
 */
using System.Xml.Linq;

namespace Pelso.Engine.Drawing;

/// <summary>Reads the description of a surface: its outline in the element, its layers, from below, in the elements within.</summary>
static class SurfaceReader
{
    /// <param name="known">those that this one may be like, in another colour</param>
    public static Surface Read(XElement element, IReadOnlyDictionary<string, Surface> known, Func<XObject, string, Exception> wrong)
    {
        var fields = new LookFields(element, wrong);
        var name = fields.Word("name");
        // Such an element shares shape and layers with the other one, so its children are not
        // read. The other has to be in known before this one is read.
        if (fields.WordOrNone("like") is { } like)
        {
            var other = known.GetValueOrDefault(like) ?? throw wrong(element, $"no surface '{like}'");
            var color = fields.Color("color").On(default);
            fields.End();
            return other.In(name, color);
        }
        // Read before the shape, since corners and the named shapes all take it.
        var radius = fields.Number("radius", Space.Radius);
        SurfaceShape shape = fields.WordOrNone("shape") switch
        {
            null => fields.Points("corners", radius) ?? throw wrong(element, "a surface needs a shape or corners"),
            "slant" => new SurfaceShape.Slant(radius),
            "cut" => new SurfaceShape.Cut(fields.Number("cut", Space.Cut), radius),
            "round" => new SurfaceShape.Round(radius),
            var other => throw wrong(element, $"no shape '{other}'"),
        };
        var own = fields.Color("color", "white").On(default);
        var isFixed = fields.WordOrNone("fixed") == "yes";
        var signs = fields.Color("signs", "white").On(default);
        fields.End();
        // The order of the elements is kept, and Surface.Paint goes through it from the start, so
        // the first child lies lowest.
        return new(name, shape, [.. element.Elements().Select(layer => ReadLayer(layer, wrong))], own)
        {
            IsFixed = isFixed, Signs = signs,
        };
    }

    static SurfaceLayer ReadLayer(XElement element, Func<XObject, string, Exception> wrong)
    {
        var fields = new LookFields(element, wrong);
        SurfaceLayer layer = element.Name.LocalName switch
        {
            "shadow" => new SurfaceLayer.Shadow(fields.Number("drop"), fields.Number("blur"), fields.Color("color", "ink/38")),
            "line" => new SurfaceLayer.Line(fields.Number("width"), fields.Color("color")),
            "fill" => new SurfaceLayer.Fill(fields.Colors("color"), fields.WordOrNone("run") == "diagonal"),
            "rim" => new SurfaceLayer.Rim(fields.Number("width"), fields.Colors("color")),
            "part" => new SurfaceLayer.Part(fields.Points("corners") ?? throw wrong(element, "'part' needs 'corners'"), fields.Color("color")),
            "dots" => new SurfaceLayer.Dots(fields.Number("pitch", 8), fields.Color("color")),
            "stripes" => new SurfaceLayer.Stripes(fields.Points("corners"), fields.Number("width"), fields.Number("gap"), fields.Color("color")),
            "sign" => new SurfaceLayer.Sign(Look.FindSignPath(fields.Word("name")) ?? throw wrong(element, $"no sign '{fields.Word("name")}'"),
                fields.Number("size"), fields.Color("color"), fields.Color("edge", "main.edge")),
            "light" => new SurfaceLayer.Light(fields.Number("x"), fields.Number("y"), fields.Number("far"), fields.Color("color")),
            "glow" => new SurfaceLayer.Glow(fields.Number("radius"), fields.Color("color")),
            var other => throw wrong(element, $"a surface has no '{other}'"),
        };
        // Set here once for every kind of layer; the copy made by "with" keeps its kind. A missing
        // word gives an empty list, which IsOn takes as no restriction.
        layer = layer with { OnlyOn = Listed("on"), NotOn = Listed("notOn") };
        fields.End();
        return layer;

        // No main colour is known while reading, so these are resolved against the default one.
        // IsOn compares them exactly, alpha included.
        SKColor[] Listed(string word) => fields.Has(word) ? [.. fields.Colors(word).Select(static color => color.On(default))] : [];
    }
}
