/*
 * Takes long values for a digit row, where a number can outgrow an int.
 */
namespace Pelso.CommonComponent;

public abstract class SpriteNumViewLongBase : SpriteNumRow
{
    public abstract void SetValue(long value);

    public void SetSpriteNum(long value) => ShowDigits(value);
    public void SetCommas(long value) => ShowCommas(value);
    public void SetPlusMinus(long value) => ShowSign(Math.Sign(value));
}
