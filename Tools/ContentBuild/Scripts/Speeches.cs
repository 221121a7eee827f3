using System.Text.RegularExpressions;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Scripts;

/// <param name="Character">0 for somebody who is not of the cast, and is known by the name alone</param>
sealed record Speech(string Cue, int Character, string Name, string Mood, string Text);

/// <summary>
/// The voices of one written script. They share a sheet, since a voice's player knows only its last one and the backlog says any of them again.
/// </summary>
sealed partial class Speeches(string source)
{
    readonly string _name = "Voice_" + Path.GetFileNameWithoutExtension(source);

    public string Sheet => "Voice/" + _name;
    public List<Speech> Lines { get; } = [];
    public IEnumerable<AdvSoundData> Sounds => Lines.Select(line => new AdvSoundData("", line.Cue, Sheet, line.Cue, "true"));

    /// <returns>the label of the voice; none for a line of dots alone</returns>
    public string Add(int character, string name, string mood, string text)
    {
        var said = Reading().Replace(text, "$1").Replace("《FirstName》", "きみ").Replace("《P》", "わたし");
        if (!said.Any(char.IsLetterOrDigit)) return "";
        Lines.Add(new($"{_name}_{Lines.Count + 1:0000}", character, name, mood, said));
        return Lines[^1].Cue;
    }

    [GeneratedRegex("<r=([^<>]+)>[^<>]+</r>")]
    private static partial Regex Reading();
}
