/*
 * Gives a test a new folder under the system's temporary one, empty or with copies from the
 * checkout, and deletes it with all its contents on Dispose.
 */
namespace Pelso.Content.Tests;

/// <summary>A folder that goes away with the test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("pelso-").FullName;

    /// <param name="folders">of the checkout</param>
    public static TemporaryFolder WithCopiesOf(IEnumerable<string> folders)
    {
        var (copy, root) = (new TemporaryFolder(), Checkout.Find());
        // Files keep their paths relative to the checkout. They are copied as text, so the folders
        // should hold nothing binary.
        foreach (var file in folders.SelectMany(folder => Directory.GetFiles(System.IO.Path.Combine(root, folder), "*", SearchOption.AllDirectories)))
            copy.Write(System.IO.Path.GetRelativePath(root, file), File.ReadAllText(file));
        return copy;
    }

    /// <summary>
    /// Makes the folders on the way and replaces a file that is already there.
    /// </summary>
    public void Write(string path, string text)
    {
        var file = System.IO.Path.Combine(Path, path);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
