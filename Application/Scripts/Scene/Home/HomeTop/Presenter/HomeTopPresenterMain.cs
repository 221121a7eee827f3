/*
 * Builds the home screen and moves it through its life. Prepare fills room, hero, panels and
 * badges and sets the panels sliding; Start lifts the fade, waits for that slide and brings the
 * balloon in; Leave silences the hero and takes the balloon out. In between, ShowFullScreen and
 * ShowUI clear and restore the panels, and SetOnChangedValue makes the screen follow the settings
 * model. Changes of hero or room queue up in _changing, so that two of them never share the cover.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog;
using static Pelso.Scene.Home.HomeTop.HomeTopMainViewBase;

namespace Pelso.Scene.Home.HomeTop;

public sealed partial class HomeTopPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly HomeTopModelBg _modelBg = roles.Model<HomeTopModelBg>();
    readonly HomeTopModelBadge _modelBadge = roles.Model<HomeTopModelBadge>();
    readonly HomeTopModelVoice _modelVoice = roles.Model<HomeTopModelVoice>();
    readonly HomeTopModelBanner _modelBanner = roles.Model<HomeTopModelBanner>();
    readonly HomeTopModelPriorityVoice _modelPriorityVoice = roles.Model<HomeTopModelPriorityVoice>();
    readonly HomeTopMainView _mainView = roles.View<HomeTopMainView>();
    readonly HomeTopBalloonView _balloonView = roles.View<HomeTopBalloonView>();
    readonly HomeSettingHint _settingHint = roles.View<HomeSettingHint>();
    readonly HomeSettingModel _settingModel = DomainModelManager.GetHomeSettingModel();
    /// <summary>
    /// Read once when the screen is made; while it is false there are no balloon, no taps on the
    /// hero and no idle lines.
    /// </summary>
    readonly bool _isTutorialEnd = !HomeTopCommon.IsTutorial();
    SceneObject? _createdBgObj;
    /// <summary>
    /// _entrance carries the slide from Prepare over to Start. _changing is the end of the queue of
    /// covered changes; both begin completed, so the first wait on them passes at once.
    /// </summary>
    Task _entrance = Task.CompletedTask, _changing = Task.CompletedTask;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SetBg();
        await _modelBadge.Request(cancellationToken);
        // Must be done before Start, as HasLine reads the text of the parameter that is loaded
        // here.
        await SetCharacterView(HomeTopCommon.TaskLoadLive2D);
        BindCharacter();
        SetLeftView();
        SetRightView();
        SetBottomView();
        SetMainBanner();
        SetRightButtonBadges();
        SetLeftButtonBadges();
        SetBottomButtonBadges();
        _mainView.RightMainView.EventBanner.Show(_modelBanner);
        SetCampaignBalloon();
        // Not waited for here, so that the panels are seen to slide in while the scene fades in.
        _entrance = PlayPanels(Command.In, cancellationToken);
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        await FadeResearchManager.FadeOut(cancellationToken);
        // HasLine is judged at this moment; if it is false, In switches the balloon off instead of
        // playing it.
        await Task.WhenAll(_entrance, _balloonView.In(HasLine, cancellationToken));
        StoreReviewDialog.Open(Token).Forget("review");
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        // The idle loop goes first, so that it cannot start a new line while the balloon is on its
        // way out.
        _idle.Dispose();
        return _balloonView.Out(HasLine, cancellationToken);
    }

    public void PlayStickerAnimation() => _mainView.RightMainView.PlayStickerAnimation(Token).Forget("shine");

    public void SetShowUI(Action onShowUI) => Bind(_mainView.HomeTopBgView.OnClickBgButton, onShowUI, DialogButtonSEType.None);

    public Task ShowFullScreen(CancellationToken cancellationToken)
    {
        // Touch goes off before the panels leave, and ShowUI gives it back only when they have all
        // returned.
        _mainView.HomeTopCharacterMainView.ToucneAreaEnabled(false);
        _isFullScreen = true;
        return Task.WhenAll(PlayPanels(Command.Out, cancellationToken), _balloonView.Out(HasLine, cancellationToken));
    }

    public async Task ShowUI(CancellationToken cancellationToken)
    {
        // Cleared before the balloon returns: while it is true, idle lines only replace the text,
        // so In now shows the latest one.
        _isFullScreen = false;
        await Task.WhenAll(PlayPanels(Command.In, cancellationToken), _balloonView.In(HasLine, cancellationToken));
        _mainView.HomeTopCharacterMainView.ToucneAreaEnabled(true);
    }

    /// <summary>From now on the screen follows what the player saves in the settings.</summary>
    public void SetOnChangedValue()
    {
        // The hero is exchanged by LoadSuccessor here, while Prepare uses TaskLoadLive2D for the
        // first one.
        OnChange(static setting => setting.CostumeLive2DModel, () => ChangeCovered(() =>
        {
            _modelPriorityVoice.IsUpdateList = true;
            return SetCharacterView(_mainView.HomeTopCharacterMainView.LoadSuccessor);
        }));
        // The pair is compared as one value, so a save that alters both parts at once leads to one
        // change.
        OnChange(static setting => (setting.HomeBgModel, setting.IsChangeBg), () => ChangeCovered(async () =>
        {
            // SetBg builds from _modelBg, so the update has to be finished before it.
            await _modelBg.Update(HomeTopCommon.GetBgModel(_settingModel), Token);
            SetBg();
        }));
        OnChange(static setting => setting.HomeBGMModel, () =>
        {
            HomeTopCommon.StopBGM();
            HomeTopCommon.PlayBGM(_settingModel.HomeBGMModel);
        });

        // EveryValueChanged also reports the value found on subscribing. Skip(1) drops that one,
        // since Prepare has already shown it.
        void OnChange<T>(Func<HomeSettingModel, T> value, Action follow) => Watch(Observable.EveryValueChanged(_settingModel, value).Skip(1), _ => follow());
    }

    /// <summary>One change at a time; each reads the setting when its turn has come, so the latest is what stays.</summary>
    void ChangeCovered(Func<Task> change)
    {
        (_changing = After(_changing)).Forget("home setting");

        // If B is saved while A runs, B waits until A has faded out again. WhenAny does not throw
        // when A failed, so one failed change does not block those behind it, and the finally
        // lifts the cover after a failure too.
        async Task After(Task before)
        {
            await Task.WhenAny(before);
            await _mainView.Fade.FadeIn(Token);
            try { await change(); }
            finally { await _mainView.Fade.FadeOut(Token); }
        }
    }

    /// <summary>
    /// The banner is moved here because HomeTopMainView leaves it out of its panels; it takes part
    /// only when the model has one to show.
    /// </summary>
    Task PlayPanels(Command command, CancellationToken cancellationToken) => Task.WhenAll(
        command == Command.In ? _mainView.PlayInAnimation(cancellationToken) : _mainView.PlayOutAnimation(cancellationToken),
        _mainView.MainBannerView.AnimationPlay(_modelBanner.IsShowMainBanner, command));

    void SetBg()
    {
        // Null on the first call, when there is no earlier room to remove.
        _createdBgObj?.Destroy();
        _createdBgObj = _modelBg.CreateBg(_mainView.HomeTopBgView.LinkObj);
        if (_modelBg.BgCategory == CBgCategory.Bg02) _createdBgObj.GetComponent<AdvBg>()!.SetImage(_modelBg.ImageBg);
    }
}
