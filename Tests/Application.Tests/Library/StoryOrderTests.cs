using Pelso.Scene.Story.StorySelect;
using Pelso.Server;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Application.Tests.Library;

public sealed class StoryOrderTests : IDisposable
{
    readonly PlayedGame _game = new(new(FirstPlayer.Hoarder));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Favourites_of_a_team_stay_together_until_they_are_sorted() => _game.Play(static async walk =>
    {
        var marks = new PendingMarks();
        StoryClassModel[] stories = [.. AllStoryClassModelCollection.Where(static story => story.IsOpen)];
        foreach (var story in stories) marks[StoryEntry.Of(story)] = new(true, false);
        await marks.Send(default);
        StorySelectScene.ToNextScene(PresenterType.favStory, null);
        await walk.Shelf<StorySelectFavStoryView>();
        Assert.Equal(stories.Select(static story => story.ID), Listed());

        await walk.Tap("sortBtn");
        await walk.Tap("sortBtn");
        Assert.Equal(stories.OrderBy(static story => story.Paragraph).Select(static story => story.ID), Listed());
        Assert.NotEqual(stories.Select(static story => story.ID), Listed());

        IEnumerable<long> Listed() => walk.Rows.Select(static row => ((StoryEntry)row).Model).OfType<StoryClassModel>().Select(static story => story.ID);
    });
}
