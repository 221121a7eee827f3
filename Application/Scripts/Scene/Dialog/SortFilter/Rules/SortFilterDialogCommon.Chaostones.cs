/*
 * Filters and sorts chaos stones in the same two steps as the cards: a chain of Keep steps, then
 * the keys for the chosen sort type. What concerns a character is read through the card that the
 * stone belongs to. Sorting goes through SortStones instead of Sort, because stones can be without
 * a colour and the order by colour treats those apart.
 */
namespace Pelso.Scene.Dialog.SortFilter;

using Key = Func<ChaostoneModel, long>;

public static partial class SortFilterDialogCommon
{
    /// <summary>Of all the player's stones.</summary>
    public static ChaostoneModelCollection GetSortedAndFilteredChaostoneList(FilterSetting filter, SortSetting sort) =>
        GetSortedAndFilteredChaostoneList(DomainModelManager.AllChaostoneModelCollection, filter, sort);

    public static ChaostoneModelCollection GetSortedAndFilteredChaostoneList(IEnumerable<ChaostoneModel> stones, FilterSetting filter, SortSetting sort) =>
        GetSortedChaostoneList(FilteredChaostoneList(stones, filter), sort);

    /// <summary>
    /// The colour of the stone and the colour of its inheritance bonus are two separate categories,
    /// and a stone must pass both when both are chosen. A missing research skill gives null and so
    /// matches nothing.
    /// </summary>
    public static ChaostoneModelCollection FilteredChaostoneList(IEnumerable<ChaostoneModel> stones, FilterSetting filter) => stones
        .Keep(filter.SortFilterCharacterTypes, static (stone, chara) => stone.CardModel.CharaModel.CharaGroupId == (long)chara)
        .KeepFavorites(filter, static stone => stone.IsFavorite)
        .KeepNamed(filter.SortFilterChaostoneTypes, static stone => new CAttributeType?[] { stone.AttributeType })
        .KeepChaoskills(filter, static stone => stone.AcquiredChaoskillList)
        .KeepNamed(filter.SortFilterResearchPartSkills,
            static stone => new[] { stone.ResearchPartSkillModel1?.EffectType, stone.ResearchPartSkillModel2?.EffectType })
        .KeepNamed(filter.SortFilterInheritanceBonusTypes, static stone => new CAttributeType?[] { stone.InheritanceBonus.AttributeType })
        .KeepSpecialEffects(filter, static (stone, eventId) => stone.HasEventSpecialEffect(eventId))
        .ToCollection();

    /// <summary>
    /// The last argument tells SortStones which stones have no colour; it matters only when the
    /// type is Attribute, and with other types such stones are sorted among the rest.
    /// </summary>
    public static ChaostoneModelCollection GetSortedChaostoneList(IEnumerable<ChaostoneModel> stones, SortSetting sort) =>
        stones.SortStones(sort, ChaostoneKeys(sort.SelectedSortType, CurrentEventId), static stone => stone.AttributeType).ToCollection();

    /// <summary>
    /// ChaostoneRank, None and types that stones do not know reach the default, where rank leads.
    /// </summary>
    static Key[] ChaostoneKeys(SortType type, long eventId)
    {
        // These are the shared tie-breakers. CharaId tells characters apart more finely than the
        // CharaGroupId that leads the order by character.
        Key rank = static stone => (long)stone.Rank, chara = static stone => stone.CardModel.CharaId, card = static stone => stone.CardId;
        // Serves as the last tie-breaker, and alone as the key for Obtain, which for stones uses
        // this number and not a date.
        Key number = static stone => stone.ChaostoneNo;
        return type switch
        {
            SortType.Character => [static stone => stone.CardModel.CharaModel.CharaGroupId, chara, rank, card, number],
            SortType.Obtain => [number],
            SortType.SpecialEffect => By(stone => stone.GetEventPtSpecialEffectValue(eventId)),
            SortType.Attribute => By(static stone => (long)stone.AttributeType),
            SortType.Emotion => By(static stone => Total(stone.AttributeValueSet)),
            >= SortType.Red and <= SortType.Green => By(stone => stone.AttributeValueSet.GetAttributeValue(ColorOf(type)).Value),
            SortType.InheritanceBonus => By(static stone => stone.InheritanceBonus.Value),
            SortType.ResearchSkill => By(static stone => stone.ResearchPartSkillId1, static stone => stone.ResearchPartSkillId2),
            _ => By(),
        };

        // With two keys in front, as for ResearchSkill, the second skill's id decides only between
        // stones whose first skill is the same, and rank only after that.
        Key[] By(params Key[] first) => [.. first, rank, chara, card, number];
        // Adds up the four colours, so a stone with 10, 20, 30 and 40 is sorted by 100.
        static int Total(IAttributeValueSet values) => values.Red.Value + values.Blue.Value + values.Yellow.Value + values.Green.Value;
    }
}
