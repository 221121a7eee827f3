namespace Pelso.SystemManager;

/// <summary>Every sound that a player has needed for one cue at the same time.</summary>
public sealed class SoundInfo(string cueSheet, string cueName)
{
    public string CueSheet => cueSheet;
    public string CueName => cueName;
    public List<Sound> SoundList { get; } = [];

    public Sound TakeFree()
    {
        foreach (var sound in SoundList)
            if (sound.IsFree) return sound;
        var added = new Sound();
        SoundList.Add(added);
        return added;
    }
}
