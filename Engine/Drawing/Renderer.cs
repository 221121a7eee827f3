/*
 * Paints the scene onto a Skia canvas, walking its tree of objects once for each camera. Draw
 * films the cameras whose textures are needed, then paints the others onto the target by Order,
 * and last the canvases without a camera. Each pass runs through DrawCanvases, which sorts
 * canvases and world drawings in one list; a canvas then draws its objects recursively. Pen, list
 * and cover belong to the running pass, so one that begins inside another has to use Inner.
 */
using System.Numerics;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Drawing;

/// <summary>Draws what the cameras see: textures first, then the screen, back to front.</summary>
public sealed class Renderer
{
    /// <summary>Whoever is that far behind is not drawn.</summary>
    internal const float Unseen = -1_000_000;

    readonly Pen _pen;
    readonly List<Camera> _cameras = [];
    readonly List<Item> _items = [];
    readonly Painting _painting = new();
    GRRecordingContext? _context;
    Renderer? _inner;
    /// <summary>
    /// While it is set, world drawings are skipped and canvas ones only awaited. Reaching this
    /// object clears it, and painting starts with the object itself.
    /// </summary>
    SceneObject? _cover;

    public Renderer() => _pen = new(this);

    /// <summary>Takes longer for less memory.</summary>
    internal bool IsSparing { set => _painting.IsSparing = value; }

    /// <summary>How many have been drawn.</summary>
    internal static long Pictures { get; private set; }

    /// <summary>Pixels for a unit of the screen, as it was drawn last.</summary>
    internal static float Density { get; private set; } = 1;

    /// <summary>A canvas that sorts itself, or one drawn thing of the world.</summary>
    readonly record struct Item(int Order, int Place, Canvas? Canvas, Drawn? Drawn);

    /// <param name="scale">pixels of the target per pixel of the logical screen</param>
    /// <param name="corner">where the logical screen's upper left corner lies on the target</param>
    public void Draw(SKCanvas target, float scale, Vector2 corner = default, GRRecordingContext? context = null)
    {
        // Counted before the filming, as RenderTexture compares with it: a texture without a fixed
        // density that was last shown in picture 41 is still filmed in 42, but in 43 only if 42
        // showed it.
        Pictures++;
        Density = scale;
        Appearing.Unpack();
        _context = context;
        var fit = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(corner);
        _cameras.Clear();
        _cameras.AddRange(Camera.All);
        _cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        foreach (var camera in _cameras)
            if (camera.Target is { IsNeeded: true } texture) Film(camera, texture);
        _cover = Cover.Filling;
        foreach (var camera in _cameras)
        {
            if (camera.Target != null) continue;
            target.ResetMatrix();
            if (camera.ClearColor is { } color) target.Clear(color);
            // The backdrop is what the target already holds, so the filter changes what earlier
            // cameras left there, and this camera's own drawings come on top of it. The matrix has
            // been reset, so the bounds are in pixels of the target.
            if (_cover == null && camera.HasPostEffects && Camera.Pass?.Filter(camera, scale) is { } filter)
            {
                var screen = SKRect.Create(corner.X, corner.Y, Screen.Width * scale, Screen.Height * scale);
                target.SaveLayer(new SKCanvasSaveLayerRec { Bounds = screen, Backdrop = filter });
                target.Restore();
            }
            DrawCanvases(camera, target, camera.View * fit);
        }
        // The origin is the middle of the screen and y points up: on 1334 by 750 at scale 2
        // without a corner, the point (0, 100) goes to (667, 275) and then to (1334, 550).
        DrawCanvases(null, target, Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(Screen.Size / 2) * fit);
        _cameras.Clear();
    }

    /// <summary>For what a camera sees while this one is in the middle of a picture.</summary>
    internal Renderer Inner
    {
        get
        {
            (_inner ??= new() { _pen = { IsFilming = true } })._context = _context;
            return _inner;
        }
    }

    internal SKSurface CreateSurface(SKSizeI size)
    {
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return _context == null ? SKSurface.Create(info) : SKSurface.Create(_context, true, info);
    }

    internal void Film(Camera camera, RenderTexture texture)
    {
        var canvas = texture.Begin(_context);
        canvas.ResetMatrix();
        canvas.Clear(camera.ClearColor ?? SKColors.Transparent);
        // Begin settles DrawnDensity, so the view can only be worked out after it.
        DrawCanvases(camera, canvas, camera.View * Matrix3x2.CreateScale(texture.DrawnDensity));
        texture.End();
    }

