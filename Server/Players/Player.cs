using System.Globalization;
using Api.App.Classes.PartsResponse;

namespace Pelso.Server.Players;

public sealed class Player(long id, string installation)
{
    const string Terms = "terms";

    public long Id => id;

    /// <summary>The installation that plays; a transfer gives the player to another.</summary>
    public string Installation { get; set; } = installation;

    public PlayerRows Rows { get; } = new();

    public UUser User => Rows.Of<UUser>().Single;
    public UStatus Status => Rows.Of<UStatus>().Single;

    /// <summary>The latest terms of use that the player has agreed to.</summary>
    public int TermsVersion
    {
        get => int.TryParse(Note(Terms), CultureInfo.InvariantCulture, out var version) ? version : 1;
        set => SetNote(Terms, value.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>What the server remembers and never sends, by name.</summary>
    public Dictionary<string, string> Notes { get; } = [];
    internal HashSet<string> ChangedNotes { get; } = [];

    public string? Note(string name) => Notes.GetValueOrDefault(name);

    public void SetNote(string name, string value)
    {
        Notes[name] = value;
        ChangedNotes.Add(name);
    }
}
