/*
 * Adapts stone power, skill gains and the enemy gauge to an event battle by passing the event's
 * model to the shared battle formulas. The gauge is worked out in full at construction, from the
 * HP, the earlier damage and the rest that the scene arguments carry, so it does not depend on the
 * result being set afterwards.
 */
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

    /// <summary>
    /// Gives the stone's gain calculation the same event as the power calculations above, so that
    /// gains and totals rest on the same terms.
    /// </summary>
    protected override BattleSkillGainData GetBattleSkillGainData(ChaostoneData stone, CAttributeType attribute) =>
        new BattleSkillGainDataClassEvent(stone, attribute, args.ClassEventModel);

    protected override EnemyGaugeData GetEnemyGaugeData() => new EnemyGaugeDataClassEvent(GetCharaCount(), args);

    sealed class BattleSkillGainDataClassEvent(ChaostoneData owner, CAttributeType advantage, ClassEventModel classEvent) : BattleSkillGainData(owner, advantage)
    {
        protected override List<(BattleCommon.ChaostoneValue Value, int Gain)> CalcChaostonValue(BattleCommon.ChaostoneValue self,
            ChaoskillModel.ChaoskillInfoWithLevel skill, List<BattleCommon.ChaostoneValue> deck, CAttributeType attribute) =>
            BattleCommon.CalcChaostone(self, skill, deck, (int)attribute, classEvent);
    }

    sealed class EnemyGaugeDataClassEvent : EnemyGaugeData
    {
        /// <summary>
        /// With 1000 HP, 200 damage dealt earlier and a rest of 500, the gauge runs from 0.8 to
        /// 0.5.
        /// </summary>
        public EnemyGaugeDataClassEvent(int count, StandardBattleIngameScene.SceneArgsClassEvent args) : base(count)
        {
            (FillStart, FillFinish) = ((float)(args.MaxHp - args.CurrentTotalDamage) / args.MaxHp, (float)args.RestHp / args.MaxHp);
            // The fall shared evenly by the figures: 0.3 over a count of 5 is 0.06 for each.
            Decrease = (FillStart - FillFinish) / count;
        }

        /// <summary>The boss's rest has said it already.</summary>
        public override void SetWin(bool isWin) { }
    }
}
