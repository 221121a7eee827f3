namespace Pelso.Engine;

/// <summary>
/// Behaviour of a scene object. Hooks run on the main thread; one that throws is logged with its object's path
/// and stops nothing else.
/// </summary>
public abstract class Component
{
    bool _enabled = true;

    public SceneObject Object { get; internal set; } = null!;
    public Transform Transform => Object.Transform;
    public RectTransform Rect => Object.Transform as RectTransform
        ?? throw new InvalidOperationException($"{Object.Path} has no rectangle");

    public bool IsDestroyed { get; internal set; }
    internal bool IsRunning { get; private set; }
    internal bool HasStarted { get; set; }

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            RefreshRunning();
            World.Touch();
        }
    }

    /// <summary>Enabled, and its object is active in the hierarchy.</summary>
    public bool IsActive => _enabled && !IsDestroyed && Object.IsActive;

    /// <summary>Once, when the object is made, active or not; references are bound.</summary>
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    /// <summary>Once, before the first update of an active component.</summary>
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }
    protected virtual void OnRectChanged() { }
    protected virtual void OnChildrenChanged() { }
    protected virtual void OnParentChanged() { }
    /// <summary>After an animator has written values of this object.</summary>
    protected virtual void OnAnimated() { }
    protected virtual void OnFocus(bool focused) { }

    internal void Run(Hook hook)
    {
        if (!Hooks.Has(GetType(), hook)) return;
        try
        {
            switch (hook)
            {
                case Hook.Created: OnCreated(); break;
                case Hook.Enabled: OnEnabled(); break;
                case Hook.Start: OnStart(); break;
                case Hook.Update: OnUpdate(); break;
                case Hook.LateUpdate: OnLateUpdate(); break;
                case Hook.Disabled: OnDisabled(); break;
                case Hook.Destroyed: OnDestroyed(); break;
                case Hook.RectChanged: OnRectChanged(); break;
                case Hook.ChildrenChanged: OnChildrenChanged(); break;
                case Hook.ParentChanged: OnParentChanged(); break;
                case Hook.Animated: OnAnimated(); break;
                case Hook.FocusGained: OnFocus(true); break;
                case Hook.FocusLost: OnFocus(false); break;
            }
        }
        catch (Exception fault)
        {
            Log.Error($"{Object.Path} {GetType().Name}.{hook}", fault);
        }
    }

    internal void RefreshRunning()
    {
        var run = IsActive;
        if (run == IsRunning) return;
        IsRunning = run;
        if (run)
        {
            Run(Hook.Enabled);
            World.Activated(this);
        }
        else Run(Hook.Disabled);
    }

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    public void Destroy() => World.Destroy(this);
}
