/*
 * Makes request bodies out of chance, in two ways. Body fills a record of the given type through
 * reflection, with Record and Value calling each other for nested records and lists, and
 * serializes it; Mutate damages bytes that exist already. All chance comes from the Random passed
 * in, so a seed repeats a whole series.
 */
using System.Collections;
using MemoryPack;

namespace Pelso.Server.Tests.Whole;

/// <summary>Requests that no device would send: records filled by chance, and bytes that were tampered with.</summary>
sealed class Nonsense(Random dice)
{
    /// <summary>
    /// 1 stands here twice and is drawn twice as often.
    /// </summary>
    static readonly long[] Edges = [-1, 0, 1, 1, 2, 3, 11, 12, 31, 101, 999, int.MaxValue, int.MinValue, long.MaxValue, long.MinValue];
    static readonly string?[] Texts = [null, "", " ", "ミオ", "20000102", "00000000", "0229", "<b>", "'; --", "../..", "a.b", "\0", new('あ', 3000)];

    public byte[] Body(Type request) => MemoryPackSerializer.Serialize(request, Record(request));

    public byte[] Mutate(byte[] body)
    {
        List<byte> bytes = [.. body];
        // One or two changes, as the upper bound of Next is exclusive.
        for (var changes = dice.Next(1, 3); changes > 0; changes--)
        {
            var (at, value) = (dice.Next(bytes.Count), dice.GetItems<byte>([0, 1, 2, 127, 128, 255, (byte)dice.Next(256)], 1)[0]);
            // An empty body can only grow: Next(0) gives 0, and the insertion goes there.
            // Otherwise one in eight inserts, one in eight cuts off the rest, and six in eight
            // overwrite a byte.
            switch (bytes.Count == 0 ? 0 : dice.Next(8))
            {
                case 0: bytes.Insert(at, value); break;
                case 1: bytes.RemoveRange(at, bytes.Count - at); break;
                default: bytes[at] = value; break;
            }
        }
        return [.. bytes];
    }

    object Record(Type type)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var member in type.GetProperties().Where(static member => member.CanWrite)) member.SetValue(record, Value(member.PropertyType));
        return record;
    }

    object? Value(Type type)
    {
        // A third are edge values. The rest lie between 1 and 63, with small numbers favoured,
        // because the bound itself is drawn from 2, 4, 8 up to 64.
        var number = dice.Next(3) == 0 ? Edges[dice.Next(Edges.Length)] : dice.Next(1, 1 << dice.Next(1, 7));
        if (type == typeof(long)) return number;
        // Clamped, since a plain cast would turn long.MaxValue into -1.
        if (type == typeof(int)) return (int)Math.Clamp(number, int.MinValue, int.MaxValue);
        if (type == typeof(bool)) return number % 2 == 0;
        if (type == typeof(string)) return Texts[dice.Next(Texts.Length)];
        // For a property of another value type, null makes SetValue store the type's default.
        // Classes and lists are left out one time in twenty.
        if (type.IsValueType || dice.Next(20) == 0) return null;
        if (!type.IsAssignableTo(typeof(IList))) return Record(type);
        var list = (IList)Activator.CreateInstance(type)!;
        for (var count = dice.Next(4); count > 0; count--) list.Add(Value(type.GenericTypeArguments[0]));
        return list;
    }
}
