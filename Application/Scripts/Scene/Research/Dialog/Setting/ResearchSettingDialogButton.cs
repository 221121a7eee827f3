/*
 * Turns a click into a call of the given function with the action type set in the scene, bound to
 * the object's token.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchSettingDialogButton : Component
{
    [Field] ResearchSettingDialogDefines.ButtonActionType _buttonActionType;
    [Field] OskorButton _button = null!;

    public void SetButtonAction(Func<ResearchSettingDialogDefines.ButtonActionType, Task> action) =>
        _button.OnClickAsObservable().Bind(() => action(_buttonActionType), Object.Token);
}
