/*
 * Sets two steps of handling start-up data against plain baselines through Figure.Print: decoding
 * a serialized BasicResponse and merging changed rows into a UserDataHolder table. Run fills the
 * snapshot by reflection, WithRows making the tables and Row their rows, so the property lists of
 * the classes decide what is encoded. Items supplies the merge with rows that have only an ItemId.
 */
using System.Collections;
using Api.App.Classes.Info;
using Api.App.Classes.PartsResponse;
using Api.Serialization;
using MemoryPack;
using Pelso.SystemManager;

namespace Pelso.Benchmarks;

static class WireBenchmark
{
    public static void Run()
    {
        var body = RecordSerializer.Serialize(
            new BasicResponse { CommonResponseParam = new(), Master = WithRows<BasicMaster>(1500), User = WithRows<BasicUser>(100) });
        Figure.Print($"Decoding a start-up snapshot of {body.Length / 1e6:0.0} MB", () => RecordSerializer.Deserialize<BasicResponse>(body),
            "plain MemoryPack with the same date texts", () => MemoryPackSerializer.Deserialize<BasicResponse>(body));

        // The changed ids, 10,000 to 10,999, all lie within the held 1 to 20,000, so no changed
        // row brings a new id.
        var (held, changed) = (Items(1, 20_000), Items(10_000, 1_000));
        var table = new UserDataHolder().UItemList;
        Figure.Print("Merging 1,000 changed rows into 20,000", () =>
        {
            // Set is part of the timed action, so its cost counts along with the merge.
            table.Set(held);
            table.Merge(changed);
        }, "copying as many into a list", () => _ = new List<UItem>([.. changed, .. held]));
    }

    static List<UItem> Items(int first, int count) => [.. Enumerable.Range(first, count).Select(id => new UItem { ItemId = id })];

    static T WithRows<T>(int count) where T : new()
    {
        var snapshot = new T();
        // A generic property is taken for a table: its type must be creatable without arguments
        // and be an IList.
        foreach (var table in typeof(T).GetProperties().Where(member => member.PropertyType.IsGenericType))
        {
            var rows = (IList)Activator.CreateInstance(table.PropertyType)!;
            for (var row = 0; row < count; row++)
                rows.Add(Row(table.PropertyType.GenericTypeArguments[0]));
            table.SetValue(snapshot, rows);
        }
        return snapshot;
    }

    static object Row(Type type)
    {
        var row = Activator.CreateInstance(type)!;
        foreach (var member in type.GetProperties())
            if (member.PropertyType == typeof(DateTimeOffset))
                member.SetValue(row, new DateTimeOffset(2024, 4, 1, 15, 0, 0, TimeSpan.FromHours(9)));
            else if (member.PropertyType == typeof(string))
                member.SetValue(row, "announcement_0001");
        return row;
    }
}
