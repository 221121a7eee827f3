/*
 * Fills the album from the sheet of stories and then with the transformation of each hero that has
 * one. Both ways end in Add, which writes the entry with its text and the matching presentation
 * row under one id; cards use it too. NextIdOf looks at the entries already added, so the order of
 * rows decides the ids.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The stills and films of the album.</summary>
static class Album
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["album"].Where(static row => row["still"] != ""))
        {
            var still = $"{PelsoPathGetter.ResourceBasePath}UI/Adv/Img/Still/{row["still"]}";
            // A film makes the entry a movie whatever its kind; only then does the kind tell event
            // from story.
            var category = row["film"] != "" ? CAlbumCategory.Movie : row["kind"] == "event" ? CAlbumCategory.EventStil : CAlbumCategory.StoryStil;
            Add(world, NextIdOf(world, row), category, row["title"], still, row["film"] != "" ? $"Movie/{row["film"]}.usm" : still);
        }
        foreach (var hero in world.Sheets["characters"].Where(static row => row["torix"] != ""))
        {
            var (id, film) = (hero.Int("id"), $"MovieTransform_{hero.Int("id"):D4}_01");
            var story = world.Sheets["album"].FirstOrDefault(row => row["film"] == film);
            // A film that the sheet names takes its id among those of its story, any other one by
            // its hero. The thumbnail path loses its extension.
            Add(world, story == null ? AlbumIds.OfTransformation(id) : NextIdOf(world, story), CAlbumCategory.Movie, $"{hero["short"]}の変身",
                Path.ChangeExtension(PelsoPathGetter.GetPanelStory02_01Path(id), null), $"Movie/{film}.usm");
        }
    }

    public static void Add(World world, long id, CAlbumCategory category, string title, string thumbnail, string resource)
    {
        // The text is numbered by the entry's place, not by its id: the count is taken before the
        // entry joins, so the first gets 1.
        world.Masters.Add(new MAlbum
        {
            AlbumId = id, DetailStringId = world.Texts.Add(StringCategory.AlbumName, world.Masters.Of<MAlbum>().Count + 1, title),
            AlbumCategory = (int)category, AlbumDirectionId = id, SortNo = id,
        });
        // The id is cut to an int here, so it has to fit one.
        world.Directions.Add(new DAlbumId((int)id, (int)category, thumbnail, resource));
    }

    static long NextIdOf(World world, TextRow story)
    {
        // Starts at the story's first id and goes up past those taken: with 100 and 101 in use it
        // gives 102. Nothing is reserved, so the entry must be added before the next id is asked
        // for.
        var (owner, number) = (story.Int("owner"), story.Int("number"));
        var id = story["kind"] == "event"
            ? AlbumIds.FirstOfEventStory(Stories.KeyOfEvent(owner, number))
            : AlbumIds.FirstOfMainStory(Stories.KeyOf(owner, number));
        while (world.Masters.Of<MAlbum>().Exists(entry => entry.AlbumId == id)) id++;
        return id;
    }
}
