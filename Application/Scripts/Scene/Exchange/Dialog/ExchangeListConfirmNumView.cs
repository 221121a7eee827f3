/*
 * Writes two numbers in sprites: the current one into this class's own digits and commas, the
 * maximum into those of the base row.
 */
namespace Pelso.Scene.Exchange;

/// <summary>What is left of a stock, before its whole.</summary>
public sealed class ExchangeListConfirmNumView : SpriteNumRow
{
    [Field] OskorImage[] _leftNumImage = null!;
    [Field] SceneObject[] _leftCommas = null!;

    public override string SpriteSumFormat => "CommonUI_Num01_{0:D2}";

    public void SetValue(int current, int maximum)
    {
        ShowDigits(current, _leftNumImage);
        ShowCommas(current, _leftCommas);
        ShowDigits(maximum);
        ShowCommas(maximum);
    }
}
