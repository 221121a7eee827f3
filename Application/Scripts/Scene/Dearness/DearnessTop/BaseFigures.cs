using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The four small figures, filmed once for the base and for its dialog.</summary>
public sealed class BaseFigures
{
    public const int Count = 4;

    readonly IRenderSpine _renderSpine;
    readonly CancellationToken _token;
    readonly string?[] _paths = new string?[Count];
    bool _hasCounter = true;

    public BaseFigures(Canvas canvas, CancellationToken token)
    {
        (_renderSpine, _token) = (RenderSpineManager.CreateRenderSpine(canvas), token);
        _renderSpine.Initialize(0);
        _renderSpine.AddRow(Count);
        for (var slot = 0; slot < Count; slot++) _renderSpine.AddCol(slot);
        token.Register(_renderSpine.DestroyRenderSpine);
    }

    public RenderTexture TextureOf(int slot) => _renderSpine.GetRenderTexture(slot, 0);
    public void Play(int slot, string motion) => _renderSpine.PlayMotion(slot, 0, Facing(slot, motion), false);
    public void Rest(int slot) => _renderSpine.PlayMotion(slot, 0, Resting(slot), true);

    /// <summary>In the base every second one stands behind the counter and rests the arms on it; in the dialog there is none.</summary>
    public void SetCounter(bool hasCounter)
    {
        _hasCounter = hasCounter;
        for (var slot = 0; slot < Count; slot++)
            if (_paths[slot] != null)
                Rest(slot);
    }

    public void SetFilmed(bool isFilmed)
    {
        for (var slot = 0; slot < Count; slot++) _renderSpine.SetFilmed(slot, 0, isFilmed && _paths[slot] != null);
    }

    public Task Show(BaseLineUp lineUp) => Task.WhenAll([.. Enumerable.Range(0, Count).Select(slot => Show(slot, lineUp.FigurePath(slot)))]);

    async Task Show(int slot, string? path)
    {
        if (path != null && path == _paths[slot]) return;
        _paths[slot] = path;
        var rig = path == null ? null : await ResourceManager.Load<Rig>(path, _token, _token);
        if (path == _paths[slot]) _renderSpine.SetSkeletonDataAsset(slot, 0, rig, Resting(slot));
    }

    string Resting(int slot) => Facing(slot, _hasCounter && slot % 2 == 1 ? GuideMotion.Lean : GuideMotion.Idol);

    static string Facing(int slot, string motion) => slot < Count / 2 ? motion + "_Invert" : motion;
}
