/*
 * Keeps the first living component of each type T in a static field and runs onAwake and onDestroy
 * only for the one it keeps.
 */
using Pelso.Engine;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>A component of which there is one: a second one takes its own object away again.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    static T? instance;

    public static T? Instance => instance;

    protected static T Required => instance ?? throw new InvalidOperationException($"{typeof(T).Name} does not exist yet");

    protected sealed override void OnCreated()
    {
        if (instance is { IsDestroyed: false } || this is not T own)
        {
            Object.Destroy();
            return;
        }
        instance = own;
        onAwake();
    }

    protected sealed override void OnDestroyed()
    {
        // A refused second component comes through here too, and must not clear the field of the
        // one that stays.
        if (instance != this) return;
        instance = null;
        onDestroy();
    }

    protected virtual void onAwake() { }
    protected virtual void onDestroy() { }
}
