namespace Pelso.Scene.Event.EventTop;

/// <summary>A reward for points, a fixed one or one of a loop.</summary>
public sealed record EventRewardInfo(ICommonItemRewardInfo CommonItemRewardInfo, int MinEventPt, bool IsReceived, bool IsFeatureReward)
{
    public CardModel? CardModel =>
        CommonItemRewardInfo.RewardType == CCommonRewardType.Card ? DomainModelManager.GetCardModel(CommonItemRewardInfo.OptionId) : null;

    public string Name => CardModel is { } card
        ? StringCategory.UICommonDialog.Text("CardName", card.CardName, card.CharaModel.CharaName) : IconItemView.GetRewradName(CommonItemRewardInfo);

    /// <summary>The loops follow once the last fixed reward has been received.</summary>
    public static List<EventRewardInfo> Of(ClassEventModel classEvent) =>
    [
        .. classEvent.EventPtRewardModelCollection.Select(static step => new EventRewardInfo(step, (int)step.MinEventPt, step.IsReceived, step.IsFeatureReward)),
        .. classEvent.EventPtRewardLoopModelCollection.Where(_ => classEvent.EventPtRewardModelCollection[^1].IsReceived)
            .Select(static step => new EventRewardInfo(step, step.MinEventPt, step.IsReceived, false)),
    ];

    public int Missing(int points) => Math.Max(MinEventPt - points, 0);
}
