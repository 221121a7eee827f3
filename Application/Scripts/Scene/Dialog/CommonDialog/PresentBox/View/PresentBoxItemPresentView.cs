using OskorUI.ColorManagement;
using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxItemPresentView : PresentBoxItemViewBase
{
    const int WarningDays = 4;

    [Field] Text _limitText = null!;
    [Field] OskorButton _getButton = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    public Observable<Unit> OnClickGetButton => _getButton.OnClickAsObservable();

    public Task Refresh(APIPresentBox.PresentBoxInfo info, Transform linkPopUp, CancellationToken token)
    {
        _limitText.Value = PresentBoxCommon.GetLimitTime(info.ReceiptDueDate);
        _colorSetController.applyingColorSetIndex = (info.ReceiptDueDate - HttpRequestManager.LastRequestDate).Days < WarningDays ? 1 : 0;
        _getButton.Interactable = PresentBoxCommon.Fits(info);
        PopUpDialogItemDetail.SetUp(ItemView, info, linkPopUp, token);
        return Show(info, RouteText.OfPresent(info.RouteType, info.RouteOptionId, info.PresentBoxContentMessage), info.InsDate, token);
    }
}
