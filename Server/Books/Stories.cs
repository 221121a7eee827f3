/*
 * Four configurations of the generic StoryShelf, which holds the logic of unlocking and reading,
 * while the lambdas here supply what differs: the key, the order, the condition and how a row is
 * read and built. The shelves hold no player state, because each call works on the tables of the
 * visit it is handed. UnlockReached adds rows for stories whose condition is met, and reading one
 * on its shelf then opens its successor.
 */
namespace Pelso.Server.Books;

/// <summary>The main story opens by rank, those of heroes and teams by affinity, and an event's as a reward for its points.</summary>
public static class Stories
{
    /// <summary>
    /// A paragraph without battles counts as fought, since TrueForAll holds when no battle matches;
    /// otherwise each needs a row that says it was won.
    /// </summary>
    public static readonly StoryShelf<MStoryMainParagraph, UStoryMainParagraph> Main = new()
    {
        Route = CAllItemGetRouteType.StoryMain,
        FirstInAlbum = AlbumIds.FirstOfMainStory,
        IdOf = static story => story.StoryMainParagraphId,
        Precedes = static (first, second) => second.PrevParagraphId == first.StoryMainParagraphId,
        IsReached = static (visit, story) => visit.Player.User.UserRank >= story.OpenCondition,
        IsFought = static (visit, id) => visit.Masters<MStoryBattle>()
            .TrueForAll(battle => battle.StoryMainParagraphId != id || visit.Rows<UStoryBattle>().Find(battle.StoryBattleId)?.IsWin == true),
        Get = static row => (row.ReadState, row.IsFavorite),
        Make = static (id, state, isFavorite) => new() { StoryMainParagraphId = id, ReadState = state, IsFavorite = isFavorite },
    };

    /// <summary>
    /// Order runs within one CharaGroupId: paragraph 3 waits for 2 of the same group. Without an
    /// affinity row the level is null, the comparison is false and the story stays locked.
    /// </summary>
    public static readonly StoryShelf<MDearnessStory, UDearnessStory> OfHeroes = new()
    {
        Route = CAllItemGetRouteType.DearnessStory,
        IdOf = static story => story.DearnessStoryId,
        Precedes = static (first, second) => second.CharaGroupId == first.CharaGroupId && second.Paragraph == first.Paragraph + 1,
        IsReached = static (visit, story) => visit.Rows<UDearnessLvChara>().Find(story.CharaGroupId)?.DearnessLv >= story.OpenCondition,
        Get = static row => (row.ReadState, row.IsFavorite),
        Make = static (id, state, isFavorite) => new() { DearnessStoryId = id, ReadState = state, IsFavorite = isFavorite },
    };

    public static readonly StoryShelf<MClassStory, UClassStory> OfTeams = new()
    {
        Route = CAllItemGetRouteType.ClassStory,
        IdOf = static story => story.ClassStoryId,
        Precedes = static (first, second) => second.ClassId == first.ClassId && second.Paragraph == first.Paragraph + 1,
        IsReached = static (visit, story) => visit.Rows<UDearnessLvClass>().Find(story.ClassId)?.DearnessLv >= story.OpenCondition,
        Get = static row => (row.ReadState, row.IsFavorite),
        Make = static (id, state, isFavorite) => new() { ClassStoryId = id, ReadState = state, IsFavorite = isFavorite },
    };

    /// <summary>
    /// IsReached is false throughout, so UnlockReached would add nothing here; a row comes from a
    /// direct call of Unlock.
    /// </summary>
    public static readonly StoryShelf<MEventStoryParagraph, UEventStoryParagraph> OfEvents = new()
    {
        Route = CAllItemGetRouteType.EventStory,
        FirstInAlbum = AlbumIds.FirstOfEventStory,
        IdOf = static story => story.EventStoryParagraphId,
        Precedes = static (first, second) => second.EventStoryId == first.EventStoryId && second.Paragraph == first.Paragraph + 1,
        IsReached = static (_, _) => false,
        Get = static row => (row.ReadState, row.IsFavorite),
        Make = static (id, state, isFavorite) => new() { EventStoryParagraphId = id, ReadState = state, IsFavorite = isFavorite },
    };

    /// <summary>
    /// Safe to repeat, as stories that have a row are skipped. A reached story whose predecessor is
    /// unread still gets its row, as CanNotRead, and Finish opens it later.
    /// </summary>
    public static void UnlockReached(Visit visit)
    {
        Main.UnlockReached(visit);
        OfHeroes.UnlockReached(visit);
        OfTeams.UnlockReached(visit);
    }
}
