using System.Numerics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

namespace Pelso.Live2D;

/// <summary>Shows one filmed model in a picture of a screen.</summary>
public abstract class FilmController : Component
{
    /// <summary>From between the eyes to the chin and to the brows, and to either cheek, in a picture of the usual size.</summary>
    const float Chin = 66, Brows = 46, Cheek = 62;

    /// <summary>What a picture shows, in units of the models.</summary>
    protected const float PictureSize = 750;

    static readonly List<FilmController> Bound = [];

    [Field(Optional = true)] OskorRawImage? _live2dImage;

    ModelKey _key;
    bool _isInit;

    public float Alpha { get; set; } = 1;

    /// <summary>Side of the square picture, when a camera has to be made for it.</summary>
    public int RenderSize { get; set; } = 2048;

    public bool IsView { get; private set; }
    public bool IsInitialized => _isInit;

    /// <summary>Not yet while a model that comes with the program is being read, and no more once it has gone with its scene.</summary>
    public bool HasModel => Model is { Object.IsDestroyed: false };

    /// <summary>The faces on the screen, for what must not cover them.</summary>
    public static IEnumerable<Area> Faces => Bound.Where(static shown => shown.IsSeen).Select(static shown => shown.Face);

    protected abstract FilmStage Stage { get; }

    /// <summary>From the middle of a picture of the usual size; none for a model without a face.</summary>
    protected virtual Vector2? Eyes => null;

    /// <summary>Where the model stands, from the middle of its picture.</summary>
    protected Vector2 Stand
    {
        get
        {
            var way = Model!.Object.Transform.LocalPosition - Stage.GetPosition(Model.PositionId);
            return new(way.X, way.Y);
        }
    }

    /// <summary>The scene with which models go that are bound now.</summary>
    protected virtual CancellationToken Scene => default;

    protected ModelKey Key => _key;
    protected FilmedModel? Model { get; private set; }
    protected OskorRawImage Image =>
        _live2dImage ??= GetComponent<OskorRawImage>() ?? throw new InvalidOperationException($"{Object.Path} has no picture to show a model in");

    /// <summary>Lets go of all models and cameras, of heroes as of stones.</summary>
    public static void ReleaseAll()
    {
        Live2dController.Release(true);
        BattleLive2dController.Release(true);
        ChaosStoneLive2dController.Release(true);
    }

    /// <param name="isInternal">the model comes with the program and appears as soon as it has been read</param>
    public void Init(string loadPath, int instanceId = 0, bool isInternal = false)
    {
        if (_isInit) return;
        _isInit = true;
        _key = new(FilmStage.PathAdjustment(loadPath), instanceId, Scene);
        if (isInternal && !Stage.IsLoaded(_key.Path, _key.Scene)) BindInternal(_key).Forget(_key.Path);
        else Bind();
    }

    public void ChangeModel(string loadPath, int instanceId = 0, bool disable = true, bool isInternal = false)
    {
        Live2DHide(disable);
        Unbind();
        Init(loadPath, instanceId, isInternal);
    }

    public void Live2DView()
    {
        if (!IsView && HasModel) Show(Stage.CameraOf(_key) ?? Stage.Claim(Model!, RenderSize));
    }

    /// <param name="disable">lets the model rest when nobody else shows it</param>
    public void Live2DHide(bool disable = true)
    {
        if (!IsView) return;
        IsView = false;
        Image.RenderTexture = null;
        // After a release another may have made the same model anew, and shows that.
        if (Stage.Find(_key) == Model && Stage.CameraOf(_key) is { } camera && camera.RemoveView()) Stage.Park(Model!, disable);
    }

    public void SetScale(Vector3 scale)
    {
        if (Model != null) Model.Object.Transform.LocalScale = scale;
    }

    public void SetRawImageEnable(bool enable) => Image.Object.SetActive(enable);

    public void Live2DCollarUpdate()
    {
        var alpha = (byte)MathF.Round(255 * Math.Clamp(Alpha, 0, 1));
        if (Image.Color.Alpha != alpha) Image.Color = Image.Color.WithAlpha(alpha);
    }

    protected void SetImage(OskorRawImage image) => _live2dImage = image;

    protected virtual void OnBound(FilmedModel model) { }

    /// <summary>It stands before its camera, at the usual height.</summary>
    protected virtual void OnShown() { }

    protected void Unbind()
    {
        _isInit = false;
        Model = null;
    }

    protected override void OnLateUpdate()
    {
        if (IsView) Live2DCollarUpdate();
    }

    // Its camera would film for nobody, and be missing elsewhere.
    protected override void OnDestroyed()
    {
        Live2DHide();
        Bound.Remove(this);
    }

    bool IsSeen => this is { IsView: true, HasModel: true, Eyes: not null, Image: { Object.IsActive: true, Color.Alpha: > 0 } }
        && Object.GetComponentInParent<CanvasGroup>() is null or { AlphaInHierarchy: > 0 };

    Area Face
    {
        get
        {
            var picture = Image.Object.Rect;
            var scale = picture.Size.Y / PictureSize;
            var eyes = picture.Area.Center + Eyes!.Value * scale;
            var min = picture.ToWorld(eyes - new Vector2(Cheek, Chin) * scale);
            return new(min, picture.ToWorld(eyes + new Vector2(Cheek, Brows) * scale) - min);
        }
    }

    async Task BindInternal(ModelKey key)
    {
        await Stage.Load(key.Path, Object.Token, key.Scene, key.Scene, CatalogType.BuiltIn);
        if (_isInit && _key == key && Model == null) Bind();
    }

    void Bind()
    {
        var shared = Stage.Find(_key);
        Model = shared ?? Stage.Create(_key);
        if (Model == null)
        {
            _isInit = false;
            return;
        }
        if (!Bound.Contains(this)) Bound.Add(this);
        // It may have had no room yet, and would be unpacked by the frame that shows it.
        Model.Figure.PreparePicture();
        OnBound(Model);
        Show(shared != null ? Stage.CameraOf(_key) : Stage.Claim(Model, RenderSize));
    }

    void Show(FilmCamera? camera)
    {
        IsView = camera != null;
        Image.RenderTexture = camera?.Picture;
        camera?.AddView();
        if (IsView) OnShown();
    }
}
