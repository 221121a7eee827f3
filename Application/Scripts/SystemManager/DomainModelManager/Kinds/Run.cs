/*
 * Keeps the models of the current training run and applies answered rows to them. The run, its
 * support cards, places, chaoskills and log are created and dropped by separate calls, and they
 * refer to one another, so links read the other sets through Current and accept that one may not
 * exist yet. Answers enter through the static Update methods and reach the models through a Give
 * method or a setter. How unknown rows are treated differs by kind: places refuse them, while
 * chaoskills and log entries are added.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>The training run in progress. Its cards, places, skills and log exist from its start or resumption to its end.</summary>
internal sealed partial class ModelStore
{
    /// <summary>
    /// Without a UResearch row the builder returns null, which means that there is no run. With
    /// one, the list pattern takes the first row, and the effects, item boxes, ranks and command
    /// patterns are passed along whole.
    /// </summary>
    public SingleModel<ResearchModel> Research { get; } = new(
        rows => rows.Mine<UResearch>() is not [var run, ..] ? null : new ResearchModel(
            run, rows.Mine<UResearchActivatedSupportEffect>(), rows.Mine<UResearchEventItemBox>(), rows.All<MResearchChaostoneRank>(),
            rows.All<DResearchCommandCharaPattern>()),
        (all, m) => all.Link(m));

    /// <summary>
    /// Support cards have no rows of their own. Four models are made from the single run row, one
    /// per position, and each uses its position to know which of the run's cards it stands for.
    /// </summary>
    public ModelSet<ResearchSupportCardModel, ResearchSupportCardModelCollection> ResearchSupportCard { get; } = new(
        rows =>
        {
            var run = rows.Only<UResearch>();
            return new[]
            {
                ResearchDeckCardPosition.Support_1, ResearchDeckCardPosition.Support_2, ResearchDeckCardPosition.Support_3,
                ResearchDeckCardPosition.Support_4,
            }.Select(position => new ResearchSupportCardModel(run, position));
        },
        (all, m) =>
        {
            m.CardModel = all.Card.Find(m.CardId)!;
            // While the places do not exist, Current is null and the card gets no place. It takes
            // another round of linking after their creation to fill this in.
            m.ResearchPlaceModel = all.ResearchPlace.Current?.FindByPlaceId(m.PlaceId);
        },
        isOfRun: true);

    /// <summary>
    /// The area row names four place ids, and each is paired with its position. If the area lists
    /// 7, 3, 9 and 5, place 7 becomes Place_1 and place 3 becomes Place_2, so the position follows
    /// the column and not the size of the id. Each of the four is looked up among the player's
    /// place rows.
    /// </summary>
    public ModelSet<ResearchPlaceModel, ResearchPlaceModelCollection> ResearchPlace { get; } = new(
        rows =>
        {
            var area = rows.By((MResearchArea a) => a.ResearchAreaId).Need(rows.Only<UResearch>().ResearchAreaId);
            var mine = rows.MineBy((UResearchResearchPlace u) => u.ResearchPlaceId);
            return new[]
            {
                (area.ResearchPlaceId1, ResearchAreaPlacePosition.Place_1), (area.ResearchPlaceId2, ResearchAreaPlacePosition.Place_2),
                (area.ResearchPlaceId3, ResearchAreaPlacePosition.Place_3), (area.ResearchPlaceId4, ResearchAreaPlacePosition.Place_4),
            }.Select(place => new ResearchPlaceModel(mine.Need(place.Item1), place.Item2));
        },
        (all, m) =>
        {
            m.PlaceModel = all.Place.Find(m.PlaceId)!;
            // Before the support cards exist, a place gets an empty collection instead of null, so
            // readers can loop over it without a check.
            m.SupportCardModelCollection = all.ResearchSupportCard.Current?.FilterByReseachPlaceId(m.PlaceId) ?? [];
            m.ResearchModel = all.Research.Model;
        },
        isSorted: false, isOfRun: true);

    public ModelSet<ResearchChaoskillModel, ResearchChaoskillModelCollection> ResearchChaoskill { get; } = new(
        rows => rows.Mine<UResearchChaoskill>().Select(u => new ResearchChaoskillModel(u)),
        (all, m) => m.ChaoskillModel = all.Chaoskill.Find(m.ChaoskillId)!,
        isOfRun: true);

    public ModelSet<ResearchLogModel, ResearchLogModelCollection> ResearchLog { get; } = new(
        rows => rows.Mine<UResearchLog>().Select(u => new ResearchLogModel(u)), (all, m) => all.Link(m), isOfRun: true);

    /// <summary>
    /// Does nothing when the support cards have not been created or when the list is empty. Only
    /// the first row counts, as there is one run.
    /// </summary>
    public void GiveToSupportCards(IReadOnlyList<UResearch> rows)
    {
        if (ResearchSupportCard.Current is { } cards && rows is [var run, ..])
        {
            // The new row must be set before linking, because linking reads CardId and PlaceId
            // from the card. Places are linked again too: if a card moves from place 3 to place 5,
            // the collections of both places are out of date, though no place row has changed.
            cards.ForEach(c => c.SetUResearch(run));
            ResearchSupportCard.LinkAllAgain();
            ResearchPlace.LinkAllAgain();
        }
    }

    /// <summary>
    /// Updates existing places only, since the area fixes which places a run has. An unknown id
    /// throws, and rows that came before it in the list have already been applied by then.
    /// </summary>
    public void Give(IEnumerable<UResearchResearchPlace> rows)
    {
        foreach (var row in rows)
        {
            var place = ResearchPlace.All.FindByPlaceId(row.ResearchPlaceId)
                ?? throw new MissingRowException($"UResearchResearchPlace names {row.ResearchPlaceId}, which is no place of the run.");
            place.SetUResearchResearchPlace(row);
        }
    }

    /// <summary>
    /// A run can gain chaoskills, so a row whose ChaoskillId has no model yet goes to the last
    /// function, which builds one.
    /// </summary>
    public void Give(IEnumerable<UResearchChaoskill> rows) => ResearchChaoskill.GiveOrAdd(
        rows, r => r.ChaoskillId, (m, r) => m.SetUResearchChaoskill(r), added => added.Select(u => new ResearchChaoskillModel(u)));

    /// <summary>What has happened stays as it was told first.</summary>
    public void Give(IEnumerable<UResearchLog> rows)
    {
        // HashSet.Add returns false for a pair it already holds, so this one set screens out both
        // stored entries and repeats within the answer. With (7, 1) stored, the rows (7, 1), (7,
        // 2), (7, 2) add a single entry, (7, 2). RequestId and LogNo are needed together, as
        // either may repeat alone.
        var known = (ResearchLog.Current ?? []).Select(l => (l.RequestId, l.LogNo)).ToHashSet();
        ResearchLog.Add([.. rows.Where(r => known.Add((r.RequestId, r.LogNo))).Select(r => new ResearchLogModel(r))]);
    }

    /// <summary>
    /// Links the run to everything it shows. Cards and places may not exist yet, and their
    /// properties are then null despite the !, so the run has to be linked again once they do.
    /// </summary>
    void Link(ResearchModel m)
    {
        var cards = ResearchSupportCard.Current;
        var places = ResearchPlace.Current;
        m.MainCardModel = Card.Find(m.MainCardId)!;
        // The main card comes from the general card set, but the support cards are the run's own
        // models, which also know their position and place.
        m.SupportCardModel1 = cards?.FindByCardPosition(ResearchDeckCardPosition.Support_1)!;
        m.SupportCardModel2 = cards?.FindByCardPosition(ResearchDeckCardPosition.Support_2)!;
        m.SupportCardModel3 = cards?.FindByCardPosition(ResearchDeckCardPosition.Support_3)!;
        m.SupportCardModel4 = cards?.FindByCardPosition(ResearchDeckCardPosition.Support_4)!;
        m.AmuletChaostoneModel = Chaostone.Find(m.AmuletChaostoneNo)!;
        m.AreaModel = Area.Find(m.ResearchAreaId)!;
        m.ResearchPlaceModel1 = places?.FindByPosition(ResearchAreaPlacePosition.Place_1)!;
        m.ResearchPlaceModel2 = places?.FindByPosition(ResearchAreaPlacePosition.Place_2)!;
        m.ResearchPlaceModel3 = places?.FindByPosition(ResearchAreaPlacePosition.Place_3)!;
        m.ResearchPlaceModel4 = places?.FindByPosition(ResearchAreaPlacePosition.Place_4)!;
        m.ResearchTargetModel = ResearchTarget.Model;
        // The filter lets every chaoskill through, and the result is null while the run's
        // chaoskills have not been created.
        m.ResearchChaoskillModelCollection = ResearchChaoskill.Current?.FindAll(_ => true);

        // The request sets also hold requests the player has no row for. Indexing the player's
        // rows by category first narrows each set to the requests that have one, with a keyed
        // lookup per request.
        var cardRequests = RequestsOf(Rows, CResearchRequestCategory.ResearchRequestCard);
        var areaRequests = RequestsOf(Rows, CResearchRequestCategory.ResearchRequestArea);
        m.ResearchRequestCardModelCollection = ResearchRequestCard.All.FindAll(r => cardRequests.Find(r.ResearchRequestId) != null);
        m.ResearchRequestAreaModelCollection = ResearchRequestArea.All.FindAll(r => areaRequests.Find(r.ResearchRequestId) != null);
        m.ReservationResearchRequestModel = Request(m.ReservationResearchRequestCategory, m.ReservationResearchRequestId);
    }

    /// <summary>
    /// Resolves the ids in a log entry to models. An entry usually concerns only some of these
    /// things, so the links may be null.
    /// </summary>
    void Link(ResearchLogModel m)
    {
        m.ResearchPartSkillModel = ResearchPartSkill.Find(m.ResearchPartSkillId);
        m.SupportEffectModel = SupportEffect.Find(m.SupportEffectId);
        // Searches the run's support cards and not the general card set, so the id of a card that
        // is not supporting this run gives null.
        m.SupportCardModel = ResearchSupportCard.Current?.Find(c => c.CardId == m.SupportCardId);
        m.ResearchPlaceModel = ResearchPlace.Current?.FindByPlaceId(m.ResearchPlaceId);
        m.ResearchRequestModel = Request(m.ResearchRequestCategory, m.ResearchRequestId);
        m.ChaoskillModel = Chaoskill.Find(m.ChaoskillId);
        // EpId has meaning only together with its category, which decides the set to search. At
        // most one of the four episode properties is assigned, and a category not listed here
        // assigns none. ResearchEp and EdEp share one set.
        switch ((CEpCategory)m.EpCategoryId)
        {
            case CEpCategory.ResearchEp or CEpCategory.EdEp:
                m.ResearchEpModel = ResearchEp.Find(m.EpId);
                break;
            case CEpCategory.CharaEp:
                m.CharaEpModel = CharaEp.Find(m.EpId);
                break;
            case CEpCategory.SupportEp:
                m.SupportEpModel = SupportEp.Find(m.EpId);
                break;
            case CEpCategory.AreaEp:
                m.AreaEpModel = AreaEp.Find(m.EpId);
                break;
        }
    }

    /// <summary>
    /// Finds a request of either kind behind the shared interface. The category must come with the
    /// id, because card request 12 and area request 12 are different things. Any other category
    /// gives null, which is how a run without a reservation or a log entry without a request can be
    /// expressed.
    /// </summary>
    IResearchRequest? Request(int category, long id) => (CResearchRequestCategory)category switch
    {
        CResearchRequestCategory.ResearchRequestCard => ResearchRequestCard.Find(id),
        CResearchRequestCategory.ResearchRequestArea => ResearchRequestArea.Find(id),
        _ => null,
    };
}

public sealed partial class DomainModelManager
{
    public static ResearchModel? CurrentResearchModel => Models.Research.Current;
    public static ResearchModel? GetResearchModel() => CurrentResearchModel;
    public static Task CreateResearchModel(CancellationToken token) => Create(m => m.Research, token);
    /// <summary>
    /// These rows reach the run model only. The support cards hold the run row as well and need
    /// UpdateResearchSupportCardModels with the same list.
    /// </summary>
    public static Task UpdateResearchModel(List<UResearch>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.Research.Give(r, (run, row) => run.SetUResearch(row)), token);
    /// <summary>
    /// Hands over the whole list in one call and goes through Model, not Current, so it is meant
    /// for when a run exists.
    /// </summary>
    public static Task UpdateResearchModel(List<UResearchActivatedSupportEffect>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.Research.Model.SetUResearchActivatedSupportEffect(r), token);

    /// <summary>The run counts all boxes, not only those of the last answer, which has already been merged with the others.</summary>
    public static Task UpdateResearchModel(List<UResearchEventItemBox>? rows, CancellationToken token) =>
        Refresh(rows, (m, _) => m.Research.Model.SetUResearchEventItemBox([.. m.Rows.Mine<UResearchEventItemBox>()]), token);
    public static Task UpdateResearchRelations(CancellationToken token) => Relate(token);
    public static Task DeleteResearchModel(CancellationToken token) => Change(m => m.Research.Drop(), token);

    /// <summary>
    /// Null means that the support cards do not exist, and the getters below pass that null on
    /// through ?. instead of failing.
    /// </summary>
    public static ResearchSupportCardModelCollection? AllResearchSupportCardModelCollection => Models.ResearchSupportCard.Current;
    /// <summary>
    /// The argument's type decides what is searched: an int is a position and a long is a card id.
    /// GetResearchSupportCardModel(1) asks for the card in position 1, while
    /// GetResearchSupportCardModel(1L) asks for the card with id 1.
    /// </summary>
    public static ResearchSupportCardModel? GetResearchSupportCardModel(int cardPosition) =>
        AllResearchSupportCardModelCollection?.FindByCardPosition((ResearchDeckCardPosition)cardPosition);
    public static ResearchSupportCardModel? GetResearchSupportCardModel(long cardId) => AllResearchSupportCardModelCollection?.Find(c => c.CardId == cardId);
    public static ResearchSupportCardModelCollection? GetResearchSupportCardModelCollection(long researchPlaceId) =>
        AllResearchSupportCardModelCollection?.FilterByReseachPlaceId(researchPlaceId);
    public static ResearchSupportCardModelCollection? GetAllResearchSupportCardModelCollection() => AllResearchSupportCardModelCollection?.FindAll(_ => true);
    public static Task CreateResearchSupportCardModels(CancellationToken token) => Create(m => m.ResearchSupportCard, token);
    public static Task UpdateResearchSupportCardModels(List<UResearch>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.GiveToSupportCards(r), token);
    public static Task UpdateResearchSupportCardRelations(CancellationToken token) => Relate(token);
    /// <summary>
    /// Drops this set alone. The run, places, chaoskills and log each have a Delete method of their
    /// own.
    /// </summary>
    public static Task DeleteResearchSupportCardModels(CancellationToken token) => Change(m => m.ResearchSupportCard.Drop(), token);

    public static ResearchPlaceModelCollection? AllResearchPlaceModelCollection => Models.ResearchPlace.Current;
    /// <summary>
    /// As with support cards, a long is taken as a place id and the int overload below as a
    /// position, so a change of variable type can silently change the lookup.
    /// </summary>
    public static ResearchPlaceModel? GetResearchPlaceModel(long researchPlaceId) => AllResearchPlaceModelCollection?.FindByPlaceId(researchPlaceId);
    public static ResearchPlaceModel? GetResearchPlaceModel(int placePosition) =>
        AllResearchPlaceModelCollection?.FindByPosition((ResearchAreaPlacePosition)placePosition);
    public static ResearchPlaceModelCollection? GetAllResearchPlaceModelCollection() => AllResearchPlaceModelCollection?.FindAll(_ => true);
    public static Task CreateResearchPlaceModels(CancellationToken token) => Create(m => m.ResearchPlace, token);
    public static Task UpdateResearchPlaceModels(List<UResearchResearchPlace>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateResearchPlaceRelations(CancellationToken token) => Relate(token);
    public static Task DeleteResearchPlaceModels(CancellationToken token) => Change(m => m.ResearchPlace.Drop(), token);

    public static ResearchChaoskillModelCollection? AllResearchChaoskillModelCollection => Models.ResearchChaoskill.Current;
    public static ResearchChaoskillModel? GetResearchChaoskillModel(long chaoskillId) => AllResearchChaoskillModelCollection?.FindById(chaoskillId);
    public static ResearchChaoskillModelCollection? GetAllResearchChaoskillModelCollection() => AllResearchChaoskillModelCollection?.FindAll(_ => true);
    public static Task CreateResearchChaoskillModels(CancellationToken token) => Create(m => m.ResearchChaoskill, token);
    public static Task UpdateResearchChaoskillModels(List<UResearchChaoskill>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateResearchChaoskillRelations(CancellationToken token) => Relate(token);
    public static Task DeleteResearchChaoskillModels(CancellationToken token) => Change(m => m.ResearchChaoskill.Drop(), token);

    /// <summary>
    /// Read through All, unlike the other sets of the run, so the type promises a collection and
    /// callers have no null to test for.
    /// </summary>
    public static ResearchLogModelCollection AllResearchLogModelCollection => Models.ResearchLog.All;
    /// <summary>
    /// An entry is identified by both numbers, the same pair that is used to screen out known
    /// entries when an answer arrives.
    /// </summary>
    public static ResearchLogModel? GetResearchLogModel(long requestId, long logNo) => AllResearchLogModelCollection.FindByRequestIdAndLogNo(requestId, logNo);
    public static ResearchLogModelCollection GetAllResearchLogModelCollection() => [.. AllResearchLogModelCollection];
    public static Task CreateResearchLogModels(CancellationToken token) => Create(m => m.ResearchLog, token);
    public static Task UpdateResearchLogModels(List<UResearchLog>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateResearchLogRelations(CancellationToken token) => Relate(token);
    public static Task DeleteResearchLogModels(CancellationToken token) => Change(m => m.ResearchLog.Drop(), token);
}
