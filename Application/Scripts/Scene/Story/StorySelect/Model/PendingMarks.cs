/*
 * Collects changed marks in memory until Send passes them on in one request. Reading through the
 * indexer gives the pending marks of a story, or its own when nothing is pending; writing only
 * notes the change here. Send sorts the changes into a list for each type of model and forgets
 * them once the request has gone through.
 */
using Pelso.SystemManager.HttpRequest.Story;
using static Pelso.SystemManager.HttpRequest.Story.APIStoryUpdateAll;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>Favourites and bookmarks that the player has changed and the server does not know yet.</summary>
public sealed class PendingMarks
{
    /// <summary>
    /// Keys are compared by reference: two model objects with equal contents would keep separate
    /// marks, and a change is found again only through the very same object.
    /// </summary>
    readonly Dictionary<object, FavAndBookMarkData> _changes = new(ReferenceEqualityComparer.Instance);

    public FavAndBookMarkData this[StoryEntry story]
    {
        get => _changes.GetValueOrDefault(story.Model) ?? new(story.IsFavorite, story.IsBookmark);
        // A later change replaces the earlier one. Marks that are set back to their old state stay
        // in the list and are sent as well.
        set => _changes[story.Model] = value;
    }

    /// <summary>After a failure they are still there for the next time.</summary>
    public async Task Send(CancellationToken cancellationToken)
    {
        if (_changes.Count == 0) return;
        // The order of the lists must follow the parameters of Request. Stories and event
        // paragraphs pass on the favourite alone, while the episodes pass on the bookmark too.
        await APIStoryUpdateAll.Request(
            Changed(static (StoryMainParagraphModel story, FavAndBookMarkData to) => new StoryMainRequest(story, to.IsFavorite)),
            Changed(static (StoryDearnessModel story, FavAndBookMarkData to) => new StoryDearnessRequest(story, to.IsFavorite)),
            Changed(static (StoryClassModel story, FavAndBookMarkData to) => new StoryClassRequest(story, to.IsFavorite)),
            Changed(static (ResearchEpModel episode, FavAndBookMarkData to) => new ResearchEpRequest(episode, to.IsFavorite, to.IsBookMark)),
            Changed(static (SupportEpModel episode, FavAndBookMarkData to) => new SupportEpRequest(episode, to.IsFavorite, to.IsBookMark)),
            Changed(static (CharaEpModel episode, FavAndBookMarkData to) => new CharaEpRequest(episode, to.IsFavorite, to.IsBookMark)),
            Changed(static (AreaEpModel episode, FavAndBookMarkData to) => new AreaEpRequest(episode, to.IsFavorite, to.IsBookMark)),
            Changed(static (StoryEventParagraphModel story, FavAndBookMarkData to) => new EventStoryRequest(story, to.IsFavorite)),
            cancellationToken);
        // An exception from the request skips this line, which is what keeps the changes for
        // another Send.
        _changes.Clear();
    }

    /// <summary>
    /// Takes the changes whose key is a TModel; with none of that type the list is empty and is
    /// passed all the same. A type of model without its own call in Send would be cleared without
    /// being sent, so a new kind of story needs a line there.
    /// </summary>
    List<TRequest> Changed<TModel, TRequest>(Func<TModel, FavAndBookMarkData, TRequest> request) =>
        [.. _changes.Where(static change => change.Key is TModel).Select(change => request((TModel)change.Key, change.Value))];
}
