using System.Collections;
using System.Reflection;
using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server.Frame;

/// <summary>The world in one turn: its returning terms have their dates, and its rows can be found by their first member.</summary>
public sealed class DatedWorld
{
    readonly Dictionary<Type, IList> _tables = [];
    readonly Dictionary<Type, Dictionary<long, object>> _indexes = [];

    public DatedWorld(byte[] undated, int turn)
    {
        World = MemoryPackSerializer.Deserialize<GameWorld>(undated)!;
        World.Basic.BasicRevision = turn;
        foreach (var record in new object[] { World.Basic, World.Low, World.Event, World })
            foreach (var member in record.GetType().GetProperties())
                if (member.GetValue(record) is IList rows) Date(_tables[member.PropertyType.GenericTypeArguments[0]] = rows, turn);
        CloseCounters(GameCalendar.StartOfTurn(turn));
        TakeDownNews(GameCalendar.StartOfTurn(turn));
        BringForwardMachine(GameCalendar.StartOfTurn(turn));
    }

    public GameWorld World { get; }

    public List<TRow> All<TRow>() => (List<TRow>)_tables[typeof(TRow)];

    public TRow? Find<TRow>(long id) where TRow : class
    {
        if (!_indexes.TryGetValue(typeof(TRow), out var index))
        {
            var key = typeof(TRow).GetProperties()[0];
            _indexes[typeof(TRow)] = index = All<TRow>().ToDictionary(row => (long)key.GetValue(row)!, static row => (object)row);
        }
        return (TRow?)index.GetValueOrDefault(id);
    }

    /// <summary>A device lists every counter that it is sent, so their terms are whole turns and only the open ones stay.</summary>
    void CloseCounters(DateTimeOffset now)
    {
        if (World.Basic is not { MExchange: { } counters, MExchangeReward: { } offers, MExchangeRewardContent: { } contents }) return;
        counters.RemoveAll(counter => counter.EndDate < now || counter.StartDate > now && counter.EndDate != GameCalendar.Never);
        offers.RemoveAll(offer => !counters.Exists(counter => counter.ExchangeId == offer.ExchangeId));
        contents.RemoveAll(content => !offers.Exists(offer => offer.ExchangeRewardId == content.ExchangeRewardId));
    }

    /// <summary>A device opens all pages that it is sent, whatever their terms.</summary>
    void TakeDownNews(DateTimeOffset now)
    {
        World.Basic.MAnnouncementCarousel?.RemoveAll(page => page.EndDate < now || page.StartDate > now);
        World.Basic.MAnnouncementMultiCarousel?.RemoveAll(page => page.EndDate < now || page.StartDate > now);
    }

    /// <summary>The machine of the last event stays for some days, in the same place as that of the new one.</summary>
    void BringForwardMachine(DateTimeOffset now)
    {
        foreach (var gasha in All<MGasha>().Where(gasha => gasha.StartDate == now)) gasha.SortNo--;
    }

    static void Date(IList rows, int turn)
    {
        PropertyInfo[] members =
            [.. rows.GetType().GenericTypeArguments[0].GetProperties().Where(static member => member.PropertyType == typeof(DateTimeOffset))];
        if (members.Length == 0) return;
        foreach (var row in rows)
        {
            var dates = members.Select(member => (Member: member, Date: (DateTimeOffset)member.GetValue(row)!))
                .Where(static date => Recurrence.Of(date.Date) != null).ToList();
            if (dates.Count == 0) continue;
            var last = dates.Max(static date => date.Date);
            var shift = Recurrence.Of(last)!.Shift(last, turn);
            foreach (var (member, date) in dates) member.SetValue(row, date + shift);
        }
    }
}
