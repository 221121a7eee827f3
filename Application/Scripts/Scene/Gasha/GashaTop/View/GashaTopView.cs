using Pelso.Engine.Templates;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The strip of banners. The one in its middle is the chosen gacha, however it came there.</summary>
public sealed class GashaTopView : ViewBase
{
    [Field] SceneObject _nomalUI = null!;
    [Field] GashaTopBgAnim _bgAnimEvent = null!;
    [Field] OskorScrollRect _gashaScrollRect = null!;
    [Field] Template _itemBase = null!;
    [Field] GashaStandardView _standardView = null!;
    [Field] GashaEventView _eventView = null!;
    [Field] GashaFreeView _freeView = null!;

    readonly List<GashaBannerItem> _gashaItemList = [];
    GashaTopModelSprite _spriteModel = null!;
    int _currentIndex;

    public GashaModel Current => _spriteModel.Gashas[_currentIndex];

    GashaRollViewBase[] Panels => [_standardView, _eventView, _freeView];

    /// <param name="gashaId">one that is not listed gives way to the first</param>
    public async Task SetUp(GashaTopModelSprite spriteModel, long gashaId, CancellationToken cancellationToken)
    {
        _spriteModel = spriteModel;
        if (spriteModel.Gashas.Count == 0) return;
        var history = new GashaHistoryLog();
        foreach (var panel in Panels) panel.Init(spriteModel, history);
        foreach (var (index, gasha) in spriteModel.Gashas.Index()) AddBanner(index, gasha);
        // The strip learns of its banners when it first appears, and has their places a frame later.
        _nomalUI.SetActive(true);
        ChangeView(Math.Max(0, spriteModel.Gashas.FindIndex(gasha => gasha.GashaId == gashaId)));
        await Frames.Until(() => _gashaScrollRect.isCompletedInitializing, cancellationToken);
        _gashaScrollRect.MoveToTarget(_currentIndex, true);
        Frames.Each(FramePhase.Update, MonitorScroll, Object.Token);
    }

    void AddBanner(int index, GashaModel gasha)
    {
        var banner = _itemBase.Create(_gashaScrollRect.Content).GetComponent<GashaBannerItem>()!;
        banner.Init(_spriteModel.GetBannerSprite(gasha));
        banner.OnClickButton.Where(_ => index != _currentIndex).Bind(() => _gashaScrollRect.MoveToTarget(index, false), Object.Token);
        _gashaItemList.Add(banner);
    }

    void MonitorScroll()
    {
        if (_gashaScrollRect.GetClosestNodeIndex() is >= 0 and var closest && closest != _currentIndex) ChangeView(closest);
    }

    void ChangeView(int index)
    {
        _currentIndex = index;
        foreach (var (place, banner) in _gashaItemList.Index()) banner.SetSelect(place == index);
        _bgAnimEvent.Show(_spriteModel.GetCharaBgData(Current));
        foreach (var panel in Panels) panel.Object.SetActive(false);
        GashaRollViewBase shown = Current.IsFree() ? _freeView : Current.IsEvent() ? _eventView : _standardView;
        shown.Object.SetActive(true);
        shown.UpdateGashaInfo(Current, _spriteModel.GetGashaLogo(Current));
    }
}
