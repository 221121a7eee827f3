using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pelso.Rules;

/// <summary>What the game's own store certifies, and the server believes if the signature fits. No money stands behind it.</summary>
/// <param name="Buyer">the public id of the only player to whom it gives anything</param>
public sealed record StoreReceipt(long TransactionId, string ProductKey, long Buyer)
{
    /// <summary>A server that is started apart needs the same one as the game.</summary>
    static byte[] Key => Encoding.UTF8.GetBytes(Environment.GetEnvironmentVariable("PELSO_STORE_KEY") ?? "counter seventeen");

    public (string Data, string Signature) Sign() => JsonSerializer.Serialize(this) is var data ? (data, SignatureOf(data)) : default;

    /// <summary>Signature and data in one text.</summary>
    public string Seal() => Sign() is var (data, signature) ? $"{signature} {data}" : "";

    /// <returns>none for a forged, changed or senseless one</returns>
    public static StoreReceipt? Open(string? data, string? signature)
    {
        if (data == null || !CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(SignatureOf(data)), Encoding.UTF8.GetBytes(signature ?? "")))
            return null;
        try { return JsonSerializer.Deserialize<StoreReceipt>(data); }
        catch (JsonException) { return null; }
    }

    public static StoreReceipt? Open(string? seal) => seal?.Split(' ', 2) is [var signature, var data] ? Open(data, signature) : null;

    public static string SignatureOf(string data) => Convert.ToBase64String(HMACSHA256.HashData(Key, Encoding.UTF8.GetBytes(data)));
}
