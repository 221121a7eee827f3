using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class PrivateSwitch : Component
{
    [Field] OskorButton _button = null!;
    [Field] Animator _privateAnim = null!;

    bool? _isPrivate;

    public OskorButton Button => _button;
    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    /// <summary>The first state is simply there; later ones flip.</summary>
    public void Show(bool isPrivate)
    {
        if (isPrivate != _isPrivate) _privateAnim.Play((_isPrivate == null ? "" : "Flip") + (isPrivate ? "On" : "Off"));
        _isPrivate = isPrivate;
    }

    // A dialog is filled while it is hidden, when no animator plays.
    protected override void OnStart() => _privateAnim.Play(_isPrivate == true ? "On" : "Off");
}
