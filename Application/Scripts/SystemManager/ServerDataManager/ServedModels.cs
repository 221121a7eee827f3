/*
 * Answers the models' questions by passing each on to the static managers, and keeps no state of
 * its own.
 */
namespace Pelso.SystemManager;

/// <summary>Builds the models from what the server has sent and the content holds.</summary>
sealed class ServedModels : IModelSource
{
    public DateTimeOffset Now => HttpRequestManager.LastRequestDate;
    public string GashaPages => ServerDataManager.GetInfoConfigURLGasha();
    public string AnnouncementPages => ServerDataManager.GetInfoConfigURLAnnouncement();
    public string IndividualMessagePages => ServerDataManager.GetInfoConfigURLIndividualMessage();

    public async Task WhenDelivered(CancellationToken token)
    {
        // The waits run in turn, and both must end before the models may count on their data. If
        // the first fails or is cancelled, the second is never begun.
        await ServerDataManager.WhenDirectionData(token);
        await HttpRequestManager.WhenPlayerIsServed(token);
    }

    public IReadOnlyList<TRow>? GetTable<TRow>() where TRow : class => ServerDataManager.GetTable<TRow>();
    public string GetText(long stringId) => StringManager.GetString(stringId);
    public string GetText(StringCategory category, string key) => StringManager.GetString(category, key);
}
