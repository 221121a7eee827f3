/*
 * Lists the gachas on offer as banners and keeps banner, panel and background in step. SetArgs and
 * SetSpriteModel must come before SetUp, and so must Init, which sorts the gachas and prepares the
 * three panels. SetUp then creates one banner for each gacha, under the same index as in
 * _gashaModels, and moves to the one asked for. The start, a tap and the scrolling all end in
 * ChangeView, which sets the current index, swaps the panel and restarts the background cycle of
 * the base class.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The strip of banners. The one in its middle is the chosen gacha, however it came there.</summary>
public sealed class GashaTopView : GashaTopViewBase
{
    const float FrameAlphaInDrag = .4f;

    [Field] SceneObject _nomalUI = null!;
    [Field] OskorScrollRect _gashaScrollRect = null!;
    [Field] CanvasGroup _selectItemBg = null!;
    [Field] Template _itemBase = null!;
    [Field] GashaStandardView _standardView = null!;
    [Field] GashaEventView _eventView = null!;
    [Field] GashaFreeView _freeView = null!;

    readonly List<GashaBannerItem> _gashaItemList = [];
    readonly Cancellation _scrollUpdate = new();
    GashaModel[] _gashaModels = [];
    GashaTopModelSprite _spriteModel = null!;
    GashaTopScene.SceneArgs _args = null!;
    IGashaRollView? _currentView;
    /// <summary>
    /// An index and not a flag, despite its name. It points into _gashaModels and equals the item
    /// index of the chosen banner.
    /// </summary>
    int _isCurrentNodeIndex;
    /// <summary>
    /// True from a tap on a banner until the next frame; meanwhile further taps and the scroll
    /// monitor are ignored.
    /// </summary>
    bool _isBannerTap;

    /// <summary>
    /// Needs at least one listed gacha; SetUp returns early on an empty list, so ChangeView is not
    /// reached then.
    /// </summary>
    public GashaModel Current => _gashaModels[_isCurrentNodeIndex];

    protected override int BgCount => _spriteModel.GetGashaIdBGCount(Current.GashaId);

    GashaRollViewBase[] Panels => [_standardView, _freeView, _eventView];

    public void SetArgs(GashaTopScene.SceneArgs args) => _args = args;

    public void SetSpriteModel(GashaTopModelSprite spriteModel)
    {
        _spriteModel = spriteModel;
        foreach (var panel in Panels) panel.SetModel(spriteModel);
    }

    /// <summary>Of equal sort numbers the ordinary ones come first, then the free ones, those of events, and those for tickets only.</summary>
    public override void Init()
    {
        base.Init();
        // The start dash is tested before the event because it is an event as well. An event and a
        // free gacha of sort number 5 and an ordinary one of 6 come out as free, event, ordinary.
        _gashaModels =
        [
            .. DomainModelManager.GetAllGashaModelCollectionByTime(HttpRequestManager.LastRequestDate).Where(IsListed).OrderBy(static gasha => gasha.SortNo)
                .ThenBy(static gasha => gasha.IsStartDash() ? 3 : gasha.IsEvent() ? 2 : gasha.IsGashaFree ? 1 : 0),
        ];
        var (tickets, paidTickets) = (DomainModelManager.GetAllGashaTicketModelCollection(), DomainModelManager.GetAllGashaTicketPaidModelCollection());
        // One log for the three panels, so that history fetched through one of them serves the
        // others too.
        var history = new GashaHistoryLog();
        foreach (var panel in Panels) panel.Init([.. tickets], [.. paidTickets], DomainModelManager.GetUserStatusModel(), history);
    }

    public override async Task SetUp(CancellationToken cancellationToken)
    {
        if (_gashaModels.Length == 0) return;
        foreach (var (index, gasha) in _gashaModels.Index())
        {
            var banner = _itemBase.Create(_gashaScrollRect.Content).GetComponent<GashaBannerItem>()!;
            banner.Init(_spriteModel.GetBannerSprite(gasha.GashaId), index, gasha.GashaId);
            banner.SetBtnAct(BannerButtonAct);
            _gashaItemList.Add(banner);
        }
        // The strip learns of its banners when it first appears, and has their places a frame later.
        _nomalUI.SetActive(true);
        await Frames.Until(() => _gashaScrollRect.isCompletedInitializing, cancellationToken);
        // The first gacha and its background are awaited before MonitorScroll starts, so that the
        // strip's position before the move can't choose another one.
        await MoveTargetGasha();
        _scrollUpdate.CreateCancellationTokenSource(Object.Token);
        Frames.Each(FramePhase.Update, MonitorScroll, _scrollUpdate.Token);
        // Reports the present state at once as well, so the frame and the marked banner are right
        // before the first drag.
        Observable.EveryValueChanged(_gashaScrollRect, static strip => strip.IsDragging).Subscribe(ShowDrag).RegisterTo(Object.Token);
    }

    public override void Leave()
    {
        base.Leave();
        _scrollUpdate.TaskCancel();
    }

    protected override GashaBgData? GetBgData(int playNum) => _spriteModel.GetCharaBgData(Current.GashaId, playNum);

    /// <summary>
    /// A start dash is listed only while a ticket of either kind is held. Other events and gachas
    /// without IsGashaFree are listed as they are. What remains must be of a free category and have
    /// draws left: with a limit of 1 and a count of 1 it drops out.
    /// </summary>
    static bool IsListed(GashaModel gasha) => gasha.IsStartDash()
        ? gasha.GashaTicketModelCollection.Any(static ticket => ticket.HasItem) || gasha.GashaTicketPaidModelCollection.Any(static ticket => ticket.HasItem)
        : gasha.IsEvent() || !gasha.IsGashaFree || gasha.IsFree() && !gasha.IsUsedUp();

    /// <summary>A gacha that is not listed gives way to the first.</summary>
    Task MoveTargetGasha()
    {
        var index = _gashaItemList.Find(banner => banner.GetGashaId() == _args.GashaId)?.GetItemIndex() ?? 0;
        _gashaScrollRect.MoveToTarget(index, true);
        return ChangeView(index);
    }

    void BannerButtonAct(int index)
    {
        if (_isBannerTap || index == _isCurrentNodeIndex) return;
        SoundManager.PlaySeTap();
        MoveBanner(index).Forget("banner");
    }

    async Task MoveBanner(int index)
    {
        // Set before the strip moves, or MonitorScroll could find the old banner still closest and
        // choose it again.
        _isBannerTap = true;
        _gashaScrollRect.MoveToTarget(index, true);
        // Not awaited, as the flag would otherwise block taps and scrolling for as long as the
        // picture takes to load.
        ChangeView(index).Forget("background");
        await Frames.Next(Object.Token);
        _isBannerTap = false;
    }

    void MonitorScroll()
    {
        // A negative index means no choice and is skipped. The comparison with the current index
        // keeps the panel and background from starting anew in each frame.
        if (!_isBannerTap && _gashaScrollRect.GetClosestNodeIndex() is >= 0 and var closest && closest != _isCurrentNodeIndex)
            ChangeView(closest).Forget("background");
    }

    void ShowDrag(bool isDragging)
    {
        _selectItemBg.Alpha = isDragging ? FrameAlphaInDrag : 1;
        // Null equals no banner's index, so during a drag all of them are unmarked; on release the
        // current one is marked again.
        Select(isDragging ? null : _isCurrentNodeIndex);
    }

    void Select(int? index)
    {
        foreach (var banner in _gashaItemList)
        {
            if (banner.GetItemIndex() == index) banner.SetSelect();
            else banner.SetUnSelect();
        }
    }

    /// <summary>The panel changes at once; the task ends when the background has followed.</summary>
    Task ChangeView(int index)
    {
        // The index has to change first, because Current, and through it BgCount and GetBgData,
        // read it in all that follows.
        Select(_isCurrentNodeIndex = index);
        // Also the panel that stays is hidden first, so that its logo comes in anew.
        _currentView?.Object.SetActive(false);
        _currentView = Current.IsFree() ? _freeView : Current.IsEvent() ? _eventView : _standardView;
        _currentView.Object.SetActive(true);
        _currentView.UpdateGashaInfo(Current, _spriteModel.GetGashaLogo(Current.GashaId));
        return ShowFirstBg();
    }
}
