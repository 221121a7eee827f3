/*
 * Ties each category of the filter to its enum and to the list in FilterSetting that holds its
 * checked values; FilterPanelBase does the work. The selector serves both ways: SetPanel reads the
 * list through it, and WriteTo adds the checked values to it. Toggles and values are paired by
 * place, so a change to one of these enums needs a matching change to the toggles below its panel.
 */
namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>
/// The first toggle stands for the lowest value, because Enum.GetValues sorts by number and not by
/// where a member is written.
/// </summary>
public sealed class SortFilterCardTypePanel() : FilterPanelBase<SortFilterCardType>(static setting => setting.SortFilterCardTypes);

public sealed class SortFilterChaoskillPanel() : FilterPanelBase<SortFilterChaoskillType>(static setting => setting.SortFilterChaoskillTypes);

public sealed class SortFilterChaostoneTypePanel() : FilterPanelBase<SortFilterChaostoneType>(static setting => setting.SortFilterChaostoneTypes);

public sealed class SortFilterCharacterPanel() : FilterPanelBase<CChara>(static setting => setting.SortFilterCharacterTypes);

public sealed class SortFilterFavoritePanel() : FilterPanelBase<SortFilterFavoriteType>(static setting => setting.SortFilterFavoriteTypes);

public sealed class SortFilterInheritanceBonusPanel()
    : FilterPanelBase<SortFilterInheritanceBonusType>(static setting => setting.SortFilterInheritanceBonusTypes);

public sealed class SortFilterPresentItemPanel() : FilterPanelBase<SortFilterPresentItemType>(static setting => setting.SortFilterPresentItemTypes);

public sealed class SortFilterPresentLimitPanel() : FilterPanelBase<SortFilterPresentLimitType>(static setting => setting.SortFilterPresentLimitTypes);

/// <summary>
/// The one panel here that runs against the order: with values 1, 2 and 3, its toggles stand for 3,
/// 2 and 1.
/// </summary>
public sealed class SortFilterRarityPanel() : FilterPanelBase<CCardRarity>(static setting => setting.SortFilterRarities, isReversed: true);

public sealed class SortFilterResearchPartSkillPanel()
    : FilterPanelBase<SortFilterResearchPartSkillType>(static setting => setting.SortFilterResearchPartSkills);

public sealed class SortFilterSpecialEffectPanel() : FilterPanelBase<SortFilterSpecialEffectType>(static setting => setting.SortFilterSpecialEffectTypes);

public sealed class SortFilterSupportEffectPanel() : FilterPanelBase<SortFilterSupportEffectType>(static setting => setting.SortFilterSupportEffects);

public sealed class SortFilterHonorTypePanel() : FilterPanelBase<CHonorCategory>(static setting => setting.SortFilterHonorCategories);

public sealed class SortFilterPossessionPanel() : FilterPanelBase<SortFilterPossessionType>(static setting => setting.SortFilterPossessionTypes);

public sealed class SortFilterCardClassPanel() : FilterPanelBase<SortFilterCardClassType>(static setting => setting.SortFilterCardClassTypes);
