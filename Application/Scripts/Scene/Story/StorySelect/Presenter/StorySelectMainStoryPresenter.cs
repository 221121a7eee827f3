/*
 * Presents one chapter's stories over a blurred background found by chapter and part.
 * Data.MainChapterModel must be set before Start, which reads it unchecked.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StoryListPresenter(roles, facilitator, roles.View<StorySelectMainStoryView>(), "Title_MainStory", "Ticker_StorySelect")
{
    protected override Task ShowBackground(StorySelectView bgView, CancellationToken cancellationToken)
    {
        bgView.SetBlurBGImageByStoryBg(Data.MainChapterModel!.Chapter, Data.MainChapterModel.Part);
        return bgView.BlurBgIn(cancellationToken);
    }
}
