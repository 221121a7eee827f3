using Pelso.Engine.Animation;

namespace Pelso.Engine.Drawing;

/// <summary>A component that puts something on the screen.</summary>
public abstract class Drawn : Component, IHasAnimatedValues
{
    [Field] SKColor _color = SKColors.White;
    /// <summary>The shader that its picture is drawn with.</summary>
    [Field(Word = "material")] string _materialName = "";

    Material? _material;

    public SKColor Color
    {
        get => _color;
        set
        {
            if (_color == value) return;
            _color = value;
            World.Touch();
        }
    }

    /// <summary>Its own; motions set properties as "Image.material._Position".</summary>
    public Material? Material
    {
        get
        {
            if (_materialName.Length == 0) return _material;
            _material = Material.Create(_materialName);
            if (_material == null) Log.Error($"{Object.Path}: no material '{_materialName}'");
            _materialName = "";
            return _material;
        }
        set
        {
            _materialName = "";
            _material = value;
            World.Touch();
        }
    }

    /// <summary>The one that takes long to unpack, if it has such.</summary>
    internal virtual SKImage? Picture => null;

    /// <summary>In every picture in which a group hides it altogether.</summary>
    internal virtual void Await() { }

    /// <summary>Makes ready, beside the frames, all that will soon be seen from an object down. What stays hidden there has an entrance of its own.</summary>
    public static void Prepare(SceneObject shown)
    {
        foreach (var drawn in Below(shown)) drawn.Prepare();
    }

    internal static IEnumerable<Drawn> Below(SceneObject shown) => shown.IsDestroyed ? [] : (shown.Drawings ?? Enumerable.Empty<Drawn>())
        .Concat(shown.Transform.Children.Where(static child => child.Object.ActiveSelf).SelectMany(static child => Below(child.Object)));

    /// <summary>It will be seen soon.</summary>
    internal virtual void Prepare()
    {
        if (Picture is { } picture) Pixels.Prepare(picture);
    }

    AnimatedValue? IHasAnimatedValues.FindValue(string name) =>
        name.StartsWith("material.") && Material != null ? AnimatedValue.Of(value => Material?.SetFloat(name["material.".Length..], value)) : null;

    protected internal abstract void Draw(Pen pen);
}

/// <summary>Something in the world that stands in no canvas: a sprite, a figure, particles.</summary>
public abstract class WorldDrawn : Drawn
{
    [Field] bool _inCanvas;

    /// <summary>In its own units, y down; none when it is not known.</summary>
    public virtual SKRect? Extent => null;

    /// <summary>Drawn among the pictures of the canvas above it, with their opacity and masks, in place of by its own order.</summary>
    public bool InCanvas => _inCanvas;

    /// <summary>Higher ones are in front; equal ones go by their place in the hierarchy.</summary>
    public int SortingOrder { get; set; }
}

/// <summary>Changes how everything below its object is drawn: a group's opacity, a mask, a hole.</summary>
public interface IDrawScope
{
    bool IncludesOwnObject { get; }
    void Begin(Pen pen);
    void End(Pen pen);
}
