/*
 * Ties a button to an action and a number from the template, and reports both on a tap.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>Reports a tap with what the template says it stands for.</summary>
public sealed class ClassEventBattleLevelViewButton : Component
{
    [Field] ClassEventBattleLevelDefines.ButtonAction _buttonAction;
    [Field] OskorButton _button = null!;
    [Field] int _arg;
    /// <summary>
    /// Buttons without this animator ignore BonusActive.
    /// </summary>
    [Field(Optional = true)] Animator? _bonusLook;

    public CEventBattleDifficulty Difficulty => (CEventBattleDifficulty)_arg;

    public void BonusActive(bool isActive) => _bonusLook?.Pose(isActive ? "Bonus" : "Disabled");

    /// <summary>
    /// Each call adds a subscription that lasts until Object.Token is cancelled, so calling twice
    /// reports a tap twice.
    /// </summary>
    public void SetButtonAction(Action<ClassEventBattleLevelDefines.ButtonAction, int> action) =>
        _button.OnClickAsObservable().Subscribe(_ => action(_buttonAction, _arg)).RegisterTo(Object.Token);
}
