/*
 * Turns the XML of one template into flat lists of node and component plans that point to each
 * other by index. ReadNode walks the elements and adds plans, and Use copies in the plans of
 * another template with their indexes shifted. Only when the whole tree is read does Bind give the
 * components written here their fields, so that a reference may point to something further down. A
 * reader serves a single file, and its lists become the Template. Faults are thrown as
 * TextFileException with the line they stand on.
 */
using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using Pelso.Engine.Assets;

namespace Pelso.Engine.Templates;

/// <summary>Reads a template file: elements in small letters are structure, the others components.</summary>
public sealed class TemplateReader
{
    /// <summary>
    /// Anchors and pivot by name, with y growing upwards. "top-fill" spans the width along the
    /// upper edge: from (0, 1) to (1, 1), hung at (.5, 1).
    /// </summary>
    static readonly Dictionary<string, (Vector2 Min, Vector2 Max, Vector2 Pivot)> Places = new()
    {
        ["center"] = Point(.5f, .5f), ["top"] = Point(.5f, 1), ["bottom"] = Point(.5f, 0),
        ["left"] = Point(0, .5f), ["right"] = Point(1, .5f), ["top-left"] = Point(0, 1), ["top-right"] = Point(1, 1),
        ["bottom-left"] = Point(0, 0), ["bottom-right"] = Point(1, 0),
        ["fill"] = (Vector2.Zero, Vector2.One, new(.5f, .5f)),
        ["top-fill"] = (new(0, 1), Vector2.One, new(.5f, 1)), ["bottom-fill"] = (Vector2.Zero, new(1, 0), new(.5f, 0)),
        ["left-fill"] = (Vector2.Zero, new(0, 1), new(0, .5f)), ["right-fill"] = (new(1, 0), Vector2.One, new(1, .5f)),
    };

    /// <summary>
    /// A node takes no attributes but these. On a use they are never tried as fields of the root's
    /// components, so a new word here hides a field of that name.
    /// </summary>
    static readonly HashSet<string> NodeWords =
        ["id", "name", "at", "pos", "size", "inset", "anchors", "pivot", "scale", "angle", "active", "layer", "listed", "template"];

    /// <summary>What a use may change of a node inside.</summary>
    static readonly HashSet<string> PartWords = ["at", "pos", "scale"];

    // Reflection would otherwise take most of the time of reading.
    static readonly ConcurrentDictionary<Type, List<FieldInfo>> KnownFields = [];
    /// <summary>
    /// Shared by readers on any thread, hence concurrent.
    /// </summary>
    static readonly ConcurrentDictionary<FieldInfo, FieldAttribute> KnownMarks = [];

    readonly string _file;
    readonly ITemplateSource _source;
    /// <summary>
    /// A parent stands before its children. Template.Create and IdScope rely on that, and indexes
    /// into both lists are kept in plans, so entries may only be appended.
    /// </summary>
    readonly List<NodePlan> _nodes = [];
    readonly List<ComponentPlan> _components = [];
    /// <summary>
    /// Components written in this file, which still wait for Bind; those from used templates were
    /// bound when their own file was read. Plans are records, but each has its own Fields list,
    /// which compares by reference. So two like components on one node remain different keys, and
    /// filling the list does not change the key.
    /// </summary>
    readonly Dictionary<ComponentPlan, XElement> _written = [];
    /// <summary>
    /// Indexes of nodes: those with listed="no", those with listed="yes", and the roots of used
    /// templates.
    /// </summary>
    readonly HashSet<int> _unlisted = [], _listed = [], _uses = [];
    readonly IdScope _scope = new();

    TemplateReader(string file, ITemplateSource source)
    {
        _file = file;
        _source = source;
    }

    /// <param name="file">named in errors; without folder and ending it is also the template's name</param>
    public static Template Read(string file, string text, ITemplateSource source)
    {
        XElement root;
        // Without SetLineInfo the errors thrown later could not name a line.
        try { root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!; }
        catch (XmlException fault) { throw new TextFileException(file, fault.LineNumber, fault.Message); }
        return new TemplateReader(file, source).Read(root);
    }

