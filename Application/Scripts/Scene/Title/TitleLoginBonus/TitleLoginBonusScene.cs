using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>Stages one bonus of a login. It is entered again for each further one, and leads home after the last.</summary>
public sealed class TitleLoginBonusScene : SceneBase<TitleLoginBonusScene>
{
    const SceneType TitleLoginBonusSceneType = SceneType.TitleLoginBonus;

    /// <summary>What the login has granted and has not been staged yet.</summary>
    public sealed class SceneArgs(APIUserLogin.Result login) : SceneArgsBase
    {
        public Queue<APIUserLogin.LimitedLoginBonusInfo> LimitedLoginBonusInfos { get; } =
            new(login.LimitedLoginBonusInfoList.Where(static info => info.IsLoggedIn));

        public Queue<APIUserLogin.BeginnerLoginBonusInfo> BeginnerLoginBonusInfos { get; } =
            new(login.BeginnerLoginBonusInfoList.Where(static info => info.IsLoggedIn));

        public Queue<APIUserLogin.PlayerBirthdayLoginBonusInfo> PlayerBirthdayLoginBonusInfos { get; } =
            new(login.PlayerBirthdayLoginBonusInfoList.Where(static info => info.IsLoggedIn));

        public APIUserLogin.NormalLoginBonusInfo? NormalLoginBonusInfo { get; set; } = login.NormalLoginBonusInfo;
        public APIUserLogin.TotalLoginBonusInfo? TotalLoginBonusInfo { get; set; } = login.TotalLoginBonusInfo;

        public bool IsPending => NormalLoginBonusInfo is { IsLoggedIn: true } ||
            LimitedLoginBonusInfos.Count + BeginnerLoginBonusInfos.Count + PlayerBirthdayLoginBonusInfos.Count > 0;
    }

    public override SceneType SceneType => TitleLoginBonusSceneType;

    /// <summary>Without arguments, as from the list of scenes, it has nothing to show and leads home.</summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new TitleLoginBonusFacilitator(sceneArgs as SceneArgs ?? new(new()), sceneRoot);

    public static void ToNextScene(APIUserLogin.Result login) => ToNextScene(new SceneArgs(login));

    public static void ToNextScene(SceneArgs sceneArgs)
    {
        if (sceneArgs.IsPending) SceneManager.MoveTo(TitleLoginBonusSceneType, sceneArgs).Forget("login bonus");
        else HomeTopScene.ToNextScene();
    }
}
