namespace Pelso.Scene.Story.StorySelect;

/// <summary>Favourites of every kind, and on a second tab the episodes that were bookmarked in runs.</summary>
public sealed class StorySelectFavStoryView : StoryListView
{
    [Field] TabRow _favPanel = null!;

    protected override void Wire()
    {
        base.Wire();
        _favPanel.Changed += () =>
        {
            List.ShowsBookmarks = _favPanel.Current == 1;
            List.Gather();
        };
    }

    protected override Task Fill(CancellationToken cancellationToken)
    {
        _favPanel.Tabs[0].SetActiveNewIcon(GetUnReadFavorite());
        List.Open(this);
        return Task.CompletedTask;
    }

    // Whatever has a mark has been opened, also an episode of a borrowed card.
    protected override IEnumerable<IStoryRow> Stories() =>
        (List.ShowsBookmarks ? StoryEntry.Bookmarks : StoryEntry.Favorites).OrderBy(static story => story.Type)
            .Select(static story => story with { Obstacle = null });

    static bool GetUnReadFavorite() => StoryEntry.Favorites.Any(static story => story is { IsNew: true, Type: not StoryTargetType.EventStory });
}
