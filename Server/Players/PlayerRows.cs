using System.Collections;
using System.Globalization;
using System.Reflection;
using Api.App.Classes.PartsResponse;

namespace Pelso.Server.Players;

/// <summary>All of a player's tables. Snapshots and deltas are filled by the names that their members share with the tables.</summary>
public sealed class PlayerRows
{
    /// <summary>One row for each player, whatever its members say.</summary>
    static readonly HashSet<Type> Single =
        [typeof(UUser), typeof(UStatus), typeof(UHome), typeof(UActivityStatus), typeof(UDearnessDeck), typeof(UMonthlyPass), typeof(ULogin), typeof(UResearch)];

    static readonly IReadOnlyList<PropertyInfo> Snapshot = Lists(typeof(BasicUser));
    static readonly IReadOnlyList<PropertyInfo> Rewards = Lists(typeof(RewardUpdate));
    static readonly IReadOnlyList<PropertyInfo> Missions = Lists(typeof(MissionUpdate));
    static readonly Dictionary<Type, Delegate> Keys = [];
    static readonly MethodInfo KeyOfOne = ((Func<PropertyInfo, Func<UUser, string>>)NoKey<UUser>).Method.GetGenericMethodDefinition();
    static readonly MethodInfo KeyOfMany = ((Func<PropertyInfo, Func<UUser, string>>)Key<UUser, long>).Method.GetGenericMethodDefinition();

    readonly Dictionary<string, RowTable> _tables = [];

    /// <summary>Rows that no snapshot carries have tables all the same.</summary>
    public RowTable<TRow> Of<TRow>() where TRow : class => (RowTable<TRow>)Table(typeof(TRow).Name, typeof(TRow));

    public IEnumerable<RowTable> Tables => _tables.Values;

    /// <summary>The whole player.</summary>
    public BasicUser ToSnapshot()
    {
        var user = Of<UUser>().Single;
        return Fill(new BasicUser { UserId = user.UserId, OpenId = user.OpenId }, Snapshot, static table => table.All());
    }

    /// <summary>What this request has changed: every list is there, also an empty one.</summary>
    public UpdateInfo Changes()
    {
        var rewards = Fill(new RewardUpdate(), Rewards, static table => table.Put());
        // No list of waiting cards means unchanged, an empty one means that none is left.
        rewards.UTmpCard = Of<UTmpCard>().HasChanges ? [.. Of<UTmpCard>()] : null;
        return new() { RewardUpdate = rewards, MissionUpdate = Fill(new MissionUpdate(), Missions, static table => table.Put()) };
    }

    /// <summary>Takes over every row of a snapshot, as a new player does.</summary>
    public void Put(BasicUser start)
    {
        foreach (var member in Snapshot)
        {
            var type = member.PropertyType.GenericTypeArguments[0];
            var table = Table(member.Name, type);
            if (member.GetValue(start) is IEnumerable rows) table.GetType().GetMethod(nameof(RowTable<UUser>.Put), [typeof(IEnumerable<>).MakeGenericType(type)])!.Invoke(table, [rows]);
        }
    }

    internal void Load(string table, string key, byte[] row)
    {
        if (typeof(UUser).Assembly.GetType($"{typeof(UUser).Namespace}.{table}") is { } type) Table(table, type).Load(key, row);
    }

    T Fill<T>(T record, IReadOnlyList<PropertyInfo> lists, Func<RowTable, IList> rows)
    {
        foreach (var list in lists) list.SetValue(record, rows(Table(list.Name, list.PropertyType.GenericTypeArguments[0])));
        return record;
    }

    RowTable Table(string name, Type row)
    {
        if (_tables.TryGetValue(name, out var table)) return table;
        return _tables[name] = (RowTable)Activator.CreateInstance(typeof(RowTable<>).MakeGenericType(row), name, KeyOf(row))!;
    }

    static Delegate KeyOf(Type type)
    {
        lock (Keys)
        {
            if (Keys.TryGetValue(type, out var known)) return known;
            var first = type.GetProperties(BindingFlags.Instance | BindingFlags.Public)[0];
            return Keys[type] = (Delegate)(Single.Contains(type) ? KeyOfOne.MakeGenericMethod(type) : KeyOfMany.MakeGenericMethod(type, first.PropertyType)).Invoke(null, [first])!;
        }
    }

    static Func<TRow, string> NoKey<TRow>(PropertyInfo first) => static _ => "";

    static Func<TRow, string> Key<TRow, TKey>(PropertyInfo first)
    {
        var key = first.GetMethod!.CreateDelegate<Func<TRow, TKey>>();
        return row => Convert.ToString(key(row), CultureInfo.InvariantCulture)!;
    }

    static PropertyInfo[] Lists(Type record) =>
        [.. record.GetProperties().Where(static member => member.PropertyType.IsGenericType && member.PropertyType.GetGenericTypeDefinition() == typeof(List<>))];
}
