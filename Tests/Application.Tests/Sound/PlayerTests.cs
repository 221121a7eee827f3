/*
 * Checks when SePlayer and VoicePlayer report the end of a sound and how many sounds they keep for
 * a cue. The sheet holds silent cues of 0.5 and 2 seconds, and time passes only in Step, so each
 * test chooses the frame in which a sound ends. The end callbacks add their words to one list,
 * whose order and length the tests compare.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Sound;

namespace Pelso.Application.Tests.Sound;

public sealed class PlayerTests : IDisposable
{
    readonly FrameLoop _loop = new();
    readonly SilentSheets _sheets = new SilentSheets().Add("SE/a", ("short", 0.5), ("long", 2));
    readonly SePlayer _player = new SceneObject("player").Add<SePlayer>();
    readonly VoicePlayer _voice = new SceneObject("voice").Add<VoicePlayer>();
    readonly List<string> _heard = [];

    /// <summary>
    /// The field initializers have already run, so the sheet's files exist and SoundSheets.Folder
    /// points to them.
    /// </summary>
    public PlayerTests() => SoundSheets.Add("SE/a", "SE/a.acb", "SE/a.awb");

    public void Dispose()
    {
        World.Clear();
        _sheets.Dispose();
    }

    void Step(double seconds) => _loop.Step(seconds, InputState.None);

    void Play(PlayerBase player, string cue, string word, Action? then = null)
    {
        player.SetCue("SE/a", cue);
        player.Play(() =>
        {
            _heard.Add(word);
            then?.Invoke();
        }, null);
    }

    [Fact]
    public void The_end_is_told_once_in_the_first_frame_after_it()
    {
        // After 0.3 + 0.1 = 0.4 seconds the sound of 0.5 is still on. The next 0.2 ends it in the
        // third update, and the 5 seconds after that bring neither an update nor a second end.
        var updates = 0;
        _player.SetCue("SE/a", "short");
        _player.Play(() => _heard.Add("end"), () => updates++);
        Step(0.3);
        Step(0.1);
        Assert.Equal((2, 0), (updates, _heard.Count));
        Step(0.2);
        Step(5);
        Assert.Equal((3, 1), (updates, _heard.Count));
    }

    [Fact]
    public void Sounds_of_one_cue_in_one_frame_each_have_their_end_also_when_nothing_can_be_heard()
    {
        Play(_player, "short", "1");
        Play(_player, "short", "2");
        _player.IsMute = true;
        Play(_player, "short", "muted");
        Play(_player, "short", "muted too");
        Play(_voice, "short", "no sheet");
        // Sounds that cannot be heard end in the very next frame, in the order of the calls. The
        // two begun before the mute keep their 0.5 seconds.
        Step(0.01);
        Assert.Equal(["muted", "muted too", "no sheet"], _heard);
        Step(1);
        Assert.Equal(["1", "2"], _heard[3..]);
    }

    [Fact]
    public void Asked_for_twice_in_a_frame_an_effect_is_heard_once()
    {
        _player.SetCue("SE/a", "short");
        _player.Play();
        _player.Play();
        var started = Assert.Single(_player.SoundInfoList).SoundList;
        Assert.Single(started);
        Step(0.1);
        _player.Play();
        Assert.Equal(2, started.Count);
    }

    [Fact]
    public void A_callback_can_play_the_same_cue_again()
    {
        Play(_player, "short", "first", () => Play(_player, "short", "second"));
        // The first sound ends in the second step, at 0.8 seconds, and its callback starts the
        // next, which ends in the fourth. The ended sound must not pile up beside the new one.
        for (var i = 0; i < 4; i++) Step(0.4);
        Assert.Equal(["first", "second"], _heard);
        Assert.Single(Assert.Single(_player.SoundInfoList).SoundList);
    }

    [Fact]
    public void Pause_resume_and_stop_touch_only_their_cue()
    {
        Play(_player, "short", "short");
        Play(_player, "long", "long");
        _player.Pause("SE/a", "short");
        // Long enough for the cue of 2 seconds, while the paused one keeps its place and needs 0.6
        // seconds after Resume.
        Step(3);
        Assert.Equal(["long"], _heard);
        _player.Resume("SE/a", "short");
        Step(0.3);
        Step(0.3);
        Assert.Equal(["long", "short"], _heard);

        Play(_player, "short", "stopped");
        // An unknown cue is passed over. A stopped sound does not report an end, so the list stays
        // at two.
        _player.Stop("SE/a", "unknown");
        _player.Stop("SE/a", "short");
        Step(3);
        Assert.Equal(2, _heard.Count);
    }
}
