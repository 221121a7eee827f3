/*
 * Shows the count and the target through the same digit and comma helpers of SpriteNumRow, the
 * count with their default images and the target with those held here.
 */
namespace Pelso.Scene.Mission;

/// <summary>A count and its target in digit pictures.</summary>
public abstract class MissionCommonUISptiteNumViewBase : SpriteNumRow
{
    [Field] OskorImage[] _numberMaxImages = null!;
    [Field] SceneObject _commaMax = null!;

    public void SetValue(int value, int maxValue)
    {
        SetSpriteNum(value);
        SetSpriteNumMax(maxValue);
    }

    void SetSpriteNum(int value)
    {
        ShowDigits(value);
        ShowCommas(value);
    }

    void SetSpriteNumMax(int value)
    {
        ShowDigits(value, _numberMaxImages);
        ShowCommas(value, [_commaMax]);
    }
}
