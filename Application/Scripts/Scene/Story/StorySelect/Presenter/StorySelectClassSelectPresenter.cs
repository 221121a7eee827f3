/*
 * Presents the choice of teams in front of story background 4, otherwise as inherited.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectClassSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectClassSelectView>(), "Title_ClassStory", "Ticker_ClassSelect")
{
    protected override long StoryBg => 4;
}
