/*
 * Shows the full HP of a damaged boss, the rest, and a gauge of the two.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>What is left of a boss that has been fought.</summary>
public sealed class ClassEventBattleLevelPanelChallenging : Component
{
    [Field] ClassEventBattleLevelViewEventNum02 _numBaseHp = null!, _numCurrentHp = null!;
    [Field] Image _imageGauge = null!;

    public void Set(EventBattleModel battle, int level)
    {
        var (full, rest) = BattleClasssEventCommon.HpAt(battle, level);
        _numBaseHp.SetValue(full);
        _numCurrentHp.SetValue(rest);
        // The cast keeps the fraction: 250 left of 1,000 fills 0.25.
        _imageGauge.FillAmount = (float)rest / full;
    }
}
