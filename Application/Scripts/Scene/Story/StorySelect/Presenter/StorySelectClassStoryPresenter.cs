/*
 * Presents one team's stories over that team's own blurred background. Data.ClassModel must be set
 * before Start, which reads it unchecked.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectClassStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StoryListPresenter(roles, facilitator, roles.View<StorySelectClassStoryView>(), "Title_ClassStory", "Ticker_StoryTabSelect")
{
    protected override Task ShowBackground(StorySelectView bgView, CancellationToken cancellationToken)
    {
        bgView.SetBlurBGImageByClassBg(Data.ClassModel!.ClassId);
        return bgView.BlurBgIn(cancellationToken);
    }
}
