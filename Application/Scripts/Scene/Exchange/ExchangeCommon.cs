/*
 * Looks up what the counter pages have to show: the icon and the owned amount of what a counter
 * takes, the owned amount of a reward, and the name and description of an offer. The lookups
 * choose by type and read the domain models at the moment of the call. Nothing is kept here, so a
 * second call after an exchange can give a new amount, and ExchangeListPresenter builds on that.
 */
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Exchange;

public static class ExchangeCommon
{
    public const string Prefabs = "Application/Resource/UI/Scene/Exchange/Prefab/";
    /// <summary>
    /// Compared with an offer's ExchangeLimitCount; such an offer shows the endless text and no
    /// restock date.
    /// </summary>
    public const int NoLimit = -1;

    /// <summary>
    /// An empty path stands for a type without an icon here, and CurrencyView then hides its image.
    /// A sticker counter needs a model for its option id.
    /// </summary>
    public static string GetExchangeItemPath(ExchangeModel exchange) => exchange.ExchangeConsumeType switch
    {
        CExchangeConsumeType.ExchangeSticker => GetStickerModel(exchange.ExchangeConsumeOptionId)!.GetExchangeIconPath(),
        CExchangeConsumeType.GashaPt => PelsoPathGetter.GetIconExchangePath(CCommonRewardType.GashaPt, 1),
        CExchangeConsumeType.Coin => PelsoPathGetter.GetIconExchangePath(CCommonRewardType.Coin, 1),
        CExchangeConsumeType.Diamond => PelsoPathGetter.GetIconExchangePath(CCommonRewardType.DiamondFree, 1),
        _ => "",
    };

    /// <summary>
    /// Diamonds count as DiamondTotal, not as the free or the paid part. Gasha points without a
    /// user row count as 0.
    /// </summary>
    public static int GetExchangeItemPossesionNum(ExchangeModel exchange) => exchange.ExchangeConsumeType switch
    {
        CExchangeConsumeType.ExchangeSticker => GetStickerModel(exchange.ExchangeConsumeOptionId)!.Num,
        CExchangeConsumeType.GashaPt => ServerDataManager.GetUGasha(exchange.ExchangeConsumeOptionId)?.PossessionGashaPt ?? 0,
        CExchangeConsumeType.Coin => GetUserStatusModel().Coin,
        CExchangeConsumeType.Diamond => GetUserStatusModel().DiamondTotal,
        _ => 0,
    };

    /// <returns>none for what is owned and not counted</returns>
    public static int? GetPossessionItemNum(ICommonItemRewardInfo reward) => reward.RewardType switch
    {
        CCommonRewardType.DiamondFree => GetUserStatusModel().DiamongFree,
        CCommonRewardType.DiamondPaid => GetUserStatusModel().DiamondPaid,
        CCommonRewardType.Coin => GetUserStatusModel().Coin,
        CCommonRewardType.Item => GetItemModel(reward.OptionId)?.Num,
        CCommonRewardType.DearnessItem => GetDearnessItemModel(reward.OptionId)?.Num,
        CCommonRewardType.GashaTicket => GetGashaTicketModel(reward.OptionId)?.Num,
        CCommonRewardType.GashaTicketPaid => GetGashaTicketPaidModel(reward.OptionId)?.Num,
        CCommonRewardType.Sticker => GetStickerModel(reward.OptionId)?.Num,
        CCommonRewardType.GashaPt => GetGashaModel(reward.OptionId)?.PossessionGashaPt,
        _ => null,
    };

    /// <summary>
    /// Two contents or more make a pack. FirstContent speaks for the whole offer only when this is
    /// false, and it needs at least one content.
    /// </summary>
    public static bool IsPack(this ExchangeRewardModel offer) => offer.ExchangeRewardContentModelCollection.Count > 1;
    public static ExchangeRewardContentModel FirstContent(this ExchangeRewardModel offer) => offer.ExchangeRewardContentModelCollection[0];

    /// <summary>
    /// The list pattern takes only an offer with exactly one content, a card whose model exists. A
    /// pack that holds a card keeps its own name.
    /// </summary>
    public static string GetName(ExchangeRewardModel offer) =>
        offer.ExchangeRewardContentModelCollection is [{ RewardType: CCommonRewardType.Card } content] && GetCardModel(content.OptionId) is { } card
            ? StringCategory.ItemName.Text("ItemName26", card.CardName, card.CharaModel.CharaName)
            : offer.ExchangeRewardName;

    /// <summary>The words on an item that refills points or strengthens cards have a place for its amount.</summary>
    public static string GetRewradDetail(ExchangeRewardModel offer)
    {
        if (offer.IsPack()) return offer.ExchangeRewardDetail;
        var content = offer.FirstContent();
        // At -1 the words come from the description of the content itself, and are empty where
        // there is none.
        if (offer.DetailStringId == -1) return Dialog.ItemDescription.Of(content)?.Detail ?? "";
        // Only EffectType 1 to 4 and 31 to 33 have their text formatted: a detail of "+{0}" with
        // an EffectValue of 50 becomes "+50". Other texts are returned as they stand.
        return content.RewardType == CCommonRewardType.Item
            && GetItemModel(content.OptionId) is { } item && (int)item.EffectType is >= 1 and <= 4 or >= 31 and <= 33
            ? string.Format(offer.ExchangeRewardDetail, item.EffectValue)
            : offer.ExchangeRewardDetail;
    }
}
