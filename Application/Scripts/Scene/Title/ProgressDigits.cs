namespace Pelso.Scene.Title;

/// <summary>Writes a share of 1 as a percentage in three digit groups, and fills a gauge.</summary>
static class ProgressDigits
{
    public static void Show(float value, SpriteNumViewBase whole, SpriteNumViewBase tenths, SpriteNumViewBase hundredths, OskorImage gauge)
    {
        var (percent, first, second) = Split(value);
        whole.SetValue(percent);
        tenths.SetValue(first);
        hundredths.SetValue(second);
        gauge.FillAmount = Math.Min(value, 1);
    }

    internal static (int Percent, int Tenths, int Hundredths) Split(float value)
    {
        var all = value >= 1 ? 10_000 : (int)(value * 10_000);
        return (all / 100, all % 100 / 10, all % 10);
    }
}
