/*
 * Gives the login screens read-only views of the bonuses, each pairing master data with the
 * player's own row. Shape in the other part of this class builds them, handing the same row to a
 * bonus and to its rewards. A null row means that the player takes no part, which IsLoggedIn
 * reports. Where rewards are tied to days, their state follows from the reward's day less the
 * player's login count, and nothing is stored beyond the rows.
 */
namespace Pelso.SystemManager.HttpRequest.User;

public static partial class APIUserLogin
{
    /// <summary>What a bonus gives, as far as its kind of reward tells.</summary>
    public abstract class RewardInfo(int commonRewardType, long optionId, int num) : ICommonItemRewardInfo
    {
        /// <summary>
        /// Converted when it is read, not when the object is built, so the placeholder for a
        /// missing total reward can exist with type 0.
        /// </summary>
        public CCommonRewardType RewardType => PelsoEnumUtility.ConvertTo<CCommonRewardType>(commonRewardType);
        public int Num => num;
        public long OptionId => optionId;
    }

    /// <summary>A reward that comes on a certain day; the days count only for a player who takes part.</summary>
    public abstract class DayRewardInfo(int day, int commonRewardType, long optionId, int num, int? count) : RewardInfo(commonRewardType, optionId, num)
    {
        public int Day => day;
        /// <summary>
        /// With day 3, a count of 2 leaves 1 (next), 3 leaves 0 (today's) and 5 leaves -2
        /// (received). Without a count it throws, and so do the three properties below; ask the
        /// bonus's IsLoggedIn first.
        /// </summary>
        public int RemainingDay => day - (count ?? throw new InvalidOperationException("this login does not count for the bonus"));
        public bool IsReceivedReward => RemainingDay < 0;
        public bool IsTodaysReward => RemainingDay == 0;
        public bool IsNextReward => RemainingDay == 1;
    }

    /// <summary>
    /// The row must belong to the same bonus as the reward, as its LoginCount is what the day is
    /// measured against.
    /// </summary>
    public sealed class BeginnerLoginBonusRewardInfo(MBeginnerLoginBonusRewardContent reward, UBeginnerLoginBonus? mine)
        : DayRewardInfo(reward.Day, reward.CommonRewardType, reward.OptionId, reward.Num, mine?.LoginCount);

    public sealed class LimitedLoginBonusRewardInfo(MLimitedLoginBonusRewardContent reward, ULimitedLoginBonus? mine)
        : DayRewardInfo(reward.Day, reward.CommonRewardType, reward.OptionId, reward.Num, mine?.LoginCount);

    public sealed class NormalLoginBonusRewardInfo(MNormalLoginBonusRewardContent reward, UNormalLoginBonus? mine)
        : DayRewardInfo(reward.Day, reward.CommonRewardType, reward.OptionId, reward.Num, mine?.LoginCount);

    /// <summary>
    /// Has no day, so it can be read whether or not the player has a row.
    /// </summary>
    public sealed class PlayerBirthdayLoginBonusRewardInfo(MPlayerBirthdayLoginBonusRewardContent reward)
        : RewardInfo(reward.CommonRewardType, reward.OptionId, reward.Num);

    /// <summary>Day 0 stands for a player who has had every reward.</summary>
    public sealed class TotalLoginBonusRewardInfo(MTotalLoginBonusRewardContent? reward, ULogin? login)
        : DayRewardInfo(reward?.Day ?? 0, reward?.CommonRewardType ?? 0, reward?.OptionId ?? 0, reward?.Num ?? 0, login?.TotalLoginCount)
    {
        /// <summary>
        /// Has to be asked before the day is used: the placeholder has day 0, so a count of 12
        /// gives -12 and looks like a reward already received.
        /// </summary>
        public bool Exists => reward != null;
    }

    public sealed class BeginnerLoginBonusInfo(MBeginnerLoginBonus bonus, UBeginnerLoginBonus? mine, List<BeginnerLoginBonusRewardInfo> rewards)
    {
        public long BeginnerLoginBonusId => bonus.BeginnerLoginBonusId;
        public bool IsLoggedIn => mine != null;
        /// <summary>
        /// 0 also stands for a missing row; IsLoggedIn tells the two apart.
        /// </summary>
        public int LoginCount => mine?.LoginCount ?? 0;
        /// <summary>
        /// The null test comes first because RemainingDay would throw without a row. Today's reward
        /// counts as had (0 &lt;= 0), so the bonus is complete on its last day already, and a bonus
        /// without rewards is complete too.
        /// </summary>
        public bool IsCompleted => mine == null || rewards.TrueForAll(static reward => reward.RemainingDay <= 0);
        public List<BeginnerLoginBonusRewardInfo> BeginnerLoginBonusRewardInfoList => rewards;
    }

    public sealed class LimitedLoginBonusInfo(MLimitedLoginBonus bonus, ULimitedLoginBonus? mine, List<LimitedLoginBonusRewardInfo> rewards)
    {
        public long StringId => bonus.StringId;
        public long LimitedLoginBonusDirectionId => bonus.LimitedLoginBonusDirectionId;
        public int LoginCount => mine?.LoginCount ?? 0;
        /// <summary>
        /// Same rule as for the beginner's bonus: no row, or no reward left for a later day.
        /// </summary>
        public bool IsCompleted => mine == null || rewards.TrueForAll(static reward => reward.RemainingDay <= 0);
        public DateTimeOffset StartDate => bonus.StartDate;
        public DateTimeOffset EndDate => bonus.EndDate;
        public List<LimitedLoginBonusRewardInfo> LimitedLoginBonusRewardInfoList => rewards;
        public bool IsLoggedIn => mine != null;
    }

    /// <summary>
    /// Nothing is counted here; the presence of the player's row alone tells whether the bonus
    /// applies.
    /// </summary>
    public sealed class PlayerBirthdayLoginBonusInfo(UPlayerBirthdayLoginBonus? mine, List<PlayerBirthdayLoginBonusRewardInfo> rewards)
    {
        public List<PlayerBirthdayLoginBonusRewardInfo> PlayerBirthdayLoginBonusRewardInfoList => rewards;
        public bool IsLoggedIn => mine != null;
    }

    public sealed class NormalLoginBonusInfo(UNormalLoginBonus? mine, List<NormalLoginBonusRewardInfo> rewards)
    {
        public bool IsLoggedIn => mine != null;
        public int LoginCount => mine?.LoginCount ?? 0;
        public List<NormalLoginBonusRewardInfo> NormalLoginBonusRewardInfoList => rewards;
    }

    public sealed class TotalLoginBonusInfo(ULogin? login, TotalLoginBonusRewardInfo next)
    {
        public bool IsLoggedIn => login != null;
        public int TotalLoginCount => login?.TotalLoginCount ?? 0;
        /// <summary>
        /// True when the count has just reached the next reward's day, and false when no reward is
        /// left. If there is a reward but no login row, RemainingDay throws, so check IsLoggedIn
        /// before.
        /// </summary>
        public bool IsRewardDay => next is { Exists: true, RemainingDay: 0 };
        public TotalLoginBonusRewardInfo NextTotalLoginBonusRewardInfo => next;
    }
}
