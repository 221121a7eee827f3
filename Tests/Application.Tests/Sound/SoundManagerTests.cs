/*
 * Tests SoundManager with real players and silent sheets: what goes on or gives way when music is
 * asked for, how options reach the players, and where sheets are looked for. The sheets lie in a
 * folder of their own at first; SetStorageLoad switches to copies under the data folder, with
 * paths in lower case. The manager is static, so each test starts it in the constructor and
 * deletes it in Dispose. The tests read the outcome from the players' SoundInfoList and from
 * SoundSheets.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Sound;
using static Pelso.SystemManager.SoundManager;

namespace Pelso.Application.Tests.Sound;

public sealed class SoundManagerTests : IDisposable
{
    readonly FrameLoop _loop = new();
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly BgmPlayer _bgm = new SceneObject("bgm").Add<BgmPlayer>();
    readonly SePlayer _se = new SceneObject("se").Add<SePlayer>();
    readonly VoicePlayer _voice = new SceneObject("voice").Add<VoicePlayer>();
    readonly SilentSheets _sheets;

    public SoundManagerTests()
    {
        PelsoFileSystemUtility.UseDataFolder(_folder);
        LocalSaveManager.CreateManager().Initialize();
        Run(OptionSettingManager.CreateManager().Initialize());
        Run(SoundManager.CreateManager().Initialize(_bgm, _se, _voice));
        // A length below 0 makes a loop, so the music goes on through each step until something
        // stops it, while the effect and the voice end after one second.
        _sheets = new SilentSheets().Add("BGM/Sound02_0001", ("a", -10), ("b", -10)).Add("SE/Sound01_0001_0001", ("Sound01_0001_0002", 1))
            .Add("Voice/Voice01_0003_0001", ("Voice01_0003_0001_0012", 1));
    }

    public void Dispose()
    {
        // The manager goes before the players it was given, and the sheets go after the world that
        // plays them.
        Run(SoundManager.DeleteManager(default));
        Run(OptionSettingManager.DeleteManager(default));
        Run(LocalSaveManager.DeleteManager(default));
        World.Clear();
        _sheets.Dispose();
        Directory.Delete(_folder, true);
    }

    void Run(Task task)
    {
        while (!task.IsCompleted) Step(0);
        task.GetAwaiter().GetResult();
    }

    void Step(double seconds) => _loop.Step(seconds, InputState.None);

    /// <summary>
    /// Fails unless the player has exactly one entry for the cue. The entry outlives a stop, so a
    /// test can still ask it whether its sound is playing.
    /// </summary>
    static SoundInfo Played(PlayerBase player, string cue) => player.SoundInfoList.Single(info => info.CueName == cue);

    [Fact]
    public void Music_goes_on_until_other_music_or_a_stop()
    {
        Play(PlayType.BGM, "BGM/Sound02_0001", "a");
        Step(3);
        // Asking for the music that is already on must not start a second sound.
        Play(PlayType.BGM, "BGM/Sound02_0001", "a");
        Assert.True(Assert.Single(Played(_bgm, "a").SoundList).IsPlaying);
        Play(PlayType.BGM, "BGM/Sound02_0001", "b");
        Assert.Equal((false, true), (Played(_bgm, "a").SoundList[0].IsPlaying, Played(_bgm, "b").SoundList[0].IsPlaying));
        Stop(PlayType.BGM);
        Assert.False(Played(_bgm, "b").SoundList[0].IsPlaying);
        // After a stop the same cue has to start afresh and not be taken for music that is still
        // on.
        Play(PlayType.BGM, "BGM/Sound02_0001", "b");
        Assert.True(Played(_bgm, "b").SoundList[0].IsPlaying);
    }

    [Fact]
    public void The_players_options_are_in_force_from_the_start()
    {
        // Options are applied in Initialize, so the manager is made anew after they change, with
        // the same players. Muted music shows as volume 0 despite its 8, while a muted effect
        // player keeps its 0.7 and has IsMute set.
        Run(SoundManager.DeleteManager(default));
        var option = OptionSettingManager.OptionSettingData;
        (option.BgmVolume, option.BgmUnMute, option.SeVolume, option.SeUnMute, option.VoiceVolume, option.VoiceUnMute) = (8, 0, 7, 0, 3, 1);
        Run(SoundManager.CreateManager().Initialize(_bgm, _se, _voice));
        Assert.Equal((0f, .7f, .3f, true, false), (_bgm.Volume, _se.Volume, _voice.Volume, _se.IsMute, _voice.IsMute));
    }

    [Fact]
    public void After_the_switch_sheets_are_played_and_released_where_they_were_written_out()
    {
        Play(PlayType.BGM, "BGM/Sound02_0001", "a");
        Directory.CreateDirectory($"{_folder}/files/cri/bgm");
        // Lays the copies out as storage has them: "Sound02_0001.acb" becomes
        // "files/cri/bgm/sound02_0001.acb".
        foreach (var file in Directory.GetFiles(_sheets.Folder + "/BGM"))
            File.Copy(file, $"{_folder}/files/cri/bgm/{Path.GetFileName(file).ToLowerInvariant()}");
        SetStorageLoad();
        // The switch stops what plays and drops the sheets loaded from the old place, so that no
        // sheet stays behind under its old name.
        Assert.False(Played(_bgm, "a").SoundList[0].IsPlaying);
        Assert.Null(SoundSheets.Find("BGM/Sound02_0001"));

        var stored = $"{_folder}/files/cri/bgm/sound02_0001";
        Play(PlayType.BGM, "BGM/Sound02_0001", "a");
        Assert.True(_bgm.IsMatchCue(stored, "a") && SoundSheets.Find(stored) != null);
        // Callers go on using the resource name, and the manager turns it into the stored path for
        // playing and for releasing alike.
        ReleasePlayedSound(["BGM/Sound02_0001"]);
        Assert.Null(SoundSheets.Find(stored));
        AddCueSheet(stored, "");
        Assert.NotNull(SoundSheets.Find(stored));
        // Without names it also releases a sheet that was only added and not played.
        ReleasePlayedSound();
        Assert.Null(SoundSheets.Find(stored));
    }

    [Fact]
    public void Music_that_comes_late_is_heard_when_it_is_asked_for_again()
    {
        // The sheet is missing, so the cue gets an entry whose sound does not play. The second
        // call must try again and not count the cue as music already on.
        Play(PlayType.BGM, "BGM/Sound02_0002", "late");
        Assert.False(Played(_bgm, "late").SoundList[0].IsPlaying);
        _sheets.Add("BGM/Sound02_0002", ("late", -10));
        Play(PlayType.BGM, "BGM/Sound02_0002", "late");
        Assert.True(Played(_bgm, "late").SoundList[0].IsPlaying);
    }

    [Fact]
    public void A_damaged_copy_makes_way_for_a_new_one()
    {
        SetStorageLoad();
        var path = GetStoragePath("Voice/Voice01_0003_0001");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path + ".acb", "damaged");
        // The numbers 3 and 12 lead to the sheet "Voice01_0003_0001". While its waves are missing,
        // an unreadable table may belong to an output under way and is kept; once both files are
        // there it is deleted, which makes room for a new copy.
        PlayVoice01Type01(3, 12, null);
        Assert.True(File.Exists(path + ".acb"), "its waves are still being written");
        File.WriteAllText(path + ".awb", "waves");
        PlayVoice01Type01(3, 12, null);
        Assert.False(File.Exists(path + ".acb"));
    }

    /// <summary>
    /// Only a name of four parts leads to a voice: "Voice01_0003_0001_0012" is a cue of the sheet
    /// "Voice/Voice01_0003_0001". With three parts, five or none, nothing plays and the callback is
    /// not called, so the expected number is also the count of ends.
    /// </summary>
    [Theory]
    [InlineData("Voice01_0003_0001_0012", 1)]
    [InlineData("Voice01_0003_0012", 0)]
    [InlineData("", 0)]
    [InlineData("Voice01_0003_0001_0012_0001", 0)]
    public void A_voice_is_found_by_the_name_of_its_cue(string cueName, int expected)
    {
        Assert.Equal(PlaybackStatus.Removed, GetPlayingVoiceStatus());
        var ends = 0;
        PlayVoiceFromCueName(cueName, () => ends++);
        Assert.Equal(expected > 0 ? PlaybackStatus.Playing : PlaybackStatus.Removed, GetPlayingVoiceStatus());
        Step(2);
        Assert.Equal(expected, ends);
    }

    [Fact]
    public void What_a_button_says_is_heard_and_what_nobody_knows_is_not()
    {
        PlaySeConfirm();
        Assert.True(Played(_se, "Sound01_0001_0002").SoundList[0].IsPlaying);
        // The 2 stands for the last part of the cue's name, "0002", the one the confirm button
        // plays.
        StopSe01Common(2);
        Assert.False(Played(_se, "Sound01_0001_0002").SoundList[0].IsPlaying);
        // A type outside the enum and a sheet that does not exist have to be passed over; an
        // exception here would fail the test.
        Play((PlayType)7, "SE/Sound01_0001_0001", "Sound01_0001_0002");
        Stop((PlayType)7);
        PlaySE("Sound09_0001_0001", "none");
    }
}
