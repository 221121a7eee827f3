namespace Pelso.Scene.Album.AlbumMovie;

/// <summary>An empty cinema, which only the developers' list leads to: the album plays its films itself.</summary>
public sealed class AlbumMovieScene : SceneBase<AlbumMovieScene>
{
    public const SceneType AlbumMovieSceneType = SceneType.AlbumMovie;

    public override SceneType SceneType => AlbumMovieSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new AlbumMovieFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(AlbumMovieSceneType, null).Forget("album");
}
