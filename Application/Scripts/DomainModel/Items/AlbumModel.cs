/*
 * Joins an album entry's master row with the player's row and the resource paths for that entry.
 * The category decides how the resource path is completed: stills become pictures, movies become
 * files under the Cri base path. Having a player row is what makes an entry owned, and
 * FilterHasAlbum relies on that.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class AlbumModel(MAlbum mAlbum, UAlbum? uAlbum, DAlbumId dAlbumId, string detail) : DomainModelBase<AlbumModel>
{
    public override long ID => AlbumId;
    public long AlbumId => mAlbum.AlbumId;
    public string Detail => detail;
    public CAlbumCategory AlbumCategory => mAlbum.AlbumCategory.As<CAlbumCategory>();
    public bool HasAlbum => uAlbum != null;
    public long SortNo => mAlbum.SortNo;
    public long AlbumDirectionId => mAlbum.AlbumDirectionId;

    public void SetUAlbum(UAlbum? row) => uAlbum = row;

    /// <summary>
    /// Turns backslashes into forward slashes, so a path stored as "still\a01" gives
    /// "still/a01.png".
    /// </summary>
    public string GetAlbumThumbnailPath() => $"{dAlbumId.ThumbnailPath}.png".Replace('\\', '/');

    /// <summary>
    /// For the resource path "a01" a still gives "a01.png", and a movie gives the base path
    /// followed by "a01.bytes". A new category needs its own arm here, otherwise it throws.
    /// </summary>
    public string GetAlbumResourcePath() => (CAlbumCategory)mAlbum.AlbumCategory switch
    {
        CAlbumCategory.StoryStil or CAlbumCategory.EventStil or CAlbumCategory.AnotherStill => $"{dAlbumId.ResourcePath}.png",
        CAlbumCategory.Movie => $"{PelsoPathGetter.CriBasePath}{dAlbumId.ResourcePath}.bytes",
        _ => throw new NotImplementedException($"Album entry {AlbumId} has the unknown category {mAlbum.AlbumCategory}."),
    };

    /// <summary>
    /// Returns the bare path with neither base path nor extension, unlike GetAlbumResourcePath, and
    /// does not check the category.
    /// </summary>
    public string GetMoviePath() => dAlbumId.ResourcePath;
}

public sealed class AlbumModelCollection : DomainModelCollectionBase<AlbumModel, AlbumModelCollection>
{
    public AlbumModelCollection FilterHasAlbum() => FindAll(m => m.HasAlbum);
    public AlbumModelCollection FilterByAlbumCategory(CAlbumCategory albumCategory) => FindAll(m => m.AlbumCategory == albumCategory);
}

public static class AlbumModelCollectionUtil
{
    public static AlbumModelCollection ToCollection(this IEnumerable<AlbumModel> models) => [.. models];
}
