/*
 * Packs the game part of the world into world.bytes, but only if it passes the rules.
 */
using MemoryPack;
using Pelso.ContentBuild.Worlds;

namespace Pelso.ContentBuild.Tables;

/// <summary>Packs what the server has to know about the world.</summary>
public sealed class ServerWorldMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root) =>
        [new("world.bytes", World.Inputs(root), () => Make(World.Of(root)))];

    static byte[] Make(World world)
    {
        // The whole list is gathered first, so that one exception names all faults, a line for
        // each.
        var faults = WorldRules.Check(world).ToList();
        return faults.Count == 0 ? MemoryPackSerializer.Serialize(world.Game) : throw new ContentException(string.Join('\n', faults));
    }
}
