/*
 * Adapts the calculation of stone power and the enemy gauge to an event battle. The overrides hand
 * the event's model to the shared battle formulas, for the totals as well as for the gain of
 * single skills, so both rest on the same event. The gauge takes its start from the damage dealt
 * before this battle; its end is known only after SetWin.
 */
using Pelso.Scene.Event.ClassEvent;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The gauge begins where the last battle has left the boss.</summary>
public sealed class StandardBattleIngameChaostoneClassEvent(StandardBattleIngameScene.SceneArgsClassEvent args, CAttributeType advantage)
    : StandardBattleIngameChaostone(args.BattleDeckChaostone, advantage)
{
    protected override BattleCommon.SkillCalcAddValue GetSkillCalcAddValue() => new(args.ClassEventModel);

    protected override List<BattleCommon.ChaostoneValue> GetChaostoneEarchPower(
        List<BattleCommon.DeckActiveSkill> skills, BattleLinkSkillModelCollection links, CAttributeType attribute) =>
        BattleCommon.CalcChaostoneEachPower(skills, links, (int)attribute, args.ClassEventModel);

    protected override List<BattleCommon.ChaostoneValue> GetChaostoneEarchPowerWithOutEffectAttribute(
        List<BattleCommon.DeckActiveSkill> skills, BattleLinkSkillModelCollection links, CAttributeType attribute) =>
        BattleCommon.CalcChaostoneEachPowerWithOutEffectiveAttribute(skills, links, (int)attribute, args.ClassEventModel);

    protected override BattleSkillGainData GetBattleSkillGainData(ChaostoneData stone, CAttributeType attribute) =>
        new BattleSkillGainDataClassEvent(stone, attribute, args.ClassEventModel);

    protected override EnemyGaugeData GetEnemyGaugeData() => new EnemyGaugeDataClassEvent(GetCharaCount(), args);

    sealed class BattleSkillGainDataClassEvent(ChaostoneData owner, CAttributeType advantage, ClassEventModel classEvent)
        : BattleSkillGainData(owner, advantage)
    {
        /// <summary>
        /// Differs from the plain calculation by passing the event on.
        /// </summary>
        protected override List<(BattleCommon.ChaostoneValue Value, int Gain)> CalcChaostonValue(BattleCommon.ChaostoneValue self,
            ChaoskillModel.ChaoskillInfoWithLevel skill, List<BattleCommon.ChaostoneValue> deck, CAttributeType attribute) =>
            BattleCommon.CalcChaostone(self, skill, deck, (int)attribute, classEvent);
    }

    public sealed class EnemyGaugeDataClassEvent : EnemyGaugeData
    {
        /// <summary>
        /// The rest set here comes from HpAt; SetWin may still replace it, so the end of the gauge
        /// is not worked out yet.
        /// </summary>
        public EnemyGaugeDataClassEvent(int count, StandardBattleIngameScene.SceneArgsClassEvent args) : base(count)
        {
            (MaxHp, DisplayRestHp) = BattleClasssEventCommon.HpAt(args.EventBattleModel, args.BattleLevel);
            // The cast comes before the division, which would otherwise be done in whole numbers.
            // With 1000 HP and 200 damage dealt earlier the gauge starts at 0.8.
            FillStart = (float)(MaxHp - args.CurrentTotalDamage) / MaxHp;
        }

        public int MaxHp { get; }

        /// <summary>After this battle.</summary>
        public int DisplayRestHp { get; private set; }

        /// <summary>A win has cleared the damage in the boss's row.</summary>
        public override void SetWin(bool isWin)
        {
            // On a win the rest from HpAt does not stand for the end of this battle, so it is set
            // to 0 before the share is taken.
            if (isWin) DisplayRestHp = 0;
            FillFinish = (float)DisplayRestHp / MaxHp;
            // The fall is split evenly over Count steps: from 0.8 to 0.5 with a count of 5, each
            // step takes 0.06.
            Decrease = (FillStart - FillFinish) / Count;
        }
    }
}
