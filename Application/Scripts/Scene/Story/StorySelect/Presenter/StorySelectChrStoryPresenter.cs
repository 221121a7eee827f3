/*
 * Presents one hero's stories over the blurred background of the hero's class. Data.CharaModel
 * must be set before Start, which reads it unchecked.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectChrStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StoryListPresenter(roles, facilitator, roles.View<StorySelectChrStoryView>(), "Title_ChrStory", "Ticker_StoryTabSelect")
{
    protected override Task ShowBackground(StorySelectView bgView, CancellationToken cancellationToken)
    {
        bgView.SetBlurBGImageByClassBg(Data.CharaModel!.ClassId);
        return bgView.BlurBgIn(cancellationToken);
    }
}
