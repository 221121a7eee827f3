/*
 * Picks lines from the server's tables, either one for a single hero or an ordered talk for a
 * whole team. Both draw at random among rows that the dearness level has reached.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>What the heroes in the base have to say.</summary>
public static class BaseTalks
{
    public sealed record Line(long CharaId, long Text, string Motion);

    const int OfferChance = 20;

    /// <summary>By team, from the first.</summary>
    static readonly int[] RequiredMembers = [4, 3, 3, 4, 2];

    /// <summary>Drawn once for each visit.</summary>
    public static bool IsOffered => Dice.Shared.Next(1, 100) <= OfferChance;

    /// <summary>
    /// Only the highest level reached takes part: with rows at 1, 5 and 10, a hero at 7 draws from
    /// those at 5. Null when no level is reached.
    /// </summary>
    public static Line? OfHero(CharaModel hero) =>
        ServerDataManager.GetAllDDearnessTopList().Where(row => row.CharaId == hero.CharaId).Reached(static row => row.DearnessLv, hero.DearnessLv).AnyOne()
            is { } line ? new(line.CharaId, line.Text, line.Motion) : null;

    /// <summary>Empty unless a whole team is there.</summary>
    public static List<Line> OfTeam(BaseLineUp lineUp)
    {
        var team = lineUp.Heroes.GroupBy(static hero => hero.ClassModel)
            .FirstOrDefault(static members => members.Count() == RequiredMembers[members.Key.ClassId - 1])?.Key;
        // Without a whole team no row matches and the talk is empty. Lower levels stay in the draw
        // here, and a talk group is taken whole.
        var talk = ServerDataManager.GetAllDDearnessTopClassList().Where(row => row.ClassId == team?.ClassId && row.DearnessLv <= team.DearnessLv)
            .GroupBy(static row => row.TalkGroupId).ToList().AnyOne() ?? Enumerable.Empty<DDearnessTopClass>();
        List<Line> lines = [.. talk.OrderBy(static row => row.PlayNo).Select(static row => new Line(row.CharaId, row.Text, row.Motion))];
        return CanBeHeld(lines, lineUp) ? lines : [];
    }

    public static bool CanBeHeld(List<Line> talk, BaseLineUp lineUp) => talk.TrueForAll(line => lineUp.SlotOf(line.CharaId) >= 0);
}
