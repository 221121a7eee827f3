namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>What a card brings to a run, in three lists.</summary>
public sealed class CardDetailDialogRightMainView : ViewBase
{
    [Field] TabPages _tabPages = null!;
    [Field] ScrollView _supportEffectScroll = null!, _chaoskillScroll = null!, _episodeScroll = null!;
    [Field] OskorButton _growingListButton = null!;

    public Transform SupportEffectScrollRectContent => _supportEffectScroll.Content!;
    public Transform ChaoskillScrollRectContent => _chaoskillScroll.Content!;
    public Transform EpisodeScrollRectContent => _episodeScroll.Content!;
    public Observable<Unit> OnClickGrowingListButton => _growingListButton.OnClickAsObservable();

    /// <summary>Empties the lists and turns to the first unless the tab is kept.</summary>
    public void Initialize(bool keepsTab)
    {
        Transform[] rows = [.. SupportEffectScrollRectContent.Children, .. ChaoskillScrollRectContent.Children, .. EpisodeScrollRectContent.Children];
        foreach (var row in rows) row.Object.Destroy();
        if (!keepsTab) _tabPages.Show(0);
    }
}
