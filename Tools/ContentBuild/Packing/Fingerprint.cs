/*
 * Hashes bytes, lists of strings or whole folders with SHA-256 and keeps the first 16 bytes,
 * written as 32 lowercase hex digits.
 */
using System.Security.Cryptography;
using System.Text;

namespace Pelso.ContentBuild.Packing;

/// <summary>Short names for contents: equal inputs give equal names, on every machine.</summary>
public static class Fingerprint
{
    public static string Of(ReadOnlySpan<byte> bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes).AsSpan(0, 16));

    public static string Of(params ReadOnlySpan<string> parts)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var part in parts)
        {
            var bytes = Encoding.UTF8.GetBytes(part);
            // The length goes in before each part so that the borders count: without it "ab", "c"
            // and "a", "bc" would hash alike.
            hash.AppendData(BitConverter.GetBytes(bytes.Length));
            hash.AppendData(bytes);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));
    }

    public static string OfFolder(string folder)
    {
        var parts = new List<string>();
        // Sorted because the file system promises no order, and the order of parts changes the
        // hash.
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // The relative path is hashed too, so renaming a file changes the result.
            parts.Add(Path.GetRelativePath(folder, file).Replace('\\', '/'));
            parts.Add(Of(File.ReadAllBytes(file)));
        }
        return Of(parts.ToArray());
    }
}
