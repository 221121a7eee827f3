/*
 * Boxes are only counted while the run goes on, and what is in them is drawn at its end. Search
 * draws for a box and then for its rarity, and raises one of two counters on the run's row. Open
 * turns those counters into rewards and merges equal ones, so it has to be called while the row
 * still holds them.
 */
namespace Pelso.Server.Runs;

/// <summary>The boxes that trainings turn up, and what is in them at the end.</summary>
static class Finds
{
    const int Coins = 1000, RareCoins = 5000;

    static readonly (CItemEffectType Item, int Num)[] Plain =
    [
        (CItemEffectType.ItemStrengCardSmall, 5), (CItemEffectType.ItemStrengCardMiddle, 1), (CItemEffectType.ItemStrengCardMiddle, 2),
        (CItemEffectType.ItemTrainingChaostoneSellR, 1), (CItemEffectType.ItemTrainingChaostoneSellB, 1),
        (CItemEffectType.ItemTrainingChaostoneSellY, 1), (CItemEffectType.ItemTrainingChaostoneSellG, 1),
    ];

    static readonly (CItemEffectType Item, int Num)[] Rare =
    [
        (CItemEffectType.ItemStrengCardLarge, 1), (CItemEffectType.ItemRecoveryRPSmall, 1),
        (CItemEffectType.ItemTrainingValuableR, 1), (CItemEffectType.ItemTrainingValuableB, 1),
        (CItemEffectType.ItemTrainingValuableY, 1), (CItemEffectType.ItemTrainingValuableG, 1),
    ];

    /// <returns>the rarity of the box that is found; 0 for none</returns>
    public static int Search(Run run)
    {
        // Called before the draw, so a search that finds no box has gone through it too.
        EventShare.Search(run);
        var chance = CResearchItemDropProbability.ResearchItemDropProbability + run.Lasting(CSupportEffectType.DropProbabilityBonus);
        if (!run.Random.Hits(Campaigns.Raise(run.Visit, CCampaignCategory.ResearchItemDropUp, chance, run.Row.ResearchAreaId))) return 0;
        // A second draw, made only once a box is certain.
        var isRare = run.Random.Hits(CResearchItemDropProbability.ResearchItemDropProbabilityRare);
        _ = isRare ? run.Row.ItemBoxRare++ : run.Row.ItemBoxNormal++;
        return (int)(isRare ? CResearchItemDropRarity.R : CResearchItemDropRarity.N);
    }

    /// <summary>One entry for each kind of thing, the rare ones first.</summary>
    public static IEnumerable<Reward> Open(Run run) =>
        Open(run, run.Row.ItemBoxRare, Rare, RareCoins).Concat(Open(run, run.Row.ItemBoxNormal, Plain, Coins))
            .GroupBy(static reward => (reward.Type, reward.Id), static (_, same) => same.First() with { Num = same.Sum(static reward => reward.Num) });

    /// <summary>
    /// GetItems draws with replacement and gives each entry the same chance. A plain box has 8
    /// entries: coins come up 1 time in 8, and the middle card 2 in 8, as it is listed twice. No
    /// boxes give no rewards.
    /// </summary>
    static IEnumerable<Reward> Open(Run run, int boxes, (CItemEffectType Item, int Num)[] items, int coins)
    {
        Reward[] contents =
        [
            Reward.Coins(coins),
            .. items.Select(each => Reward.Item(run.Visit.Masters<MItem>().First(item => item.EffectType == (int)each.Item).ItemId, each.Num)),
        ];
        return run.Random.GetItems(contents, boxes);
    }
}
