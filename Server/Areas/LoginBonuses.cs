using Api.App.Classes.PartsResponse;
using Api.App.Classes.User;
using Pelso.Server.Frame;
using Pelso.Server.Players;

namespace Pelso.Server.Areas;

/// <summary>What the first login of a day brings.</summary>
static class LoginBonuses
{
    /// <summary>For later logins of the day: the player goes straight home.</summary>
    public static readonly Master None = new()
    {
        MBeginnerLoginBonus = [], MBeginnerLoginBonusRewardContent = [], MNormalLoginBonus = [], MNormalLoginBonusRewardContent = [],
        MTotalLoginBonusRewardContent = [], MLimitedLoginBonus = [], MLimitedLoginBonusRewardContent = [],
        MPlayerBirthdayLoginBonus = [], MPlayerBirthdayLoginBonusRewardContent = [],
    };

    public static void Grant(Visit visit, User answer)
    {
        var (master, rows) = (visit.World.LoginBonuses, visit.Player.Rows);
        var login = rows.Of<ULogin>().FirstOrDefault() ?? new ULogin { FirstLoginDate = visit.Now };
        login.TotalLoginCount++;
        rows.Of<ULogin>().Put(login);
        answer.ULogin = [login];
        foreach (var reward in master.MTotalLoginBonusRewardContent!.Where(reward => reward.Day == login.TotalLoginCount))
            Rewards.Grant(visit, reward.CommonRewardType, reward.OptionId, reward.Num);

        foreach (var bonus in master.MNormalLoginBonus!.Take(1))
        {
            var rewards = master.MNormalLoginBonusRewardContent!.Where(reward => reward.NormalLoginBonusId == bonus.NormalLoginBonusId).ToArray();
            var progress = rows.Of<UNormalLoginBonus>().Find(bonus.NormalLoginBonusId) ?? new() { NormalLoginBonusId = bonus.NormalLoginBonusId };
            // The card begins anew when its last day has been stamped.
            progress.LoginCount = progress.LoginCount >= rewards.Max(static reward => reward.Day) ? 1 : progress.LoginCount + 1;
            rows.Of<UNormalLoginBonus>().Put(progress);
            answer.UNormalLoginBonus = [progress];
            foreach (var reward in rewards.Where(reward => reward.Day == progress.LoginCount))
                Rewards.Grant(visit, reward.CommonRewardType, reward.OptionId, reward.Num);
        }

        foreach (var bonus in master.MBeginnerLoginBonus!)
        {
            var rewards = master.MBeginnerLoginBonusRewardContent!.Where(reward => reward.BeginnerLoginBonusId == bonus.BeginnerLoginBonusId).ToArray();
            var progress = rows.Of<UBeginnerLoginBonus>().Find(bonus.BeginnerLoginBonusId) ?? new() { BeginnerLoginBonusId = bonus.BeginnerLoginBonusId };
            if (progress.LoginCount >= rewards.Max(static reward => reward.Day)) continue;
            progress.LoginCount++;
            rows.Of<UBeginnerLoginBonus>().Put(progress);
            answer.UBeginnerLoginBonus!.Add(progress);
            foreach (var reward in rewards.Where(reward => reward.Day == progress.LoginCount))
                Rewards.Grant(visit, reward.CommonRewardType, reward.OptionId, reward.Num);
        }
    }
}
