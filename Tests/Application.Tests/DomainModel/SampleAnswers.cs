/*
 * Produces rows as a server answer would bring them and keeps the sample tables in step. `NextOf`
 * makes some rows through `NextRow`, merges them by `KeyOf` into the known table, stores the
 * result and returns only the new rows, so a caller can hand the same answer to the models. The
 * answers follow from the given `Random` and the order of calls.
 */
namespace Pelso.Application.Tests.DomainModel;

/// <summary>Random answers of the server, merged into the tables as the game's cache merges them.</summary>
internal sealed class SampleAnswers(SampleTables tables, Random random)
{
    /// <summary>
    /// Answers given so far. It becomes the event points, which is why they only grow.
    /// </summary>
    int _count;

    /// <summary>
    /// The lookup by name finds public methods only, so `NextOf` has to stay public.
    /// </summary>
    public object Next(Type row) => GetType().GetMethod(nameof(NextOf))!.MakeGenericMethod(row).Invoke(this, null)!;

    public List<TRow> NextOf<TRow>() where TRow : class
    {
        _count++;
        var known = (List<TRow>)tables.GetTable<TRow>()!;
        // Each possible key has one chance in four, so an answer may be empty, and it may bring
        // keys that the player did not have yet.
        List<TRow> rows = [.. Enumerable.Range(1, SampleTables.CountOf<TRow>()).Where(_ => random.Next(4) == 0).Select(NextRow<TRow>)];
        // For these two tables the answer is the whole table: rows it leaves out are gone.
        if (typeof(TRow) == typeof(UChaostoneRanking) || typeof(TRow) == typeof(UResearchActivatedSupportEffect))
        {
            tables.Set(rows);
            return rows;
        }
        var merged = known.ToDictionary(KeyOf);
        rows.ForEach(r => merged[KeyOf(r)] = r);
        tables.Set([.. merged.Values]);
        return rows;
    }

    TRow NextRow<TRow>(int key) where TRow : class
    {
        // A stone's facts never change, nor a run's cards or what has happened in it; points only grow.
        var isFixed = typeof(TRow) == typeof(UChaostone) || typeof(TRow) == typeof(UResearch) || typeof(TRow) == typeof(UResearchLog);
        var row = tables.MakeRow<TRow>(key, isFixed ? 0 : random.Next(1000));
        switch (row)
        {
            case UChaostone stone:
                (stone.IsFavorite, stone.IsLock, stone.IsRental) = (random.Next(2) == 0, random.Next(2) == 0, random.Next(2) == 0);
                break;
            case UResearch run:
                (run.Energy, run.Red, run.Support1PlaceId, run.Support2PlaceId) = (random.Next(100), random.Next(100), random.Next(1, 5), random.Next(1, 5));
                break;
            case UEvent joined:
                joined.EventPt = _count;
                break;
            case UEventPtLoopRewardContent loop:
                // Answers 1 to 99 give 2, answer 100 gives 3.
                loop.LoopCount = 2 + _count / 100;
                break;
        }
        return row;
    }

    /// <summary>
    /// These tables repeat their first column, so the key takes two. Any other row is known by its
    /// first property alone.
    /// </summary>
    static object KeyOf(object row) => row switch
    {
        UDearnessLvCharaReward r => (r.DearnessLvCharaId, r.CharaGroupId),
        UDearnessLvClassReward r => (r.DearnessLvClassId, r.ClassId),
        UResearchResearchRequest r => (r.ResearchRequestCategory, r.ResearchRequestId),
        UResearchLog r => (r.RequestId, r.LogNo),
        UResearchEventItemBox r => (r.EventId, r.IsSpecialEffect),
        _ => row.GetType().GetProperties()[0].GetValue(row)!,
    };
}
