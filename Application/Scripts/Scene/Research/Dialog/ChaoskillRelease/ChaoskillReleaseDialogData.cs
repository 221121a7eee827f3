/*
 * Joins a skill with the marks that the player sets on it, and works out what they cost.
 */
namespace Pelso.Scene.Research;

/// <summary>One skill of the list with the player's marks on it: a new one is selected, a known one raised.</summary>
/// <param name="levelCost">points for each step</param>
public sealed class ChaoskillReleaseDialogData(IChaoskillWithLevel skill, bool isNew, params int[] levelCost)
{
    /// <summary>
    /// A single step of cost 0 puts the skill at IsMin and IsMax at once, so it can be neither
    /// raised nor lowered.
    /// </summary>
    public ChaoskillReleaseDialogData(IChaoskillWithLevel acquired) : this(acquired, false, 0) => IsAcquired = true;

    public long SkillId => skill.ID;
    public string SkillName => skill.SkillName;
    public string SkillInfo => skill.GetSkillDetail();
    public CChaoskillRarity ChaoskillRarity => skill.Rarity;
    public Sprite? Icon { get; init; }
    public Sprite? Frame { get; init; }
    public bool IsAcquired { get; }
    public bool IsNew => isNew;
    public bool IsSelected { get; set; }
    public int BaseLevel => skill.ChaoskillLv;
    public int CountPlus { get; private set; }
    public int Level => BaseLevel + CountPlus;
    public bool IsChange => CountPlus > 0;
    public bool IsMin => CountPlus < 1;
    public bool IsMax => CountPlus >= levelCost.Length - 1;
    /// <summary>
    /// Includes the step after the marked ones: with costs 10, 20 and 30 and CountPlus 1 this gives
    /// 30, while LevelupConsumePoint gives 10.
    /// </summary>
    public int ConsumePoint => levelCost.Take(CountPlus + 1).Sum();
    public int LevelupConsumePoint => levelCost.Take(CountPlus).Sum();

    /// <summary>
    /// Takes negative levels to lower the count and checks no bounds. The panel keeps the range by
    /// disabling its buttons at IsMin and IsMax.
    /// </summary>
    public void SetLevelPlus(int levels) => CountPlus += levels;
    public void LevelReset() => (CountPlus, IsSelected) = (0, false);
}
