/*
 * Gathers the views of the exchange scene for its presenters, and shows a background as a preview
 * over the page. For a preview, SetBgImage is awaited first and SetActiveBgCheck(true) second, so
 * that the picture is there when it slides in. SetActiveBgCheck(false) takes it away.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Exchange;

public sealed class ExchangeListMainView : ViewBase
{
    [Field] ExchangeListTopView _exchangeTopView = null!;
    [Field] ExchangeListView _exchangeItemListView = null!;
    [Field] ExchangeListCharacterView _characterView = null!;
    [Field] ExchangeListBalloonView _balloonView = null!;
    [Field] Transform _linkPopup = null!;
    [Field] OskorImage _bgImage = null!;
    [Field] OskorButton _bgCheckButton = null!;
    [Field] Animator _bgCheckAnimator = null!;

    readonly LatestLoad _picture = new();

    public ExchangeListTopView ExchangeTopView => _exchangeTopView;
    public ExchangeListView ExchangeItemListView => _exchangeItemListView;
    public ExchangeListCharacterView CharacterView => _characterView;
    public ExchangeListBalloonView BalloonView => _balloonView;
    public Transform LinkPopup => _linkPopup;
    public IconGrid ExchangeTopScrollContent => _exchangeTopView.List;
    public IconGrid ExchangeItemListScrollContent => _exchangeItemListView.List;
    public Observable<Unit> OnClickBgCheckButton => _bgCheckButton.OnClickAsObservable();

    /// <summary>
    /// Uses the first background found for the option id, so the collection must not be empty.
    /// </summary>
    public Task SetBgImage(ExchangeRewardContentModel background, CancellationToken token) => _picture.Show(
        this, DomainModelManager.GetHomeBgModelCollection(background.OptionId)[0].GetExchangeSampleBg02Path(), sprite => _bgImage.Sprite = sprite, token);

    /// <summary>
    /// Header and preview move at the same time and in opposite directions, and the task ends when
    /// both are done.
    /// </summary>
    public async Task SetActiveBgCheck(bool isShown, CancellationToken token)
    {
        // The object has to be active for the animation in both directions. It is switched off
        // only after the slide out, which would otherwise be cut short.
        _bgCheckAnimator.Object.SetActive(true);
        await (isShown
            ? Task.WhenAll(HeaderManager.Out(token), _bgCheckAnimator.In(token))
            : Task.WhenAll(HeaderManager.In(token), _bgCheckAnimator.Out(token)));
        _bgCheckAnimator.Object.SetActive(isShown);
    }
}

public sealed class ExchangeListBalloonView : GuideBalloonView;
