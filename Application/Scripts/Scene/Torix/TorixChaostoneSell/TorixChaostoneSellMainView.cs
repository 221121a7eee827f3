/*
 * Adds the sale button, the stone count and the summary of the choice to the shared list view. The
 * presenter decides the values and when the button can be pressed.
 */
namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellMainView : TorixListViewBase
{
    [Field] OskorButton _sellButton = null!;
    [Field] Text _chaostoneNumText = null!;
    [Field] SellSummaryView _summary = null!;

    public Observable<Unit> OnClickSellButton => _sellButton.OnClickAsObservable();
    public SellSummaryView Summary => _summary;

    public void SetChaostoneNum(int currentNum) => _chaostoneNumText.Value = TorixCommon.CountText(currentNum);

    public void SetSellButtonEnable(bool isEnable) => _sellButton.Interactable = isEnable;
}
