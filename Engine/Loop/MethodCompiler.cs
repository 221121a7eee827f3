using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Pelso.Engine.Drawing;

namespace Pelso.Engine;

/// <summary>Compiles methods beside the frames. Otherwise the frame that first calls one waits for it, and a first dialog calls hundreds.</summary>
public static class MethodCompiler
{
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly ConcurrentDictionary<(Assembly, string?), bool> Begun = [];

    /// <summary>Begins with all that stands in the namespace of a type, once.</summary>
    public static void CompileAround(Type type)
    {
        if (Pixels.AreUnpackedAhead && Begun.TryAdd((type.Assembly, type.Namespace), true))
            Task.Run(() => Compile(type.Assembly, type.Namespace)).Forget("compiling");
    }

    internal static void Compile(Assembly assembly, string? space)
    {
        foreach (var type in assembly.GetTypes())
        {
            // The runtime itself makes what a delegate does.
            if (type.Namespace != space || type.ContainsGenericParameters || type.IsSubclassOf(typeof(Delegate))) continue;
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
                if (method is { IsAbstract: false, ContainsGenericParameters: false }) RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
