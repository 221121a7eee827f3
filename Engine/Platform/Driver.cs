using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Platform;

/// <summary>Plays as a person would: finds a control by its name or its caption, taps it, types, waits, takes pictures.</summary>
public sealed class Driver(FrameLoop loop, Func<SKImage> capture)
{
    /// <summary>What it is at, for messages.</summary>
    public string Doing { get; private set; } = "nothing";

    /// <summary>The active object with that name, or with a text of that caption; the top-most one.</summary>
    public SceneObject? Find(string nameOrCaption) => FindAll(nameOrCaption).LastOrDefault();

    /// <summary>All of them, in the order of the tree. "list/cell" finds the cells somewhere below a list.</summary>
    public List<SceneObject> FindAll(string nameOrCaption)
    {
        var found = Below(World.Roots, nameOrCaption);
        return found.Count > 0 || !nameOrCaption.Contains('/') ? found : nameOrCaption.Split('/').Aggregate(World.Roots, Below);

        static List<SceneObject> Below(List<SceneObject> roots, string wanted) =>
        [
            .. roots.SelectMany(static root => root.GetComponentsInChildren<Component>())
                .Where(component => component.Object.Name == wanted || component is Text text && text.Value == wanted)
                .Select(static component => component.Object).Distinct(),
        ];
    }

    /// <summary>Waits until such a control is there and nothing lies over it; <paramref name="index"/> counts those that can be reached.</summary>
    public async Task<SceneObject> Reach(string nameOrCaption, int index = 0, double limit = 30)
    {
        SceneObject? target = null;
        await Until(() => (target = FindAll(nameOrCaption).Where(IsReachable).ElementAtOrDefault(index)) != null, $"tap {nameOrCaption}", limit);
        return target!;
    }

    public async Task Tap(string nameOrCaption, double limit = 30, int index = 0) => await Tap(Middle(await Reach(nameOrCaption, index, limit)));

    public async Task Tap(SceneObject target)
    {
        await Until(() => IsReachable(target), $"tap {target.Path}");
        await Tap(Middle(target));
    }

    /// <summary>A second on one spot.</summary>
    public Task Hold(Vector2 place) => Drag(place, place, 30);

    /// <param name="notches">of the wheel, away from the player</param>
    public async Task Scroll(Vector2 place, float notches)
    {
        loop.Inject(new() { Mouse = place, Scroll = new(0, notches) });
        await Frames.Next();
        await Frames.Next();
    }

    public async Task Tap(Vector2 place)
    {
        loop.Inject(new() { Mouse = place, ButtonsHeld = 1, ButtonsDown = 1, Touches = [new(0, place, TouchPhase.Began)] });
        loop.Inject(new() { Mouse = place, ButtonsUp = 1, Touches = [new(0, place, TouchPhase.Ended)] });
        await Frames.Next();
        await Frames.Next();
        await Frames.Next();
    }

    /// <summary>Presses, and stays down until something is so.</summary>
    public async Task HoldUntil(Vector2 place, Func<bool> condition)
    {
        loop.Inject(new() { Mouse = place, ButtonsHeld = 1, ButtonsDown = 1, Touches = [new(0, place, TouchPhase.Began)] });
        await Frames.Next();
        for (; !condition(); await Frames.Next())
            loop.Inject(new() { Mouse = place, ButtonsHeld = 1, Touches = [new(0, place, TouchPhase.Stationary)] });
        loop.Inject(new() { Mouse = place, ButtonsUp = 1, Touches = [new(0, place, TouchPhase.Ended)] });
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

    /// <summary>Two fingers side by side round a place, which go from one distance to another.</summary>
    public async Task Pinch(Vector2 place, float from, float to)
    {
        foreach (var (distance, phase) in ((float, TouchPhase)[])[(from, TouchPhase.Began), (to, TouchPhase.Moved), (to, TouchPhase.Ended)])
        {
            var half = new Vector2(distance / 2, 0);
            loop.Inject(new() { Mouse = place, Touches = [new(0, place - half, phase), new(1, place + half, phase)] });
            await Frames.Next();
        }
        await Frames.Next();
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

    public bool IsReachable(SceneObject target)
    {
        if (target.IsDestroyed) return false;
        List<RaycastHit> hits = [];
        EventSystem.RaycastAll(new(-1) { Position = Middle(target) }, hits);
        if (hits.Count == 0) return false;
        for (var place = hits[0].Object.Transform; place != null; place = place.Parent)
            if (place.Object == target) return true;
        // A caption lies on the control that is tapped.
        return EventSystem.Handler<IPointerClickHandler>(target) is { } control &&
            EventSystem.Handler<IPointerClickHandler>(hits[0].Object) == control;
    }

    public static Vector2 Middle(SceneObject target)
    {
        var world = target.Rect.ToWorld(target.Rect.Area.Center);
        var canvas = target.GetComponentInParent<Canvas>();
        return canvas?.Camera?.WorldToScreen(world) ?? world + Screen.Size / 2;
    }
}
