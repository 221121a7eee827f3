/*
 * Turns the command line into an immutable record. Read starts from the defaults and replaces one
 * property per option; an unknown word, or a value that is missing or unreadable, makes the whole
 * result null. The content folder defaults to the first candidate that exists, and to "content"
 * beside the program when neither does, because the sort keeps the order of equals.
 */
namespace Pelso.Startup;

/// <summary>What the command line asks for.</summary>
public sealed record ProgramOptions
{
    /// <summary>A file, as the starting script shows it before anything is built.</summary>
    public static string Usage
    {
        get
        {
            using var text = new StreamReader(typeof(ProgramOptions).Assembly.GetManifestResourceStream("Usage.txt")!);
            return text.ReadToEnd().TrimEnd();
        }
    }

    public string? DataFolder { get; init; }

    /// <summary>Beside the program, or where the checkout packs it that the program was built in.</summary>
    public string ContentFolder { get; init; } = new[] { "content", "../../../content" }
        .Select(static folder => Path.GetFullPath(folder, AppContext.BaseDirectory))
        .OrderByDescending(Directory.Exists).First();

    public string? Server { get; init; }
    public Server.FirstPlayer FirstPlayer { get; init; }
    public (int Width, int Height) Size { get; init; } = (1334, 750);
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public bool IsLive { get; init; }
    public bool IsDevelopment { get; init; }
    public bool BeginsWithScenes { get; init; }

    public bool IsHelp { get; init; }

    /// <summary>None when the words make no sense.</summary>
    public static ProgramOptions? Read(string[] args)
    {
        var options = new ProgramOptions();
        // Flags use continue and move on by one word; options with a value use break and reach the
        // extra step below. In "--live --data saves" index 0 is a flag, index 1 takes "saves", and
        // index 2 is skipped.
        for (var i = 0; i < args.Length; i++)
        {
            var value = i + 1 < args.Length ? args[i + 1] : null;
            switch (args[i])
            {
                // Reading goes on after this, so a wrong word later still gives null.
                case "--help" or "-h": options = options with { IsHelp = true }; continue;
                case "--live": options = options with { IsLive = true }; continue;
                case "--develop": options = options with { IsDevelopment = true }; continue;
                case "--scenes": options = options with { BeginsWithScenes = true }; continue;
                // The guard fails when this is the last word, and the case then falls through to
                // default.
                case "--data" when value != null: options = options with { DataFolder = value }; break;
                case "--content" when value != null: options = options with { ContentFolder = value }; break;
                // Needs an absolute address and keeps only its scheme, host and port; path and
                // query are dropped.
                case "--server" when Uri.TryCreate(value, UriKind.Absolute,
                    out var server): options = options with { Server = server.GetLeftPart(UriPartial.Authority) }; break;
                case "--player" when Pelso.Server.ServerOptions.PlayerNamed(value) is { } player: options = options with { FirstPlayer = player }; break;
                case "--now" when Rules.ShiftedClock.Read(value) is { } clock: options = options with { Clock = clock }; break;
                // "1334x750" splits into two positive numbers and is taken. "1334", "0x750" and
                // "1334x750x2" each fail a part of the guard and end in default.
                case "--size" when value?.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0
                    && h > 0:
                    options = options with { Size = (w, h) };
                    break;
                default: return null;
            }
            i++;
        }
        return options;
    }
}
