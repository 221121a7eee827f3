using System.Reflection;
using System.Xml.Linq;

namespace Pelso.Engine.Templates;

/// <summary>A prepared hierarchy of scene objects, from which any number of instances are made.</summary>
public sealed class Template
{
    readonly Lazy<Component?> _asset;

    internal Template(string name, string file, List<NodePlan> nodes, List<ComponentPlan> components)
    {
        Name = name;
        File = file;
        Nodes = nodes;
        Components = components;
        _asset = new(CreateAsset);
    }

    public string Name { get; }
    internal string File { get; }

    /// <summary>Parents before children; the first is the root.</summary>
    internal IReadOnlyList<NodePlan> Nodes { get; }
    internal IReadOnlyList<ComponentPlan> Components { get; }

    /// <summary>
    /// The first component of the root, for templates that stand for a shared thing such as an atlas. It is always the same one,
    /// has no place in the world, and may be asked for on any thread.
    /// </summary>
    public Component? Asset => _asset.Value;

    /// <summary>A new instance at the scene's root or under a parent, whose layer it takes unless it has its own.</summary>
    public SceneObject Create(Transform? parent = null)
    {
        using var effort = new Effort("building", Name);
        var objects = new SceneObject[Nodes.Count];
        for (var i = 0; i < objects.Length; i++)
        {
            var node = Nodes[i];
            var created = objects[i] = new SceneObject(node.Name, i == 0 ? parent : objects[node.Parent].Transform);
            if (node.Layer is { } layer) created.Layer = layer;
            node.Place(created.Rect);
            if (!node.IsActive) created.SetActive(false);
        }
        var components = new Component[Components.Count];
        for (var i = 0; i < components.Length; i++)
        {
            components[i] = (Component)Activator.CreateInstance(Components[i].Type)!;
            objects[Components[i].Node].Attach(components[i]);
        }
        for (var i = 0; i < components.Length; i++)
            foreach (var field in Components[i].Fields)
                field.Field.SetValue(components[i], field.Value.Get(objects, components));
        for (var i = 0; i < components.Length; i++)
        {
            if (components[i] is not ITemplateContent reader || Components[i].Content is not { } content) continue;
            var plan = Components[i];
            reader.ReadContent(content, new(plan.File, id => plan.Scope.FindAround(Nodes, plan.Node, id) is { } node ? objects[node] : null));
        }
        // The window gets to know their shaders before they are seen.
        foreach (var drawn in components.OfType<Drawing.Drawn>()) _ = drawn.Material;
        foreach (var component in components) component.Run(Hook.Created);
        foreach (var component in components) component.RefreshRunning();
        return objects[0];
    }

    Component? CreateAsset()
    {
        if (Components.FirstOrDefault(static plan => plan.Node == 0) is not { } plan) return null;
        var component = (Component)Activator.CreateInstance(plan.Type)!;
        foreach (var field in plan.Fields)
            if (field.Value is FieldValue.Constant) field.Field.SetValue(component, field.Value.Get([], []));
        if (component is ITemplateContent reader && plan.Content is { } content) reader.ReadContent(content, new(plan.File, static _ => null));
        return component;
    }
}

/// <summary>One scene object to be made.</summary>
/// <param name="Scope">the file whose ids see this node: a used template's root carries an id of the using file</param>
sealed record NodePlan(string Name, string? Id, int Parent, int Level, int? Layer, bool IsActive, Action<RectTransform> Place, IdScope Scope);

sealed record ComponentPlan(Type Type, int Node, List<FieldPlan> Fields, XElement? Content, string File, IdScope Scope);

readonly record struct FieldPlan(FieldInfo Field, FieldValue Value);

/// <summary>The ids of one file, or of one place where it is used.</summary>
sealed class IdScope
{
    /// <summary>The nearest node below <paramref name="from"/> with the id, or none.</summary>
    public int? Find(IReadOnlyList<NodePlan> nodes, int from, string id) => Find(nodes, from, id, out _);

    public int? Find(IReadOnlyList<NodePlan> nodes, int from, string id, out bool isUnclear)
    {
        int? best = null;
        isUnclear = false;
        for (var i = from; i < nodes.Count; i++)
        {
            if (nodes[i].Id != id || nodes[i].Scope != this || !IsUnder(nodes, i, from)) continue;
            if (best is { } other && nodes[i].Level >= nodes[other].Level)
            {
                isUnclear |= nodes[i].Level == nodes[other].Level;
                continue;
            }
            best = i;
            isUnclear = false;
        }
        return best;
    }

    /// <summary>The nearest node with the id below, or else below one of the parents.</summary>
    public int? FindAround(IReadOnlyList<NodePlan> nodes, int from, string id)
    {
        for (; from >= 0; from = nodes[from].Parent)
            if (Find(nodes, from, id) is { } found) return found;
        return null;
    }

    /// <summary>From a node to the part that ids name one below the other, inside used templates too.</summary>
    public static int? Follow(IReadOnlyList<NodePlan> nodes, int from, ReadOnlySpan<string> ids)
    {
        foreach (var id in ids)
        {
            int? best = null;
            for (var i = from + 1; i < nodes.Count; i++)
                if (nodes[i].Id == id && IsUnder(nodes, i, from) && (best == null || nodes[i].Level < nodes[best.Value].Level)) best = i;
            if (best is not { } found) return null;
            from = found;
        }
        return from;
    }

    static bool IsUnder(IReadOnlyList<NodePlan> nodes, int node, int above)
    {
        while (node > above) node = nodes[node].Parent;
        return node == above;
    }
}

/// <summary>What a field gets: the same value in every instance, or a part of the instance itself.</summary>
abstract record FieldValue
{
    public abstract object? Get(SceneObject[] objects, Component[] components);

    public sealed record Constant(object? Value) : FieldValue
    {
        public override object? Get(SceneObject[] objects, Component[] components) =>
            Value is Array array ? array.Clone() : Value;
    }

    public sealed record OfObject(int Node) : FieldValue
    {
        public override object Get(SceneObject[] objects, Component[] components) => objects[Node];
    }

    public sealed record OfTransform(int Node) : FieldValue
    {
        public override object Get(SceneObject[] objects, Component[] components) => objects[Node].Transform;
    }

    public sealed record OfComponent(int Component) : FieldValue
    {
        public override object Get(SceneObject[] objects, Component[] components) => components[Component];
    }

    public sealed record Many(Type Type, IReadOnlyList<FieldValue> Items) : FieldValue
    {
        public override object Get(SceneObject[] objects, Component[] components)
        {
            var array = Array.CreateInstance(Type, Items.Count);
            for (var i = 0; i < Items.Count; i++) array.SetValue(Items[i].Get(objects, components), i);
            return array;
        }
    }
}
