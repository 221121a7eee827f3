/*
 * Pays for standard battles in two steps. Pay settles one battle: it judges the win by damage
 * against Emotion, gives coins, first-win rewards and drops, and stores the win that IsWon reads.
 * RaiseAffinity then takes the results of one or more battles and gives their points to the
 * party's hero groups and teams in one go.
 */
using static Pelso.Definitions.CDearnessPt;

namespace Pelso.Server.Battles;

/// <summary>What a battle of the list pays. A lost one pays a third of the coins and a little affinity, and drops nothing.</summary>
static class StandardRewards
{
    const int CoinsOfALevel = 100, CommonChance = 50, RareChance = 10;

    /// <summary>
    /// Ordered by battle level, since RaiseAffinity uses level - 1 as the index.
    /// </summary>
    static readonly (int Win, int Lose)[] AffinityByLevel =
    [
        (StandardBattleLv1WinDearnessPt, StandardBattleLv1LoseDearnessPt), (StandardBattleLv2WinDearnessPt, StandardBattleLv2LoseDearnessPt),
        (StandardBattleLv3WinDearnessPt, StandardBattleLv3LoseDearnessPt), (StandardBattleLv4WinDearnessPt, StandardBattleLv4LoseDearnessPt),
        (StandardBattleLv5WinDearnessPt, StandardBattleLv5LoseDearnessPt), (StandardBattleLv6WinDearnessPt, StandardBattleLv6LoseDearnessPt),
        (StandardBattleLv7WinDearnessPt, StandardBattleLv7LoseDearnessPt), (StandardBattleLv8WinDearnessPt, StandardBattleLv8LoseDearnessPt),
        (StandardBattleLv9WinDearnessPt, StandardBattleLv9LoseDearnessPt), (StandardBattleLv10WinDearnessPt, StandardBattleLv10LoseDearnessPt),
    ];

    public static BattleResult Pay(Visit visit, MStandardBattle battle, Party party, int damage)
    {
        var isWin = damage >= battle.Emotion;
        // IsWon has to be asked before the win is stored below, or the first win would never pay.
        // Coins multiply before they divide, in whole numbers: level 7 pays 700 for a win and 233
        // for a loss.
        var rewards = visit.Give(CAllItemGetRouteType.BattleFirstWin, isWin && !IsWon(visit, battle) ? battle.FirstWinReward!.Select(Reward.Of) : [])
            .And(visit.Give(CAllItemGetRouteType.BattleDrop, Reward.Coins(CoinsOfALevel * battle.BattleLv / (isWin ? 1 : 3))));
        if (isWin) visit.Rows<UStandardBattle>().Put(new UStandardBattle { StandardBattleId = battle.StandardBattleId, IsWin = true });
        // Rolled once into a list, because the drops and the campaign's extra below must come from
        // the same roll.
        var drops = isWin ? Drops(visit, battle, party.DropBonus) : [];
        // The campaign list holds just the surplus: a drop of 4 that is raised to 6 shows 4 in the
        // one list and 2 in the other.
        return new()
        {
            IsWin = isWin, BattleDamage = damage, RewardList = rewards,
            DropRewardList = visit.Give(CAllItemGetRouteType.BattleDrop, drops),
            CampaignDropRewardList = visit.Give(CAllItemGetRouteType.BattleDrop,
                drops.Select(drop => drop with { Num = Campaigns.Raise(visit, CCampaignCategory.StandardBattleItemDromUp, (int)drop.Num) - drop.Num })),
        };
    }

    /// <summary>Every hero and every team of the deck gains once, however many of its stones fought.</summary>
    public static void RaiseAffinity(Visit visit, MStandardBattle battle, Party party, IEnumerable<BattleResult> results)
    {
        // Levels above the table use its last entry, so 12 pays as 10; a level below 1 would
        // throw.
        var (win, lose) = AffinityByLevel[Math.Min(battle.BattleLv, AffinityByLevel.Length) - 1];
        var points = results.Sum(result => result.IsWin ? win : lose);
        foreach (var group in party.HeroGroups) Affinity.GainOfHero(visit, group, points);
        foreach (var team in party.Teams) Affinity.GainOfTeam(visit, team, points);
    }

    public static bool IsWon(Visit visit, MStandardBattle battle) => visit.Rows<UStandardBattle>().Find(battle.StandardBattleId) is { IsWin: true };

    /// <summary>
    /// Each drop rolls on its own. A bonus of 15 gives rarity R a chance of 25 and the others 65.
    /// </summary>
    static List<Reward> Drops(Visit visit, MStandardBattle battle, int bonus) =>
    [
        .. battle.DropReward!.Where(drop =>
            visit.Random.Hits(bonus + (drop.Rarity == (int)CStandardBattleDropRewardRarity.R ? RareChance : CommonChance)))
            .Select(static drop => new Reward(drop.CommonRewardType, drop.OptionId, drop.Num)),
    ];
}
