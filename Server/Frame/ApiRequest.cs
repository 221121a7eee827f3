namespace Pelso.Server.Frame;

public sealed record ApiRequest(string Installation, string Path, byte[] Body)
{
    /// <summary>The same in every retry of a call; without one a request is always carried out.</summary>
    public string? CallId { get; init; }

    public string? ProgramVersion { get; init; }

    /// <summary>The turn whose tables the device holds.</summary>
    public string? Revision { get; init; }
}
