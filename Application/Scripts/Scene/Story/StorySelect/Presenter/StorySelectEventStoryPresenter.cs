/*
 * Presents one event's stories over the event's own background, not blurred. Data.StoryEventModel
 * must be set before Start, which reads it unchecked.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StoryListPresenter(roles, facilitator, roles.View<StorySelectEventStoryView>(), "Title_EventStory", "Ticker_StorySelect")
{
    protected override Task ShowBackground(StorySelectView bgView, CancellationToken cancellationToken)
    {
        bgView.SetBGImageByEventBg(Data.StoryEventModel!.EventStoryId);
        return bgView.BgIn(cancellationToken);
    }
}
