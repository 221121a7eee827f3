/*
 * Finds component classes by short or partly qualified name in the loaded assemblies and in those
 * they refer to. Find scans only when an assembly was loaded since the last scan, then looks up
 * the last part of the name and narrows the matches by the rest. The tables are touched only under
 * Gate; the load event merely sets a flag.
 */
using System.Reflection;

namespace Pelso.Engine.Templates;

/// <summary>Component classes by the names that templates use: the class name, or with as much of its namespace as tells it apart.</summary>
static class ComponentTypes
{
    static readonly Lock Gate = new();
    static readonly HashSet<Assembly> Seen = [];
    static readonly Dictionary<string, List<Type>> Types = [];

    static volatile bool _isAnyNew = true;

    static ComponentTypes() => AppDomain.CurrentDomain.AssemblyLoad += static (_, _) => _isAnyNew = true;

    public static Type? Find(string name, out string? trouble)
    {
        trouble = null;
        lock (Gate)
        {
            if (_isAnyNew) Scan();
            var last = name[(name.LastIndexOf('.') + 1)..];
            // "Sound.SoundSource" is looked up as "SoundSource" and kept where the full name ends
            // with ".Sound.SoundSource". The dot keeps "MySound.SoundSource" out.
            var found = Types.TryGetValue(last, out var types)
                ? types.Where(type => type.Name == name || type.FullName == name || type.FullName!.EndsWith("." + name)).ToArray()
                : [];
            if (found.Length == 1) return found[0];
            trouble = found.Length == 0
                ? $"no component '{name}'"
                : $"'{name}' may be {string.Join(" or ", found.Select(type => type.FullName))}";
            return null;
        }
    }

    static void Scan()
    {
        // Cleared before the work, because loading assemblies below raises the event again, and a
        // load during the scan must lead to another one.
        _isAnyNew = false;
        var waiting = new Queue<Assembly>(AppDomain.CurrentDomain.GetAssemblies());
        while (waiting.TryDequeue(out var assembly))
        {
            // Seen ends cycles of references and keeps a type from being listed twice.
            if (assembly.IsDynamic || !Seen.Add(assembly) || !Uses(assembly)) continue;
            // A template may be the first to need anything of an assembly.
            foreach (var name in assembly.GetReferencedAssemblies())
                if (File.Exists(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))) waiting.Enqueue(Assembly.Load(name));
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsAbstract || !type.IsSubclassOf(typeof(Component))) continue;
                if (!Types.TryGetValue(type.Name, out var types)) Types[type.Name] = types = [];
                types.Add(type);
            }
        }
    }

    static bool Uses(Assembly assembly)
    {
        var own = typeof(Component).Assembly;
        return assembly == own || assembly.GetReferencedAssemblies().Any(name => name.Name == own.GetName().Name);
    }
}
