using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>
/// The sheet on which interface graphics lie. A root canvas covers the screen of its camera;
/// without a camera it lies over everything.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Whether a nested canvas is sorted by its own order instead of lying in its parent.</summary>
    [Field] bool _ownOrder;
    [Field] int _sortingOrder;
    [Field] float _referencePixelsPerUnit = 100;

    readonly List<Graphic> _graphics = [];
    long _structure = -1;
    Camera? _camera;
    Vector2 _offset;
    float _scale = 1, _zoom = 1;

    internal static readonly List<Canvas> Active = [];

    public Canvas Root => Transform.Parent?.Object.GetComponentInParent<Canvas>()?.Root ?? this;
    public bool IsRoot => Root == this;
    public bool IsSorted => _ownOrder || IsRoot;

    public Camera? Camera
    {
        get => IsRoot ? _camera : Root._camera;
        set
        {
            _camera = value;
            FitScreen();
        }
    }

    public bool OwnOrder { get => _ownOrder; set => Set(ref _ownOrder, value); }
    public int SortingOrder { get => _sortingOrder; set => Set(ref _sortingOrder, value); }
    public float ReferencePixelsPerUnit => _referencePixelsPerUnit;

    /// <summary>Pixels of the logical screen per unit; a scaler sets it.</summary>
    public float ScaleFactor
    {
        get => _scale;
        set
        {
            _scale = value;
            FitScreen();
        }
    }

    /// <summary>Its graphics in drawing order; a graphic's depth is its place here.</summary>
    public IReadOnlyList<Graphic> Graphics
    {
        get
        {
            if (_structure == World.Structure) return _graphics;
            _structure = World.Structure;
            _graphics.Clear();
            Collect(Object);
            return _graphics;
        }
    }

    internal float AlphaAbove => Transform.Parent is { } parent && parent.Object.GetComponentInParent<CanvasGroup>() is { } group
        ? group.AlphaInHierarchy
        : 1;

    /// <summary>Sets a root canvas off the middle of its camera's picture, and enlarges it about its own middle.</summary>
    public void SetStage(Vector2 offset, float zoom)
    {
        (_offset, _zoom) = (offset, zoom);
        FitScreen();
    }

    protected override void OnCreated() => FitScreen();

    protected override void OnEnabled()
    {
        Active.Add(this);
        FitScreen();
    }

    protected override void OnDisabled() => Active.Remove(this);

    void Collect(SceneObject place)
    {
        if (!place.IsActive || place.Canvas is { IsActive: true, IsSorted: true } other && other != this) return;
        if (place.Drawings is { } drawings)
        {
            foreach (var drawn in drawings)
            {
                if (drawn is not Graphic { IsActive: true } graphic) continue;
                graphic.Depth = _graphics.Count;
                _graphics.Add(graphic);
            }
        }
        foreach (var child in place.Transform.Children) Collect(child.Object);
    }

    void FitScreen()
    {
        if (!IsRoot) return;
        var rect = Rect;
        rect.SetAnchors(new(.5f, .5f), new(.5f, .5f), new(.5f, .5f));
        rect.SizeDelta = Screen.Size / _scale;
        // The camera sees a fixed height of units; the canvas fills it whatever its own scale.
        var unit = _scale * (_camera?.HalfHeight * 2 ?? Screen.Height) / Screen.Height;
        rect.LocalScale = new(unit * _zoom, unit * _zoom, 1);
        if (_camera != null) rect.Position = (_camera.Transform.Position + new Vector3(_offset, 0)) with { Z = rect.Position.Z };
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        World.TouchStructure();
    }
}
