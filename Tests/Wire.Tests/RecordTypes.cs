/*
 * Lets tests handle records they know only as a Type. Writer and Reader wrap the serializer's
 * generic methods, Filled makes a record with random members, and Difference compares two records
 * member by member and tells where they part. Together they allow a round trip: fill, write, read,
 * compare. The random source comes from the caller, so one seed gives the same records again.
 */
using System.Collections;
using System.Reflection;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Wire.Tests;

/// <summary>Every record type, found by reflection, and what a test does with a record whose type it cannot name.</summary>
static class RecordTypes
{
    public static readonly Type[] All = [.. typeof(IClasses).Assembly.GetTypes().Where(type => type.IsDefined(typeof(MemoryPackableAttribute)))];

    public static Func<object, byte[]> Writer(Type record) => Generic<Func<object, byte[]>>(nameof(Write), record);

    public static Func<byte[], object?> Reader(Type record) => Generic<Func<byte[], object?>>(nameof(Read), record);

    static byte[] Write<T>(object record) where T : class, IMemoryPackable<T> => RecordSerializer.Serialize((T)record);

    static object? Read<T>(byte[] body) where T : class, IMemoryPackable<T> => RecordSerializer.Deserialize<T>(body);

    /// <summary>
    /// Closes the private generic method over the record type. A delegate lets the serializer's
    /// exceptions through as they are, whereas MethodInfo.Invoke would wrap them, and BadBodyTests
    /// catches them by type.
    /// </summary>
    static TDelegate Generic<TDelegate>(string method, Type record) where TDelegate : Delegate =>
        typeof(RecordTypes).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Static)!.MakeGenericMethod(record).CreateDelegate<TDelegate>();

    /// <summary>
    /// Needs a parameterless constructor and a setter on each public property, as a failure of
    /// either throws here.
    /// </summary>
    public static object Filled(Type type, Random random)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var member in type.GetProperties())
            member.SetValue(record, Value(member.PropertyType, random));
        return record;
    }

    /// <summary>
    /// Picks by declared type, and calls Filled again for nested records, so the two methods
    /// recurse through one another.
    /// </summary>
    static object? Value(Type type, Random random)
    {
        if (type == typeof(long))
            return random.NextInt64(long.MinValue, long.MaxValue);
        if (type == typeof(int))
            return random.Next(int.MinValue, int.MaxValue);
        if (type == typeof(bool))
            return random.Next(2) == 1;
        // Starting at a day's ticks keeps the UTC time in range for the widest offset. Offsets are
        // whole minutes from -840 to 839, within the 14 hours that DateTimeOffset allows.
        if (type == typeof(DateTimeOffset))
            return new DateTimeOffset(random.NextInt64(TimeSpan.TicksPerDay, DateTime.MaxValue.Ticks / 2), TimeSpan.FromMinutes(random.Next(-840, 840)));
        if (type == typeof(DateTime))
            return new DateTime(random.NextInt64(DateTime.MaxValue.Ticks), DateTimeKind.Utc);
        // Stands after the plain value types, which cannot be null. The types below it are null
        // about one time in eight.
        if (random.Next(8) == 0)
            return null;
        if (type == typeof(int?))
            return random.Next();
        // The texts cover empty, ASCII, several bytes to a character and surrogate pairs, so that
        // byte count and character count differ.
        if (type == typeof(string))
            return random.GetItems(["", "abc", "あいう", "𠮷野家 🎴", "é"], 1)[0];
        if (type == typeof(Dictionary<string, string?>))
            return new Dictionary<string, string?> { [""] = null, ["a"] = "b" };
        // The nullable number and the map were handled above, so a generic type that gets past
        // here is taken for a list.
        if (!type.IsGenericType)
            return Filled(type, random);
        var rows = (IList)Activator.CreateInstance(type)!;
        // Makes 0 to 2 rows, so that empty lists occur too.
        for (var count = random.Next(3); count > 0; count--)
            rows.Add(Value(type.GenericTypeArguments[0], random));
        return rows;
    }

    /// <summary>The path to the first member in which two records differ; null when they are equal.</summary>
    public static string? Difference(object? one, object? other) => (one, other) switch
    {
        (DateTimeOffset date, DateTimeOffset second) => date.EqualsExact(second) ? null : $": {date:O}, {second:O}",
        (null, _) or (_, null) or (string or ValueType, _) => Equals(one, other) ? null : $": {one ?? "null"}, {other ?? "null"}",
        (IDictionary map, IDictionary second) => Difference(map.Keys.Cast<object>().ToList(), second.Keys.Cast<object>().ToList())
            ?? Difference(map.Values.Cast<object>().ToList(), second.Values.Cast<object>().ToList()),
        (IList rows, IList second) => rows.Count != second.Count ? $": {rows.Count} rows, {second.Count} rows"
            : Enumerable.Range(0, rows.Count).Select(i => Difference(rows[i], second[i]) is { } rest ? $"[{i}]{rest}" : null)
            .FirstOrDefault(path => path != null),
        _ => one.GetType().GetProperties()
            .Select(member => Difference(member.GetValue(one), member.GetValue(other)) is { } rest ? $".{member.Name}{rest}" : null)
            .FirstOrDefault(path => path != null),
    };
}
