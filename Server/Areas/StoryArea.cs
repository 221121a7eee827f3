/*
 * Records stories as read, opens event stories with a key item, and keeps the favorites and
 * bookmarks on stories and episodes. Reading and marking stories is left to the books in Stories,
 * one for each kind. Episode marks go through the four MarkOf methods, which build a row and have
 * Replace store it. Change takes marks of all kinds in one request, using the same methods as the
 * single routes for episodes.
 */
using Api.App.Classes.ClassStory;
using Api.App.Classes.DearnessStory;
using Api.App.Classes.Episode;
using Api.App.Classes.EventStory;
using Api.App.Classes.StoryMain;
using Api.App.Classes.StorySelect;

namespace Pelso.Server.Areas;

/// <summary>Stories read to their end, and the player's marks on them.</summary>
sealed class StoryArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(StoryMainApi.Update, static (visit, read) => new() { FirstReadRewardList = Stories.Main.Read(visit, read.StoryMainParagraphId, read.IsFavorite) })
        .Add(ClassStoryApi.Update, static (visit, read) => new() { FirstReadRewardList = Stories.OfTeams.Read(visit, read.ClassStoryId, read.IsFavorite) })
        .Add(DearnessStoryApi.Update, static (visit, read) =>
            new() { FirstReadRewardList = Stories.OfHeroes.Read(visit, read.DearnessStoryId, read.IsFavorite) })
        .Add(EventStoryApi.Update, static (visit, read) =>
            new() { FirstReadRewardList = Stories.OfEvents.Read(visit, read.EventStoryParagraphId, read.IsFavorite) })
        .Add(EventStoryApi.Open, Open)
        .Add(EpisodeApi.UpdateResearch, static (visit, mark) => new() { UResearchEp = [MarkOfRun(visit, mark.ResearchEpId, mark.IsFavorite, mark.IsBookmark)] })
        .Add(EpisodeApi.UpdateSupport, static (visit, mark) =>
            new() { USupportEp = [MarkOfSupport(visit, mark.SupportEpId, mark.IsFavorite, mark.IsBookmark)] })
        .Add(EpisodeApi.UpdateChara, static (visit, mark) => new() { UCharaEp = [MarkOfHero(visit, mark.CharaEpId, mark.IsFavorite, mark.IsBookmark)] })
        .Add(EpisodeApi.UpdateResearhArea, static (visit, mark) =>
            new() { UResearchAreaEp = [MarkOfArea(visit, mark.ResearchAreaEpId, mark.IsFavorite, mark.IsBookmark)] })
        .Add(StorySelectApi.Change, Change);

    /// <summary>
    /// Stories carry only a favorite mark, episodes a bookmark too. The rows that the MarkOf
    /// methods return are dropped here, as this answer is empty, while the single routes send them
    /// back.
    /// </summary>
    static ChangeResponse Change(Visit visit, ChangeRequest request)
    {
        foreach (var mark in Refusal.Listed(request.StoryMainParagraphList)) Stories.Main.Mark(visit, mark.StoryMainParagraphId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.DearnessStoryList)) Stories.OfHeroes.Mark(visit, mark.DearnessStoryId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.ClassStoryList)) Stories.OfTeams.Mark(visit, mark.ClassStoryId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.EventStoryParagraphList)) Stories.OfEvents.Mark(visit, mark.EventStoryParagraphId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.ResearchEpList)) MarkOfRun(visit, mark.ResearchEpId, mark.IsFavorite, mark.IsBookmark);
        foreach (var mark in Refusal.Listed(request.SupportEpList)) MarkOfSupport(visit, mark.SupportEpId, mark.IsFavorite, mark.IsBookmark);
        foreach (var mark in Refusal.Listed(request.CharaEpList)) MarkOfHero(visit, mark.CharaEpId, mark.IsFavorite, mark.IsBookmark);
        foreach (var mark in Refusal.Listed(request.ResearchAreaEpList)) MarkOfArea(visit, mark.ResearchAreaEpId, mark.IsFavorite, mark.IsBookmark);
        return new();
    }

    /// <summary>
    /// Opens one paragraph of a past event's story for one key. The checks go from the item over
    /// the event's dates to the reading order.
    /// </summary>
    static OpenResponse Open(Visit visit, OpenRequest request)
    {
        var story = visit.Master<MEventStoryParagraph>(request.EventStoryParagraphId);
        // Any item of this effect opens any paragraph; the key is not tied to a story.
        if (visit.Master<MItem>(request.ItemId).EffectType != (int)CItemEffectType.ItemEventStoryUnlock) throw Refusal.Unknown($"key as item {request.ItemId}");
        // An event counts as running up to its PostEndDate, and that moment itself is already past
        // it. One running event with this story is enough to refuse the key.
        var isRunning = visit.Masters<MEvent>()
            .Exists(week => week.EventStoryId == story.EventStoryId && week.StartDate <= visit.Now && visit.Now < week.PostEndDate);
        // The second test covers a story whose event is still to come: no event is running then,
        // yet it is not over either.
        if (isRunning || visit.Master<MEventStory>(story.EventStoryId).StartDate > visit.Now) throw Refusal.NotNow("the story's event is not over");
        // Paragraphs open in order, so a key cannot skip one that is unread.
        if (Stories.OfEvents.IsWaiting(visit, story)) throw Refusal.NotNow("the paragraph before it is unread");
        // Unlock both opens the paragraph and tells whether it was still closed, so it must be
        // called just once.
        if (!Stories.OfEvents.Unlock(visit, story.EventStoryParagraphId)) throw Refusal.NotNow("the paragraph is open already");
        // Paid only after Unlock has succeeded, so a paragraph that is open already does not cost
        // a key.
        visit.Pay(Reward.Item(request.ItemId, 1));
        return new();
    }

    /// <summary>
    /// Like the three below, this builds a whole new row: both marks come from the request and none
    /// is kept from the old row. A new column in such a row must be carried over here, or marking
    /// an episode would reset it.
    /// </summary>
    static UResearchEp MarkOfRun(Visit visit, long id, bool isFavorite, bool isBookmark) =>
        Replace(visit, id, new UResearchEp { ResearchEpId = id, IsFavorite = isFavorite, IsBookmark = isBookmark });

    static USupportEp MarkOfSupport(Visit visit, long id, bool isFavorite, bool isBookmark) =>
        Replace(visit, id, new USupportEp { SupportEpId = id, IsFavorite = isFavorite, IsBookmark = isBookmark });

    static UCharaEp MarkOfHero(Visit visit, long id, bool isFavorite, bool isBookmark) =>
        Replace(visit, id, new UCharaEp { CharaEpId = id, IsFavorite = isFavorite, IsBookmark = isBookmark });

    static UResearchAreaEp MarkOfArea(Visit visit, long id, bool isFavorite, bool isBookmark) =>
        Replace(visit, id, new UResearchAreaEp { ResearchAreaEpId = id, IsFavorite = isFavorite, IsBookmark = isBookmark });

    /// <summary>Its row is what opens an episode, so a mark must not make one.</summary>
    static TRow Replace<TRow>(Visit visit, long id, TRow row) where TRow : class
    {
        // Refuses an episode that the player has not opened; without this, Put would add the row
        // and so open it.
        visit.Rows<TRow>().Need(id);
        // The new row has the id just checked, so it takes the old one's place, and it is returned
        // for the answer.
        return visit.Rows<TRow>().Put(row);
    }
}
