/*
 * Makes up a finished stone for a card from the master tables, without any run being played. Of
 * derives the colours, skills and inheritance from one power figure, takes the supports from the
 * given cards, and reckons score and rank last from what it has filled in. The helpers look up
 * rows by card, ending or colour and throw if none fits, so the tables must be complete for every
 * card that is passed.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Rules;

namespace Pelso.ServerData;

/// <summary>Stones as a run could have left them, for players who never went on one.</summary>
public sealed class SampleStones(BasicMaster basic, LowMaster low)
{
    /// <summary>
    /// Each full 300 of power adds one skill and one level: 700 gives up to four skills at level 3,
    /// and 1450 up to six at level 5, the highest.
    /// </summary>
    const int PowerOfASkill = 300, HighestSkillLv = 5;

    /// <param name="power">of the ending's colour; the others follow it, and at 1450 all are full</param>
    /// <param name="cards">of which the first four of other heroes have supported the run</param>
    public UChaostone Of(MCard card, int ending, int power, IEnumerable<UCard> cards)
    {
        // Ending 1 favours the card's first attribute, any other ending its second.
        var (colour, second) = ending == 1 ? (card.Attribute1, card.Attribute2) : (card.Attribute2, card.Attribute1);
        // Before the cap, a power of 1000 gives 1000, 850 and twice 700; fractions are dropped.
        int Value(CAttributeType type) => Math.Min(CChaostone.AttributeMax, power * ((int)type == colour ? 100 : (int)type == second ? 85 : 70) / 100);
        // One card for each other hero, the first in the given order. Fewer than four such heroes
        // make the indexing below fail.
        UCard[] supports = [.. cards.Where(other => Card(other).CharaId != card.CharaId).DistinctBy(other => Card(other).CharaId).Take(4)];
        // The first support also hands down its stone, so the order of the cards decides the
        // inheritance.
        var inherited = Card(supports[0]);
        var stone = new UChaostone
        {
            ChaostoneId = StoneOf(card, ending), Attribute = colour,
            Red = Value(CAttributeType.Red), Blue = Value(CAttributeType.Blue), Yellow = Value(CAttributeType.Yellow), Green = Value(CAttributeType.Green),
            ResearchPartSkillId1 = PartSkill(colour, power), ResearchPartSkillId2 = PartSkill(second, 0), ResearchPartSkillId3 = -1,
            InheritanceAttribute = colour, InheritanceValue = 10 + power / 50,
            Support1CardId = supports[0].CardId, Support1CardLv = supports[0].CardLv, Support1Evolution = supports[0].Evolution,
            Support2CardId = supports[1].CardId, Support2CardLv = supports[1].CardLv, Support2Evolution = supports[1].Evolution,
            Support3CardId = supports[2].CardId, Support3CardLv = supports[2].CardLv, Support3Evolution = supports[2].Evolution,
            Support4CardId = supports[3].CardId, Support4CardLv = supports[3].CardLv, Support4Evolution = supports[3].Evolution,
            InheritanceChaostoneId = StoneOf(inherited, 1), InheritanceChaostoneAttribute = inherited.Attribute1,
            InheritanceChaostoneResearchPartSkillId1 = PartSkill(inherited.Attribute1, 0),
            InheritanceChaostoneResearchPartSkillId2 = PartSkill(inherited.Attribute2, 0), InheritanceChaostoneResearchPartSkillId3 = -1,
            ChaoskillList = [.. TaughtBy(card).Take(2 + power / PowerOfASkill)
                .Select(skill => new Chaoskill { ChaoskillId = skill, ChaoskillLv = Math.Min(HighestSkillLv, 1 + power / PowerOfASkill) })],
        };
        // The score needs the colours and skills, and the rank needs the score, so both wait until
        // the stone is built.
        stone.Score = ChaostoneRanks.ScoreOf(stone.Red + stone.Blue + stone.Yellow + stone.Green, stone.ChaoskillList.Sum(skill => skill.ChaoskillLv));
        stone.ChaostoneRank = (int)ChaostoneRanks.Of(stone.Score, low.MResearchChaostoneRank!);
        return stone;
    }

    MCard Card(UCard owned) => basic.MCard!.First(card => card.CardId == owned.CardId);

    long StoneOf(MCard card, int ending) => basic.MChaostone!.First(stone => stone.CardId == card.CardId && stone.EdEpType == ending).ChaostoneId;

    /// <summary>
    /// The last fitting row wins, so the order of the table matters. Power 0 admits categories up
    /// to 1, 900 up to 3.
    /// </summary>
    long PartSkill(int colour, int power) =>
        low.MResearchPartSkill!.Last(skill => skill.ResearchPartSkillEffectType == colour && skill.EffectValueCategory <= 1 + power / 450).ResearchPartSkillId;

    /// <summary>What the card's episodes teach, the ending's skill first.</summary>
    IEnumerable<long> TaughtBy(MCard card) =>
        (from episode in basic.MResearchEp!
         where episode.CardId == card.CardId
         orderby episode.IsEdEp descending
         join reward in basic.MResearchEpReward! on episode.ResearchEpId equals reward.ResearchEpId
         join taught in basic.MResearchEpRewardChaoskill! on reward.ResearchEpRewardId equals taught.ResearchEpRewardId
         select taught.ChaoskillId).Distinct();
}