    Template Read(XElement root)
    {
        if (root.Name != "template") throw Wrong(root, $"'{root.Name}' in place of 'template'");
        var tops = root.Elements().ToArray();
        if (tops.Length != 1) throw Wrong(root, "a template has one node at its top");
        var name = Path.GetFileNameWithoutExtension(_file);
        // The file's name and the template's layer go to the top node only, as defaults for what
        // it does not say itself.
        ReadNode(tops[0], -1, 0, name, root.Attribute("layer"));
        // Used components are not in _written and are passed over here.
        for (var i = 0; i < _components.Count; i++)
            if (_written.TryGetValue(_components[i], out var element)) Bind(i, element);
        return new Template(name, _file, _nodes, _components);
    }

    void ReadNode(XElement element, int parent, int level, string? name, XAttribute? layer)
    {
        if (element.Name == "use")
        {
            Use(element, parent, level, name);
            return;
        }
        if (element.Name != "node") throw Wrong(element, $"'{element.Name}' is neither node nor use, and components stand inside a node");
        foreach (var attribute in element.Attributes())
            if (!NodeWords.Contains(attribute.Name.LocalName)) throw Wrong(attribute, $"a node has no '{attribute.Name}'");
        var id = element.Attribute("id")?.Value;
        var index = _nodes.Count;
        // Added before its children are read, so that they get a parent index that exists. The
        // name is the first there is of: its own, the given one, the id, "node".
        _nodes.Add(new(element.Attribute("name")?.Value ?? name ?? id ?? "node", id, parent, level,
            ReadLayer(element.Attribute("layer") ?? layer), Flag(element, "active", true), ReadPlace(element.Attribute), _scope));
        Remember(element, index);
        foreach (var child in element.Elements())
        {
            // The first letter decides: a capital means a component, anything else a node or a
            // use.
            if (!char.IsUpper(child.Name.LocalName[0]))
            {
                ReadNode(child, index, level + 1, null, null);
                continue;
            }
            ReadComponent(child, index);
        }
    }

    void ReadComponent(XElement element, int node)
    {
        var type = ComponentTypes.Find(element.Name.LocalName, out var trouble) ?? throw Wrong(element, trouble!);
        // Fields stay empty until Bind. Content is kept only when there are elements inside, and
        // then the class must be able to read them.
        var plan = new ComponentPlan(type, node, [], element.HasElements ? element : null, _file, _scope);
        if (plan.Content != null && !typeof(ITemplateContent).IsAssignableFrom(type))
            throw Wrong(element.Elements().First(), $"{type.Name} takes no elements");
        _written.Add(plan, element);
        _components.Add(plan);
    }

