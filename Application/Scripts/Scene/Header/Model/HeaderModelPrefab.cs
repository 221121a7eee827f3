namespace Pelso.Scene.Header;

public sealed class HeaderModelPrefab(Transform root) : PrefabModel(root.Object, "Application/Resource/UI/Scene/Header/Prefab/Header.prefab")
{
    /// <summary>No gauge: the header is fetched behind the screen that asked for the switch to downloaded content.</summary>
    public override Task Download(CancellationToken cancellationToken) => Resources.Download(cancellationToken, isShown: false);
}
