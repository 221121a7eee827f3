/*
 * Draws a mission's progress as a bar, a colour set and a count, and swaps the count for the clear
 * mark when count and target are equal.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Mission;

public abstract class MissionCommonGaugeView : Component
{
    [Field(Word = "barImage")] OskorImage BarImage = null!;
    [Field(Word = "spriteNum")] MissionCommonUISptiteNumViewBase SpriteNum = null!;
    [Field(Word = "clearCanvas")] SceneObject ClearCanvas = null!;
    [Field(Word = "gaugeColors")] OskorColorSetController ColorSetController = null!;

    public void SetGauge(int clearCount, int maxValue)
    {
        var isComplete = clearCount == maxValue;
        // The cast keeps the fraction: 3 of 10 fills 0.3. Equal values skip the division, so 0 of
        // 0 gives a full bar.
        BarImage.FillAmount = isComplete ? 1 : Math.Min(1, (float)clearCount / maxValue);
        ColorSetController.applyingColorSetIndex = isComplete ? 1 : 0;
        ClearCanvas.SetActive(isComplete);
        SpriteNum.SetValue(clearCount, maxValue);
        SpriteNum.SetActive(!isComplete);
    }
}
