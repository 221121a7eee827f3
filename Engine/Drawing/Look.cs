using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;
using Pelso.Engine.Animation;
using Pelso.Engine.Assets;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Drawing;

/// <summary>
/// The names by which templates call colours, times, texts, surfaces, signs and motions. They come from the look files,
/// of which a later one may use what an earlier one has named.
/// </summary>
public static class Look
{
    internal const float SignGrid = 48;

    static readonly Dictionary<string, Surface> Surfaces = [];
    static readonly Dictionary<string, SKPath> Signs = [];
    // Templates are read beside the main thread, and ask for these.
    static readonly ConcurrentDictionary<string, Sprite> Sprites = [];

    /// <summary>Where the typefaces of texts lie, by the names that text styles give them.</summary>
    public static Dictionary<string, string> FontFiles { get; } = [];

    public static void Read(string file, string text)
    {
        XElement root;
        try { root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!; }
        catch (XmlException fault) { throw new TextFileException(file, fault.LineNumber, fault.Message); }
        Exception Wrong(XObject place, string message) => new TextFileException(file, ((IXmlLineInfo)place).LineNumber, message);
        if (root.Name != "look") throw Wrong(root, $"'{root.Name}' in place of 'look'");
        foreach (var element in root.Elements())
        {
            var fields = new LookFields(element, Wrong);
            switch (element.Name.LocalName)
            {
                case "color": Values.Colors[fields.Word("name")] = fields.Color("value").On(default); break;
                case "time":
                    Values.Times[fields.Word("name")] = fields.Number("seconds");
                    if (fields.Has("ease")) Ease.Add(fields.Word("name"), fields.Ease("ease"));
                    break;
                case "text":
                    TextStyle.Known[fields.Word("name")] = new(fields.Word("font"), fields.Number("size"), fields.Number("lean", 0) * Space.Slant,
                        fields.Number("narrow", 1), fields.Number("lineStep", 1.5f));
                    break;
                case "shader": Material.Define(fields.Word("name"), element.Value); break;
                case "font": FontFiles[fields.Word("name")] = fields.Word("file"); break;
                case "sign": Signs[fields.Word("name")] = fields.Path("path"); break;
                case "surface":
                    var surface = SurfaceReader.Read(element, Surfaces, Wrong);
                    Surfaces[surface.Name] = surface;
                    continue;
                case "motion":
                    var clip = ClipReader.Read(element, Wrong);
                    Clip.Shared[clip.Name] = clip;
                    continue;
                default: throw Wrong(element, $"a look has no '{element.Name}'");
            }
            fields.End();
        }
        Sprites.Clear();
    }

    /// <summary>
    /// A surface by its name, or a sign: "sign-gift", or with an outline "sign-gift@ink". They take the colour of the image
    /// that shows them.
    /// </summary>
    public static Sprite? FindSprite(string name)
    {
        if (Sprites.TryGetValue(name, out var sprite)) return sprite;
        var surface = Surfaces.GetValueOrDefault(name) ?? FindSign(name);
        return surface == null ? null : Sprites[name] = Sprite.Of(surface);
    }

    public static SKPath? FindSignPath(string name) => Signs.GetValueOrDefault(name);

    static Surface? FindSign(string name)
    {
        if (!name.StartsWith("sign-")) return null;
        var parts = name["sign-".Length..].Split('@');
        if (!Signs.TryGetValue(parts[0], out var path)) return null;
        var fill = new SurfaceLayer.Fill([ColorWords.Parse("main")!], false);
        if (parts.Length == 1) return new(name, new SurfaceShape.Sign(path, SignGrid), [fill], SKColors.White);
        return ColorWords.Parse(parts[1]) is { } outline
            ? new(name, new SurfaceShape.Sign(path, SignGrid), [new SurfaceLayer.SignLine(SignGrid, outline), fill], SKColors.White)
            : null;
    }
}
