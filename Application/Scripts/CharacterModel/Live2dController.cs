using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Live2D;

/// <summary>Shows a character that acts. The characters of a scene go with it.</summary>
public sealed partial class Live2dController : FilmController
{
    static readonly FilmStage Characters = new("Live2DCamera", 26, 5000, -Live2dHeightAsset.Usual, hasClips: true);

    static CancellationToken _currentScene, _previousScene;
    static Live2dFaceAsset? _faces;
    static Live2dPartsAsset? _partsTable;
    static Live2dHeightAsset? _heights;

    float _heightValue = Live2dHeightAsset.Usual;
    int _charaId;
    CancellationTokenSource? _own;

    protected override FilmStage Stage => Characters;
    protected override Vector2? Eyes => Stand + new Vector2(0, GetLookEyePos().Y);
    protected override CancellationToken Scene => _own?.Token ?? _currentScene;

    internal static FilmStage AllCharacters => Characters;

    public static void SetCurrentToken(CancellationToken scene) => (_previousScene, _currentScene) = (_currentScene, scene);
    public static void UndoCurrentToken() => (_previousScene, _currentScene) = (_currentScene, _previousScene);

    /// <summary>For a scene that goes although it came last, since the move to it has failed.</summary>
    public static void UndoCurrentToken(CancellationToken scene)
    {
        if (_currentScene == scene) UndoCurrentToken();
    }

    public static string PathAdjustment(string path) => FilmStage.PathAdjustment(path);

    public static string GetLoadPath(int charaId, int variationId, int suitId) =>
        string.Format("Live2D/Live2D_{0:D4}_{1:D4}_{2:D2}/Live2D_{0:D4}_{1:D4}_{2:D2}", charaId, variationId, suitId);

    /// <summary>To be awaited before a controller is bound to the character, in the same scene.</summary>
    public static Task LoadModel(string loadPath, CancellationToken loading) => LoadModel(loadPath, loading, _currentScene);

    public static Task LoadModel(int charaId, int variationId, int suitId, CancellationToken loading) =>
        LoadModel(GetLoadPath(charaId, variationId, suitId), loading);

    public static async Task LoadHeightData(CancellationToken loading) => _heights ??= new(await Live2dTables.Load("Live2DHeightAsset", loading));
    public static void HeightDataReset() => _heights = null;

    /// <summary>Makes a character ahead of time, so that it appears without delay.</summary>
    public static Task InitNotView(string loadPath, int instanceId, bool enabled, bool isInternal = false) =>
        Characters.Prepare(new(PathAdjustment(loadPath), instanceId, _currentScene), enabled, isInternal);

    public static Task InitNotView(int charaId, int variationId, int suitId, int instanceId, bool enabled, bool isInternal = false) =>
        InitNotView(GetLoadPath(charaId, variationId, suitId), instanceId, enabled, isInternal);

    /// <summary>The first character of that path alone; its other instances stay.</summary>
    /// <returns>whether there was one</returns>
    public static bool Release(string loadPath, bool isReleaseModelsData = true)
    {
        var path = PathAdjustment(loadPath);
        if (Characters.Models.FirstOrDefault(model => model.Key.Path == path)?.Key is not { } first) return false;
        if (isReleaseModelsData) Characters.DropTemplate(first);
        return Characters.Remove(key => key == first, false);
    }

    public static void Release(CancellationToken scene, bool dropTemplates) => Characters.Remove(key => key.Scene == scene, dropTemplates);
    public static void Release(bool dropTemplates) => Characters.Release(dropTemplates);

    public void Init(int charaId, int variationId, int suitId, int instanceId = 0, bool isInternal = false) =>
        Init(GetLoadPath(charaId, variationId, suitId), instanceId, isInternal);

    public void ChangeModel(int charaId, int variationId, int suitId, int instanceId = 0, bool disable = true, bool isInternal = false) =>
        ChangeModel(GetLoadPath(charaId, variationId, suitId), instanceId, disable, isInternal);

    /// <summary>For a place at which many take turns: this one is kept only until the next has been loaded, or the controller goes.</summary>
    public async Task LoadInTurn(string loadPath, CancellationToken loading)
    {
        var own = CancellationTokenSource.CreateLinkedTokenSource(Object.Token);
        var scope = own.Token;
        scope.Register(() => Release(scope, true));
        try
        {
            await LoadModel(loadPath, loading, scope);
            loading.ThrowIfCancellationRequested();
            DestroyLive2DPrefab();
            (_own, own) = (own, _own);
        }
        finally
        {
            own?.Cancel();
            own?.Dispose();
        }
    }

    /// <summary>For a character of the scene before, which keeps its own camera.</summary>
    public void PrevLive2DHide(bool disable = true) => Live2DHide(disable);

    /// <param name="offsetY">from the height at which the character usually stands</param>
    public void SetPosition(float offsetY)
    {
        if (Model is not { } model) return;
        var place = model.Object.Transform;
        place.LocalPosition = place.LocalPosition with { Y = Characters.GetPosition(model.PositionId).Y + _heightValue + offsetY };
    }

    public void SetHeightValue(int charaId, SceneType sceneType)
    {
        _heightValue = (_heights ?? throw new InvalidOperationException("the heights of characters have not been loaded")).GetHeightValue(charaId, sceneType);
        SetPosition(0);
    }

    public void ResetHeightValue()
    {
        _heightValue = Live2dHeightAsset.Usual;
        SetPosition(0);
    }

    public void SetMaterial(Material? material) => Image.Material = material;

    /// <returns>whether there was a character</returns>
    public bool DestroyLive2DPrefab()
    {
        if (Model == null) return false;
        Live2DHide();
        Unbind();
        return Characters.Remove(key => key == Key, false);
    }

    protected override void OnBound(FilmedModel model)
    {
        _heightValue = Live2dHeightAsset.Usual;
        _charaId = CharaOf(model.Key.Path);
        if (Parameters.Playing(ModelLayer.Face) != null || model.Clips == null) return;
        // What screens lay over a face needs one beneath.
        LoadFaceAnim(1);
        PlayFaceAnim(0);
    }

    /// <summary>Who stands upright needs another height. In a place arms and tall hair may leave the picture.</summary>
    protected override void OnShown()
    {
        Image.Reach = _isLit ? Image.Rect.Size.X / 2 : 0;
        _rim = -1;
        if (IsTalking) SetHeightValue(_charaId, SceneType.StoryAdv);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (IsView) MeetLight();
    }

    static async Task LoadModel(string loadPath, CancellationToken loading, CancellationToken scene)
    {
        await Characters.Load(loadPath, loading, scene, scene);
        _faces ??= new(await Live2dTables.Load("Live2DFaceAsset", loading));
        _partsTable ??= new(await Live2dTables.Load("Live2DPartsData", loading));
        await LoadHeightData(loading);
    }

    static int CharaOf(string path) => path[(path.LastIndexOf('/') + 1)..].Split('_') is [_, var id, ..] && int.TryParse(id, out var chara)
        ? chara
        : throw new ArgumentException($"the name of the model {path} has no character");
}
