namespace Pelso.Scene.Mission;

public sealed class MissionCommonGaugeView : Component
{
    [Field] OskorImage _barImage = null!;
    [Field] SpriteNumViewBase _count = null!, _max = null!;
    [Field] SceneObject _digits = null!, _clearMark = null!;

    public void SetGauge(int clearCount, int maxValue)
    {
        var isComplete = clearCount == maxValue;
        _barImage.FillAmount = isComplete ? 1 : Math.Min(1, (float)clearCount / maxValue);
        _count.SetValue(clearCount);
        _max.SetValue(maxValue);
        _digits.SetActive(!isComplete);
        _clearMark.SetActive(isComplete);
    }
}
