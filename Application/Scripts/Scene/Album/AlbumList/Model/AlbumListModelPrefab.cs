/*
 * Names the album's three prefabs to the base class, and builds the lists' panels from two of
 * them.
 */
namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath, MoviePanelPrefabPath, StillPanelPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/Album/Prefab/Album.prefab";
    const string MoviePanelPrefabPath = "Application/Resource/UI/Scene/Album/Prefab/PrefabParts/Panel_Movie.prefab";
    const string StillPanelPrefabPath = "Application/Resource/UI/Scene/Album/Prefab/PrefabParts/Panel_Still.prefab";

    /// <summary>
    /// The presenter hands these two methods to the lists as makers, so they run when a list needs
    /// another cell, not once for each entry.
    /// </summary>
    public AlbumStillPanel CreateAlbumStillPanel(Transform parent) => Resources.Create<AlbumStillPanel>(StillPanelPrefabPath, parent);
    public AlbumMoviePanel CreateAlbumMoviePanel(Transform parent) => Resources.Create<AlbumMoviePanel>(MoviePanelPrefabPath, parent);
}
