/*
 * Holds the small records that the result's pages read, some of them with room for pictures. Their
 * values are given on construction, while the sprites stay null until the callbacks that
 * AddPictures hands out fill them. A settable sprite counts in a record's equality and hash code,
 * so such a record should not serve as a key before its picture is in.
 */
using static Pelso.Scene.ResearchResult.ResearchResultLevelRankAddData;

namespace Pelso.Scene.ResearchResult;

public sealed partial class ResearchResultProgressData
{
    public sealed record ChaostoneRank(CChaostoneRank Rank)
    {
        public string ChaostoneRankPath => PelsoPathGetter.GetIconChaostoneRankPath(Rank);
        public Sprite? Sprite { get; set; }
    }

    /// <param name="Add">the run's bonus, which is part of the value</param>
    public sealed record ChaostoneAttribute(int Val, int Add)
    {
        public bool IsMax => Val >= CChaostone.AttributeMax;
    }

    public sealed record InheritanceBonus(int Val, CAttributeType AttributeTypeNum)
    {
        /// <summary>
        /// A value of 0 stands for no bonus, and the stone's page then hides the whole block
        /// without reading the attribute type.
        /// </summary>
        public bool IsActive => Val != 0;
    }

    public sealed record Chaoskill(IChaoskillWithLevel ChaoskillWithLevel)
    {
        public Sprite? ChaoskillIcon { get; set; }
        public Sprite? ChaoskillFrame { get; set; }
    }

    /// <param name="CategoryKey">of skills with one key only one can be chosen</param>
    public sealed record Partskill(ResearchPartSkillModel ResearchSkillModel, bool DefaultSelected = false, int CategoryKey = 0, bool IsNew = false)
    {
        public long Id => ResearchSkillModel.ID;
        public Sprite? PartSkillIcon { get; set; }
        public Sprite? PartSkillFrame { get; set; }

        /// <summary>By their ids; of several the strongest is proposed.</summary>
        public static List<Partskill> Of(IEnumerable<ResearchPartSkillModel> skills)
        {
            // The effect type outweighs the value: type 2 with value 5 ranks above type 1 with
            // value 20.
            var ranked = skills.OrderByDescending(static skill => skill.EffectType).ThenByDescending(static skill => skill.EffectValue).ToList();
            // The proposal is marked by rank before the list is put in the order of ids, so the
            // mark stays with the strongest skill. If the ranking is 7, 3, 5, then 7 is proposed
            // and the list reads 3, 5, 7. A lone skill is not proposed.
            return [.. ranked.Select((skill, place) => new Partskill(skill, place == 0 && ranked.Count > 1)).OrderBy(static skill => skill.Id)];
        }
    }

    /// <param name="IsAdditionalSpecialEffect">an event's bonus has brought it</param>
    public sealed record DropItem(ICommonItemRewardInfo ItemRewardInfo, bool IsAdditionalSpecialEffect = false)
    {
        public Sprite? Sprite { get; set; }
    }

    public sealed record CardData(CardModel CardModel, AddData Gain)
    {
        public string CardCharaName => CardModel.CharaModel.CharaName;
        public Sprite? CardSprite { get; set; }
    }

    /// <summary>A gauge of the last page.</summary>
    public abstract record BondData(AddData Gain)
    {
        /// <summary>
        /// Stays false unless whoever creates the record sets it, which the constructor of
        /// ResearchResultProgressData does not do.
        /// </summary>
        public bool IsActiveCamagin { get; init; }
    }

    public sealed record DearnessData(AddData Gain, string CharaName) : BondData(Gain);

    public sealed record DearnessClassData(AddData Gain, string ClassName) : BondData(Gain)
    {
        public Sprite? Sprite { get; set; }
    }

    public sealed record UserRankData(AddData Gain) : BondData(Gain);
}
