/*
 * Serves the models made-up rows, created by reflection the first time a table is asked for and
 * then kept in `_tables`. `GetTable` decides how many rows there are, `MakeRow` gives each its
 * key, and the private `Make` derives the other columns from key, seed and column position, so the
 * same arguments give the same row again. Tests alter rows through `Rows` or replace a table
 * through `Set`.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.SystemManager;

namespace Pelso.Application.Tests.DomainModel;

/// <summary>A whole game's tables, made up: every table has rows, and every id in them names a row that exists.</summary>
public sealed class SampleTables : IModelSource
{
    public const int RowCount = 12;
    const int KindCount = 2;
    static readonly DateTimeOffset Today = new(2026, 5, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Tables with a set size, whatever the row count; `CountOf` reads them as well.
    /// </summary>
    static readonly Dictionary<Type, int> Counts = new()
    {
        [typeof(UStatus)] = 1, [typeof(UUser)] = 1, [typeof(UActivityStatus)] = 1, [typeof(UHome)] = 1, [typeof(UDearnessDeck)] = 1,
        [typeof(UResearch)] = 1, [typeof(UResearchResearchPlace)] = 4, [typeof(UBattleDeck)] = 5, [typeof(UResearchDeck)] = 5,
    };

    readonly Dictionary<Type, IList?> _tables = [];

    readonly int _rowCount;

    public SampleTables(int rowCount = RowCount)
    {
        _rowCount = rowCount;
        // Four rows cover every pair of rank and attribute once: (1,1), (1,2), (2,1) and (2,2).
        // Rows from `Make` would repeat pairs, having only two values for each int column.
        Set(
        [
            .. Enumerable.Range(0, KindCount * KindCount).Select(i => new MChaostoneSell
            {
                ChaostoneSellId = i + 1, ChaostoneRank = i / KindCount + 1, Attribute = i % KindCount + 1, ItemId = 1, ItemNum = 1, CoinNum = i,
            }),
        ]);
        Rows<MResearchArea>().ForEach(a => (a.ResearchPlaceId1, a.ResearchPlaceId2, a.ResearchPlaceId3, a.ResearchPlaceId4) = (1, 2, 3, 4));
    }

    public DateTimeOffset Now => Today;
    public string GashaPages => "https://example.com/gasha/{0}/{1}";
    public string AnnouncementPages => "https://example.com/news/";
    public string IndividualMessagePages => "https://example.com/messages/";
    /// <summary>
    /// Completed by default, so nobody waits. A test can put a pending task here to hold back
    /// whoever awaits `WhenDelivered`; cancelling ends only that wait, not the delivery.
    /// </summary>
    public Task Delivery { get; set; } = Task.CompletedTask;

    public Task WhenDelivered(CancellationToken token) => Delivery.WaitAsync(token);

    public IReadOnlyList<TRow>? GetTable<TRow>() where TRow : class
    {
        // Models may ask from several threads, and the check and the insertion must be one step or
        // the same table could be added twice.
        lock (_tables)
        {
            // A table set to null counts as present and is returned as null, not made anew.
            // Otherwise a fixed count wins, then tables starting with U get two thirds of the
            // rows, 8 of 12.
            if (!_tables.TryGetValue(typeof(TRow), out var rows))
            {
                // The player has not come by everything yet.
                var count = Counts.TryGetValue(typeof(TRow), out var fixedCount) ? fixedCount : typeof(TRow).Name[0] == 'U' ? _rowCount * 2 / 3 : _rowCount;
                _tables.Add(typeof(TRow), rows = Make<TRow>(count));
            }
            return (List<TRow>?)rows;
        }
    }

    public string GetText(long stringId) => $"text {stringId}";
    public string GetText(StringCategory category, string key) => $"text {category} {key}";

    /// <summary>The rows themselves, to be changed before the models are built.</summary>
    public List<TRow> Rows<TRow>() where TRow : class => (List<TRow>)GetTable<TRow>()!;

    public void Set<TRow>(List<TRow>? rows) where TRow : class => _tables[typeof(TRow)] = rows;

    /// <summary>How many rows of a table the player can have at most.</summary>
    public static int CountOf<TRow>() => Counts.GetValueOrDefault(typeof(TRow), RowCount);

    public List<TRow> Make<TRow>(int count) where TRow : class => [.. Enumerable.Range(1, count).Select(i => MakeRow<TRow>(i))];

    /// <summary>A row whose first column is its key; the others follow from the seed.</summary>
    public TRow MakeRow<TRow>(int key, int seed = 0) where TRow : class
    {
        // No constructor runs, so row types need no parameterless one, and read-only properties
        // keep their default values.
        var row = (TRow)RuntimeHelpers.GetUninitializedObject(typeof(TRow));
        var columns = typeof(TRow).GetProperties().Where(p => p.CanWrite).ToArray();
        for (var i = 0; i < columns.Length; i++)
        {
            // A first column of type `DateTimeOffset` cannot be converted from an int, so it is
            // made like the rest. For key 3 and seed 0, the column at index 2 gets number 5: id 6
            // as a long, 2 as an int.
            columns[i].SetValue(row, i == 0 && columns[i].PropertyType != typeof(DateTimeOffset)
                ? Convert.ChangeType(key, columns[i].PropertyType)
                : Make(columns[i], key + seed + i));
        }
        return row;
    }

    /// <summary>
    /// The remainder keeps a long within 1 to the row count, so that it can name a row. Dates named
    /// "End" fall after `Today` and the others before it, which leaves periods open at `Now`. A
    /// type not listed gets null.
    /// </summary>
    object? Make(PropertyInfo column, int number) => column.PropertyType switch
    {
        var t when t == typeof(long) => number % _rowCount + 1L,
        var t when t == typeof(int) => number % KindCount + 1,
        var t when t == typeof(bool) => number % 2 == 0,
        var t when t == typeof(string) => $"{column.Name} {number}",
        var t when t == typeof(DateTimeOffset) => Today.AddDays(column.Name.Contains("End") ? number : -number),
        var t when t == typeof(DateTime) => Today.DateTime,
        var t when t == typeof(List<Chaoskill>) => new List<Chaoskill> { new() { ChaoskillId = number % _rowCount + 1, ChaoskillLv = 1 } },
        _ => null,
    };
}
