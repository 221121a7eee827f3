/*
 * Callers raise and lower _loadingCount, and OnUpdate compares that wish with whether the
 * animator's object is active. When the two differ it starts Appear or Disappear, one at a time,
 * because _isAnimationWaiting blocks it until the running one has ended. A change during an
 * animation is therefore met in a later update. EnableController has to run first, since it fills
 * the character ids and hides the picture.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>
/// Covers the screen while the player has to wait. Shows and hides only count and return at once: the cover appears when
/// a wait is longer than a blink, and goes when nobody waits any more.
/// </summary>
public sealed class NowLoadingController : Component, INowLoadingController, IHasSample
{
    const double SecondsBeforePicture = .3;
    const int GuideCharaId = 1001;

    [Field] Animator _animator = null!;
    [Field(Optional = true)] OskorImage[] _charaImgList = [];
    /// <summary>One for each character, the guide's last.</summary>
    [Field(Optional = true)] OskorAtlas[] _charaImgAtlases = [];

    readonly List<int> _charaIdList = [];
    int _loadingCount;
    bool _isAnimationWaiting, _isAside;
    double _since;

    public void EnableController()
    {
        Object.SetActive(true);
        _animator.Object.SetActive(false);
        _charaIdList.Clear();
        _charaIdList.AddRange(PelsoEnumUtility.GetAllEnumValues<CChara>().Select(static chara => (int)chara));
        _charaIdList.Add(GuideCharaId);
    }

    public void SetAside(bool isAside) => _isAside = isAside;

    public Task ShowNowLoading(CancellationToken cancellationToken)
    {
        if (cancellationToken.IsCancellationRequested) return Task.FromCanceled(cancellationToken);
        // Only the first of overlapping waits sets the time: with shows at 10.0 and 10.2 the cover
        // is due just after 10.3.
        if (_loadingCount++ == 0) _since = Clock.UnscaledTime;
        return Task.CompletedTask;
    }

    public Task HideNowLoading(CancellationToken cancellationToken)
    {
        // Lowered before the token is looked at, so a cancelled caller still gives back its show.
        _loadingCount--;
        return cancellationToken.IsCancellationRequested ? Task.FromCanceled(cancellationToken) : Task.CompletedTask;
    }

    public void ShowSample()
    {
        EnableController();
        ShowNowLoading(Object.Token);
    }

    protected override void OnUpdate()
    {
        var isShown = _animator.Object.ActiveSelf;
        // A cover that is up need not pass the delay again, so it stays when one wait ends and the
        // next begins between two updates.
        var isWanted = _loadingCount > 0 && !_isAside && (isShown || Clock.UnscaledTime - _since > SecondsBeforePicture);
        if (_isAnimationWaiting || isWanted == isShown) return;
        (isWanted ? Appear() : Disappear()).Forget("loading screen");
    }

    async Task Appear()
    {
        _isAnimationWaiting = true;
        try
        {
            _animator.Object.SetActive(true);
            SetRandomCharaImags();
            await PelsoAnimatorUtility.In(_animator, Object.Token);
            PelsoAnimatorUtility.On(_animator, Object.Token).Forget();
        }
        finally
        {
            _isAnimationWaiting = false;
        }
    }

    async Task Disappear()
    {
        _isAnimationWaiting = true;
        try
        {
            await PelsoAnimatorUtility.Out(_animator, Object.Token);
            _animator.Object.SetActive(false);
        }
        finally
        {
            _isAnimationWaiting = false;
        }
    }

    void SetRandomCharaImags()
    {
        if (_charaImgAtlases.Length == 0) return;
        var id = _charaIdList[Dice.Shared.Next(_charaIdList.Count)];
        // Ids count from 1 and atlases from 0: id 3 takes _charaImgAtlases[2], and its first image
        // shows NowLoading_SDChr_0003_01_01.
        var atlas = id == GuideCharaId ? _charaImgAtlases[^1] : _charaImgAtlases[id - 1];
        for (var i = 0; i < _charaImgList.Length; i++) _charaImgList[i].SetAtlasAndSprite(atlas, $"NowLoading_SDChr_{id:0000}_01_{i + 1:00}");
    }
}
