using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Speech;

namespace Pelso.Content.Tests.Composing;

public class PackedSoundTests
{
    static readonly SoundTexts Texts = new(Checkout.Find());

    [Fact]
    public void EverySoundIsAsLoudAsTheOthersOfItsKind()
    {
        var scores = Texts.Music().ToDictionary(music => music.Cue, music => music.Score.Split('-')[0]);
        // An effect is set off against the others on purpose, by so much as its recipe says.
        var offsets = Texts.EffectSheets().SelectMany(sheet => sheet.Cues).ToDictionary(cue => cue.Cue, cue => cue.Effect.Settings.Number("loud"));
        var kinds = PackedSound.All.GroupBy(sound => scores.TryGetValue(sound.Cue.Name, out var score) ? score is "story" or "home" ? score : "stage"
            : offsets.ContainsKey(sound.Cue.Name) ? "effect" : "voice").ToArray();
        Assert.Equal(5, kinds.Length);
        foreach (var kind in kinds)
        {
            var median = kind.Select(Level).Order().ElementAt(kind.Count() / 2);
            Assert.InRange(median, -23, -15);
            Assert.All(kind, sound => Assert.InRange(Level(sound) - median, -2, 2));
        }

        double Level(PackedSound sound) => sound.Loudness - offsets.GetValueOrDefault(sound.Cue.Name);
    }

    [Fact]
    public void NothingIsClippedOrBreaksOffAndNoLoopClicks() => Assert.All(PackedSound.All, sound =>
    {
        Assert.InRange(sound.Peak, 0.01, 0.95);
        if (sound.Cue.Loops) Assert.InRange(sound.Seam, 0, 1);
        else Assert.InRange(sound.End, 0, 0.002);
    });

    [Fact]
    public void AVoiceTakesTheTimeOfItsLineAndTheMouthMovesWhileItSounds()
    {
        var lines = new VoiceLines(Checkout.Find()).Read().ToLookup(line => line.Cue, line => line.Text);
        var voices = PackedSound.All.Where(sound => lines.Contains(sound.Cue.Name)).ToArray();
        Assert.Equal(lines.Count, voices.Length);
        Assert.All(voices, voice =>
        {
            Assert.InRange(lines[voice.Cue.Name].First().Length / voice.Seconds, 2, 12);
            Assert.InRange(voice.MouthFits, 0.75, 1);
        });
    }
}
