/*
 * Carries the rows of an answer into the two layers of local state: the raw tables of
 * ServerDataManager and the models of DomainModelManager. Store applies a partial answer to a run
 * that goes on, Rebuild sets up a whole run, and Drop clears it. Each changes the raw rows first
 * and the models second, and Store and Rebuild then join the models through Relate. The static
 * helpers read the live models, so it matters whether they are called before or after a store.
 */
namespace Pelso.SystemManager.HttpRequest.Research;

using Models = DomainModelManager;

/// <summary>What an answer brings of the run in progress. A list that the answer does not have stays none.</summary>
sealed class RunRows(List<UResearch>? research, List<UResearchLog>? log = null)
{
    public List<UResearchResearchPlace>? Places { get; init; }
    public List<UResearchResearchRequest>? Requests { get; init; }
    public List<UResearchChaoskill>? Chaoskills { get; init; }
    /// <summary>
    /// Store replaces the old effects with this list but merges the other optional ones, so an
    /// empty list here clears the effects.
    /// </summary>
    public List<UResearchActivatedSupportEffect>? Effects { get; init; }
    public List<UResearchEventItemBox>? Boxes { get; init; }

    /// <summary>
    /// Looked up anew on each use. It throws instead of returning null, so callers need no check
    /// but may use it only while a run exists.
    /// </summary>
    public static ResearchModel Run => Models.GetResearchModel() ?? throw new InvalidOperationException("no run is in progress");

    /// <summary>Stores the rows, refreshes their models in place, and joins these anew.</summary>
    public async Task Store(CancellationToken token)
    {
        ServerDataManager.SetUResearch(research);
        // Kept as functions and not started yet, so that all raw rows are in place before the
        // first model is refreshed.
        List<Func<Task>> refresh = [() => Models.UpdateResearchModel(research, token), () => Models.UpdateResearchSupportCardModels(research, token)];
        Take(log, ServerDataManager.MergeUResearchLog, Models.UpdateResearchLogModels);
        Take(Places, ServerDataManager.MergeUResearchResearchPlace, Models.UpdateResearchPlaceModels);
        Take(Requests, ServerDataManager.MergeUResearchResearchRequest, UpdateRequests);
        Take(Chaoskills, ServerDataManager.MergeUResearchChaoskill, Models.UpdateResearchChaoskillModels);
        // Effects and boxes have no update of their own; both are folded into the run's model
        // through overloads of UpdateResearchModel.
        Take(Effects, ServerDataManager.SetUResearchActivatedSupportEffect, Models.UpdateResearchModel);
        Take(Boxes, ServerDataManager.MergeUResearchEventItemBox, Models.UpdateResearchModel);
        // The updates are started in turn and awaited together, and the joins begin only when all
        // of them are done.
        await Task.WhenAll(refresh.Select(static start => start()).ToArray());
        await Relate(token);

        void Take<TRow>(List<TRow>? rows, Action<List<TRow>> store, Func<List<TRow>, CancellationToken, Task> update)
        {
            // Null means that the answer says nothing of this table, so rows and models stay as
            // they are. An empty list still goes through.
            if (rows == null) return;
            store(rows);
            refresh.Add(() => update(rows, token));
        }
    }

    /// <summary>For a run that begins, or is taken up again: these are all of its rows.</summary>
    public async Task Rebuild(CancellationToken token)
    {
        // Set and not merged, so that rows left from an earlier run do not survive.
        ServerDataManager.SetUResearchResearchPlace(Places);
        ServerDataManager.SetUResearchResearchRequest(Requests);
        ServerDataManager.SetUResearchChaoskill(Chaoskills);
        ServerDataManager.SetUResearchLog(log);
        // Missing boxes and effects become empty lists here, which replaces the old rows with
        // none.
        ServerDataManager.SetUResearchEventItemBox(Boxes ?? []);
        ServerDataManager.SetUResearchActivatedSupportEffect(Effects ?? []);
        if (research != null) ServerDataManager.SetUResearch(research);
        // Without a run row, as when APIResearchReturn takes a run up again, the run's model has
        // to exist already and only gets its effects and boxes refreshed. With one, the model is
        // created from the row just set.
        var run = research != null
            ? Models.CreateResearchModel(token)
            : Task.WhenAll(Models.UpdateResearchModel(Effects, token), Models.UpdateResearchModel(Boxes, token));
        await Task.WhenAll(run, Models.CreateResearchSupportCardModels(token), Models.CreateResearchPlaceModels(token),
            Models.CreateResearchChaoskillModels(token), Models.CreateResearchLogModels(token), UpdateRequests(Requests, token));
        await Relate(token);
        // Comes last because it reads the finished models. A RentalUserId of 1 or more means a
        // borrowed fourth card, whose resources are fetched; the -1 of an own card skips this.
        if (Run.RentalUserId >= 1) await ResourceManager.DownloadCardResources(Run.SupportCardModel4.CardId, true, true, token);
    }

