/*
 * Keeps loaded templates, the models made from them and up to five cameras that draw models into
 * pictures. Load stores a template under its path and scene, Create makes a parked model from it,
 * and Claim moves that model before a free camera, adding one if need be. Remove frees the camera
 * and destroys the model. Slot numbers tie these together: a camera and the model it films share
 * one slot. Load must have finished before Create is called for the same key.
 */
using System.Numerics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Live2D;

/// <summary>
/// Where models of one kind are filmed, far from every screen and from one another. All who show the same model share
/// it and its camera.
/// </summary>
/// <param name="ground">how far below the middle of its picture a model's pivot lies</param>
public sealed class FilmStage(string cameraName, int layer, float spacing, float ground = 0, bool hasClips = false)
{
    public const int Parking = 5;

    const int MaxViewCount = 5;

    /// <summary>
    /// Indexed by slot, in units of spacing. Slots 0 to 4 belong to the cameras and 5 is Parking,
    /// so MaxViewCount can't grow past Parking without more places here.
    /// </summary>
    static readonly Vector2[] Slots = [new(0, 0), new(1, 0), new(0, 1), new(0, -1), new(-1, 0), new(-1, -1)];

    readonly List<FilmCamera> _cameras = [];
    readonly List<FilmedModel> _models = [];
    readonly List<LoadedModel> _templates = [];

    sealed record LoadedModel(string Path, CancellationToken Scene, Template Template, Live2dAsset? Clips);

    public IReadOnlyList<FilmCamera> Cameras => _cameras;
    public IReadOnlyList<FilmedModel> Models => _models;
    public bool IsEmpty => _models.Count == 0 && _templates.Count == 0;

    /// <summary>
    /// Brings a path to the form in which templates are stored and compared: ResourceBasePath
    /// followed by "hero/m1.prefab" becomes "hero/m1".
    /// </summary>
    public static string PathAdjustment(string path)
    {
        var extension = Path.GetExtension(path);
        return path[..^extension.Length].Replace(PelsoPathGetter.ResourceBasePath, "");
    }

    /// <summary>
    /// With a spacing of 100, slot 3 gives (0, -100, 0). A slot outside 0 to 5 gives the origin,
    /// which is also the place of slot 0.
    /// </summary>
    public Vector3 GetPosition(int slot) => slot is >= 0 and <= Parking ? new(Slots[slot] * spacing, 0) : default;

    /// <param name="scene">with which the model goes; none for one that is released by hand</param>
    public async Task Load(string loadPath, CancellationToken loading, CancellationToken unload, CancellationToken scene = default,
        CatalogType catalog = CatalogType.None)
    {
        loading.ThrowIfCancellationRequested();
        var path = PathAdjustment(loadPath);
        if (IsLoaded(path, scene)) return;
        var template = await Fetch<Template>(".prefab");
        var clips = hasClips ? await Fetch<TextAsset>("Asset.asset") : null;
        // Another screen part may have asked for the same one meanwhile.
        if (template == null || IsLoaded(path, scene)) return;
        // Nothing is stored until both fetches have ended, so IsLoaded stays false meanwhile.
        // Missing clips don't stop the model; its Clips are then null.
        _templates.Add(new(path, scene, template, clips == null ? null : new Live2dAsset(clips)));

        Task<T?> Fetch<T>(string file) where T : class => catalog == CatalogType.None
            ? ResourceManager.Load<T>($"{PelsoPathGetter.ResourceBasePath}{path}{file}", loading, unload)
            : Loader.Load<T>($"{PelsoPathGetter.ResourceBasePath}{path}{file}", catalog, loading, unload);
    }

    public bool IsLoaded(string path, CancellationToken scene) => FindTemplate(path, scene) != null;

    public FilmedModel? Find(ModelKey key) => _models.Find(model => model.Key == key);

