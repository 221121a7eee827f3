using Api.App.Classes.PartsResponse;
using MemoryPack;

namespace Pelso.Server;

/// <summary>The rows of the world, as the content build has made them from its sheets, and what a new player begins with.</summary>
[MemoryPackable]
public sealed partial class WorldData
{
    public required BasicMaster Basic { get; init; }
    public required LowMaster Low { get; init; }
    public required EventMaster Event { get; init; }
    public required BasicUser NewPlayer { get; init; }
    public required Api.App.Classes.User.Master LoginBonuses { get; init; }

    /// <summary>By the last word of their address.</summary>
    public required Dictionary<string, WorldPage> Pages { get; init; }

    public static WorldData Load(string file)
    {
        if (!File.Exists(file)) throw new FileNotFoundException($"{file} is missing: the content build makes it");
        return MemoryPackSerializer.Deserialize<WorldData>(File.ReadAllBytes(file))!;
    }
}

/// <param name="Body">headings, text, lists, tables, pictures and links</param>
[MemoryPackable]
public sealed partial record WorldPage(string Title, string Body);
