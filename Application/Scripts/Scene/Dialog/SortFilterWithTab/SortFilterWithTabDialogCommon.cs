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
    public static long CalcBattleSkillBitShift(IEnumerable<IChaoskillWithLevel> skills)
    {
        var shown = skills.SelectMany(static skill => skill.ChaoskillModel.GetTriggerConditionListValues()
            .Append(SortFilterChaoskillTypeCommon.AnyCondition).Select(condition => (skill.EffectType, (int)condition))).ToHashSet();
        return Enum.GetValues<BattleSkillType>()
            .Where(type => shown.Overlaps(SortFilterChaoskillTypeCommon.GetSortFilterConditions((SortFilterChaoskillType)(type - BattleSkillType.TypeNone))))
            .Sum(static type => BitShift((int)type));
    }
}
