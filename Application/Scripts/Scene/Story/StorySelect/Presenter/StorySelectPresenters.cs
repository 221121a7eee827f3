/*
 * Defines the pages of the story library as thin presenters over a common base. Each gives the
 * base its view and the text keys for title and ticker, and most override ShowBackground to pick a
 * picture and say whether it is blurred. Pages for a single chapter, hero, team or event read
 * their subject from Data when the background is shown, so the choice must be stored there first.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>
/// Keeps the background of the base class.
/// </summary>
public sealed class StorySelectCategoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectCategoryView>(), "Title_StorySelect_Category", "Ticker_StorySelect_Category");

public sealed class StorySelectMainChapterPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectMainChapterView>(), "Title_MainStory", "Ticker_MainStory")
{
    /// <summary>
    /// A fixed picture, as no chapter has been chosen yet.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) => host.BgIn(Backgrounds.GetStoryBgSprite(2), token);
}

public sealed class StorySelectMainStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectMainStoryView>(), "Title_MainStory", "Ticker_StorySelect")
{
    /// <summary>
    /// Chapter and part together name the picture, since one chapter can have several parts.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) =>
        host.BlurBgIn(Backgrounds.GetMainStoryBg(Data.MainChapterModel!.Chapter, Data.MainChapterModel.Part), token);
}

public sealed class StorySelectChrSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectChrSelectView>(), "Title_ChrStory", "Ticker_ChrSelect")
{
    /// <summary>
    /// The picture is fixed, because the page spans the heroes of different teams.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) => host.BgIn(Backgrounds.GetStoryBgSprite(3), token);
}

/// <summary>
/// The list of one hero, reached with Data.CharaModel set.
/// </summary>
public sealed class StorySelectChrStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectChrStoryView>(), "Title_ChrStory", "Ticker_StoryTabSelect")
{
    /// <summary>
    /// Heroes of one class share this picture, as only the ClassId is used.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) =>
        host.BlurBgIn(BackgroundOfClass(Data.CharaModel!.ClassId), token);
}

public sealed class StorySelectClassSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectClassSelectView>(), "Title_ClassStory", "Ticker_ClassSelect")
{
    /// <summary>
    /// Fixed like the other pages of choice, and shown without blur.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) => host.BgIn(Backgrounds.GetStoryBgSprite(4), token);
}

public sealed class StorySelectClassStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectClassStoryView>(), "Title_ClassStory", "Ticker_StoryTabSelect")
{
    /// <summary>
    /// Takes the class straight from Data.ClassModel, where the hero's page goes through the hero.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) =>
        host.BlurBgIn(BackgroundOfClass(Data.ClassModel!.ClassId), token);
}

/// <summary>
/// Keeps the background of the base class, as no single event is chosen yet.
/// </summary>
public sealed class StorySelectEventSelectPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectEventSelectView>(), "Title_EventStory", "Ticker_EventStory");

public sealed class StorySelectEventStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectEventStoryView>(), "Title_EventStory", "Ticker_StorySelect")
{
    /// <summary>
    /// Goes through BgIn, so the event's picture stays sharp, unlike those behind a chapter, hero
    /// or team.
    /// </summary>
    protected override Task ShowBackground(StorySelectView host, CancellationToken token) =>
        host.BgIn(Backgrounds.GetStorySelevtEventBgSprite(Data.StoryEventModel!.EventStoryId), token);
}

/// <summary>
/// Favourites mix stories of different owners, so no subject is read and the base background stays.
/// </summary>
public sealed class StorySelectFavStoryPresenter(Roles roles, StorySelectFacilitator facilitator)
    : StorySelectPresenter(roles, facilitator, roles.View<StorySelectFavStoryView>(), "Title_Favorite", "Ticker_StoryTabSelect");
