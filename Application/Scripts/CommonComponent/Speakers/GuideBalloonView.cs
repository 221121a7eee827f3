/*
 * Shows a line of speech in a balloon, which goes out before its words change and comes in again
 * with the new ones.
 */
using Pelso.Engine.Animation;
using Pelso.Scene;

namespace Pelso.CommonComponent;

public abstract class GuideBalloonView : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] Text _textName = null!, _textSerif = null!;

    bool _isShown;

    /// <summary>The words change while the balloon is out of view.</summary>
    public async Task ChangeText(string line, CancellationToken cancellationToken)
    {
        // Nothing is out yet at the first call, so only later ones wait for the way out.
        if (_isShown) await _animator.Out(cancellationToken);
        (_textName.Value, _textSerif.Value, _isShown) = (StringCategory.CharaShortName.Text("CharaShortName18"), line, true);
        await _animator.In(cancellationToken);
    }
}
