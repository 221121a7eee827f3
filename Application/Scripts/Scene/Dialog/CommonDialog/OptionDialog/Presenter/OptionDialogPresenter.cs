/*
 * Ties the controls of the three tabs to the live OptionSetting. Start wires each tab through
 * small helpers: Switch for on/off sliders, Choice for toggle groups and Sound for volume rows.
 * Each helper shows the current value, writes changes back through an Entry, and returns an action
 * that shows the value again, which Tab runs after the defaults are restored. Sound changes go on
 * to SoundManager, and speed changes restart the text preview. Nothing is saved here; that happens
 * when the dialog answers or the cache is deleted.
 */
using Pelso.Scene.Title.TitleDownload;
using static Pelso.Scene.Dialog.Option.OptionDialogCommon;
using PlayType = Pelso.SystemManager.SoundManager.PlayType;

namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogPresenter(Roles roles, OptionDialog.DialogArgs args, Action pressDialogClose) : PresenterBase(roles)
{
    const int TrialVoice = 86;

    readonly OptionDialogMainView _optionDialogMainView = roles.View<OptionDialogMainView>();
    readonly OptionDialogAdvView _advView = roles.View<OptionDialogAdvView>();
    readonly OptionDialogMessageView _messageView = roles.View<OptionDialogMessageView>();
    readonly OptionDialogSystemView _systemView = roles.View<OptionDialogSystemView>();
    /// <summary>
    /// The same object is given to the Adv view, so the preview reads a new speed without being
    /// told.
    /// </summary>
    readonly OptionSetting _optionSetting = OptionSettingManager.OptionSettingData;
    readonly Cancellation _preview = new();

    public void SelectTab(TabType tab) => _optionDialogMainView.SelectTab(tab);

    public override Task Start(CancellationToken cancellationToken)
    {
        InitADV(_optionSetting);
        InitMessage(_optionSetting);
        InitSystem(_optionSetting);
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        _preview.Dispose();
        return Task.CompletedTask;
    }

    void InitADV(OptionSetting setting)
    {
        // The arguments are evaluated first, so the controls are shown and wired, and the stored
        // volumes applied, before the default button is bound.
        Tab(_advView.OnClickDefault, setting.DefaultADV,
            Sound(_advView.Bgm, new(() => setting.BgmVolume, value => setting.BgmVolume = value),
                new(() => setting.BgmUnMute, value => setting.BgmUnMute = value), SetSoundManagerBGM, null),
            Sound(_advView.Voice, new(() => setting.VoiceVolume, value => setting.VoiceVolume = value),
                new(() => setting.VoiceUnMute, value => setting.VoiceUnMute = value), SetSoundManagerVoice, PlayTrialVoice),
            Sound(_advView.Se, new(() => setting.SeVolume, value => setting.SeVolume = value),
                new(() => setting.SeUnMute, value => setting.SeUnMute = value), SetSoundManagerSE, SoundManager.PlaySeConfirm),
            Choice(_advView.TextSpeedToggleList, new(() => setting.TextSpeed, value => setting.TextSpeed = value), PlayTextAnimation),
            Choice(_advView.AutoTextSpeedToggleList, new(() => setting.PageTurnSpeed, value => setting.PageTurnSpeed = value), PlayTextAnimation));
        // Init must come before the preview starts: it keeps the sample text as its full copy, and
        // the loop blanks that text at once.
        _advView.Init(setting);
        PlayTextAnimation();
    }

    void InitMessage(OptionSetting setting)
    {
        // The extra message settings appear only when the dialog was opened from Home.
        SetMessageObjectEnable(args.DialogType == DialogType.Home);
        Tab(_messageView.OnClickDefault, setting.DefaultMessage,
            Switch(_messageView.SliderRest, new(() => setting.IsRest, value => setting.IsRest = value)),
            Switch(_messageView.SliderConvert, new(() => setting.IsCovert, value => setting.IsCovert = value)),
            Switch(_messageView.SliderConvertHighRank, new(() => setting.IsHighRankConvert, value => setting.IsHighRankConvert = value)),
            Switch(_messageView.SliderRP, new(() => setting.IsNotificationRP, value => setting.IsNotificationRP = value)),
            Switch(_messageView.SliderOther, new(() => setting.IsNotificationOther, value => setting.IsNotificationOther = value)));
    }

    void SetMessageObjectEnable(bool isEnable)
    {
        foreach (var part in _messageView.HideObjectList) part.SetActive(isEnable);
    }

    void InitSystem(OptionSetting setting)
    {
        // The power toggles run opposite to the setting: place 0 stores IsPowerSave 1 and place 1
        // stores 0. The same 1 - x converts in both directions.
        Tab(_systemView.OnClickDefault, setting.DefaultSystem,
            Switch(_systemView.AutoDeleteCache, new(() => setting.IsAutoDeleteCache, value => setting.IsAutoDeleteCache = value)),
            Choice(_systemView.PowerToggleList, new(() => 1 - setting.IsPowerSave, place => setting.IsPowerSave = 1 - place)),
            Choice(_systemView.VoiceToggleList, new(() => setting.VoiceDownloadCheck, value => setting.VoiceDownloadCheck = value)));
        Bind(_systemView.OnClickDeleteCache, () => DeleteCache(Token));
        Bind(_systemView.OnClickDownloadAll, async () =>
        {
            if (await DownloadAll(Token) != 1) return;
            // Pressing the dialog's own close button lets it end the usual way, with its Answer
            // saving the settings, instead of being dropped by the scene change.
            pressDialogClose();
            TitleDownloadScene.ToNextScene(TitleDownloadScene.DownloadTargetType.DownloadAll, SceneType.TitleTop, null);
        });
    }

    /// <param name="controls">each shows its setting anew</param>
    void Tab(Observable<Unit> defaultTaps, Action restore, params Action[] controls) => Bind(defaultTaps, () =>
    {
        // The defaults must be written first, since each control then reads its value back from
        // the setting.
        restore();
        foreach (var show in controls) show();
    });

    static Action Switch(Slider slider, Entry entry, Action? changed = null)
    {
        // Runs before the handler is attached, so the first display makes no tap sound and writes
        // nothing.
        Show();
        slider.ValueChanged += value =>
        {
            SoundManager.PlaySeTap();
            entry.Set((int)value);
            changed?.Invoke();
        };
        return Show;

        void Show() => slider.Value = entry.Get();
    }

    static Action Choice(Toggle[] toggles, Entry entry, Action? changed = null)
    {
        Show();
        foreach (var (place, toggle) in toggles.Index())
            toggle.ValueChanged += isOn =>
            {
                // Picking another toggle can raise two events. With the setting at 1 and toggle 2
                // tapped, the one turning off is ignored and the one turning on stores 2. A toggle
                // that already matches the setting makes no sound and does not restart the
                // preview.
                if (!isOn || entry.Get() == place) return;
                SoundManager.PlaySeTap();
                entry.Set(place);
                changed?.Invoke();
            };
        return Show;

        void Show()
        {
            // Set without notice, so showing a value does not count as a choice. A value with no
            // matching place leaves all toggles off.
            foreach (var (place, toggle) in toggles.Index()) toggle.SetIsOnWithoutNotify(place == entry.Get());
        }
    }

    /// <summary>A volume is heard only when the finger is lifted.</summary>
    Action Sound(OptionVolumeRow row, Entry volume, Entry unMute, Action apply, Action? trial)
    {
        // The switch applies and plays its trial as soon as it changes, unlike the volume slider.
        var showSwitch = Switch(row.Mute, unMute, ApplyAndTry);
        Show();
        // Dragging only stores the number; SoundManager hears of it on release.
        row.Slider.ValueChanged += value => volume.Set((int)value);
        Watch(row.OnRelease, _ => ApplyAndTry());
        return Show;

        void Show()
        {
            row.Slider.Value = volume.Get();
            showSwitch();
            // Applies without the trial sound, so opening the dialog or restoring defaults does
            // not play one from here.
            apply();
        }

        void ApplyAndTry()
        {
            apply();
            trial?.Invoke();
        }
    }

    void SetSoundManagerBGM()
    {
        // The music is paused and resumed around the change, not stopped, so it goes on from where
        // it was. The switch works as a factor: volume 7 gives 0.7 when on (1) and 0 when off (0).
        SoundManager.Pause(PlayType.BGM);
        SoundManager.SetVolume(PlayType.BGM, _optionSetting.BgmVolume / 10f * _optionSetting.BgmUnMute);
        SoundManager.Resume(PlayType.BGM);
    }

    void SetSoundManagerVoice() => SetPlayer(PlayType.Voice, _optionSetting.VoiceVolume, _optionSetting.VoiceUnMute);
    void SetSoundManagerSE() => SetPlayer(PlayType.Se, _optionSetting.SeVolume, _optionSetting.SeUnMute);

    static void SetPlayer(PlayType player, int volume, int unMute)
    {
        // Ends what this player is still sounding, such as the trial from the last release, before
        // a new one starts. Muting is a flag of its own here, so volume 5 stays 0.5 while muted.
        SoundManager.Stop(player);
        SoundManager.SetMute(player, unMute == 0);
        SoundManager.SetVolume(player, volume / 10f);
    }

    /// <summary>In the first stories the heroes' voices are not on the device yet.</summary>
    static void PlayTrialVoice()
    {
        var hero = (int)PelsoEnumUtility.GetRandom<CChara>();
        // Hero 12 gives Voice01_0012_0001.acb. With storage loading, a missing file means no trial
        // at all; otherwise the file check is skipped.
        if (SoundManager.IsStorageLoad() && !File.Exists(SoundManager.GetStoragePath($"Voice/Voice01_{hero:D4}_0001.acb"))) return;
        SoundManager.PlayVoice01Type01(hero, TrialVoice, null);
    }

    void PlayTextAnimation()
    {
        // The loop ends only by cancellation, so each start runs under a new token from _preview,
        // which is also bound to the presenter's own.
        _preview.CreateCancellationTokenSource(Token);
        _advView.TextLoop(_preview.Token).Forget("text preview");
    }

    /// <summary>
    /// A setting seen as an int to read and write, so the helpers need not know which one they
    /// handle. Switches use 0 and 1, choices the place of the toggle.
    /// </summary>
    sealed record Entry(Func<int> Get, Action<int> Set);
}
