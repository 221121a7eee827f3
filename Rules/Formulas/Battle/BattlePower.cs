using Pelso.Definitions;

namespace Pelso.Rules.Battle;

/// <summary>The combat power of a deck: each stone, its skills at the same place, and the link skills its characters open.</summary>
public sealed class BattlePower(
    IReadOnlyList<IBattleStone> stones, IReadOnlyList<IReadOnlyList<BattleSkill>> skills, IReadOnlyList<BattleLink> links,
    int enemyColor, IBattleCast cast)
{
    const int Whole = 10000;

    public static int Raised(int value, int dearnessLv) => value * (dearnessLv + 100) / 100;

    public static int Share(int value, int rate) => (int)((long)value * rate / Whole);

    public static int AdvantageOf(int total) => Share(total, CBattleCoefficient.BattleAdvantage * 100 - Whole);

    /// <summary>The power of each stone; with <paramref name="advantage"/>, stones of the strong colour gain half of theirs.</summary>
    public int[] Each(bool advantage)
    {
        var totals = stones.Select(s => s.BaseValue + links.Sum(l => l.GainOf(s))).ToArray();
        ForEachSkill(certainOnly: false, (skill, owner, outcome) =>
        {
            for (var i = 0; i < stones.Count; i++)
            {
                totals[i] += Gain(skill, owner, outcome, stones[i]);
            }
        });
        for (var i = 0; advantage && i < stones.Count; i++)
        {
            totals[i] += (int)stones[i].Color == enemyColor ? AdvantageOf(totals[i]) : 0;
        }
        return totals;
    }

    /// <summary>What skills and link skills add whatever chance does.</summary>
    public int CertainGain()
    {
        var sum = stones.Sum(s => links.Sum(l => l.GainOf(s)));
        ForEachSkill(certainOnly: true, (skill, owner, outcome) => sum += stones.Sum(s => Gain(skill, owner, outcome, s)));
        return sum;
    }

    public int TriggeredSkills()
    {
        var count = 0;
        ForEachSkill(certainOnly: false, (_, _, outcome) => count += outcome.Reach == SkillReach.None ? 0 : 1);
        return count;
    }

    static int Gain(BattleSkill skill, IBattleStone owner, SkillOutcome outcome, IBattleStone stone) =>
        outcome.Reaches(stone, owner) ? Share(stone.BaseValue, skill.Value) : 0;

    void ForEachSkill(bool certainOnly, Action<BattleSkill, IBattleStone, SkillOutcome> act)
    {
        for (var i = 0; i < stones.Count; i++)
        {
            foreach (var skill in skills[i])
            {
                act(skill, stones[i], SkillRule.Evaluate(skill, stones[i], stones, enemyColor, certainOnly, cast));
            }
        }
    }
}
