/*
 * Takes requests for draws, checks that the gacha is open to that route, collects the price and
 * lets a Machine draw the cards. Diamonds, daily draws, tickets and free draws each have their own
 * method, but all of them pass through Open and end in ForDiamonds or Spend, where payment comes
 * just before the draw. The tutorial works in two steps instead: HoldFirstTen stores ten picked
 * cards in a temporary row, and KeepFirstTen gives them later. The tutorial's progress guards the
 * first step, and the temporary row guards the second.
 */
using Api.App.Classes.Gasha;
using Api.App.Classes.Tutorial;
using Pelso.ServerData;
using Pelso.Server.Draws;
using static Pelso.Definitions.CGashaConsumeType;

namespace Pelso.Server.Areas;

/// <summary>The draws: they differ only in the machines that take them and in what pays.</summary>
sealed class GashaArea : IArea
{
    /// <summary>
    /// The categories each group of routes accepts. Start dash routes also take event gachas, but
    /// event routes take no start dash ones.
    /// </summary>
    static readonly CGashaCategory[] Standard = [CGashaCategory.Standard], Event = [CGashaCategory.Event],
        StartDash = [CGashaCategory.Event, CGashaCategory.StartDash], Free = [CGashaCategory.FreeSingle, CGashaCategory.FreeTenShot];

    public void Add(Routes routes)
    {
        // Turn compares the start dates before and after the turn, so a gacha that has left the
        // masters loses its row as well.
        routes.NewTurn += Turn;
        routes
            .Add(GashaApi.StandardSingle, static (visit, asked) => new() { CardList = ForDiamonds(visit, Standard, asked.GashaId, DiamondSingle) })
            .Add(GashaApi.StandardTenShot, static (visit, asked) => new() { CardList = ForDiamonds(visit, Standard, asked.GashaId, DiamondTenShot) })
            .Add(GashaApi.StandardDailyPaid, static (visit, asked) => new() { CardList = Daily(visit, Standard, asked.GashaId) })
            .Add(GashaApi.StandardTicket, static (visit, asked) => new() { CardList = ForTicket(visit, Standard, asked.GashaTicketId) })
            .Add(GashaApi.StandardTicketPaid, static (visit, asked) => new() { CardList = ForPaidTicket(visit, Standard, asked.GashaTicketPaidId) })
            .Add(GashaApi.EventSingle, static (visit, asked) => new() { CardList = ForDiamonds(visit, Event, asked.GashaId, DiamondSingle) })
            .Add(GashaApi.EventTenShot, static (visit, asked) => new() { CardList = ForDiamonds(visit, Event, asked.GashaId, DiamondTenShot) })
            .Add(GashaApi.EventDailyPaid, static (visit, asked) => new() { CardList = Daily(visit, Event, asked.GashaId) })
            .Add(GashaApi.EventTicket, static (visit, asked) => new() { CardList = ForTicket(visit, Event, asked.GashaTicketId) })
            .Add(GashaApi.EventTicketPaid, static (visit, asked) => new() { CardList = ForPaidTicket(visit, Event, asked.GashaTicketPaidId) })
            .Add(GashaApi.StartDashTenShotPaid, static (visit, asked) => new() { CardList = ForDiamonds(visit, StartDash, asked.GashaId, DiamondPaidTenChain) })
            .Add(GashaApi.StartDashTicket, static (visit, asked) => new() { CardList = ForTicket(visit, StartDash, asked.GashaTicketId) })
            .Add(GashaApi.FreeTicket, static (visit, asked) => new() { CardList = ForFree(visit, asked.GashaTicketId) })
            .Add(GashaApi.History, static visit => new() { UGashaLog = [.. visit.Rows<UGashaLog>().OrderByDescending(static row => row.InsDate)] })
            .Add(GashaApi.Tutorial, static (visit, asked) => new() { CardList = HoldFirstTen(visit, asked.GashaId) })
            .Add(TutorialApi.FixGasha, static (visit, _) =>
            {
                KeepFirstTen(visit);
                return new();
            });
    }

