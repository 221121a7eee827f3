/*
 * Supplies the download scene with its prefab, its way onward and its deck of files. The prefab
 * model wraps one handler through its life: download, load, create the view root, and dispose on
 * unload, so CreateViewRoot belongs after Load and before Unload. The other two models hold no
 * state and decide from the scene's arguments alone.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadModelPrefab(SceneObject sceneRoot) : ModelBase
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/TitleDownload/Prefab/TitleDownload.prefab";

    readonly PrefabHandler _prefabHandler = PrefabManager.GetPrefabHandler(MainPrefabPath);

    public override Task Download(CancellationToken cancellationToken) => _prefabHandler.Download(true, true, cancellationToken);
    public override Task Load(CancellationToken cancellationToken) => _prefabHandler.Load(cancellationToken);

    public override async Task Unload(CancellationToken cancellationToken)
    {
        _prefabHandler.Dispose();
        // Unloading ends a frame after the disposal, so whatever awaits it does not go on in the
        // same frame.
        await Frames.Next(cancellationToken);
    }

    /// <summary>
    /// The prefab's top object must itself carry the ViewRoot component.
    /// </summary>
    public ViewRoot CreateViewRoot() => _prefabHandler.Create(sceneRoot.Transform).GetComponent<ViewRoot>()!;
}

public sealed class TitleDownloadModelScene(TitleDownloadScene.SceneArgs sceneArgs) : ModelBase
{
    public void MoveToNextScene()
    {
        // Only the title and the login bonus are told apart; any other NextSceneType leads to
        // HomeTop. The move is started but not awaited.
        if (sceneArgs.NextSceneType == SceneType.TitleTop) TitleTopScene.ToNextScene();
        else SceneManager.MoveTo(sceneArgs.NextSceneType == SceneType.TitleLoginBonus ? SceneType.TitleLoginBonus : SceneType.HomeTop, null).Forget("game");
    }
}

public sealed class TitleDownloadModelDownload(TitleDownloadScene.SceneArgs sceneArgs) : ModelBase
{
    public DownloadDeckProgress GetDownloadDeck() => sceneArgs.DownloadTargetType == TitleDownloadScene.DownloadTargetType.DownloadAll
        ? ResourceManager.GetDownloadDeckProgressAll()
        : ResourceManager.GetDownloadDeckProgressTitleDownload();
}
