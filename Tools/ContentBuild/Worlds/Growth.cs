/*
 * Computes the tables of growth from formulas instead of sheets: experience and coins per card
 * level, the items for evolution and training, user ranks, and the ranks and sale prices of
 * stones. Compile writes them to world.Masters and leaves the costs of a training step to
 * AddTraining. The cards must already be there, because training rows are made for the kinds of
 * card that exist. ScaleOf and ValuableOf give the item ids for a colour and need nothing compiled
 * first.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What it takes to rise: levels of cards and players, training, limit breaks, ranks of stones.</summary>
static class Growth
{
    /// <summary>
    /// The rank table ends here. Rank r needs r * (r - 1) / 2 times the tutorial's experience:
    /// nothing for rank 1, once for rank 2, three times for rank 3 and 1225 times for rank 50.
    /// </summary>
    const int HighestUserRank = 50;

    // A sale shows one price for each kind of item, times their number.
    const int CoinsPerPowder = 200;

    /// <summary>
    /// The tag serves as an item id, and the same item stands in both the evolution and the
    /// conversion row of a rarity.
    /// </summary>
    static readonly Dictionary<CCardRarity, (int MaxLv, CItemEffectType Tag)> _rarities = new()
    {
        [CCardRarity.R] = (CCardMaxLv.R, CItemEffectType.ItemEvolutionR),
        [CCardRarity.SR] = (CCardMaxLv.SR, CItemEffectType.ItemEvolutionSR),
        [CCardRarity.SSR] = (CCardMaxLv.SSR, CItemEffectType.ItemEvolutionSSR),
    };

    // What battles drop, what sold stones leave and what is rare, by colour from red to green.
    static readonly CItemEffectType[]
        _scales = [CItemEffectType.ItemTrainingBattleR, CItemEffectType.ItemTrainingBattleB, CItemEffectType.ItemTrainingBattleY,
            CItemEffectType.ItemTrainingBattleG],
        _powders = [CItemEffectType.ItemTrainingChaostoneSellR, CItemEffectType.ItemTrainingChaostoneSellB, CItemEffectType.ItemTrainingChaostoneSellY,
            CItemEffectType.ItemTrainingChaostoneSellG],
        _valuables = [CItemEffectType.ItemTrainingValuableR, CItemEffectType.ItemTrainingValuableB, CItemEffectType.ItemTrainingValuableY,
            CItemEffectType.ItemTrainingValuableG];

    /// <summary>
    /// Colours count from 1 to 4 while the arrays count from 0. Any other colour fails with an
    /// index error.
    /// </summary>
    public static int ScaleOf(int colour) => (int)_scales[colour - 1];

    public static int ValuableOf(int colour) => (int)_valuables[colour - 1];

    public static void Compile(World world)
    {
        foreach (var (rarity, (maxLv, tag)) in _rarities)
        {
            // Experience grows by a square and a cube of lv - 1, with the sixth rounded down.
            // Level 1 needs 0, level 2 needs 10, and level 10 needs 810 + 121 = 931.
            for (var lv = 1; lv <= maxLv; lv++)
                world.Masters.Add(new MCardLv
                {
                    CardLvId = (int)rarity * 1000 + lv, CardRarity = (int)rarity, CardLv = lv,
                    CardExp = 10 * (lv - 1) * (lv - 1) + (lv - 1) * (lv - 1) * (lv - 1) / 6, CoinNum = 50 * lv,
                });
            world.Masters.Add(new MCardEvolution { CardEvolutionId = (int)rarity, CardRarity = (int)rarity, ItemId = (int)tag });
            world.Masters.Add(new MCardConversion { CardConversionId = (int)rarity, CardRarity = (int)rarity, ItemId = (int)tag });
        }
        // Training depends on rarity and the two colours, not on the single card, so cards alike
        // in these share one set of steps.
        foreach (var kind in world.Masters.Of<MCard>().Select(c => (c.CardRarity, c.Attribute1, c.Attribute2)).Distinct().ToArray())
            for (var step = 1; step <= CCardTraining.CardTrainingMax; step++)
                AddTraining(world, kind.CardRarity, kind.Attribute1, kind.Attribute2, step);
        // The second rank begins with the experience of the first run, whose result shows the way to it.
        for (var rank = 1; rank <= HighestUserRank; rank++)
            world.Masters.Add(new MUserRank { UserRankId = rank, UserRank = rank, UserExp = CUserExp.TutorialResearchUserExp * rank * (rank - 1) / 2 });
        foreach (var rank in Enum.GetValues<CChaostoneRank>())
        {
            // The lowest rank begins at 0 points if its number is 1, and each further number adds
            // 900.
            world.Masters.Add(
                new MResearchChaostoneRank { ResearchChaostoneRankId = (int)rank, ChaostoneRank = (int)rank, MinTotalScore = 900 * ((int)rank - 1) });
            // The powder has the colour of the stone, and its number rises with every second rank:
            // ranks 1 and 2 leave one, ranks 3 and 4 leave two.
            for (var colour = 1; colour <= 4; colour++)
                world.Masters.Add(new MChaostoneSell
                {
                    ChaostoneSellId = (int)rank * 10 + colour, ChaostoneRank = (int)rank, Attribute = colour,
                    ItemId = (int)_powders[colour - 1], ItemNum = ((int)rank + 1) / 2, CoinNum = CoinsPerPowder,
                });
        }
    }

    /// <summary>
    /// Powder joins from step 2 and a valuable from step 3; an unused slot holds item -1. For
    /// rarity 2, colours 1 and 3 and step 3, the id is 2133 and the cost is 30 scales of colour 1,
    /// 18 of colour 3, 16 powders, 4 valuables and 6000 coins.
    /// </summary>
    static void AddTraining(World world, int rarity, int colour1, int colour2, int step) => world.Masters.Add(new MCardTraining
    {
        CardTrainingId = rarity * 1000 + colour1 * 100 + colour2 * 10 + step,
        CardRarity = rarity,
        TrainingNum = step,
        Attribute1 = colour1,
        Attribute2 = colour2,
        ItemId1 = (int)_scales[colour1 - 1], ItemNum1 = 5 * rarity * step,
        ItemId2 = (int)_scales[colour2 - 1], ItemNum2 = 3 * rarity * step,
        ItemId3 = step > 1 ? (int)_powders[colour1 - 1] : -1, ItemNum3 = step > 1 ? 4 * rarity * (step - 1) : 0,
        ItemId4 = step > 2 ? (int)_valuables[colour1 - 1] : -1, ItemNum4 = step > 2 ? 2 * rarity : 0,
        ItemId5 = -1,
        ItemId6 = -1,
        CoinNum = 1000 * rarity * step,
    });
}
