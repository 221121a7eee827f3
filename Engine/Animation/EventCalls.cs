/*
 * Runs the method that an event names on each living component that has one. Find looks it up by
 * reflection, and Arguments turns the event's text into its parameter. What fails is logged and
 * not thrown, so the remaining components still get their call.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

/// <summary>Calls the operation that a motion's event names, on a component of the object that plays it.</summary>
public static class EventCalls
{
    /// <summary>
    /// Misses are kept as null, so they are not searched for again either.
    /// </summary>
    static readonly ConcurrentDictionary<(Type, string), MethodInfo?> Methods = new();

    public static bool Knows(SceneObject target, string method)
    {
        foreach (var component in target.Components)
            if (Find(component.GetType(), method) != null) return true;
        return false;
    }

    public static void Call(SceneObject target, ClipEvent happened)
    {
        var known = false;
        // Count is read anew each pass, because a called method may change the components.
        for (var i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            if (component.IsDestroyed || Find(component.GetType(), happened.Method) is not { } method) continue;
            known = true;
            // Invoke wraps what the method throws, so the log takes the inner exception.
            try { method.Invoke(component, Arguments(method, happened)); }
            catch (Exception fault) { Log.Error($"{target.Path} {happened.Method}",
                fault is TargetInvocationException { InnerException: { } inner } ? inner : fault); }
        }
        if (!known) Log.Warning($"{target.Path}: nothing answers the event '{happened.Method}'");
    }

    static object?[] Arguments(MethodInfo method, ClipEvent happened)
    {
        var parameters = method.GetParameters();
        if (parameters.Length == 0) return [];
        var type = parameters[0].ParameterType;
        // Without an argument an int parameter gets 0 and a string gets null.
        return happened.Argument == null
            ? [type.IsValueType ? Activator.CreateInstance(type) : null]
            : [Values.Read(type, happened.Argument) ?? throw new FormatException($"'{happened.Argument}' is no {type.Name}")];
    }

    static MethodInfo? Find(Type type, string name) => Methods.GetOrAdd((type, name), static key =>
    {
        // DeclaredOnly with the walk up the bases also finds their private methods, and the most
        // derived match wins.
        for (var at = key.Item1; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var method in at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.Name == key.Item2 && method.GetParameters().Length <= 1) return method;
        return null;
    });
}
