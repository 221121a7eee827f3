namespace Pelso.Server;

/// <summary>Which player a fresh data folder begins with.</summary>
public enum FirstPlayer
{
    None,
    /// <summary>One whose tutorial is just over. Like the next two it goes to the first installation that asks.</summary>
    Beginner,
    /// <summary>One who has played for a month.</summary>
    Experienced,
    /// <summary>One with as much of everything as there can be.</summary>
    Hoarder,
    /// <summary>One bound to a sign-in, whom a fresh installation can take over.</summary>
    Linked,
}

public sealed record ServerOptions
{
    public const string Usage = """
        Usage: Server [--port N] [--data FOLDER] [--content FOLDER] [--player none|beginner|experienced|hoarder|linked]
                      [--maintenance NOTICE] [--least-version 1.2.0] [--terms VERSION] [--now 2026-06-10T12:00] [--seed N]
                      [--shop closed] [--develop yes]
        """;

    /// <summary>The sign-in to which the linked first player is bound.</summary>
    public const string SampleAccount = "sample";

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>Holds the players' rows, in one file.</summary>
    public required string DataFolder { get; init; }

    /// <summary>What the content build has packed for downloading, with the world's rows beside it.</summary>
    public required string ContentFolder { get; init; }

    public FirstPlayer FirstPlayer { get; init; }
    public bool IsShopClosed { get; init; }

    /// <summary>Anybody may take over any player by its public id.</summary>
    public bool IsDevelopment { get; init; }

    public Admission Admission { get; init; } = new();
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Random Random { get; init; } = new();

    /// <summary>By its name alone: a number or a list is none.</summary>
    public static FirstPlayer? PlayerNamed(string? name) =>
        Enum.GetNames<FirstPlayer>().Contains(name, StringComparer.OrdinalIgnoreCase) ? Enum.Parse<FirstPlayer>(name!, true) : null;

    public static ServerOptions? Read(string[] args)
    {
        var options = new ServerOptions { DataFolder = "data", ContentFolder = Path.Combine(AppContext.BaseDirectory, "content") };
        for (var i = 0; i < args.Length; i += 2)
        {
            if (i + 1 >= args.Length) return null;
            var value = args[i + 1];
            switch (args[i])
            {
                case "--port" when ushort.TryParse(value, out var port): options = options with { Port = port }; break;
                case "--data": options = options with { DataFolder = value }; break;
                case "--content": options = options with { ContentFolder = value }; break;
                case "--player" when PlayerNamed(value) is { } player: options = options with { FirstPlayer = player }; break;
                case "--maintenance": options = options with { Admission = options.Admission with { Maintenance = value } }; break;
                case "--least-version" when Version.TryParse(value, out var least):
                    options = options with { Admission = options.Admission with { LeastVersion = least } };
                    break;
                case "--terms" when int.TryParse(value, out var terms):
                    options = options with { Admission = options.Admission with { TermsVersion = terms } };
                    break;
                case "--now" when ShiftedClock.Read(value) is { } clock: options = options with { Clock = clock }; break;
                case "--seed" when int.TryParse(value, out var seed): options = options with { Random = new(seed) }; break;
                case "--shop" when value == "closed": options = options with { IsShopClosed = true }; break;
                case "--develop" when value == "yes": options = options with { IsDevelopment = true }; break;
                default: return null;
            }
        }
        return options;
    }
}
