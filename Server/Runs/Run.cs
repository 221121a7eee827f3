/*
 * Wraps the stored row of the player's run for the length of one request; without a row the
 * constructor refuses. Callers chain In and At to make sure that the request fits the current turn
 * and state, and then change Row directly or through the indexer and State. Fire and Announce
 * collect the supports' effects for the answer, and Log numbers and stamps each log row. Drop
 * empties the run's tables at the end.
 */
namespace Pelso.Server.Runs;

/// <summary>The run in progress, as one request finds it.</summary>
sealed class Run
{
    /// <summary>
    /// Stands for an absent id, such as no lender or an empty part skill slot.
    /// </summary>
    public const long None = -1;
    /// <summary>
    /// The order matters: Requests pairs its demands with these by position.
    /// </summary>
    public static readonly CAttributeType[] Colours = [CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green];

    readonly long _requestId;

    public Run(Visit visit)
    {
        (Visit, Row) = (visit, visit.Rows<UResearch>().Find(0) ?? throw WrongStep("there is no run"));
        Supporters = [.. Enumerable.Range(1, 4).Select(position => new Supporter(visit, Row, position))];
        // Read once, before this request logs anything, so that all its log rows share one
        // RequestId.
        _requestId = visit.Rows<UResearchLog>().NextKey;
    }

    public Visit Visit { get; }
    public UResearch Row { get; }
    public Supporter[] Supporters { get; }

    /// <summary>The effects that have been announced during this request.</summary>
    public List<SupportEffectEventInfo> Announced { get; } = [];

    public Random Random => Visit.Random;
    public MCard Card => Visit.Master<MCard>(Row.MainCardId);
    public MResearchArea Area => Visit.Master<MResearchArea>(Row.ResearchAreaId);
    public UChaostone Stone => Visit.Rows<UChaostone>().Need(Row.ChaostoneNo);
    public CResearchMentalType Mood => (CResearchMentalType)Row.Mental;
    public bool IsLastTurnOfPart => Row.ResearchTurn == CResearchTurnMax.ResearchTurnMax;

    public List<MResearchPlace> Places =>
        [.. new[] { Area.ResearchPlaceId1, Area.ResearchPlaceId2, Area.ResearchPlaceId3, Area.ResearchPlaceId4 }.Select(Visit.Master<MResearchPlace>)];

    /// <summary>
    /// Reads the first two slots of the carried stone. An id without a master row yields null,
    /// which OfType drops.
    /// </summary>
    public IEnumerable<MResearchPartSkill> PartSkills =>
        new[] { Stone.ResearchPartSkillId1, Stone.ResearchPartSkillId2 }.Select(Visit.FindMaster<MResearchPartSkill>).OfType<MResearchPartSkill>();

    public CResearchState State
    {
        get => (CResearchState)Row.NextState;
        set => Row.NextState = (int)value;
    }

    public int this[CAttributeType colour]
    {
        get => colour.Among(Row.Red, Row.Blue, Row.Yellow, Row.Green);
        // Whatever is not red, blue or yellow is stored as green, the same rule as in
        // Gains.Colour.
        set => _ = colour switch
        {
            CAttributeType.Red => Row.Red = value,
            CAttributeType.Blue => Row.Blue = value,
            CAttributeType.Yellow => Row.Yellow = value,
            _ => Row.Green = value,
        };
    }

    /// <summary>
    /// One refusal for a missing run, a wrong state, a wrong turn and an episode that is not due;
    /// only the reason differs.
    /// </summary>
    public static Refusal WrongStep(string reason) => new(480, 2, reason);

    /// <summary>Leaves no run, whether or not there was one.</summary>
    public static void Drop(Visit visit)
    {
        // Rows left behind would leak into the next run: skill levels count towards the score, and
        // the log's size gives the next LogNo.
        visit.Rows<UResearch>().Clear();
        visit.Rows<UResearchActivatedSupportEffect>().Clear();
        visit.Rows<UResearchChaoskill>().Clear();
        visit.Rows<UResearchEventItemBox>().Clear();
        visit.Rows<UResearchLog>().Clear();
        visit.Rows<UResearchResearchPlace>().Clear();
        visit.Rows<UResearchResearchRequest>().Clear();
    }

    /// <summary>
    /// Returns the run itself, so that checks can be chained in front of its use.
    /// </summary>
    public Run At(CResearchState state) => State == state ? this : throw WrongStep($"the run is at {State}, not at {state}");

    public Run In(int part, int turn) => (part, turn) == (Row.ResearchPart, Row.ResearchTurn) ? this
        : throw WrongStep($"the run is in turn {Row.ResearchTurn} of part {Row.ResearchPart}");

    /// <summary>
    /// Readings.Read later compares its request with this category and id, so an episode can be
    /// read only after it has been offered here.
    /// </summary>
    public void Offer(CEpCategory category, long id) => (State, Row.EpCategory, Row.EpId) = (CResearchState.Ep, (int)category, id);

    /// <summary>
    /// Endings are left out because they have a Num too, and it could match the number asked for.
    /// </summary>
    public void OfferOwnEpisode(int number) => Offer(CEpCategory.ResearchEp,
        Visit.Masters<MResearchEp>().First(episode => episode.CardId == Row.MainCardId && !episode.IsEdEp && episode.Num == number).ResearchEpId);

    /// <summary>
    /// Skills of the same type add up; without one the sum is 0.
    /// </summary>
    public int PartSkill(CResearchPartSkillEffectType type) =>
        PartSkills.Where(skill => skill.ResearchPartSkillEffectType == (int)type).Sum(static skill => skill.EffectValue);

    /// <summary>
    /// Null means all supporters, while an empty sequence means none.
    /// </summary>
    public IEnumerable<SupportEffect> Effects(CSupportEffectType type, IEnumerable<Supporter>? of = null) =>
        (of ?? Supporters).SelectMany(static supporter => supporter.Effects).Where(effect => effect.Type == type);

    /// <summary>The sum of a kind of effect that holds for the whole run.</summary>
    public int Lasting(CSupportEffectType type) => Effects(type).Sum(static effect => effect.Value);

    /// <summary>Gives each of these effects its chance, and announces those that fire.</summary>
    /// <returns>the sum of their values</returns>
    public int Fire(CSupportEffectType type, IEnumerable<Supporter>? of = null) =>
        Effects(type, of).Where(effect => Random.Hits(effect.Chance)).Sum(effect => Announce(effect).Value);

    /// <summary>
    /// Returns the effect so that Fire can sum the values of those that hit: of two effects worth
    /// 10 and 5, where only the first hits, the sum is 10 and one is announced.
    /// </summary>
    public SupportEffect Announce(SupportEffect effect)
    {
        Announced.Add(new() { SupportCardId = effect.CardId, SupportEffectId = effect.Id });
        Log(CResearchLogCategory.SupportEffect, new() { SupportCardId = effect.CardId, SupportEffectId = effect.Id });
        return effect;
    }

    public void Log(CResearchLogCategory category, UResearchLog entry)
    {
        // LogNo starts at 1 and follows the number of rows, which holds as long as rows are
        // removed only by Drop. Mental is the mood at this moment, so an entry meant to show a new
        // mood has to be logged after the change.
        var log = Visit.Rows<UResearchLog>();
        (entry.RequestId, entry.LogNo, entry.LogCategory, entry.Mental) = (_requestId, log.Count + 1, (int)category, Row.Mental);
        log.Put(entry);
    }
}
