/*
 * Presents the favourites list with the default background and the marks handling inherited.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectFavStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StoryListPresenter(roles, facilitator, roles.View<StorySelectFavStoryView>(), "Title_Favorite", "Ticker_StoryTabSelect");
