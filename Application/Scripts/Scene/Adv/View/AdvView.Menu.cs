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
    public bool IsFullScreen => Has(MenuStatusFlagType.FullScreen);
    public bool IsFavoriteOn { get; private set; }
    public bool IsBookMarkOn { get; private set; }
    public bool IsContinuousPlayOn { get; private set; }
    public bool IsAllSkip { get; private set; }
    public Func<Task>? ResearchLogOpenTask { get; set; }

    public static void PlayUISE(bool isTap) => SoundManager.PlaySe(isTap ? DialogButtonSEType.Tap : DialogButtonSEType.Cancel);

    public void FullScreenToggle(bool forcedOff)
    {
        var isFullScreen = Switch(MenuStatusFlagType.FullScreen, !forcedOff && !IsFullScreen);
        if (UiVewType != UiViewType.Menu || !isFullScreen) TextBox.ToggleFullScreen(isFullScreen);
        Menu.ToggleFullScreen(isFullScreen);
        _episodeTitle.ToggleFullScreen(isFullScreen);
        AdvCtrlChoice.ToggleFullScreen(isFullScreen);
    }

    public void SetAdvFavrite(bool isFavrite)
    {
        IsFavoriteOn = isFavrite;
        if (IsPlayingModeAdv || !IsTutorial) Menu.ChangeFavorite(isFavrite);
    }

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
        if (!await Ask(26, body, BotButton.Gray(NormalDialog.Button(2))) || Has(MenuStatusFlagType.EndCommand)) return;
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

    void WireButtons()
    {
        AdvTapCollider.AddListenerTapCollider(TouchNextCommand);
        Wire(TextBox.NextBtn, TouchNextCommand);
        Wire(TextBox.BackBtn, () =>
        {
            AutoAndSkipOff();
            TextBox.SetNextBtnEnable(true);
            BackCommand();
        });
        Wire(Menu.HideBtn, () => FullScreenToggle(false));
        Wire(Menu.FavoriteBtn, () => SetAdvFavrite(!IsFavoriteOn));
        Wire(Menu.OptionBtn, Pausing(OptionDialogOpen));
        if (AdvCtrlMenu is { } menu && AdvCtrlWindow is { } box)
        {
            Wire(menu.AutoBtn, () =>
            {
                if (IsAuto) AutoOff();
                else StartAuto(SecondsToAutoDisplay);
            }, () => IsAuto);
            Wire(menu.ContinuousPlayBtn, AdvContinuousPlayToggle);
            Wire(menu.SkipBtn, Pausing(DialogOpenStorySkip));
            Wire(menu.LogBtn, Pausing(_advLogContent.Open));
            Wire(box.SkipBtn, Pausing(DialogOpenStorySkip));
            Wire(box.AllSkipBtn, Pausing(DialogOpenAllSkip));
            box.ShowSkipButtons(IsTutorial);
        }
        if (AdvResearchCtrlWindow is not { } runBox) return;
        Wire(runBox.BookMarkBtn, () => SetResearchAdvBookMark(!IsBookMarkOn));
        Wire(runBox.LogBtn, Pausing(() => ResearchLogOpenTask?.Invoke().Forget("the run's log")));
        Wire(runBox.SkipBtn, () =>
        {
            AutoOff();
            ResearchAdvSkip();
        }, () => IsSpeedUp);
        Wire(runBox.AutoBtn, () =>
        {
            SkipOff();
            AdvAutoToggle(false);
        }, () => IsAuto);

        Action Pausing(Action open) => AutoAndSkipOff + open;
    }

    /// <param name="switchesOff">whether the tap ends something, and sounds so</param>
    void Wire(OskorButton button, Action action, Func<bool>? switchesOff = null) => button.Clicked += () =>
    {
        if (IsEnding || IsFullScreen && !(button == TextBox.BackBtn && IsPlayingModeAdv)) return;
        PlayUISE(switchesOff?.Invoke() != true);
        action();
    };

    /// <summary>One view plays the tutorial's episodes, which cannot be marked, and others.</summary>
    void ShowRunSwitches()
    {
        AdvResearchCtrlWindow!.SetBookMarkColorSet(IsBookMarkOn);
        Menu.ChangeFavorite(IsFavoriteOn);
        AdvResearchCtrlWindow.BookMarkBtn.Interactable = Menu.FavoriteBtn.Interactable = !IsTutorial;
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
