/*
 * Raises a card's level with the chosen items and reports the level before and after, along with
 * items given back. Both levels are read from the same card model, which Call refreshes in
 * between.
 */
using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

public static class APICardLevelUp
{
    /// <param name="ConversionItemList">experience that was left over, as items</param>
    /// <param name="OverPossessionConversionItemList">those for which the player had no room</param>
    public sealed record Result(CardModel.LvInfo BeforeLevelInfo, CardModel.LvInfo AfterLevelInfo, List<ICommonItemRewardInfo> ConversionItemList,
        List<ICommonItemRewardInfo> OverPossessionConversionItemList);

    public static async Task<Result> Request(CardModel cardModel, int addLvNum, List<(ItemModel ItemModel, int Num)> consumeItemList, CancellationToken token)
    {
        // Must be read before the call, or it would equal the later level.
        var before = cardModel.GetCurrentLevelInfo();
        // Level carries addLvNum as it is; the card's present level is not added to it.
        var response = await CardApi.LevelUp.Call(new()
        {
            CardId = cardModel.CardId, Level = addLvNum,
            UseItemList = [.. consumeItemList.Select(static use => new Api.App.Classes.PartsRequest.UseItem { ItemId = use.ItemModel.ID, Num = use.Num })],
        }, token);
        return new(before, cardModel.GetCurrentLevelInfo(), Lines(response.ConversionItemList!), Lines(response.OverPossessionConversionItemList!));
    }

    static List<ICommonItemRewardInfo> Lines(CommonRewardList list) => ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(list.ItemEventInfo!);
}
