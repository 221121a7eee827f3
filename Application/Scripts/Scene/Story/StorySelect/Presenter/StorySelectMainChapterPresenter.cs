/*
 * Presents the choice of chapters in front of story background 2, otherwise as inherited.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainChapterPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectMainChapterView>(), "Title_MainStory", "Ticker_MainStory")
{
    protected override long StoryBg => 2;
}
