using System.Globalization;

namespace Pelso.Server.Players;

public sealed class Player(long id)
{
    const string Terms = "terms";

    public long Id => id;

    public PlayerRows Rows { get; } = new();

    public UUser User => Rows.Of<UUser>().Single;
    public UStatus Status => Rows.Of<UStatus>().Single;

    /// <summary>The latest terms of use that the player has agreed to.</summary>
    public int TermsVersion
    {
        get => int.TryParse(Note(Terms), CultureInfo.InvariantCulture, out var version) ? version : 1;
        set => SetNote(Terms, value.ToString(CultureInfo.InvariantCulture));
    }

    internal Dictionary<string, string> StoredNotes { get; } = [];
    internal Dictionary<string, string> NewNotes { get; } = [];

    /// <summary>A word that the server remembers and never sends; a player can be found by it.</summary>
    public string? Note(string name) => NewNotes.GetValueOrDefault(name) ?? StoredNotes.GetValueOrDefault(name);

    public void SetNote(string name, string value) => NewNotes[name] = value;
}
