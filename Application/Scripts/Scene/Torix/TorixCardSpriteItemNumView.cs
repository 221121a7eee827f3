namespace Pelso.Scene.Torix;

/// <summary>Two counts of an item side by side, such as those held and those needed.</summary>
public sealed class TorixCardSpriteItemNumView : SpriteNumRow
{
    [Field] OskorImage[] _leftNumImage = null!;
    [Field] SceneObject[] _leftCommas = null!;

    public override string SpriteSumFormat => "CommonUI_Num01_{0:D2}";

    public void SetValue(int currentNum, int maxNum)
    {
        ShowDigits(currentNum);
        ShowCommas(currentNum);
        ShowDigits(maxNum, _leftNumImage);
        ShowCommas(maxNum, _leftCommas);
    }

    public void SetTextColor(int colorIndex) => SetColorIndex(colorIndex);
}
