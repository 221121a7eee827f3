/*
 * Brings fixed and loop rewards for event points into one form for display. Of builds the list,
 * and NextOf picks the reward to aim at; it goes by the order of the list and needs at least one
 * entry. Missing and Progress measure the way to a reward. Icon stays null until ResourceLoad has
 * queued it and the set has loaded.
 */
namespace Pelso.Scene.Event.EventTop;

/// <summary>A reward for points, a fixed one or one of a loop.</summary>
public sealed class EventRewardInfo
{
    public EventRewardInfo(EventPtRewardModel reward) =>
        (CommonItemRewardInfo, MinEventPt, IsReceived, IsFeatureReward) = (reward, reward.MinEventPt, reward.IsReceived, reward.IsFeatureReward);

    /// <summary>
    /// IsFeatureReward is not set here, so it is false for a loop reward.
    /// </summary>
    public EventRewardInfo(EventPtRewardLoopModel reward) => (CommonItemRewardInfo, MinEventPt, IsReceived) = (reward, reward.MinEventPt, reward.IsReceived);

    public ICommonItemRewardInfo CommonItemRewardInfo { get; }
    public long MinEventPt { get; }
    public bool IsReceived { get; }
    public bool IsFeatureReward { get; }
    public string SpriteKey => IconItemView.GetIconPath(CommonItemRewardInfo);
    public Sprite? Icon { get; private set; }
    public bool IsTypeCard => CommonItemRewardInfo.RewardType == CCommonRewardType.Card;
    /// <summary>
    /// Looked up anew at each read, and null for a reward that is not a card.
    /// </summary>
    public CardModel? CardModel => IsTypeCard ? DomainModelManager.GetCardModel(CommonItemRewardInfo.OptionId) : null;

    public string ItemName
    {
        get
        {
            // A card is named together with its character; a story's name is set into a text of
            // its own.
            if (CardModel is { } card) return StringCategory.UICommonDialog.Text("CardName", card.CardName, card.CharaModel.CharaName);
            var name = IconItemView.GetRewradName(CommonItemRewardInfo);
            return CommonItemRewardInfo.RewardType == CCommonRewardType.EventStory ? StringCategory.UIEvent.Text("Reward_Story", name) : name;
        }
    }

    /// <summary>The loops follow once the last fixed reward has been received.</summary>
    public static List<EventRewardInfo> Of(ClassEventModel classEvent) =>
    [
        .. classEvent.EventPtRewardModelCollection.Select(static step => new EventRewardInfo(step)),
        .. classEvent.EventPtRewardLoopModelCollection.Where(_ => classEvent.EventPtRewardModelCollection[^1].IsReceived)
            .Select(static step => new EventRewardInfo(step)),
    ];

    /// <returns>the first that lies above the points, or else the last</returns>
    public static EventRewardInfo NextOf(List<EventRewardInfo> rewards, int points) => rewards.Find(reward => reward.MinEventPt > points) ?? rewards[^1];

    /// <summary>Its icon comes with the set's next load.</summary>
    public void ResourceLoad(ResourceSet resources) => resources.Add<Sprite>(SpriteKey, sprite => Icon = sprite);

    /// <summary>
    /// Stops at 0: for a reward at 1,000, 700 points leave 300 and 1,200 leave 0.
    /// </summary>
    public long Missing(int points) => Math.Max(MinEventPt - points, 0);
    /// <summary>
    /// Counted from 0 points, not from the reward before, and capped at 1: 700 of 1,000 gives 0.7.
    /// It takes a MinEventPt above 0 to give a meaningful share.
    /// </summary>
    public float Progress(int points) => Math.Min(1, (float)points / MinEventPt);
}
