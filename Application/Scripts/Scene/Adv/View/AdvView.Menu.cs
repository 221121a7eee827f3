using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Option;

namespace Pelso.Scene.Adv;

/// <summary>What the reader's buttons do.</summary>
public sealed partial class AdvView
{
    public enum UiViewType { All = 0, Window = 1, Menu = 2 }

    const float SecondsToAutoDisplay = 3;

    CancellationTokenSource? _backActToken;
    bool _isOpenDiaLog;

    /// <summary>What the script has brought in or taken out last.</summary>
    public UiViewType UiVewType { get; set; }
    public bool IsFullScreen => _menuStatusFlag.HasFlag(MenuStatusFlagType.FullScreen);
    public bool IsFavoriteOn { get; private set; }
    public bool IsBookMarkOn { get; private set; }
    public bool IsContinuousPlayOn { get; private set; }
    public bool IsAllSkip { get; private set; }
    public Func<Task>? ResearchLogOpenTask { get; set; }

    public static void PlayUISE(bool isTap) => SoundManager.PlaySe(isTap ? DialogButtonSEType.Tap : DialogButtonSEType.Cancel);

    public void FullScreenToggle(bool forcedOff)
    {
        var isFullScreen = _menuStatusFlag.Toggle(MenuStatusFlagType.FullScreen, forcedOff);
        if (UiVewType != UiViewType.Menu || !isFullScreen) TextBox.ToggleFullScreen(isFullScreen);
        Menu.ToggleFullScreen(isFullScreen);
        episodeTitle.ToggleFullScreen(isFullScreen);
        AdvCtrlChoice.ToggleFullScreen(isFullScreen);
    }

    public void AdvFavoriteToggle() => SetAdvFavrite(!IsFavoriteOn);

    public void SetAdvFavrite(bool isFavrite)
    {
        IsFavoriteOn = isFavrite;
        if (IsPlayingModeAdv || !IsTutorial) Menu.ChangeColorBtnFavorite(isFavrite);
    }

    public void ResearchAdvBookMarkToggle() => SetResearchAdvBookMark(!IsBookMarkOn);

    public void SetResearchAdvBookMark(bool isBookMark)
    {
        if (IsTutorial) return;
        IsBookMarkOn = isBookMark;
        AdvResearchCtrlWindow?.SetBookMarkColorSet(isBookMark);
    }

    public void AdvContinuousPlayToggle()
    {
        IsContinuousPlayOn = !IsContinuousPlayOn;
        AdvCtrlMenu?.ChangeColorBtnContinuousPlay(IsContinuousPlayOn);
    }

    public void DialogOpenStorySkip() => OpenDialog(async () =>
    {
        if (await Ask(38, NormalDialog.Body(149), BotButton.Gray(NormalDialog.Button(2)).Tapping)) SkipEndCommand();
    });

    public void DialogOpenAllSkip() => OpenDialog(async () =>
    {
        var body = DomainModelManager.GetUserStatusModel().MainTutorialProgress switch
        {
            <= CMainTutorialProgress.PrologueAdv4 => NormalDialog.Body(51),
            CMainTutorialProgress.StoryMainAdv1 or CMainTutorialProgress.StoryMainAdv2 => NormalDialog.Body(52),
            _ => "",
        };
        if (!await Ask(26, body, BotButton.Gray(NormalDialog.Button(2))) || IsEnding) return;
        IsAllSkip = true;
        SkipEndCommand();
    });

    public void OptionDialogOpen() => OpenDialog(async () =>
    {
        using (Observable.EveryValueChanged(OptionSettingManager.OptionSettingData, static option => option.BgmVolume * option.BgmUnMute)
            .Subscribe(_ => ApplyOptions()))
            await OptionDialog.Open(new(OptionDialogCommon.DialogType.Adv), AdvUtil.AdvCancellationToken);
        ApplyOptions();
    });

    public void DialogOpenLog()
    {
        if (advLogContent.IsOpen) return;
        advLogContent.SetOpenFlag();
        advLogContent.SetScrollRectEndPosition();
        advLogContent.PlayAnim("In");
    }

    void WireButtons()
    {
        AdvTapCollider.AddListenerTapCollider(TouchNextCommand);
        TextBox.NextBtn.Clicked += Guarded(TouchNextCommand, needsInterface: true);
        TextBox.BackBtn.Clicked += Pausing(() =>
        {
            TextBox.SetNextBtnEnable(true);
            BackCommand();
        });
        Menu.AddListenerBtnHide(Guarded(() => FullScreenToggle(false)));
        Menu.AddListenerBtnFavorite(Guarded(AdvFavoriteToggle));
        Menu.AddListenerBtnOption(Pausing(OptionDialogOpen));
        if (IsPlayingModeAdv) WireStoryButtons(AdvCtrlMenu!, AdvCtrlWindow!);
        else WireResearchButtons(AdvResearchCtrlWindow!);
    }

