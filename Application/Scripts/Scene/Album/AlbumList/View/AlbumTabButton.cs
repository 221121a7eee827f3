/*
 * Gives the album's tabs a class of their own over MarkedTab.
 */
namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumTabButton : MarkedTab;
