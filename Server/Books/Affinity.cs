/*
 * Keeps affinity on two parallel tracks, one by hero group and one by team, where a team is a
 * ClassId. A gain adds points, and Climb works out the level from the total. If the level changes,
 * the gain also opens reward rows, reports the rise and unlocks stories. The claims depend on
 * those rows: they mark them as received and then pay, so a level cannot be claimed before a gain
 * has opened it.
 */
namespace Pelso.Server.Books;

/// <summary>Affinity of a hero's group and of a team. A level brings its stories and voices at once, and its reward when that is claimed.</summary>
public static class Affinity
{
    /// <summary>Points for a hero and for the hero's team, which gets as many unless the caller says otherwise.</summary>
    public static void Gain(Visit visit, long charaId, long points, long? teamPoints = null)
    {
        var hero = visit.Master<MChara>(charaId);
        GainOfHero(visit, hero.CharaGroupId, points);
        // Only null falls back to the hero's points; 0 stays 0 and gives the team nothing.
        GainOfTeam(visit, hero.ClassId, teamPoints ?? points);
    }

    /// <summary>
    /// Climb reads the level from the total and caps the points at the start of the last level.
    /// With levels starting at 0, 100 and 300, a row at 250 that gains 80 reaches level 3 and
    /// stores 300, not 330.
    /// </summary>
    public static void GainOfHero(Visit visit, long groupId, long points)
    {
        var (row, levels) = (visit.Rows<UDearnessLvChara>().Need(groupId), visit.Masters<MDearnessLvChara>());
        var before = row.DearnessLv;
        (row.DearnessPt, row.DearnessLv) = Climb(row.DearnessPt + points, levels.Select(static level => (level.DearnessPt, level.DearnessLv)));
        // The points are already stored, so a gain within a level, or at the last one, is complete
        // here.
        if (row.DearnessLv == before) return;
        // Covers all levels up to the new one, so a jump from 2 to 5 also opens 3 and 4. FindOrAdd
        // meets rows that exist already, and several contents of one level share a row.
        foreach (var content in visit.Masters<MDearnessLvCharaRewardContent>())
            if (content.CharaGroupId == groupId && visit.Master<MDearnessLvChara>(content.DearnessLvCharaId).DearnessLv <= row.DearnessLv)
                visit.Rows<UDearnessLvCharaReward>().FindOrAdd(new() { CharaGroupId = groupId, DearnessLvCharaId = content.DearnessLvCharaId });
        // Reports how many levels were gained, not the level reached: from 2 to 5 counts 3.
        visit.Report(Deed.HeroLevel, row.DearnessLv - before, groupId);
        Stories.UnlockReached(visit);
    }

    /// <summary>
    /// Mirrors GainOfHero with the team's own tables, key and deed, so a change to the rules of one
    /// usually belongs in both.
    /// </summary>
    public static void GainOfTeam(Visit visit, long classId, long points)
    {
        var (row, levels) = (visit.Rows<UDearnessLvClass>().Need(classId), visit.Masters<MDearnessLvClass>());
        var before = row.DearnessLv;
        (row.DearnessPt, row.DearnessLv) = Climb(row.DearnessPt + points, levels.Select(static level => (level.DearnessPt, level.DearnessLv)));
        if (row.DearnessLv == before) return;
        foreach (var content in visit.Masters<MDearnessLvClassRewardContent>())
            if (content.ClassId == classId && visit.Master<MDearnessLvClass>(content.DearnessLvClassId).DearnessLv <= row.DearnessLv)
                visit.Rows<UDearnessLvClassReward>().FindOrAdd(new() { ClassId = classId, DearnessLvClassId = content.DearnessLvClassId });
        visit.Report(Deed.TeamLevel, row.DearnessLv - before, classId);
        Stories.UnlockReached(visit);
    }

    /// <summary>A level that is named twice is paid once; one that is not reached, or paid already, is refused.</summary>
    public static CommonRewardList ClaimOfHero(Visit visit, long groupId, IEnumerable<long> levelIds)
    {
        // These are DearnessLvCharaId values, not level numbers. Without the set, a repeated id
        // would find its row already received and be refused.
        var levels = levelIds.ToHashSet();
        // The pattern fails for a missing row as well as for a received one, so both end in the
        // same refusal.
        foreach (var row in levels.Select(level => visit.Rows<UDearnessLvCharaReward>().Find((groupId, level))))
            (row is { IsReceived: false } ? row : throw NotDue()).IsReceived = true;
        // Rewards of the same type and id are merged first: levels that pay 10 and 20 of one item
        // give a single reward of 30.
        return visit.Give(CAllItemGetRouteType.DearnessLv, Sums(visit.Masters<MDearnessLvCharaRewardContent>()
            .Where(content => content.CharaGroupId == groupId && levels.Contains(content.DearnessLvCharaId))
            .Select(static content => new Reward(content.CommonRewardType, content.OptionId, content.Num))));
    }

    /// <summary>
    /// Works as ClaimOfHero does, but the ids are DearnessLvClassId values and the reward is
    /// entered under the ClassLv route.
    /// </summary>
    public static CommonRewardList ClaimOfTeam(Visit visit, long classId, IEnumerable<long> levelIds)
    {
        var levels = levelIds.ToHashSet();
        foreach (var row in levels.Select(level => visit.Rows<UDearnessLvClassReward>().Find((classId, level))))
            (row is { IsReceived: false } ? row : throw NotDue()).IsReceived = true;
        return visit.Give(CAllItemGetRouteType.ClassLv, Sums(visit.Masters<MDearnessLvClassRewardContent>()
            .Where(content => content.ClassId == classId && levels.Contains(content.DearnessLvClassId))
            .Select(static content => new Reward(content.CommonRewardType, content.OptionId, content.Num))));
    }

    /// <summary>What several levels pay of one kind is one reward.</summary>
    static IEnumerable<Reward> Sums(IEnumerable<Reward> rewards) => rewards.GroupBy(static reward => (reward.Type, reward.Id))
        .Select(static same => new Reward(same.Key.Type, same.Key.Id, same.Sum(static reward => reward.Num)));

    /// <summary>Points end where the last level begins.</summary>
    static (int Points, int Level) Climb(long points, IEnumerable<(int Points, int Level)> levels) =>
        ((int)Math.Min(points, levels.Max().Points), levels.Where(level => level.Points <= points).Max().Level);

    static Refusal NotDue() => Refusal.NotNow("the level is not reached, or its reward is paid");
}
