/*
 * Applies each change to the run's row at once and records it twice: in Entry for the log, and in
 * Parameters or Skills for the answer. Reward sorts a reward row by its type and hands it to
 * Energy, Mood or Colour, which record what is left after their limits. Nothing is logged here:
 * the caller passes Entry to Run.Log when all changes are in. Skills are kept out of Entry, and
 * Skill returns a row of its own for them.
 */
namespace Pelso.Server.Runs;

/// <summary>Changes a run, and keeps what has really changed both as an answer's entries and as a row for the log.</summary>
sealed class Gains(Run run)
{
    public const int HighestSkillLv = 5;
    /// <summary>
    /// The distance between the two enums. Reward subtracts it and Colour adds it, so both enums
    /// must list the colours in the same order.
    /// </summary>
    const int ColourParameters = CResearchParameterType.Red - (CResearchParameterType)CAttributeType.Red;

    public UResearchLog Entry { get; } = new();
    public List<RewardParameterEventInfo> Parameters { get; } = [];
    public List<RewardChaoskillEventInfo> Skills { get; } = [];
    /// <summary>
    /// It hands out the lists themselves, so gains made after the call still show in the answer.
    /// </summary>
    public ResearchRewardEventInfo Info => new() { RewardParameterEventInfo = Parameters, RewardChaoskillEventInfo = Skills };

    /// <summary>What a reward row names.</summary>
    /// <param name="percent">what a colour gets on top</param>
    public void Reward(int parameterType, int num, int percent = 0)
    {
        switch ((CResearchParameterType)parameterType)
        {
            case CResearchParameterType.Energy: Energy(num); break;
            case CResearchParameterType.Mental: Mood((CResearchMentalChangeType)num); break;
            case CResearchParameterType.SupportEpOccurrenceBonus:
                run.Row.SupportEpOccurrenceBonus += num;
                Entry.SupportEpOccurrenceBonus += num;
                Note(CResearchParameterType.SupportEpOccurrenceBonus, num);
                break;
            // Only colours get the percentage, and the division drops the fraction: 15 with 10
            // percent on top gives 15 + 1 = 16.
            default: Colour((CAttributeType)(parameterType - ColourParameters), num + num * percent / 100); break;
        }
    }

    /// <summary>
    /// There is no upper limit here; the score and the finished stone cut the value to
    /// CChaostone.AttributeMax.
    /// </summary>
    public void Colour(CAttributeType colour, int num)
    {
        run[colour] += num;
        _ = colour switch
        {
            CAttributeType.Red => Entry.Red += num,
            CAttributeType.Blue => Entry.Blue += num,
            CAttributeType.Yellow => Entry.Yellow += num,
            _ => Entry.Green += num,
        };
        Note((CResearchParameterType)(colour + ColourParameters), num);
    }

    public void Energy(int num)
    {
        // Keeps energy between 0 and StartEnergy. With 10 left, a cost of 30 is applied and
        // reported as -10. A change of 0 is still noted, unlike in Mood.
        var change = Math.Clamp(num, -run.Row.Energy, CResearchEnergy.StartEnergy - run.Row.Energy);
        run.Row.Energy += change;
        Entry.Energy += change;
        Note(CResearchParameterType.Energy, change);
    }

    /// <summary>A mood that can go no further is not reported.</summary>
    public void Mood(CResearchMentalChangeType change)
    {
        // The steps are cut to the room left on the scale: two steps up from one below Excellent
        // become one.
        var steps = Math.Clamp(StepsOf(change), (int)CResearchMentalType.Sluggish - run.Row.Mental, (int)CResearchMentalType.Excellent - run.Row.Mental);
        if (steps == 0) return;
        run.Row.Mental += steps;
        // Looks up the change type for the steps really taken, so a shortened RecoveryTwoStep is
        // logged as RecoveryOneStep.
        Entry.MentalChangeType = (int)Enum.GetValues<CResearchMentalChangeType>().First(each => StepsOf(each) == steps);
        Note(CResearchParameterType.Mental, Entry.MentalChangeType);
    }

    /// <returns>the row that would tell it in the log</returns>
    public UResearchLog Skill(long id, int levels)
    {
        var skill = run.Visit.Rows<UResearchChaoskill>().FindOrAdd(new() { ChaoskillId = id });
        // Judged by the level before the change: going from 4 to 5 is still LvUp, and LvMax means
        // that the skill was at 5 already. Such a skill is left out of the answer, but its log row
        // is returned all the same.
        var state = skill.ChaoskillLv switch { 0 => ChaoskillState.New, HighestSkillLv => ChaoskillState.LvMax, _ => ChaoskillState.LvUp };
        skill.ChaoskillLv = Math.Min(skill.ChaoskillLv + levels, HighestSkillLv);
        if (state != ChaoskillState.LvMax) Skills.Add(new() { ChaoskillId = id, ChaoskillLv = skill.ChaoskillLv });
        return new() { ChaoskillId = id, ChaoskillLv = skill.ChaoskillLv, ChaoskillState = (int)state };
    }

    /// <summary>
    /// A type that is not listed counts as no step, and Mood then changes nothing.
    /// </summary>
    static int StepsOf(CResearchMentalChangeType change) => change switch
    {
        CResearchMentalChangeType.RecoveryOneStep => 1,
        CResearchMentalChangeType.RecoveryTwoStep => 2,
        CResearchMentalChangeType.DepressioneOneStep => -1,
        CResearchMentalChangeType.DepressioneTwoStep => -2,
        _ => 0,
    };

    void Note(CResearchParameterType type, int num) => Parameters.Add(new() { ResearchParameterType = (int)type, Num = num });
}
