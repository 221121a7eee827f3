namespace Pelso.Scene.Title.TitleTop;

public sealed class TitleTopModelPrefab(SceneObject sceneRoot) : ModelBase
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/Title/Prefab/Title.prefab";

    readonly PrefabHandler _prefabHandler = PrefabManager.GetPrefabHandler(MainPrefabPath);

    public override Task Load(CancellationToken cancellationToken) => _prefabHandler.Load(cancellationToken);

    public override async Task Unload(CancellationToken cancellationToken)
    {
        _prefabHandler.Dispose();
        await Frames.Next(cancellationToken);
    }

    public ViewRoot CreateViewRoot() => _prefabHandler.Create(sceneRoot.Transform).GetComponent<ViewRoot>()!;
}
