/*
 * Picks the one bonus that this visit stages and removes it from the shared arguments, so that the
 * next visit finds only what is left. The facilitator chooses models and presenter by
 * CurrentLoginType and the info that is set. With one limited bonus and a week waiting, the first
 * visit takes the limited one and the second the week.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>Takes this visit's bonus out of the arguments: limited ones first, then the beginner's, the week's and the birthday's.</summary>
public sealed class TitleLoginBonusModelLoginStatus : ModelBase
{
    /// <summary>
    /// The numbers do not give the staging order; the constructor's chain of conditions does, with
    /// Normal before PlayerBirthday.
    /// </summary>
    public enum LoginType { Limited = 1, Beginner, PlayerBirthday, Normal }

    public TitleLoginBonusModelLoginStatus(TitleLoginBonusScene.SceneArgs sceneArgs)
    {
        if (sceneArgs.LimitedLoginBonusInfos.TryDequeue(out var limited)) (CurrentLoginType, LimitedLoginBonusInfo) = (LoginType.Limited, limited);
        else if (sceneArgs.BeginnerLoginBonusInfos.TryDequeue(out var beginner)) (CurrentLoginType, BeginnerLoginBonusInfo) = (LoginType.Beginner, beginner);
        else if (sceneArgs.NormalLoginBonusInfo is { IsLoggedIn: true } week)
        {
            (CurrentLoginType, NormalLoginBonusInfo, TotalLoginBonusInfo) = (LoginType.Normal, week, sceneArgs.TotalLoginBonusInfo);
            (sceneArgs.NormalLoginBonusInfo, sceneArgs.TotalLoginBonusInfo) = (null, null);
        }
        else if (sceneArgs.PlayerBirthdayLoginBonusInfos.TryDequeue(out var birthday))
            (CurrentLoginType, PlayerBirthdayLoginBonusInfo) = (LoginType.PlayerBirthday, birthday);
    }

    /// <summary>None when nothing was waiting.</summary>
    public LoginType? CurrentLoginType { get; }
    /// <summary>
    /// Of these infos only those of the chosen kind are set, and the rest stay null.
    /// </summary>
    public APIUserLogin.LimitedLoginBonusInfo? LimitedLoginBonusInfo { get; }
    public APIUserLogin.BeginnerLoginBonusInfo? BeginnerLoginBonusInfo { get; }
    public APIUserLogin.PlayerBirthdayLoginBonusInfo? PlayerBirthdayLoginBonusInfo { get; }
    public APIUserLogin.NormalLoginBonusInfo? NormalLoginBonusInfo { get; }
    public APIUserLogin.TotalLoginBonusInfo? TotalLoginBonusInfo { get; }
}
