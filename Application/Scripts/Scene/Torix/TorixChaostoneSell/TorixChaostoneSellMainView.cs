namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellMainView : TorixListViewBase
{
    [Field] OskorButton _sellButton = null!;
    [Field] Text _chaostoneNumText = null!;
    [Field] SellSummaryView _summary = null!;

    public Observable<Unit> OnClickSellButton => _sellButton.OnClickAsObservable();

    public void SetChaostoneNum(int currentNum) => _chaostoneNumText.Value = TorixCommon.CountText(currentNum);

    public Task SetChoice(List<ChaostoneModel> stones, CancellationToken cancellationToken)
    {
        _sellButton.Interactable = stones.Count > 0;
        return _summary.SetGetItemList(stones, cancellationToken);
    }
}
