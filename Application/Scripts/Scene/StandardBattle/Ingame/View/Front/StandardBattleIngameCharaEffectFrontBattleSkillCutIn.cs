/*
 * Adds to the shared cut-in the position of its stone, which the skill turn reads to find that
 * stone's skills and gains.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaEffectFrontBattleSkillCutIn : StandardBattleIngameCharaEffectFrontCutInBase
{
    public ChaostonePosition ChaostonePosition { get; private set; }

    public void SetCutInData(StandardBattleIngameCutIn.CutInData data, SKColor colour)
    {
        ChaostonePosition = data.ChaostonePosition;
        Show(data, colour);
    }
}
