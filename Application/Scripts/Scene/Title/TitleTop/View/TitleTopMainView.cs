/*
 * Draws the opening and the title for a presenter that decides on the order. Init comes first and
 * puts the animated parts out of sight; each part then has its own methods to come and go. The
 * touch area opens only when the title has come in, and the corner shows the version and, for a
 * known player, an id that a tap reveals or hides.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Title;

/// <summary>The opening, the title itself and the two small texts in its corner.</summary>
public sealed class TitleTopMainView : ViewBase
{
    const string CompanyLogoPath = "Application/Resource/Symbols/Logo/Company/{0}.png";

    [Field] Animator _splashAnimator = null!;
    [Field] Animator _cautionAnimator = null!;
    [Field] Animator _companyAnimator = null!;
    [Field] OskorImage _companyLogoImage = null!;
    [Field] Animator _titleAnimator = null!;
    [Field] Animator _invitationAnimator = null!;
    [Field] OskorButton _titleButton = null!;
    [Field] SceneObject _titleTouchArea = null!;
    [Field] OskorButton _menuButton = null!;
    [Field] Text _appVersion = null!;
    [Field] Text _userId = null!;
    [Field] OskorButton _userIdButton = null!;

    bool _isShowUserId;

    public Observable<Unit> OnClickTitleScreen => _titleButton.OnClickAsObservable();
    public Observable<Unit> OnClickMenuButton => _menuButton.OnClickAsObservable();

    public void Init()
    {
        // Closed until PlayTitleInAnimtion has finished, so the title takes no taps during the
        // opening.
        _titleTouchArea.SetActive(false);
        foreach (var animator in new[] { _splashAnimator, _cautionAnimator, _companyAnimator, _titleAnimator }) animator.Off().Forget("title");
    }

    public Task PlaySplashInAnimtion(CancellationToken cancellationToken) => PlayIn(_splashAnimator, cancellationToken);
    public Task PlaySplashOutAnimtion(CancellationToken cancellationToken) => _splashAnimator.Out(cancellationToken);
    public Task PlayCautionInAnimtion(CancellationToken cancellationToken) => PlayIn(_cautionAnimator, cancellationToken);
    public Task PlayCautionOutAnimtion(CancellationToken cancellationToken) => _cautionAnimator.Out(cancellationToken);
    public Task PlayCompanyInAnimtion(CancellationToken cancellationToken) => PlayIn(_companyAnimator, cancellationToken);
    public Task PlayCompanyOutAnimtion(CancellationToken cancellationToken) => _companyAnimator.Out(cancellationToken);

    public async Task PlayTitleInAnimtion(CancellationToken cancellationToken)
    {
        await _titleAnimator.In(cancellationToken);
        // Comes after the animation; if that is cancelled, the area stays closed.
        _titleTouchArea.SetActive(true);
    }

    public Task PlayTitleOutAnimation(CancellationToken cancellationToken) => _titleAnimator.Out(cancellationToken);

    /// <summary>The sign that asks for a tap has no business beneath a dialog.</summary>
    public void ShowInvitation(bool isShown)
    {
        // Callers bring the sign back after a dialog or a failed start, when the scene may already
        // be gone; then there is no animator left to play.
        if (!IsDestroyed) _invitationAnimator.Play(isShown ? "In" : "Out");
    }

    public async Task SetCompanyLogImage(string spriteName, CancellationToken cancellationToken)
    {
        var image = _companyLogoImage;
        // The name fills the path, so "LogoCompany_0002" loads "LogoCompany_0002.png" from the
        // company folder. The old logo stays until the new one is loaded.
        image.Sprite = await ResourceManager.Load<Sprite>(string.Format(CompanyLogoPath, spriteName), cancellationToken, cancellationToken);
    }

    /// <summary>Without a player only the version is known.</summary>
    public void SetLeftTopView(UserStatusModel? userStatusModel, CancellationToken cancellationToken)
    {
        _appVersion.Value = string.Format(Text("AppVersion"), typeof(TitleTopMainView).Assembly.GetName().Version!.ToString(3));
        if (userStatusModel == null)
        {
            // Without an id there is nothing to reveal, so the button goes and no click is
            // listened for.
            _userIdButton.Object.SetActive(false);
            return;
        }
        var hidden = Text("UserId_Hidden");
        var shown = string.Format(Text("UserId"), userStatusModel.OpenId);
        _userId.Value = hidden;
        // Both texts are made beforehand, and a click only swaps them, beginning with the hidden
        // one. Each call adds a listener that lasts until the token is cancelled; two at once
        // would undo each other's swap, so call this once per scene.
        _userIdButton.OnClickAsObservable().Subscribe(_ =>
        {
            _isShowUserId = !_isShowUserId;
            _userId.Value = _isShowUserId ? shown : hidden;
        }).RegisterTo(cancellationToken);
    }

    static string Text(string key) => StringCategory.UITitle.Text(key);

    static async Task PlayIn(Animator animator, CancellationToken cancellationToken)
    {
        // On follows once In has ended, so the caller's wait covers both.
        await animator.In(cancellationToken);
        await animator.On(cancellationToken);
    }
}
