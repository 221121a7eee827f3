/*
 * Splits the player's album entries by category into one array for each tab of the album.
 */
namespace Pelso.Scene.Album.AlbumList;

/// <summary>What the player had when the album was opened.</summary>
public sealed class AlbumListModelAlbumData : ModelBase
{
    /// <summary>
    /// Filled once by its initialiser, like the others; an entry gained later shows only in a new
    /// model.
    /// </summary>
    public AlbumModel[] AlbumModelsStory { get; } = Of(CAlbumCategory.StoryStil);
    public AlbumModel[] AlbumModelsEvent { get; } = Of(CAlbumCategory.EventStil);
    public AlbumModel[] AlbumModelsMovie { get; } = Of(CAlbumCategory.Movie);
    public AlbumModel[] AlbumModelsAnother { get; } = Of(CAlbumCategory.AnotherStill);

    /// <summary>
    /// A category without entries gives an empty array, whose length of 0 brings up the notice in
    /// the view.
    /// </summary>
    static AlbumModel[] Of(CAlbumCategory category) => [.. DomainModelManager.GetHasAlbumModelCollection().FilterByAlbumCategory(category)];
}
