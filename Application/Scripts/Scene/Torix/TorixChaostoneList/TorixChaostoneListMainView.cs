/*
 * Adds to the shared list view the button that leads to the sale, the stone count and the area
 * that the guide points out.
 */
namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListMainView : TorixListViewBase
{
    [Field] OskorButton _sellButton = null!;
    [Field] Text _chaosstoneNumText = null!;
    [Field] RectTransform _tutorialMask = null!;

    public Observable<Unit> OnClickSellButton => _sellButton.OnClickAsObservable();
    public RectTransform TutorialMask => _tutorialMask;

    public void SetChaostoneNum(int count) => _chaosstoneNumText.Value = TorixCommon.CountText(count);
}
