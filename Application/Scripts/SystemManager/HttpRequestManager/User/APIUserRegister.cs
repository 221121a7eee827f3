using Api.App.Classes.User;
using Api.Serialization;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIUserRegister
{
    const string APIURL = "/api/user/register";

    public sealed record Result(bool IsSucceeded);

    /// <summary>A refusal of the names has been shown to the player when this comes back.</summary>
    public static async Task<Result> Request(string userName, string playerName, int firstPersonType, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var request = new RegisterRequest { UserName = userName, PlayerName = playerName, FirstPersonType = firstPersonType };
        var answer = await HttpRequestManager.Request(APIURL, RecordSerializer.Serialize(request), cancellationToken);
        if (answer.Error is { } error)
        {
            await DialogManager.OpenHttpRequestErrorDialog(new PelsoHttpRequestException(APIURL, error.StatusCode, error.ErrorCode), cancellationToken);
            return new(false);
        }
        ApiCall.Read<RegisterResponse>(answer);
        return new(true);
    }
}
