/*
 * Holds the models of the developers' scene: its prefabs, the scenes it can open and the saved
 * user data. The prefab model has to finish Load before a Create method is used, and Unload
 * disposes of both its handlers. The other two need no loading step of their own.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelPrefab(SceneObject sceneRoot) : ModelBase
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/DebugBoot/Prefab/DebugBoot.prefab";
    const string ScrollButtonPrefabPath = "Application/Resource/UI/Scene/DebugBoot/Prefab/DebugBootScrollButton.prefab";

    readonly PrefabHandler mainPrefabHandler = PrefabManager.GetPrefabHandler(MainPrefabPath);
    readonly PrefabHandler scrollButtonPrefabHandler = PrefabManager.GetPrefabHandler(ScrollButtonPrefabPath);

    public override Task Load(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Both prefabs load side by side, and the failure of one fails the whole load.
        return Task.WhenAll(mainPrefabHandler.Load(cancellationToken), scrollButtonPrefabHandler.Load(cancellationToken));
    }

    public override async Task Unload(CancellationToken cancellationToken)
    {
        // Comes before the disposal, so a token that is already cancelled leaves both handlers
        // untouched.
        cancellationToken.ThrowIfCancellationRequested();
        mainPrefabHandler.Dispose();
        scrollButtonPrefabHandler.Dispose();
        await Frames.Next(cancellationToken);
    }

    public ViewRoot CreateViewRoot() => mainPrefabHandler.Create(sceneRoot.Transform).GetComponent<ViewRoot>()!;

    public DebugBootSceneViewScrollButton CreateScrollButton(Transform parent) =>
        scrollButtonPrefabHandler.Create(parent).GetComponent<DebugBootSceneViewScrollButton>()!;
}

public sealed class DebugBootSceneModelScene : ModelBase
{
    /// <summary>All but the first scene and the developers' own.</summary>
    public IEnumerable<SceneType> GetTargetSceneListToMove() =>
        Enum.GetValues<SceneType>().Order().Where(static type => type is > SceneType.MainBoot and < SceneType.DebugBoot);

    public void MoveTo(SceneType sceneType)
    {
        // The move is not awaited: the caller goes on at once. A request for MainBoot does
        // nothing.
        if (sceneType != SceneType.MainBoot) SceneManager.MoveTo(sceneType, null).Forget("scene");
    }
}

public sealed class DebugBootSceneModelUserData : ModelBase
{
    /// <summary>
    /// Read once, when the model is created; DeleteUserData leaves this value as it is.
    /// </summary>
    public int UserId { get; } = LocalSaveManager.GetInt(PelsoLocalSaveKey.UserId, 0);

    public void DeleteUserData() => LocalSaveManager.DeleteAllData();
}
