using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class PrivateSwitch : Component
{
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;

    bool _isPrivate;

    public OskorButton Button => _button;
    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    public void Show(bool isPrivate)
    {
        if (isPrivate != _isPrivate) _animator.Play((_isPrivate = isPrivate) ? "FlipOn" : "FlipOff");
    }

    protected override void OnStart()
    {
        if (_isPrivate) _animator.Play("FlipOn");
    }
}
