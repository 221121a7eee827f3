using System.Globalization;
using Api.App.Classes.PartsResponse;
using Api.App.Classes.User;
using MemoryPack;
using Pelso.Server.Frame;
using Pelso.Server.Players;

namespace Pelso.Server.Areas;

static class UserArea
{
    public const string ConsentTermPath = "/api/user/consentterm";

    const int LongestName = 12, LongestInstallation = 64;

    /// <summary>Players are asked for a review until they have been asked so often, or have followed.</summary>
    const int LastStoreLead = 3;

    const string LastLogin = "last login";

    /// <summary>The hour at which a day of the game begins.</summary>
    static readonly TimeSpan DayStart = TimeSpan.FromHours(4);

    public static void Add(Endpoints endpoints) => endpoints
        .Add<RegisterRequest, RegisterResponse>("/api/user/register", Register)
        .Add("/api/user/login", Login)
        .Add(ConsentTermPath, static visit =>
        {
            visit.Player.TermsVersion = visit.Server.Admission.TermsVersion;
            return new ConsentTermResponse();
        })
        .Add("/api/user/storelead", static visit => new StoreLeadResponse { UUser = Change(visit, static user => (user.StoreLeadViewFlags, user.StoreLeadFlags) = (0, user.StoreLeadFlags + 1)) })
        .Add("/api/user/storetransition", static visit => new StoreTransitionResponse { UUser = Change(visit, static user => user.StoreLeadFlags = LastStoreLead) })
        .Add("/api/user/checklinkage", static visit => new CheckLinkageResponse { IsLinkage = !string.IsNullOrEmpty(visit.Player.Note(TransferArea.Account)) })
        .Add<LinkageRequest, LinkageResponse>("/api/user/linkage", Link)
        .Add("/api/user/linkagecancel", static visit =>
        {
            visit.Player.SetNote(TransferArea.Account, "");
            return new LinkageCancelResponse();
        });

    public static Player Create(GameServer server, string installation, string userName, string playerName, int firstPersonType)
    {
        var player = server.Players.Create(installation);
        // Players change their rows in place, so each begins with copies.
        player.Rows.Put(MemoryPackSerializer.Deserialize<BasicUser>(MemoryPackSerializer.Serialize(server.World.Start))!);
        player.TermsVersion = server.Admission.TermsVersion;
        var user = player.User;
        (user.UserId, user.OpenId, user.InsDate) = (player.Id, OpenIdOf(player.Id), server.Now);
        (user.UserName, user.PlayerName, user.FirstPersonType) = (userName, playerName, firstPersonType);
        player.Rows.Of<UUser>().Put(user);
        player.Status.RPRecoveryDate = server.Now;
        player.Rows.Of<UStatus>().Put(player.Status);
        return player;
    }

    /// <summary>What other players type to find this one: nine digits that do not tell who came first.</summary>
    static long OpenIdOf(long id) => 100_000_000 + id * 387_420_489 % 900_000_000;

    static RegisterResponse Register(Visit visit, RegisterRequest request)
    {
        var (userName, playerName) = (request.UserName?.Trim() ?? "", request.PlayerName?.Trim() ?? "");
        if (visit.Installation.Length is 0 or > LongestInstallation || visit.FindPlayer() != null || !IsName(userName) || !IsName(playerName)) throw new Refusal(432, 2, "the names or the installation are refused");
        visit.Server.Players.Save(Create(visit.Server, visit.Installation, userName, playerName, request.FirstPersonType));
        return new();
    }

    static bool IsName(string name) => new StringInfo(name).LengthInTextElements is > 0 and <= LongestName;

    static LoginResponse Login(Visit visit)
    {
        var player = visit.Player;
        var today = DateOnly.FromDateTime((visit.Now - DayStart).DateTime).ToString("O", CultureInfo.InvariantCulture);
        // A clock that was set back begins no new day.
        var isFirst = string.CompareOrdinal(today, player.Note(LastLogin)) > 0;
        var answer = new User
        {
            ULogin = [], UBeginnerLoginBonus = [], UNormalLoginBonus = [], ULimitedLoginBonus = [], UPlayerBirthdayLoginBonus = [],
            UDearnessLvChara = [], UExchangeReward = [],
        };
        if (isFirst)
        {
            player.SetNote(LastLogin, today);
            DailyResets.Run(player);
            visit.Server.LoginBonuses.Grant(visit, answer);
        }
        answer.UpdateInfo = visit.Changes;
        return new() { Master = isFirst ? visit.Server.LoginBonuses.Rows : LoginBonuses.None, User = answer };
    }

    static LinkageResponse Link(Visit visit, LinkageRequest request)
    {
        var account = visit.Server.SignIns.Redeem(request.AuthCode);
        if (visit.Server.Players.FindByNote(TransferArea.Account, account) is { } other && other.Id != visit.Player.Id)
            throw new Refusal(432, 32, "the account is bound to another player");
        visit.Player.SetNote(TransferArea.Account, account);
        return new();
    }

    static List<UUser> Change(Visit visit, Action<UUser> change)
    {
        var user = visit.Player.User;
        change(user);
        visit.Player.Rows.Of<UUser>().Put(user);
        return [user];
    }
}
