/*
 * Keeps the filtered and sorted cards, their marks and the selected index. Prepare loads the saved
 * settings and the sprites but does not fill the list; RefreshCardList does that and has to run
 * before anything is selected. Subclasses change which cards are offered through SetTypeQuery or
 * Passing, and how they are marked through SetCardStatus. SelectedIndex points into ListCards, so
 * the two are replaced together.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>The cards on offer in their order, and the one that is selected.</summary>
public abstract class ListCard01DialogModelControlBase(ListCard01Dialog.DialogArgs args) : ResourceModel
{
    public ListCard01Dialog.DialogArgs DialogArgs => args;
    public FilterSetting FilterSetting { get; set; } = new();
    public SortSetting SortSetting { get; private set; } = new();

    /// <summary>Those that pass the filter.</summary>
    public List<ListCard01DialogData> ListCards { get; private set; } = [];

    /// <summary>-1 when all of them are excluded.</summary>
    public int SelectedIndex { get; private set; } = -1;

    /// <summary>
    /// Kinds that do not override this share one saved setting.
    /// </summary>
    protected virtual string SortFilterKey => PelsoLocalSaveKey.ListCard01DialogTypeAll;

    /// <summary>
    /// Gives null when nothing is selected.
    /// </summary>
    public CardModel? GetSelectedCardModel() => SelectedIndex < 0 ? null : ListCards[SelectedIndex].CardModel;
    public Sprite? GetCard(CardModel card) => Resources.Get<Sprite>(card.GetCard01Path());
    public void SortFilterSave() => SortFilterSettingSaveDataManager.Save(SortFilterKey, FilterSetting, SortSetting);

    /// <summary>A saved filter that leaves nothing here is dropped.</summary>
    public Task Prepare(CancellationToken token)
    {
        (FilterSetting, SortSetting) = SortFilterSettingSaveDataManager.Load(SortFilterKey);
        // Only whether a card passes matters here, so any sort will do.
        if (!Passing(new() { SelectedSortType = SortType.Rarity }).Any()) FilterSetting = new();
        // Takes the cards before the filter is applied, so a later change of filter needs no
        // further loading.
        Resources.Add<Sprite>(DomainModelManager.GetHasCardModelCollection().Where(SetTypeQuery).Select(static card => card.GetCard01Path()));
        return Resources.TaskAllLoad(token);
    }

    /// <returns>false, and the list stays as it is, when no card passes the filter</returns>
    public bool RefreshCardList()
    {
        // The pattern needs at least one card. On false the old list and selection remain.
        if (Passing(SortSetting).ToList() is not [_, ..] cards) return false;
        ListCards = cards.ConvertAll(SetCardStatus);
        // Selects the first card that is not excluded: with marks [excluded, free, free] this
        // gives 1.
        SelectedIndex = ListCards.FindIndex(static entry => !entry.IsExclusion);
        return true;
    }

    /// <summary>
    /// The new sort is kept even when the refresh returns false.
    /// </summary>
    public bool SortDialogClose(SortSetting sort)
    {
        SortSetting = sort;
        return RefreshCardList();
    }

    /// <returns>whether the selection has changed</returns>
    public bool Select(int index)
    {
        // The index is compared first, so -1 with nothing selected returns false without touching
        // the list. Any other index must lie within ListCards.
        if (index == SelectedIndex || ListCards[index].IsExclusion) return false;
        SelectedIndex = index;
        return true;
    }

    protected virtual bool SetTypeQuery(CardModel card) => true;

    /// <summary>
    /// The filter and sort come first; SetTypeQuery then only removes cards, so the order is kept.
    /// </summary>
    protected virtual IEnumerable<CardModel> Passing(SortSetting sort) =>
        SortFilterDialogCommon.GetSortedAndFilteredCardList(FilterSetting, sort).Where(SetTypeQuery);

    protected virtual ListCard01DialogData SetCardStatus(CardModel card)
    {
        // The card now in the place is locked and marked as joined, unless it may be removed; then
        // it stays free to pick.
        var isHeld = !args.IsRemove && card.CardId == args.CardModel?.CardId;
        // The event mark needs a class event ID above 0, so the default of -1 turns it off.
        return new(card, IsExclusion: isHeld, IsJoin: isHeld, IsSameCharacter: false, card.CardId == args.MaximumFriendCardModel?.CardId,
            args.ClassEventId > 0 && card.HasEventSpecialEffect(args.ClassEventId));
    }

    /// <summary>
    /// With IsSamePairChara the IDs from GetCharaId are compared, so two different heroes that
    /// share one ID match.
    /// </summary>
    protected bool IsOf(CardModel card, CChara chara) => args.IsSamePairChara
        ? ResearchDeckEditDefines.GetCharaId(card.CharaModel.Chara) == ResearchDeckEditDefines.GetCharaId(chara)
        : card.CharaModel.Chara == chara;
}
