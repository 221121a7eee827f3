/*
 * Gives stills a panel class of their own; the behaviour comes from AlbumPanel.
 */
namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumStillPanel : AlbumPanel;
