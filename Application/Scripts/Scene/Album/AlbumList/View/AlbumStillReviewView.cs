using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumStillReviewView : Component
{
    [Field] OskorImage _stillImage = null!;
    [Field] OskorText _words = null!;
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;

    /// <param name="detail">stands beside an upright picture, which leaves room for it</param>
    public void SetStill(Sprite still, string detail)
    {
        _stillImage.Sprite = still;
        _words.Value = still.Size.X < still.Size.Y ? detail : "";
    }

    /// <summary>Done when it has been dismissed and has gone.</summary>
    public async Task Show(CancellationToken cancellationToken)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        Object.SetActive(true);
        var dismissed = _button.OnClickAsObservable().FirstAsync(cancellationToken);
        BackActionManager.SetBackKeyAction(_button.Press, shown.Token);
        await _animator.In(cancellationToken);
        await dismissed;
        shown.Cancel();
        await _animator.Out(cancellationToken);
        Object.SetActive(false);
    }
}
