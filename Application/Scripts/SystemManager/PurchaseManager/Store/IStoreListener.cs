namespace Pelso.SystemManager;

/// <summary>Hears what the store has to say, always in a later frame than it was asked in.</summary>
public interface IStoreListener
{
    void OnInitialized(LocalStore controller);
    void OnInitializeFailed(string reason);

    /// <summary>The purchase stays pending, and comes again at every start, until it is confirmed.</summary>
    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(string productId, string reason);
}
