using Pelso.Engine.Animation;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The backgrounds behind all lists: a plain one, and a blurred one that stands back for reading.</summary>
public sealed class StorySelectView : ViewBase
{
    const long ClassIdCorrection = 1000;

    [Field] Animator _bgCtrlAnim = null!, _blurBgCtrlAnim = null!;
    /// <summary>Both out of focus, this one less: words on signs would end at the panels.</summary>
    [Field] BlurredImage _bgImage = null!;
    [Field] BlurredImage _blurBgImage = null!;
    /// <summary>Seen only until the first picture has come in.</summary>
    [Field] SceneObject _ground = null!;
    StorySelectModelBg _bgModel = null!;
    Animator? _shown;

    public void Init(StorySelectModelBg model) => _bgModel = model;

    public void SetBGImageByStoryBg(long id) => _bgImage.Sharp = _bgModel.GetStoryBgSprite(id);
    public void SetBGImageByEventBg(long eventId) => _bgImage.Sharp = _bgModel.GetStorySelevtEventBgSprite(eventId);
    public void SetBlurBGImageByStoryBg(long chapter, long part) => _blurBgImage.Sharp = _bgModel.GetMainStoryBg(chapter, part);
    public void SetBlurBGImageByClassBg(long classId) => _blurBgImage.Sharp = _bgModel.GetStoryBgSprite(classId + ClassIdCorrection);

    public Task BgIn(CancellationToken cancellationToken) => Show(_bgCtrlAnim, cancellationToken);
    public Task BlurBgIn(CancellationToken cancellationToken) => Show(_blurBgCtrlAnim, cancellationToken);

    async Task Show(Animator layer, CancellationToken cancellationToken)
    {
        if (layer == _shown) return;
        _shown?.Play("Out");
        await (_shown = layer).In(cancellationToken);
        _ground.SetActive(false);
    }
}
