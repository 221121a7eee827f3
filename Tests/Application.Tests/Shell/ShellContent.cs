/*
 * Builds a small content folder for tests that need the game's frame but not its full content.
 * Pack gathers the source files, keeps those that match the Frame patterns, packs them and writes
 * a tiny world file beside the result. CopyForServer then takes from it just what a server needs,
 * into a folder that a test can call its own.
 */
using System.Collections;
using Api.App.Classes.PartsResponse;
using MemoryPack;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;
using Pelso.ServerData;

namespace Pelso.Tests.Shell;

/// <summary>The frame of the game packed by itself, with a world that holds two cards in a machine. Packed again only after a change.</summary>
static class ShellContent
{
    /// <summary>
    /// A path that no pattern here matches is left out of the pack, so a test that needs another
    /// screen or asset must have it added.
    /// </summary>
    static readonly string[] Frame =
    [
        "Application/Resource/StringTables/*", "Application/Resource/Font/*",
        "Application/Resource/UI/Kit/*", "Application/Resource/UI/Common/Atlas/CommonUI*",
        "Application/Resource/System/*", "Application/Resource/UI/Common/Prefab/Dialog*", "Application/Resource/UI/Scene/DebugBoot/*",
        "Application/Resource/UI/Scene/Header/*", "Application/Resource/Symbols/Icon/Exchange/*",
        "Application/Resource/UI/Scene/Title/*", "Application/Resource/Symbols/Logo/Company/*", "Application/Resource/ServerData/*",
        "Application/Resource/CRI/SE/Sound01_0001_0001.*", "Application/Resource/UI/Scene/Tutorial/*", "Application/Resource/Spine/SD01/1001/0001/*",
        "Application/Resource/Live2D/Live2D_1001_0001_01/*", "Application/Resource/Live2D/*Asset.asset", "Application/Resource/Live2D/*Data.asset",
        "Application/Resource/ScenarioData/Master.asset", "Application/Resource/ScenarioData/AdvS01_0001_0000_0001.asset", "Application/Resource/TorixPhoneData/TorixPhone_0001_0001_*",
    ];

    public static string Pack()
    {
        var folder = Pack("shell-content", new(Frame));
        // The world file is written anew at each call. The two GashaPools entries carry 1 and 2 as
        // their second values, the ids of the two cards.
        File.WriteAllBytes(Path.Combine(folder, "world.bytes"), MemoryPackSerializer.Serialize(new GameWorld
        {
            Basic = Empty(new BasicMaster { MCard = [new() { CardId = 1, CardRarity = 1 }, new() { CardId = 2, CardRarity = 3 }] }), Low = Empty(new LowMaster()), Event = Empty(new EventMaster()), Start = Empty(new BasicUser()),
            GashaPools = [new(7, 1, 975), new(7, 2, 25)], LoginRewards = [], Lenders = [],
        }));
        return folder;
    }

    /// <summary>
    /// Copies the server folder and the world file with their relative paths, so packed/server/a
    /// becomes folder/server/a. File.Copy throws on an existing file, so the target must not hold
    /// an earlier copy.
    /// </summary>
    public static string CopyForServer(string packed, string folder)
    {
        foreach (var file in Directory.GetFiles(Path.Combine(packed, "server"), "*", SearchOption.AllDirectories).Append(Path.Combine(packed, "world.bytes")))
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(packed, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        return folder;
    }

    static string Pack(string name, PathPatterns wanted)
    {
        var folder = Path.Combine(AppContext.BaseDirectory, name);
        var files = new ContentSources(Checkout.Find(), new MakerCache(MakerCache.UserFolder)).Gather(ContentSources.FindMakers());
        new ContentPack(folder, new PathPatterns(["*"])).Write([.. files.Where(file => wanted.Match(file.Path))], "shell");
        return folder;
    }

    /// <summary>
    /// Gives an empty list to each list property that is still null and keeps those already set,
    /// such as MCard. The property type itself is created, so it must be a concrete class with a
    /// parameterless constructor.
    /// </summary>
    static T Empty<T>(T record) where T : notnull
    {
        foreach (var list in typeof(T).GetProperties().Where(static member => member.PropertyType.IsAssignableTo(typeof(IList))))
            if (list.GetValue(record) == null) list.SetValue(record, Activator.CreateInstance(list.PropertyType));
        return record;
    }
}