    /// <summary>
    /// Gives a machine only for a gacha of an accepted category within its term. Other callers rely
    /// on this check to come before any payment.
    /// </summary>
    static Machine Open(Visit visit, CGashaCategory[] kinds, long gashaId) =>
        visit.Master<MGasha>(gashaId) is var gasha && kinds.Contains((CGashaCategory)gasha.GashaCategory) && visit.IsWithin(gasha.StartDate, gasha.EndDate)
            ? new(visit, gasha)
            : throw Machine.Refused($"gacha {gashaId} is not open to this draw");

    static CommonRewardList ForDiamonds(Visit visit, CGashaCategory[] kinds, long gashaId, CGashaConsumeType type)
    {
        var machine = Open(visit, kinds, gashaId);
        // The price depends on both the gacha and the way of paying. A missing row means that this
        // gacha does not offer this kind of draw, which is how a paid-only or single-only gacha is
        // kept to its terms.
        var price = visit.Masters<MGashaConsume>().Find(row => row.GashaId == gashaId && row.ConsumeType == (int)type)?.ConsumeNum
            ?? throw Machine.Refused($"gacha {gashaId} has no price for {type}");
        // Only the ordinary single and ten-shot draws take Reward.Diamonds. The daily draw and the
        // ten chain must be paid with paid diamonds.
        visit.Pay(type is DiamondSingle or DiamondTenShot ? Reward.Diamonds(price) : Reward.PaidDiamonds(price), Machine.Refused("too few diamonds"));
        // The daily paid draw falls under the single card here, as only the two types named give
        // ten.
        return machine.Draw(type is DiamondTenShot or DiamondPaidTenChain ? Machine.Ten : 1, type);
    }

    /// <summary>
    /// Allows one paid draw a day for each gacha. The row stored here is the only mark of it, and
    /// DailyResets clears the table, which opens the draw again.
    /// </summary>
    static CommonRewardList Daily(Visit visit, CGashaCategory[] kinds, long gashaId)
    {
        var taken = visit.Rows<UGashaDiamondPaidDailyLimited>();
        if (taken.Has(gashaId)) throw Machine.Refused("today's draw is taken");
        // The default time is midnight, so the row holds the day alone.
        taken.Put(new UGashaDiamondPaidDailyLimited { GashaId = gashaId, Ymd = visit.Today.ToDateTime(default) });
        return ForDiamonds(visit, kinds, gashaId, DiamondPaidDailyLimited);
    }

    /// <summary>
    /// The ticket names its own gacha, so the player sends no gacha id. Open runs while the
    /// arguments are built, which means that a closed gacha is refused before Spend takes the
    /// ticket.
    /// </summary>
    static CommonRewardList ForTicket(Visit visit, CGashaCategory[] kinds, long ticketId)
    {
        var ticket = visit.Master<MGashaTicket>(ticketId);
        return Spend(visit, Open(visit, kinds, ticket.GashaId), new(CCommonRewardType.GashaTicket, ticketId, 1), ticket.LotteryType);
    }

    /// <summary>
    /// Differs from ForTicket only in the master table and in the kind of reward that is paid.
    /// </summary>
    static CommonRewardList ForPaidTicket(Visit visit, CGashaCategory[] kinds, long ticketId)
    {
        var ticket = visit.Master<MGashaTicketPaid>(ticketId);
        return Spend(visit, Open(visit, kinds, ticket.GashaId), new(CCommonRewardType.GashaTicketPaid, ticketId, 1), ticket.LotteryType);
    }

    static CommonRewardList ForFree(Visit visit, long ticketId)
    {
        var gashaId = visit.Master<MGashaTicket>(ticketId).GashaId;
        // The old count is compared and the raised one is kept. With a limit of 1, the first draw
        // compares 0 and passes, leaving 1, and the second compares 1 and is refused. A gacha
        // without a free row is refused as well.
        if (visit.Masters<MGashaFree>().Find(row => row.GashaId == gashaId) is not { } free
            || visit.Rows<UGashaFree>().FindOrAdd(new() { GashaFreeId = free.GashaFreeId }).Count++ >= free.TotalLimitCount)
            throw Machine.Refused($"gacha {gashaId} has no free draw left");
        // The limit comes on top of the ticket, which is still spent here.
        return ForTicket(visit, Free, ticketId);
    }

