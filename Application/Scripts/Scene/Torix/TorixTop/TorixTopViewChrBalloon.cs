using Pelso.Engine.Animation;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopViewChrBalloon : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] Text _textName = null!, _textSerif = null!;

    bool _isShown;

    /// <summary>The words change while the balloon is out of view.</summary>
    public async Task ChangeText(string name, string line, CancellationToken cancellationToken)
    {
        if (_isShown) await _animator.Out(cancellationToken);
        (_textName.Value, _textSerif.Value, _isShown) = (name, line, true);
        await _animator.In(cancellationToken);
    }
}
