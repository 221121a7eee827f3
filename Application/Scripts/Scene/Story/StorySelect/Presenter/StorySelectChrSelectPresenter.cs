/*
 * Presents the choice of heroes in front of story background 3, otherwise as inherited.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectChrSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectChrSelectView>(), "Title_ChrStory", "Ticker_ChrSelect")
{
    protected override long StoryBg => 3;
}
