using Pelso.Engine.Sound;

namespace Pelso.SystemManager;

/// <summary>Everything heard: a player for the music, one for effects, one for voices.</summary>
public sealed partial class SoundManager : SystemManagerBase<SoundManager>
{
    public enum PlayType { BGM, Se, Voice }

    BgmPlayer _bgmPlayer = null!;
    SePlayer _sePlayer = null!;
    VoicePlayer _voicePlayer = null!;
    readonly List<string> _registeredCueSheetList = [];
    bool _isStorageLoad;
    SoundDevice? _device;

    public async Task Initialize(BgmPlayer bgmPlayer, SePlayer sePlayer, VoicePlayer voicePlayer)
    {
        var token = CancellationTokenOnDeleteSystem;
        SoundSheets.Folder = PelsoFileSystemUtility.LocalPath;
        _device = SoundDevice.Open(Mixer.Main);
        (_bgmPlayer, _sePlayer, _voicePlayer) = (bgmPlayer, sePlayer, voicePlayer);
        _bgmPlayer.Init();
        _sePlayer.Init();
        _voicePlayer.Init();
        await LocalSaveManager.WhenReady(token);
        await OptionSettingManager.WhenReady(token);
        var option = OptionSettingManager.OptionSettingData;
        _bgmPlayer.SetVolume(option.BgmVolume / 10f * option.BgmUnMute);
        _sePlayer.SetVolume(option.SeVolume / 10f);
        _voicePlayer.SetVolume(option.VoiceVolume / 10f);
        _sePlayer.IsMute = option.SeUnMute == 0;
        _voicePlayer.IsMute = option.VoiceUnMute == 0;
        SetReady(true);
    }

    /// <summary>From here on sounds come from the downloaded files.</summary>
    public static void SetStorageLoad()
    {
        Manager._bgmPlayer.Stop();
        Manager._sePlayer.Stop();
        Manager._voicePlayer.Stop();
        ReleasePlayedSound();
        Manager._isStorageLoad = true;
    }

    public static bool IsStorageLoad() => Manager._isStorageLoad;

    /// <summary>Where a downloaded cue sheet or movie lies once it has been written out.</summary>
    public static string GetStoragePath(string name) =>
        PelsoFileSystemUtility.GetFullPath(PelsoPathGetter.CriOutputBasePath + name.ToLowerInvariant(), PelsoFileSystemUtility.PathType.Secret);

    /// <param name="cueSheet">as it is: after the download the caller gives its storage path</param>
    public static void AddCueSheet(string cueSheet, string cueName) => Register(cueSheet);

    public static void ReleasePlayedSound() => ReleasePlayedSound([.. Manager._registeredCueSheetList]);

    public static void ReleasePlayedSound(IEnumerable<string> cueSheets)
    {
        foreach (var name in cueSheets)
        {
            // The names of everything that was played are those in use already.
            var used = Manager._registeredCueSheetList.Contains(name) ? name : ToUsedName(name);
            if (Manager._registeredCueSheetList.Remove(used)) SoundSheets.Remove(used);
        }
    }

    /// <summary>Music that plays already is left alone.</summary>
    public static void Play(PlayType playType, string cueSheet, string cueName)
    {
        cueSheet = ToUsedName(cueSheet);
        if (playType == PlayType.BGM)
        {
            // Music that was not there when it was asked for first may have come meanwhile.
            if (Manager._bgmPlayer.IsMatchCue(cueSheet, cueName) && SoundSheets.Find(cueSheet) != null) return;
            Manager._bgmPlayer.Stop();
        }
        Prepare(playType, cueSheet, cueName)?.Play();
    }

    /// <param name="finishCallback">once, in the first frame after the end</param>
    /// <param name="updateCallback">in every frame until then</param>
    public static void Play(PlayType playType, string cueSheet, string cueName, Action? finishCallback, Action? updateCallback) =>
        Prepare(playType, ToUsedName(cueSheet), cueName)?.Play(finishCallback, updateCallback);

    public static void Stop(PlayType playType)
    {
        if (playType == PlayType.BGM) Manager._bgmPlayer.CueNameReset();
        Player(playType)?.Stop();
    }

    public static void Stop(PlayType playType, string cueSheet, string cueName) => Player(playType)?.Stop(ToUsedName(cueSheet), cueName);
    public static void Pause(PlayType playType) => Player(playType)?.Pause(true);
    public static void Pause(PlayType playType, string cueSheet, string cueName) => Player(playType)?.Pause(ToUsedName(cueSheet), cueName);
    public static void Resume(PlayType playType) => Player(playType)?.Pause(false);
    public static void Resume(PlayType playType, string cueSheet, string cueName) => Player(playType)?.Resume(ToUsedName(cueSheet), cueName);
    public static void SetVolume(PlayType playType, float volume) => Player(playType)?.SetVolume(volume);

    /// <summary>Music is silenced through its volume instead, so that it plays on.</summary>
    public static void SetMute(PlayType playType, bool isMute)
    {
        if (playType != PlayType.BGM && Player(playType) is { } player) player.IsMute = isMute;
    }

    public static MouthShape GetMorphInfo() => Manager._voicePlayer.GetMorphInfo();
    public static PlaybackStatus GetPlayingVoiceStatus() => Manager._voicePlayer.GetPlayingVoiceStatus();

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        ReleasePlayedSound();
        _bgmPlayer.Release();
        _sePlayer.Release();
        _voicePlayer.Release();
        _device?.Dispose();
        return Task.CompletedTask;
    }

    static PlayerBase? Prepare(PlayType playType, string cueSheet, string cueName)
    {
        var sheet = Register(cueSheet);
        var player = Player(playType);
        player?.SetCue(cueSheet, cueName);
        if (playType == PlayType.Voice) Manager._voicePlayer.SetAcb(sheet?.Bank);
        return player;
    }

    static PlayerBase? Player(PlayType playType) => playType switch
    {
        PlayType.BGM => Manager._bgmPlayer,
        PlayType.Se => Manager._sePlayer,
        PlayType.Voice => Manager._voicePlayer,
        _ => null,
    };

    static string ToUsedName(string cueSheet) => Manager._isStorageLoad ? GetStoragePath(cueSheet) : cueSheet;

    static SoundSheet? Register(string cueSheet)
    {
        if (SoundSheets.Find(cueSheet) is { } known) return known;
        var (table, waves) = (cueSheet + ".acb", cueSheet + ".awb");
        var sheet = SoundSheets.Add(cueSheet, table, waves);
        if (sheet != null) Manager._registeredCueSheetList.Add(cueSheet);
        // The next start writes out what is missing, but would leave a damaged file as it is.
        else if (Manager._isStorageLoad && PelsoFileSystemUtility.Exists(waves)) PelsoFileSystemUtility.DeleteFile(table);
        return sheet;
    }
}
