/*
 * Gathers changed marks from eight kinds of story into one StorySelectApi.Change call. Callers
 * pair each model with its new flags in the small request records, and Request turns every pair
 * into a row holding the id and those flags. The Adv methods are shortcuts for a single story:
 * they put one pair into the list of its kind, leave the other seven empty and go through the same
 * Request.
 */
using Api.App.Classes.PartsRequest;
using Api.App.Classes.StorySelect;

namespace Pelso.SystemManager.HttpRequest.Story;

/// <summary>Sends the favourites and bookmarks that the player has changed, of all kinds of story at once.</summary>
public static class APIStoryUpdateAll
{
    /// <summary>
    /// The first four records carry a favourite alone. The four Ep records below also carry a
    /// bookmark, and both flags go out together.
    /// </summary>
    public sealed record StoryMainRequest(StoryMainParagraphModel StoryMainParagraphModel, bool IsFavorite);
    public sealed record StoryDearnessRequest(StoryDearnessModel StoryDearnessModel, bool IsFavorite);
    public sealed record StoryClassRequest(StoryClassModel StoryClassModel, bool IsFavorite);
    public sealed record EventStoryRequest(StoryEventParagraphModel StoryEventParagraphModel, bool IsFavorite);
    public sealed record ResearchEpRequest(ResearchEpModel ResearchEpModel, bool IsFavorite, bool IsBookmark);
    public sealed record SupportEpRequest(SupportEpModel SupportEpModel, bool IsFavorite, bool IsBookmark);
    public sealed record CharaEpRequest(CharaEpModel CharaEpModel, bool IsFavorite, bool IsBookmark);
    public sealed record AreaEpRequest(AreaEpModel AreaEpModel, bool IsFavorite, bool IsBookmark);

    /// <summary>
    /// Holds nothing: getting one back means only that the call ended without throwing.
    /// </summary>
    public sealed record Result;

    /// <summary>
    /// A kind without changes is passed as an empty list, not as null, since ConvertAll on null
    /// throws before anything is sent. Mind the order of the parameters: the event list comes last
    /// here, although it is filled in fourth in the message below.
    /// </summary>
    public static async Task<Result> Request(
        List<StoryMainRequest> storyMainRequestList, List<StoryDearnessRequest> storyDearnessRequestList, List<StoryClassRequest> storyClassRequestList,
        List<ResearchEpRequest> researchEpRequestList, List<SupportEpRequest> supportEpRequestList, List<CharaEpRequest> charaEpRequestList,
        List<AreaEpRequest> areaEpRequestList, List<EventStoryRequest> eventRequestList, CancellationToken cancellationToken)
    {
        // Each row takes its id from the model but its flags from the request record, so the new
        // marks are sent even while the model still holds the old ones.
        await StorySelectApi.Change.Call(new()
        {
            StoryMainParagraphList = storyMainRequestList.ConvertAll(static mark =>
                new StoryMainParagraph { StoryMainParagraphId = mark.StoryMainParagraphModel.StoryMainParagraphId, IsFavorite = mark.IsFavorite }),
            DearnessStoryList = storyDearnessRequestList.ConvertAll(static mark =>
                new DearnessStory { DearnessStoryId = mark.StoryDearnessModel.DearnessStoryId, IsFavorite = mark.IsFavorite }),
            ClassStoryList = storyClassRequestList.ConvertAll(static mark =>
                new ClassStory { ClassStoryId = mark.StoryClassModel.ClassStoryId, IsFavorite = mark.IsFavorite }),
            EventStoryParagraphList = eventRequestList.ConvertAll(static mark =>
                new EventStoryParagraph { EventStoryParagraphId = mark.StoryEventParagraphModel.EventStoryParagraphId, IsFavorite = mark.IsFavorite }),
            ResearchEpList = researchEpRequestList.ConvertAll(static mark =>
                new ResearchEp { ResearchEpId = mark.ResearchEpModel.ID, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark }),
            SupportEpList = supportEpRequestList.ConvertAll(static mark =>
                new SupportEp { SupportEpId = mark.SupportEpModel.ID, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark }),
            CharaEpList = charaEpRequestList.ConvertAll(static mark =>
                new CharaEp { CharaEpId = mark.CharaEpModel.ID, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark }),
            ResearchAreaEpList = areaEpRequestList.ConvertAll(static mark =>
                new ResearchAreaEp { ResearchAreaEpId = mark.AreaEpModel.ID, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark }),
        }, cancellationToken);
        return new();
    }

    /// <summary>
    /// The place in the argument list decides the kind: the main story is first, and the seven
    /// empty lists say that nothing else has changed.
    /// </summary>
    public static Task<Result> AdvMainStoryUpdateRequest(StoryMainParagraphModel story, bool isFavorite, CancellationToken cancellationToken) =>
        Request([new(story, isFavorite)], [], [], [], [], [], [], [], cancellationToken);

    /// <summary>
    /// Only the favourite changes here. The row has a bookmark flag too, so the model's present one
    /// is sent along; leaving it false would ask for the bookmark to be cleared.
    /// </summary>
    public static Task<Result> AdvResearchEpUpdateRequest(ResearchEpModel researchEp, bool isFavorite, CancellationToken cancellationToken) =>
        Request([], [], [], [new(researchEp, isFavorite, researchEp.IsBookmark)], [], [], [], [], cancellationToken);

    /// <summary>
    /// Fifth list. The bookmark is repeated from the model for the same reason as with the research
    /// episode.
    /// </summary>
    public static Task<Result> AdvSupportEpUpdateRequest(SupportEpModel supportEp, bool isFavorite, CancellationToken cancellationToken) =>
        Request([], [], [], [], [new(supportEp, isFavorite, supportEp.IsBookmark)], [], [], [], cancellationToken);

    /// <summary>
    /// Sixth list, again with the bookmark as the model has it.
    /// </summary>
    public static Task<Result> AdvCharaEpUpdateRequest(CharaEpModel charaEp, bool isFavorite, CancellationToken cancellationToken) =>
        Request([], [], [], [], [], [new(charaEp, isFavorite, charaEp.IsBookmark)], [], [], cancellationToken);

    /// <summary>
    /// Seventh list, just before that of the events, which has no shortcut of its own.
    /// </summary>
    public static Task<Result> AdvAreaEpUpdateRequest(AreaEpModel areaEp, bool isFavorite, CancellationToken cancellationToken) =>
        Request([], [], [], [], [], [], [new(areaEp, isFavorite, areaEp.IsBookmark)], [], cancellationToken);
}
