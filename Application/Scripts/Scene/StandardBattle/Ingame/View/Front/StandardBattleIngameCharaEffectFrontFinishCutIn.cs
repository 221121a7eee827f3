using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Always of the first stone.</summary>
public sealed class StandardBattleIngameCharaEffectFrontFinishCutIn : StandardBattleIngameCharaEffectFrontCutInBase
{
    public void Set(StandardBattleIngameCutIn cutIn, Func<CChara, SKColor> colourOf)
    {
        var data = cutIn.Get(ChaostonePosition.Position1)!;
        Show(data, colourOf(data.Hero));
    }
}
