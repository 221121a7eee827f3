/*
 * Names the outcomes, sorts and filter toggles of the support card picker.
 */
namespace Pelso.Scene.Dialog.RentalSupportSelect;

public static class RentalSupportSelectDialogDefines
{
    public enum DialogCloseType { Cancel, RentalSelect, SelfCardSelect }
    public enum SortType { Rarity = 1, Torix, SpecialValue, Attribute, Level, Evolution, SupportSkill }
    public enum FilterCategory { Rarity = 1, Torix, SpecialValue, Attribute, GetSkill, SupportSkill }
    public enum FilterSpecialValue { Exist = 1, NotExist }

    public enum FilterSupportSkill
    {
        /// <summary>
        /// The names must equal those of CSupportEffectType, since ConvertSupportSkill matches by
        /// name. The values skip 2 and then run from 3 to 12.
        /// </summary>
        InitialAttributeBonus = 1, ResearchGreatSuccessAttributeBonus = 3, ResearchBondAttributeBonus, ResearchSuccessProbabilityBonus,
        ResearchGreatSuccessProbabilityBonus, HolidayGreatSuccessProbabilityBonus, HolidayEnergyBonus, HolidayMentalProbabilityBonus, RequestTargetPtBonus,
        DropProbabilityBonus, AttributeBonus,
    }
}
