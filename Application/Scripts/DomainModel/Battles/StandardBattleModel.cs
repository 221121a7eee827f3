/*
 * Joins the master rows of a standard battle, its stage, background and enemy with the player's
 * row for it, and reads its values from them on demand. The player's row may be null and can be
 * replaced through SetUStandardBattle, after which IsWin follows the new row. Rewards come out as
 * ICommonItemRewardInfo, either converted from the first-win list or wrapped row by row from the
 * drop list.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class StandardBattleModel(
    MStandardBattle mStandardBattle, MBattleStage mBattleStage, UStandardBattle? uStandardBattle, DBattleBg dBattleBg, DBattleEnemy dBattleEnemy)
    : DomainModelBase<StandardBattleModel>
{
    public override long ID => StandardBattleId;
    public long StandardBattleId => mStandardBattle.StandardBattleId;
    /// <summary>
    /// Without a player's row the battle counts as not won.
    /// </summary>
    public bool IsWin => uStandardBattle?.IsWin ?? false;
    public int BattleLv => mStandardBattle.BattleLv;
    public CAttributeType EffectiveAttributeType => mBattleStage.Attribute.As<CAttributeType>();
    public int SynthesisCombatPower => mStandardBattle.Emotion;
    public DateTimeOffset StartDate => mStandardBattle.StartDate;
    public DateTimeOffset EndDate => mStandardBattle.EndDate;
    public long SortNo => mStandardBattle.SortNo;
    public EnemyInfo Enemy { get; } = new(dBattleEnemy);

    public void SetUStandardBattle(UStandardBattle? row) => uStandardBattle = row;

    public string GetBgPrefabPath() => PelsoPathGetter.GetBtlBg01Path(dBattleBg.BgId, dBattleBg.BgVariationId);
    public string GetIconPath() => Enemy.GetIconPath();

    /// <summary>
    /// Takes the first entry and ignores the rest. A null or empty list fails the pattern and
    /// throws.
    /// </summary>
    public ICommonItemRewardInfo GetRewardInfoFirstWin() => mStandardBattle.FirstWinReward is [var first, ..]
        ? ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(first)
        : throw new InvalidOperationException($"Standard battle {StandardBattleId} has no first-win reward.");

    /// <summary>
    /// Unlike the first-win reward, drops are optional: a null list gives an empty result.
    /// </summary>
    public List<DropRewardContent> GetDropRewardInfo() => [.. (mStandardBattle.DropReward ?? []).Select(r => new DropRewardContent(r))];

    public sealed class DropRewardContent(ItemEventInfoRarity row) : ICommonItemRewardInfo
    {
        public CCommonRewardType RewardType => row.CommonRewardType.As<CCommonRewardType>();
        public int Num => row.Num;
        public long OptionId => row.OptionId;
        public CStandardBattleDropRewardRarity DropRewardRarity => row.Rarity.As<CStandardBattleDropRewardRarity>();
    }
}

public sealed class StandardBattleModelCollection : DomainModelCollectionBase<StandardBattleModel, StandardBattleModelCollection>
{
    public void SortByBattleLv() => Sort((a, b) => a.BattleLv.CompareTo(b.BattleLv));
}

public static class StandardBattleModelCollectionUtil
{
    public static StandardBattleModelCollection ToCollection(this IEnumerable<StandardBattleModel> models) => [.. models];
}
