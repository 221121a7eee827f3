using System.Text.Json;
using Pelso.Rules;

namespace Pelso.SystemManager;

/// <summary>The file that holds what has been paid until it is confirmed.</summary>
sealed class PendingPurchases(string file)
{
    public List<StoreReceipt> Read()
    {
        if (!File.Exists(file)) return [];
        try { return JsonSerializer.Deserialize<List<StoreReceipt>>(File.ReadAllBytes(file)) ?? []; }
        catch (JsonException fault)
        {
            // Left in its place it would keep the shop closed for good.
            Log.Warning($"the store's purchases are unreadable and have been put aside: {fault.Message}");
            File.Move(file, file + ".bad", overwrite: true);
            return [];
        }
    }

    public void Add(StoreReceipt receipt) => Write([.. Read(), receipt]);
    public void Remove(long transactionId) => Write(Read().FindAll(receipt => receipt.TransactionId != transactionId));

    void Write(List<StoreReceipt> receipts)
    {
        using (var stream = File.Create(file + ".new"))
        {
            JsonSerializer.Serialize(stream, receipts);
            stream.Flush(flushToDisk: true);
        }
        File.Move(file + ".new", file, overwrite: true);
    }
}
