using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The four small figures, filmed once for the base and for its dialog.</summary>
public sealed class BaseFigures
{
    public const int Count = 4;

    /// <summary>
    /// What idling is at the counter: the first tells the second something, the third has eyes for the phone between them, and the fourth watches that.
    /// </summary>
    static readonly string[] Company = ["chat", "leanLaugh_Invert", "marvel_Invert", "leanWatch_Invert"];

    readonly IRenderSpine _renderSpine;
    readonly CancellationToken _token;
    readonly string?[] _paths = new string?[Count];
    readonly Rig?[] _figures = new Rig?[Count];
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
    public void Rest(int slot) => _renderSpine.PlayMotion(slot, 0, Idle(slot), true);

    /// <summary>In the base every second one stands behind the counter and rests the arms on it; in the dialog there is none.</summary>
    public void SetCounter(bool hasCounter)
    {
        _hasCounter = hasCounter;
        for (var slot = 0; slot < Count; slot++) Place(slot);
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
        foreach (var slot in Enumerable.Range(0, Count).Except(coming)) Place(slot);
        return Task.WhenAll(coming.Select(Load));
    }

    async Task Load(int slot)
    {
        var path = _paths[slot];
        var figure = path == null ? null : await ResourceManager.Load<Rig>(path, _token, _token);
        if (path != _paths[slot]) return;
        _figures[slot] = figure;
        Place(slot);
    }

    void Place(int slot)
    {
        var figure = _figures[slot];
        if (_hasCounter && figure?.FindClip(AtCounter(slot)) is { } clip) figure = figure with { Clips = [clip with { Name = Idle(slot) }, .. figure.Clips] };
        _renderSpine.SetSkeletonDataAsset(slot, 0, figure, Idle(slot));
    }

    string AtCounter(int slot)
    {
        if (Partner(slot) is not { } partner || _paths[partner] != null) return Company[slot];
        return slot % 2 == 1 ? Facing(slot, GuideMotion.Lean) : Idle(slot);
    }

    /// <summary>Without whom one would talk to nobody.</summary>
    static int? Partner(int slot) => slot < 2 ? 1 - slot : null;

    static string Idle(int slot) => Facing(slot, GuideMotion.Idol);
    static string Facing(int slot, string motion) => slot < Count / 2 ? motion + "_Invert" : motion;
}
