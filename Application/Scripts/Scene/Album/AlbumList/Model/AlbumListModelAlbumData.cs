namespace Pelso.Scene.Album.AlbumList;

/// <summary>What the player had when the album was opened.</summary>
public sealed class AlbumListModelAlbumData : ModelBase
{
    readonly AlbumModelCollection _entries = DomainModelManager.GetHasAlbumModelCollection();

    public AlbumModel[] Of(CAlbumCategory category) => [.. _entries.FilterByAlbumCategory(category)];
}
