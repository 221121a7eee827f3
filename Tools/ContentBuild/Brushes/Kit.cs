/*
 * Looks up colours and signs by name, after the static constructor has read the look files, once
 * and before the first use. If a file fails to load there, every later use of the class fails too.
 */
using Pelso.ContentBuild.Packing;
using Pelso.Engine.Templates;

namespace Pelso.ContentBuild.Brushes;

/// <summary>The colours and signs that pictures share with the running game's templates.</summary>
static class Kit
{
    static Kit()
    {
        var root = Checkout.Find();
        foreach (var file in LookFiles.ForPainters(root)) Look.Read(file, File.ReadAllText(Path.Combine(root, file)));
    }

    public static SKColor Color(string name) => Values.Colors[name];

    /// <summary>
    /// For callers that can do without the sign, as Sign throws when it is missing.
    /// </summary>
    public static bool HasSign(string name) => Look.FindSignPath(name) != null;

    public static SKPath Sign(string name) => Look.FindSignPath(name) ?? throw new ContentException($"there is no sign '{name}'");
}
