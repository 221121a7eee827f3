using Pelso.ServerData;

namespace Pelso.Server.Frame;

/// <summary>One request while it is carried out: who asks, when, and what the world is.</summary>
public sealed class Visit(GameServer server, string installation, DateTimeOffset now)
{
    Player? _player;
    DatedWorld? _world;

    public GameServer Server => server;
    public Random Random => server.Options.Random;
    public string Installation => installation;

    /// <summary>In the game's own time zone.</summary>
    public DateTimeOffset Now => now;

    /// <summary>The game's day, which for a player does not go back when the clock does.</summary>
    public DateOnly Today => FindPlayer() is { } player ? Days.Today(player, GameCalendar.DayOf(now)) : GameCalendar.DayOf(now);

    public int Turn => GameCalendar.TurnOf(Today);
    public GameWorld World => Dated.World;

    /// <summary>A request that needs a player fails without one.</summary>
    public Player Player => FindPlayer() ?? throw Refusal.NoPlayer();

    /// <summary>For a call that the client stores only in part: all that its answer carries comes again in a later one.</summary>
    public bool IsAnswerDropped { get; set; }

    internal bool HasProgressed { get; set; }

    DatedWorld Dated => _world ??= server.WorldOf(Turn);

    public Player? FindPlayer() => _player ??= server.Players.Find(installation) ?? FirstPlayers.Claim(server, installation);

    /// <summary>A table of the player.</summary>
    public RowTable<TRow> Rows<TRow>() where TRow : class => Player.Rows.Of<TRow>();

    public List<TRow> Masters<TRow>() => Dated.All<TRow>();
    public TRow? FindMaster<TRow>(long id) where TRow : class => Dated.Find<TRow>(id);

    /// <summary>An unknown id is refused.</summary>
    public TRow Master<TRow>(long id) where TRow : class => FindMaster<TRow>(id) ?? throw Refusal.Unknown($"{typeof(TRow).Name} as {id}");

    public bool IsWithin(DateTimeOffset start, DateTimeOffset end) => start <= now && now <= end;

    internal void Settle()
    {
        if (HasProgressed) server.Routes.Progress?.Invoke(this);
        HasProgressed = false;
    }
}
