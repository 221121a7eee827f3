using System.Collections;
using Api.App.Classes.PartsResponse;
using MemoryPack;
using Pelso.Server.Players;

namespace Pelso.Playtest;

/// <summary>After any call a device has to hold what a fresh snapshot holds.</summary>
public static class HeldRows
{
    /// <param name="held">a table of the device; null for one that is not to be compared</param>
    /// <returns>a line for every row that differs</returns>
    public static List<string> Differences(Func<Type, IEnumerable?> held, BasicUser fresh) =>
    [
        .. from list in RowLists.Of(typeof(BasicUser))
           let mine = held(list.Kind.Type)
           where mine != null
           let device = BytesOf(list.Kind, mine)
           let server = BytesOf(list.Kind, (IEnumerable)list.Member.GetValue(fresh)!)
           from key in device.Keys.Union(server.Keys)
           let fault = !device.ContainsKey(key) ? "missing" : !server.ContainsKey(key) ? "left over" : device[key].SequenceEqual(server[key]) ? null : "stale"
           where fault != null
           select $"{list.Kind.Type.Name} {key} is {fault} on the device",
    ];

    static Dictionary<RowKey, byte[]> BytesOf(RowKind kind, IEnumerable rows) =>
        rows.Cast<object>().ToDictionary(kind.KeyOf, row => MemoryPackSerializer.Serialize(kind.Type, row));
}
