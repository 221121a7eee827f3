using System.Collections;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The rows that the server sends, by their record. The first member of a record is its key.</summary>
public sealed class Masters
{
    readonly Dictionary<Type, IList> _rows = [];

    public IEnumerable<Type> Tables => _rows.Keys;

    public void Add<T>(T row) where T : class => Of<T>().Add(row);

    public List<T> Of<T>() where T : class => (List<T>)Of(typeof(T));

    public IList Of(Type row)
    {
        if (!_rows.TryGetValue(row, out var rows)) _rows[row] = rows = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(row))!;
        return rows;
    }

    public static long KeyOf(object row) => (long)row.GetType().GetProperties()[0].GetValue(row)!;

    /// <summary>Gives every list of a snapshot its rows; a table without rows is empty, never missing.</summary>
    public T Snapshot<T>() where T : new()
    {
        var snapshot = new T();
        foreach (var property in typeof(T).GetProperties())
            if (property.PropertyType is { IsGenericType: true } list && list.GetGenericTypeDefinition() == typeof(List<>))
                property.SetValue(snapshot, Of(list.GetGenericArguments()[0]));
        return snapshot;
    }
}
