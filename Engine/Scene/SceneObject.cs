/*
 * Holds one node of the scene tree: a transform for its place and a list of components for its
 * behaviour. Activity is cached, so RefreshActive pushes a change of the own flag, the parent or
 * destruction down to components and children. Attach and Detach keep the component list and the
 * renderer's lists in step, while Component.Run calls the hooks. Destroying only marks the object;
 * World ends it later and cancels its token last.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;

namespace Pelso.Engine;

/// <summary>A named thing in the world: a place (its transform) and components.</summary>
public sealed class SceneObject
{
    readonly List<Component> _components = [];
    CancellationTokenSource? _ended;
    bool _activeSelf = true;

    public SceneObject(string name = "", Transform? parent = null, bool isRect = true)
    {
        Name = name;
        Transform = isRect ? new RectTransform() : new Transform();
        // SetParent uses this link to update the roots and run hooks, so it must stand before a
        // parent is given.
        Transform.Object = this;
        if (parent == null) World.Add(this);
        else
        {
            Layer = parent.Object.Layer;
            Transform.SetParent(parent);
        }
    }

    public string Name { get; set; }
    public Transform Transform { get; }
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>0 to 31: chooses the camera that draws it.</summary>
    public int Layer { get; set; }

    public bool IsDestroyed { get; internal set; }
    public IReadOnlyList<Component> Components => _components;

    /// <summary>Own flag; <see cref="IsActive"/> also asks the parents.</summary>
    public bool ActiveSelf => _activeSelf;
    /// <summary>
    /// Starts true, as a new root is active; SetParent in the constructor turns it off under an
    /// inactive parent.
    /// </summary>
    public bool IsActive { get; private set; } = true;

    /// <summary>Ends with the object.</summary>
    public CancellationToken Token
    {
        get
        {
            // Made on first request. Asked for after the object was marked, it is cancelled from
            // the start, even before World ends the object.
            if (_ended == null)
            {
                _ended = new();
                if (IsDestroyed) _ended.Cancel();
            }
            return _ended.Token;
        }
    }

    public string Path => Transform.Parent == null ? Name : $"{Transform.Parent.Object.Path}/{Name}";

    public void SetActive(bool active)
    {
        if (_activeSelf == active) return;
        _activeSelf = active;
        RefreshActive();
        World.TouchStructure();
        Transform.Parent?.Object.RunOnAll(Hook.ChildrenChanged);
    }

    public void SetLayer(int layer, bool withChildren)
    {
        Layer = layer;
        if (!withChildren) return;
        foreach (var child in Transform.Children) child.Object.SetLayer(layer, true);
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        // Attached first, so that OnCreated can use Object and find its neighbours. OnEnabled
        // follows only if the component is active; otherwise it waits for a later refresh.
        Attach(component);
        component.Run(Hook.Created);
        component.RefreshRunning();
        return component;
    }

    public T? GetComponent<T>() where T : class
    {
        // A destroyed component stays in the list until World detaches it, so it is passed over
        // here.
        foreach (var component in _components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    public T? GetComponentInParent<T>(bool withSelf = true) where T : class
    {
        for (var place = withSelf ? Transform : Transform.Parent; place != null; place = place.Parent)
            if (place.Object.GetComponent<T>() is { } found) return found;
        return null;
    }

    public T? GetComponentInChildren<T>(bool withInactive = false) where T : class =>
        GetComponentsInChildren<T>(withInactive).FirstOrDefault();

    /// <summary>Own components first, then those of the children, depth first.</summary>
    public IEnumerable<T> GetComponentsInChildren<T>(bool withInactive = false) where T : class
    {
        // Lazy: the lists are read while the caller iterates, so a caller whose work changes them
        // must copy first, as World.SetFocus does.
        if (!withInactive && !IsActive) yield break;
        foreach (var component in _components)
            if (component is T found) yield return found;
        foreach (var child in Transform.Children)
            foreach (var found in child.Object.GetComponentsInChildren<T>(withInactive))
                yield return found;
    }

    /// <summary>The nearest object below with that name, active or not.</summary>
    public SceneObject? FindBelow(string name)
    {
        foreach (var child in Transform.Children)
            if (child.Object.Name == name) return child.Object;
        // Only after all direct children have failed is each searched to its full depth in turn:
        // with A/B/X and C/X below, X gives A/B/X.
        foreach (var child in Transform.Children)
            if (child.Object.FindBelow(name) is { } found) return found;
        return null;
    }

    /// <summary>Marks it, with everything under it; it goes at the end of the frame's updates.</summary>
    public void Destroy() => World.Destroy(this);

    public override string ToString() => Path;

    // What the renderer asks for in every frame.
    internal Canvas? Canvas { get; private set; }
    internal List<Drawn>? Drawings { get; private set; }
    internal List<IDrawScope>? Scopes { get; private set; }

    internal void Attach(Component component)
    {
        component.Object = this;
        _components.Add(component);
        if (component is Canvas canvas) Canvas = canvas;
        if (component is Drawn drawn) (Drawings ??= []).Add(drawn);
        if (component is IDrawScope scope) (Scopes ??= []).Add(scope);
        World.TouchStructure();
    }

    internal void Detach(Component component)
    {
        _components.Remove(component);
        if (component == Canvas) Canvas = null;
        // Attach made this list with the first drawing, so it exists here.
        if (component is Drawn drawn) Drawings!.Remove(drawn);
        if (component is IDrawScope scope) Scopes!.Remove(scope);
        World.TouchStructure();
    }

    internal void RefreshActive()
    {
        var active = _activeSelf && !IsDestroyed && (Transform.Parent?.Object.IsActive ?? true);
        // Children take only this value from above, so when it is unchanged nothing below needs a
        // refresh.
        if (active == IsActive) return;
        // Set before the loops, since components and children read it. Counting by index lets
        // hooks add to either list on the way.
        IsActive = active;
        for (var i = 0; i < _components.Count; i++) _components[i].RefreshRunning();
        for (var i = 0; i < Transform.Children.Count; i++) Transform.Children[i].Object.RefreshActive();
    }

    internal void RunOnAll(Hook hook)
    {
        for (var i = 0; i < _components.Count; i++) _components[i].Run(hook);
    }

    internal void End() => _ended?.Cancel();
}
