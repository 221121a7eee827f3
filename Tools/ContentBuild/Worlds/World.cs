using Pelso.ContentBuild.Packing;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Everything that the sheets and texts of the checkout say, compiled into the rows of game and server.</summary>
public sealed class World
{
    static readonly Dictionary<string, Lazy<World>> _compiled = [];

    /// <summary>The folders whose sources decide what the compiled rows look like.</summary>
    public static readonly IReadOnlyList<string> Sources =
        ["Tools/ContentBuild/Tables", "Tools/ContentBuild/Worlds", "Application/Records", "External/Ulvo/Api", "Rules"];

    public Texts Texts { get; } = new();
    public Directions Directions { get; } = new();
    public ServerData.HelpItemAsset Help { get; } = new();

    /// <summary>Changes with any of the files that the world is compiled from.</summary>
    public static string Inputs(string root) => Fingerprint.Of(
        Fingerprint.OfFolder(Path.Combine(root, "World")), Fingerprint.OfFolder(Path.Combine(root, Path.GetDirectoryName(StringTable(default))!)));

    /// <summary>Compiled at the first call only, since most builds need none of it.</summary>
    public static World Of(string root)
    {
        lock (_compiled)
        {
            if (!_compiled.TryGetValue(root, out var world)) _compiled[root] = world = new Lazy<World>(() => new World(root));
            return world.Value;
        }
    }

    World(string root)
    {
        foreach (var category in Enum.GetValues<StringCategory>())
            if (Path.Combine(root, StringTable(category)) is var file && File.Exists(file))
                Texts.Read(category, TextTable.Load(file));
    }

    static string StringTable(StringCategory category) => PelsoPathGetter.GetStringTablePath(category);
}
