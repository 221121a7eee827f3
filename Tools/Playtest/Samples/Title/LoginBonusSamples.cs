/*
 * Shows the login bonus scene once for each kind of bonus. A subclass picks from the walk's login
 * result into a new Result that holds only the wanted lists, and the scene opens with that. Pose
 * then answers the reward dialog and waits for the picture behind it.
 */
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Title;
using Pelso.Scene.Title.TitleLoginBonus;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Samples;

/// <param name="pick">one bonus of the day's login</param>
abstract class LoginBonusSample(Func<APIUserLogin.Result, APIUserLogin.Result> pick)
    : SceneSample<TitleLoginBonusScene>(walk => TitleLoginBonusScene.ToNextScene(pick(walk.Login!)))
{
    public override async Task Pose(Walk walk)
    {
        await walk.Answer<RewardReceiptCompleteDialog>();
        await walk.Wait(1.5);
    }
}

sealed class LoginWeekSample() : LoginBonusSample(static login =>
    new() { NormalLoginBonusInfo = login.NormalLoginBonusInfo, TotalLoginBonusInfo = login.TotalLoginBonusInfo });

/// <summary>
/// Takes only the last limited bonus; an empty list would throw here.
/// </summary>
sealed class LoginLimitedSample() : LoginBonusSample(static login => new() { LimitedLoginBonusInfoList = [login.LimitedLoginBonusInfoList[^1]] });

sealed class LoginOneDaySample() : LoginBonusSample(static login => new() { LimitedLoginBonusInfoList = login.LimitedLoginBonusInfoList })
{
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 1) };
}

sealed class LoginBeginnerSample() : LoginBonusSample(static login => new() { BeginnerLoginBonusInfoList = login.BeginnerLoginBonusInfoList })
{
    public override Setup Setup => new(FirstPlayer.Beginner);
}

/// <summary>
/// Ignores the login and makes its own bonus of 3000 coins, so it does not depend on the player's
/// birthday.
/// </summary>
sealed class LoginBirthdaySample() : LoginBonusSample(static _ => new()
{
    PlayerBirthdayLoginBonusInfoList = [new(new(), [new(new() { CommonRewardType = (int)CCommonRewardType.Coin, Num = 3000 })])],
})
{
    // Replaces the shared pose, so no reward dialog is awaited or answered.
    public override Task Pose(Walk walk) => walk.Wait(1.2);
}

sealed class ATTDialogSample() : DialogSample<ATTDialog>(ATTDialog.Open);
