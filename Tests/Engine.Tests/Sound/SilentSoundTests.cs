/*
 * Checks sounds that no mixer pulls, so that only the steps of the frame loop move them on. A
 * SoundSource plays cues of the sheet "tones", which the ToneBank registers before the constructor
 * names it. Tests step the clock and then read the status, the mouth or the log. Scene and sheets
 * are shared state, which Dispose clears after each test.
 */
using Pelso.Engine.Events;
using Pelso.Engine.Sound;

namespace Pelso.Engine.Tests.Sound;

/// <summary>Without a device the engine's clock lets the sounds pass.</summary>
public sealed class SilentSoundTests : IDisposable
{
    readonly FrameLoop _loop = new();
    readonly ToneBank _tones = new(("short", 0.1, -1), ("long", 2, -1), ("loop", 0.5, 0.2));
    readonly SoundSource _source = new SceneObject("speaker").Add<SoundSource>();

    public SilentSoundTests() => _source.CueSheet = "tones";

    public void Dispose()
    {
        World.Clear();
        _tones.Dispose();
    }

    Playback Play(string cue)
    {
        _source.CueName = cue;
        return _source.Play();
    }

    void Step(double seconds) => _loop.Step(seconds, InputState.None);

    [Fact]
    public void A_cue_ends_by_the_clock_and_a_loop_does_not()
    {
        // Time that passed before the start must not count towards the cue.
        Step(100);
        var (once, loop) = (Play("long"), Play("loop"));
        // "long" lasts 2 seconds: 1.9 leave it playing and 2.1 end it.
        Step(1.9);
        Assert.Equal((PlaybackStatus.Playing, PlaybackStatus.Playing), (once.Status, loop.Status));
        Step(0.2);
        Assert.Equal((PlaybackStatus.Removed, PlaybackStatus.Playing), (once.Status, loop.Status));
        Step(10000);
        Assert.Equal(PlaybackStatus.Playing, loop.Status);
        _source.Stop();
        Assert.Equal(PlaybackStatus.Removed, loop.Status);
    }

    [Fact]
    public void The_mouth_follows_the_voice_and_closes_with_it()
    {
        Assert.Equal(default, _source.Player.Mouth);
        Play("long");
        Step(0.51);
        // ToneBank gives mouth frame i the bytes 255 and i * 10. The expected 150 is frame 15,
        // which 0.51 seconds reach at 30 frames a second.
        Assert.Equal(new MouthShape(1, 150 / 255f), _source.Player.Mouth);
        _source.Pause(true);
        Assert.Equal(default, _source.Player.Mouth);
        _source.Pause(false);
        // Brings the cue to 2.51 seconds, past its end.
        Step(2);
        Assert.Equal(default, _source.Player.Mouth);
    }

    [Theory]
    [InlineData("tones", PlaybackStatus.Playing)]
    [InlineData("unknown", PlaybackStatus.Removed)]
    public void A_missing_cue_is_the_first_of_its_sheet_and_a_missing_sheet_is_silent_each_with_one_line_in_the_log(string sheet, PlaybackStatus status)
    {
        var lines = new List<string>();
        void Hear(LogLevel level, string line) => lines.Add(line);
        Log.Written += Hear;
        _source.CueSheet = sheet;
        // The second round does the same again, and the single line expected below shows that it
        // is not reported twice.
        for (var i = 0; i < 2; i++)
        {
            SoundSheets.Add(sheet, sheet + ".acb", "");
            Assert.Equal(status, Play("unknown").Status);
        }
        Log.Written -= Hear;
        Assert.Contains("unknown", Assert.Single(lines));
    }

    [Fact]
    public void A_forgotten_sheet_falls_silent_and_can_be_registered_anew()
    {
        var playback = Play("loop");
        SoundSheets.Remove("tones");
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
        Assert.Equal(PlaybackStatus.Removed, Play("loop").Status);
        // Works because the files are still in the folder; only the registration was gone.
        Assert.NotNull(SoundSheets.Add("tones", "tones.acb", ""));
        Assert.Equal(PlaybackStatus.Playing, Play("loop").Status);
    }

    [Fact]
    public void What_still_sounds_of_a_forgotten_sheet_fades_out()
    {
        // The release has to be set before the cue starts. Though it is 5 seconds, the cue is over
        // between 0.9 and 1.1 seconds after the sheet is removed; without a release it ends at
        // once, as in the test above.
        _source.Player.Settings = new(1, Release: TimeSpan.FromSeconds(5));
        var playback = Play("loop");
        SoundSheets.Remove("tones");
        Step(0.9);
        Assert.Equal(PlaybackStatus.Playing, playback.Status);
        Step(0.2);
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
    }

    [Fact]
    public void A_missing_or_broken_file_is_reported_and_registers_nothing()
    {
        File.WriteAllText(_tones.PathOf("broken.acb"), "no table of sounds");
        // Both files exist, so it is the content of the table that is refused and not a missing
        // file.
        File.WriteAllText(_tones.PathOf("broken.awb"), "");
        Assert.Null(SoundSheets.Add("missing", "missing.acb", "missing.awb"));
        Assert.Null(SoundSheets.Add("broken", "broken.acb", "broken.awb"));
        Assert.Null(SoundSheets.Find("broken"));
    }
}
