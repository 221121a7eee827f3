/*
 * Fills one row of the present history. The log type picks the date caption and the card marks,
 * and a converted card gets a second icon for the item that it became, loaded once the reward's
 * own is done.
 */
using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxItemReceiptView : PresentBoxItemViewBase
{
    [Field] Text _textRecipt = null!, _textEvolution = null!, _textEvolutionDone = null!;
    [Field] SceneObject _cardStatusObj = null!;
    [Field] IconItemView _conversionItem = null!;

    public async Task Refresh(APIPresentBox.PresentBoxHistoryInfo info, CancellationToken token)
    {
        var isConverted = info.LogType == CPresentBoxLogType.CardConvert;
        _textRecipt.Value = StringCategory.UIMission.Text(info.LogType == CPresentBoxLogType.Delete ? "Date_Delete" : "Date_Get");
        (_textEvolution.Value, _textEvolutionDone.Value) = (StringCategory.UIMission.Text("Evolution_Plus1"), StringCategory.UIMission.Text("Evolution_Done"));
        // One of the two texts is on in either case; _cardStatusObj is on just for the two card
        // log types.
        _textEvolution.Object.SetActive(!isConverted);
        _textEvolutionDone.Object.SetActive(isConverted);
        _cardStatusObj.SetActive(isConverted || info.LogType == CPresentBoxLogType.CardEvolution);
        _conversionItem.Object.SetActive(isConverted);
        SetInfoText(PresentBoxCommon.GetInfoText(info));
        SetDate(info.InsDate);
        await SetReward(info, token);
        if (!isConverted) return;
        // For a converted card OptionId is the card's ID, and its model names the item to show.
        var itemId = DomainModelManager.GetCardModel(info.OptionId)!.ConversionItemId;
        await _conversionItem.SetItemIcon(new Reward.RewardReceiptCompleteCommon.RewardInfo(CCommonRewardType.Item, 1, itemId), token);
    }
}
