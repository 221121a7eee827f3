/*
 * Runs the background cycle on two images: the second takes the incoming picture, the first holds
 * the one on show. ShowFirstBg loads picture 1 and ChangeBgAction puts it on show and plays "On",
 * whose event calls LoadBgAction. That loads the next picture and names the motion for it, which
 * UpdateBg plays once the interval is over. The event of that motion calls ChangeBgAction again,
 * and the circle closes. Init must run first, as it connects the events and starts UpdateBg.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>Shows a gacha's backgrounds in turn. Only the one on show and the next are loaded.</summary>
public abstract class GashaTopViewBase : ViewBase
{
    const float BGAnimInterval = 3;

    [Field] GashaTopBgAnim _bgAnimEvent = null!;
    [Field] Animator _bgAnim = null!;
    [Field] OskorImage _gashaBgImage01 = null!, _gashaBgImage02 = null!;
    [Field] OskorColorSetController _tabColorSetCtrl = null!;

    readonly Cancellation _loading = new(), _bgUpdate = new();
    /// <summary>
    /// This class owns both handlers. ChangeBgAction hands _incoming over to _shown and empties it,
    /// so that a picture on show is not released by the next load.
    /// </summary>
    ResourceHandler<Sprite>? _shown, _incoming;
    GashaBgData? _viewBgData;
    int _nextBgIndex;
    /// <summary>None until the next picture is there.</summary>
    string? _nextAnimName;
    bool _isFirstTimeOnAnim;
    float _time;

    protected abstract int BgCount { get; }
    protected SceneObject BannerStrip => _tabColorSetCtrl.Object;

    public virtual void Init()
    {
        _bgAnimEvent.SetBGChangeAction(ChangeBgAction);
        _bgAnimEvent.SetLoadBGAction(() => LoadBgAction().Forget("background"));
        _bgUpdate.CreateCancellationTokenSource(Object.Token);
        Frames.Each(FramePhase.Update, UpdateBg, _bgUpdate.Token);
        Object.Token.Register(() =>
        {
            _shown?.Dispose();
            _incoming?.Dispose();
        });
    }

    public abstract Task SetUp(CancellationToken cancellationToken);

    public virtual void Leave() => _bgUpdate.TaskCancel();

    /// <param name="playNum">from 1</param>
    protected abstract GashaBgData? GetBgData(int playNum);

    /// <summary>Begins the cycle anew. The old picture stays for the moment that the first one takes to load.</summary>
    protected async Task ShowFirstBg()
    {
        (_viewBgData, _nextAnimName, _nextBgIndex, _isFirstTimeOnAnim, _time) = (null, null, 1, true, 0);
        _bgAnim.Pose("On");
        _tabColorSetCtrl.applyingColorSetIndex = 0;
        // If there is no first picture, _viewBgData stays null, LoadBgAction returns early and the
        // cycle rests.
        if (await LoadNext() != null) ChangeBgAction();
    }

    void UpdateBg()
    {
        // The time runs on while a picture loads. If that takes 5 seconds, the motion starts in
        // the first frame after it, as the 3 are already over.
        if ((_time += Clock.Delta) < BGAnimInterval || _nextAnimName == null) return;
        _bgAnim.Play(_nextAnimName);
        // Types start at 1 and colour sets at 0, so type 2 takes set 1. The data can't be null
        // here, since a motion is named only after LoadNext has found it.
        _tabColorSetCtrl.applyingColorSetIndex = GetBgData(_nextBgIndex)!.Type - 1;
        (_time, _nextAnimName) = (0, null);
    }

    /// <summary>Two backgrounds would slide over each other from the same side for ever, so they fade from the second change on.</summary>
    async Task LoadBgAction()
    {
        if (_viewBgData == null || BgCount < 2) return;
        // Past the last picture it returns to 1: three pictures run 1, 2, 3, 1.
        _nextBgIndex = GetBgData((int)_viewBgData.PlayNum + 1) == null ? 1 : (int)_viewBgData.PlayNum + 1;
        var canSlide = _isFirstTimeOnAnim || BgCount > 2;
        _isFirstTimeOnAnim = false;
        if (await LoadNext() is { } next) _nextAnimName = canSlide && next.Type == GashaBgData.Sliding ? "Slide" : "Fade";
    }

    void ChangeBgAction()
    {
        // The first image takes over the new picture before the old handler is disposed, so it no
        // longer shows what is being released.
        _gashaBgImage01.Sprite = _gashaBgImage02.Sprite;
        _shown?.Dispose();
        (_shown, _incoming, _viewBgData) = (_incoming, null, GetBgData(_nextBgIndex));
        _bgAnim.Play("On");
    }

    async Task<GashaBgData?> LoadNext()
    {
        _loading.CreateCancellationTokenSource(Object.Token);
        _gashaBgImage02.Sprite = null;
        _incoming?.Dispose();
        if (GetBgData(_nextBgIndex) is not { } next) return null;
        var token = _loading.Token;
        // The handler is stored before the wait, so that a newer load or the end of the object can
        // dispose it half loaded.
        await (_incoming = ResourceManager.GetResourceHandler<Sprite>(next.Resource)).Load(token);
        // A load cancelled meanwhile stops here, for _incoming may by then be another handler.
        token.ThrowIfCancellationRequested();
        _gashaBgImage02.Sprite = _incoming.GetResource();
        return next;
    }
}
