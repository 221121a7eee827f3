/*
 * Runs the home screen from entry to exit. The constructor hands the models to the base class,
 * CreatePresenters builds the main presenter and wires the header, and Start sets off the music
 * and then either the present box or the news. CreatePresenters must come before Start, because
 * _presenter is null until then. _isLeaving is shared with the news methods: once
 * BeforeSceneChange sets it, they open no further pages.
 */
using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Header;

namespace Pelso.Scene.Home.HomeTop;

public sealed partial class HomeTopFacilitator(HomeTopScene.SceneArgs? sceneArgs, SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new HomeTopModelPrefab(sceneRoot), new HomeTopModelBadge(), new HomeTopModelBanner(), new HomeTopModelVoice(), new HomeTopModelAnnoucement(),
    new HomeTopModelPriorityVoice(), new HomeTopModelBg(HomeTopCommon.GetBgModel(DomainModelManager.GetHomeSettingModel())))
{
    readonly HomeSettingModel _modelHomeSetting = DomainModelManager.GetHomeSettingModel();
    readonly bool _isTutorial = HomeTopCommon.IsTutorial();
    HomeTopPresenterMain _presenter = null!;
    /// <summary>
    /// SetFullScreen disposes this at each change of mode and makes a new source on entering full
    /// screen, whose token goes with the back key action.
    /// </summary>
    readonly Cancellation _hidden = new();
    bool _isFullScreen;

    public override HeaderType HeaderType => HeaderType.Home;

    protected override PresenterBase[] CreatePresenters()
    {
        _presenter = new(Roles);
        HomeTopCommon.StopVoice();
        HomeTopCommon.PlayBGM(_modelHomeSetting.HomeBGMModel);
        HeaderManager.ClearFullScreenAction();
        HeaderManager.ClearDialogAction();
        // Needs _presenter, and must follow the clearing above, which would otherwise take away
        // the action set here.
        SetFullScreenButton();
        SetBpRpButton();
        return _isTutorial ? [_presenter, new HomeTopPresenterTutorial(Roles)] : [_presenter];
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        HomeTopCommon.PlayBGM(_modelHomeSetting.HomeBGMModel);
        if (!_isTutorial)
        {
            _presenter.PlayStickerAnimation();
            _presenter.SetOnChangedValue();
        }
        // The news wait for the next visit rather than fall over the present box.
        if (sceneArgs is { FromGashaReplay: true }) PresentBoxCommon.OpenPresentBox(sceneArgs.PresentBoxContentNo, _presenter.UpdatePresentBadge, Roles.Token);
        else if (!_isTutorial) AnnouncementCarousel(Roles.Token).Forget("news");
        return base.Start(cancellationToken);
    }

    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        _isLeaving = true;
        HomeTopCommon.StopVoice();
        return base.BeforeSceneChange(cancellationToken);
    }

    void SetFullScreenButton()
    {
        HeaderManager.SetFullScreenAction(() => SetFullScreen(true).Forget("full screen"));
        _presenter.SetShowUI(() => SetFullScreen(false).Forget("full screen"));
    }

    async Task SetFullScreen(bool isFullScreen)
    {
        // _isFullScreen changes before the await below, so a second request for the same mode ends
        // here even while the animation still runs.
        if (_isFullScreen == isFullScreen) return;
        using var hold = ScreenTapManager.HoldTap();
        var token = Roles.Token;
        _isFullScreen = isFullScreen;
        _hidden.Dispose();
        if (isFullScreen)
        {
            SoundManager.PlaySeTap();
            _hidden.CreateCancellationTokenSource(token);
            BackActionManager.SetBackKeyAction(() => SetFullScreen(false).Forget("full screen"), _hidden.Token);
        }
        // The interface and the header move together, and taps stay held until both are done,
        // since the hold is disposed when the method ends.
        await (isFullScreen
            ? Task.WhenAll(_presenter.ShowFullScreen(token), HeaderManager.Out(token))
            : Task.WhenAll(_presenter.ShowUI(token), HeaderManager.In(token)));
    }

    void SetBpRpButton()
    {
        HeaderRefills.Offer(Roles.Token);
        HeaderManager.SetShopAction(static () =>
        {
            SoundManager.PlaySeTap();
            ShopManager.Display();
        });
    }
}