    /// <summary>
    /// Places another template's nodes here; only its root is seen by this file's ids. Attributes set fields of that root, or of
    /// a part inside: <c>label.text="OK"</c>; <c>label.pos</c> moves that part. Elements within add to the root.
    /// </summary>
    void Use(XElement element, int parent, int level, string? name)
    {
        var called = element.Attribute("template") ?? throw Wrong(element, "a use names its template");
        var used = _source.FindTemplate(called.Value) ?? throw Wrong(called, $"no template '{called.Value}'");
        // What is added to the indexes of the used template. With 5 nodes already here, its node 2
        // under parent 1 becomes node 7 under parent 6.
        var first = _nodes.Count;
        _uses.Add(first);
        var firstComponent = _components.Count;
        var scopes = new Dictionary<IdScope, IdScope>();
        // Gives each id scope of the used template one fresh copy per use. Nodes and components
        // that shared a scope still do, while two uses of the same template do not see each
        // other's ids.
        IdScope Own(IdScope scope) => scopes.TryGetValue(scope, out var own) ? own : scopes[scope] = new();
        var place = ReadPlace(element.Attribute);
        for (var i = 0; i < used.Nodes.Count; i++)
        {
            var node = used.Nodes[i];
            // The root takes id, parent and scope from this file. Its placing runs first and that
            // of the use after it, so the use overrides only what it states.
            _nodes.Add(i > 0
                ? node with { Parent = node.Parent + first, Level = node.Level + level, Scope = Own(node.Scope) }
                : node with
                {
                    Name = element.Attribute("name")?.Value ?? name ?? element.Attribute("id")?.Value ?? node.Name,
                    Id = element.Attribute("id")?.Value, Parent = parent, Level = level, Scope = _scope,
                    Layer = ReadLayer(element.Attribute("layer")) ?? node.Layer,
                    IsActive = Flag(element, "active", node.IsActive),
                    Place = node.Place + place,
                });
        }
        Remember(element, first);
        foreach (var component in used.Components)
        {
            // A new list, because the used template may be shared by others and fields are added
            // to this one below.
            var fields = component.Fields.Select(field => new FieldPlan(field.Field, Shift(field.Value, first, firstComponent))).ToList();
            _components.Add(component with { Node = component.Node + first, Fields = fields, Scope = Own(component.Scope) });
        }
        foreach (var attribute in element.Attributes())
        {
            if (NodeWords.Contains(attribute.Name.LocalName)) continue;
            var path = attribute.Name.LocalName.Split('.');
            // For "label.text" this goes from the root to "label" and leaves "text" as the field's
            // word. Without a dot the path is empty and the target is the root itself.
            var target = IdScope.Follow(_nodes, first, path.AsSpan(..^1)) ?? throw Wrong(attribute, $"'{called.Value}' has no node for '{attribute.Name}'");
            var set = false;
            for (var i = firstComponent; i < _components.Count; i++)
            {
                if (_components[i].Node != target || Fields(_components[i].Type).FirstOrDefault(field => WordOf(field) == path[^1]) is not { } field) continue;
                // Appended behind the value from the used template; Create sets fields in order,
                // so the last one wins. Every used component on the target that has the word gets
                // the value.
                _components[i].Fields.Add(new(field, new FieldValue.Constant(ReadValue(attribute, field.FieldType))));
                set = true;
            }
            // A component's own field goes before the node's place when both know the word. Only
            // this one attribute is handed to ReadPlace, so the rest of the part's place stays as
            // it was.
            if (!set && PartWords.Contains(path[^1]))
            {
                var (part, move) = (_nodes[target], ReadPlace(word => word == path[^1] ? attribute : null));
                _nodes[target] = part with { Place = part.Place + move };
                continue;
            }
            if (!set) throw Wrong(attribute, $"nothing there in '{called.Value}' has a '{path[^1]}'");
        }
        // Read after the attributes, so those never reach components added here. New nodes come
        // behind the used ones, still after their parent.
        foreach (var child in element.Elements())
        {
            if (char.IsUpper(child.Name.LocalName[0])) ReadComponent(child, first);
            else ReadNode(child, first, level + 1, null, null);
        }
    }

    /// <summary>
    /// Moves references by the counts that stood here before the use, inside arrays too. Constants
    /// hold no index and are passed on as they are.
    /// </summary>
    static FieldValue Shift(FieldValue value, int nodes, int components) => value switch
    {
        FieldValue.OfObject part => new FieldValue.OfObject(part.Node + nodes),
        FieldValue.OfTransform part => new FieldValue.OfTransform(part.Node + nodes),
        FieldValue.OfComponent part => new FieldValue.OfComponent(part.Component + components),
        FieldValue.Many many => new FieldValue.Many(many.Type, [.. many.Items.Select(item => Shift(item, nodes, components))]),
        _ => value,
    };

    void Remember(XElement element, int node)
    {
        // No attribute means no entry in either set, and Gather then decides by the component's
        // scope.
        if (element.Attribute("listed") == null) return;
        (Flag(element, "listed", true) ? _listed : _unlisted).Add(node);
    }

