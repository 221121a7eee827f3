/*
 * Of builds the stone's row from a finished run and leaves adding it to the caller. It needs the
 * ending that Finale.Begin has chosen and the score that Finale.Transform has written, and it
 * reads the run's skills, so it must come before Run.Drop. BonusOf serves both the stone and the
 * answer of Homecoming.Settle, which keeps the announced bonus equal to the one built in.
 */
namespace Pelso.Server.Runs;

/// <summary>The stone that a run has come to: of its ending's colour, and with more to pass on the higher its rank is.</summary>
static class NewStone
{
    const int Bonus = 30, LeastInheritance = 10;

    public static UChaostone Of(Run run)
    {
        // The carried stone is the one the run was started with; its id, colour and part skills
        // are copied into the new one.
        var (visit, row, carried) = (run.Visit, run.Row, run.Stone);
        var ending = visit.Master<MResearchEp>(row.EdEpId);
        var (colour, rank) = (Finale.ColourOf(run, ending), ChaostoneRanks.Of(row.Score, visit.Masters<MResearchChaostoneRank>()));
        // A and above allow large part skills, C up to below A medium ones, and the rest small
        // ones. The comparisons rely on rank values that rise with the rank.
        var size = rank >= CChaostoneRank.A ? CResearchPartSkillEffectValueCategory.Large
            : rank >= CChaostoneRank.C ? CResearchPartSkillEffectValueCategory.Medium : CResearchPartSkillEffectValueCategory.Small;
        // Part skills up to the allowed size, split by whether their type is the ending's colour.
        // The first slot takes the largest on the colour's side, which therefore must not be
        // empty; the second takes a random one from the other side, of any allowed size.
        var skills = visit.Masters<MResearchPartSkill>().Where(skill => skill.EffectValueCategory <= (int)size)
            .ToLookup(skill => skill.ResearchPartSkillEffectType == (int)colour);
        // The inheritance value starts at 10 for rank F and grows by 2 with each rank: two ranks
        // above F give 14.
        return new()
        {
            ChaostoneId = visit.Masters<MChaostone>().First(stone => stone.CardId == row.MainCardId && stone.EdEpType == ending.Num).ChaostoneId,
            ChaostoneRank = (int)rank, Score = row.Score, Attribute = (int)colour,
            Red = Value(CAttributeType.Red), Blue = Value(CAttributeType.Blue), Yellow = Value(CAttributeType.Yellow), Green = Value(CAttributeType.Green),
            ResearchPartSkillId1 = skills[true].MaxBy(static skill => skill.EffectValueCategory)!.ResearchPartSkillId,
            ResearchPartSkillId2 = run.Random.OneOf([.. skills[false]]).ResearchPartSkillId, ResearchPartSkillId3 = Run.None,
            InheritanceAttribute = (int)colour, InheritanceValue = LeastInheritance + 2 * (rank - CChaostoneRank.F),
            Support1CardId = row.Support1CardId, Support1CardLv = row.Support1CardLv, Support1Evolution = row.Support1Evolution,
            Support2CardId = row.Support2CardId, Support2CardLv = row.Support2CardLv, Support2Evolution = row.Support2Evolution,
            Support3CardId = row.Support3CardId, Support3CardLv = row.Support3CardLv, Support3Evolution = row.Support3Evolution,
            Support4CardId = row.Support4CardId, Support4CardLv = row.Support4CardLv, Support4Evolution = row.Support4Evolution,
            IsSupport4Rental = row.RentalUserId != Run.None,
            InheritanceChaostoneId = carried.ChaostoneId, InheritanceChaostoneAttribute = carried.Attribute,
            InheritanceChaostoneResearchPartSkillId1 = carried.ResearchPartSkillId1, InheritanceChaostoneResearchPartSkillId2 = carried.ResearchPartSkillId2,
            InheritanceChaostoneResearchPartSkillId3 = carried.ResearchPartSkillId3,
            // The first ones are those that the next run inherits.
            ChaoskillList = [.. visit.Rows<UResearchChaoskill>().OrderByDescending(static skill => skill.ChaoskillLv)
                .Select(static skill => new Chaoskill { ChaoskillId = skill.ChaoskillId, ChaoskillLv = skill.ChaoskillLv })],
        };

        // The value is cut to the maximum first, and then only the ending's colour gets the bonus.
        // A colour 50 short of the maximum gains 30, one 12 short gains 12, and one at or past it
        // gains 0, so the sum stays within the maximum.
        int Value(CAttributeType type) => Math.Min(run[type], CChaostone.AttributeMax) + (type == colour ? BonusOf(run, colour) : 0);
    }

    /// <summary>What the ending adds to its colour, as far as there is room.</summary>
    public static int BonusOf(Run run, CAttributeType colour) => Math.Clamp(CChaostone.AttributeMax - run[colour], 0, Bonus);
}
