using Pelso.CommonComponent.BattleDeck;
using Pelso.Rules.Battle;

namespace Pelso.Scene.StandardBattle;

public static partial class BattleCommon
{
    public enum TargetType { None, Self, All, Other, Target }
    public enum OtherType { Class = 1, Chara }

    /// <summary>Include adds the advantage of the strong colour; Confirmed leaves out the skills by chance. The others change nothing.</summary>
    [Flags]
    public enum CalcAttribute { None = 0, Disappear = 1, Exist = 2, Include = 4, Confirmed = 8 }

    /// <param name="SelfChaosonte">the stone that has the skill</param>
    public readonly record struct ArgsStrunct(ChaostoneValue SelfChaosonte, ChaoskillModel.ChaoskillInfoWithLevel Chaoskill,
        IReadOnlyList<ChaostoneValue> DeckChaostones, int EffectiveAttribute, CalcAttribute CalcAttribute);

    /// <summary>The power of one stone while gains are added to it.</summary>
    public sealed class ChaostoneValue(BattleDeckChaostone slot) : IBattleStone
    {
        public BattleDeckChaostone ChaostoneModel => slot;
        public int BaseValue { get; } = slot.Total;
        public int Total { get; set; } = slot.Total;

        CAttributeType IBattleStone.Color => (CAttributeType)slot.AttributeType;
        long IBattleStone.CharaGroupId => slot.CharaModel.CharaGroupId;
        long IBattleStone.ClassId => slot.CharaModel.ClassId;

        public int GetValue(CAttributeType attribute) => slot.GetAttributeValue(attribute)!.Value;
        public void Add(int value) => Total += value;

        int IBattleStone.ColorValue(CAttributeType color) => GetValue(color);
    }

    /// <summary>The skills of one slot that take part.</summary>
    public sealed record DeckActiveSkill(
        CBattleDeckPosition DeckPosition, BattleDeckChaostone ChaostoneModel, IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> Chaoskills)
    {
        public DeckActiveSkill(CBattleDeckPosition position, BattleDeckChaostone slot) : this(position, slot, slot.Chaoskills) { }

        /// <summary>Those of the fired skills that the stone has, at its levels.</summary>
        public DeckActiveSkill(CBattleDeckPosition position, BattleDeckChaostone slot, ChaoskillModelCollection fired) : this(position, slot,
            fired.SelectMany(skill => slot.Chaoskills.Where(held => held.ChaoskillId == skill?.ChaoskillId).Take(1)).ToList()) { }
    }

    /// <summary>A skill's effect, with what a class event adds to it.</summary>
    public sealed class SkillCalcAddValue(ClassEventModel? classEvent = null)
    {
        public int Calc(BattleLinkSkillModel link) => link.EffectValue
            + (classEvent?.SpecialEffectBattleLinkSkillModelCollection.Find(effect => effect.BattleLinkSkillId == link.BattleLinkSkillId)?.EffectValue ?? 0);

        public int Calc(ChaoskillModel.ChaoskillInfoWithLevel skill) => skill.EffectValue
            + (classEvent?.SpecialEffectChaoskillModelCollection.Find(effect => effect.ChaoskillId == skill.ChaoskillId)?.EffectValue ?? 0);

        internal BattleLink Of(BattleLinkSkillModel link) => new(link.EffectType, Calc(link));

        internal BattleSkill Of(ChaoskillModel.ChaoskillInfoWithLevel skill) =>
            new(skill.EffectType, Calc(skill), skill.ChaoskillModel.GetTriggerConditionListValues(), skill.ChaoskillModel.GetChaoskillEffectTargetList());
    }

    sealed class KnownCast : IBattleCast
    {
        public IEnumerable<long> GroupsOfClass(long classId) =>
            DomainModelManager.GetCharaModelCollectionByClassId(classId).Select(static chara => chara.CharaGroupId);
        public long? GroupOfChara(long charaId) => DomainModelManager.GetCharaModel(charaId)?.CharaGroupId;
    }
}
