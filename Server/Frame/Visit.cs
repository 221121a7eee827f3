using Pelso.ServerData;
using Api.App.Classes.PartsResponse;
using Pelso.Server.Players;

namespace Pelso.Server.Frame;

/// <summary>One request while it is carried out: who asks, when, and what the world is.</summary>
public sealed class Visit(GameServer server, string installation, DateTimeOffset now)
{
    Player? _player;

    public GameServer Server => server;
    public GameWorld World => server.World;
    public Random Random => server.Options.Random;
    public string Installation => installation;

    /// <summary>In the game's own time zone.</summary>
    public DateTimeOffset Now => now;

    /// <summary>A request that needs a player fails without one.</summary>
    public Player Player => FindPlayer() ?? throw Refusal.NoPlayer();

    public Player? FindPlayer() => _player ??= server.Players.Find(installation) ?? FirstPlayers.Claim(server, installation);

    /// <summary>What this request has changed so far, in the form that answers carry.</summary>
    public UpdateInfo Changes => Player.Rows.Changes();

    internal Player? Touched => _player;
}
