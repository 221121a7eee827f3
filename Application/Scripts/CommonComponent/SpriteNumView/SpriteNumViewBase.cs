/*
 * Takes int values for a digit row; subclasses decide in SetValue which parts to show.
 */
namespace Pelso.CommonComponent;

public abstract class SpriteNumViewBase : SpriteNumRow
{
    public abstract void SetValue(int value);

    public void SetSpriteNum(int value) => ShowDigits(value);
    public void SetCommas(int value) => ShowCommas(value);
    public void SetPlusMinus(int value) => ShowSign(Math.Sign(value));
}
