/*
 * Names the film scene's template for PrefabModel and lists no part templates.
 */
namespace Pelso.Scene.Album.AlbumMovie;

public sealed class AlbumMovieModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/AlbumMovie/Prefab/AlbumMovie.prefab");
