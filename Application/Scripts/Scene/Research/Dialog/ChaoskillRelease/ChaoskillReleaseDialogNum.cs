/*
 * Draws a number in CommonUI_Num01 pictures, with digits, commas and sign set from one value.
 */
namespace Pelso.Scene.Research;

public sealed class ChaoskillReleaseDialogNum : SpriteNumViewBase
{
    public override string SpriteSumFormat => "CommonUI_Num01_{0:00}";

    public override void SetValue(int value)
    {
        SetSpriteNum(value);
        SetCommas(value);
        SetPlusMinus(value);
    }
}
