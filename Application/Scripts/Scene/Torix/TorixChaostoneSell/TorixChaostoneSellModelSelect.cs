using Pelso.Rules;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>The stones that are to be sold, in the order in which they were chosen.</summary>
public sealed class TorixChaostoneSellModelSelect : ModelBase
{
    public List<ChaostoneModel> SelectChaostoneList { get; } = [];
    public int ListCount => SelectChaostoneList.Count;

    /// <summary>Neither marked nor lent, nor in a deck or in the run that is under way.</summary>
    public static List<ChaostoneModel> GetCanSellChaostoneList(IEnumerable<ChaostoneModel> stones)
    {
        HashSet<long> inUse =
        [
            .. DomainModelManager.GetAllResearchDeckModelCollection().Select(static deck => deck.ChaostoneNo),
            .. DomainModelManager.GetAllBattleDeckModelCollection()
                .SelectMany(static deck => new[] { deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4 }),
        ];
        if (ServerDataManager.GetUResearch() is { } run) inUse.Add(run.ChaostoneNo);
        return [.. stones.Where(stone => !stone.IsRental && !stone.IsFavorite && !stone.IsLock && !inUse.Contains(stone.ChaostoneNo))];
    }

    /// <returns>from 1, or 0 for a stone that is not chosen</returns>
    public int NumberOf(ChaostoneModel stone) => SelectChaostoneList.FindIndex(chosen => chosen.ChaostoneNo == stone.ChaostoneNo) + 1;

    /// <summary>Chooses a stone or takes it back. The player's only stone cannot be chosen, nor one more than a sale holds.</summary>
    public void SelectChaostone(ChaostoneModel stone)
    {
        if (NumberOf(stone) is > 0 and var number) SelectChaostoneList.RemoveAt(number - 1);
        else if (ListCount < ChaostoneSale.MostStones && DomainModelManager.AllChaostoneModelCollection.Count > 1)
            SelectChaostoneList.Add(stone);
    }

    public void ClearList() => SelectChaostoneList.Clear();

    public void DropUnsellable()
    {
        var sellable = GetCanSellChaostoneList(SelectChaostoneList);
        SelectChaostoneList.RemoveAll(stone => !sellable.Contains(stone));
    }
}
