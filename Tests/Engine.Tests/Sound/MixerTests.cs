/*
 * Checks the mixer by the loudness of what it puts out and by the status of the playbacks. A test
 * starts cues of the ToneBank, then calls Pull, which both moves the sound on by the given time
 * and measures it. The order and length of the pulls are therefore the clock of a test, and a pull
 * whose result is dropped only lets time pass.
 */
using Pelso.Engine.Sound;

namespace Pelso.Engine.Tests.Sound;

/// <summary>Samples are pulled by hand, so every moment is exact.</summary>
public sealed class MixerTests : IDisposable
{
    readonly ToneBank _tones = new(("short", 0.1, -1), ("long", 2, -1), ("loop", 0.5, 0.2));
    readonly Mixer _mixer = new();

    /// <summary>
    /// Runs before the test body, so a cue is played on a mixer that has mixed once already.
    /// </summary>
    public MixerTests() => Pull(0.01);

    public void Dispose() => _tones.Dispose();

    /// <summary>The level of the tone over the next seconds, 1 being full.</summary>
    float Pull(double seconds)
    {
        // Two floats to a moment, one for each channel: 0.01 seconds at 48000 a second are 480
        // moments and 960 floats.
        var samples = new float[(int)(seconds * SoundBank.Rate) * 2];
        _mixer.Mix(samples);
        // The tone is a sine of height 0.5, whose root mean square is 0.5 / √2, about 0.3535.
        // Dividing by that makes full volume 1.
        return MathF.Sqrt(samples.Sum(sample => sample * sample) / samples.Length) / 0.3535f;
    }

    Playback Play(string cue, PlaySettings settings) => _mixer.Play(_tones.Sheet, _tones[cue], settings);

    static TimeSpan Ms(int time) => TimeSpan.FromMilliseconds(time);

    [Fact]
    public void A_cue_sounds_from_its_first_to_its_last_sample_and_then_counts_as_removed()
    {
        var playback = Play("short", new(0.5f));
        Assert.Equal(PlaybackStatus.Playing, playback.Status);
        // 0.09 of 0.1 seconds are pulled here, and the 0.02 below go past the end.
        Assert.Equal(0.5f, Pull(0.09), 0.03);
        Assert.Equal(PlaybackStatus.Playing, playback.Status);
        Pull(0.02);
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
        Assert.Equal(0, Pull(0.1));
    }

    [Fact]
    public void A_loop_goes_on_without_a_gap_until_it_is_stopped()
    {
        var playback = Play("loop", new(1));
        // 1.2 seconds pass the end at 0.5, 0.8 and 1.1 and leave the cue at 0.3. The pulls are
        // short so that a gap would show in one of them.
        for (var i = 0; i < 60; i++) Assert.Equal(1, Pull(0.02), 0.05);
        Assert.InRange(playback.Time.TotalSeconds, 0.2, 0.5);
        playback.Stop();
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
        // The first 10 ms after the stop are not judged; silence is asked for only after them.
        Pull(0.01);
        Assert.Equal(0, Pull(0.1));
    }

    [Fact]
    public void Fades_pauses_and_volumes_are_heard_when_they_are_due()
    {
        var playback = Play("long", new(1, Delay: Ms(100), Attack: Ms(200), Release: Ms(200)));
        Assert.Equal(0, Pull(0.1));
        // A linear rise from 0 to 0.5 has a mean of 0.25 but a root mean square of about 0.29,
        // hence the wide tolerance. The same holds for the other fades.
        Assert.Equal(0.25f, Pull(0.1), 0.06);
        Assert.Equal(0.75f, Pull(0.1), 0.06);
        Assert.Equal(1, Pull(0.1), 0.03);

        // Names the release again, since the stop further down counts on 200 ms of it.
        playback.Update(new(0.5f, Release: Ms(200)));
        Pull(0.02);
        Assert.Equal(0.5f, Pull(0.1), 0.02);

        playback.Pause();
        Pull(0.02);
        var time = playback.Time;
        // The tuple is filled from left to right, so the state is read after the 5 seconds, which
        // are longer than the whole cue.
        Assert.Equal((0, true, PlaybackStatus.Playing), (Pull(5), playback.IsPaused, playback.Status));
        playback.Resume();
        Assert.Equal(time, playback.Time);
        Pull(0.02);

        playback.Stop();
        // The release falls from 0.5 to 0 in 200 ms, with means of 0.375 and 0.125 for its halves.
        // The cue still counts as playing meanwhile.
        Assert.Equal(0.375f, Pull(0.1), 0.04);
        Assert.Equal(PlaybackStatus.Playing, playback.Status);
        Assert.Equal(0.125f, Pull(0.1), 0.05);
        Pull(0.01);
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
    }

