/*
 * Picks the id of the performance to play on the command screen. The state of the run (active
 * support effects, part, mood, energy and turn) is first mapped to a group number, then a pattern
 * row of that group is chosen: a priority row if asked for and present, otherwise a random one. A
 * row carries a main or a support line, and None marks the side left empty. The overloads that
 * take a group id skip the mapping.
 */
using Pelso.Rules;
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>Which lines the characters speak on the command screen.</summary>
public sealed partial class ResearchModel
{
    const long None = -1;
    const int TiredSupportGroup = 17;
    const int FreshSupportGroup = 18;

    readonly IReadOnlyList<DResearchCommandCharaPattern> _dResearchCommandCharaPatternList;

    public long GetPerformanceId(bool firstTime) => GetPerformanceId(PerformanceGroup(), firstTime);

    /// <summary>
    /// The group needs at least one row, because the random pick throws on an empty list.
    /// </summary>
    public long GetPerformanceId(long groupId, bool takePriority)
    {
        var patterns = _dResearchCommandCharaPatternList.Where(p => p.GroupId == groupId).ToList();
        // Each row is judged by the priority flag of the side it fills. If none is flagged, the
        // random pick below takes over.
        var preferred = takePriority ? patterns.Find(p => IsMainLine(p) ? p.Priority : p.SupportPriority) : null;
        var chosen = preferred ?? GetRandomItem(patterns);
        return IsMainLine(chosen) ? chosen.PerformanceId : chosen.SupportPerformanceId;
    }

    public long GetPerformanceIdForSupport(bool firstTime) => GetPerformanceIdForSupport(SupportGroup, firstTime);

    public long GetPerformanceIdForSupport(long groupId, bool takePriority)
    {
        // Rows with a main line are left out, so a mixed group yields only support lines here,
        // while GetPerformanceId may return either kind.
        var patterns = _dResearchCommandCharaPatternList.Where(p => p.GroupId == groupId && p.PerformanceId == None).ToList();
        var preferred = takePriority ? patterns.Find(p => p.SupportPriority) : null;
        return (preferred ?? GetRandomItem(patterns)).SupportPerformanceId;
    }

    public T GetRandomItem<T>(IReadOnlyList<T> list) => list[Dice.Shared.Next(list.Count)];

    /// <summary>
    /// Energy of exactly 30 still counts as tired: 30 gives group 17, 31 gives 18.
    /// </summary>
    int SupportGroup => Energy <= 30 ? TiredSupportGroup : FreshSupportGroup;

    static bool IsMainLine(DResearchCommandCharaPattern pattern) => (pattern.PerformanceId, pattern.SupportPerformanceId) switch
    {
        (_, None) => true,
        (None, _) => false,
        _ => throw new NotSupportedException(
            $"DResearchCommandCharaPattern has a row with a main and a support line in group {pattern.GroupId}."),
    };

    int PerformanceGroup()
    {
        // An active success bonus goes before mood, part and turn, and leads to a support group.
        if (GetActiveSupportEffectInfoList(CSupportEffectType.ResearchSuccessProbabilityBonus).Count > 0)
        {
            return SupportGroup;
        }
        var isSecondPart = CurrentPart switch
        {
            CResearchPart.Part1 => false,
            CResearchPart.Part2 => true,
            _ => throw Unlisted.Value(CurrentPart, nameof(CurrentPart)),
        };
        // Arms are tried from the top, so each limit starts where the one before ended. Sluggish
        // at energy 25 in part 1 gives 2; Sluggish at 60 passes all the energy limits and ends in
        // the turn groups, like the other moods.
        return (Mental, Energy) switch
        {
            (CResearchMentalType.Sluggish, <= 10) => 1,
            (CResearchMentalType.Sluggish, <= 30) => isSecondPart ? 3 : 2,
            (CResearchMentalType.Sluggish, <= 50) => 4,
            (_, <= 10) => 5,
            (_, <= 30) => isSecondPart ? 7 : 6,
            _ => isSecondPart ? LastTurnsGroup() : FirstTurnsGroup(),
        };
    }

    /// <summary>
    /// Energy 80 falls in the lower band, 81 in the upper. The target is consulted only past the
    /// half with energy above 80, where it decides between 11 and 12.
    /// </summary>
    int FirstTurnsGroup() => (IsCrossHarfTurn, Energy <= 80) switch
    {
        (false, true) => 8,
        (false, false) => 9,
        (true, true) => 10,
        _ => ResearchTargetModel.IsRequired(this) ? 12 : 11,
    };

    /// <summary>
    /// The comparison is strict, so the turn equal to the sum of the two constants already belongs
    /// to groups 15 and 16.
    /// </summary>
    int LastTurnsGroup() =>
        (CurrentTurn < CResearchEfficiencyUp.ContinuationTurn + CResearchEfficiencyUp.IncidenceTurn, Energy <= 80) switch
        {
            (true, true) => 13,
            (true, false) => 14,
            (false, true) => 15,
            _ => 16,
        };
}
