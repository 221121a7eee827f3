/*
 * Grants the bonuses of a day's first login and fills the login answer that shows them. Grant runs
 * the kinds in turn; a kind that is due updates its counter through Keep, hands out the rewards of
 * the day reached through Pay, and lists its whole reward table for the client through Contents.
 * All steps share the visit and the answer. The answer must come from Nothing, whose empty lists
 * are added to, and Grant must run once a day, as it counts without looking at the date.
 */
using System.Globalization;
using Api.App.Classes.User;
using Pelso.ServerData;
using static Pelso.Definitions.CAllItemGetRouteType;

namespace Pelso.Server.Areas;

/// <summary>What the first login of a day brings, and the rows by which the client shows it.</summary>
sealed class LoginBonuses(Visit visit, LoginResponse answer)
{
    const long Only = 1;

    /// <summary>By the number of their logo and name.</summary>
    static readonly string[] LimitedKinds = ["snack", "supper"];

    /// <summary>At so many days in all the player is asked for a review.</summary>
    static readonly int[] ReviewDays = [50, 200];

    /// <summary>
    /// Both shortcuts rest on Nothing having set User and Master.
    /// </summary>
    Master Rows => answer.Master!;
    User Mine => answer.User!;

    /// <summary>With this the player goes straight home.</summary>
    public static LoginResponse Nothing() => new()
    {
        User = new() { ULogin = [], UBeginnerLoginBonus = [], UNormalLoginBonus = [], ULimitedLoginBonus = [], UPlayerBirthdayLoginBonus = [] },
        Master = new()
        {
            MBeginnerLoginBonus = [], MBeginnerLoginBonusRewardContent = [], MNormalLoginBonus = [], MNormalLoginBonusRewardContent = [],
            MTotalLoginBonusRewardContent = [], MLimitedLoginBonus = [], MLimitedLoginBonusRewardContent = [],
            MPlayerBirthdayLoginBonus = [], MPlayerBirthdayLoginBonusRewardContent = [],
        },
    };

    public void Grant()
    {
        // The argument runs first: the days in all are counted before the week card, whose place
        // is reckoned from them.
        GrantWeek(GrantTotal());
        GrantBeginner();
        for (var number = 1; number <= LimitedKinds.Length; number++) GrantLimited(number);
        GrantBirthday();
    }

    /// <returns>the days in all</returns>
    int GrantTotal()
    {
        // The row is stored and told before its count is raised, so what follows has to change
        // this same object and not a copy.
        var login = Keep(visit.Player.Rows.Of<ULogin>().FirstOrDefault() ?? new ULogin { FirstLoginDate = visit.Now }, Mine.ULogin);
        // The count is raised in the second argument, so the source built in the third already
        // carries the new number: after 49 days this pays day 50 and names 50.
        Pay("total", ++login.TotalLoginCount, new(LoginBonusTotal, login.TotalLoginCount));
        if (ReviewDays.Contains(login.TotalLoginCount)) visit.Player.User.StoreLeadViewFlags = 1;
        Rows.MTotalLoginBonusRewardContent = Contents("total", static (id, reward) => new MTotalLoginBonusRewardContent
        {
            TotalLoginBonusRewardContentId = id, Day = reward.Day, CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
        });
        return login.TotalLoginCount;
    }

    /// <summary>The card begins anew when its last day has been stamped. The client finds today on it by the days in all.</summary>
    void GrantWeek(int total)
    {
        var week = Keep(visit.Player.Rows.Of<UNormalLoginBonus>().Find(Only) ?? new() { NormalLoginBonusId = Only }, Mine.UNormalLoginBonus);
        // The place runs from 1 to the last day and is set from the total, not counted on. With a
        // last day of 7, a total of 7 gives (7 - 1) % 7 + 1 = 7, and 8 gives 1 again.
        week.LoginCount = (total - 1) % LastDay("normal") + 1;
        Pay("normal", week.LoginCount, new(LoginBonusNormal, week.LoginCount));
        Rows.MNormalLoginBonus = [new() { NormalLoginBonusId = Only }];
        Rows.MNormalLoginBonusRewardContent = Contents("normal", static (id, reward) => new MNormalLoginBonusRewardContent
        {
            NormalLoginBonusRewardContentId = id, NormalLoginBonusId = Only, Day = reward.Day,
            CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
        });
    }

    void GrantBeginner()
    {
        var mine = visit.Player.Rows.Of<UBeginnerLoginBonus>().Find(Only) ?? new() { BeginnerLoginBonusId = Only };
        // A finished card returns before Keep, so the client is told of neither the row nor its
        // rewards.
        if (mine.LoginCount >= LastDay("beginner")) return;
        Pay("beginner", ++Keep(mine, Mine.UBeginnerLoginBonus).LoginCount, new(LoginBonusNormal, mine.LoginCount));
        Rows.MBeginnerLoginBonus = [new() { BeginnerLoginBonusId = Only, LoginBonusDirectionId = Only }];
        Rows.MBeginnerLoginBonusRewardContent = Contents("beginner", static (id, reward) => new MBeginnerLoginBonusRewardContent
        {
            BeginnerLoginBonusRewardContentId = id, BeginnerLoginBonusId = Only, Day = reward.Day,
            CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
        });
    }

