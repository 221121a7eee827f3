using System.Collections;

namespace Pelso.Server.Players;

/// <summary>All of a player's tables.</summary>
public sealed class PlayerRows
{
    readonly Dictionary<Type, RowTable> _tables = [];

    /// <summary>The tables that this request has asked for.</summary>
    internal HashSet<RowTable> Used { get; } = [];

    public RowTable<TRow> Of<TRow>() where TRow : class =>
        (RowTable<TRow>)Of(RowKinds.Find(typeof(TRow)) ?? throw new InvalidOperationException($"{typeof(TRow).Name} declares no key, and cannot be stored."));

    /// <summary>The whole player, to be sent or looked at; it is not to be changed.</summary>
    public BasicUser ToSnapshot()
    {
        var user = Of<UUser>().Single;
        var snapshot = new BasicUser { UserId = user.UserId, OpenId = user.OpenId, PresentBoxContentCount = Of<UPresentBoxContent>().Count };
        foreach (var (member, kind) in RowLists.Of(typeof(BasicUser))) member.SetValue(snapshot, Of(kind).All());
        return snapshot;
    }

    /// <summary>Takes over every row of a snapshot, as a new player does.</summary>
    public void Put(BasicUser start)
    {
        foreach (var (member, kind) in RowLists.Of(typeof(BasicUser)))
            if (member.GetValue(start) is IList rows) Of(kind).PutAll(rows);
    }

    internal RowTable Of(RowKind kind)
    {
        if (!_tables.TryGetValue(kind.Type, out var table)) _tables[kind.Type] = table = kind.NewTable(kind);
        Used.Add(table);
        return table;
    }
}
