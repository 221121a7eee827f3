using System.Runtime.CompilerServices;
using MemoryPack;

namespace Api.Serialization;

/// <summary>
/// A record announces itself to the serializer at its first use. Another thread could come just then, and find the announcement but nothing
/// behind it, so all records of an assembly do it before any of them is used.
/// </summary>
static class KnownRecords
{
    [ModuleInitializer]
    internal static void Announce()
    {
        foreach (var record in typeof(KnownRecords).Assembly.GetTypes())
            if (record.IsAssignableTo(typeof(IMemoryPackFormatterRegister)) && !record.IsAbstract && !record.ContainsGenericParameters)
                RuntimeHelpers.RunClassConstructor(record.TypeHandle);
    }
}
