using OskorUI;
using Pelso.Engine;

namespace Pelso.Live2D;

/// <summary>Shows the picture of a card or stone come alive.</summary>
public sealed class ChaosStoneLive2dController : StillController
{
    static readonly FilmStage Stones = new("ChaoStoneLive2DCamera", 27, 10000);

    protected override FilmStage Stage => Stones;

    public static string GetLoadPath(int charaId, int variationId) =>
        string.Format("Chaostone/{0:D4}/{0:D4}_{1:D4}/Chaostone07_{0:D4}_{1:D4}/Chaostone07_{0:D4}_{1:D4}", charaId, variationId);

    public static Task LoadModel(string loadPath, CancellationToken loading, CancellationToken unload) => Stones.Load(loadPath, loading, unload);
    public static void Release(bool dropTemplates) => Stones.Release(dropTemplates);

    public void SetRawImage(OskorRawImage image) => SetImage(image);

    public void PlayAnim(string stateName, float normalizedTime = 0)
    {
        if (Model?.Figure.Play(stateName, false) is { } play) play.Seek(normalizedTime * play.Clip.Length);
    }

    /// <summary>Done when the motion has been played once.</summary>
    public async Task PlayAnim(string stateName, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        if (Model is not { } model || model.Figure.Play(stateName, false) is not { } play) return;
        using var ended = CancellationTokenSource.CreateLinkedTokenSource(token, model.Object.Token);
        // A hidden model stands still, so its end would never come.
        await Frames.Until(() => play.Progress >= 1 || play.IsReplaced || !model.Object.IsActive, ended.Token);
    }
}
