/*
 * Shows a number in digit sprites, using the same value to place its commas.
 */
namespace Pelso.CommonComponent.ResearchRequestList;

public sealed class ResearchRequestListResearchNum : SpriteNumRow
{
    public override string SpriteSumFormat => "Research_Num01_{0:D2}";

    public void SetValue(int value)
    {
        ShowCommas(value);
        ShowDigits(value);
    }
}
