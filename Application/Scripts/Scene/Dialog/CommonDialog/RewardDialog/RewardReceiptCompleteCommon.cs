using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.Reward;

public static class RewardReceiptCompleteCommon
{
    /// <summary>As the item icon names it, but for cards, messages, suits and what has no name in a list of receipts.</summary>
    public static string GetItemName(CCommonRewardType type, long optionId) => type switch
    {
        CCommonRewardType.Card => DomainModelManager.GetCardModel(optionId) is { } card ? $"「{card.CardName}」{card.CharaModel.CharaName}" : "",
        CCommonRewardType.LimeMessage => DomainModelManager.GetLimeMessageModel(optionId)?.LimeMessageName ?? "",
        CCommonRewardType.CostumeSuit => IconItemView.GetRewradName(CCommonRewardType.CostumeLive2D, optionId),
        CCommonRewardType.GashaPt or CCommonRewardType.GashaTicketPaid or CCommonRewardType.Album or CCommonRewardType.EventStory => "",
        _ => Enum.IsDefined(type) ? IconItemView.GetRewradName(type, optionId) : "",
    };

    /// <param name="CardInfo">for a card, where the caller knows what has become of it</param>
    public sealed record RewardInfo(CCommonRewardType RewardType, int Num, long OptionId, CardInfo? CardInfo = null) : ICommonItemRewardInfo;

    /// <param name="IsConversion">the copy went beyond the last limit break, and has turned into the item</param>
    public sealed record CardInfo(bool HasCard, CardModel CardModel, int EvolutionCount, bool IsConversion, ItemModel? ItemModel)
    {
        public CardInfo(bool hasCard, CardModel cardModel) : this(hasCard, cardModel, cardModel.Evolution, false, null) { }

        public CardInfo(bool hasCard, APICardSynthesis.ResultCardInfo result) : this(hasCard, result.CardModel, result.EvolutionCount,
            CCardEvolution.CardEvolutionMax < result.BeforeEvolution + result.SynthesisCount, result.ItemModel) { }
    }
}