    static CommonRewardList Spend(Visit visit, Machine machine, Reward ticket, int lotteryType)
    {
        visit.Pay(ticket, Machine.Refused("no ticket"));
        // The ticket's lottery type alone decides the number of cards, and anything but TenShot
        // draws one. Paid tickets are also drawn under the two free types, as no diamonds change
        // hands.
        return lotteryType == (int)CGashaLotteryType.TenShot ? machine.Draw(Machine.Ten, FreeTenShot) : machine.Draw(1, FreeSingle);
    }

    /// <summary>For a player who has skipped the tutorial's draw.</summary>
    public static void DrawFirstTen(Visit visit)
    {
        // HoldFirstTen refuses any other stage of the tutorial, so the progress must be moved
        // first. The steps then run as they would for a player who draws: hold, keep, synthesise.
        TutorialArea.Advance(visit, CMainTutorialProgress.GashaTop);
        HoldFirstTen(visit, visit.Masters<MGasha>().First(static gasha => gasha.GashaCategory == (int)CGashaCategory.Tutorial).GashaId);
        KeepFirstTen(visit);
        CardCopies.Synthesise(visit);
    }

    /// <summary>
    /// Accepts GashaIngame as well as GashaTop, so the player may draw again after seeing the
    /// cards. Each new draw takes the place of the held one, and no card is given yet.
    /// </summary>
    static CommonRewardList HoldFirstTen(Visit visit, long gashaId)
    {
        if ((CMainTutorialProgress)visit.Player.User.MainTutorialProgress is not (CMainTutorialProgress.GashaTop or CMainTutorialProgress.GashaIngame))
            throw Refusal.NotNow("the tutorial is not at its draw");
        // The ten fields below are filled by position, so the pick must hold at least ten cards.
        var cards = Open(visit, [CGashaCategory.Tutorial], gashaId).PickFirstTen();
        visit.Rows<UTmpTutorialGashaResult>().Put(new UTmpTutorialGashaResult
        {
            CardId1 = cards[0], CardId2 = cards[1], CardId3 = cards[2], CardId4 = cards[3], CardId5 = cards[4],
            CardId6 = cards[5], CardId7 = cards[6], CardId8 = cards[7], CardId9 = cards[8], CardId10 = cards[9],
        });
        TutorialArea.Advance(visit, CMainTutorialProgress.GashaIngame);
        return Machine.Listed(cards);
    }

    static void KeepFirstTen(Visit visit)
    {
        // One test covers both cases with nothing to keep: no row at all, and a row emptied after
        // an earlier keep, whose CardId1 is 0.
        if (visit.Rows<UTmpTutorialGashaResult>().FirstOrDefault() is not { CardId1: > 0 } held) throw Refusal.NotNow("no draw waits");
        // The machine is made without Open, so a draw held while the gacha ran can still be kept
        // after its term.
        new Machine(visit, visit.Masters<MGasha>().First(static gasha => gasha.GashaCategory == (int)CGashaCategory.Tutorial)).Give(
            [held.CardId1, held.CardId2, held.CardId3, held.CardId4, held.CardId5, held.CardId6, held.CardId7, held.CardId8, held.CardId9, held.CardId10],
            FreeTenShot);
        // The emptied row makes a second request fail the test above, so the ten cards are given
        // once.
        visit.Rows<UTmpTutorialGashaResult>().Put(new UTmpTutorialGashaResult());
        TutorialArea.Advance(visit, CMainTutorialProgress.ResearchDeck);
    }

    /// <summary>A gacha that comes round again starts with no gauge, points or bonus steps.</summary>
    static void Turn(Visit visit, GameWorld before) => visit.Rows<UGasha>().RemoveForNewTurn(row =>
        before.Basic.MGasha!.Find(old => old.GashaId == row.GashaId)?.StartDate != visit.FindMaster<MGasha>(row.GashaId)?.StartDate);
}
