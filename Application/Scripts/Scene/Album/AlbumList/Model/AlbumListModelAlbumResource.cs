/*
 * Supplies the album's pictures and sees to it that stills and films are downloaded before use.
 * The constructor registers the thumbnails of the entries the player has; GetStil and PrepareMovie
 * go through Fetch, which downloads a file only if it is missing.
 */
namespace Pelso.Scene.Album.AlbumList;

/// <summary>Thumbnails come with the scene, stills and films when they are asked for.</summary>
public sealed class AlbumListModelAlbumResource : ResourceModel
{
    public AlbumListModelAlbumResource() =>
        Resources.Add<Sprite>(DomainModelManager.GetHasAlbumModelCollection().Select(static entry => entry.GetAlbumThumbnailPath()));

    public Sprite? GetThumbnail(string thumbnailPath) => Resources.Get<Sprite>(thumbnailPath);

    /// <summary>
    /// Throws when nothing can be loaded after the fetch, so callers never get null; the
    /// presenter's Review reports the error.
    /// </summary>
    public async Task<Sprite> GetStil(string stillPath, CancellationToken cancellationToken)
    {
        await Fetch(stillPath, cancellationToken);
        return await Resources.Load<Sprite>(stillPath, cancellationToken) ?? throw new FileNotFoundException("there is no such still", stillPath);
    }

    public static Task PrepareMovie(string moviePath, CancellationToken cancellationToken) => Fetch(moviePath, cancellationToken);

    static Task Fetch(string path, CancellationToken cancellationToken) =>
        ResourceManager.IsDownloaded(path) ? Task.CompletedTask : ResourceManager.Download(path, true, true, cancellationToken);
}
