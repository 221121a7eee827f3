/*
 * Keeps the leading folders of a path and replaces the rest by 32 hex digits, its MD5 digest with
 * the bytes in another order.
 */
using System.Security.Cryptography;
using System.Text;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Names an asset file on the content server; the content build and the downloads both ask here.</summary>
public static class FileNameEncrypter
{
    static readonly int[] _order = [11, 4, 14, 1, 8, 6, 3, 13, 0, 9, 15, 2, 12, 7, 5, 10];

    public static string GetRename(string filePath, int directorySeparateCount)
    {
        // Becomes the index after the last kept slash: "a/b/c.png" with a count of 1 gives 2, so
        // "b/c.png" is hashed.
        var hashed = 0;
        for (var i = 0; i < directorySeparateCount; i++)
        {
            var end = filePath.IndexOf('/', hashed);
            if (end < 0) break;
            hashed = end + 1;
        }
        Span<byte> digest = stackalloc byte[MD5.HashSizeInBytes], mixed = stackalloc byte[MD5.HashSizeInBytes];
        MD5.HashData(Encoding.UTF8.GetBytes(filePath[hashed..]), digest);
        for (var i = 0; i < mixed.Length; i++) mixed[i] = digest[_order[i]];
        return string.Concat(filePath.AsSpan(0, hashed), Convert.ToHexStringLower(mixed));
    }
}
