using Api.App.Classes.ClassStory;
using Api.App.Classes.DearnessStory;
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
        .Add(StorySelectApi.Change, Change);

    static ChangeResponse Change(Visit visit, ChangeRequest request)
    {
        foreach (var mark in Refusal.Listed(request.StoryMainParagraphList)) Stories.Main.Mark(visit, mark.StoryMainParagraphId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.DearnessStoryList)) Stories.OfHeroes.Mark(visit, mark.DearnessStoryId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.ClassStoryList)) Stories.OfTeams.Mark(visit, mark.ClassStoryId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.EventStoryParagraphList)) Stories.OfEvents.Mark(visit, mark.EventStoryParagraphId, mark.IsFavorite);
        foreach (var mark in Refusal.Listed(request.ResearchEpList))
            Replace(mark.ResearchEpId, new UResearchEp { ResearchEpId = mark.ResearchEpId, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark });
        foreach (var mark in Refusal.Listed(request.SupportEpList))
            Replace(mark.SupportEpId, new USupportEp { SupportEpId = mark.SupportEpId, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark });
        foreach (var mark in Refusal.Listed(request.CharaEpList))
            Replace(mark.CharaEpId, new UCharaEp { CharaEpId = mark.CharaEpId, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark });
        foreach (var mark in Refusal.Listed(request.ResearchAreaEpList))
            Replace(mark.ResearchAreaEpId,
                new UResearchAreaEp { ResearchAreaEpId = mark.ResearchAreaEpId, IsFavorite = mark.IsFavorite, IsBookmark = mark.IsBookmark });
        return new();

        // Its row is what opens an episode, so a mark must not make one.
        void Replace<TRow>(long id, TRow row) where TRow : class
        {
            visit.Rows<TRow>().Need(id);
            visit.Rows<TRow>().Put(row);
        }
    }
}
