namespace Pelso.Scene.Story.StorySelect;

/// <summary>Among stories of all kinds it says whose story it is, and a sign says which shelf it is from.</summary>
public sealed class StorySelectPanelFavStory : StorySelectPanelStory
{
    [Field] SceneObject _mainObj = null!, _chrObj = null!, _classObj = null!, _eventObj = null!;

    protected override string Plate => Story.Owner;

    public override void Show(StoryList list, IStoryRow row)
    {
        base.Show(list, row);
        _mainObj.SetActive(Story.Type == StoryTargetType.MainStory);
        _chrObj.SetActive(Story.Type is StoryTargetType.ResearchEp or StoryTargetType.SupportEp or StoryTargetType.CharaEp or StoryTargetType.DearnessEp);
        _classObj.SetActive(Story.Type is StoryTargetType.ClassStory or StoryTargetType.AreaEp);
        _eventObj.SetActive(Story.Type == StoryTargetType.EventStory);
    }
}
