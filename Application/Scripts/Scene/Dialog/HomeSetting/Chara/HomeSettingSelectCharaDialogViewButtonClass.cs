using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>The tab of one team.</summary>
public sealed class HomeSettingSelectCharaDialogViewButtonClass : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] OskorButton _button = null!;
    [Field] Text _label = null!;
    [Field] CClassType _classType;

    bool _isSelected;

    public Observable<Unit> OnClick => _button.OnClickAsObservable();
    public CClassType ClassType => _classType;

    public void SetName(string name) => _label.Value = name;

    public void SetSelected(bool isSelected) => _animator.Play((_isSelected = isSelected) ? "Selected" : "UnSelected");

    /// <summary>The animator begins anew when the dialog's frame comes on.</summary>
    protected override void OnEnabled() => SetSelected(_isSelected);
}
