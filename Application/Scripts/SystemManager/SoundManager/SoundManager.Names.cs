/*
 * Turns short requests from screens into a play type, a sheet path and a cue name for Play and
 * Stop. Effects all pass through PlaySE and voices through PlayVoice, which put the folder in
 * front of the sheet. Numbers become names in SePlayer and VoicePlayer, so callers need not know
 * how cues are spelled.
 */
namespace Pelso.SystemManager;

/// <summary>The sounds that screens ask for by a number or a name.</summary>
public sealed partial class SoundManager
{
    /// <summary>
    /// Equals the sheet that SePlayer.GetCommonCueSData builds, so sounds asked for by name and by
    /// number come from the same sheet; the two must change together.
    /// </summary>
    const string CommonCueSheet = "Sound01_0001_0001";

    public static void PlaySeTap() => PlaySe01Common(1);
    public static void PlaySeConfirm() => PlaySe01Common(2);
    public static void PlaySeCancel() => PlaySe01Common(3);
    public static void PlaySeTabClick() => PlaySe01Common(4);

    public static void PlaySE(string cueSheet, string cueName) => Play(PlayType.Se, $"SE/{cueSheet}", cueName);

    public static void PlaySe(DialogButtonSEType sound)
    {
        switch (sound)
        {
            case DialogButtonSEType.Tap: PlaySeTap(); break;
            case DialogButtonSEType.Confirm: PlaySeConfirm(); break;
            case DialogButtonSEType.Cancel: PlaySeCancel(); break;
            case DialogButtonSEType.TabClick: PlaySeTabClick(); break;
            case DialogButtonSEType.None: break;
            // None is silent on purpose, but a value without a case throws, so a new button sound
            // needs its own case here.
            default: throw new ArgumentOutOfRangeException(nameof(sound));
        }
    }

    /// <summary>
    /// For 3 the sheet is Sound01_0001_0001 and the cue Sound01_0001_0003.
    /// </summary>
    public static void PlaySe01Common(int number)
    {
        var (cueSheet, cueName) = SePlayer.GetCommonCueSData(number);
        PlaySE(cueSheet, cueName);
    }

    public static void PlaySe01Common(string cueName) => PlaySE(CommonCueSheet, cueName);

    public static void StopSe01Common(int number)
    {
        var (cueSheet, cueName) = SePlayer.GetCommonCueSData(number);
        // The folder has to be added here too: sounds are filed under the sheet path they were
        // played with, and the bare sheet would match none.
        Stop(PlayType.Se, $"SE/{cueSheet}", cueName);
    }

    public static void PlayVoice(string cueSheet, string cueName, Action? finishCallback) =>
        Play(PlayType.Voice, $"Voice/{cueSheet}", cueName, finishCallback, null);

    /// <summary>The sheet is the cue's name without its last number; a name of another form says nothing.</summary>
    public static void PlayVoiceFromCueName(string cueName, Action? finishCallback)
    {
        // For a_b_c_d the sheet is a_b_c and the cue the whole name. With any other number of
        // parts finishCallback is not called either.
        var parts = cueName.Split('_');
        if (parts.Length == 4) PlayVoice(string.Join('_', parts[..3]), cueName, finishCallback);
    }

    public static void PlayVoice01Type01(int chara, int number, Action? finishCallback) => PlayVoice01(chara, 1, number, finishCallback);
    public static void PlayVoice01Type02(int chara, int number, Action? finishCallback) => PlayVoice01(chara, 2, number, finishCallback);
    public static void PlayVoice01Type03(int chara, int number, Action? finishCallback) => PlayVoice01(chara, 3, number, finishCallback);
    public static void PlayVoice01Type04(int chara, int number, Action? finishCallback) => PlayVoice01(chara, 4, number, finishCallback);
    public static void PlayVoice01Type0101(int chara, int number, Action? finishCallback) => PlayVoice01(chara, 101, number, finishCallback);

    /// <summary>
    /// Common path of the typed voices above, which differ only in the type number they pass.
    /// </summary>
    static void PlayVoice01(int chara, int type, int number, Action? finishCallback)
    {
        var (cueSheet, cueName) = VoicePlayer.GetCueVoice01Data(chara, type, number);
        PlayVoice(cueSheet, cueName, finishCallback);
    }
}
