/*
 * Ties the download scene's prefab to its root object through PrefabModel.
 */
namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/TitleDownload/Prefab/TitleDownload.prefab");
