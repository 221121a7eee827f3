namespace Pelso.SystemManager;

public abstract partial class LocalPushControllerBase
{
    /// <summary>One notification to come. Its day tells it from the others of its series.</summary>
    public sealed record IdentifierData(int ProgressDay, DateTimeOffset DateTimeOffset, string Body)
    {
        const int TORIGGER_HOUR = 19, TORIGGER_MINUTES = 1;

        public int GetIdentifier(int identifierBase) => identifierBase + ProgressDay;

        /// <summary>Counts the days by the calendar of <paramref name="start"/>; the hour is that of this device.</summary>
        public static DateTimeOffset Evening(DateTimeOffset start, int days) =>
            new(start.Date.AddDays(days) + new TimeSpan(TORIGGER_HOUR, TORIGGER_MINUTES, 0));
    }
}
