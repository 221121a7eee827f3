using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxItemReceiptView : PresentBoxItemViewBase
{
    [Field] Text _textRecipt = null!, _textEvolution = null!;
    [Field] SceneObject _cardStatusObj = null!;
    [Field] IconItemView _conversionItem = null!;

    public async Task Refresh(APIPresentBox.PresentBoxHistoryInfo info, CancellationToken token)
    {
        var isConverted = info.LogType == CPresentBoxLogType.CardConvert;
        _textRecipt.Value = StringCategory.UIMission.Text(info.LogType == CPresentBoxLogType.Delete ? "Date_Delete" : "Date_Get");
        _textEvolution.Value = StringCategory.UIMission.Text(isConverted ? "Evolution_Done" : "Evolution_Plus1");
        _cardStatusObj.SetActive(isConverted || info.LogType == CPresentBoxLogType.CardEvolution);
        _conversionItem.Object.SetActive(isConverted);
        await Show(info, RouteText.OfPresent(info.RouteType, info.RouteOptionId, info.PresentBoxContentMessage), info.InsDate, token);
        if (!isConverted) return;
        var itemId = DomainModelManager.GetCardModel(info.OptionId)!.ConversionItemId;
        await _conversionItem.SetItemIcon(new Reward.RewardReceiptCompleteCommon.RewardInfo(CCommonRewardType.Item, 1, itemId), token);
    }
}
