/*
 * Runs the title scene: splash and caution, two company logos, then the title with music and a
 * voice. Only after that does it listen for taps, which lead to StartGame or to the menu. The view
 * does the drawing, while this class keeps the order and the pauses. The whole opening hangs on
 * the token of the scene's unload, so it stops when the scene goes.
 */
namespace Pelso.Scene.Title.TitleTop;

/// <summary>Plays the opening, then leads the player into the game or into the title's menu.</summary>
public sealed partial class TitleTopPresenterMain(Roles roles) : PresenterBase(roles)
{
    const double SecondsToRead = 2, SecondsOfLogo = 1;

    readonly TitleTopMainView _mainView = roles.View<TitleTopMainView>();
    readonly TitleTopViewDownloadProgress _viewProgress = roles.View<TitleTopViewDownloadProgress>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _mainView.Init();
        return Task.CompletedTask;
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        var unload = CancellationTokenOnSceneUnload;
        await ShowCorner(unload);
        await _mainView.PlaySplashInAnimtion(unload);
        await Frames.Delay(SecondsToRead, unload);
        await _mainView.PlayCautionInAnimtion(unload);
        await Frames.Delay(SecondsToRead, unload);
        await Task.WhenAll(_mainView.PlaySplashOutAnimtion(unload), _mainView.PlayCautionOutAnimtion(unload));
        await ShowCompany(unload);
        // The logo is exchanged while none is shown, between the exit of the first and the
        // entrance of the second.
        await _mainView.SetCompanyLogImage("LogoCompany_0002", unload);
        await ShowCompany(unload);

        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0101", "Sound02_0101_1001");
        var caller = PelsoEnumUtility.GetRandom<CChara>();
        await _mainView.PlayTitleInAnimtion(unload);
        // A character drawn at random speaks the title; its number is padded to four digits, so 7
        // asks for the cue ending in "0007".
        SoundManager.PlayVoiceFromCueName($"Voice05_0001_0002_{(int)caller:0000}", null);
        // Subscribed last, so taps during the opening start nothing; both subscriptions end with
        // the scene.
        _mainView.OnClickTitleScreen.Subscribe(_ => StartGame().Forget("title start")).RegisterTo(unload);
        _mainView.OnClickMenuButton.Subscribe(_ => OpenMenu().Forget("title menu")).RegisterTo(unload);
    }

    public override Task Leave(CancellationToken cancellationToken) => _mainView.PlayTitleOutAnimation(CancellationTokenOnSceneUnload);

    async Task ShowCorner(CancellationToken cancellationToken)
    {
        // The player's data can be read only when nothing is left to request, create or accept,
        // and then only once it is ready. Otherwise null goes to the view, which shows the version
        // alone.
        var isPlayerKnown = !HttpRequestManager.IsNeetInitialRequests && !HttpRequestManager.IsNeedCreateUser && !HttpRequestManager.IsUpdateTermsOfService;
        if (isPlayerKnown) await DomainModelManager.WhenReady(cancellationToken);
        _mainView.SetLeftTopView(isPlayerKnown ? DomainModelManager.GetUserStatusModel() : null, cancellationToken);
    }

    async Task ShowCompany(CancellationToken cancellationToken)
    {
        await _mainView.PlayCompanyInAnimtion(cancellationToken);
        await Frames.Delay(SecondsOfLogo, cancellationToken);
        await _mainView.PlayCompanyOutAnimtion(cancellationToken);
    }

    async Task OpenMenu()
    {
        SoundManager.PlaySeTap();
        _mainView.ShowInvitation(false);
        // The invitation comes back even if the dialog fails or is cancelled.
        try { await DialogManager.Open<TitleMenuDialog>(null, CancellationTokenOnSceneUnload); }
        finally { _mainView.ShowInvitation(true); }
    }
}
