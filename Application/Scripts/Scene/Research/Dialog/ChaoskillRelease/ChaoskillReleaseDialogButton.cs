using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

/// <summary>A button that says what it stands for, and by how many levels.</summary>
public sealed class ChaoskillReleaseDialogButton : Component
{
    [Field] Press _buttonAction;
    [Field] int _arg;
    [Field] OskorButton _button = null!;

    public Action<Press, int>? ActionButton { get; set; }

    public void Disable(bool isDisabled) => _button.Interactable = !isDisabled;

    protected override void OnCreated() => _button.Clicked += () => ActionButton?.Invoke(_buttonAction, _arg);
}
