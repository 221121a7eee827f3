/*
 * Shows the present box in one of two states, the waiting presents or the history. Init picks the
 * state, and the count and the page buttons are set apart from it. The view decides nothing on a
 * tap: it hands out lists and click streams for its owner to act on.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxMainView : ViewBase
{
    const int Capacity = 500;

    [Field] IconGrid _presentList = null!, _receiptList = null!;
    [Field] OskorButton _historyButton = null!, _presentButton = null!;
    [Field] Text _storageText = null!, _btmText = null!;
    [Field] PresentBoxPageButtonView _pageButtonView = null!;
    [Field] SortFilterButton _sortFilterButton = null!;
    [Field] Transform _linkPopUp = null!;

    public IconGrid PresentList => _presentList;
    public IconGrid ReceiptList => _receiptList;
    public SortFilterButton SortFilterButton => _sortFilterButton;
    public Transform LinkPopUp => _linkPopUp;
    public Observable<int> OnClickPage => _pageButtonView.OnClickPage;
    /// <summary>
    /// Init leaves just one of the two buttons active, so a merged click can only mean the other
    /// tab and needs no sender.
    /// </summary>
    public Observable<Unit> OnClickOtherTab => _historyButton.OnClickAsObservable().Merge(_presentButton.OnClickAsObservable());

    public void Init(PresentBoxDialog.DialogType type)
    {
        var isHistory = type == PresentBoxDialog.DialogType.History;
        _presentList.Object.SetActive(!isHistory);
        _historyButton.Object.SetActive(!isHistory);
        _receiptList.Object.SetActive(isHistory);
        _presentButton.Object.SetActive(isHistory);
        SetBtmText(StringCategory.UIMission.Text(isHistory ? "Caution_History" : "CautionText"));
    }

    /// <summary>
    /// The count is not cut to Capacity: 520 would be shown as 520 beside 500.
    /// </summary>
    public void SetCount(int count) => _storageText.Value = StringCategory.UIMission.Text("Num_ItemStorage01", count, Capacity);
    public void SetPageButton(int pages, int current) => _pageButtonView.Init(pages, current);

    void SetBtmText(string text) => _btmText.Value = text;
}
