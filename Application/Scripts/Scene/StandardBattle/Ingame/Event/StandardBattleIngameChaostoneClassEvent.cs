namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The gauge begins where the last battle has left the boss.</summary>
public sealed class StandardBattleIngameChaostoneClassEvent(StandardBattleIngameScene.SceneArgsClassEvent args, CAttributeType advantage)
    : StandardBattleIngameChaostone(args.BattleDeckChaostone, advantage, args.ClassEventModel)
{
    protected override EnemyGaugeData GetEnemyGaugeData() => new EnemyGaugeDataClassEvent(GetCharaCount(), args);

    sealed class EnemyGaugeDataClassEvent : EnemyGaugeData
    {
        public EnemyGaugeDataClassEvent(int count, StandardBattleIngameScene.SceneArgsClassEvent args) : base(count)
        {
            (FillStart, FillFinish) = ((float)(args.MaxHp - args.CurrentTotalDamage) / args.MaxHp, (float)args.RestHp / args.MaxHp);
            Decrease = (FillStart - FillFinish) / count;
        }

        /// <summary>The boss's rest has said it already.</summary>
        public override void SetWin(bool isWin) { }
    }
}
