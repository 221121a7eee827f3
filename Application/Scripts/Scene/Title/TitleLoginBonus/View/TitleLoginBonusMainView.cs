using Pelso.Engine.Animation;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>What all kinds of bonus share: the background, the banner for a finished card, and the tap that leads on.</summary>
public sealed class TitleLoginBonusMainView : ViewBase
{
    [Field] OskorImage _back = null!;
    [Field] Animator _completeAnim = null!;
    [Field] ScreenTouchView _screenTouch = null!;

    public ScreenTouchView ScreenTouch => _screenTouch;

    public void SetBack(Sprite sprite) => _back.Sprite = sprite;

    public Task PlayCompleteIn(CancellationToken token)
    {
        LoginBonusCommon.PlaySeComplete();
        return _completeAnim.In(token);
    }
}

public sealed class TitleLoginBonusBalloonView : Component
{
    [Field] Animator _animator = null!;
    [Field] OskorText _textCharaName = null!, _textSerif = null!;

    public Task In(long charaId, string line, CancellationToken token)
    {
        (_textCharaName.Value, _textSerif.Value) = (StringCategory.CharaFullName.Text($"CharaFullName{charaId}"), line);
        return _animator.In(token);
    }

    public async Task ChangeText(string line, CancellationToken token)
    {
        await _animator.Out(token);
        _textSerif.Value = line;
        await _animator.In(token);
    }
}
