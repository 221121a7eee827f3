/*
 * Makes the panels of the battle list and sets where it opens. CreateLevelData makes one panel for
 * each level and notes the target that SetPosition may scroll to later. Levels come hardest first,
 * and both searches rest on that order.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The list of battles.</summary>
public sealed class StandardBattleLevelRightView : Component
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _panelView = null!;
    /// <summary>For the easiest battle that has not been won.</summary>
    [Field] Template _nextView = null!;

    Action<StandardBattleLevelDefines.ButtonAction, int> _action = null!;
    /// <summary>
    /// -1 when no battle has been won.
    /// </summary>
    int _targetIndex;

    public List<StandardBattleLevelPanelView> Panels { get; } = [];
    public bool IsAbleToAddElements => _scrollRect.isAbleToAddElements;

    public void SetButtonAction(Action<StandardBattleLevelDefines.ButtonAction, int> action) => _action = action;

    public void CreateLevelData(List<StandardBattleLevelData> levels, Func<Transform, IconItemView> createIcon)
    {
        _targetIndex = levels.FindIndex(static level => level.BattleModel.IsWin);
        // With lost, lost, won, won the target is 2 and next is 1. When all are won next is -1,
        // which no index equals, so every panel is the usual one.
        var next = levels.FindLastIndex(static level => !level.BattleModel.IsWin);
        foreach (var (index, level) in levels.Index())
        {
            var panel = (index == next ? _nextView : _panelView).Create(Transform).GetComponent<StandardBattleLevelPanelView>()!;
            _scrollRect.AddElementOfContent(panel.Rect);
            // Each pass has its own index, so a panel reports its own place. _action is read at
            // the tap.
            panel.SetButtonAction(action => _action(action, index));
            panel.SetLevelData(level, createIcon);
            Panels.Add(panel);
        }
    }

    /// <param name="climbs">from the foot of the list to the hardest battle that has been won</param>
    public void SetPosition(bool climbs)
    {
        _scrollRect.NormalizedPosition = default;
        if (climbs && _targetIndex >= 0) _scrollRect.MoveToTarget(_targetIndex, false);
    }
}
