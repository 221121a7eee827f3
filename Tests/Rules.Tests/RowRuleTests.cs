/*
 * Checks rules that read rows of master data: card costs, stone ranks, endings and link skills.
 * The rows are built by hand with just the fields a rule needs, and -1 in an id field means that
 * the place is empty.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Rules.Battle;

namespace Pelso.Rules.Tests;

public class RowRuleTests
{
    /// <summary>
    /// CardExp is a running total, while CoinNum is paid per level. From level 2 with 120
    /// experience to level 4 takes 450 - 120 = 330 and 20 + 30 = 50 coins.
    /// </summary>
    [Fact]
    public void Raising_a_card_costs_the_missing_experience_and_the_coins_of_every_level()
    {
        MCardLv[] levels =
        [
            new() { CardLv = 1 }, new() { CardLv = 2, CardExp = 100, CoinNum = 10 }, new() { CardLv = 3, CardExp = 250, CoinNum = 20 },
            new() { CardLv = 4, CardExp = 450, CoinNum = 30 },
        ];
        Assert.Equal((100, 10), CardCosts.LevelUp(levels, 1, 0, 1));
        Assert.Equal((330, 50), CardCosts.LevelUp(levels, 2, 120, 2));
    }

    /// <summary>
    /// Item 7 appears in three rows and adds up to 1 + 3 + 4 = 8. The amount of 5 beside the id -1
    /// is ignored. Coins are 100 + 200 + 300.
    /// </summary>
    [Fact]
    public void Training_lists_each_item_once()
    {
        MCardTraining Row(int step, long item1, int num1, long item2, int num2) => new()
        {
            TrainingNum = step, CoinNum = 100 * step, ItemId1 = item1, ItemNum1 = num1, ItemId2 = item2, ItemNum2 = num2,
            ItemId3 = -1, ItemId4 = -1, ItemId5 = -1, ItemId6 = -1,
        };
        MCardTraining[] rows = [Row(1, 7, 1, -1, 5), Row(2, 8, 2, 7, 3), Row(3, 7, 4, 9, 1)];

        var (coins, items) = CardCosts.Training(rows, 0, 3);

        Assert.Equal(600, coins);
        Assert.Equal([(7L, 8), (8L, 2), (9L, 1)], items);
        Assert.Empty(CardCosts.Training(rows, 3, 0).Items);
    }

    /// <summary>
    /// The rows are deliberately out of order, so the rank must not depend on their sequence. 99
    /// stays at F and 100 reaches FPlus; a score below every minimum still gets the lowest rank.
    /// </summary>
    [Theory]
    [InlineData(-1, CChaostoneRank.F)]
    [InlineData(99, CChaostoneRank.F)]
    [InlineData(100, CChaostoneRank.FPlus)]
    [InlineData(9999, CChaostoneRank.E)]
    public void A_score_reaches_the_highest_rank_below_it(int score, CChaostoneRank rank) =>
        Assert.Equal(rank, ChaostoneRanks.Of(score,
        [
            new() { ChaostoneRank = 3, MinTotalScore = 300 }, new() { ChaostoneRank = 1 }, new() { ChaostoneRank = 2, MinTotalScore = 100 },
        ]));

    /// <summary>
    /// Fields left unset ask for nothing. Red may equal the 500 asked for, and character 4 must be
    /// among the companions.
    /// </summary>
    [Fact]
    public void An_ending_asks_for_values_and_companions()
    {
        var asked = new MResearchEdEpCondition { Red = 500, CharaId2 = 4 };

        Assert.True(Ending.IsReached(asked, 500, 0, 0, 0, [3, 4]));
        Assert.False(Ending.IsReached(asked, 499, 0, 0, 0, [3, 4]));
        Assert.False(Ending.IsReached(asked, 500, 0, 0, 0, [3]));
    }

    /// <summary>
    /// In group 1, skill 3 has the highest priority but needs the absent character 8, so skill 2
    /// beats skill 1. Skills 4 and 5 tie in group 2 and the earlier row wins. Skill 4 names nobody
    /// and so opens even without characters.
    /// </summary>
    [Fact]
    public void Of_a_group_of_link_skills_only_the_strongest_is_open()
    {
        MBattleLinkSkill Skill(long id, long group, int priority, long chara1, long chara2) => new()
        {
            BattleLinkSkillId = id, BattleLinkSkillGroupId = group, Priority = priority,
            CharaId1 = chara1, CharaId2 = chara2, CharaId3 = -1, CharaId4 = -1,
        };
        MBattleLinkSkill[] skills = [Skill(1, 1, 3, 1, 2), Skill(2, 1, 5, 1, -1), Skill(3, 1, 9, 8, -1), Skill(4, 2, 1, -1, -1), Skill(5, 2, 1, 2, -1)];

        Assert.Equal([2L, 4L], LinkSkills.Open(skills, s => s, [1, 2]).Select(s => s.BattleLinkSkillId));
        Assert.Equal([4L], LinkSkills.Open(skills, s => s, []).Select(s => s.BattleLinkSkillId));
    }
}
