namespace Pelso.Scene.Event.EventTop;

public enum EventTopRewardIconState { Reward, FeatureReward }

/// <summary>Which of the two coming rewards is on show.</summary>
public sealed class EventTopRewardIconStateManager : Component
{
    public ReactiveProperty<EventTopRewardIconState> ShowRewardState { get; } = new();

    /// <summary>Called by the template's looping clip, while the panel is turned edge-on.</summary>
    public void SwitchState() =>
        ShowRewardState.Value = ShowRewardState.Value == EventTopRewardIconState.Reward
            ? EventTopRewardIconState.FeatureReward : EventTopRewardIconState.Reward;
}
