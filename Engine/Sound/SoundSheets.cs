namespace Pelso.Engine.Sound;

/// <summary>The cue sheets that can be played, by name. Main thread only.</summary>
public static class SoundSheets
{
    static readonly Dictionary<string, SoundSheet> Sheets = [];
    static readonly HashSet<string> Unreadable = [];

    /// <summary>Where files with relative names lie.</summary>
    public static string Folder { get; set; } = "";

    public static SoundSheet? Find(string name) => Sheets.GetValueOrDefault(name);

    /// <summary>
    /// Registers a sheet once. A sheet whose files cannot be read is left out with one line in the log, and its cues end at once.
    /// </summary>
    /// <param name="waves">"" for the file beside the table</param>
    public static SoundSheet? Add(string name, string table, string waves)
    {
        if (Find(name) is { } known) return known;
        try
        {
            var path = Path.Combine(Folder, table);
            return Sheets[name] = SoundSheet.Open(name, path, waves.Length > 0 ? Path.Combine(Folder, waves) : Path.ChangeExtension(path, ".awb"));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            if (Unreadable.Add(name)) Log.Error($"cue sheet {name}", fault);
            return null;
        }
    }

    /// <summary>Forgets a sheet; what still plays of it fades out.</summary>
    public static void Remove(string name)
    {
        if (Sheets.Remove(name, out var sheet)) Mixer.Main.End(sheet);
    }

    public static void Clear()
    {
        foreach (var name in Sheets.Keys.ToArray()) Remove(name);
        Unreadable.Clear();
    }
}
