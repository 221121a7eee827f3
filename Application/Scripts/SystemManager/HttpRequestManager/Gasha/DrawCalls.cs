/*
 * Gives each kind of draw its own entry point. Each Request only picks an endpoint, fills in the
 * one id it needs and chooses the play report; APIGasha.Draw does the rest, from pausing notices
 * to storing the answer and downloading card resources. A new kind of draw needs the same three
 * choices, and the id in the report must be the one that was sent.
 */
using Api.App.Classes.Gasha;
using static Pelso.SystemManager.AdjustManager;

namespace Pelso.SystemManager.HttpRequest.Gasha;

public static class APIGashaStandardSingle
{
    /// <summary>
    /// The report is handed over as a delegate because Draw runs it only after the answer has
    /// arrived and been read, so a request that throws reports nothing.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StandardSingle, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardTenShot
{
    /// <summary>
    /// Differs from the single draw only in its endpoint; the report does not tell how many cards
    /// were drawn.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StandardTenShot, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardDailyPaid
{
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StandardDailyPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardTicket
{
    /// <summary>
    /// Takes the id of a ticket, not of a gasha. Both are longs, so the compiler does not catch a
    /// mix-up.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaTicketId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StandardTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaStandardTicketPaid
{
    /// <summary>
    /// Paid tickets have their own request field and their own report, so their ids must not go
    /// through SendGashaTicketPlay.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaTicketPaidId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StandardTicketPaid, new() { GashaTicketPaidId = gashaTicketPaidId }, () => SendGashaTicketPaidPlay(gashaTicketPaidId), token);
}

public static class APIGashaEventSingle
{
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.EventSingle, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventTenShot
{
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.EventTenShot, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventDailyPaid
{
    /// <summary>
    /// Paid, yet identified by a gasha id and reported as an ordinary play; only the paid ticket
    /// draws use the paid report.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.EventDailyPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventTicket
{
    public static Task<APIGasha.Result> Request(long gashaTicketId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.EventTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaEventTicketPaid
{
    public static Task<APIGasha.Result> Request(long gashaTicketPaidId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.EventTicketPaid, new() { GashaTicketPaidId = gashaTicketPaidId }, () => SendGashaTicketPaidPlay(gashaTicketPaidId), token);
}

public static class APIGashaFreeTicket
{
    /// <summary>
    /// A free ticket is sent and reported like any other unpaid ticket.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaTicketId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.FreeTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaStartDashTenShotPaid
{
    /// <summary>
    /// Follows the gasha id pattern, while the start dash ticket below follows the ticket one.
    /// </summary>
    public static Task<APIGasha.Result> Request(long gashaId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StartDashTenShotPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStartDashTicket
{
    public static Task<APIGasha.Result> Request(long gashaTicketId, CancellationToken token) =>
        APIGasha.Draw(GashaApi.StartDashTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}
