/*
 * Gives giving, paying and the present box one view of counts that live in different places. Of
 * chooses by reward type between a field of the player's status and a row found by id, and wraps
 * it in a getter and a setter. The count is read anew each time, so a Stock sees changes made
 * after it was built.
 */
namespace Pelso.Server.Books;

/// <summary>How many a player has of a thing that is counted, and how many there may be. A count of 0 keeps its row.</summary>
public sealed class Stock(int most, Func<int> get, Action<int> set)
{
    public const int MostTickets = 9_999, MostStickers = 99_999, MostGashaPoints = 99_999;

    public int Num
    {
        get => get();
        // Checks no limit itself: Give first cuts the number to Room, and Pay first compares the
        // price with what is held.
        internal set => set(value);
    }

    public int Most => most;
    /// <summary>
    /// With 120 held and a limit of 99 this is 0, not -21, so Give sends the whole reward to the
    /// present box.
    /// </summary>
    public int Room => Math.Max(0, most - Num);

    /// <summary>None for what is owned and not counted. An unknown id is refused.</summary>
    public static Stock? Of(Visit visit, CCommonRewardType type, long id)
    {
        var status = visit.Player.Status;
        return type switch
        {
            CCommonRewardType.Coin => new(Ceilings.Coins, () => status.Coin, num => status.Coin = num),
            CCommonRewardType.DiamondFree => new(Ceilings.Diamonds, () => status.DiamondFree, num => status.DiamondFree = num),
            CCommonRewardType.DiamondPaid => new(Ceilings.Diamonds, () => status.DiamondPaid, num => status.DiamondPaid = num),
            CCommonRewardType.Item => Row<MItem, UItem>(m => m.MaxNum, new() { ItemId = id }, row => row.Num, (row, num) => row.Num = num),
            CCommonRewardType.DearnessItem =>
                Row<MDearnessItem, UDearnessItem>(m => m.MaxNum, new() { DearnessItemId = id }, row => row.Num, (row, num) => row.Num = num),
            CCommonRewardType.GashaTicket =>
                Row<MGashaTicket, UGashaTicket>(_ => MostTickets, new() { GashaTicketId = id }, row => row.Num, (row, num) => row.Num = num),
            CCommonRewardType.GashaTicketPaid =>
                Row<MGashaTicketPaid, UGashaTicketPaid>(_ => MostTickets, new() { GashaTicketPaidId = id }, row => row.Num, (row, num) => row.Num = num),
            CCommonRewardType.Sticker =>
                Row<MExchangeSticker, UExchangeSticker>(_ => MostStickers, new() { ExchangeStickerId = id }, row => row.Num, (row, num) => row.Num = num),
            CCommonRewardType.GashaPt =>
                Row<MGasha, UGasha>(_ => MostGashaPoints, new() { GashaId = id }, row => row.PossessionGashaPt, (row, num) => row.PossessionGashaPt = num),
            _ => null,
        };

        // Reading a missing row falls back to the blank one and stores nothing; the first write
        // adds it. The limit is taken from the master row at once.
        Stock Row<TMaster, TRow>(Func<TMaster, int> mostOf, TRow none, Func<TRow, int> read, Action<TRow, int> write)
            where TMaster : class where TRow : class =>
            new(mostOf(visit.Master<TMaster>(id)), () => read(visit.Rows<TRow>().Find(id) ?? none), num => write(visit.Rows<TRow>().FindOrAdd(none), num));
    }
}
