/*
 * Walks the bytes of a serialized record to find where it ends, or throws a FormatException,
 * without building the record. Of gives the cached layout of a type, made by reflection from its
 * public properties. Split turns these into steps, each a run of fixed-size bytes with at most one
 * member of variable length behind it. End follows the steps for the number of members sent and
 * descends into the layouts of nested records.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;

namespace Api.Serialization;

/// <summary>
/// The kinds and order of a record's members. A body is walked along them before anything is built from it, because the
/// serializer believes the lengths it reads: a bad one makes it run past the body or ask for memory without bound.
/// </summary>
sealed class RecordLayout
{
    enum Kind { Nothing, Time, Date, Text, Record, Records, Numbers, Texts }

    /// <summary>Some bytes of fixed size, the places of the flags among them, and the member of no fixed size that follows.</summary>
    readonly record struct Step(int Size, int[] Flags, Kind Kind, string Member = "", RecordLayout? Record = null);

    /// <summary>
    /// The length of a date in "O" form, such as 2024-01-02T03:04:05.0000000+09:00.
    /// </summary>
    const int DateLength = 33;
    /// <summary>
    /// The eight bytes before such a text as one little-endian number: ~33 = -34 for the UTF-8
    /// bytes in the low half, 33 characters in the high half.
    /// </summary>
    const long DateHead = (long)DateLength << 32 | unchecked((uint)~DateLength);

    static readonly ConcurrentDictionary<Type, RecordLayout> Known = new();

    readonly string _name;
    readonly PropertyInfo[] _members;
    /// <summary>
    /// Indexed by the number of members sent, from 0 to all of them, and filled at first use.
    /// </summary>
    readonly Step[]?[] _steps;
    /// <summary>
    /// Set when all members are of fixed size; otherwise its Size stays 0, which turns SkipFixed
    /// off.
    /// </summary>
    readonly Step _only;

    RecordLayout(Type record)
    {
        _name = record.Name;
        _members = [.. Members(record)];
        _steps = new Step[_members.Length + 1][];
        _only = Steps(_members.Length) is [{ Kind: Kind.Nothing } only] ? only : default;
    }

    /// <summary>
    /// Building a layout also builds those of the records inside it, so a record type must not
    /// contain itself, even indirectly.
    /// </summary>
    public static RecordLayout Of(Type record) => Known.GetOrAdd(record, type => new RecordLayout(type));

    /// <summary>Finds where the record that begins at a place of the body ends.</summary>
    public int End(ReadOnlySpan<byte> body, int at)
    {
        if (at >= body.Length)
            throw CutShort();
        int count = body[at++];
        if (count == MemoryPackCode.NullObject)
            return at;
        // Fewer members are accepted: if 3 of 5 are sent, only the steps of the first 3 are
        // walked.
        if (count > _members.Length)
            throw new FormatException($"{_name} has {_members.Length} members, but {count} were sent.");
        foreach (ref readonly var step in Steps(count).AsSpan())
        {
            // Once Skip has shown that the whole run lies in the body, its flags can be read
            // without another bounds check.
            var next = Skip(body, at, step.Size);
            foreach (var flag in step.Flags)
                if (body[at + flag] > 1)
                    throw new FormatException($"{_name} holds a flag that is neither true nor false.");
            // A date with the usual head is passed by its length alone; null and other forms go
            // through EndOfText.
            if (step.Kind == Kind.Nothing)
                at = next;
            else if (step.Kind == Kind.Date && next <= body.Length - 8 - DateLength && BinaryPrimitives.ReadInt64LittleEndian(body[next..]) == DateHead)
                at = next + 8 + DateLength;
            else
                at = step.Kind is Kind.Text or Kind.Date ? EndOfText(body, next, step) : End(body, next, step);
        }
        return at;
    }

    int End(ReadOnlySpan<byte> body, int at, in Step step)
    {
        switch (step.Kind)
        {
            case Kind.Time:
                var end = Skip(body, at, 8);
                // The top two bits of a DateTime's memory form hold its kind, so only the lower 62
                // count as ticks.
                var ticks = BinaryPrimitives.ReadInt64LittleEndian(body[at..]) & long.MaxValue >> 1;
                return ticks <= DateTime.MaxValue.Ticks ? end : throw Fault(step, "is no date");
            case Kind.Record:
                return step.Record!.End(body, at);
            case Kind.Records:
                var left = Count(body, ref at, step);
                // Stops at the first row that is null, has fewer members, is cut off or holds a
                // bad flag. The loop takes over from that row, so End reports what is wrong.
                at = step.Record!.SkipFixed(body, at, ref left);
                for (; left > 0; left--)
                    at = step.Record.End(body, at);
                return at;
            case Kind.Numbers:
                var numbers = Count(body, ref at, step);
                // Multiplied as long, since 300,000,000 entries make 2,400,000,000 bytes, more
                // than an int holds.
                return Skip(body, at, 8L * numbers);
            default:
                // An entry is a key and a value, so 3 entries are 6 texts.
                for (var texts = 2L * Count(body, ref at, step); texts > 0; texts--)
                    at = EndOfText(body, at, step);
                return at;
        }
    }

    // Most rows of a snapshot are numbers and flags only; the first that is anything else ends the quick way.
    int SkipFixed(ReadOnlySpan<byte> body, int at, ref int left)
    {
        var (size, flags, header) = (_only.Size, _only.Flags, _members.Length);
        // The strict comparison leaves room for the header byte: a size of 12 needs 13 bytes.
        for (; left > 0 && size != 0 && size < body.Length - at && body[at] == header; left--)
        {
            foreach (var flag in flags)
                if (body[at + 1 + flag] > 1)
                    return at;
            at += 1 + size;
        }
        return at;
    }

    int EndOfText(ReadOnlySpan<byte> body, int at, in Step step)
    {
        var size = Number(body, at);
        // From -1 up this counts UTF-16 characters of two bytes, -1 being null. Below that it is
        // the complement of a UTF-8 byte count, so -4 means 3 bytes, and the character count
        // follows.
        if (size >= MemoryPackCode.NullCollection)
        {
            var wideEnd = Skip(body, at + 4, 2L * Math.Max(size, 0));
            return IsWhole(MemoryMarshal.Cast<byte, char>(body[(at + 4)..wideEnd])) ? wideEnd : throw Fault(step, "holds half a character");
        }
        var length = Number(body, at + 4);
        var end = Skip(body, at + 8, ~size);
        var text = body[(at + 8)..end];
        // ASCII has one character per byte, so the cheap test comes first; "é" needs the real
        // count, with two bytes but one character.
        return length == text.Length && Ascii.IsValid(text) || length == Encoding.UTF8.GetCharCount(text)
            ? end
            : throw Fault(step, "is not as long as it says");
    }

    static bool IsWhole(ReadOnlySpan<char> text)
    {
        for (int read; !text.IsEmpty; text = text[read..])
            if (Rune.DecodeFromUtf16(text, out _, out read) != OperationStatus.Done)
                return false;
        return true;
    }

    int Count(ReadOnlySpan<byte> body, ref int at, in Step step)
    {
        var count = Number(body, at);
        at += 4;
        // An entry takes at least one byte, so 11 entries with 10 bytes left are refused before
        // anything is walked. Null counts as 0.
        return count >= MemoryPackCode.NullCollection && count <= body.Length - at
            ? Math.Max(count, 0)
            : throw Fault(step, $"cannot hold {count} entries");
    }

    int Number(ReadOnlySpan<byte> body, int at) => at <= body.Length - 4 ? BinaryPrimitives.ReadInt32LittleEndian(body[at..]) : throw CutShort();

    /// <summary>
    /// Expects a size of 0 or more and a place within the body; comparing as long comes before the
    /// cast, so nothing overflows.
    /// </summary>
    int Skip(ReadOnlySpan<byte> body, int at, long size) => size <= body.Length - at ? at + (int)size : throw CutShort();

    FormatException CutShort() => new($"{_name} is cut short.");

    FormatException Fault(in Step step, string fault) => new($"{_name}.{step.Member} {fault}.");

    /// <summary>
    /// Base class members come first, then each class's own in metadata order. This must match the
    /// order in which the serializer writes them.
    /// </summary>
    static IEnumerable<PropertyInfo> Members(Type record) => record == typeof(object) ? [] :
        Members(record.BaseType!).Concat(
            from member in record.GetProperties(BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public)
            where member.PropertyType != typeof(DateTimeOffset) || member.IsDefined(typeof(RawDateAttribute))
            orderby member.MetadataToken
            select member);

    Step[] Steps(int count) => _steps[count] ??= Split(_members.AsSpan(0, count));

    /// <summary>
    /// For int, bool, string, long this gives a step of 5 bytes with a flag at 4 and a text behind
    /// it, then one of 8 bytes with nothing behind it.
    /// </summary>
    static Step[] Split(ReadOnlySpan<PropertyInfo> members)
    {
        var steps = new List<Step>();
        var size = 0;
        var flags = new List<int>();
        foreach (var member in members)
        {
            var type = member.PropertyType;
            if (type == typeof(bool))
                flags.Add(size);
            if (SizeOf(type) is > 0 and var fixedSize)
            {
                size += fixedSize;
                continue;
            }
            // A type not named here counts as a list of records if generic, else as a record, so a
            // new kind of member needs its own case.
            var kind = type == typeof(string) ? member.Name.EndsWith("DateStr") ? Kind.Date : Kind.Text
                : type == typeof(DateTime) ? Kind.Time
                : type == typeof(List<long>) ? Kind.Numbers
                : type == typeof(Dictionary<string, string?>) ? Kind.Texts
                : type.IsGenericType ? Kind.Records
                : Kind.Record;
            var record = kind == Kind.Record ? Of(type) : kind == Kind.Records ? Of(type.GenericTypeArguments[0]) : null;
            steps.Add(new(size, [.. flags], kind, member.Name, record));
            size = 0;
            flags.Clear();
        }
        if (size > 0)
            steps.Add(new(size, [.. flags], Kind.Nothing));
        return [.. steps];
    }

    /// <summary>
    /// The sizes for int? and DateTimeOffset are those that OptionalIntFormatter and
    /// RawDateFormatter write; 0 means no fixed size.
    /// </summary>
    static int SizeOf(Type type) =>
        type == typeof(bool) ? 1
        : type == typeof(int) ? 4
        : type == typeof(long) || type == typeof(int?) ? 8
        : type == typeof(DateTimeOffset) ? 16
        : 0;
}
