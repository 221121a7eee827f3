using Api.App.Classes.Gasha;
using static Pelso.SystemManager.AdjustManager;
using static Pelso.SystemManager.HttpRequest.Gasha.APIGasha;

namespace Pelso.SystemManager.HttpRequest.Gasha;

public static class APIGashaStandardSingle
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.StandardSingle, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardTenShot
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.StandardTenShot, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardDailyPaid
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.StandardDailyPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStandardTicket
{
    public static Task<Result> Request(long gashaTicketId, CancellationToken token) =>
        Draw(GashaApi.StandardTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaStandardTicketPaid
{
    public static Task<Result> Request(long gashaTicketPaidId, CancellationToken token) =>
        Draw(GashaApi.StandardTicketPaid, new() { GashaTicketPaidId = gashaTicketPaidId }, () => SendGashaTicketPaidPlay(gashaTicketPaidId), token);
}

public static class APIGashaEventSingle
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.EventSingle, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventTenShot
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.EventTenShot, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventDailyPaid
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.EventDailyPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaEventTicket
{
    public static Task<Result> Request(long gashaTicketId, CancellationToken token) =>
        Draw(GashaApi.EventTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaEventTicketPaid
{
    public static Task<Result> Request(long gashaTicketPaidId, CancellationToken token) =>
        Draw(GashaApi.EventTicketPaid, new() { GashaTicketPaidId = gashaTicketPaidId }, () => SendGashaTicketPaidPlay(gashaTicketPaidId), token);
}

public static class APIGashaFreeTicket
{
    public static Task<Result> Request(long gashaTicketId, CancellationToken token) =>
        Draw(GashaApi.FreeTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}

public static class APIGashaStartDashTenShotPaid
{
    public static Task<Result> Request(long gashaId, CancellationToken token) =>
        Draw(GashaApi.StartDashTenShotPaid, new() { GashaId = gashaId }, () => SendGashaPlay(gashaId), token);
}

public static class APIGashaStartDashTicket
{
    public static Task<Result> Request(long gashaTicketId, CancellationToken token) =>
        Draw(GashaApi.StartDashTicket, new() { GashaTicketId = gashaTicketId }, () => SendGashaTicketPlay(gashaTicketId), token);
}
