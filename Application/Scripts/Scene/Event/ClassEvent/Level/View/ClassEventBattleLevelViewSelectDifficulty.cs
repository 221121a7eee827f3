/*
 * Hands one action to the difficulty buttons and sets the look of the bonus.
 */
namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelViewSelectDifficulty : ClassEventBattleLevelViewBase
{
    [Field] ClassEventBattleLevelViewButton[] _buttons = [];

    /// <summary>
    /// Needs a bonus button in the template. Only its look changes; the model decides about taps.
    /// </summary>
    public void SetBonusEnabled(bool isEnabled) => _buttons.First(static button => button.Difficulty == CEventBattleDifficulty.Bonus).BonusActive(isEnabled);

    public void SetButtonAction(Action<ClassEventBattleLevelDefines.ButtonAction, int> action)
    {
        foreach (var button in _buttons) button.SetButtonAction(action);
    }
}
