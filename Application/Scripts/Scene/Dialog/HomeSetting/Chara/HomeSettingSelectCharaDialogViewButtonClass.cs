using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>The tab of one team.</summary>
public sealed class HomeSettingSelectCharaDialogViewButtonClass : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] OskorButton _button = null!;
    [Field] Text _label = null!;
    [Field] CClassType _classType;

    public Animator Anim => _animator;
    public Observable<Unit> OnClick => _button.OnClickAsObservable();
    public CClassType ClassType => _classType;

    public void SetName(string name) => _label.Value = name;
}
