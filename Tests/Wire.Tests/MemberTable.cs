/*
 * Writes records a second way, independent of the serializer, so that tests can compare the two
 * byte for byte. Bytes looks up a record's line in the table by NameOf, and Write goes through its
 * members, calling itself for nested records, lists and maps.
 */
using System.Collections;
using System.Text;

namespace Pelso.Wire.Tests;

/// <summary>
/// Every record's members in wire order, as members.txt lists them, and the bytes that follow from it.
/// Records of the area PartsResponse stand there without their area.
/// </summary>
static class MemberTable
{
    /// <summary>
    /// A line "X A:int64 B:text" becomes the key X with the pairs A, int64 and B, text. A record
    /// listed twice makes ToDictionary throw.
    /// </summary>
    static readonly Dictionary<string, string[][]> Members =
        File.ReadLines(Path.Combine(AppContext.BaseDirectory, "members.txt")).Select(line => line.Split(' '))
            .ToDictionary(words => words[0], words => words[1..].Select(word => word.Split(':')).ToArray());

    public static IEnumerable<string> Records => Members.Keys;

    public static string NameOf(Type record) =>
        record.FullName!.Replace("Api.AppSystem.Classes.", "").Replace("Api.App.Classes.", "").Replace("PartsResponse.", "");

    public static byte[] Bytes(object record)
    {
        var bytes = new MemoryStream();
        Write(new BinaryWriter(bytes), record, NameOf(record.GetType()));
        return bytes.ToArray();
    }

    static void Write(BinaryWriter writer, object? value, string type)
    {
        // The order of cases matters: the fixed names come first, then lists, then any other name
        // as a record, and what remains is a null record.
        switch (type)
        {
            case "int32":
                writer.Write((int)value!);
                break;
            case "int64":
                writer.Write((long)value!);
                break;
            case "bool":
                writer.Write((bool)value!);
                break;
            case "optional":
                // Eight bytes in either case: a flag of four and the value, which is 0 for null.
                writer.Write(value == null ? 0 : 1);
                writer.Write((int?)value ?? 0);
                break;
            case "time":
                writer.Write(((DateTime)value!).ToBinary());
                break;
            case "date":
                // Sixteen bytes: eight of UTC ticks, two of offset in minutes and six of padding.
                // An offset of +09:00 is 540, written 1C02.
                writer.Write(((DateTimeOffset)value!).UtcTicks);
                writer.Write((short)((DateTimeOffset)value).TotalOffsetMinutes);
                writer.Write(new byte[6]);
                break;
            // Null and empty have a single number, -1 or 0, and no second length; this case must
            // stay ahead of the general one.
            case "text" when value is not string { Length: > 0 }:
                writer.Write(value == null ? -1 : 0);
                break;
            case "text":
                var text = Encoding.UTF8.GetBytes((string)value!);
                // The complement of the byte count marks UTF-8, and the count of UTF-16 units
                // follows: "abc" gives -4 and 3.
                writer.Write(~text.Length);
                writer.Write(((string)value).Length);
                writer.Write(text);
                break;
            case "map":
                writer.Write(((ICollection?)value)?.Count ?? -1);
                foreach (var (key, entry) in (Dictionary<string, string?>?)value ?? [])
                {
                    Write(writer, key, "text");
                    Write(writer, entry, "text");
                }
                break;
            // Takes the brackets off, so "int32[]" writes a count and then its rows as "int32". A
            // null list is the count -1 and no rows.
            case [.. var element, '[', ']']:
                writer.Write(((ICollection?)value)?.Count ?? -1);
                foreach (var row in (IEnumerable?)value ?? "")
                    Write(writer, row, element);
                break;
            case var record when value != null:
                // Catches a table that names another type than the member really holds.
                Assert.Equal(record, NameOf(value.GetType()));
                writer.Write((byte)Members[record].Length);
                foreach (var member in Members[record])
                    Write(writer, value.GetType().GetProperty(member[0])!.GetValue(value), member[1]);
                break;
            default:
                writer.Write((byte)0xFF);
                break;
        }
    }
}
