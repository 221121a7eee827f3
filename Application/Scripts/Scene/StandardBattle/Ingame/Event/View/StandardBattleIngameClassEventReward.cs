using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A coming reward; where there is none, nothing is shown.</summary>
public sealed class StandardBattleIngameClassEventReward : Component
{
    [Field] EventRewardView _view = null!;

    public void Set(StandardBattleIngameClassEventPtRewardData.RewardData? data)
    {
        Object.SetActive(data != null);
        if (data != null) _view.Set(data.Reward, data.GetRestPt);
    }
}
