namespace Pelso.Utility;

/// <summary>Registers the latest object of a class as its one instance.</summary>
public abstract class Singleton<TSingleton> where TSingleton : class
{
    protected Singleton() => Instance = this as TSingleton;

    protected static TSingleton? Instance { get; private set; }

    protected void Delete()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
