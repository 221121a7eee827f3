namespace Pelso.Scene.Story.StorySelect;

/// <summary>A paragraph of the main story, which may have a battle.</summary>
public class StorySelectPanelStory : StoryRowPanel
{
    [Field] SceneObject _battleObj = null!;

    public override void Show(StoryList list, IStoryRow row)
    {
        base.Show(list, row);
        _battleObj.SetActive(Story.HasBattle);
    }
}
