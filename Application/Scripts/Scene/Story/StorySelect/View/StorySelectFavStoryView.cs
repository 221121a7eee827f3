namespace Pelso.Scene.Story.StorySelect;

/// <summary>Favourites of every kind, and on a second tab the episodes that were bookmarked in runs.</summary>
public sealed class StorySelectFavStoryView : StorySelectPageView
{
    [Field] TabRow _favPanel = null!;
    [Field] StoryList _list = null!;

    protected override void Wire()
    {
        // Whatever has a mark has been opened, also an episode of a borrowed card.
        _list.Init(Facilitator, () => StoryEntry.All.Where(story => _list.ShowsBookmarks ? story.IsBookmark : story.IsFavorite)
            .Select(static story => story with { Obstacle = null }));
        _favPanel.Changed += () =>
        {
            _list.ShowsBookmarks = _favPanel.Current == 1;
            _list.Gather();
        };
    }

    protected override Task Fill(CancellationToken cancellationToken)
    {
        _favPanel.Tabs[0].SetActiveNewIcon(
            StoryEntry.All.Any(static story => story is { IsFavorite: true, IsNew: true, Type: not StoryTargetType.EventStory }));
        _list.Open(this);
        return Task.CompletedTask;
    }
}
