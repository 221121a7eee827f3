namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>The player's own staff card.</summary>
public sealed class PlayerProfileTopScene : SceneBase<PlayerProfileTopScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.PlayerProfileTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new PlayerProfileTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.PlayerProfileTop, new SceneArgs()).Forget("profile");
}

public sealed class PlayerProfileTopFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UIPlayerProfile, "Title_Profile",
    ["Ticker_Profile"], new PlayerProfileTopModelPrefab(sceneRoot), new PlayerProfileTopModelImageData())
{
    protected override PresenterBase[] CreatePresenters() => [new PlayerProfileTopPresenterMain(Roles)];
}

public sealed class PlayerProfileTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Profile/Prefab/Profile.prefab");
