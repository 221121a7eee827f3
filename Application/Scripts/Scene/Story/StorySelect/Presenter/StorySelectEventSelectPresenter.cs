/*
 * Presents the choice of events with the default background and its own words.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectEventSelectView>(), "Title_EventStory", "Ticker_EventStory");
