using System.Runtime.CompilerServices;

namespace Pelso.SystemManager;

/// <summary>The forms of every lookup: one pass in the table's order, and a list that the caller may keep and sort.</summary>
public sealed partial class ServerDataManager
{
    static IReadOnlyList<TRow> Rows<TRow>() where TRow : class => GetTable<TRow>() ?? [];

    static List<TRow> AllRows<TRow>(Func<TRow, bool>? match = null) where TRow : class => [.. match == null ? Rows<TRow>() : Rows<TRow>().Where(match)];

    static TRow? OptionalRow<TRow>(Func<TRow, bool>? match = null) where TRow : class => Rows<TRow>().FirstOrDefault(match ?? (static _ => true));

    static TRow RequiredRow<TRow>(Func<TRow, bool>? match = null, [CallerMemberName] string lookup = "") where TRow : class =>
        OptionalRow(match) ?? throw new MissingRowException($"{lookup} found no row in {typeof(TRow).Name}.");
}
