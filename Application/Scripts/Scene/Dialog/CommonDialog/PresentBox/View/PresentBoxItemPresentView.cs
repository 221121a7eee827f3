/*
 * Fills one row for a present that still waits to be taken. Refresh sets the texts, the deadline
 * and the button at once, then returns the icon's task, so a caller awaits no more than that. The
 * row requests nothing itself; a tap leaves through OnClickGetButton.
 */
using OskorUI.ColorManagement;
using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxItemPresentView : PresentBoxItemViewBase
{
    const int WarningDays = 4;

    [Field] Text _limitText = null!;
    [Field] OskorButton _getButton = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    /// <summary>The button's two captions: what it does, or why it does nothing.</summary>
    [Field] SceneObject _take = null!, _full = null!;

    public Observable<Unit> OnClickGetButton => _getButton.OnClickAsObservable();

    public Task Refresh(APIPresentBox.PresentBoxInfo info, Transform linkPopUp, CancellationToken token)
    {
        SetInfoText(PresentBoxCommon.GetInfoText(info));
        SetDate(info.InsDate);
        SetLimit(info.ReceiptDueDate);
        SetEnabled(PresentBoxCommon.CanReciept(info));
        PopUpDialogItemDetail.SetUp(ItemView, info, linkPopUp, token);
        return SetReward(info, token);
    }

    void SetEnabled(bool hasRoom)
    {
        _getButton.Interactable = hasRoom;
        _take.SetActive(hasRoom);
        _full.SetActive(!hasRoom);
    }

    void SetLimit(DateTimeOffset due)
    {
        _limitText.Value = PresentBoxCommon.GetLimitTime(due);
        // Days drops the fraction: 3 days 23 hours gives 3 and takes color set 1, exactly 4 days
        // takes 0. A date already past gives zero or less, so it takes 1 too.
        _colorSetController.applyingColorSetIndex = (due - HttpRequestManager.LastRequestDate).Days < WarningDays ? 1 : 0;
    }
}
