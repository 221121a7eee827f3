namespace Pelso.SystemManager;

/// <summary>A product as the store knows it; one that was paid has its transaction and a receipt.</summary>
public sealed record StoreProduct(string Id, decimal LocalizedPrice, long TransactionId = 0, string? Receipt = null);

/// <summary>The two forms in which the store writes a receipt's payload.</summary>
public enum StorePlatform { Android, IOS }

public enum StoreOutcome { Cancel, Pay, Fail, PayAndLose }
