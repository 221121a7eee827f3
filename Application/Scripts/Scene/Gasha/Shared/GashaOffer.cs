/*
 * Decides how a draw is paid for and carries it out. Callers give the gacha, the size and the
 * tickets that might pay; the properties work out from these which ticket is held, the price and
 * the cost. Draw asks the player with Question, sends the draw through Request and moves on to the
 * cards. Request, RollType and Call all judge by the same held tickets, so the question, the
 * server call and the next scene agree. Repeating rebuilds an offer from a past draw, and
 * CanBeRepeated tells whether it may go on.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Gasha;
using static Pelso.Scene.Gasha.GashaIngame.GashaRollType;

namespace Pelso.Scene.Gasha;

/// <summary>One way to draw. A held ticket pays first, then a held paid ticket, then diamonds.</summary>
public sealed record GashaOffer(GashaModel Gasha, bool IsTenShot, bool IsDaily = false)
{
    /// <summary>
    /// Only a candidate, which may be used up; HeldTicket and HeldPaidTicket tell whether it can
    /// pay.
    /// </summary>
    public GashaTicketModel? Ticket { get; init; }
    public GashaTicketPaidModel? PaidTicket { get; init; }

    public GashaTicketModel? HeldTicket => Ticket is { HasItem: true } ? Ticket : null;
    /// <summary>A free gacha takes none.</summary>
    public GashaTicketPaidModel? HeldPaidTicket => HeldTicket == null && !Gasha.IsFree() && PaidTicket is { HasItem: true } ? PaidTicket : null;
    /// <summary>
    /// Counts only the kind that pays next: 2 plain and 5 paid tickets give 2, and the 5 count once
    /// the plain ones are gone.
    /// </summary>
    public int TicketsHeld => HeldTicket?.Num ?? HeldPaidTicket?.Num ?? 0;
    public bool CanBePaid => TicketsHeld > 0 || Price != null;
    /// <summary>A free gacha keeps its button without a ticket, to say so.</summary>
    public bool IsOffered => CanBePaid || Gasha.IsFree() && Ticket != null;

    /// <summary>
    /// Null means that diamonds can't pay: for a start dash, for a free gacha, and where the gacha
    /// lists no price for this way of drawing.
    /// </summary>
    public int? Price => Gasha.IsStartDash() || Gasha.IsFree() ? null : Gasha.ConsumeTypeInfoList.Find(price => price.ConsumeType == ConsumeType)?.ConsumeNum;

    /// <summary>
    /// One ticket covers the whole draw, also a draw of ten.
    /// </summary>
    public int Cost => TicketsHeld > 0 ? 1 : Price ?? 1;
    public string CostIconPath =>
        HeldTicket?.GetGashaItemIconPath() ?? HeldPaidTicket?.GetGashaItemIconPath() ?? PelsoPathGetter.GetDiamondGashaIconPath();

    /// <summary>
    /// The daily draw is tested first and so wins over the size.
    /// </summary>
    CGashaConsumeType ConsumeType =>
        IsDaily ? CGashaConsumeType.DiamondPaidDailyLimited : IsTenShot ? CGashaConsumeType.DiamondTenShot : CGashaConsumeType.DiamondSingle;

    /// <summary>The draw that led to a result, paid as it was.</summary>
    public static GashaOffer Repeating(GashaIngameScene.SceneArgs args) => new(DomainModelManager.GetGashaModel(args.GashaId)!,
        args.RollType is TenShotRoll or TicketTenShotRoll or FreeTenShotRoll or EventTenShotRoll or EventTicketTenShotRoll, args.RollType == PaidRoll)
    {
        Ticket = DomainModelManager.GetGashaTicketModel(args.GashaTicketId),
        PaidTicket = DomainModelManager.GetGashaTicketPaidModel(args.GashaTicketPaidId),
    };

    /// <summary>The last plain ticket ends the row of draws, or the last paid one if copies had to be merged. Otherwise diamonds go on.</summary>
    public bool CanBeRepeated(bool hasMerged) =>
        !IsDaily && !Gasha.IsUsedUp() && (HeldTicket != null || ((hasMerged ? PaidTicket?.HasItem : Ticket?.HasItem) ?? CanBePaid));

    /// <summary>Asks, and on a yes draws and moves to the cards.</summary>
    public async Task Draw(CancellationToken token)
    {
        // Reached when a free gacha keeps its button without a ticket. It also guards Question,
        // which needs a price if no ticket is held.
        if (!CanBePaid)
        {
            await NormalDialog.Tell(3, 210, BotButton.Close, token);
            return;
        }
        var answer = await PurchaseConfirmDialog.Open(Question(), token);
        // Going to the shop ends this draw; the player has to start it again afterwards.
        if (answer.IsDiaBuy) ShopManager.Display();
        if (answer.IsDiaBuy || answer.IsCancel) return;
        using var hold = ScreenTapManager.HoldTap();
        GashaIngameScene.ToNextScene(await Request(token));
    }

    /// <summary>
    /// Call it only if CanBePaid, as Price is read without a check. The first argument says whether
    /// diamonds fall short: a total of 250 against a price of 300 gives true. The daily draw
    /// compares paid diamonds alone. With a ticket it is false and the price is 1.
    /// </summary>
    public PurchaseConfirmDialog.DialogArgs Question()
    {
        var (status, count) = (DomainModelManager.GetUserStatusModel(), IsTenShot ? 10 : 1);
        return TicketsHeld > 0
            ? new(false, true, 1, Gasha.GashaName, count, false) { GashaId = Gasha.GashaId, TicketModel = HeldTicket, PaidTicketModel = HeldPaidTicket }
            : new((IsDaily ? status.DiamondPaid : status.DiamondTotal) < Price, false, Price!.Value, Gasha.GashaName, count, IsDaily)
            {
                GashaId = Gasha.GashaId,
            };
    }

    public async Task<GashaIngameScene.SceneArgs> Request(CancellationToken token)
    {
        // Roll type, ticket ids and points are read before the call to the server, so they
        // describe the state from which the draw was paid. An id of 0 stands for no ticket.
        var args = new GashaIngameScene.SceneArgs
        {
            RollType = RollType, GashaId = Gasha.GashaId, GashaTicketId = HeldTicket?.ID ?? 0, GashaTicketPaidId = HeldPaidTicket?.ID ?? 0,
            GashaPoint = Gasha.PossessionGashaPt, IsStartDash = Gasha.IsStartDash(),
        };
        var result = await Call(token);
        (args.Datas, args.IsNeedSynthesis) = (GashaRollData.Of(Gasha, result.ResultCardInfoList), result.IsNeedSynthesis);
        return args;
    }

    /// <summary>
    /// The first arm that fits wins, so daily and free come before the pairs of event and ticket.
    /// An event draw of ten with a ticket gives EventTicketTenShotRoll, whether that ticket is
    /// plain or paid.
    /// </summary>
    GashaRollType RollType => (Gasha.IsEvent(), TicketsHeld > 0) switch
    {
        _ when IsDaily => PaidRoll,
        _ when Gasha.IsFree() => IsTenShot ? FreeTenShotRoll : FreeSingleRoll,
        (false, false) => IsTenShot ? TenShotRoll : SingleRoll,
        (false, true) => IsTenShot ? TicketTenShotRoll : TicketSingleRoll,
        (true, false) => IsTenShot ? EventTenShotRoll : EventSingleRoll,
        (true, true) => IsTenShot ? EventTicketTenShotRoll : EventTicketSingleRoll,
    };

    Task<APIGasha.Result> Call(CancellationToken token)
    {
        // The id is that of the paying ticket, or the gacha's if none is held. The branches below
        // test in the same order, so each request gets the kind of id that belongs to it.
        var (id, isEvent) = (HeldTicket?.ID ?? HeldPaidTicket?.ID ?? Gasha.GashaId, Gasha.IsEvent());
        // Comes before the ticket test because a free gacha is paid with a plain ticket too but
        // has a request of its own.
        if (Gasha.IsFree()) return APIGashaFreeTicket.Request(id, token);
        if (HeldTicket != null) return isEvent ? APIGashaEventTicket.Request(id, token) : APIGashaStandardTicket.Request(id, token);
        if (HeldPaidTicket != null) return isEvent ? APIGashaEventTicketPaid.Request(id, token) : APIGashaStandardTicketPaid.Request(id, token);
        if (IsDaily) return isEvent ? APIGashaEventDailyPaid.Request(id, token) : APIGashaStandardDailyPaid.Request(id, token);
        if (IsTenShot) return isEvent ? APIGashaEventTenShot.Request(id, token) : APIGashaStandardTenShot.Request(id, token);
        return isEvent ? APIGashaEventSingle.Request(id, token) : APIGashaStandardSingle.Request(id, token);
    }
}
