/*
 * Wraps the beginner bonus of a login so that its reward list can be read as a LoginReward.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusModelBeginnerReward(APIUserLogin.BeginnerLoginBonusInfo bonus) : ModelBase
{
    public Reward BeginnerReward { get; } = new(bonus);

    public sealed class Reward(APIUserLogin.BeginnerLoginBonusInfo bonus) : LoginReward(bonus.BeginnerLoginBonusRewardInfoList);
}
