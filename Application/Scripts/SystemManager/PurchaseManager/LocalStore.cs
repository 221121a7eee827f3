using System.Security.Cryptography;
using System.Text.Json;
using Pelso.Rules;

namespace Pelso.SystemManager;

public enum StoreOutcome { Cancel, Pay, Fail, PayAndLose }

/// <summary>The game's own store. It asks for no payment data, uses no network and moves no money.</summary>
/// <param name="file">holds what has been paid until it is confirmed</param>
/// <param name="sheet">asks how the purchase of that price is to end</param>
public sealed class LocalStore(string file, Func<decimal, CancellationToken, Task<StoreOutcome>> sheet)
{
    Dictionary<string, decimal> _prices = [];

    List<StoreReceipt> Pending
    {
        get => File.Exists(file) ? JsonSerializer.Deserialize<List<StoreReceipt>>(File.ReadAllBytes(file))! : [];
        set
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file + ".new", JsonSerializer.SerializeToUtf8Bytes(value));
            File.Move(file + ".new", file, overwrite: true);
        }
    }

    /// <returns>the buyer's unconfirmed purchases; none at all if the store cannot start</returns>
    public async Task<List<StoreReceipt>?> Start(Dictionary<string, decimal> prices, long buyer, CancellationToken cancellationToken)
    {
        await Frames.Next(cancellationToken);
        try
        {
            var pending = Pending.FindAll(receipt => receipt.Buyer == buyer);
            _prices = prices;
            return pending;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"the store cannot read its purchases: {failure.Message}");
            return null;
        }
    }

    public decimal? PriceOf(string productKey) => _prices.TryGetValue(productKey, out var price) ? price : null;

    /// <returns>none if nothing is delivered</returns>
    public async Task<StoreReceipt?> Buy(string productKey, long buyer, CancellationToken cancellationToken)
    {
        if (PriceOf(productKey) is not { } price) return null;
        var outcome = await sheet(price, cancellationToken);
        if (outcome is StoreOutcome.Cancel or StoreOutcome.Fail) return null;
        var receipt = new StoreReceipt(BitConverter.ToInt64(RandomNumberGenerator.GetBytes(sizeof(long))) & long.MaxValue, productKey, buyer);
        Pending = [.. Pending, receipt];
        return outcome == StoreOutcome.Pay ? receipt : null;
    }

    public void Confirm(StoreReceipt receipt) => Pending = Pending.FindAll(other => other != receipt);
}
