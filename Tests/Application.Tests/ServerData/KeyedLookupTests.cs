/*
 * Finds the look-ups of ServerDataManager by reflection and tries each against tables of three
 * made-up rows. The constructor fills the manager through its own SetResponse and SetUResearch
 * methods, and Dispose deletes it again, since that state is static. Value gives every integer
 * member numbers of its own, and both the rows and the keys are made with it, so a look-up that
 * compares the wrong member finds nothing. A new look-up is covered as soon as its name and
 * parameters fit the filter.
 */
using System.Collections;
using System.Reflection;

namespace Pelso.Application.Tests.ServerData;

/// <summary>Every look-up of a row by its keys, whether a screen uses it yet or not.</summary>
public sealed class KeyedLookupTests : IDisposable
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Arguments whose names are not those of the rows' members.</summary>
    static readonly Dictionary<string, string> _spellings = new() { ["itenId"] = "ItemId", ["choskillId"] = "ChaoskillId", ["attributeType"] = "Attribute" };

    static readonly MethodInfo[] _operations = typeof(ServerDataManager).GetMethods(Own);

    public KeyedLookupTests()
    {
        // The manager has to exist before the responses are stored in it.
        ServerDataManager.CreateManager();
        ServerDataManager.SetResponse(Filled<BasicMaster>());
        ServerDataManager.SetResponse(Filled<LowMaster>());
        ServerDataManager.SetResponse(Filled<EventMaster>());
        ServerDataManager.SetResponse(Filled<BasicUser>());
        // No snapshot brings the rows of a run.
        foreach (var set in _operations.Where(static operation => operation.Name.StartsWith("SetUResearch")))
            set.Invoke(null, [Rows(set.GetParameters()[0].ParameterType)]);
    }

    /// <summary>
    /// Dispose cannot await, so it blocks until the manager is gone.
    /// </summary>
    public void Dispose() => ServerDataManager.DeleteManager(default).Wait();

    [Fact]
    public void A_row_is_found_by_its_keys_and_by_no_others()
    {
        // No answer brings the pictures of missions.
        var lookups = _operations.Where(static operation => operation.Name is ['G', 'e', 't', 'M' or 'U', ..] and not "GetMMissionAppearImg")
            .Where(static operation => operation.GetParameters() is [_, ..] keys && Array.TrueForAll(keys, static key => key.ParameterType.IsPrimitive))
            .ToList();
        // Assert.All passes on an empty list, so this guards against a filter that no longer
        // matches anything.
        Assert.True(lookups.Count > 100);
        Assert.All(lookups, static lookup =>
        {
            var isList = lookup.ReturnType.IsAssignableTo(typeof(IList));
            var row = isList ? lookup.ReturnType.GenericTypeArguments[0] : lookup.ReturnType;
            // Each parameter is paired with the row's property of the same name: cardId would
            // become CardId, while itenId is looked up in the spellings first.
            var members = lookup.GetParameters().Select(key => row.GetProperty(
                _spellings.GetValueOrDefault(key.Name!) ?? char.ToUpper(key.Name![0]) + key.Name[1..],
                BindingFlags.IgnoreCase | BindingFlags.Public | BindingFlags.Instance)!).ToArray();
            object[] KeysOf(int number) => Array.ConvertAll(members, member => Value(member, number)!);

            Assert.Equal(KeysOf(2), Array.ConvertAll(members, member => member.GetValue(Found(KeysOf(2)))));
            // Changes one key at a time, so that a look-up which ignores one of its keys is caught
            // by the loop.
            for (var i = 0; i < members.Length; i++)
            {
                var keys = KeysOf(2);
                // With properties 0 and 4 as keys, row 2 has 2 and 42 and row 3 has 3 and 43; the
                // mixture 3 and 42 belongs to no row. With a single key the value of row 3 would
                // rightly be found, so that case is left out.
                keys[i] = KeysOf(3)[i];
                if (members.Length > 1) Assert.Null(Found(keys));
                // The made-up numbers start at 1, so -1 is in no row.
                keys[i] = Convert.ChangeType(-1, members[i].PropertyType);
                Assert.Null(Found(keys));
            }

            // A row that has to be there is missed aloud.
            object? Found(object[] keys)
            {
                try
                {
                    var found = lookup.Invoke(null, keys);
                    // A look-up may return null only if its return type is declared nullable; one
                    // that promises a row has to throw instead.
                    Assert.True(found != null || new NullabilityInfoContext().Create(lookup.ReturnParameter).ReadState == NullabilityState.Nullable);
                    // SingleOrDefault turns an empty list into null, as for a missing row, and
                    // throws if the keys match more than one row.
                    return isList ? ((IList)found!).Cast<object>().SingleOrDefault() : found;
                }
                catch (TargetInvocationException fault) when (fault.InnerException is MissingRowException) { return null; }
            }
        });
    }

    static T Filled<T>() where T : new()
    {
        var snapshot = new T();
        foreach (var list in typeof(T).GetProperties().Where(static member => member.PropertyType.IsAssignableTo(typeof(IList))))
            list.SetValue(snapshot, Rows(list.PropertyType));
        return snapshot;
    }

    static IList Rows(Type list)
    {
        var (rows, type) = ((IList)Activator.CreateInstance(list)!, list.GenericTypeArguments[0]);
        // Three rows are enough: 2 is searched for, 3 lends the wrong keys and 1 is a bystander.
        // Property 3 of row 2, for example, gets 3 * 10 + 2 = 32, and steps of ten keep the
        // properties apart.
        for (var number = 1; number <= 3; number++)
        {
            var row = Activator.CreateInstance(type)!;
            foreach (var member in type.GetProperties())
                if (Value(member, number) is { } value) member.SetValue(row, value);
            rows.Add(row);
        }
        return rows;
    }

    /// <summary>No two members of a table share one, so that a look-up by the wrong member finds nothing.</summary>
    static object? Value(PropertyInfo member, int number) => member.PropertyType == typeof(int) || member.PropertyType == typeof(long)
        ? Convert.ChangeType(Array.IndexOf(member.DeclaringType!.GetProperties().Select(static each => each.Name).ToArray(), member.Name) * 10 + number,
            member.PropertyType)
        : null;
}
