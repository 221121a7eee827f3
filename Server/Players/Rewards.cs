/*
 * Turns a reward, given as kind, id and number, into changes of the player's rows. Grant picks one
 * of four ways: Change raises a balance in the status row, Add raises the count of a row per id,
 * Own adds a row only where it is missing, and GrantCard sorts first copies from further ones.
 * Nothing is written to the file here; the tables notice the changes, and PlayerStore stores them
 * when its transaction ends.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Server.Frame;

namespace Pelso.Server.Players;

/// <summary>Everything a player can be given, by its kind.</summary>
static class Rewards
{
    /// <summary>
    /// For diamonds and coins optionId is not read, and for the kinds that go through Own num is
    /// not. The cast accepts undefined numbers too, so these reach the default case and throw;
    /// inside a store transaction that also takes back the rewards granted before.
    /// </summary>
    public static void Grant(Visit visit, int commonRewardType, long optionId, int num)
    {
        var rows = visit.Player.Rows;
        switch ((CCommonRewardType)commonRewardType)
        {
            case CCommonRewardType.DiamondFree: Change(visit.Player, status => status.DiamondFree += num); break;
            case CCommonRewardType.DiamondPaid: Change(visit.Player, status => status.DiamondPaid += num); break;
            case CCommonRewardType.Coin: Change(visit.Player, status => status.Coin += num); break;
            // The new row is built in any case, but Add uses it only if the player has none of
            // this id. Holding 3 and being granted 5 gives 8.
            case CCommonRewardType.Item: Add(rows.Of<UItem>(), optionId, num, new() { ItemId = optionId }, static (row, n) => row.Num += n); break;
            case CCommonRewardType.DearnessItem: Add(rows.Of<UDearnessItem>(), optionId, num, new() { DearnessItemId = optionId }, static (row, n) => row.Num += n); break;
            case CCommonRewardType.GashaTicket: Add(rows.Of<UGashaTicket>(), optionId, num, new() { GashaTicketId = optionId }, static (row, n) => row.Num += n); break;
            case CCommonRewardType.GashaTicketPaid: Add(rows.Of<UGashaTicketPaid>(), optionId, num, new() { GashaTicketPaidId = optionId }, static (row, n) => row.Num += n); break;
            case CCommonRewardType.Sticker: Add(rows.Of<UExchangeSticker>(), optionId, num, new() { ExchangeStickerId = optionId }, static (row, n) => row.Num += n); break;
            // IsNew is set only on a row that is really added; an honor already owned keeps its
            // flag as it is.
            case CCommonRewardType.Honor: Own(rows.Of<UHonor>(), optionId, new() { HonorId = optionId, IsNew = true }); break;
            case CCommonRewardType.Voice: Own(rows.Of<UVoice>(), optionId, new() { VoiceId = optionId }); break;
            case CCommonRewardType.BG: Own(rows.Of<UBgGroup>(), optionId, new() { BgGroupId = optionId }); break;
            case CCommonRewardType.BGM: Own(rows.Of<UBGM>(), optionId, new() { BGMId = optionId }); break;
            case CCommonRewardType.Album: Own(rows.Of<UAlbum>(), optionId, new() { AlbumId = optionId }); break;
            case CCommonRewardType.CostumeLive2D: Own(rows.Of<UCostumeLive2D>(), optionId, new() { CostumeLive2DId = optionId }); break;
            case CCommonRewardType.CostumeSD: Own(rows.Of<UCostumeSD>(), optionId, new() { CostumeSDId = optionId }); break;
            case CCommonRewardType.Card:
                // One by one, because the first copy may go elsewhere than the rest: 3 copies of a
                // card not yet owned make one UCard and two UTmpCard.
                for (var i = 0; i < num; i++) GrantCard(visit, optionId);
                break;
            default: throw new NotSupportedException($"a reward of kind {(CCommonRewardType)commonRewardType}");
        }
    }

    /// <summary>The first copy is a card; further ones wait for the synthesis.</summary>
    public static void GrantCard(Visit visit, long cardId)
    {
        // Waiting copies are told apart by No, one above the highest now waiting: with none,
        // DefaultIfEmpty supplies 0 and the copy gets 1; with 4 and 7 it gets 8. A CardId can
        // therefore wait several times.
        var (cards, waiting) = (visit.Player.Rows.Of<UCard>(), visit.Player.Rows.Of<UTmpCard>());
        if (cards.Find(cardId) == null) cards.Put(new UCard { CardId = cardId, CardLv = 1, InsDate = visit.Now });
        else waiting.Put(new UTmpCard { No = waiting.Select(static card => card.No).DefaultIfEmpty().Max() + 1, CardId = cardId });
    }

    static void Change(Player player, Action<UStatus> change)
    {
        change(player.Status);
        // Status returns the very row that was just changed, so this puts the same object back
        // under its key and marks it as touched.
        player.Rows.Of<UStatus>().Put(player.Status);
    }

    static void Add<TRow>(RowTable<TRow> table, long id, int num, TRow first, Action<TRow, int> add) where TRow : class
    {
        // A found row is changed in place; putting it again does no harm, while a first row enters
        // the table only by that Put.
        var row = table.Find(id) ?? first;
        add(row, num);
        table.Put(row);
    }

    /// <summary>
    /// A row already there is left untouched, so granting the same thing twice changes nothing.
    /// </summary>
    static void Own<TRow>(RowTable<TRow> table, long id, TRow row) where TRow : class
    {
        if (table.Find(id) == null) table.Put(row);
    }
}
