/*
 * Holds one instance for each type argument, as statics of a generic class are separate per closed
 * type; CreateInstance raises a flag that the constructor demands.
 */
namespace Oskor.OskorPackages.OskorLog.DesignPattern;

/// <summary>The one instance of a class, which only <see cref="CreateInstance"/> makes.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    static bool viaCreateInstance;

    protected Singleton()
    {
        if (!viaCreateInstance) throw new InvalidOperationException("Don't use 'new' keyword. Must use CreateInstance().");
        if (Instance != null) throw new InvalidOperationException("Tried to make instance twice in spíte of 'Singleton'.");
    }

    internal static T? Instance { get; private set; }

    internal static void CreateInstance()
    {
        if (Instance != null) throw new InvalidOperationException("Tried to call CreateInstance() twice.");
        viaCreateInstance = true;
        // The flag falls even when the constructor throws; Instance then stays null and another
        // try is possible.
        try { Instance = new T(); }
        finally { viaCreateInstance = false; }
    }
}
