/*
 * Builds the list of a boss's levels. CreatePanel replaces the old panels with one per level, in
 * the order given by LevelsOf.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelViewSelectLevel : ClassEventBattleLevelViewBase
{
    [Field] ScrollView _scrollRect = null!;
    [Field] Template _levelPanel = null!;

    readonly List<SceneObject> _levelPanels = [];
    /// <summary>
    /// Read when a panel is tapped, so it must be set by then.
    /// </summary>
    Action<ClassEventBattleLevelDefines.ButtonAction, int> _action = null!;

    public void SetButtonAction(Action<ClassEventBattleLevelDefines.ButtonAction, int> action) => _action = action;

    public void CreatePanel(ClassEventBattleLevelData data)
    {
        foreach (var old in _levelPanels) old.Destroy();
        _levelPanels.Clear();
        foreach (var level in ClassEventBattleLevelCommon.LevelsOf(data.EventBattleModel!))
        {
            _levelPanels.Add(_levelPanel.Create(_scrollRect.Content!));
            var panel = _levelPanels[^1].GetComponent<ClassEventBattleLevelViewLevelPanel>()!;
            // Each panel's lambda holds its own level, which it adds to the reported action.
            panel.SetButtonAction(action => _action(action, level));
            panel.Set(data, level);
        }
        // A scroll still under way would otherwise carry the new list away from its start.
        _scrollRect.StopMovement();
        _scrollRect.Content!.AnchoredPosition = default;
    }
}
