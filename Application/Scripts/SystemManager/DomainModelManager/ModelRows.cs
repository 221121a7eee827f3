namespace Pelso.SystemManager;

/// <summary>The tables as one build reads them: lookups are indexed once instead of scanned for every model.</summary>
internal sealed class ModelRows(IModelSource source, ModelStore store)
{
    public IModelSource Source => source;

    /// <summary>For models that ask for another kind when they are read, never while they are built.</summary>
    public ModelStore Store => store;

    /// <summary>A table without which the game cannot be shown.</summary>
    public IReadOnlyList<TRow> All<TRow>() where TRow : class =>
        source.GetTable<TRow>() ?? throw new MissingRowException($"The table {typeof(TRow).Name} has not been delivered.");

    /// <summary>A table of the player, which may not exist yet.</summary>
    public IReadOnlyList<TRow> Mine<TRow>() where TRow : class => source.GetTable<TRow>() ?? [];

    /// <summary>The one row of a table that always has one.</summary>
    public TRow Only<TRow>() where TRow : class =>
        Mine<TRow>() is [var row, ..] ? row : throw new MissingRowException($"The table {typeof(TRow).Name} has no row.");

    public RowIndex<TRow, TKey> By<TRow, TKey>(Func<TRow, TKey> key) where TRow : class where TKey : notnull => new(All<TRow>(), key);

    public RowIndex<TRow, TKey> MineBy<TRow, TKey>(Func<TRow, TKey> key) where TRow : class where TKey : notnull => new(Mine<TRow>(), key);

    /// <summary>The rows of each key, in the table's order.</summary>
    public ILookup<TKey, TRow> Groups<TRow, TKey>(Func<TRow, TKey> key) where TRow : class => All<TRow>().ToLookup(key);

    public string Text(long stringId) => source.GetText(stringId);
}

/// <summary>Rows by their key; of several with one key the first.</summary>
internal sealed class RowIndex<TRow, TKey> where TRow : class where TKey : notnull
{
    readonly Dictionary<TKey, TRow> _rows;

    public RowIndex(IReadOnlyList<TRow> rows, Func<TRow, TKey> key)
    {
        _rows = new Dictionary<TKey, TRow>(rows.Count);
        foreach (var row in rows)
        {
            _rows.TryAdd(key(row), row);
        }
    }

    public TRow? Find(TKey key) => _rows.GetValueOrDefault(key);

    public TRow Need(TKey key) => Find(key) ?? throw new MissingRowException($"The table {typeof(TRow).Name} has no row {key}.");
}
