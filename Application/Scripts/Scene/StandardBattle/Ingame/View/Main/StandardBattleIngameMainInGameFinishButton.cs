/*
 * Takes one press, lets its motion run out and then reports the end. The press stops further
 * raycasts and lowers _isLock, which makes OnUpdate watch the motion; once its time passes 1, the
 * button hides and calls ActionTriggerPressedEnd, which has to be set by then.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainInGameFinishButton : StandardBattleIngameMainAnimationBase, IStandardBattleIngameButton
{
    [Field] StandardBattleIngameButton _button = null!;
    [Field] CanvasGroup _canvasGroup = null!;

    /// <summary>
    /// True while there is no press to watch, so OnUpdate does nothing before one.
    /// </summary>
    bool _isLock = true;

    public Action ActionTriggerPressedEnd { get; set; } = null!;

    /// <summary>It can be pressed once.</summary>
    public void SetButtonAction(Action<ButtonAction> action) => _button.SetButtonAction(pressed =>
    {
        (_canvasGroup.BlocksRaycasts, _isLock) = (false, false);
        Anim.Pose("Pressed");
        action(pressed);
    });

    public void ManualButtonClickAction() => _button.ManualClickAction();

    protected override void OnUpdate()
    {
        if (_isLock || Anim.GetState().Time <= 1) return;
        // Raised before the callback, so one press reports its end once.
        _isLock = true;
        Hide();
        ActionTriggerPressedEnd();
    }
}
