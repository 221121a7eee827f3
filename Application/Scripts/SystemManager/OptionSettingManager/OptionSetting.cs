/*
 * Holds the options as plain integers, the form in which they are saved, and turns the two speed
 * choices into seconds. The constructor runs the three Default methods, which together set each
 * option, so a new object is usable before anything is read from the save. Each of them can also
 * reset its own group later.
 */
namespace Pelso.SystemManager;

/// <summary>The player's choices. Switches are 1 for on and 0 for off; volumes run from 0 to 10.</summary>
public sealed class OptionSetting
{
    public static readonly int BgmVolumeDefault = 5, VoiceVolumeDefault = 5, SeVolumeDefault = 5;
    /// <summary>
    /// 1 means that the sound is heard. A movie, for one, plays at volume 0 unless BgmUnMute is 1.
    /// </summary>
    public static readonly int BgmUnMuteDefault = 1, VoiceUnMuteDefault = 1, SeUnMuteDefault = 1;
    /// <summary>
    /// These are choices, not seconds: 1 stands for .08 seconds a letter in GetTextSpeed and for .7
    /// seconds a page in GetPageTurnSpeed.
    /// </summary>
    public static readonly int TextSpeedDefault = 1, PageTurnSpeedDefault = 1;
    public static readonly int IsRestDefault = 1, IsCovertDefault = 1, IsHighRankConvertDefault = 1;
    public static readonly int IsNotificationRPDefault = 1, IsNotificationOtherDefault = 1;
    public static readonly int IsPowerSaveDefault = 1, IsAutoDeleteCacheDefault = 0, VoiceDownloadCheckDefault = 0;

    /// <summary>
    /// Ten letters take 1.6 seconds at the slow speed, .8 at the normal one and .4 at the first; at
    /// the last there is no wait.
    /// </summary>
    public static readonly float TextSpeedSlowDefault = .16f, TextSpeedNormalDefault = .08f, TextSpeedFirstDefault = .04f, TextSpeedAllDefault = 0;
    public static readonly float PageTurnSpeedSlowDefault = 1.4f, PageTurnSpeedNormalDefault = .7f, PageTurnSpeedFirstDefault = .35f;

    public int BgmVolume { get; set; }
    public int VoiceVolume { get; set; }
    public int SeVolume { get; set; }
    public int BgmUnMute { get; set; }
    public int VoiceUnMute { get; set; }
    public int SeUnMute { get; set; }
    /// <summary>
    /// From 0 to 3. The setter takes any number, and a wrong one shows only when GetTextSpeed
    /// throws.
    /// </summary>
    public int TextSpeed { get; set; }
    /// <summary>
    /// From 0 to 2, one choice fewer than TextSpeed: 3 is valid there but makes GetPageTurnSpeed
    /// throw.
    /// </summary>
    public int PageTurnSpeed { get; set; }
    public int IsRest { get; set; }
    public int IsCovert { get; set; }
    public int IsHighRankConvert { get; set; }
    public int IsNotificationRP { get; set; }
    public int IsNotificationOther { get; set; }
    public int IsPowerSave { get; set; }
    public int IsAutoDeleteCache { get; set; }
    public int VoiceDownloadCheck { get; set; }

    public OptionSetting()
    {
        DefaultADV();
        DefaultMessage();
        DefaultSystem();
    }

    /// <summary>Seconds that a story waits after every letter.</summary>
    public float GetTextSpeed() => TextSpeed switch
    {
        0 => TextSpeedSlowDefault,
        1 => TextSpeedNormalDefault,
        2 => TextSpeedFirstDefault,
        3 => TextSpeedAllDefault,
        _ => throw new NotImplementedException($"No text speed {TextSpeed}."),
    };

    /// <summary>Seconds before a finished page turns by itself.</summary>
    public float GetPageTurnSpeed() => PageTurnSpeed switch
    {
        0 => PageTurnSpeedSlowDefault,
        1 => PageTurnSpeedNormalDefault,
        2 => PageTurnSpeedFirstDefault,
        _ => throw new NotImplementedException($"No page-turn speed {PageTurnSpeed}."),
    };

    /// <summary>
    /// Resets the sound options together with both speeds. Like the other two Default methods it
    /// changes only this object; the local save follows at the next OptionSettingManager.Save.
    /// </summary>
    public void DefaultADV()
    {
        (BgmVolume, VoiceVolume, SeVolume) = (BgmVolumeDefault, VoiceVolumeDefault, SeVolumeDefault);
        (BgmUnMute, VoiceUnMute, SeUnMute) = (BgmUnMuteDefault, VoiceUnMuteDefault, SeUnMuteDefault);
        (TextSpeed, PageTurnSpeed) = (TextSpeedDefault, PageTurnSpeedDefault);
    }

    public void DefaultMessage()
    {
        (IsRest, IsCovert, IsHighRankConvert) = (IsRestDefault, IsCovertDefault, IsHighRankConvertDefault);
        (IsNotificationRP, IsNotificationOther) = (IsNotificationRPDefault, IsNotificationOtherDefault);
    }

    public void DefaultSystem() =>
        (IsPowerSave, IsAutoDeleteCache, VoiceDownloadCheck) = (IsPowerSaveDefault, IsAutoDeleteCacheDefault, VoiceDownloadCheckDefault);
}
