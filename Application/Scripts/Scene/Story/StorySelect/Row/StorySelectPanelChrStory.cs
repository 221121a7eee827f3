namespace Pelso.Scene.Story.StorySelect;

/// <summary>A story of a hero. A run's ending shows the colour that leads to it.</summary>
public sealed class StorySelectPanelChrStory : StoryRowPanel
{
    [Field] OskorImage _emoSprite = null!;

    protected override string Plate => Story.Emotion == null ? base.Plate : StringCategory.UIStory.Text("Panel_Ending");

    public override void Show(StoryList list, IStoryRow row)
    {
        base.Show(list, row);
        _emoSprite.Object.SetActive(Story.Emotion != null);
        if (Story.Emotion is { } emotion) _emoSprite.ChangeSprite($"StorySelect_Icon_Emo{(int)emotion:D2}");
    }
}
