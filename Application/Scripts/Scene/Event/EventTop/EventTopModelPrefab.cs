/*
 * Registers the pictures of the event screen and picks the two rewards that its panel shows in
 * turn. All of it happens in the constructor; the view later reads the sprites back from Resources
 * by the same paths.
 */
namespace Pelso.Scene.Event.EventTop;

/// <summary>The screen with its pictures, those of the two coming rewards among them.</summary>
public sealed class EventTopModelPrefab : PrefabModel
{
    const string MainPrefabPath = EventTopScene.Prefabs + "ClassEvent.prefab";

    public EventTopModelPrefab(SceneObject sceneRoot, ClassEventModel classEvent) : base(sceneRoot, MainPrefabPath)
    {
        Resources.Add<Sprite>([classEvent.GetGetEventBgPath(), classEvent.GetLogoEventPath(), classEvent.BossTicketItemModel!.GetIconExchangePath()]);
        // An event without a gasha leaves GashaBanner null, and the view then hides the banner
        // button.
        if (DomainModelManager.GetEventGashaModel(classEvent.EventId) is { } gasha)
            Resources.Add<Sprite>(gasha.GetGashaBannerPath(), sprite => GashaBanner = sprite);
        var rewards = EventRewardInfo.Of(classEvent);
        NextReward = EventRewardInfo.NextOf(rewards, classEvent.CurrentEventPt);
        // The same choice as above, made among featured rewards only.
        NextFeatureReward = EventRewardInfo.NextOf(rewards.FindAll(static reward => reward.IsFeatureReward), classEvent.CurrentEventPt);
        NextReward.ResourceLoad(Resources);
        NextFeatureReward.ResourceLoad(Resources);
    }

    public Sprite? GashaBanner { get; private set; }
    public EventRewardInfo NextReward { get; }
    public EventRewardInfo NextFeatureReward { get; }
}