    void WireStoryButtons(AdvCtrlMenu menu, AdvTextBox box)
    {
        menu.AddListenerBtnAuto(Guarded(() =>
        {
            if (IsAuto) AutoOff();
            else StartAuto(SecondsToAutoDisplay);
        }, () => IsAuto));
        menu.AddListenerContinuousPlay(Guarded(AdvContinuousPlayToggle));
        menu.AddListenerBtnSkip(Pausing(DialogOpenStorySkip));
        menu.AddListenerBtnLog(Pausing(DialogOpenLog));
        box.SkipBtn.Clicked += Pausing(DialogOpenStorySkip);
        box.AllSkipBtn.Clicked += Pausing(DialogOpenAllSkip);
        box.ShowSkipButtons(IsTutorial);
    }

    void WireResearchButtons(AdvResearchTextBox box)
    {
        box.BookMarkBtn.Clicked += Guarded(ResearchAdvBookMarkToggle);
        box.LogBtn.Clicked += Pausing(() => ResearchLogOpenTask?.Invoke().Forget("the run's log"));
        box.SkipBtn.Clicked += Guarded(() =>
        {
            AutoOff();
            ResearchAdvSkip();
        }, () => IsSpeedUp);
        box.AutoBtn.Clicked += Guarded(() =>
        {
            SkipOff();
            ResearchAdvAutoToggle(false);
        }, () => IsAuto);
    }

    /// <param name="switchesOff">whether the tap ends something, and sounds so</param>
    /// <param name="needsInterface">does nothing while the player has hidden the interface; in a run no button does</param>
    Action Guarded(Action action, Func<bool>? switchesOff = null, bool needsInterface = false) => () =>
    {
        if (IsEnding || IsFullScreen && (needsInterface || !IsPlayingModeAdv)) return;
        PlayUISE(switchesOff?.Invoke() != true);
        action();
    };

    Action Pausing(Action action) => Guarded(AutoAndSkipOff + action);

    /// <summary>One view plays the tutorial's episodes, which cannot be marked, and others.</summary>
    void ShowRunSwitches(AdvResearchTextBox box, AdvResearchCtrlMenu menu)
    {
        box.SetBookMarkColorSet(IsBookMarkOn);
        menu.ChangeColorBtnFavorite(IsFavoriteOn);
        if (!IsTutorial) return;
        box.SetBookMarkDisabled();
        menu.FavoriteBtnDisabled();
    }

    void SetBackKey()
    {
        _backActToken?.Cancel();
        if (!AdvUtil.IsActual) return;
        var token = (_backActToken = new()).Token;
        BackActionManager.SetBackKeyAction(BackKeyAct, token);

        void BackKeyAct()
        {
            // First, so that the dialog's own action lies above it.
            BackActionManager.SetBackKeyAction(BackKeyAct, token);
            if (IsEnding) return;
            AutoAndSkipOff();
            OptionDialogOpen();
        }
    }

    void ApplyOptions()
    {
        var option = AdvUtil.IsActual ? OptionSettingManager.OptionSettingData : new() { BgmVolume = 10, SeVolume = 10, VoiceVolume = 10 };
        (_autoTextInterval, _textFeed) = (option.GetPageTurnSpeed(), option.GetTextSpeed());
        BgmVolumeMagnification = option.BgmVolume / 10f * option.BgmUnMute;
        SeVolumeMagnification = option.SeVolume / 10f * option.SeUnMute;
        VoiceVolumeMagnification = option.VoiceVolume / 10f * option.VoiceUnMute;
        foreach (var player in _cueSheetList.Values) player.UpdateCueVolume();
        CrossFadeBgm?.UpdateCueVolume();
    }

    void OpenDialog(Func<Task> dialog)
    {
        if (!_isOpenDiaLog) Run().Forget("a story's dialog");

        async Task Run()
        {
            _isOpenDiaLog = true;
            try { await dialog(); }
            finally { _isOpenDiaLog = false; }
        }
    }

    internal static async Task<bool> Ask(int title, string body, BotButton no) =>
        await NormalDialog.Ask(NormalDialog.Title(title), body, [no, BotButton.Pink(NormalDialog.Button(1)).Tapping], AdvUtil.AdvCancellationToken) == 1;
}