    /// <summary>The run is over: its rows go, and then its models.</summary>
    public static Task Drop(CancellationToken token)
    {
        // The raw rows are gone as soon as the method is called; only the model deletions are left
        // to the returned task.
        ServerDataManager.DeleteUResearch();
        ServerDataManager.DeleteUResearchChaoskill();
        ServerDataManager.DeleteUResearchActivatedSupportEffect();
        ServerDataManager.DeleteUResearchResearchRequest();
        ServerDataManager.DeleteUResearchResearchPlace();
        ServerDataManager.DeleteUResearchLog();
        ServerDataManager.DeleteUResearchEventItemBox();
        // For the two kinds of request only the user data is removed, while the other models are
        // deleted.
        return Task.WhenAll(Models.DeleteResearchModel(token), Models.DeleteResearchSupportCardModels(token), Models.DeleteResearchPlaceModels(token),
            Models.DeleteResearchChaoskillModels(token), Models.DeleteResearchLogModels(token),
            Models.RemoveResearchRequestAreaModelUserDatas(token), Models.RemoveResearchRequestCardModelUserDatas(token));
    }

    /// <summary>The effects that an answer names, each of its card.</summary>
    public static List<ISupportEffectInfoWithCardModel> Fired(List<SupportEffectEventInfo>? fired) =>
    [
        .. from effect in fired ?? []
           from card in Run.GetResearchSupportCardModelCollection().Where(card => card.CardId == effect.SupportCardId).Take(1)
           select card.GetSupportEffectInfo(effect.SupportEffectId),
    ];

    /// <summary>Notes the bonds as they are now; what it returns tells later how they have changed.</summary>
    public static Func<List<(ResearchSupportCardModel Card, int Before, int After)>> WatchBonds(IEnumerable<ResearchSupportCardModel> cards)
    {
        // ToList copies the numbers now. A lazy query would read them only when the function runs,
        // and Before would then equal After.
        var before = cards.Select(static card => (Card: card, card.Bond)).ToList();
        // Reads the same card objects again, which works because Store refreshes them in place: a
        // bond noted as 20 that is now 25 gives (card, 20, 25).
        return () => [.. before.Select(static each => (each.Card, each.Bond, each.Card.Bond))];
    }

    /// <summary>The episode that the run offers next, if it is of that kind.</summary>
    public static TEp? Offered<TEp>(CEpCategory category, Func<long, TEp?> find) where TEp : class =>
        Run.CurrentResearchState == CResearchState.Ep && Run.CurrentEpCategory == category ? find(Run.CurrentEpId) : null;

    /// <summary>
    /// The same rows go to both kinds of request model, the area's and the card's.
    /// </summary>
    static Task UpdateRequests(List<UResearchResearchRequest>? rows, CancellationToken token) =>
        Task.WhenAll(Models.UpdateResearchRequestAreaModels(rows, token), Models.UpdateResearchRequestCardModels(rows, token));

    /// <summary>
    /// Store and Rebuild await their model updates before they call this, so the joins find the new
    /// models.
    /// </summary>
    static Task Relate(CancellationToken token) => Task.WhenAll(Models.UpdateResearchRelations(token), Models.UpdateResearchSupportCardRelations(token),
        Models.UpdateResearchPlaceRelations(token), Models.UpdateResearchChaoskillRelations(token), Models.UpdateResearchLogRelations(token));
}
