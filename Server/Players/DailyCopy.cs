namespace Pelso.Server.Players;

/// <summary>A second file with the players as they were at the day's first start. Only what can be read whole replaces the last one.</summary>
public sealed class DailyCopy(string file)
{
    /// <summary>A file in use, or of a process that was killed, has the last two beside it.</summary>
    static readonly string[] Parts = ["", "-wal", "-shm"];

    readonly string _copy = file + ".copy";

    /// <summary>None while there is no copy.</summary>
    public DateTimeOffset? Date => File.Exists(_copy) ? new DateTimeOffset(File.GetLastWriteTimeUtc(_copy)).ToOffset(GameCalendar.Zone) : null;

    /// <exception cref="Refusal">the file is damaged</exception>
    public void Keep(DateTimeOffset now)
    {
        if (Date is { } last && GameCalendar.DayOf(last) == GameCalendar.DayOf(now)) return;
        var unfinished = _copy + ".new";
        try
        {
            Drop();
            using (var from = new Database(file))
            {
                if (from.Value($"SELECT EXISTS (SELECT 1 FROM player WHERE {PlayerStore.IsPlayed})") is 0L) return;
                from.CopyTo(unfinished);
            }
            using (var players = new PlayerStore(unfinished)) players.ReadAll();
            File.SetLastWriteTimeUtc(unfinished, now.UtcDateTime);
            File.Move(unfinished, _copy, overwrite: true);
        }
        finally { Drop(); }

        void Drop()
        {
            foreach (var part in Parts) File.Delete(unfinished + part);
        }
    }

    /// <summary>Without a copy the next player begins anew. Nobody may hold the file open; it is kept beside the new one.</summary>
    public void PutBack()
    {
        var aside = $"{file}.damaged-{Guid.NewGuid().ToString("N")[..8]}";
        foreach (var part in Parts.Where(part => File.Exists(file + part))) File.Move(file + part, aside + part);
        if (File.Exists(_copy)) File.Move(_copy, file);
    }
}
