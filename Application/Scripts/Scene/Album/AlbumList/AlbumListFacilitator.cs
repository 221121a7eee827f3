/*
 * Puts the album scene together from three models, for prefabs, entries and resources, and one
 * presenter, which finds them by type through Roles.
 */
namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListFacilitator(SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new AlbumListModelPrefab(sceneRoot), new AlbumListModelAlbumData(), new AlbumListModelAlbumResource())
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    /// <summary>
    /// Looked up once, when the facilitator is made.
    /// </summary>
    public override string CurrentHeaderTitle { get; } = StringCategory.UIAlbumList.Text("Title_Album");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIAlbumList.Text("Ticker_Album01")];

    protected override PresenterBase[] CreatePresenters() => [new AlbumListPresenterMain(Roles)];
}
