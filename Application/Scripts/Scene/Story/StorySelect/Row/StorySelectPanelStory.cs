namespace Pelso.Scene.Story.StorySelect;

/// <summary>A paragraph of the main story, which may have a battle.</summary>
public class StorySelectPanelStory : StoryRowPanel
{
    [Field] SceneObject _battleObj = null!;

    /// <summary>As each story opens the next, only the next one says how.</summary>
    protected override bool TellsObstacle =>
        List.Rows.OfType<StoryEntry>().Where(static story => story.Obstacle != null).MinBy(static story => story.Order) == Story;

    public override void Show(StoryList list, IStoryRow row)
    {
        base.Show(list, row);
        _battleObj.SetActive(Story.HasBattle);
    }
}
