/*
 * Links players to sign-in accounts and moves a linked player to another installation in two
 * calls. Confirm redeems the auth code, finds the player through the account note and keeps the
 * pair in _confirmed under the asking installation; Execute spends that entry and moves the
 * player. Link and LinkageCancel both go through Bind, which also drops pending confirmations of
 * the player. The debug route moves a player by open id with no confirmation, in development
 * alone.
 */
using Api.App.Classes.Transfer;
using Api.App.Classes.User;

namespace Pelso.Server.Areas;

/// <summary>Binds a player to an account, and moves the player to the installation that has signed in to the same one.</summary>
sealed class TransferArea : IArea
{
    public const string Account = "account", OpenId = "open id";

    /// <summary>Which player an installation may take over: it has signed in and seen whom it gets.</summary>
    readonly Dictionary<string, (long Player, string Account)> _confirmed = [];

    public void Add(Routes routes) => routes
        .Add(UserApi.CheckLinkage, static visit => new() { IsLinkage = !string.IsNullOrEmpty(visit.Player.Note(Account)) })
        .Add(UserApi.Linkage, Link)
        .Add(UserApi.LinkageCancel, visit =>
        {
            // The empty note is what CheckLinkage reads as not linked.
            Bind(visit.Player, "");
            return new();
        })
        .Add(TransferApi.Confirm, Confirm)
        .Add(TransferApi.Execute, Execute)
        .Add(TransferApi.DebugExecute, static (visit, request) =>
        {
            if (!visit.Server.Options.IsDevelopment || !GameServer.IsId(visit.Installation)) throw Refusal.Unknown("path but for developers");
            visit.Server.Players.Move(visit.Server.Players.FindByNote(OpenId, $"{request.OpenId}") ?? throw Refusal.Unknown("player"), visit.Installation);
            return new();
        });

    LinkageResponse Link(Visit visit, LinkageRequest request)
    {
        var account = visit.Server.SignIns.Redeem(request.AuthCode);
        // A player who links the same account again passes; a different player who holds it stops
        // the link before anything is written.
        if (visit.Server.Players.FindByNote(Account, account) is { } other && other != visit.Player)
            throw new Refusal(432, 32, "the account is bound to another player");
        Bind(visit.Player, account);
        visit.Report(Deed.Linkage);
        return new();
    }

    void Bind(Player player, string account)
    {
        player.SetNote(Account, account);
        // These confirmations rest on the old link, so they must be made again. Dictionary permits
        // Remove during its own enumeration.
        foreach (var (installation, confirmed) in _confirmed)
            if (confirmed.Player == player.Id) _confirmed.Remove(installation);
    }

    ConfirmResponse Confirm(Visit visit, ConfirmRequest request)
    {
        if (!GameServer.IsId(visit.Installation)) throw Refusal.Unreadable("no installation asks");
        var account = visit.Server.SignIns.Redeem(request.AuthCode);
        var player = visit.Server.Players.FindByNote(Account, account) ?? throw new Refusal(432, 8, "no player is bound to the account");
        _confirmed[visit.Installation] = (player.Id, account);
        return new() { OpenId = player.User.OpenId, UserName = player.User.UserName };
    }

    ExecuteResponse Execute(Visit visit)
    {
        // Remove runs first, so a confirmation is spent even if the account no longer leads to a
        // player.
        if (!_confirmed.Remove(visit.Installation, out var confirmed) || visit.Server.Players.FindByNote(Account, confirmed.Account) is not { } player)
            throw Refusal.Unreadable("nothing has been confirmed");
        visit.Server.Players.Move(player, visit.Installation);
        return new();
    }
}
