using MemoryPack;

namespace Pelso.Server.Books;

/// <summary>How often a deed was done: ever, and since the day, the week and the turn began.</summary>
[MemoryPackable]
public sealed partial class DeedCount : IStoredRow
{
    public Deed Deed { get; init; }
    public long Subject { get; init; }
    public int Level { get; init; }
    public long Ever { get; set; }
    public long Today { get; set; }
    public long ThisWeek { get; set; }
    public long ThisTurn { get; set; }

    public RowKey Key() => ((long)Deed, Subject, Level);
}

/// <summary>The one counter to which every handler reports.</summary>
public static class Deeds
{
    public static void Report(this Visit visit, Deed deed, long times = 1, long subject = 0, int level = 0)
    {
        if (times < 1) return;
        var count = visit.Rows<DeedCount>().FindOrAdd(new() { Deed = deed, Subject = subject, Level = level });
        (count.Ever, count.Today, count.ThisWeek, count.ThisTurn) = (count.Ever + times, count.Today + times, count.ThisWeek + times, count.ThisTurn + times);
        visit.HasProgressed = true;
    }

    /// <summary>The counts of a deed, one for each subject and level.</summary>
    public static IEnumerable<DeedCount> Counts(this Visit visit, Deed deed) => visit.Rows<DeedCount>().Under((long)deed);
}
