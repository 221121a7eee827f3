/*
 * Finds, by reflection and then from a cache, the List properties of a record type whose elements
 * have a RowKind; other properties are skipped.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Pelso.Server.Players;

/// <summary>The members of a record that carry a player's rows.</summary>
public static class RowLists
{
    /// <summary>
    /// Racing requests may both build an entry, but the results are equal and one is kept.
    /// </summary>
    static readonly ConcurrentDictionary<Type, (PropertyInfo, RowKind)[]> Known = new();

    public static (PropertyInfo Member, RowKind Kind)[] Of(Type record) => Known.GetOrAdd(record, static record =>
    [
        .. from member in record.GetProperties()
           where member.PropertyType.IsGenericType && member.PropertyType.GetGenericTypeDefinition() == typeof(List<>)
           let kind = RowKinds.Find(member.PropertyType.GenericTypeArguments[0])
           where kind != null
           select (member, kind),
    ]);
}