    /// <summary>
    /// Fills one component in two passes: first the fields written as attributes, then those that
    /// are left, by their own word. A field with a plain value and no attribute gets no plan and
    /// keeps what its class gives it.
    /// </summary>
    void Bind(int index, XElement element)
    {
        var plan = _components[index];
        var fields = Fields(plan.Type);
        foreach (var attribute in element.Attributes())
        {
            var field = fields.FirstOrDefault(field => WordOf(field) == attribute.Name)
                ?? throw Wrong(attribute, $"{plan.Type.Name} has no '{attribute.Name}'");
            // A written reference is sought at or below the component's node, then from the top of
            // the file, then among the assets. Arrays are no references here and are read as
            // values.
            var value = IsReference(field.FieldType)
                ? Refer(plan, field.FieldType, attribute.Value, attribute)
                    // What is written out may also stand elsewhere in the file.
                    ?? Refer(plan with { Node = 0 }, field.FieldType, attribute.Value, attribute)
                    ?? (_source.FindAsset(field.FieldType, attribute.Value) is { } asset ? new FieldValue.Constant(asset) : null)
                    ?? throw Wrong(attribute, $"no node with the id '{attribute.Value}'")
                : new FieldValue.Constant(ReadValue(attribute, field.FieldType));
            plan.Fields.Add(new(field, value));
        }
        foreach (var field in fields)
        {
            // Written fields are done; seeking them again would override them.
            if (plan.Fields.Any(done => done.Field == field)) continue;
            var info = MarkOf(field);
            if (info.Gather)
            {
                plan.Fields.Add(new(field, Gather(field.FieldType.GetElementType()!, element)));
                continue;
            }
            var item = field.FieldType.IsArray ? field.FieldType.GetElementType()! : field.FieldType;
            if (!IsReference(item)) continue;
            // Arrays seek "word.0", "word.1" and so on. A single reference seeks a node with its
            // word as id and then, unless Below is set, a lone fitting component beside it.
            var value = field.FieldType.IsArray
                ? ReferMany(plan, item, WordOf(field), element) : Refer(plan, item, WordOf(field), element) ?? (info.Below ? null : OnOwnNode(plan, item));
            if (value != null) plan.Fields.Add(new(field, value));
            else if (!info.Optional) throw Wrong(element, $"{plan.Type.Name} needs a node with the id '{WordOf(field)}' ({item.Name})");
        }
    }

    /// <summary>
    /// Returns null when no node has the id, so that the caller can try elsewhere. It throws when
    /// two are equally near, or when the node is there but lacks the wanted component; such a node
    /// therefore hides an asset of the same name.
    /// </summary>
    FieldValue? Refer(ComponentPlan plan, Type type, string id, XObject place)
    {
        var path = id.Split('.');
        // "button.label" is a part inside a used template; "dots.0" is the id of an array's item.
        var isArray = path.Length > 1 && int.TryParse(path[^1], out _);
        // The first step sees only ids of this file, from the component's own node downwards. A
        // number at the end makes the whole text one id.
        var node = _scope.Find(_nodes, plan.Node, isArray ? id : path[0], out var isUnclear)
            // A component that is added to a used template finds the parts in there.
            ?? (_uses.Contains(plan.Node) ? IdScope.Follow(_nodes, plan.Node, [isArray ? id : path[0]]) : null);
        // The further parts may lie inside used templates, whose ids the first step does not see:
        // "button.label" finds "button" here and "label" below it.
        if (!isArray && node is { } root) node = IdScope.Follow(_nodes, root, path.AsSpan(1));
        if (isUnclear) throw Wrong(place, $"two nodes with the id '{id}' are equally near");
        if (node is not { } found) return null;
        if (type == typeof(SceneObject)) return new FieldValue.OfObject(found);
        if (typeof(Transform).IsAssignableFrom(type)) return new FieldValue.OfTransform(found);
        // Several may fit; the first in the list is taken.
        var component = _components.FindIndex(other => other.Node == found && type.IsAssignableFrom(other.Type));
        return component >= 0 ? new FieldValue.OfComponent(component) : throw Wrong(place, $"the node '{id}' has no {type.Name}");
    }

