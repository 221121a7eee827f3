namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Album/Prefab/Album.prefab");
