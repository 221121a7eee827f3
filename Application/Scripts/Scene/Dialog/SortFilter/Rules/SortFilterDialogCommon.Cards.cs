/*
 * Filters and sorts cards for the lists that show them. The filter runs first and chains one Keep
 * step for each category that applies to cards, so a card must pass them all, and one matching
 * value in a category is enough. The sort then turns the chosen type into a row of number keys
 * from CardKeys, which Sort applies one after the other. Both halves can also be called alone, and
 * each returns a new collection.
 */
namespace Pelso.Scene.Dialog.SortFilter;

using Key = Func<CardModel, long>;

public static partial class SortFilterDialogCommon
{
    /// <summary>Of the cards that the player owns.</summary>
    public static CardModelCollection GetSortedAndFilteredCardList(FilterSetting filter, SortSetting sort) =>
        GetSortedAndFilteredCardList(DomainModelManager.GetHasCardModelCollection(), filter, sort);

    public static CardModelCollection GetSortedAndFilteredCardList(IEnumerable<CardModel> cards, FilterSetting filter, SortSetting sort) =>
        GetSortedCardList(FilteredCardList(cards, filter), sort);

    /// <summary>
    /// Categories meant for other lists, such as the chaos stone types, are not looked at here.
    /// Characters are compared by group, so cards with different CharaIds pass together when their
    /// group is the same. An empty support effect slot gives null, which matches no chosen effect.
    /// </summary>
    public static CardModelCollection FilteredCardList(IEnumerable<CardModel> cards, FilterSetting filter) => cards
        .Keep(filter.SortFilterRarities, static (card, rarity) => card.Rarity == rarity)
        .Keep(filter.SortFilterCharacterTypes, static (card, chara) => card.CharaModel.CharaGroupId == (long)chara)
        .KeepFavorites(filter, static card => card.IsFavorite)
        .KeepNamed(filter.SortFilterCardTypes, static card => new CAttributeType?[] { card.AttributeType1, card.AttributeType2 })
        .KeepChaoskills(filter, static card => card.GetChaoskillListInSupportEp())
        .KeepNamed(filter.SortFilterSupportEffects, static card => new[]
        {
            card.SupportEffectModel1?.EffectType, card.SupportEffectModel2?.EffectType,
            card.SupportEffectModel3?.EffectType, card.SupportEffectModel4?.EffectType,
        })
        .KeepSpecialEffects(filter, static (card, eventId) => card.HasEventSpecialEffect(eventId))
        .ToCollection();

    /// <summary>
    /// The event is looked up once for the whole sort and is -1 when none is open. Descending
    /// reverses the finished order, tie-breakers included: two cards of equal rarity and character
    /// with ids 1 and 2 come as 2, 1.
    /// </summary>
    public static CardModelCollection GetSortedCardList(IEnumerable<CardModel> cards, SortSetting sort) =>
        cards.Sort(sort, CardKeys(sort.SelectedSortType, CurrentEventId)).ToCollection();

    /// <summary>
    /// Gives the keys in order of weight, for ascending order. The first array element must exist,
    /// since Sort starts from it.
    /// </summary>
    static Key[] CardKeys(SortType type, long eventId)
    {
        Key rarity = static card => (long)card.Rarity, chara = static card => card.CharaId, id = static card => card.CardId;
        // Rarity has no case of its own: it falls to the default, where By() without arguments
        // begins with rarity. The attribute key puts the first type in the tens, so types 2 and 3
        // give 23, and the second type only decides between cards with the same first.
        return type switch
        {
            SortType.Character => [static card => card.CharaModel.CharaGroupId, chara, rarity, id],
            SortType.Obtain => [static card => card.InsDate.UtcTicks, rarity, chara],
            SortType.SpecialEffect => [card => card.GetEventPtSpecialEffectValue(eventId, false), chara, id],
            SortType.Attribute => By(static card => (int)card.AttributeType1 * 10 + (int)card.AttributeType2),
            SortType.Level => By(static card => card.CardLv),
            SortType.Evolution => By(static card => card.Evolution),
            SortType.Training => By(static card => card.Training),
            SortType.SupportEffect => By(static card => card.GetCurrentSupportEffectInfoList().Sum(static effect => effect.EffectLv)),
            SortType.DearnessLevel => By(static card => card.CharaModel.DearnessLv),
            SortType.Emotion => By(static card => card.CurrentRed + card.CurrentBlue + card.CurrentYellow + card.CurrentGreen),
            >= SortType.Red and <= SortType.Green => By(card => card.GetAttributeValueCurrent(ColorOf(type))),
            _ => By(),
        };

        // Puts the special keys before the usual tie-breakers; the card id comes last, so cards
        // that are equal up to there still get a fixed order.
        Key[] By(params Key[] first) => [.. first, rarity, chara, id];
    }
}
