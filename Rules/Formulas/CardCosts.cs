using Api.App.Classes.PartsResponse;

namespace Pelso.Rules;

public static class CardCosts
{
    /// <param name="levels">The rows of the card's rarity.</param>
    /// <returns>The experience still missing and the coins of every level passed.</returns>
    public static (int Exp, int Coins) LevelUp(IEnumerable<MCardLv> levels, int cardLv, int cardExp, int addLevel)
    {
        var passed = levels.Where(l => l.CardLv > cardLv && l.CardLv <= cardLv + addLevel).ToList();
        return (passed.Max(l => l.CardExp) - cardExp, passed.Sum(l => l.CoinNum));
    }

    /// <param name="trainings">The rows of the card's rarity and colours.</param>
    /// <returns>The coins, and each item once, in the order in which the rows name them.</returns>
    public static (int Coins, IReadOnlyList<(long ItemId, int Num)> Items) Training(
        IEnumerable<MCardTraining> trainings, int done, int add)
    {
        var passed = trainings.Where(t => t.TrainingNum > done && t.TrainingNum <= done + add).ToList();
        var items = passed.SelectMany(Items).Where(i => i.Id != -1)
            .GroupBy(i => i.Id, (id, slots) => (id, slots.Sum(s => s.Num))).ToList();
        return (passed.Sum(t => t.CoinNum), items);
    }

    static (long Id, int Num)[] Items(MCardTraining row) =>
    [
        (row.ItemId1, row.ItemNum1), (row.ItemId2, row.ItemNum2), (row.ItemId3, row.ItemNum3),
        (row.ItemId4, row.ItemNum4), (row.ItemId5, row.ItemNum5), (row.ItemId6, row.ItemNum6),
    ];
}
