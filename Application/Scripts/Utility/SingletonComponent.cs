/*
 * OnCreated claims Instance for the first component, or in place of a destroyed one, and destroys
 * a later one; CreateInstance refuses beforehand by throwing.
 */
namespace Pelso.Utility;

/// <summary>A component of which only the first lives.</summary>
public abstract class SingletonComponent<TSingleton> : Component where TSingleton : SingletonComponent<TSingleton>, new()
{
    public static TSingleton? Instance { get; private set; }

    static bool HasInstance => Instance is { IsDestroyed: false };

    public static void CreateInstance(SceneObject? target)
    {
        if (HasInstance) throw new InvalidOperationException("Instanseが既に存在しています。");
        ArgumentNullException.ThrowIfNull(target, "ゲームオブジェクトが存在しません。");
        target.Add<TSingleton>();
    }

    public abstract void BeforeOnDestroy();

    protected override void OnCreated()
    {
        if (!HasInstance) Instance = (TSingleton)this;
        else if (Instance != this) Destroy();
    }

    protected override void OnDestroyed()
    {
        // Runs while Instance is still set, so the subclass can use it.
        BeforeOnDestroy();
        // A duplicate that is destroyed must not clear the survivor's entry.
        if (Instance == this) Instance = null;
    }
}
