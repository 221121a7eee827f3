namespace Pelso.Scene.Album.AlbumMovie;

/// <summary>An empty cinema, which only the developers' list leads to: the album plays its films itself.</summary>
public sealed class AlbumMovieScene : SceneBase<AlbumMovieScene>
{
    public override SceneType SceneType => SceneType.AlbumMovie;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new AlbumMovieFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.AlbumMovie, null).Forget("album");
}

public sealed class AlbumMovieFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new AlbumMovieModelPrefab(sceneRoot));

public sealed class AlbumMovieModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/AlbumMovie/Prefab/AlbumMovie.prefab");
