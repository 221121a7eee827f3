namespace Pelso.SystemManager;

/// <summary>What the models are built from.</summary>
internal interface IModelSource
{
    /// <summary>The server's time, as its last answer told it.</summary>
    DateTimeOffset Now { get; }

    /// <summary>The address of a gacha's pages, with places for the gacha and the kind of page.</summary>
    string GashaPages { get; }

    string AnnouncementPages { get; }
    string IndividualMessagePages { get; }

    /// <summary>Completes once there is a player whose tables, like all others, have been delivered.</summary>
    Task WhenDelivered(CancellationToken token);

    /// <summary>A master, user or presentation table in its own order; null as long as it has not been delivered.</summary>
    IReadOnlyList<TRow>? GetTable<TRow>() where TRow : class;

    string GetText(long stringId);
    string GetText(StringCategory category, string key);
}