    FieldValue? ReferMany(ComponentPlan plan, Type type, string id, XObject place)
    {
        // Counts up until an id is missing: with dots.0, dots.1 and dots.3 the array has two
        // items. None at all gives null, which is an error unless the field is optional.
        var items = new List<FieldValue>();
        while (Refer(plan, type, $"{id}.{items.Count}", place) is { } item) items.Add(item);
        return items.Count > 0 ? new FieldValue.Many(type, items) : null;
    }

    FieldValue? OnOwnNode(ComponentPlan plan, Type type)
    {
        // An object or transform is not taken from the component's own node; it has to be named.
        if (type == typeof(SceneObject) || typeof(Transform).IsAssignableFrom(type)) return null;
        var found = -1;
        for (var i = 0; i < _components.Count; i++)
        {
            if (_components[i].Node != plan.Node || _components[i] == plan || !type.IsAssignableFrom(_components[i].Type)) continue;
            // With two that fit there is no telling which is meant, so none is taken.
            if (found >= 0) return null;
            found = i;
        }
        return found < 0 ? null : new FieldValue.OfComponent(found);
    }

    /// <summary>
    /// Collects fitting components in the order of the list. None gives an empty array and no
    /// error.
    /// </summary>
    FieldValue Gather(Type type, XElement element)
    {
        var items = new List<FieldValue>();
        var classes = new HashSet<Type>();
        for (var i = 0; i < _components.Count; i++)
        {
            var component = _components[i];
            if (!type.IsAssignableFrom(component.Type) || _unlisted.Contains(component.Node)) continue;
            // Components from inside a used template count only when their node is marked
            // listed="yes". As a mark is set from this file, that reaches the used root and not
            // the parts below it.
            if (component.Scope != _scope && !_listed.Contains(component.Node)) continue;
            // Compares the exact class, so a class and one derived from it may both be listed.
            if (!classes.Add(component.Type)) throw Wrong(element, $"two of {component.Type.Name} are listed; listed=\"no\" leaves one out");
            items.Add(new FieldValue.OfComponent(i));
        }
        return new FieldValue.Many(type, items);
    }

    /// <summary>
    /// Says what is sought among nodes and components before assets. An interface counts, since a
    /// component may implement it.
    /// </summary>
    static bool IsReference(Type type) =>
        type == typeof(SceneObject) || typeof(Transform).IsAssignableFrom(type) || typeof(Component).IsAssignableFrom(type) || type.IsInterface;

    static FieldAttribute MarkOf(FieldInfo field) => KnownMarks.GetOrAdd(field, static field => field.GetCustomAttribute<FieldAttribute>()!);
    /// <summary>
    /// The field _cueSheet is written as "cueSheet", unless its mark has a Word.
    /// </summary>
    static string WordOf(FieldInfo field) => MarkOf(field).Word ?? field.Name.TrimStart('_');

    static List<FieldInfo> Fields(Type type) => KnownFields.GetOrAdd(type, FindFields);

