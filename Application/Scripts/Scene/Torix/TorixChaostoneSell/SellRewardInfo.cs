namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>All of one item that a sale brings.</summary>
/// <param name="CoinNum">for each piece</param>
public sealed record SellRewardInfo(long Id, int ItemCount, int CoinNum)
{
    public int Coins => CoinNum * ItemCount;

    public static List<SellRewardInfo> GetRewardList(IEnumerable<ChaostoneModel> stones) =>
    [
        .. stones.Select(static stone => stone.SellReward)
            .GroupBy(static reward => reward.ItemId, static (id, same) => new SellRewardInfo(id, same.Sum(static r => r.ItemNum), same.First().CoinNum)),
    ];
}
