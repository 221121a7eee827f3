/*
 * Keeps the roots of the scene tree and the queues that carry components through a frame. A
 * component that begins to run comes in through Activated; StartPending, Update and LateUpdate
 * then call its hooks, and an update needs the start first. Destroy only marks and queues, and
 * DestroyMarked later runs the closing hooks and takes things out. Size changes wait in their own
 * queue until TellResized.
 */
using System.Numerics;
using Pelso.Engine.Interface;

namespace Pelso.Engine;

/// <summary>Every scene object there is, and the component work of a frame. Main thread only.</summary>
public static class World
{
    static readonly List<Component> Starting = [], Updating = [], LateUpdating = [], Ending = [];
    static readonly List<SceneObject> EndingObjects = [];
    static readonly List<(RectTransform Rect, Vector2 Size)> Resized = [];

    public static List<SceneObject> Roots { get; } = [];

    /// <summary>Grows with everything that may change the picture; a frame with the old value is not drawn again.</summary>
    public static long Version { get; private set; }

    /// <summary>Grows when objects or components come, go, hide or move in the hierarchy.</summary>
    public static long Structure { get; private set; }

    public static void Touch() => Version++;

    internal static void TouchStructure()
    {
        Version++;
        Structure++;
    }

    /// <summary>Tells every active component that the program has gained or lost the player's attention.</summary>
    public static void SetFocus(bool focused)
    {
        foreach (var root in Roots.ToArray())
            foreach (var component in root.GetComponentsInChildren<Component>().ToArray())
                component.Run(focused ? Hook.FocusGained : Hook.FocusLost);
    }

    /// <summary>Removes every object at once, as before a first scene is built anew.</summary>
    public static void Clear()
    {
        foreach (var root in Roots.ToArray()) Destroy(root);
        DestroyMarked();
    }

    internal static void Add(SceneObject root) => Roots.Add(root);

    internal static void Activated(Component component)
    {
        // Reached each time a component begins to run, but OnStart comes once. Without that hook
        // it counts as started now, or RunEach would keep skipping it.
        if (!component.HasStarted)
        {
            if (Hooks.Has(component.GetType(), Hook.Start)) Starting.Add(component);
            else component.HasStarted = true;
        }
        // A size that nobody has read yet would change unnoticed.
        if (Hooks.Has(component.GetType(), Hook.RectChanged) && component.Transform is RectTransform rect) _ = rect.Size;
        // Switched off and on between two sweeps, a component is still listed; a second entry
        // would update it twice a frame.
        if (Hooks.Has(component.GetType(), Hook.Update) && !Updating.Contains(component)) Updating.Add(component);
        if (Hooks.Has(component.GetType(), Hook.LateUpdate) && !LateUpdating.Contains(component)) LateUpdating.Add(component);
    }

    internal static void StartPending()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            // One that is off by now is dropped here, and Activated queues it again when it next
            // runs.
            if (component.HasStarted || !component.IsRunning) continue;
            // Set before the hook, so a component that switches itself off and on in OnStart is
            // not queued again.
            component.HasStarted = true;
            component.Run(Hook.Start);
        }
        Starting.Clear();
    }

    internal static void Update() => RunEach(Updating, Hook.Update);
    internal static void LateUpdate() => RunEach(LateUpdating, Hook.LateUpdate);

    static void RunEach(List<Component> components, Hook hook)
    {
        // Components that join during the pass wait for the next one. Those that stop stay listed
        // until the loop is over, so that indices hold.
        var count = components.Count;
        for (var i = 0; i < count; i++)
            if (components[i].IsRunning && components[i].HasStarted) components[i].Run(hook);
        components.RemoveAll(static component => !component.IsRunning);
    }

    internal static void Destroy(SceneObject target)
    {
        if (target.IsDestroyed) return;
        EndingObjects.Add(target);
        Mark(target);
        Touch();
    }

    internal static void Destroy(Component target)
    {
        if (target.IsDestroyed) return;
        target.IsDestroyed = true;
        Ending.Add(target);
        Touch();
    }

    static void Mark(SceneObject target)
    {
        target.IsDestroyed = true;
        foreach (var child in target.Transform.Children) Mark(child.Object);
    }

    internal static void DestroyMarked()
    {
        // By index, so that components which a closing hook destroys in this loop are still
        // handled in it.
        for (var i = 0; i < Ending.Count; i++)
        {
            var component = Ending[i];
            component.RefreshRunning();
            component.Run(Hook.Destroyed);
            component.Object.Detach(component);
        }
        Ending.Clear();
        for (var i = 0; i < EndingObjects.Count; i++)
        {
            var target = EndingObjects[i];
            // Runs OnDisabled through the whole subtree before End runs the first OnDestroyed.
            target.RefreshActive();
            End(target);
            // Under a destroyed parent it stays, and that parent's End walks through it.
            // SetParent(null) puts it among the roots, so Roots.Remove must follow.
            if (target.Transform.Parent is { Object.IsDestroyed: false }) target.Transform.SetParent(null);
            Roots.Remove(target);
        }
        EndingObjects.Clear();
    }

    static void End(SceneObject target)
    {
        // A child destroyed before its parent in the same frame is reached twice; the second time
        // its components are skipped as destroyed.
        for (var i = 0; i < target.Transform.Children.Count; i++) End(target.Transform.Children[i].Object);
        foreach (var component in target.Components)
        {
            if (component.IsDestroyed) continue;
            component.IsDestroyed = true;
            component.RefreshRunning();
            component.Run(Hook.Destroyed);
        }
        target.End();
    }

    internal static void RectChanged(RectTransform rect, Vector2 before)
    {
        LayoutQueue.SizeChanged(rect);
        foreach (var component in rect.Object.Components)
        {
            if (!Hooks.Has(component.GetType(), Hook.RectChanged)) continue;
            // One entry is enough, as RunOnAll reaches all components.
            Resized.Add((rect, before));
            return;
        }
    }

    /// <summary>Tells components whose rectangle has another size than they last saw.</summary>
    internal static void TellResized()
    {
        for (var i = 0; i < Resized.Count; i++)
        {
            var (rect, before) = Resized[i];
            // Only the net change counts: a width of 100 set to 120 and back, unread in between,
            // leaves one entry with 100, and no hook runs.
            if (!rect.Object.IsDestroyed && rect.Size != before) rect.Object.RunOnAll(Hook.RectChanged);
        }
        Resized.Clear();
    }
}
