namespace Pelso.CommonComponent;

/// <summary>A button that tells its screen what the template says it is for.</summary>
public abstract class ActionButton<TAction> : Component where TAction : struct, Enum
{
    [Field] TAction _buttonAction;
    [Field] OskorButton _button = null!;
    [Field] int _arg;

    public Action<TAction, int>? ActionSetButtonEvent { get; set; }
    public TAction ButtonActionType => _buttonAction;
    public int Arg => _arg;

    public void ButtonAction() => ActionSetButtonEvent?.Invoke(_buttonAction, _arg);
    public void SetEnable(bool isEnable) => _button.Interactable = isEnable;

    protected override void OnCreated() => _button.Clicked += ButtonAction;
}
