/*
 * Assembles the film scene from one prefab model and one presenter, which receives the shared
 * roles.
 */
namespace Pelso.Scene.Album.AlbumMovie;

public sealed class AlbumMovieFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new AlbumMovieModelPrefab(sceneRoot))
{
    protected override PresenterBase[] CreatePresenters() => [new AlbumMoviePresenterMain(Roles)];
}