    static List<FieldInfo> FindFields(Type type)
    {
        var fields = new List<FieldInfo>();
        // Reflection does not return private fields of base classes from the derived type, so each
        // level is asked for its own. The most derived comes first and wins where two share a
        // word.
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            fields.AddRange(at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => field.IsDefined(typeof(FieldAttribute))));
        return fields;
    }

    /// <summary>
    /// The text is tried as a plain value first and only then as the name of an asset.
    /// </summary>
    object ReadValue(XAttribute attribute, Type type) =>
        Values.Read(type, attribute.Value) ?? _source.FindAsset(type, attribute.Value)
        ?? throw Wrong(attribute, $"'{attribute.Value}' is no {(Nullable.GetUnderlyingType(type) ?? type).Name}");

    int? ReadLayer(XAttribute? attribute)
    {
        if (attribute == null) return null;
        // A known name or a number from 0 to 31; 32 is refused.
        if (Values.Layers.TryGetValue(attribute.Value, out var layer) || int.TryParse(attribute.Value, out layer) && layer is >= 0 and < 32) return layer;
        throw Wrong(attribute, $"no layer '{attribute.Value}'");
    }

    /// <param name="word">finds an attribute</param>
    Action<RectTransform> ReadPlace(Func<XName, XAttribute?> word)
    {
        (Vector2 Min, Vector2 Max, Vector2 Pivot)? at = null;
        // Attributes are read here, at once, so that a fault is reported with its line and not
        // when an instance is made.
        if (word("at") is { } place)
            at = Places.TryGetValue(place.Value, out var known) ? known : throw Wrong(place, $"no place '{place.Value}'");
        var anchors = Numbers(word("anchors"), 4);
        var pivot = Numbers(word("pivot"), 2);
        var position = Numbers(word("pos"), 2);
        var size = Numbers(word("size"), 2);
        var inset = Numbers(word("inset"), 4);
        var scale = Numbers(word("scale"), 2);
        var angle = Numbers(word("angle"), 1);
        // Runs for each instance. What was not written is left alone, which lets a use add its own
        // placing behind that of the template.
        return rect =>
        {
            // The named place comes first, so that anchors and pivot can change parts of it.
            if (at is { } known) rect.SetAnchors(known.Min, known.Max, known.Pivot);
            if (anchors != null)
            {
                rect.AnchorMin = new(anchors[0], anchors[1]);
                rect.AnchorMax = new(anchors[2], anchors[3]);
            }
            if (pivot != null) rect.Pivot = new(pivot);
            if (size != null) rect.SizeDelta = new(size);
            if (position != null) rect.AnchoredPosition = new(position);
            if (inset != null)
            {
                // Left, bottom, right, top: how far the edges lie inside the anchors.
                rect.SizeDelta = new(-inset[0] - inset[2], -inset[1] - inset[3]);
                // Needs the final pivot, and overrides size and pos. With inset 10 20 30 40 and
                // pivot (.5, .5) the size is (-40, -60) and the position (10 - 20, 20 - 30), that
                // is (-10, -10).
                rect.AnchoredPosition = new(inset[0] + rect.SizeDelta.X * rect.Pivot.X, inset[1] + rect.SizeDelta.Y * rect.Pivot.Y);
            }
            if (scale != null) rect.LocalScale = new(scale[0], scale[1], 1);
            if (angle != null) rect.Angle = angle[0];
        };
    }

    /// <summary>
    /// Null means not written, and the caller then changes nothing; a wrong count or a bad number
    /// throws.
    /// </summary>
    float[]? Numbers(XAttribute? attribute, int count) =>
        attribute == null ? null : Values.Numbers(attribute.Value, count)
            ?? throw Wrong(attribute, $"'{attribute.Value}' in '{attribute.Name}' is not {count} number{(count == 1 ? "" : "s")}");

    /// <summary>
    /// Only "yes" and "no" in small letters are taken; empty is the answer when the attribute is
    /// missing.
    /// </summary>
    bool Flag(XElement element, string name, bool empty) => element.Attribute(name) switch
    {
        null => empty,
        { Value: "yes" } => true,
        { Value: "no" } => false,
        { } other => throw Wrong(other, $"'{other.Value}' in '{name}' is neither yes nor no"),
    };

    TextFileException Wrong(XObject place, string message) => new(_file, ((IXmlLineInfo)place).LineNumber, message);

    /// <summary>
    /// Both anchors and the pivot at one point, so the node keeps its size and sits against that
    /// corner, edge or middle.
    /// </summary>
    static (Vector2, Vector2, Vector2) Point(float x, float y) => (new(x, y), new(x, y), new(x, y));
}
