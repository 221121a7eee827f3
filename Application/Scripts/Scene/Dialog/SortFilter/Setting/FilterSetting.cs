/*
 * Holds the player's choice for the filters of all kinds of lists, one list of values per
 * category. The rules in SortFilterDialogCommon read the categories that fit their entries, and an
 * empty one filters nothing. The same object is written as JSON, so property names and enum
 * numbers are part of the saved data.
 */
using System.Collections;
using System.Text.Json;

namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>What an entry of a list must show: in each category that is not empty, one of its values.</summary>
public sealed class FilterSetting
{
    /// <summary>
    /// A renamed property no longer finds its saved values and starts empty, as does one that is
    /// missing from the text. A saved null is refused when read, and the whole choice then falls
    /// back to new settings.
    /// </summary>
    public List<SortFilterCardType> SortFilterCardTypes { get; set; } = [];
    public List<SortFilterChaoskillType> SortFilterChaoskillTypes { get; set; } = [];
    public List<SortFilterChaostoneType> SortFilterChaostoneTypes { get; set; } = [];
    public List<CChara> SortFilterCharacterTypes { get; set; } = [];
    public List<SortFilterFavoriteType> SortFilterFavoriteTypes { get; set; } = [];
    public List<SortFilterInheritanceBonusType> SortFilterInheritanceBonusTypes { get; set; } = [];
    public List<SortFilterPresentItemType> SortFilterPresentItemTypes { get; set; } = [];
    public List<SortFilterPresentLimitType> SortFilterPresentLimitTypes { get; set; } = [];
    public List<CCardRarity> SortFilterRarities { get; set; } = [];
    public List<SortFilterResearchPartSkillType> SortFilterResearchPartSkills { get; set; } = [];
    public List<SortFilterSpecialEffectType> SortFilterSpecialEffectTypes { get; set; } = [];
    public List<SortFilterSupportEffectType> SortFilterSupportEffects { get; set; } = [];
    public List<CHonorCategory> SortFilterHonorCategories { get; set; } = [];
    public List<SortFilterPossessionType> SortFilterPossessionTypes { get; set; } = [];
    public List<SortFilterCardClassType> SortFilterCardClassTypes { get; set; } = [];

    /// <summary>
    /// Only IsSetFilter uses this. A new category must be added here too, or a filter that uses it
    /// alone would count as not set. Being private, it is not written to the saved text.
    /// </summary>
    IList[] Categories =>
    [
        SortFilterCardTypes, SortFilterChaoskillTypes, SortFilterChaostoneTypes, SortFilterCharacterTypes, SortFilterFavoriteTypes,
        SortFilterInheritanceBonusTypes, SortFilterPresentItemTypes, SortFilterPresentLimitTypes, SortFilterRarities, SortFilterResearchPartSkills,
        SortFilterSpecialEffectTypes, SortFilterSupportEffects, SortFilterHonorCategories, SortFilterPossessionTypes, SortFilterCardClassTypes,
    ];

    /// <summary>
    /// Looks at all categories, also those that the current kind of list ignores.
    /// </summary>
    public bool IsSetFilter() => Array.Exists(Categories, static chosen => chosen.Count > 0);

    public string CreateSaveData() => JsonSerializer.Serialize(this, SortFilterJson.Plain.FilterSetting);
}
