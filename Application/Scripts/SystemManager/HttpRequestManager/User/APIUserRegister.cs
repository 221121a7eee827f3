/*
 * Registers a new player and reduces the outcome to a yes or no; an error is shown in a dialog
 * here, so callers need only stop or go on.
 */
using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIUserRegister
{
    public sealed record Result(bool IsSucceeded);

    /// <summary>A refusal of the names has been shown to the player when this comes back.</summary>
    public static async Task<Result> Request(string userName, string playerName, int firstPersonType, CancellationToken cancellationToken)
    {
        var request = new RegisterRequest { UserName = userName, PlayerName = playerName, FirstPersonType = firstPersonType };
        // TrySend hands the error back as a value, which lets the refusal be handled without a
        // catch.
        if ((await UserApi.Register.TrySend(request, cancellationToken)).Error is { } error)
        {
            // Awaited, so false is not returned until the dialog call has completed. The exception
            // is only built to carry the path and codes to the dialog; it is not thrown.
            await DialogManager.OpenHttpRequestErrorDialog(new PelsoHttpRequestException(UserApi.Register.Path, error.StatusCode, error.ErrorCode),
                cancellationToken);
            return new(false);
        }
        return new(true);
    }
}
