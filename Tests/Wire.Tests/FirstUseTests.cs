/*
 * Checks that the first use of the serializer registers the formatters, even for types that this
 * first call does not touch. It works on fresh copies of both assemblies, whose static state no
 * other test has changed.
 */
using System.Reflection;
using System.Runtime.Loader;
using Api.App.Classes.PartsResponse;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Wire.Tests;

public sealed class FirstUseTests
{
    /// <summary>Loads the records anew, since other tests have used them here already.</summary>
    [Fact]
    public void Every_record_is_known_before_the_first_is_written()
    {
        // Collectible, so that the copies can be unloaded at the end.
        var context = new AssemblyLoadContext(null, true);
        var packer = context.LoadFromAssemblyPath(typeof(MemoryPackSerializer).Assembly.Location);
        var records = context.LoadFromAssemblyPath(typeof(RecordSerializer).Assembly.Location);

        // The copies' types differ from those compiled in here, so they are looked up by name and
        // called by reflection.
        Call(records.GetType(typeof(RecordSerializer).FullName!)!, nameof(RecordSerializer.Serialize), records.GetType(typeof(UItem).FullName!)!, [null]);

        // No list of UHonor has been written, so its registration can only stem from the first use
        // above.
        var rows = typeof(List<>).MakeGenericType(records.GetType(typeof(UHonor).FullName!)!);
        Assert.Equal(true, Call(packer.GetType(typeof(MemoryPackFormatterProvider).FullName!)!, nameof(MemoryPackFormatterProvider.IsRegistered), rows, []));
        context.Unload();
    }

    static object? Call(Type owner, string method, Type type, object?[] arguments) =>
        owner.GetMethod(method, BindingFlags.Static | BindingFlags.Public)!.MakeGenericMethod(type).Invoke(null, arguments);
}
