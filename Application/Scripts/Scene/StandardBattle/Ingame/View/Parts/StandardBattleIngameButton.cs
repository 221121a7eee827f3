/*
 * Turns a tap into a call of one handler with the ButtonAction set in the scene, so several
 * buttons can share a handler.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public class StandardBattleIngameButton : Component, IStandardBattleIngameButton
{
    [Field] ButtonAction _buttonAction;
    [Field] OskorButton _button = null!;
    [Field(Optional = true)] Animator? _buttonAnimator;

    Action<ButtonAction>? _action;

    public ButtonAction ButtonAction => _buttonAction;

    public void SetButtonAction(Action<ButtonAction> action)
    {
        // Subscribes on the first call only. Later calls just replace the handler; a second
        // subscription would run it twice per tap.
        if (_action == null) _button.Clicked += ButtonClick;
        _action = action;
    }

    /// <summary>As a tap would, with its motion.</summary>
    public void ManualClickAction()
    {
        _buttonAnimator?.Play("Pressed");
        ButtonClick();
    }

    void ButtonClick() => _action?.Invoke(_buttonAction);
}
