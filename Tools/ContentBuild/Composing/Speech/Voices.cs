using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>Middle note, throat size (1 = grown man), beats a second, breath, and how far the pitch moves.</summary>
public sealed record Speaker(string Name, double Note, double Throat, double Speed, double Breath, double Range);

/// <summary>Semitones at the start, middle and end of the line, pace, loudness, the last beat's bend, and unrest.</summary>
public sealed record Mood(double[] Line, double Pace, double Force, double Bend, double Shake);

/// <summary>Three resonances in Hz with their levels in dB, how far and how wide the mouth opens.</summary>
public sealed record Vowel(double[] Hertz, double[] Levels, double Open, double Width);

/// <summary>What voices.txt says: the sounds, the moods, and the speakers by the number of their character.</summary>
public sealed class Voices
{
    public Voices(string path)
    {
        foreach (var line in TextLine.Read(path))
        {
            var words = line.Text.Split(' ', 2, StringSplitOptions.RemoveEmptyEntries);
            var fields = line.Read(_ => new Fields(words.Length > 1 ? words[1] : ""));
            switch (line.Key)
            {
                case "vowel":
                    Vowels[words[0][0]] = new Vowel(fields.Numbers("hertz"), fields.Numbers("levels"), fields.Number("open"), fields.Number("width"));
                    break;
                case "mood":
                    Moods[words[0]] = new Mood(fields.Numbers("line", 0, 0, 0), fields.Number("pace", 1),
                        fields.Number("force", 1), fields.Number("bend"), fields.Number("shake"));
                    break;
                case "speaker":
                    Speakers[line.Read(_ => int.TryParse(words[0], out var id) ? id : throw new FormatException($"'{words[0]}' is no character's number"))] =
                        new Speaker(fields.Text("name"), fields.Number("note"), fields.Number("throat", 1),
                            fields.Number("speed", 8), fields.Number("breath"), fields.Number("range", 1));
                    break;
                default:
                    throw line.Wrong($"'{line.Key}' is neither vowel nor mood nor speaker");
            }
        }
    }

    public Dictionary<char, Vowel> Vowels { get; } = [];
    public Dictionary<string, Mood> Moods { get; } = [];
    public SortedDictionary<int, Speaker> Speakers { get; } = [];
}
