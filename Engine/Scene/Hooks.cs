/*
 * Finds by reflection, once per component class, which On... methods it overrides, and caches that
 * as a bit mask that Component.Run and World ask before they call or list a component.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Pelso.Engine;

enum Hook
{
    Created, Enabled, Start, Update, LateUpdate, Disabled, Destroyed,
    RectChanged, ChildrenChanged, ParentChanged, Animated, FocusGained, FocusLost,
}

/// <summary>Which hooks a component class overrides, so that frames call only those.</summary>
static class Hooks
{
    static readonly ConcurrentDictionary<Type, int> Known = new();
    /// <summary>
    /// Both focus hooks share OnFocus, so overriding it sets two bits.
    /// </summary>
    static readonly string[] Names = [.. Enum.GetNames<Hook>().Select(name => "On" + (name.StartsWith("Focus") ? "Focus" : name))];

    public static bool Has(Type type, Hook hook) => (Known.GetOrAdd(type, Find) & (1 << (int)hook)) != 0;

    static int Find(Type type)
    {
        var found = 0;
        for (var i = 0; i < Names.Length; i++)
        {
            var method = type.GetMethod(Names[i], BindingFlags.Instance | BindingFlags.NonPublic)!;
            // An override inherited from a class in between counts too.
            if (method.DeclaringType != typeof(Component)) found |= 1 << i;
        }
        return found;
    }
}
