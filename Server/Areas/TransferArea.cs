using Api.App.Classes.Transfer;
using Pelso.Server.Frame;

namespace Pelso.Server.Areas;

/// <summary>Moves a player to the installation that has signed in to the same account.</summary>
static class TransferArea
{
    public const string Account = "account";

    public static void Add(Endpoints endpoints) => endpoints
        .Add<ConfirmRequest, ConfirmResponse>("/api/transfer/confirm", static (visit, request) =>
        {
            var account = visit.Server.SignIns.Redeem(request.AuthCode);
            var player = visit.Server.Players.FindByNote(Account, account) ?? throw new Refusal(432, 8, "no player is bound to the account");
            visit.Server.Confirmed[visit.Installation] = player.Id;
            return new() { OpenId = player.User.OpenId, UserName = player.User.UserName };
        })
        .Add("/api/transfer/execute", static visit =>
        {
            if (!visit.Server.Confirmed.Remove(visit.Installation, out var id) || visit.Server.Players.Find(id) is not { } player)
                throw new Refusal(400, 1, "nothing has been confirmed");
            visit.Server.Players.Move(player, visit.Installation);
            return new ExecuteResponse();
        });
}
