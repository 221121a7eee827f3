/*
 * Supplies three pictures for each event that GetStoryEventModelCollectionAfterEvent returns. The
 * key joins the event's ID with a Use, so one lookup serves all three getters; a new picture needs
 * a Use, a path and a getter.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventPanelModel() : KeyedSpriteModel<(long Id, StorySelectEventPanelModel.Use Use)>(
    DomainModelManager.GetStoryEventModelCollectionAfterEvent().SelectMany(static story => new[]
    {
        ((story.ID, Use.Select), story.GetPanelStory04_01Path()), ((story.ID, Use.Story), story.GetPanelStory04_02Path()),
        ((story.ID, Use.Logo), story.GetEventLogoPath()),
    }))
{
    public enum Use { Select, Story, Logo }

    public Sprite? GetEventSelectPanelSprite(long eventStoryId) => Find((eventStoryId, Use.Select));
    public Sprite? GetEventStoryPanelSprite(long eventStoryId) => Find((eventStoryId, Use.Story));
    public Sprite? GetEventLogoSprite(long eventStoryId) => Find((eventStoryId, Use.Logo));
}
