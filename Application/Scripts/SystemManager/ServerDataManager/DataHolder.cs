using System.Collections;

namespace Pelso.SystemManager;

/// <summary>A set of tables, each a property of its own, that are also found by the type of their rows.</summary>
abstract class DataHolder<TTable> where TTable : class
{
    readonly Dictionary<Type, TTable> _tables;

    protected DataHolder() =>
        _tables = GetType().GetProperties().ToDictionary(table => table.PropertyType.GenericTypeArguments[0], table => (TTable)table.GetValue(this)!);

    /// <summary>A table's rows as they are now; null as long as the server has sent none.</summary>
    public IReadOnlyList<TRow>? GetTable<TRow>() => ((IDataTable<TRow>)_tables[typeof(TRow)]).Rows;

    /// <summary>The lists that an answer carries, each with its table.</summary>
    protected (string Name, TTable Table, IList? Rows)[] ListsOf(object answer) =>
    [
        .. from member in answer.GetType().GetProperties()
           where member.PropertyType.IsAssignableTo(typeof(IList))
           select (member.Name, _tables[member.PropertyType.GenericTypeArguments[0]], (IList?)member.GetValue(answer)),
    ];
}

/// <summary>
/// Rows as the server sent them last. A change puts another list in place, so that whoever holds the old rows keeps them whole.
/// </summary>
interface IDataTable<out TRow>
{
    IReadOnlyList<TRow>? Rows { get; }
}
