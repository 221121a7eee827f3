/*
 * Presents the shelves with the default background, number 1; only view and words differ.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectCategoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectCategoryView>(), "Title_StorySelect_Category", "Ticker_StorySelect_Category");