    /// <summary>Each month has its own bonus of this number.</summary>
    void GrantLimited(int number)
    {
        var (kind, month) = (LimitedKinds[number - 1], GameCalendar.MonthOf(visit.Today));
        // The id is year, month and number side by side: month 5 of the year 2000 with number 2
        // gives 2000052. The number must stay one digit, or 11 would fall on the next month's 1.
        // The name holds the string category in the upper bits and the number in the lower 16.
        var (bonusId, name) = ((month.Year * 100L + month.Month) * 10 + number, (int)StringCategory.LoginBonusName << 16 | number);
        var mine = visit.Player.Rows.Of<ULimitedLoginBonus>().Find(bonusId) ?? new() { LimitedLoginBonusId = bonusId };
        if (mine.LoginCount >= LastDay(kind)) return;
        Pay(kind, ++Keep(mine, Mine.ULimitedLoginBonus).LoginCount, new(LoginBonusLimited, name));
        // Added, not assigned as with the other kinds, because this method runs once for each
        // limited kind and they share the lists.
        Rows.MLimitedLoginBonus!.Add(new()
        {
            LimitedLoginBonusId = bonusId, StringId = name, LimitedLoginBonusDirectionId = number,
            StartDate = GameCalendar.StartOf(month), EndDate = GameCalendar.NextMonth(visit.Now).AddSeconds(-1),
        });
        Rows.MLimitedLoginBonusRewardContent!.AddRange(Contents(kind, (id, reward) => new MLimitedLoginBonusRewardContent
        {
            LimitedLoginBonusRewardContentId = id, LimitedLoginBonusId = bonusId, Day = reward.Day,
            CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
        }));
    }

    /// <summary>Who was born on a leap day has the day before it in other years.</summary>
    void GrantBirthday()
    {
        // The stored birthday is month and day; the leap year in front lets 0229 parse, and
        // AddYears turns it into 28 February in a common year. An empty birthday fails to parse
        // and brings nothing.
        if (!DateOnly.TryParseExact($"2000{visit.Player.User.PlayerBirthday}", "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var born)
            || born.AddYears(visit.Today.Year - born.Year) != visit.Today) return;
        Keep(visit.Player.Rows.Of<UPlayerBirthdayLoginBonus>().Find(Only) ?? new() { PlayerBirthdayLoginBonusId = Only }, Mine.UPlayerBirthdayLoginBonus)
            .LoginCount++;
        // The day is fixed, so only birthday rewards under day 1 are paid, though Contents lists
        // them whatever their day.
        Pay("birthday", 1, LoginBonusBirthday);
        Rows.MPlayerBirthdayLoginBonus = [new() { PlayerBirthdayLoginBonusId = Only }];
        Rows.MPlayerBirthdayLoginBonusRewardContent = Contents("birthday", static (id, reward) => new MPlayerBirthdayLoginBonusRewardContent
        {
            PlayerBirthdayLoginBonusRewardContentId = id, PlayerBirthdayLoginBonusId = Only,
            CommonRewardType = reward.CommonRewardType, OptionId = reward.OptionId, Num = reward.Num,
        });
    }

    /// <summary>Stores the row, and tells the client that this login counts for it.</summary>
    TRow Keep<TRow>(TRow row, List<TRow>? told) where TRow : class
    {
        visit.Player.Rows.Of<TRow>().Put(row);
        told!.Add(row);
        return row;
    }

    /// <summary>
    /// Rows are numbered over the whole table before the kind is picked out, so ids are unique
    /// across kinds: the row at index 5 gets id 6, whichever kind it has.
    /// </summary>
    List<TRow> Contents<TRow>(string kind, Func<long, LoginReward, TRow> row) =>
        [.. visit.World.LoginRewards.Index().Where(each => each.Item.Kind == kind).Select(each => row(each.Index + 1, each.Item))];

    /// <summary>
    /// A kind without rewards counts as one day long, which keeps Max from failing on an empty list
    /// and the week's remainder from dividing by zero.
    /// </summary>
    int LastDay(string kind) => visit.World.LoginRewards.Where(reward => reward.Kind == kind).Select(static reward => reward.Day).DefaultIfEmpty(1).Max();

    /// <summary>
    /// A day may have several rewards, given one by one, or none, and then nothing happens.
    /// </summary>
    void Pay(string kind, int day, Source source)
    {
        foreach (var reward in visit.World.LoginRewards.Where(reward => reward.Kind == kind && reward.Day == day))
            visit.Give(source, new Reward(reward.CommonRewardType, reward.OptionId, reward.Num));
    }
}
