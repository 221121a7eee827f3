/*
 * Gives the presenter one set of members for layouts whose templates have different parts. Values
 * come in through the setters, taps go out as observables, and In and Out play on the listed
 * animators together. An optional part that the template lacks is null, and the members allow for
 * that, so the presenter binds the same parts for each layout without asking which exist. The
 * classes at the end add nothing but a type, by which roles finds the view.
 */
using Pelso.Engine.Animation;
using static Pelso.Utility.PelsoAnimatorUtility;

namespace Pelso.Scene.Header;

/// <summary>One layout of the header. A value for a part that it lacks is dropped, and such a part is never tapped.</summary>
public abstract class HeaderViewTypeBase : ViewBase
{
    [Field] Animator[] _animatorList = null!;
    /// <summary>
    /// Not optional, unlike the buttons below: a layout is expected to have it.
    /// </summary>
    [Field] OskorButton _storageMenuButton = null!;
    [Field(Optional = true)] HeaderViewTitle? _viewTitle;
    [Field(Optional = true, Below = true)] HeaderViewSpriteNumHome? _viewRP, _viewBP, _viewCoin, _viewDiamond;
    [Field(Optional = true, Below = true)] OskorButton? _backButton, _fullScreenButton, _bpRecoveryButton, _rpRecoveryButton, _shopButton;

    public Observable<Unit> OnClickStorageButton => Taps(_storageMenuButton);
    public Observable<Unit> OnClickBackButton => Taps(_backButton);
    public Observable<Unit> OnClickFullScreenButton => Taps(_fullScreenButton);
    public Observable<Unit> OnClickBpRecoveryButton => Taps(_bpRecoveryButton);
    public Observable<Unit> OnClickRpRecoveryButton => Taps(_rpRecoveryButton);
    public Observable<Unit> OnClickShopButton => Taps(_shopButton);
    /// <summary>
    /// The help button belongs to the title, so a layout without a title has none.
    /// </summary>
    public Observable<Unit> OnTapHelpButton => _viewTitle?.OnTapHelpButton ?? Observable.Never<Unit>();

    /// <summary>
    /// Switches the whole layout; the presenter does so before In plays and after Out has ended.
    /// </summary>
    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void SetEnableBackButton(bool isEnabled)
    {
        if (_backButton != null) _backButton.Interactable = isEnabled;
    }

    public void SetRP(int value) => _viewRP?.SetValue(value);
    public void SetBP(int value) => _viewBP?.SetValue(value);
    public void SetCoin(int value) => _viewCoin?.SetValue(value);
    public void SetDiamond(int value) => _viewDiamond?.SetValue(value);
    public void SetTitleText(string text) => _viewTitle?.SetTitleText(text);
    public void SetTickerText(List<string> texts) => _viewTitle?.SetTickerText(texts);

    public Task In(CancellationToken cancellationToken) => PlayAnimAll(CommonAnimation.In, cancellationToken);
    public Task Out(CancellationToken cancellationToken) => PlayAnimAll(CommonAnimation.Out, cancellationToken);

    /// <summary>
    /// Ends when the slowest animator has ended, and at once if the list is empty.
    /// </summary>
    public Task PlayAnimAll(CommonAnimation key, CancellationToken cancellationToken) =>
        Task.WhenAll(_animatorList.Select(animator => animator.Play(key, cancellationToken)).ToArray());

    /// <summary>
    /// Never neither fires nor completes, so a binding to a missing button just stays silent until
    /// it is disposed.
    /// </summary>
    static Observable<Unit> Taps(OskorButton? button) => button?.OnClickAsObservable() ?? Observable.Never<Unit>();
}

/// <summary>
/// Each type here has its presenter: HeaderPresenterTypeHome asks roles for HeaderViewTypeHome.
/// </summary>
public sealed class HeaderViewTypeHome : HeaderViewTypeBase;
public sealed class HeaderViewTypeA : HeaderViewTypeBase;
public sealed class HeaderViewTypeB : HeaderViewTypeBase;
public sealed class HeaderViewTypeC : HeaderViewTypeBase;
public sealed class HeaderViewTypeD : HeaderViewTypeBase;
public sealed class HeaderViewTypeE : HeaderViewTypeBase;
public sealed class HeaderViewTypeF : HeaderViewTypeBase;
public sealed class HeaderViewTypeG : HeaderViewTypeBase;
public sealed class HeaderViewTypeH : HeaderViewTypeBase;
