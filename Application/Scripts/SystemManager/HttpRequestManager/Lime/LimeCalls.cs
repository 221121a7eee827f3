/*
 * Sends one id per call, for a message read or an answer chosen, and returns a plain Task that
 * carries no data.
 */
using Api.App.Classes.Lime;

namespace Pelso.SystemManager.HttpRequest.VIPRoom;

public static class APILimeRead
{
    public static Task Requesth(long limeMessageId, CancellationToken token) => LimeApi.Read.Call(new() { LimeMessageId = limeMessageId }, token);
}

public static class APILimeAnswer
{
    public static Task Requesth(long limeAnswerId, CancellationToken token) => LimeApi.Answer.Call(new() { LimeAnswerId = limeAnswerId }, token);
}
