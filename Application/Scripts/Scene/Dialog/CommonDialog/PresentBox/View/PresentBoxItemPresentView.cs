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
        SetInfoText(PresentBoxCommon.GetInfoText(info));
        SetDate(info.InsDate);
        SetLimit(info.ReceiptDueDate);
        _getButton.Interactable = PresentBoxCommon.CanReciept(info);
        PopUpDialogItemDetail.SetUp(ItemView, info, linkPopUp, token);
        return SetReward(info, token);
    }

    void SetLimit(DateTimeOffset due)
    {
        _limitText.Value = PresentBoxCommon.GetLimitTime(due);
        _colorSetController.applyingColorSetIndex = (due - HttpRequestManager.LastRequestDate).Days < WarningDays ? 1 : 0;
    }
}
