/*
 * Hosts a GameServer inside the test process and passes requests to it as bytes, without a
 * network. Send wraps path, body and Revision into a request for Game.Handle, and whatever Wire
 * offers goes through it. Folder, world and clock belong to this object and not to Game, so they
 * carry over when Restart replaces the server.
 */
using System.Collections;
using Pelso.ServerData;

namespace Pelso.Server.Tests;

/// <summary>A server reached by real bytes, with a tiny world unless it is given another.</summary>
sealed class TestServer : Wire, IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-server").FullName;
    readonly GameWorld _world;

    public TestServer(FirstPlayer firstPlayer = FirstPlayer.None, GameWorld? world = null)
    {
        _world = world ?? World();
        Game = Start(firstPlayer);
    }

    /// <summary>
    /// Built anew from the checkout at each reading, so a caller that needs it twice should keep
    /// it.
    /// </summary>
    public static GameWorld RealWorld => ContentBuild.Worlds.World.Of(ContentBuild.Checkout.Find()).Game;

    public GameServer Game { get; private set; }
    public TestClock Clock { get; } = new();

    /// <summary>The turn that requests name.</summary>
    public string? Revision { get; set; }

    /// <summary>As after the end of its process.</summary>
    public void Restart()
    {
        // The old server must let go of the folder before the new one opens it. With
        // FirstPlayer.None, the players found afterwards come from the stored data alone.
        Game.Dispose();
        Game = Start(FirstPlayer.None);
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(_folder, true);
    }

    public override ApiReply Send(string path, byte[] body, string installation = "phone") =>
        Game.Handle(new(installation, path, body) { Revision = Revision });

    /// <summary>
    /// Random starts from seed 1 again here, so after a Restart the draws repeat from the
    /// beginning.
    /// </summary>
    GameServer Start(FirstPlayer firstPlayer) =>
        new(new() { DataFolder = _folder, ContentFolder = _folder, FirstPlayer = firstPlayer, Clock = Clock, Random = new(1) }, _world);

    /// <summary>
    /// Holds just enough for a player to register and own one card. Lists not named here are filled
    /// in as empty by Empty.
    /// </summary>
    public static GameWorld World() => new()
    {
        Basic = Empty(new BasicMaster { MCard = [new() { CardId = 4, CardRarity = 1 }] }),
        Low = Empty(new LowMaster { MCardConversion = [new() { CardRarity = 1, ItemId = 9 }], MItem = [new() { ItemId = 9, MaxNum = 99 }] }),
        Event = Empty(new EventMaster()),
        Start = Empty(new BasicUser
        {
            UUser = [new()], UStatus = [new() { DiamondFree = 3000 }], UHome = [new()], UActivityStatus = [new()], UDearnessDeck = [new()],
            UCard = [new() { CardId = 4, CardLv = 1 }],
        }),
        LoginRewards = [new("normal", 1, 1, 0, 50), new("normal", 2, 11, 9, 2)],
        GashaPools = [],
        Lenders = [],
    };

    static T Empty<T>(T record) where T : notnull
    {
        // Sets only lists that are still null: in Low, MItem keeps its one item while MBg becomes
        // an empty list. It does not go into the records inside a list.
        foreach (var list in typeof(T).GetProperties().Where(static member => member.PropertyType.IsAssignableTo(typeof(IList))))
            if (list.GetValue(record) == null) list.SetValue(record, Activator.CreateInstance(list.PropertyType));
        return record;
    }
}

sealed class TestClock : TimeProvider
{
    /// <summary>At first a Wednesday in the turn of event 1.</summary>
    public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 12, 0, 0, TimeSpan.FromHours(9));
    /// <summary>
    /// Noon at +09:00 is given out as 03:00 UTC. Time stands still until a test sets Now.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();
}
