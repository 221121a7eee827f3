/*
 * Passes a tap on to ActionClick with the action type set on the component. The index is 0 because
 * such a button has no place in the list; without a handler the tap does nothing.
 */
using static Pelso.Scene.Dialog.ChaostoneList.ChaostoneListDialogDefines;

namespace Pelso.Scene.Dialog.ChaostoneList;

public sealed class ChaostoneListButton : Component
{
    [Field] ClickActionType _actionType;
    [Field] OskorButton _button = null!;

    public ClickActionType ActionType => _actionType;
    public Action<ClickActionType, int>? ActionClick { get; set; }

    protected override void OnCreated() => _button.OnClickAsObservable().Subscribe(_ => ActionClick?.Invoke(_actionType, 0)).RegisterTo(Object.Token);
}
