/*
 * Stores three favourite episodes in one run and reads their order from the favourites list in the
 * next.
 */
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Application.Tests.Library;

public sealed class StoryOrderTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Favourites_of_a_hero_stay_together_until_they_are_sorted()
    {
        _game.Play(static walk =>
        {
            walk.Game.Arrange(static visit =>
            {
                foreach (var episode in new[] { 901, 902, 1001 }) visit.Rows<UCharaEp>().Put(new UCharaEp { CharaEpId = episode, IsFavorite = true });
            });
            return Task.CompletedTask;
        });
        _game.Play(static async walk =>
        {
            StorySelectScene.ToNextScene(PresenterType.favStory, null);
            await walk.Shelf<StorySelectFavStoryView>();
            // Unsorted, 901 and 902 stay side by side as one hero's episodes.
            Assert.Equal([901, 902, 1001], Listed());
            await walk.Tap("sortBtn");
            await walk.Tap("sortBtn");
            // After two taps on the sort button 1001 stands between them, so the grouping no
            // longer holds.
            Assert.Equal([901, 1001, 902], Listed());

            IEnumerable<long> Listed() => walk.Rows.Select(static row => ((CharaEpModel)((StoryEntry)row).Model).ID);
        });
    }
}
