using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>What the hero says. Where it is not to play, the balloon is simply off.</summary>
public sealed class HomeTopBalloonView : ViewBase
{
    [Field] Animator _animator = null!;
    [Field] Text _nameText = null!, _lineText = null!;

    /// <summary>Set by the last entrance or exit, and a change of words that is still under way keeps to it.</summary>
    bool _isAway;

    public bool IsPlaying { get; private set; }

    public void SetText(string name, string line) => (_nameText.Value, _lineText.Value) = (name, line);

    public Task In(bool isPlay, CancellationToken cancellationToken)
    {
        _isAway = false;
        return Play(isPlay, () => _animator.In(cancellationToken), cancellationToken);
    }

    public Task Out(bool isPlay, CancellationToken cancellationToken)
    {
        _isAway = true;
        return Play(isPlay, () => _animator.Out(cancellationToken), cancellationToken);
    }

    public Task ChangeText(bool isPlay, string name, string line, CancellationToken cancellationToken)
    {
        var change = Change();
        return Play(isPlay, () => change, cancellationToken);

        async Task Change()
        {
            await _animator.Out(cancellationToken);
            SetText(name, line);
            if (!_isAway) await _animator.In(cancellationToken);
        }
    }

    async Task Play(bool isPlay, Func<Task> motion, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        IsPlaying = isPlay;
        try { await (isPlay ? motion() : _animator.Off(cancellationToken)); }
        finally { IsPlaying = false; }
    }
}
