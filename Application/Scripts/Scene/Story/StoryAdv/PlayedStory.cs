/*
 * Finds the story or episode that a scenario id names and wraps it in one shape, so that the
 * player of scripts need not know its kind. Of chooses the collection and the server request from
 * the id; Story and Episode then find the entry by its script path and build the report. Next must
 * be asked after Report, because it looks at IsOpen when it is called.
 */
using Pelso.Scene.Adv;
using Pelso.SystemManager.HttpRequest.Story;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Story.StoryAdv;

/// <summary>The story or episode behind a script, whatever its kind.</summary>
/// <param name="Report">tells the server that it has been read, and whether it is a favourite; an episode brings no reward</param>
public sealed record PlayedStory(bool IsFavorite, Func<bool, CancellationToken, Task<StoryReadResult?>> Report)
{
    /// <summary>The next of its list, if that is open. Asked after the report, which may have opened it.</summary>
    public Func<AdvScenarioId?> Next { get; init; } = static () => null;

    /// <summary>
    /// Null for anything but a main story, and for a main story whose path is not in the
    /// collection.
    /// </summary>
    public static StoryMainParagraphModel? ParagraphOf(AdvScenarioId id) =>
        id is { IsStory: true, First: 1 } ? AllStoryMainParagraphModelCollection.FirstOrDefault(story => story.GetAdvScriptPath() == id.Path) : null;

    /// <summary>
    /// First chooses the kind within stories and within episodes. Any value but 1, 2 or 3 falls to
    /// the last case of its half: dearness stories or area episodes.
    /// </summary>
    public static PlayedStory Of(AdvScenarioId id) => (id.IsStory, id.First) switch
    {
        (true, 1) => Story(id, AllStoryMainParagraphModelCollection, APIStoryUpdateMain.Request, static story => story.NextStoryMainParagraphModel),
        (true, 2) => Story(id, AllStoryClassModelCollection, APIStoryUpdateClass.Request),
        (true, 3) => Story(id, AllStoryEventParagraphModelCollection, APIStoryUpdateEvent.Request),
        (true, _) => Story(id, AllStoryDearnessModelCollection, APIStoryUpdateDearness.Request),
        (_, 1) => Episode(id, AllResearchEpModelCollection, APIStoryUpdateAll.AdvResearchEpUpdateRequest),
        (_, 2) => Episode(id, AllCharaEpModelCollection, APIStoryUpdateAll.AdvCharaEpUpdateRequest),
        (_, 3) => Episode(id, AllSupportEpModelCollection, APIStoryUpdateAll.AdvSupportEpUpdateRequest),
        _ => Episode(id, AllAreaEpModelCollection, APIStoryUpdateAll.AdvAreaEpUpdateRequest),
    };

    static PlayedStory Story<TModel, TResult>(AdvScenarioId id, IEnumerable<TModel> all, Func<TModel, bool, CancellationToken, Task<TResult>> report,
        Func<TModel, TModel?>? successor = null) where TModel : StoryParagraphModelBase<TModel> where TResult : StoryReadResult
    {
        // Throws when no entry has this path, so the id must name a known script.
        var story = all.First(story => story.GetAdvScriptPath() == id.Path);
        // Without a successor of its own, a kind takes the id whose Fourth is one higher: after 3
        // comes 4, with the rest of the id unchanged. Where no entry has that path, there is no
        // next.
        successor ??= _ => all.FirstOrDefault(next => next.GetAdvScriptPath() == (id with { Fourth = id.Fourth + 1 }).Path);
        // The lambda awaits and returns the result because a Task of TResult does not convert to a
        // Task of StoryReadResult.
        return new(story.IsFavorite, async (isFavorite, token) => await report(story, isFavorite, token))
        {
            Next = () => successor(story) is { IsOpen: true } next ? AdvScenarioId.Of(next.GetAdvScriptPath()) : null,
        };
    }

    static PlayedStory Episode<TModel>(AdvScenarioId id, IEnumerable<TModel> all, Func<TModel, bool, CancellationToken, Task> report) where TModel
        : EpModelBase<TModel>
    {
        var episode = all.First(episode => episode.GetAdvScriptPath() == id.Path);
        return new(episode.IsFavorite, async (isFavorite, token) =>
        {
            // An episode is reported only when the favourite mark has changed; a story is reported
            // at each reading.
            if (isFavorite != episode.IsFavorite) await report(episode, isFavorite, token);
            return null;
        });
    }
}
