using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

/// <summary>Shows the picture of a card or stone come alive.</summary>
public sealed class ChaosStoneLive2dController : StillController
{
    static readonly FilmStage Stones = new("ChaoStoneLive2DCamera", 27, 10000);

    protected override FilmStage Stage => Stones;

    public static string GetLoadPath(int charaId, int variationId) =>
        string.Format("Chaostone/{0:D4}/{0:D4}_{1:D4}/Chaostone07_{0:D4}_{1:D4}/Chaostone07_{0:D4}_{1:D4}", charaId, variationId);

    public static Task LoadModel(string loadPath, CancellationToken loading, CancellationToken unload) => Stones.Load(loadPath, loading, unload);
    public static Task LoadModel(int charaId, int variationId, CancellationToken loading, CancellationToken unload) =>
        LoadModel(GetLoadPath(charaId, variationId), loading, unload);

    /// <summary>Makes a model ahead of time, so that it appears without delay.</summary>
    public static Task InitNotView(string loadPath, int instanceId, bool enabled, bool isInternal = false) =>
        Stones.Prepare(new(PathAdjustment(loadPath), instanceId), enabled, isInternal);

    public static Task InitNotView(int charaId, int variationId, int instanceId, bool enabled, bool isInternal = false) =>
        InitNotView(GetLoadPath(charaId, variationId), instanceId, enabled, isInternal);

    public static string PathAdjustment(string path) => FilmStage.PathAdjustment(path);
    public static void Release(bool dropTemplates) => Stones.Release(dropTemplates);

    public void Init(int charaId, int variationId, int instanceId, bool isInternal) => Init(GetLoadPath(charaId, variationId), instanceId, isInternal);
    public void ChangeModel(int charaId, int variationId, int instanceId, bool disable, bool isInternal) =>
        ChangeModel(GetLoadPath(charaId, variationId), instanceId, disable, isInternal);

    public void SetRawImage(OskorRawImage image) => SetImage(image);

    /// <summary>Gives the stone its own colour; without one it has that of its hero.</summary>
    public void SetColor(CAttributeType attribute)
    {
        if (Model?.Figure.Object is not { } stone) return;
        var rim = stone.GetComponent<LivingStoneRim>() ?? (attribute == CAttributeType.Non ? null : stone.Add<LivingStoneRim>());
        rim?.SetColor(StoneRim.ColorOf(attribute));
    }

    public void PlayAnim(string stateName, int layer, float normalizedTime)
    {
        if (Model != null && Play(Model, stateName, layer) is { } play) play.Seek(normalizedTime * play.Clip.Length);
    }

    /// <summary>Done when the motion has been played once.</summary>
    public async Task PlayAnim(string stateName, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        SetSpeed(1);
        if (Model is not { } model || Play(model, stateName, 0) is not { } play) return;
        using var ended = CancellationTokenSource.CreateLinkedTokenSource(token, model.Object.Token);
        // A hidden model stands still, so its end would never come.
        await Frames.Until(() => play.Progress >= 1 || play.IsReplaced || !model.Object.IsActive, ended.Token);
    }

    public void PreparePicture()
    {
        if (Model?.Figure.Rig is { } rig) Pixels.PrepareHalf(rig.Atlas);
    }

    public void SetSpeed(float speed) => Model?.Figure.Player?.Speed = speed;

    /// <summary>A stone makes its entrance by itself whenever it appears, so there is nothing to wait for.</summary>
    public Task PlayCardEffect(CancellationToken token) => token.IsCancellationRequested ? Task.FromCanceled(token) : Task.CompletedTask;

    static RigPlay? Play(FilmedModel model, string state, int layer) => model.Figure.Play(state, FilmedModel.Loops(state), layer);
}
