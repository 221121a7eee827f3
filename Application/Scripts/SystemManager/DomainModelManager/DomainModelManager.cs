/*
 * Builds the store of models from the delivered tables, publishes it through static members and
 * passes changes on to it. Initialize waits for the source, builds a new store in the background
 * and only then puts it in place and reports ready. If that fails, the fault also goes to those
 * who wait in WhenReady. Later changes take two steps: an update gives the models their new rows,
 * then a relations call links the models to each other again. Both go through Change, which needs
 * a store that has been built.
 */
namespace Pelso.SystemManager;

/// <summary>The game's models, and the only way to them.</summary>
public sealed partial class DomainModelManager : SystemManagerBase<DomainModelManager>
{
    /// <summary>
    /// Carries a fault to the waiters. WhenReady takes the task that is current at its call, so a
    /// waiter does not notice a later replacement.
    /// </summary>
    static TaskCompletionSource _failure = new();
    ModelStore? _models;

    /// <summary>
    /// IsReady has to be asked first, because Models throws while there is no store.
    /// </summary>
    public static bool IsCreatedResearchModel => IsReady && Models.Research.Current != null;

    internal static IModelSource? Source { get; set; }

    /// <summary>
    /// During a rebuild this still gives the former store, since _models changes only once the new
    /// one is complete.
    /// </summary>
    static ModelStore Models => Manager._models ?? throw new InvalidOperationException("The models have not been built yet.");
    static ModelRows Rows => Models.Rows;
    static DateTimeOffset ServerNow => Rows.Source.Now;

    /// <summary>Fails as soon as the models cannot be built, so that nobody waits in vain.</summary>
    public static new async Task WhenReady(CancellationToken token) =>
        await await Task.WhenAny(SystemManagerBase<DomainModelManager>.WhenReady(token), _failure.Task);

    public async Task Initialize()
    {
        // A fault left from an earlier attempt would make WhenReady fail at once, even if this
        // attempt succeeds.
        ForgetFailure();
        try
        {
            var token = CancellationTokenOnDeleteSystem;
            var source = Source ?? throw new InvalidOperationException("There is nothing to build the models from.");
            await source.WhenDelivered(token);
            var models = new ModelStore(source);
            // The former store, null on the first run, is handed to the new one. A build that
            // fails or is cancelled leaves _models as it was.
            await Work.Run(() => models.Build(_models), token);
            // Checked again after the build, so that a system deleted meanwhile does not get a new
            // store or a ready signal.
            token.ThrowIfCancellationRequested();
            _models = models;
            SetReady(true);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // Cancellation passes by this handler, so it does not count as a failure to build.
            _failure.TrySetException(fault);
            throw;
        }
    }

    /// <summary>Builds everything anew from the downloaded tables and texts.</summary>
    public static async Task SwitchToDownloadResource(CancellationToken token)
    {
        // The token ends only this wait; the rebuild itself runs on the manager's own token.
        await WhenReady(token);
        Manager.SetReady(false);
        await Manager.Initialize();
    }

    /// <summary>
    /// Gives the models what an answer has changed; their links follow with <see cref="UpdateDomainModelRelations(UpdateInfo, CancellationToken)"/>.
    /// </summary>
    public static Task UpdateDomainModels(UpdateInfo updateInfo, CancellationToken token) => Change(
        m =>
        {
            m.Give(ModelStore.Given(updateInfo.RewardUpdate));
            m.Give(ModelStore.Given(updateInfo.MissionUpdate));
        },
        token);

    public static Task UpdateDomainModels(RewardUpdate rewardUpdate, CancellationToken token) => Change(m => m.Give(rewardUpdate), token);
    public static Task UpdateDomainModels(MissionUpdate missionUpdate, CancellationToken token) => Change(m => m.Give(missionUpdate), token);
    public static Task UpdateDomainModelRelations(UpdateInfo updateInfo, CancellationToken token) => Relate(token);
    public static Task UpdateDomainModelRelations(RewardUpdate rewardUpdate, CancellationToken token) => Relate(token);
    public static Task UpdateDomainModelRelations(MissionUpdate missionUpdate, CancellationToken token) => Relate(token);

    internal static string GetText(long stringId) => Rows.Text(stringId);
    internal static string GetText(StringCategory category, string key) => Rows.Source.GetText(category, key);

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        // The field is static and outlives the manager, so an old fault would meet the next one.
        ForgetFailure();
        return Task.CompletedTask;
    }

    static void ForgetFailure()
    {
        // A pending task must stay, because those already waiting on it would miss a fault set on
        // its successor.
        if (_failure.Task.IsCompleted)
        {
            _failure = new TaskCompletionSource();
        }
    }

    static Task Refresh<TRow>(List<TRow>? rows, Action<ModelStore, List<TRow>> give, CancellationToken token) =>
        Change(m => give(m, ModelStore.Given(rows, typeof(TRow).Name)), token);

    static Task Create(Func<ModelStore, IModelSet> set, CancellationToken token) => Change(m => m.Create(set(m)), token);
    internal static Task Relate(CancellationToken token) => Change(m => m.Link(), token);

    static Task Change(Action<ModelStore> change, CancellationToken token)
    {
        // Read before the work starts: a missing store throws straight at the caller, and a
        // rebuild in between does not redirect the change to another store.
        var models = Models;
        return Work.Run(() => models.Change(change), token);
    }
}
