/*
 * Voices the spoken lines of each script and presses them into two files, a table and its waves.
 * Products takes the speeches from ScenarioMaker, finds a speaker for each line and states the
 * inputs. Say then speaks one line, evens out its loudness and codes it together with the mouth's
 * movements.
 */
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Measuring;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Composing.Speech;
using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Speaks the lines of every story and episode.</summary>
public sealed class StoryVoiceMaker : IMaker
{
    const string Folder = "Application/Resource/CRI/", Anybody = "*";
    const double Highest = 0.85;

    // Who says what how is all in the inputs, so the compiler's code plays no part.
    public IReadOnlyList<string> Sources =>
        ["Tools/ContentBuild/Composing/Speech", "Tools/ContentBuild/Composing/Packing", "Tools/ContentBuild/Scripts/StoryVoiceMaker.cs", "Engine/Sound/Banks"];

    public IEnumerable<Product> Products(string root)
    {
        var texts = new SoundTexts(root);
        var (voices, extras) = (texts.Voices(), new Voices(Path.Combine(root, "Application", "Sound", "extras.txt")).Speakers.Values);
        var sounds = texts.Read("voices.txt");
        foreach (var script in ScenarioMaker.Speeches(root).Where(script => script.Lines.Count > 0))
        {
            // The cast comes first, by number, then an extra by name. The last resort is the extra
            // called *, which extras.txt therefore has to contain.
            var lines = script.Lines.ConvertAll(line =>
                (Line: line, Speaker: voices.Speakers.GetValueOrDefault(line.Character) ?? Extra(line.Name) ?? Extra(Anybody)!));
            // Both files come from one pressing, which the first of them to be built sets off.
            var pressed = new Lazy<(byte[] Table,
                byte[] Waves)>(() => Press.Bind([.. lines.Select(said => (said.Line.Cue, Say(voices, said.Line, said.Speaker)))]));
            // The speaker's name is blanked, so renaming an extra alone does not change the
            // inputs.
            var inputs = sounds + string.Join('\n', lines.Select(said => (said.Line, said.Speaker with { Name = "" })));
            yield return new($"{Folder}{script.Sheet}.acb.bytes", inputs, () => pressed.Value.Table) { Batch = script.Sheet };
            yield return new($"{Folder}{script.Sheet}.awb.bytes", inputs, () => pressed.Value.Waves) { Batch = script.Sheet };
        }

        // An extra called "a,b" speaks for a and for b.
        Speaker? Extra(string name) => extras.FirstOrDefault(speaker => speaker.Name.Split(',').Contains(name));
    }

    static Pressing Say(Voices voices, Speech line, Speaker speaker)
    {
        var (samples, mouth) = new Talker(voices).Speak(line.Text, speaker, voices.Moods.GetValueOrDefault(line.Mood) ?? voices.Moods["serious"]);
        var track = new Track(samples.Length);
        track.Add(samples, 1, 0);
        track.Scale(Track.Gain(Studio.VoiceLoudness - Loudness.Of(track)));
        // Comes after the gain, which may have lifted peaks above the limit.
        Master.Limit(track, Highest);
        return Press.Code(new Recording(track, -1, mouth.Moments));
    }
}
