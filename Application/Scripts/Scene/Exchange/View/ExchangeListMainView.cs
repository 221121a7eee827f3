using Pelso.Engine.Animation;

namespace Pelso.Scene.Exchange;

public sealed class ExchangeListMainView : ViewBase
{
    [Field] Transform _linkPopup = null!;
    [Field] OskorImage _bgImage = null!;
    [Field] OskorButton _bgCheckButton = null!;
    [Field] Animator _bgCheckAnimator = null!;

    readonly LatestLoad _picture = new();

    public Transform LinkPopup => _linkPopup;

    /// <summary>A background fills the screen until it is tapped.</summary>
    public async Task Preview(ExchangeRewardContentModel background, CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            var path = DomainModelManager.GetHomeBgModelCollection(background.OptionId)[0].GetExchangeSampleBg02Path();
            await _picture.Show(this, path, sprite => _bgImage.Sprite = sprite, token);
            _bgCheckAnimator.Object.SetActive(true);
            await Task.WhenAll(HeaderManager.Out(token), _bgCheckAnimator.In(token));
        }
        await _bgCheckButton.OnClickAsObservable().FirstAsync(token);
        SoundManager.PlaySeCancel();
        await Task.WhenAll(HeaderManager.In(token), _bgCheckAnimator.Out(token));
        _bgCheckAnimator.Object.SetActive(false);
    }
}

public sealed class ExchangeListCharacterView : GuideView;

public sealed class ExchangeListBalloonView : GuideBalloonView;