    internal void DrawCanvases(Camera? camera, SKCanvas target, Matrix3x2 view)
    {
        _pen.Begin(target, view);
        _items.Clear();
        foreach (var root in World.Roots) Collect(root, camera);
        // List.Sort does not keep equal items in order, so Place, the count when each was
        // collected, decides: of two with order 5, the one met first in the tree lies behind.
        _items.Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Place.CompareTo(b.Place));
        foreach (var item in _items)
        {
            if (item.Canvas != null)
            {
                // The walk starts at the canvas and never passes the objects above it, so their
                // opacity has to be brought in here.
                _pen.Alpha = item.Canvas.AlphaAbove;
                Draw(item.Canvas.Object, item.Canvas);
            }
            else if (_cover == null)
            {
                _pen.Alpha = 1;
                _pen.Enter(item.Drawn!.Transform);
                item.Drawn.Draw(_pen);
                _painting.GoOn(_context);
            }
        }
        // The next picture may be long in coming, and these would keep their screen until then.
        _items.Clear();
        target.ResetMatrix();
    }

    void Collect(SceneObject place, Camera? camera)
    {
        if (!place.IsActive) return;
        // The object of an active canvas adds no world drawings, but its children are still
        // searched, as canvases nested in it are sorted on their own.
        if (place.Canvas is { IsActive: true } canvas)
        {
            if (canvas.IsSorted && canvas.Camera == camera) _items.Add(new(canvas.SortingOrder, _items.Count, canvas, null));
        }
        else if (camera != null && camera.Shows(place.Layer) && place.Drawings is { } drawings)
        {
            foreach (var drawn in drawings)
                if (drawn is WorldDrawn { IsActive: true, InCanvas: false } world) _items.Add(new(world.SortingOrder, _items.Count, null, world));
        }
        var children = place.Transform.Children;
        for (var i = 0; i < children.Count; i++) Collect(children[i].Object, camera);
    }

    void Draw(SceneObject place, Canvas canvas)
    {
        // A nested sorted canvas is an item of its own and would be painted twice if this walk
        // went into it.
        if (!place.IsActive || place.Canvas is { IsActive: true, IsSorted: true } other && other != canvas) return;
        if (place.Transform.Position.Z <= Unseen) return;
        if (place == _cover) _cover = null;
        var scopes = place.Scopes;
        // Only an opacity of exactly 0 skips the object and its children; at 0.01 they are still
        // painted.
        if (scopes != null && scopes.Exists(static scope => scope is CanvasGroup { IsActive: true, Alpha: 0 }))
        {
            Await(place);
            return;
        }
        var alpha = _pen.Alpha;
        if (scopes != null) Begin(scopes, true);
        if (place.Drawings is { } drawings)
        {
            foreach (var drawn in drawings)
            {
                if (drawn is not (Graphic { IsActive: true, IsCulled: false } or WorldDrawn { IsActive: true, InCanvas: true })) continue;
                if (_cover != null)
                {
                    drawn.Await();
                    continue;
                }
                _pen.Enter(place.Transform);
                drawn.Draw(_pen);
                _painting.GoOn(_context);
            }
        }
        if (scopes != null) Begin(scopes, false);
        var children = place.Transform.Children;
        for (var i = 0; i < children.Count; i++) Draw(children[i].Object, canvas);
        if (scopes != null)
        {
            // Closed from the last to the first, with the pen brought back from the children to
            // this object. IsActive is read again here, so a scope that is switched while the
            // children draw would lack its Begin or its End.
            for (var i = scopes.Count - 1; i >= 0; i--)
            {
                if (!((Component)scopes[i]).IsActive) continue;
                _pen.Enter(place.Transform);
                scopes[i].End(_pen);
            }
        }
        _pen.Alpha = alpha;
    }

    /// <summary>What a group hides may fade in with the next picture.</summary>
    static void Await(SceneObject place)
    {
        if (!place.IsActive) return;
        if (place.Drawings is { } drawings)
        {
            foreach (var drawn in drawings)
                if (drawn.IsActive) drawn.Await();
        }
        var children = place.Transform.Children;
        for (var i = 0; i < children.Count; i++) Await(children[i].Object);
    }

    void Begin(List<IDrawScope> scopes, bool ownObject)
    {
        foreach (var scope in scopes)
        {
            if (scope.IncludesOwnObject != ownObject || !((Component)scope).IsActive) continue;
            _pen.Enter(((Component)scope).Transform);
            scope.Begin(_pen);
        }
    }
}
