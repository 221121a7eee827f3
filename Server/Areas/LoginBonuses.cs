using Api.App.Classes.User;
using Pelso.ServerData;

namespace Pelso.Server.Areas;

/// <summary>What the first login of a day brings.</summary>
sealed class LoginBonuses
{
    const long Only = 1;

    /// <summary>For later logins of the day: the player goes straight home.</summary>
    public static readonly Master None = Empty();

    readonly GameWorld _world;

    public LoginBonuses(GameWorld world)
    {
        _world = world;
        Rows = Empty();
        Rows.MNormalLoginBonus = [new() { NormalLoginBonusId = Only }];
        Rows.MBeginnerLoginBonus = [new() { BeginnerLoginBonusId = Only, LoginBonusDirectionId = Only }];
        foreach (var (index, reward) in world.LoginRewards.Index())
        {
            switch (reward.Kind)
            {
                case "normal":
                    Rows.MNormalLoginBonusRewardContent!.Add(new()
                    {
                        NormalLoginBonusRewardContentId = index + 1, NormalLoginBonusId = Only, Day = reward.Day,
                        CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
                    });
                    break;
                case "beginner":
                    Rows.MBeginnerLoginBonusRewardContent!.Add(new()
                    {
                        BeginnerLoginBonusRewardContentId = index + 1, BeginnerLoginBonusId = Only, Day = reward.Day,
                        CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
                    });
                    break;
                case "total":
                    Rows.MTotalLoginBonusRewardContent!.Add(new()
                    {
                        TotalLoginBonusRewardContentId = index + 1, Day = reward.Day,
                        CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
                    });
                    break;
            }
        }
    }

    /// <summary>The bonuses as the client shows them.</summary>
    public Master Rows { get; }

    public void Grant(Visit visit, User answer)
    {
        var rows = visit.Player.Rows;
        var login = rows.Of<ULogin>().FirstOrDefault() ?? new ULogin { FirstLoginDate = visit.Now };
        login.TotalLoginCount++;
        rows.Of<ULogin>().Put(login);
        answer.ULogin = [login];
        Pay(visit, "total", login.TotalLoginCount);

        if (LastDay("normal") is var week and > 0)
        {
            var progress = rows.Of<UNormalLoginBonus>().Find(Only) ?? new() { NormalLoginBonusId = Only };
            // The card begins anew when its last day has been stamped.
            progress.LoginCount = progress.LoginCount % week + 1;
            rows.Of<UNormalLoginBonus>().Put(progress);
            answer.UNormalLoginBonus = [progress];
            Pay(visit, "normal", progress.LoginCount);
        }

        var beginner = rows.Of<UBeginnerLoginBonus>().Find(Only) ?? new() { BeginnerLoginBonusId = Only };
        if (beginner.LoginCount >= LastDay("beginner")) return;
        beginner.LoginCount++;
        rows.Of<UBeginnerLoginBonus>().Put(beginner);
        answer.UBeginnerLoginBonus = [beginner];
        Pay(visit, "beginner", beginner.LoginCount);
    }

    int LastDay(string kind) => _world.LoginRewards.Where(reward => reward.Kind == kind).Select(static reward => reward.Day).DefaultIfEmpty().Max();

    void Pay(Visit visit, string kind, int day)
    {
        var route = kind == "total" ? CAllItemGetRouteType.LoginBonusTotal : CAllItemGetRouteType.LoginBonusNormal;
        foreach (var reward in _world.LoginRewards.Where(reward => reward.Kind == kind && reward.Day == day))
            visit.Give(new Source(route, day), new Reward(reward.CommonRewardType, reward.OptionId, reward.Num));
    }

    static Master Empty() => new()
    {
        MBeginnerLoginBonus = [], MBeginnerLoginBonusRewardContent = [], MNormalLoginBonus = [], MNormalLoginBonusRewardContent = [],
        MTotalLoginBonusRewardContent = [], MLimitedLoginBonus = [], MLimitedLoginBonusRewardContent = [],
        MPlayerBirthdayLoginBonus = [], MPlayerBirthdayLoginBonusRewardContent = [],
    };
}