    [Fact]
    public void Music_is_lowered_while_somebody_speaks()
    {
        Play("loop", new(1, Role: SoundRole.Music));
        Assert.Equal(1, Pull(0.1), 0.03);
        // The voice is nearly silent, so what is measured is the music alone.
        var voice = Play("long", new(0.001f, Role: SoundRole.Voice));
        Pull(0.2);
        Assert.Equal(0.5f, Pull(0.1), 0.03);
        voice.Pause();
        // The range lies between lowered and full, which shows that the music comes back gradually
        // once the voice is paused.
        Assert.InRange(Pull(0.3), 0.55f, 0.9f);
        Pull(0.4);
        Assert.Equal(1, Pull(0.1), 0.03);
    }

    [Fact]
    public void A_start_in_the_middle_sounds_at_once()
    {
        // Starting at 1.5 of 2 seconds leaves 0.5: after 0.49 it still plays, after 0.51 it is
        // over.
        var playback = Play("long", new(1, Start: Ms(1500)));
        Assert.Equal(1, Pull(0.02), 0.05);
        Pull(0.47);
        Assert.Equal(PlaybackStatus.Playing, playback.Status);
        Pull(0.02);
        Assert.Equal(PlaybackStatus.Removed, playback.Status);
    }

    [Fact]
    public void The_handle_of_an_ended_cue_does_not_touch_the_next_one()
    {
        var first = Play("short", new(1));
        Pull(0.2);
        var second = Play("long", new(1));
        first.StopAtOnce();
        first.Pause();
        Assert.Equal((PlaybackStatus.Removed, PlaybackStatus.Playing, false), (first.Status, second.Status, second.IsPaused));
    }

    [Fact]
    public void A_new_cue_of_a_fading_player_takes_over_from_the_old()
    {
        var player = new SoundPlayer(_mixer) { Fader = new(Ms(200), Ms(100), Ms(100)) };
        player.SetCue(_tones.Sheet, "long");
        var first = player.Start();
        Assert.Equal(0.5f, Pull(0.2), 0.1);
        var second = player.Start();
        // The first cue falls from 1 to 0 in these 100 ms. A second one already rising beside it
        // would lift the level above the tolerance.
        Assert.Equal(0.5f, Pull(0.1), 0.1);
        Pull(0.01);
        Assert.Equal((PlaybackStatus.Removed, PlaybackStatus.Playing), (first.Status, second.Status));
        Pull(0.2);
        Assert.Equal(1, Pull(0.1), 0.03);
    }

    [Fact]
    public void Too_many_sounds_at_once_end_the_least_important_and_never_overdrive()
    {
        var music = Play("loop", new(1, Priority: 50));
        var clicks = Enumerable.Range(0, 100).Select(_ => Play("long", new(1))).ToArray();
        var samples = new float[9600];
        _mixer.Mix(samples);
        // 48 equal tones of height 0.5 would add up to 24 without a limit.
        Assert.InRange(samples.Max(), 0.9f, 1);
        Assert.Equal(PlaybackStatus.Playing, music.Status);
        // 47 clicks and the music make 48 sounds. The music is the oldest but outlives other
        // clicks by its priority.
        Assert.Equal(47, clicks.Count(click => click.Status == PlaybackStatus.Playing));
        Assert.Equal(PlaybackStatus.Playing, clicks[^1].Status);
    }

    [Fact]
    public void Waves_that_break_off_end_the_cue_with_a_line_in_the_log()
    {
        var lines = new List<string>();
        void Hear(LogLevel level, string line) => lines.Add(line);
        Log.Written += Hear;
        try
        {
            // 2000 bytes hold 12 whole packets of 160, the first of them for "short", while "long"
            // needs about 100. The sharing mode lets the file be opened beside a reader that holds
            // it.
            using (var waves = new FileStream(_tones.PathOf("tones.awb"), FileMode.Open, FileAccess.Write, FileShare.ReadWrite)) waves.SetLength(2000);
            var playback = Play("long", new(1));
            Pull(0.5);
            Assert.Equal(PlaybackStatus.Removed, playback.Status);
            Assert.Contains("long breaks off", Assert.Single(lines));
        }
        finally
        {
            Log.Written -= Hear;
        }
    }

    [Fact]
    public void No_damage_to_a_table_of_sounds_stops_the_loudspeakers()
    {
        var table = File.ReadAllBytes(_tones.PathOf("tones.acb"));
        for (var i = 0; i < table.Length; i++)
        {
            // Turns over all bits of one byte, 0x0F becoming 0xF0, and leaves the rest as it was.
            // Clearing the sheets lets the name be registered from the damaged file.
            File.WriteAllBytes(_tones.PathOf("tones.acb"), [.. table[..i], (byte)~table[i], .. table[(i + 1)..]]);
            SoundSheets.Clear();
            var mixer = new Mixer();
            // A table that is refused gives null and plays nothing. The test has no assertion: it
            // passes if nothing throws.
            foreach (var cue in SoundSheets.Add("tones", "tones.acb", "tones.awb")?.Bank.Cues ?? []) mixer.Play(SoundSheets.Find("tones")!, cue, new(1));
            mixer.Mix(new float[SoundBank.PacketLength * 4]);
        }
    }
}
