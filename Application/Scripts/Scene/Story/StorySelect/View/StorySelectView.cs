using Pelso.Engine.Animation;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The backgrounds behind all lists: a plain one, and one that stands back for reading.</summary>
public sealed class StorySelectView : ViewBase
{
    [Field] Animator _bgCtrlAnim = null!, _blurBgCtrlAnim = null!;
    [Field] OskorImage _bgImage = null!, _blurBgImage = null!;
    Animator? _shown;

    public Task BgIn(Sprite? picture, CancellationToken cancellationToken) => Show(_bgCtrlAnim, _bgImage, picture, cancellationToken);
    public Task BlurBgIn(Sprite? picture, CancellationToken cancellationToken) => Show(_blurBgCtrlAnim, _blurBgImage, picture, cancellationToken);

    Task Show(Animator layer, OskorImage image, Sprite? picture, CancellationToken cancellationToken)
    {
        image.Sprite = picture;
        if (layer == _shown) return Task.CompletedTask;
        _shown?.Play("Out");
        return (_shown = layer).In(cancellationToken);
    }
}
