using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>What a card brings to a run, in three lists.</summary>
public sealed class CardDetailDialogRightMainView : ViewBase
{
    [Field] TabPages _tabPages = null!;
    [Field] RowList _supportEffectScroll = null!, _chaoskillScroll = null!, _episodeScroll = null!;
    [Field] Template _supportEffectRow = null!, _chaoskillRow = null!, _episodeRow = null!, _episodeHeaderRow = null!;
    [Field] OskorButton _growingListButton = null!;

    public Observable<Unit> OnClickGrowingListButton => _growingListButton.OnClickAsObservable();

    /// <summary>Empties the lists and turns to the first.</summary>
    public void Initialize()
    {
        _supportEffectScroll.Clear();
        _chaoskillScroll.Clear();
        _episodeScroll.Clear();
        _tabPages.Show(0);
    }

    public SupportEffectPanel03View CreateSupportEffect() => _supportEffectScroll.Add<SupportEffectPanel03View>(_supportEffectRow);
    public ChaoskillPanel03View CreateChaoskill() => _chaoskillScroll.Add<ChaoskillPanel03View>(_chaoskillRow);
    public EpisodeTitleView CreateEpisode() => _episodeScroll.Add<EpisodeTitleView>(_episodeRow);
    public EpisodeHeaderView CreateEpisodeHeader() => _episodeScroll.Add<EpisodeHeaderView>(_episodeHeaderRow);
}