    /// <summary>Parked at first.</summary>
    /// <returns>none when its template has not been loaded</returns>
    public FilmedModel? Create(ModelKey key)
    {
        if (FindTemplate(key.Path, key.Scene) is not { } loaded)
        {
            Log.Error($"the model {key.Path} is shown before it has been loaded");
            return null;
        }
        var model = new FilmedModel(key, loaded.Template.Create(), loaded.Clips);
        model.Object.SetLayer(layer, true);
        Place(model, Parking);
        _models.Add(model);
        return model;
    }

    /// <summary>Makes a model ahead of time, so that it appears without delay.</summary>
    public async Task Prepare(ModelKey key, bool enabled, bool isInternal)
    {
        if (isInternal) await Load(key.Path, CancellationToken.None, key.Scene, key.Scene, CatalogType.BuiltIn);
        // A model that exists already is left as it is, whatever enabled says.
        if (Find(key) == null) Create(key)?.Object.SetActive(enabled);
    }

    public FilmCamera? CameraOf(ModelKey key) => _cameras.Find(camera => camera.Model == key);

    /// <summary>Puts the model before a free camera.</summary>
    /// <returns>none while all cameras are taken</returns>
    public FilmCamera? Claim(FilmedModel model, int renderSize)
    {
        // An idle camera is taken before a new one is made, and renderSize counts only for a new
        // one.
        var camera = _cameras.Find(static camera => camera.Model == null);
        if (camera == null && _cameras.Count < MaxViewCount) _cameras.Add(camera = CreateCamera(renderSize));
        if (camera == null) return null;
        camera.Claim(model);
        model.Object.SetActive(true);
        Place(model, camera.PositionId);
        return camera;
    }

    public void Park(FilmedModel model, bool disable)
    {
        if (disable) model.Object.SetActive(false);
        Place(model, Parking);
    }

    /// <returns>whether there was one</returns>
    public bool Remove(Predicate<ModelKey> which, bool dropTemplates)
    {
        // The list is thinned only after the loop, since it may not change while it is enumerated.
        // The predicate runs again then, so it must give the same answer both times.
        foreach (var model in _models.Where(model => which(model.Key)))
        {
            CameraOf(model.Key)?.Free();
            model.Object.Destroy();
        }
        // A template has no instance, so the predicate sees 0 for it: one that asks for instance 2
        // drops no template.
        if (dropTemplates) _templates.RemoveAll(loaded => which(new(loaded.Path, 0, loaded.Scene)));
        return _models.RemoveAll(model => which(model.Key)) > 0;
    }

    public void DropTemplate(ModelKey key) => _templates.RemoveAll(loaded => loaded.Path == key.Path && loaded.Scene == key.Scene);

    public void Release(bool dropTemplates)
    {
        Remove(static _ => true, dropTemplates);
        foreach (var camera in _cameras) camera.Release();
        _cameras.Clear();
    }

    LoadedModel? FindTemplate(string path, CancellationToken scene) => _templates.Find(loaded => loaded.Path == path && loaded.Scene == scene);

    void Place(FilmedModel model, int slot)
    {
        model.PositionId = slot;
        // The camera stands at the slot without this offset, so with a ground of 2 the pivot lies
        // 2 below the middle of the picture.
        model.Object.Transform.LocalPosition = GetPosition(slot) + new Vector3(0, slot == Parking ? 0 : -ground, 0);
    }

    FilmCamera CreateCamera(int renderSize)
    {
        // Cameras are added at the end and cleared all together, so their count is the next unused
        // slot.
        var slot = _cameras.Count;
        var place = new SceneObject($"{cameraName}{slot + 1}", isRect: false) { Layer = layer };
        place.Transform.LocalPosition = GetPosition(slot);
        var camera = place.Add<Camera>();
        var picture = new RenderTexture(renderSize, renderSize) { Camera = camera };
        // A mask with one bit for each layer: layer 3 gives 8.
        camera.Layers = 1u << layer;
        camera.ClearColor = SKColors.Transparent;
        camera.Target = picture;
        return new(slot, camera, picture);
    }
}
