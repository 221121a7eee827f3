/*
 * Drives a run through the API the way a device would, holding the rows that the answers bring.
 * Start sends the request and fills the store, then each Step builds the possible calls from those
 * rows, sends a random one that is due and merges its answer through Take. Calls also lists what
 * is not due, so that tests can send wrong steps with well-formed bodies.
 */
using Api.App.Classes.Research;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.Server.Players;

namespace Pelso.Server.Tests;

/// <summary>Plays runs with random legal choices, knowing only what the answers have told.</summary>
class RunSteps(Wire wire, int seed = 1)
{
    /// <summary>
    /// One entry per row, keyed by table name and the two-part row key, so a newer version of a row
    /// replaces the older one.
    /// </summary>
    readonly Dictionary<(string Table, long First, long Second), object> _held = [];

    /// <summary>
    /// The fixed seed makes the choices repeat as long as the answers do.
    /// </summary>
    protected Random Dice { get; } = new(seed);

    /// <summary>
    /// Null until Start has taken its first answer.
    /// </summary>
    public UResearch Run { get; private set; } = null!;
    public CResearchState State => (CResearchState)Run.NextState;
    public IEnumerable<TRow> Rows<TRow>() => _held.Values.OfType<TRow>();

    public void Start(StartRequest request)
    {
        // Rows of the previous run, such as log entries with higher numbers, would otherwise stay
        // among those of the new one.
        _held.Clear();
        Take(wire.Ask(ResearchApi.Start, request));
    }

    /// <summary>
    /// The condition is checked before each step, so nothing is sent when it already holds.
    /// </summary>
    public void PlayUntil(Func<bool> isReached)
    {
        while (!isReached()) Step();
    }

    public void PlayUntil(CResearchState state) => PlayUntil(() => State == state);

    /// <summary>
    /// The calls are built anew for each step, because they carry the part, turn and episode of
    /// that moment.
    /// </summary>
    public void Step() => Dice.OneOf(Calls().Where(call => call.IsDue).ToList()).Send();

    /// <summary>Every call that names a step, as well-formed as it can be now.</summary>
    public IEnumerable<(string Path, bool IsDue, byte[] Body, Action Send)> Calls()
    {
        // The upper bound of Next is exclusive, so the choice is 1 or 2.
        var (part, turn, id, choice) = (Run.ResearchPart, Run.ResearchTurn, Run.EpId, Dice.Next(1, 3));
        // Outside the Ep state the category counts as 0, so no episode call is due even if the row
        // still names one.
        var (isCommand, episode) = (State == CResearchState.Command, State == CResearchState.Ep ? (CEpCategory)Run.EpCategory : 0);
        // The least ordered requests come first, with ties broken at random. The first of each
        // category is therefore below the limit of 2 if any is. First throws if a category has no
        // request at all.
        var slips = Rows<UResearchResearchRequest>().OrderBy(static slip => slip.OrderCount).ThenBy(_ => Dice.Next()).ToList();
        var (ofCard, ofArea) = (slips.First(static slip => slip.ResearchRequestCategory == 1), slips.First(static slip => slip.ResearchRequestCategory == 2));
        // A due call is drawn with equal odds, so repeating the rest changes its weight. With four
        // places, both requests and the reservation due, a rest has 1 chance in 8, but 12 in 19
        // when energy is below 40. The bodies are serialized now, while the requests are sent when
        // Send is invoked.
        return
        [
            Call(ResearchApi.TurnStart, State == CResearchState.TurnStart, new() { ResearchPart = part, ResearchTurn = turn }),
            .. Rows<UResearchResearchPlace>().Select(place =>
                Call(ResearchApi.ResearchArea, isCommand, new() { ResearchPart = part, ResearchTurn = turn, ResearchPlaceId = place.ResearchPlaceId })),
            .. Enumerable.Repeat(Call(ResearchApi.ResearchHoliday, isCommand, new() { ResearchPart = part, ResearchTurn = turn }), Run.Energy < 40 ? 12 : 1),
            Call(ResearchApi.ResearchRequestCard, isCommand && ofCard.OrderCount < 2,
                new() { ResearchPart = part, ResearchTurn = turn, ResearchRequestId = ofCard.ResearchRequestId }),
            Call(ResearchApi.ResearchRequestResearchArea, isCommand && ofArea.OrderCount < 2,
                new() { ResearchPart = part, ResearchTurn = turn, ResearchRequestId = ofArea.ResearchRequestId }),
            Call(ResearchApi.RequestReserve, isCommand, new() { ResearchCategory = 2, ResearchRequestId = ofArea.ResearchRequestId }),
            Call(ResearchApi.TargetCheck, State == CResearchState.TargetCheck, new() { ResearchPart = part, ResearchTurn = turn }),
            Call(ResearchApi.ReadResearchEpisode, episode is CEpCategory.ResearchEp or CEpCategory.EdEp,
                new() { ResearchPart = part, ResearchTurn = turn, ResearchEpId = id, ChoiceNo = choice }),
            Call(ResearchApi.ReadCharaEpisode, episode == CEpCategory.CharaEp,
                new() { ResearchPart = part, ResearchTurn = turn, CharaEpId = id, ChoiceNo = choice }),
            Call(ResearchApi.ReadSupportEpisode, episode == CEpCategory.SupportEp,
                new() { ResearchPart = part, ResearchTurn = turn, SupportEpId = id, ChoiceNo = choice }),
            Call(ResearchApi.ReadResearchAreaEpisode, episode == CEpCategory.AreaEp,
                new() { ResearchPart = part, ResearchTurn = turn, ResearchAreaEpId = id, ChoiceNo = choice }),
            Call(ResearchApi.Quarvel, State == CResearchState.Quarvel),
            Call(ResearchApi.Battle, State == CResearchState.Battle),
            Call(ResearchApi.Result, State == CResearchState.Result),
        ];
    }

    (string, bool, byte[], Action) Call<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, bool isDue, TRequest request)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        (endpoint.Path, isDue, RecordSerializer.Serialize(request), () => Take(wire.Ask(endpoint, request)));

    (string, bool, byte[], Action) Call<TResponse>(ApiEndpoint<TResponse> endpoint, bool isDue)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        (endpoint.Path, isDue, [], () => Take(wire.Ask(endpoint)));

    /// <summary>
    /// Merges an answer into the held rows, list by list. Rows that are not mentioned stay as they
    /// were, with the exception of activated support effects: their list replaces the old one, and
    /// an empty list clears them. Modern .NET allows removing from a Dictionary while enumerating
    /// it.
    /// </summary>
    void Take(object answer)
    {
        foreach (var (member, kind) in RowLists.Of(answer.GetType()))
        {
            if (kind.Type == typeof(UResearchActivatedSupportEffect))
                foreach (var stale in _held.Keys.Where(key => key.Table == kind.Type.Name)) _held.Remove(stale);
            foreach (var row in (IEnumerable<object>)member.GetValue(answer)!) _held[(kind.Type.Name, kind.KeyOf(row).First, kind.KeyOf(row).Second)] = row;
        }

        // An answer without a run row leaves the former one in place. Single throws if there is
        // none, or more than one.
        Run = Rows<UResearch>().Single();
    }
}
