/*
 * Adds no steps, so those inherited from PresenterBase complete at once.
 */
namespace Pelso.Scene.Album.AlbumMovie;

public sealed class AlbumMoviePresenterMain(Roles roles) : PresenterBase(roles);
