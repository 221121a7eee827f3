/*
 * Lets the player leaf through the heroes while the download runs. Prepare shows the current hero
 * and wires the buttons and the back key; Start then speaks the first line, downloads the deck,
 * writes out the sounds, switches to the downloaded content and moves on. Page turns and download
 * share nothing but the screen, so neither waits for the other.
 */
namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly TitleDownloadModelScene _modelScene = roles.Model<TitleDownloadModelScene>();
    readonly TitleDownloadModelProfile _modelProfile = roles.Model<TitleDownloadModelProfile>();
    readonly TitleDownloadModelDownload _modelDownload = roles.Model<TitleDownloadModelDownload>();
    readonly TitleDownloadViewMain _viewMain = roles.View<TitleDownloadViewMain>();
    readonly TitleDownloadViewDownloadProgress _viewDownloadProgress = roles.View<TitleDownloadViewDownloadProgress>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewMain.SetProfileInfo(_modelProfile.CurrentProfileInfo);
        _viewDownloadProgress.Init();
        _viewMain.OnClickPrevButton.Subscribe(_ => Turn(_modelProfile.SetPrevProfileInfo)).RegisterTo(CancellationTokenOnSceneUnload);
        _viewMain.OnClickNextButton.Subscribe(_ => Turn(_modelProfile.SetNextProfileInfo)).RegisterTo(CancellationTokenOnSceneUnload);
        SetBackKeyAction();
        return Task.CompletedTask;
    }

    /// <summary>The move that has brought the scene here waits for this; the switch in the middle ends the scene, so its token must not stop it.</summary>
    public override async Task Start(CancellationToken cancellationToken)
    {
        _modelProfile.CurrentProfileInfo.PlayVoice();
        // Taps are let through only during the download and the writing of sounds, so the page
        // buttons work then; the holds are back before the content is switched.
        using (ScreenTapManager.SuspendHolds())
        {
            var deck = _modelDownload.GetDownloadDeck();
            // Attached before the download starts, so that no early report is missed.
            deck.DownloadProgressListener += (progress, _) => _viewDownloadProgress.SetDownloadProgressValue(progress.Progress);
            await ResourceManager.Download(deck, false, true, cancellationToken);
            await DownloadedContent.WriteSounds(cancellationToken);
        }
        // Sets the display to 100 percent whatever the last report was.
        _viewDownloadProgress.OnEnd();
        using var source = new CancellationTokenSource();
        await DownloadedContent.SwitchTo(source.Token);
        await DownloadedContent.Begin(source.Token);
        _modelScene.MoveToNextScene();
    }

    /// <summary>
    /// The action registers itself again after each press, so that the key goes on turning pages.
    /// </summary>
    void SetBackKeyAction() => BackActionManager.SetBackKeyAction(() =>
    {
        Turn(_modelProfile.SetNextProfileInfo);
        SetBackKeyAction();
    }, CancellationTokenOnSceneUnload);

    void Turn(Action change)
    {
        SoundManager.PlaySeTap();
        // The change must come before the voice and the page, since both read the current hero
        // from the model.
        change();
        _modelProfile.CurrentProfileInfo.PlayVoice();
        _viewMain.SetProfileInfo(_modelProfile.CurrentProfileInfo);
    }
}
