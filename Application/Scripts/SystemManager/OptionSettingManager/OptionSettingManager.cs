/*
 * Holds the one OptionSetting in use and copies it from and to the local save. Initialize reads it
 * once the save is ready and Save writes it back; both walk the same table, so an option without a
 * row there would be neither read nor kept.
 */
using static Pelso.Definitions.PelsoLocalSaveKey;

namespace Pelso.SystemManager;

/// <summary>Keeps the player's choices for the whole program and in the local save.</summary>
public sealed class OptionSettingManager : SystemManagerBase<OptionSettingManager>
{
    /// <summary>
    /// Pairs each save key with the property it stands for, and the names do not always agree:
    /// OptionSoundBgmMute holds BgmUnMute, where 1 means audible, and OptionAutoTextSpeed holds
    /// PageTurnSpeed. A changed key would leave the value saved under the old one unread.
    /// </summary>
    static readonly (string Key, Func<OptionSetting, int> Get, Action<OptionSetting, int> Set)[] _members =
    [
        (OptionSoundBgm, o => o.BgmVolume, (o, v) => o.BgmVolume = v),
        (OptionSoundBgmMute, o => o.BgmUnMute, (o, v) => o.BgmUnMute = v),
        (OptionSoundVoice, o => o.VoiceVolume, (o, v) => o.VoiceVolume = v),
        (OptionSoundVoiceMute, o => o.VoiceUnMute, (o, v) => o.VoiceUnMute = v),
        (OptionSoundSe, o => o.SeVolume, (o, v) => o.SeVolume = v),
        (OptionSoundSeMute, o => o.SeUnMute, (o, v) => o.SeUnMute = v),
        (OptionTextSpeed, o => o.TextSpeed, (o, v) => o.TextSpeed = v),
        (OptionAutoTextSpeed, o => o.PageTurnSpeed, (o, v) => o.PageTurnSpeed = v),
        (OptionDialogRest, o => o.IsRest, (o, v) => o.IsRest = v),
        (OptionDialogConvert, o => o.IsCovert, (o, v) => o.IsCovert = v),
        (OptionDialogHighRankConvert, o => o.IsHighRankConvert, (o, v) => o.IsHighRankConvert = v),
        (OptionNotificationRP, o => o.IsNotificationRP, (o, v) => o.IsNotificationRP = v),
        (OptionNotificationOther, o => o.IsNotificationOther, (o, v) => o.IsNotificationOther = v),
        (OptionPower, o => o.IsPowerSave, (o, v) => o.IsPowerSave = v),
        (OptionAutoDeleteCache, o => o.IsAutoDeleteCache, (o, v) => o.IsAutoDeleteCache = v),
        (OptionViceDownloadCheck, o => o.VoiceDownloadCheck, (o, v) => o.VoiceDownloadCheck = v),
    ];

    readonly OptionSetting _optionSetting = new();

    /// <summary>Read and changed in place; a change lasts from the next <see cref="Save"/> on.</summary>
    public static OptionSetting OptionSettingData => Manager._optionSetting;

    public async Task Initialize()
    {
        await LocalSaveManager.WhenReady(CancellationTokenOnDeleteSystem);
        // The present value, still the default, serves as the fallback: with no saved background
        // volume, BgmVolume stays 5.
        foreach (var (key, get, set) in _members) set(_optionSetting, LocalSaveManager.GetInt(key, get(_optionSetting)));
        SetReady(true);
    }

    public static void Save()
    {
        // Without an instance there is nothing to keep, so the call does nothing instead of
        // failing.
        if (Instance is not { } manager) return;
        foreach (var (key, get, _) in _members) LocalSaveManager.SetInt(key, get(manager._optionSetting));
        // Called once after all keys are set, so the options are stored together.
        LocalSaveManager.Save();
    }
}
