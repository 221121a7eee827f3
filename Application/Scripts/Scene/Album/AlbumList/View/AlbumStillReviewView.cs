using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumStillReviewView : Component
{
    [Field] OskorImage _stillImage = null!;
    /// <summary>Fills what an upright picture leaves of the screen.</summary>
    [Field] BlurredImage _backdrop = null!;
    [Field] OskorText _words = null!;
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;

    /// <param name="detail">stands beside an upright picture, which leaves room for it</param>
    public void SetSprite(Sprite still, string detail)
    {
        _words.Value = still.Size.X < still.Size.Y ? detail : "";
        _stillImage.Sprite = _backdrop.Sharp = still;
        var width = Rect.Size.X;
        _backdrop.Rect.SetSize(new(width, Math.Max(Rect.Size.Y, width * still.Size.Y / still.Size.X)));
    }

    /// <summary>Done when the still has come in. It stays until it is tapped.</summary>
    /// <param name="closed">follows once it has gone</param>
    public Task Show(Func<Task> closed, CancellationToken cancellationToken)
    {
        Object.SetActive(true);
        CloseOnTap(closed, cancellationToken).Forget("still");
        return _animator.In(cancellationToken);
    }

    async Task CloseOnTap(Func<Task> closed, CancellationToken cancellationToken)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        BackActionManager.SetBackKeyAction(_button.Press, shown.Token);
        await _button.OnClickAsObservable().FirstAsync(cancellationToken);
        shown.Cancel();
        SoundManager.PlaySeCancel();
        using var hold = ScreenTapManager.HoldTap();
        await Hide(cancellationToken);
        await closed();
    }

    async Task Hide(CancellationToken cancellationToken)
    {
        await _animator.Out(cancellationToken);
        Object.SetActive(false);
    }
}
