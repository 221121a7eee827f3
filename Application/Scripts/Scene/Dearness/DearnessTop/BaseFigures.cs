using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The four small figures, filmed once for the base and for its dialog.</summary>
public sealed class BaseFigures
{
    public const int Count = 4;

    /// <summary>The first tells the second something, the third has eyes for the phone between them, and the fourth watches that.</summary>
    static readonly string[] Company = ["chat", "leanLaugh_Invert", "marvel_Invert", "leanWatch_Invert"];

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

    public Task Show(BaseLineUp lineUp)
    {
        var paths = Enumerable.Range(0, Count).Select(lineUp.FigurePath).ToArray();
        var coming = Enumerable.Range(0, Count).Where(slot => paths[slot] == null || paths[slot] != _paths[slot]).ToList();
        paths.CopyTo(_paths, 0);
        foreach (var slot in Enumerable.Range(0, Count).Except(coming)) Rest(slot);
        return Task.WhenAll(coming.Select(Load));
    }

    async Task Load(int slot)
    {
        var path = _paths[slot];
        var rig = path == null ? null : await ResourceManager.Load<Rig>(path, _token, _token);
        if (path == _paths[slot]) _renderSpine.SetSkeletonDataAsset(slot, 0, rig, Resting(slot));
    }

    string Resting(int slot)
    {
        if (!_hasCounter) return Facing(slot, GuideMotion.Idol);
        if (Partner(slot) is { } partner && _paths[partner] == null) return Facing(slot, slot % 2 == 1 ? GuideMotion.Lean : GuideMotion.Idol);
        return Company[slot];
    }

    /// <summary>Without whom one would talk to nobody.</summary>
    static int? Partner(int slot) => slot < 2 ? 1 - slot : null;

    static string Facing(int slot, string motion) => slot < Count / 2 ? motion + "_Invert" : motion;
}
