using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The stills and films of the album.</summary>
static class Album
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["album"])
        {
            var (owner, number, isEvent) = (row.Int("owner"), row.Int("number"), row["kind"] == "event");
            var id = isEvent ? AlbumIds.FirstOfEventStory(Stories.KeyOfEvent(owner, number)) : AlbumIds.FirstOfMainStory(Stories.KeyOf(owner, number));
            while (world.Masters.Of<MAlbum>().Exists(entry => entry.AlbumId == id)) id++;
            var still = $"{PelsoPathGetter.ResourceBasePath}UI/Adv/Img/Still/{row["still"]}";
            if (row["film"] != "") Add(world, id, CAlbumCategory.Movie, row["title"], still, $"Movie/{row["film"]}.usm");
            else Add(world, id, isEvent ? CAlbumCategory.EventStil : CAlbumCategory.StoryStil, row["title"], still, still);
        }
        foreach (var hero in world.Sheets["characters"].Where(static row => row["torix"] != ""))
            Add(world, AlbumIds.OfTransformation(hero.Int("id")), CAlbumCategory.Movie, $"{hero["short"]}の変身",
                Path.ChangeExtension(PelsoPathGetter.GetPanelStory02_01Path(hero.Int("id")), null), $"Movie/MovieTransform_{hero.Int("id"):D4}_01.usm");
    }

    public static void Add(World world, long id, CAlbumCategory category, string title, string thumbnail, string resource)
    {
        world.Masters.Add(new MAlbum
        {
            AlbumId = id, DetailStringId = world.Texts.Add(StringCategory.AlbumName, world.Masters.Of<MAlbum>().Count + 1, title),
            AlbumCategory = (int)category, AlbumDirectionId = id, SortNo = id,
        });
        world.Directions.Add(new DAlbumId((int)id, (int)category, thumbnail, resource));
    }
}
