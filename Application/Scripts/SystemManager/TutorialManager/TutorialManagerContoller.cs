/*
 * Runs the guide overlay: it loads the parts, films the guide's rig into two textures, one for
 * each side, and lets her enter, speak, step aside and leave. TutorialInitilize must come before
 * DisplaySDChr, the filter calls and ScreenTapWait; ResourceDispose ends that state. DisplaySDChr
 * picks the active guide, on which SetText, HiddenSDChr and ScreenTapWait then work. Texts,
 * entrances and tap waits also start StepAside, which looks again for a place that suits the
 * things lit by then. Clicks on the overlay end a tap wait or go to one chosen button.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Rigs;

namespace Pelso.SystemManager;

/// <summary>The guide overlay: a filter with holes, and the guide who speaks at one of four places.</summary>
public sealed class TutorialManagerContoller : Component, ITutorialManager, IPointerClickHandler
{
    /// <summary>
    /// Order counts: what comes before PositionC uses the left guide, the rest the right one.
    /// </summary>
    public enum LinkPosition { PositionA, PositionB, PositionC, PositionD }

    const string DEFAULT_ANIMATION = "02_Resmtn_001_Idol";
    const string Mirrored = "_Invert";
    const string PartsPath = "Application/Resource/UI/Scene/Tutorial/Prefab/PrefabParts";
    const int GuideCharaId = 1001;
    const int LeftColumn = 0, RightColumn = 1;

    [Field] SceneObject _tutorialObject = null!;
    [Field] Canvas _canvas = null!;
    [Field] Transform _linkCenter = null!;
    [Field] Transform _linkSdPositionA = null!;
    [Field] Transform _linkSdPositionB = null!;
    [Field] Transform _linkSdPositionC = null!;
    [Field] Transform _linkSdPositionD = null!;

    readonly List<IDisposable> _disposes = [];
    SceneObject? _objectBg;
    TutorialSdChr _tutorialSdChrLeft = null!, _tutorialSdChrRight = null!, _tutorialSdChrActive = null!;
    TutorialManagerBg _tutorialManagerBg = null!;
    IRenderSpine? _renderSpine;
    /// <summary>
    /// Number of the latest StepAside; an older one sees that it differs and stops.
    /// </summary>
    int _look;
    Action? _actionScreenTap;
    OskorButton? _overrideOneshotRaycast;

    public async Task TutorialInitilize(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var left = PrefabManager.GetPrefabHandler(PartsPath + "/Tutorial_SDChr_L.prefab");
        var right = PrefabManager.GetPrefabHandler(PartsPath + "/Tutorial_SDChr_R.prefab");
        var background = PrefabManager.GetPrefabHandler(PartsPath + "/TutorialBg.prefab");
        var guide = ResourceManager.GetResourceHandler<Rig>(PelsoPathGetter.GetSpineSd01Path(GuideCharaId, 1));
        // Noted before the loading starts, so ResourceDispose releases the handlers even if that
        // fails or is cancelled.
        _disposes.AddRange([left, right, background, guide]);
        IResourceHandler[] all = [left, right, background, guide];
        await Task.WhenAll(all.Select(handler => handler.Download(false, false, cancellationToken)).ToArray());
        await Task.WhenAll(all.Select(handler => handler.Load(cancellationToken)).ToArray());

        _objectBg = background.Create(_linkCenter);
        _tutorialManagerBg = _objectBg.GetComponent<TutorialManagerBg>()!;
        _objectBg.SetActive(false);
        _tutorialSdChrLeft = left.Create(_linkSdPositionA).GetComponent<TutorialSdChr>()!;
        _tutorialSdChrRight = right.Create(_linkSdPositionA).GetComponent<TutorialSdChr>()!;
        _tutorialSdChrActive = _tutorialSdChrLeft;

        _renderSpine = RenderSpineManager.CreateRenderSpine(_canvas);
        _renderSpine.Initialize(10);
        _renderSpine.AddRow(1);
        _renderSpine.AddCol(0);
        _renderSpine.AddCol(0);
        // Row 0 holds the same rig twice; the left column plays the motions whose names end in
        // _Invert, and its picture is mirrored below.
        _renderSpine.SetSkeletonDataAsset(0, LeftColumn, guide.GetResource(), DEFAULT_ANIMATION + Mirrored);
        _renderSpine.SetSkeletonDataAsset(0, RightColumn, guide.GetResource(), DEFAULT_ANIMATION);
        _tutorialSdChrLeft.SetRenderTexture(_renderSpine.GetRenderTexture(0, LeftColumn));
        _tutorialSdChrRight.SetRenderTexture(_renderSpine.GetRenderTexture(0, RightColumn));
        _tutorialSdChrLeft.SetInvert();
        Film(_tutorialSdChrLeft, false);
        Film(_tutorialSdChrRight, false);
        _tutorialObject.SetActive(true);
    }

    public void ResourceDispose()
    {
        foreach (var resource in _disposes) resource.Dispose();
        _disposes.Clear();
        // With _renderSpine and _objectBg null, Film does nothing, IsFilterActive is false and a
        // StepAside still waiting gives up.
        _renderSpine?.DestroyRenderSpine();
        _renderSpine = null;
        _objectBg = null;
        _tutorialObject.SetActive(false);
    }

    public bool IsFilterActive => _objectBg is { ActiveSelf: true };

    public void SetActiveFilter(bool isActive)
    {
        _objectBg!.SetActive(isActive);
        // Clears halos left from the last step; the filter is black again at every switch, even
        // after TransparentFilterOn.
        _tutorialManagerBg.ShowLight([]);
        BlackFilterOn();
    }

    public void TransparentFilterOn() => _tutorialManagerBg.TransparentFilterOn();
    public void BlackFilterOn() => _tutorialManagerBg.BlackFilterOn();
    public ITutorialManagerUnMask? GetTutorialManagerUnMask(int number) => _tutorialManagerBg.GetUnMask(number);
    public void SetText(string text)
    {
        _tutorialSdChrActive.SetText(text);
        // A new text can change the size of the balloon, so the place is sought again; nobody
        // waits for that.
        StepAside().Forget("the guide's place");
    }

    /// <summary>A motion that does not loop goes over into standing.</summary>
    public void SetSdMotion(string? motion, bool isLoop)
    {
        if (string.IsNullOrWhiteSpace(motion)) return;
        // Both columns get the motion whichever guide is shown, so a motion named Wave plays as
        // Wave_Invert at the left and as Wave at the right.
        Play(LeftColumn, Mirrored);
        Play(RightColumn, "");

        void Play(int column, string ending)
        {
            var renderer = _renderSpine!;
            if (isLoop) renderer.PlayMotion(0, column, motion + ending, true);
            else renderer.PlayMotion(0, column, motion + ending, () => renderer.PlayMotion(0, column, DEFAULT_ANIMATION + ending, true));
        }
    }

    public async Task DisplaySDChr(LinkPosition linkPosition, string text, string? inMotion, string? serifMotion, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var chr = _tutorialSdChrActive = linkPosition < LinkPosition.PositionC ? _tutorialSdChrLeft : _tutorialSdChrRight;
        chr.SetText(text);
        chr.Transform.SetParent(linkPosition switch
        {
            LinkPosition.PositionA => _linkSdPositionA,
            LinkPosition.PositionB => _linkSdPositionB,
            LinkPosition.PositionC => _linkSdPositionC,
            _ => _linkSdPositionD,
        });
        // Text and parent must be set by now, as the place is measured from both; entering, she
        // jumps there instead of gliding.
        _tutorialManagerBg.ShowLight(chr.FindPlace(_tutorialManagerBg.Lit, true));
        StepAside().Forget("the guide's place");
        Film(chr, true);
        SetSdMotion(inMotion, true);
        await chr.PlaySDChrAnimation("In", cancellationToken);
        // Starts only after the entrance; a null serifMotion lets inMotion loop on.
        SetSdMotion(serifMotion, false);
        await chr.PlaySerifAnimation("In", cancellationToken);
    }

    public async Task HiddenSDChr(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var chr = _tutorialSdChrActive;
        await Task.WhenAll(chr.PlaySDChrAnimation("Out", cancellationToken), chr.PlaySerifAnimation("Out", cancellationToken));
        // Another DisplaySDChr may have brought her in again during the wait; then she must stay
        // filmed.
        if (chr.HasLeft) Film(chr, false);
    }

    /// <summary>Once the next steps have lit what they talk about, and again when that has come in.</summary>
    async Task StepAside()
    {
        var (speaker, look) = (_tutorialSdChrActive, ++_look);
        foreach (var seconds in (float[])[0, .4f])
        {
            await Frames.Delay(seconds, Object.Token);
            await Frames.Next(Object.Token);
            // Gives up when a newer look has begun, the overlay is disposed or she is leaving.
            if (look != _look || _objectBg == null || speaker.HasLeft) return;
            _tutorialManagerBg.ShowLight(speaker.FindPlace(_tutorialManagerBg.Lit, false));
        }
    }

    void Film(TutorialSdChr chr, bool isFilmed) => _renderSpine?.SetFilmed(0, chr == _tutorialSdChrLeft ? LeftColumn : RightColumn, isFilmed);

    public async Task ScreenTapWait(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var tapped = new TaskCompletionSource();
        // Kept in a variable so that the finally block can tell its own action from that of a
        // later wait and leaves the latter in place.
        Action action = () => tapped.TrySetResult();
        _actionScreenTap = action;
        // Held fast, since the active guide may change before the tap; the mark must go from the
        // one that got it.
        var speaker = _tutorialSdChrActive;
        speaker.ShowTapMark(true);
        StepAside().Forget("the guide's place");
        try { await tapped.Task.WaitAsync(cancellationToken); }
        finally
        {
            speaker.ShowTapMark(false);
            if (_actionScreenTap == action) _actionScreenTap = null;
        }
    }

    public void SetOverrideOneshotRaycast(OskorButton overrideButton) => _overrideOneshotRaycast = overrideButton;

    public void OnPointerClick(PointerEvent pointer)
    {
        // While a button is set, taps do not end ScreenTapWait: only a tap over that button
        // counts.
        if (_overrideOneshotRaycast is not { } button)
        {
            _actionScreenTap?.Invoke();
            return;
        }
        List<RaycastHit> hits = [];
        // The overlay has caught the click, so the button is sought among everything under the
        // pointer.
        EventSystem.RaycastAll(pointer, hits);
        if (!hits.Exists(hit => hit.Object == button.Object)) return;
        // Cleared before the click is passed on, so its handler can set the next button without
        // losing it.
        _overrideOneshotRaycast = null;
        button.OnPointerClick(pointer);
    }
}
