/*
 * Climbs from the folder of the running tests to the nearest one that holds Pelso.slnx, and throws
 * when none does.
 */
namespace Pelso.ContentBuild.Composing.Tests;

/// <summary>The folder in which the sound texts lie.</summary>
static class Checkout
{
    public static string Root { get; } = Find();

    static string Find()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Pelso.slnx"))) folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("no checkout around the tests");
        return folder;
    }
}
