namespace Pelso.Server.Books;

/// <summary>Keeps pictures and films for a player who has seen them. They are no rewards, and no list names them.</summary>
static class Albums
{
    public static void Keep(Visit visit, long firstId, int count = 1)
    {
        foreach (var entry in visit.Masters<MAlbum>().Where(entry => entry.AlbumId >= firstId && entry.AlbumId < firstId + count))
            visit.Rows<UAlbum>().FindOrAdd(new UAlbum { AlbumId = entry.AlbumId });
    }
}
