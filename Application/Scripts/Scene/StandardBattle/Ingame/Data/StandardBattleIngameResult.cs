using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a battle, or several, gave the player.</summary>
/// <param name="charas">of the deck's stones, in their order</param>
public sealed class StandardBattleIngameResult(IEnumerable<CharaModel> charas)
{
    public sealed record RewardItemData(ICommonItemRewardInfo CommonItemRewardInfo, Sprite? IconSprite);

    public sealed record ResultMulti(int TotalDamage, bool IsWin)
    {
        public int Coin { get; set; }
        public List<RewardItemData> RewardItemDatas { get; } = [];

        public void AddRewardInfo(ICommonItemRewardInfo reward, Sprite? icon) => RewardItemDatas.Add(new(reward, icon));
    }

    public sealed record BestFighter(CharaModel Chara, int Damage, Sprite? Face);

    /// <summary>An affinity from before the battle to after it.</summary>
    /// <param name="levels">the points at which each level begins, from the one held before to the highest</param>
    public class ResultGaugeData(int level, int before, int after, IReadOnlyList<int> levels)
    {
        public int DisplayNumber => level;
        public int Start => levels[0];
        public int Current => before;
        public int Add => after - before;

        /// <summary>The width of each level that the points touch; the highest has none.</summary>
        public List<int> Thresholds { get; } =
            [.. levels.Zip(levels.Skip(1)).Where(pair => pair.First <= after).Select(static pair => pair.Second - pair.First)];

        /// <summary>At the highest level already before the battle.</summary>
        public bool IsMax => levels.Count == 1;
    }

    public sealed class ResultDearnessGaugeData(CharaModel chara, CharaModel.DearnessLvInfo before, CharaModel.DearnessLvInfo after)
        : ResultGaugeData(before.CurrentLv, before.CurrentPt, after.CurrentPt, chara.GetDearnessLevelStarts(before.CurrentLv))
    {
        public CharaModel CharaModel => chara;
    }

    public sealed class ResultClassGaugeData(ClassModel team, ClassModel.DearnessLvInfo before, ClassModel.DearnessLvInfo after)
        : ResultGaugeData(before.CurrentLv, before.CurrentExp, after.CurrentExp, team.GetDearnessLevelStarts(before.CurrentLv))
    {
        public ClassModel ClassModel => team;
        public Sprite? IconSprite { get; set; }
    }

    readonly List<CharaModel> _charaModels = [.. charas.Distinct()];
    readonly List<RewardItemData> _rewardItemDatas = [];

    public int TotalDamage { get; set; }
    /// <summary>Of a single battle, who did the most damage.</summary>
    public BestFighter? Best { get; set; }

    public int Coin { get; set; }
    public TypeJudge Judge { get; set; }
    public bool IsDearness { get; set; } = true;
    public bool IsUseRetry { get; set; } = true;
    public bool IsRewardHidden { get; set; }
    public bool IsMulti => ResultMultiple.Count > 0;
    public IReadOnlyList<RewardItemData> RewardItemDatas => _rewardItemDatas;
    public List<ResultMulti> ResultMultiple { get; } = [];
    public List<ResultDearnessGaugeData> DearnessDatas { get; private set; } = [];
    public List<ResultClassGaugeData> ClassDatas { get; private set; } = [];

    public void AddRewardItemData(ICommonItemRewardInfo reward, Sprite? icon) => _rewardItemDatas.Add(new(reward, icon));

    public ResultMulti SetMultiResultData(int totalDamage, bool isWin)
    {
        ResultMultiple.Add(new(totalDamage, isWin));
        return ResultMultiple[^1];
    }

    /// <summary>The pairs go by the deck's distinct heroes and by their distinct teams; of the variants of one person, only the first is shown.</summary>
    public void SetDearnessClassData(IEnumerable<(CharaModel.DearnessLvInfo Before, CharaModel.DearnessLvInfo After)> heroes,
        IEnumerable<(ClassModel.DearnessLvInfo Before, ClassModel.DearnessLvInfo After)> teams)
    {
        DearnessDatas =
        [
            .. _charaModels.Zip(heroes, static (chara, pair) => new ResultDearnessGaugeData(chara, pair.Before, pair.After))
                .DistinctBy(static gauge => gauge.CharaModel.CharaGroupId),
        ];
        ClassDatas =
        [
            .. _charaModels.Select(static chara => chara.ClassModel).Distinct()
                .Zip(teams, static (team, pair) => new ResultClassGaugeData(team, pair.Before, pair.After))
                .Where(team => DearnessDatas.Exists(hero => hero.CharaModel.ClassModel == team.ClassModel)),
        ];
    }
}
