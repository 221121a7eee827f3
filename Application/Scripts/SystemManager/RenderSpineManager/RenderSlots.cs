using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

/// <summary>
/// Rows of slots far away from the scene, each filmed into a texture of its own, so that something alive can be shown
/// inside flat interface.
/// </summary>
public abstract class RenderSlots<TSlot>(string name, Canvas canvas, Transform parent) where TSlot : RenderSlot
{
    const float CAMERA_SPACE = 1200;
    const float BandHeight = 10000;

    readonly List<(SceneObject Place, List<TSlot> Cols)> _rows = [];
    SceneObject? _root;

    protected Canvas Canvas => canvas;

    /// <summary>1 when the slots lie above the scene, -1 below.</summary>
    protected abstract int Side { get; }

    protected abstract TSlot Fill(Camera camera, RenderTexture texture);

    /// <param name="num">keeps renderers apart that exist at the same time</param>
    public void Initialize(int num)
    {
        _root = new SceneObject(name, parent, isRect: false);
        _root.Transform.LocalPosition = new(0, Side * (num + 1) * BandHeight, 0);
    }

    public int GetRowCount() => _rows.Count;
    public int GetColCount(int row) => _rows[row].Cols.Count;
    public RenderTexture GetRenderTexture(int row, int col) => Slot(row, col).Texture;

    public void AddRow(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var place = new SceneObject("", _root!.Transform, isRect: false);
            place.Transform.LocalPosition = new(0, Side * _rows.Count * CAMERA_SPACE, 0);
            _rows.Add((place, []));
        }
    }

    public void AddCol(int row)
    {
        var (place, cols) = _rows[row];
        var film = new SceneObject("Camera", place.Transform, isRect: false) { Layer = canvas.Object.Layer };
        film.Transform.LocalPosition = new(cols.Count * CAMERA_SPACE, 0, 0);
        var camera = film.Add<Camera>();
        var texture = new RenderTexture(500, 500) { Camera = camera };
        camera.Layers = canvas.Camera?.Layers ?? 1u << canvas.Object.Layer;
        camera.HalfHeight = canvas.Camera?.HalfHeight ?? 375;
        camera.ClearColor = SKColors.Transparent;
        camera.Target = texture;
        cols.Add(Fill(camera, texture));
    }

    protected IEnumerable<TSlot> Slots => _rows.SelectMany(static row => row.Cols);
    protected TSlot Slot(int row, int col) => _rows[row].Cols[col];

    protected void Destroy()
    {
        _root?.Destroy();
        foreach (var slot in Slots) slot.Texture.Dispose();
        _rows.Clear();
    }
}

/// <param name="camera">its object carries what is shown, and hides it</param>
public abstract class RenderSlot(Camera camera, RenderTexture texture)
{
    public Camera Camera => camera;
    public RenderTexture Texture => texture;
}
