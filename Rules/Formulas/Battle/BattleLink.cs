/*
 * Works out what one link skill adds to one stone: the type picks which of the stone's values
 * counts, and BattlePower.Share takes the rate from it.
 */
using Pelso.Definitions;

namespace Pelso.Rules.Battle;

public readonly record struct BattleLink(CBattleLinkSkillEffectType Type, int Value)
{
    /// <summary>
    /// Small, middle and large read the same colour value, so the size of the effect lies in Value
    /// alone, in hundredths of a percent: 500 on a colour value of 1200 gives 1200 * 500 / 10000 =
    /// 60. A type not listed adds 0.
    /// </summary>
    public int GainOf(IBattleStone stone) => BattlePower.Share(Type switch
    {
        CBattleLinkSkillEffectType.RedSmall or CBattleLinkSkillEffectType.RedMiddle or CBattleLinkSkillEffectType.RedLarge
            => stone.ColorValue(CAttributeType.Red),
        CBattleLinkSkillEffectType.BlueSmall or CBattleLinkSkillEffectType.BlueMiddle or CBattleLinkSkillEffectType.BlueLarge
            => stone.ColorValue(CAttributeType.Blue),
        CBattleLinkSkillEffectType.YellowSmall or CBattleLinkSkillEffectType.YellowMiddle or CBattleLinkSkillEffectType.YellowLarge
            => stone.ColorValue(CAttributeType.Yellow),
        CBattleLinkSkillEffectType.GreenSmall or CBattleLinkSkillEffectType.GreenMiddle or CBattleLinkSkillEffectType.GreenLarge
            => stone.ColorValue(CAttributeType.Green),
        CBattleLinkSkillEffectType.AllSmall or CBattleLinkSkillEffectType.AllMiddle or CBattleLinkSkillEffectType.AllLarge
            => stone.BaseValue,
        _ => 0,
    }, Value);
}
