using Api.App.Classes.User;
using MemoryPack;

namespace Pelso.Server.Areas;

/// <summary>How a player begins, and what the player is asked to agree to.</summary>
sealed class UserArea : IArea
{
    /// <summary>Players are asked for a review until they have been asked so often, or have followed.</summary>
    const int LastStoreLead = 3;

    public void Add(Routes routes) => routes
        .Add(UserApi.Register, Register)
        .Add(UserApi.ConsentTerm, static visit =>
        {
            visit.Player.TermsVersion = visit.Server.Admission.TermsVersion;
            return new();
        })
        .Add(UserApi.StoreLead, static visit =>
        {
            var user = visit.Player.User;
            (user.StoreLeadViewFlags, user.StoreLeadFlags) = (0, user.StoreLeadFlags + 1);
            return new();
        })
        .Add(UserApi.StoreTransition, static visit =>
        {
            visit.Player.User.StoreLeadFlags = LastStoreLead;
            return new();
        });

    /// <summary>Makes the visit's player.</summary>
    public static void Create(Visit visit, string? userName, string? playerName, int firstPersonType)
    {
        // Players change their rows in place, so each begins with copies.
        var start = MemoryPackSerializer.Deserialize<BasicUser>(MemoryPackSerializer.Serialize(visit.World.Start))!;
        var player = visit.Server.Players.Create(visit.Installation);
        player.Rows.Put(start);
        player.TermsVersion = visit.Server.Admission.TermsVersion;
        var user = player.User;
        (user.UserId, user.OpenId, user.InsDate, player.Status.RPRecoveryDate) = (player.Id, OpenIdOf(player.Id), visit.Now, visit.Now);
        player.SetNote(TransferArea.OpenId, $"{user.OpenId}");
        foreach (var card in visit.Rows<UCard>()) card.InsDate = visit.Now;
        Name(user, userName, playerName, firstPersonType);
        Stories.UnlockReached(visit);
        visit.Server.Routes.NewPlayer?.Invoke(visit);
        visit.HasProgressed = true;
    }

    /// <summary>Refuses names that cannot be shown.</summary>
    public static void Name(UUser user, string? userName, string? playerName, int firstPersonType)
    {
        (user.UserName, user.PlayerName, user.FirstPersonType) = (userName?.Trim() ?? "", playerName?.Trim() ?? "", firstPersonType);
        if (!PlayerTexts.IsName(user.UserName) || !PlayerTexts.IsName(user.PlayerName) || !Enum.IsDefined((CFirstPersonType)firstPersonType))
            throw new Refusal(432, 2, "the names are refused");
    }

    /// <summary>What other players type to find this one: twelve digits that do not tell who came first.</summary>
    static long OpenIdOf(long id) => 100_000_000_000 + id * 282_429_536_483 % 800_000_000_000;

    static RegisterResponse Register(Visit visit, RegisterRequest request)
    {
        if (!GameServer.IsId(visit.Installation) || visit.FindPlayer() != null) throw new Refusal(432, 2, "the installation is refused");
        Create(visit, request.UserName, request.PlayerName, request.FirstPersonType);
        return new();
    }
}
