using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Platform;

/// <summary>Plays as a person would: finds a control by its name or its caption, taps it, types, waits, takes pictures.</summary>
public sealed class Driver(FrameLoop loop, Func<SKImage> capture)
{
    readonly List<RaycastHit> _hits = [];

    /// <summary>What it is at, for messages.</summary>
    public string Doing { get; private set; } = "nothing";

    /// <summary>The active object with that name, or with a text of that caption; the top-most one.</summary>
    public SceneObject? Find(string nameOrCaption)
    {
        SceneObject? found = null;
        foreach (var root in World.Roots)
            foreach (var component in root.GetComponentsInChildren<Component>())
                if (component.Object.Name == nameOrCaption || component is Text text && text.Value == nameOrCaption)
                    found = component.Object;
        return found;
    }

    /// <summary>Waits until the control is there and nothing lies over it, then taps its middle.</summary>
    public async Task Tap(string nameOrCaption, double limit = 30)
    {
        await Until(() => Find(nameOrCaption) is { } target && IsReachable(target), $"tap {nameOrCaption}", limit);
        await Tap(Middle(Find(nameOrCaption)!));
    }

    public async Task Tap(Vector2 place)
    {
        loop.Inject(new() { Mouse = place, ButtonsHeld = 1, ButtonsDown = 1, Touches = [new(0, place, TouchPhase.Began)] });
        loop.Inject(new() { Mouse = place, ButtonsUp = 1, Touches = [new(0, place, TouchPhase.Ended)] });
        await Frames.Next();
        await Frames.Next();
        await Frames.Next();
    }

    /// <summary>Presses at one place, moves to another and lets go there.</summary>
    public async Task Drag(Vector2 from, Vector2 to, int frames = 6)
    {
        loop.Inject(new() { Mouse = from, ButtonsHeld = 1, ButtonsDown = 1, Touches = [new(0, from, TouchPhase.Began)] });
        for (var i = 1; i <= frames; i++)
        {
            var place = Vector2.Lerp(from, to, (float)i / frames);
            loop.Inject(new() { Mouse = place, ButtonsHeld = 1, Touches = [new(0, place, TouchPhase.Moved)] });
        }
        loop.Inject(new() { Mouse = to, ButtonsUp = 1, Touches = [new(0, to, TouchPhase.Ended)] });
        for (var i = 0; i < frames + 3; i++) await Frames.Next();
    }

    public async Task Type(string text)
    {
        loop.Inject(new() { Text = text });
        await Frames.Next();
        await Frames.Next();
    }

    public async Task Press(Key key)
    {
        loop.Inject(new() { Keys = [key] });
        await Frames.Next();
        await Frames.Next();
    }

    public async Task Until(Func<bool> condition, string what, double limit = 30)
    {
        Doing = what;
        var end = Clock.UnscaledTime + limit;
        await Frames.Until(() => condition() || Clock.UnscaledTime > end);
        if (!condition()) throw new TimeoutException($"waited {limit} s to {what}");
    }

    /// <summary>Saves the present screen as a PNG.</summary>
    public void Picture(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var image = capture();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    bool IsReachable(SceneObject target)
    {
        EventSystem.RaycastAll(new(-1) { Position = Middle(target) }, _hits);
        if (_hits.Count == 0) return false;
        for (var place = _hits[0].Object.Transform; place != null; place = place.Parent)
            if (place.Object == target) return true;
        // A caption lies on the control that is tapped.
        return EventSystem.Handler<IPointerClickHandler>(target) is { } control &&
            EventSystem.Handler<IPointerClickHandler>(_hits[0].Object) == control;
    }

    static Vector2 Middle(SceneObject target)
    {
        var world = target.Rect.ToWorld(target.Rect.Area.Center);
        var canvas = target.GetComponentInParent<Canvas>();
        return canvas?.Camera?.WorldToScreen(world) ?? world + Screen.Size / 2;
    }
}
