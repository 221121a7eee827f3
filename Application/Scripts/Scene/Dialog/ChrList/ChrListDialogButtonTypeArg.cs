using static Pelso.Scene.Dialog.ChrList.ChrListDialogDefines;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>A button whose template says what it asks of the list.</summary>
public sealed class ChrListDialogButtonTypeArg : Component
{
    [Field] OskorButton _button = null!;
    [Field] ButtonActionType _actionType;
    [Field] int _arg;

    public Action<ButtonActionType, int>? ActionClick { get; set; }

    protected override void OnCreated() => _button.OnClickAsObservable().Bind(() => ActionClick?.Invoke(_actionType, _arg), Object.Token);
}
