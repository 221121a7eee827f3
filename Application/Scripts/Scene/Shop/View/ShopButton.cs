using OskorUI.ColorManagement;

namespace Pelso.Scene.Shop;

/// <summary>Lies on a button, and reports what its template says that the button stands for.</summary>
public sealed class ShopButton : Component
{
    [Field] ShopDefines.ButtonAction _buttonAction;
    [Field(Optional = true)] OskorColorSetController? _colorSet;
    [Field(Optional = true)] int _arg;

    public ShopDefines.ButtonAction ButtonActionType => _buttonAction;
    public Action<ShopDefines.ButtonAction, int>? ActionButton { get; set; }

    public void ButtonAction() => ActionButton?.Invoke(_buttonAction, _arg);
    public void SetColor(int index) => _colorSet?.applyingColorSetIndex = index;

    protected override void OnCreated() => GetComponent<OskorButton>()!.OnClickAsObservable().Subscribe(_ => ButtonAction()).RegisterTo(Object.Token);
}
