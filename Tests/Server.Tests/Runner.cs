using Api.App.Classes.Research;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.Rules;
using Pelso.Server.Players;

namespace Pelso.Server.Tests;

/// <summary>Plays runs with random legal choices, knowing only what the answers have told.</summary>
sealed class Runner(Device device, int seed = 1)
{
    readonly Random _dice = new(seed);
    readonly Dictionary<(string Table, long First, long Second), object> _held = [];

    public UResearch Run { get; private set; } = null!;
    public CResearchState State => (CResearchState)Run.NextState;
    public IEnumerable<TRow> Rows<TRow>() => _held.Values.OfType<TRow>();

    /// <summary>Any deck that the player may take, with full RP.</summary>
    public StartRequest Ready(bool borrows = true) => device.Look(visit =>
    {
        Stamina.AddRP(visit.Player.Status, CRPMax.RPMax - Stamina.RP(visit.Player.Status, visit.Now), visit.Now);
        var lender = _dice.OneOf(visit.World.Lenders);
        long[] cards = [.. visit.Rows<UCard>().Select(static card => card.CardId).OrderBy(_ => _dice.Next()).Prepend(lender.Card.CardId)
            .DistinctBy(id => visit.Master<MCard>(id).CharaId)];
        return new StartRequest
        {
            ResearchAreaId = _dice.OneOf(visit.Masters<MResearchArea>().FindAll(area => Ranks.IsOpen(visit, area))).ResearchAreaId,
            UseDeckNo = 4, RentalUserId = borrows ? lender.User.UserId : -1,
            UResearchDeck = new()
            {
                DeckNo = 4, DeckName = "夜勤", MainCardId = cards[1], SupportCardId1 = cards[2], SupportCardId2 = cards[3], SupportCardId3 = cards[4],
                SupportCardId4 = cards[borrows ? 0 : 5], ChaostoneNo = _dice.OneOf([.. visit.Rows<UChaostone>()]).ChaostoneNo,
            },
        };
    });

    public void Start(StartRequest request)
    {
        _held.Clear();
        Take(device.Server.Ask(ResearchApi.Start, request));
    }

    public void PlayUntil(Func<bool> isReached)
    {
        while (!isReached()) Step();
    }

    public void PlayUntil(CResearchState state) => PlayUntil(() => State == state);

    public void Step() => _dice.OneOf(Calls().Where(call => call.IsDue).ToList()).Send();

    /// <summary>Every call that names a step, as well-formed as it can be now.</summary>
    public IEnumerable<(string Path, bool IsDue, byte[] Body, Action Send)> Calls()
    {
        var (part, turn, id, choice) = (Run.ResearchPart, Run.ResearchTurn, Run.EpId, _dice.Next(1, 3));
        var (isCommand, episode) = (State == CResearchState.Command, State == CResearchState.Ep ? (CEpCategory)Run.EpCategory : 0);
        var slips = Rows<UResearchResearchRequest>().OrderBy(static slip => slip.OrderCount).ThenBy(_ => _dice.Next()).ToList();
        var (ofCard, ofArea) = (slips.First(static slip => slip.ResearchRequestCategory == 1), slips.First(static slip => slip.ResearchRequestCategory == 2));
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
        (endpoint.Path, isDue, RecordSerializer.Serialize(request), () => Take(device.Server.Ask(endpoint, request)));

    (string, bool, byte[], Action) Call<TResponse>(ApiEndpoint<TResponse> endpoint, bool isDue)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        (endpoint.Path, isDue, [], () => Take(device.Server.Ask(endpoint)));

    void Take(object answer)
    {
        foreach (var (member, kind) in RowLists.Of(answer.GetType()))
        {
            if (kind.Type == typeof(UResearchActivatedSupportEffect))
                foreach (var stale in _held.Keys.Where(key => key.Table == kind.Type.Name)) _held.Remove(stale);
            foreach (var row in (IEnumerable<object>)member.GetValue(answer)!) _held[(kind.Type.Name, kind.KeyOf(row).First, kind.KeyOf(row).Second)] = row;
        }

        Run = Rows<UResearch>().Single();
    }
}
