/*
 * Performs the login and turns its answer into the views declared in the other part of this class.
 * Request sends the call, lets ApiCall.Store take in the user data and passes what Store returns
 * to Shape, together with the master data. Shape does no input or output: it joins each bonus with
 * the player's row and its rewards by the bonus id, and takes missing lists as empty.
 */
using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>The daily login. What it earns is told here alone: nobody else keeps the rows of the login bonuses.</summary>
public static partial class APIUserLogin
{
    /// <summary>
    /// The defaults make an empty result readable: no list or info is null, and IsLoggedIn is
    /// false.
    /// </summary>
    public sealed record Result
    {
        public List<BeginnerLoginBonusInfo> BeginnerLoginBonusInfoList { get; set; } = [];
        public List<LimitedLoginBonusInfo> LimitedLoginBonusInfoList { get; set; } = [];
        public List<PlayerBirthdayLoginBonusInfo> PlayerBirthdayLoginBonusInfoList { get; set; } = [];
        public NormalLoginBonusInfo NormalLoginBonusInfo { get; set; } = new(null, []);
        public TotalLoginBonusInfo TotalLoginBonusInfo { get; set; } = new(null, new(null, null));

        /// <summary>
        /// One row of any kind is enough. False means that the answer held no login row at all for
        /// the bonuses listed.
        /// </summary>
        public bool IsLoggedIn => BeginnerLoginBonusInfoList.Exists(static info => info.IsLoggedIn)
            || LimitedLoginBonusInfoList.Exists(static info => info.IsLoggedIn)
            || PlayerBirthdayLoginBonusInfoList.Exists(static info => info.IsLoggedIn)
            || NormalLoginBonusInfo.IsLoggedIn || TotalLoginBonusInfo.IsLoggedIn;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await UserApi.Login.Send(cancellationToken);
        // The user data is stored before the result is shaped, so when the caller gets the result,
        // the store has finished.
        return Shape(response.Master!, await ApiCall.Store(response.User!, cancellationToken));
    }

    /// <summary>
    /// Both arguments must be there, but any list within them may be null. Bonuses in which the
    /// player takes no part are still listed, with a null row.
    /// </summary>
    internal static Result Shape(Master master, Api.App.Classes.User.User user)
    {
        // This kind has no bonus id to match, so the first row is taken as the player's.
        var normal = user.UNormalLoginBonus?.FirstOrDefault();
        // The count picks the next total reward. With rewards on days 5, 10 and 20, a count of 10
        // finds day 10 (due today), 11 finds day 20 (9 to go) and 21 finds none, which becomes the
        // day 0 placeholder. Find takes the first match in list order, so the nearest reward is
        // found only if the master list rises by day.
        var login = user.ULogin?.FirstOrDefault();
        // Without a count every reward is still to come.
        var next = master.MTotalLoginBonusRewardContent?.Find(reward => reward.Day >= (login?.TotalLoginCount ?? 0));
        return new()
        {
            BeginnerLoginBonusInfoList = [.. (master.MBeginnerLoginBonus ?? []).Select(bonus =>
            {
                // The row is looked up once per bonus and shared with all its rewards, so that
                // they count from the same login number. No match leaves null, and the rewards'
                // RemainingDay then throws.
                var mine = user.UBeginnerLoginBonus?.Find(row => row.BeginnerLoginBonusId == bonus.BeginnerLoginBonusId);
                return new BeginnerLoginBonusInfo(bonus, mine, [.. (master.MBeginnerLoginBonusRewardContent ?? [])
                    .Where(reward => reward.BeginnerLoginBonusId == bonus.BeginnerLoginBonusId)
                    .Select(reward => new BeginnerLoginBonusRewardInfo(reward, mine))]);
            })],
            LimitedLoginBonusInfoList = [.. (master.MLimitedLoginBonus ?? []).Select(bonus =>
            {
                // Matched by the bonus id, since several limited bonuses may run side by side,
                // each with a count of its own.
                var mine = user.ULimitedLoginBonus?.Find(row => row.LimitedLoginBonusId == bonus.LimitedLoginBonusId);
                return new LimitedLoginBonusInfo(bonus, mine, [.. (master.MLimitedLoginBonusRewardContent ?? [])
                    .Where(reward => reward.LimitedLoginBonusId == bonus.LimitedLoginBonusId).Select(reward => new LimitedLoginBonusRewardInfo(reward, mine))]);
            })],
            PlayerBirthdayLoginBonusInfoList = [.. (master.MPlayerBirthdayLoginBonus ?? []).Select(bonus => new PlayerBirthdayLoginBonusInfo(
                user.UPlayerBirthdayLoginBonus?.Find(row => row.PlayerBirthdayLoginBonusId == bonus.PlayerBirthdayLoginBonusId),
                [.. (master.MPlayerBirthdayLoginBonusRewardContent ?? [])
                    .Where(reward => reward.PlayerBirthdayLoginBonusId == bonus.PlayerBirthdayLoginBonusId)
                    .Select(static reward => new PlayerBirthdayLoginBonusRewardInfo(reward))]))],
            NormalLoginBonusInfo = new(normal,
                [.. (master.MNormalLoginBonusRewardContent ?? []).Select(reward => new NormalLoginBonusRewardInfo(reward, normal))]),
            TotalLoginBonusInfo = new(login, new(next, login)),
        };
    }
}
