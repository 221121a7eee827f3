namespace Pelso.Scene.Story.StorySelect;

/// <summary>A page with rows of stories.</summary>
public abstract class StoryListView : StorySelectPageView
{
    [Field] StoryList _list = null!;

    protected StoryList List => _list;

    public void ResetMove() => _list.ResetMove();

    protected override void Wire() => _list.Init(Facilitator, Stories);

    /// <summary>Those of the tab that is chosen.</summary>
    protected abstract IEnumerable<IStoryRow> Stories();
}
