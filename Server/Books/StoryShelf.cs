namespace Pelso.Server.Books;

/// <summary>One kind of story. Without a row a story is locked; with one it can be read once the story before it has been.</summary>
public sealed class StoryShelf<TMaster, TRow> where TMaster : class where TRow : class
{
    const int FirstReadDiamonds = 30;

    public required CAllItemGetRouteType Route { get; init; }
    public required Func<TMaster, long> IdOf { get; init; }

    /// <summary>Whether the first story comes directly before the second.</summary>
    public required Func<TMaster, TMaster, bool> Precedes { get; init; }

    public required Func<Visit, TMaster, bool> IsReached { get; init; }
    public required Func<TRow, (int State, bool IsFavorite)> Get { get; init; }
    public required Func<long, int, bool, TRow> Make { get; init; }

    /// <summary>Whether the battles that belong to a story have been won, if its kind has any.</summary>
    public Func<Visit, long, bool> IsFought { get; init; } = static (_, _) => true;

    /// <summary>Where the album has what a story shows, if its kind shows anything.</summary>
    public Func<long, long>? FirstInAlbum { get; init; }

    public CReadState StateOf(Visit visit, long id) => visit.Rows<TRow>().Find(id) is { } row ? (CReadState)Get(row).State : CReadState.CanNotRead;

    /// <returns>whether it was locked</returns>
    public bool Unlock(Visit visit, long id)
    {
        if (visit.Rows<TRow>().Has(id)) return false;
        Set(visit, id, IsWaiting(visit, visit.Master<TMaster>(id)) ? CReadState.CanNotRead : CReadState.CanRead);
        return true;
    }

    /// <summary>The story before it is unread.</summary>
    public bool IsWaiting(Visit visit, TMaster story) =>
        visit.Masters<TMaster>().Exists(other => Precedes(other, story) && StateOf(visit, IdOf(other)) != CReadState.Read);

    public void UnlockReached(Visit visit)
    {
        foreach (var story in visit.Masters<TMaster>().Where(story => !visit.Rows<TRow>().Has(IdOf(story)) && IsReached(visit, story)))
            Unlock(visit, IdOf(story));
    }

    /// <summary>A story that cannot be read is refused, and so is the first reading of one without its battle.</summary>
    /// <returns>what the first reading pays; nothing for a later one</returns>
    public CommonRewardList Read(Visit visit, long id, bool isFavorite)
    {
        Mark(visit, id, isFavorite);
        if (StateOf(visit, id) != CReadState.Read && !IsFought(visit, id)) throw Refusal.NotNow($"the battle of {typeof(TMaster).Name} {id} has not been won");
        return visit.Give(Route, Finish(visit, id) ? [Reward.Diamonds(FirstReadDiamonds)] : []);
    }

    public TRow Mark(Visit visit, long id, bool isFavorite) => StateOf(visit, IdOf(visit.Master<TMaster>(id))) is var state and not CReadState.CanNotRead
        ? visit.Rows<TRow>().Put(Make(id, (int)state, isFavorite))
        : throw Refusal.NotNow($"{typeof(TMaster).Name} {id} cannot be read yet");

    /// <summary>Counts a story as read, without asking and without paying, and lets the next one be read.</summary>
    /// <returns>whether it was unread</returns>
    public bool Finish(Visit visit, long id)
    {
        if (StateOf(visit, id) == CReadState.Read) return false;
        var story = visit.Master<TMaster>(id);
        Set(visit, id, CReadState.Read);
        foreach (var next in visit.Masters<TMaster>().Where(other => Precedes(story, other)).Select(IdOf))
            if (visit.Rows<TRow>().Has(next) && StateOf(visit, next) == CReadState.CanNotRead) Set(visit, next, CReadState.CanRead);
        if (FirstInAlbum != null) Albums.Keep(visit, FirstInAlbum(id), AlbumIds.OfOneStory);
        visit.Report(Deed.Story);
        return true;
    }

    void Set(Visit visit, long id, CReadState state) =>
        visit.Rows<TRow>().Put(Make(id, (int)state, visit.Rows<TRow>().Find(id) is { } row && Get(row).IsFavorite));
}
