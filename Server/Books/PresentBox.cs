using MemoryPack;

namespace Pelso.Server.Books;

/// <summary>An entry of the box's history, in the order of what happened.</summary>
[MemoryPackable]
sealed partial record PresentEvent(long No, UPresentBoxContentLog Entry) : IStoredRow
{
    public RowKey Key() => No;
}

/// <summary>A present's number is never given again, so that an old list cannot name a new present.</summary>
[MemoryPackable]
sealed partial class LastPresent : IStoredRow
{
    public long No { get; set; }

    public RowKey Key() => 0;
}

/// <summary>Rewards that wait for the player.</summary>
public static class PresentBox
{
    public const int Most = 500;

    /// <summary>A full box loses its oldest present.</summary>
    public static void Put(Visit visit, Source source, Reward reward, DateTimeOffset? due = null)
    {
        var box = visit.Rows<UPresentBoxContent>();
        // A present is received whole, so none may be larger than what a player can hold.
        var largest = Stock.Of(visit, reward.Type, reward.Id)?.Most ?? int.MaxValue;
        for (var (left, pieces) = (reward.Num, 0); left > 0 && pieces < Most; left -= largest, pieces++)
            box.Put(new UPresentBoxContent
            {
                PresentBoxContentNo = ++visit.Rows<LastPresent>().FindOrAdd(new()).No, InsDate = visit.Now, ReceiptDueDate = due ?? GameCalendar.Never,
                CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = (int)Math.Min(left, largest),
                RouteType = (int)source.Route, RouteOptionId = source.OptionId, PresentBoxContentMessage = source.Message,
            });
        foreach (var lost in box.KeepLast(Most)) Log(visit, lost, CPresentBoxLogType.Delete);
    }

    public static Reward RewardOf(UPresentBoxContent present) => new(present.CommonRewardType, present.OptionId, present.Num);

    /// <summary>False for one that does not fit: it stays.</summary>
    public static bool TryReceive(Visit visit, UPresentBoxContent present)
    {
        var reward = RewardOf(present);
        if (visit.RoomFor(reward) < reward.Num) return false;
        var isCopy = reward.Type == CCommonRewardType.Card && visit.Rows<UCard>().Has(reward.Id);
        Remove(visit, present, !isCopy ? CPresentBoxLogType.Get
            : CardCopies.WouldConvert(visit, reward.Id) ? CPresentBoxLogType.CardConvert : CPresentBoxLogType.CardEvolution);
        visit.Give(new Source((CAllItemGetRouteType)present.RouteType, present.RouteOptionId, present.PresentBoxContentMessage ?? ""), reward);
        return true;
    }

    public static void Remove(Visit visit, UPresentBoxContent present, CPresentBoxLogType why)
    {
        visit.Rows<UPresentBoxContent>().Remove(present);
        Log(visit, present, why);
    }

    /// <summary>The newest first.</summary>
    public static List<UPresentBoxContentLog> History(Visit visit) => [.. visit.Rows<PresentEvent>().Select(static row => row.Entry).Reverse()];

    static void Log(Visit visit, UPresentBoxContent present, CPresentBoxLogType why)
    {
        var history = visit.Rows<PresentEvent>();
        history.Put(new PresentEvent(history.NextKey, new()
        {
            PresentBoxContentNo = present.PresentBoxContentNo, LogType = (int)why, InsDate = visit.Now,
            CommonRewardType = present.CommonRewardType, OptionId = present.OptionId, Num = present.Num,
            RouteType = present.RouteType, RouteOptionId = present.RouteOptionId, PresentBoxContentMessage = present.PresentBoxContentMessage,
        }));
        history.KeepLast(Most);
    }
}
