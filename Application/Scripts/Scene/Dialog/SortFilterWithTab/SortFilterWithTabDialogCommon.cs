using Pelso.Scene.Dialog.SortFilter;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>How a list describes its entries in the bits of the tabbed dialog, and tests them against a choice.</summary>
public static class SortFilterWithTabDialogCommon
{
    /// <summary>The value 1 is the lowest bit.</summary>
    public static long BitShift(int value) => 1 << (value - 1);

    /// <param name="isInclude">whether one chosen bit of the entry is enough in a category; else all its bits must be chosen</param>
    public static bool IsHit(int neededCount, IEnumerable<(int Category, long Bits)> filters, Func<int, long> getItemBits, Func<int, bool> isInclude) =>
        filters.Count(filter => filter.Bits == 0 || getItemBits(filter.Category) is not 0 and var bits
            && (isInclude(filter.Category) ? (bits & filter.Bits) != 0 : (bits & filter.Bits) == bits)) >= neededCount;

    /// <summary>A skill counts for every colour or class that it names, not only for the first.</summary>
    public static long CalcBattleSkillBitShift(IEnumerable<IChaoskillWithLevel> skills) =>
        Enum.GetValues<BattleSkillType>().Where(type => HasGroup(skills, type)).Sum(static type => BitShift((int)type));

    /// <summary>The skills that have one of these effects.</summary>
    public static List<ChaoskillModel> GetBattleSkillType(IEnumerable<IChaoskillWithLevel> skills, IEnumerable<CChaoskillEffectType> effectTypes) =>
        [.. skills.Where(skill => effectTypes.Contains(skill.EffectType)).Select(static skill => skill.ChaoskillModel)];

    /// <summary>The colours or classes that they name, each once.</summary>
    public static List<long> GetCondistions(IEnumerable<ChaoskillModel> skills) =>
        [.. skills.SelectMany(static skill => skill.GetTriggerConditionListValues()).Distinct()];

    static bool HasGroup(IEnumerable<IChaoskillWithLevel> skills, BattleSkillType type)
    {
        var group = SortFilterChaoskillTypeCommon.GetSortFilterConditions((SortFilterChaoskillType)(type - BattleSkillType.TypeNone));
        var (found, wanted) = (GetBattleSkillType(skills, group.Select(static entry => entry.Effect)), group[0].Condition);
        return wanted == SortFilterChaoskillTypeCommon.AnyCondition ? found.Count > 0 : GetCondistions(found).Contains(wanted);
    }
}
