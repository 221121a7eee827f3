using Api.App.Classes.User;

namespace Pelso.Server;

/// <summary>What the server asks of whoever wants to play, and whether it lets anybody in at all.</summary>
public sealed record Admission
{
    /// <summary>What players read while the server rests; none while it is open.</summary>
    public string? Maintenance { get; init; }

    /// <summary>Older programs are sent to the store; none lets every program in.</summary>
    public Version? LeastVersion { get; init; }

    /// <summary>Players who have agreed to an earlier one are asked again.</summary>
    public int TermsVersion { get; init; } = 1;

    internal void Check(string path, string? programVersion, Visit visit)
    {
        if (Maintenance != null) throw new Refusal(503, 1, Maintenance);
        if (LeastVersion != null && (!Version.TryParse(programVersion, out var version) || version < LeastVersion))
            throw new Refusal(430, 2, $"the program is older than {LeastVersion}");
        if (path != UserApi.ConsentTerm.Path && visit.FindPlayer() is { } player && player.TermsVersion < TermsVersion)
            throw new Refusal(430, 3, "the terms have changed");
    }
}
