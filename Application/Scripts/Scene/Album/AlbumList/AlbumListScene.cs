/*
 * Leads into the album: ToNextScene asks the scene manager for it without arguments, and
 * CreateFacilitator builds what runs in it.
 */
namespace Pelso.Scene.Album.AlbumList;

/// <summary>The stills and films that the player has come across.</summary>
public sealed class AlbumListScene : SceneBase<AlbumListScene>
{
    /// <summary>
    /// A constant, so that the static ToNextScene can use it without an instance.
    /// </summary>
    public const SceneType AlbumListSceneType = SceneType.AlbumList;

    public override SceneType SceneType => AlbumListSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new AlbumListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(AlbumListSceneType, null).Forget("album");
}
