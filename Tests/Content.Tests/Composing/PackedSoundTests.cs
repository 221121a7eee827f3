/*
 * Judges the packed sounds by the measures in PackedSound: loudness within a kind, clean ends and
 * loops, and the fit of voices to their lines. The sound texts tell which kind a cue belongs to
 * and what is expected of it.
 */
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Speech;

namespace Pelso.Content.Tests.Composing;

public class PackedSoundTests
{
    static readonly SoundTexts Texts = new(Checkout.Find());

    [Fact]
    public void Every_sound_is_as_loud_as_the_others_of_its_kind()
    {
        var scores = Texts.Music().ToDictionary(music => music.Cue, music => music.Score.Split('-')[0]);
        // An effect is set off against the others on purpose, by so much as its recipe says.
        var offsets = Texts.EffectSheets().SelectMany(sheet => sheet.Cues).ToDictionary(cue => cue.Cue, cue => cue.Effect.Settings.Number("loud"));
        // Music is story, home or, with any other score, stage. What is neither music nor effect
        // counts as a voice, which makes the five kinds.
        var kinds = PackedSound.All.GroupBy(sound => scores.TryGetValue(sound.Cue.Name, out var score) ? score is "story" or "home" ? score : "stage"
            : offsets.ContainsKey(sound.Cue.Name) ? "effect" : "voice").ToArray();
        Assert.Equal(5, kinds.Length);
        foreach (var kind in kinds)
        {
            var median = kind.Select(Level).Order().ElementAt(kind.Count() / 2);
            Assert.InRange(median, -23, -15);
            Assert.All(kind, sound => Assert.InRange(Level(sound) - median, -2, 2));
        }

        // The intended offset is taken off first: an effect at -15 with a "loud" of 3 counts as
        // -18. Music and voices have no entry and lose 0.
        double Level(PackedSound sound) => sound.Loudness - offsets.GetValueOrDefault(sound.Cue.Name);
    }

    [Fact]
    public void Nothing_is_clipped_or_breaks_off_and_no_loop_clicks() => Assert.All(PackedSound.All, sound =>
    {
        // The lower bound catches a silent sound, the upper one clipping.
        Assert.InRange(sound.Peak, 0.01, 0.95);
        if (sound.Cue.Loops) Assert.InRange(sound.Seam, 0, 1);
        else Assert.InRange(sound.End, 0, 0.002);
    });

    [Fact]
    public void A_voice_takes_the_time_of_its_line_and_the_mouth_moves_while_it_sounds()
    {
        var lines = new VoiceLines(Checkout.Find()).Read().ToLookup(line => line.Cue, line => line.Text);
        var voices = PackedSound.All.Where(sound => lines.Contains(sound.Cue.Name)).ToArray();
        // The lookup counts distinct cues, so a cue that several sheets share is expected once.
        Assert.Equal(lines.Count, voices.Length);
        Assert.All(voices, voice =>
        {
            // Characters per second: a line of 24 characters may last from 2 to 12 seconds.
            Assert.InRange(lines[voice.Cue.Name].First().Length / voice.Seconds, 2, 12);
            Assert.InRange(voice.MouthFits, 0.75, 1);
        });
    }
}
