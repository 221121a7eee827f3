using MemoryPack;

namespace Pelso.ContentBuild;

/// <summary>
/// One file of the content pack, by the path that the game loads it by.
/// It is made anew only when <paramref name="Inputs"/> or the maker's own sources change.
/// </summary>
/// <param name="Path">such as "Application/Resource/BG/Bg02/Bg02_0001_01_01_01.png"</param>
/// <param name="Inputs">everything that the result depends on, as text</param>
public sealed record Product(string Path, string Inputs, Func<byte[]> Make)
{
    /// <summary>The kind of object that the game gets; by default the one that the file's extension stands for.</summary>
    public string? ClassName { get; init; }

    /// <summary>
    /// Products that share work, such as a painting in several sizes, have the same word here. They are made one after the other,
    /// since they would only wait for each other.
    /// </summary>
    public string? Batch { get; init; }

    /// <summary>For what takes much longer than all else: begun late, it would keep the others waiting at the end.</summary>
    public bool BeginsFirst { get; init; }

    /// <summary>A file that the game reads back as a record of the same type.</summary>
    public static Product Record<T>(string path, string inputs, Func<T> make) =>
        new(path, inputs, () => MemoryPackSerializer.Serialize(make())) { ClassName = typeof(T).ToString() };
}

/// <summary>A workshop of the content build: paints, composes or compiles one family of assets.</summary>
public interface IMaker
{
    /// <summary>
    /// The folders and files whose content the results depend on, such as "Rules", or "Heroes" for one beside this file.
    /// Of the painters' code in them only that counts which the maker reaches.
    /// </summary>
    IReadOnlyList<string> Sources { get; }

    /// <param name="root">the folder of the checkout, where World/ and Application/ lie</param>
    IEnumerable<Product> Products(string root);
}
