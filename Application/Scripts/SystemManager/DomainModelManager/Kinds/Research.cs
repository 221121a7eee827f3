/*
 * Builds the models for areas, places, battles, decks and requests, and gives static access to
 * them. A set's first function joins rows into models, using indexes made once before the models
 * are projected; its second function, where there is one, links each model to models of other
 * sets. Card requests and area requests share one table of player rows, UResearchResearchRequest,
 * so the code splits them by category both when building and when an answer comes in. In
 * DomainModelManager the getters read from Models, while updates go through Refresh, Relate or
 * Change.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>What training runs are made of, whether one is open or not.</summary>
internal sealed partial class ModelStore
{
    /// <summary>
    /// An area is joined from its own row, one background row with the same area id, and two texts.
    /// Links to places, episodes, requests and the player's status come in the second function,
    /// because those are models of other sets and not rows.
    /// </summary>
    public ModelSet<AreaModel, AreaModelCollection> Area { get; } = new(
        rows =>
        {
            var backgrounds = rows.By((DResearchAreaBg d) => d.ResearchAreaId);
            return rows.All<MResearchArea>().Select(m => new AreaModel(
                m, backgrounds.Need(m.ResearchAreaId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) =>
        {
            // The ! only quiets the compiler and checks nothing at run time: a place id that Find
            // cannot resolve leaves null in the property.
            m.PlaceModel1 = all.Place.Find(m.PlaceId1)!;
            m.PlaceModel2 = all.Place.Find(m.PlaceId2)!;
            m.PlaceModel3 = all.Place.Find(m.PlaceId3)!;
            m.PlaceModel4 = all.Place.Find(m.PlaceId4)!;
            // This filter takes the area's Area value, while the next one takes its numeric
            // ResearchAreaId, so the two arguments are not interchangeable.
            m.AreaEpModelCollection = all.AreaEp.All.FilterByResearchArea(m.Area);
            m.ResearchRequestModelCollection = all.ResearchRequestArea.All.FilterByResearchAreaId(m.ResearchAreaId);
            m.UserStatusModel = all.UserStatus.Model;
        });

    /// <summary>
    /// A place can have several growth rows, so they are grouped and spread into a list, but it has
    /// one background, fetched by key. It refers to no other model and therefore has no link
    /// function.
    /// </summary>
    public ModelSet<PlaceModel, PlaceModelCollection> Place { get; } = new(rows =>
    {
        var growths = rows.Groups((MResearchPlaceGrowth g) => g.ResearchPlaceId);
        var backgrounds = rows.By((DResearchPlaceBg d) => d.ResearchPlaceId);
        return rows.All<MResearchPlace>().Select(m => new PlaceModel(
            m, [.. growths[m.ResearchPlaceId]], backgrounds.Need(m.ResearchPlaceId), rows.Text(m.StringId)));
    });

    /// <summary>
    /// The background and enemy rows are keyed by their own direction ids, not by the battle id.
    /// Two battles that name the same BgDirectionId therefore get the same background row.
    /// </summary>
    public ModelSet<ResearchBattleModel, ResearchBattleModelCollection> ResearchBattle { get; } = new(rows =>
    {
        var backgrounds = rows.By((DBattleBg d) => d.BgDirectionId);
        var enemies = rows.By((DBattleEnemy d) => d.EnemyDirectionId);
        return rows.All<DResearchBattle>().Select(d => new ResearchBattleModel(
            d, backgrounds.Need(d.BgDirectionId), enemies.Need(d.EnemyDirectionId)));
    });

    /// <summary>
    /// Decks come from the player's rows through Mine, whereas the areas and places above come from
    /// All. The links allow null, so a deck slot whose card or chaostone is not found stays empty.
    /// </summary>
    public ModelSet<ResearchDeckModel, ResearchDeckModelCollection> ResearchDeck { get; } = new(
        rows => rows.Mine<UResearchDeck>().Select(u => new ResearchDeckModel(u)),
        (all, m) =>
        {
            m.MainCardModel = all.Card.Find(m.MainCardId);
            m.SupportCardModel1 = all.Card.Find(m.SupportCardId1);
            m.SupportCardModel2 = all.Card.Find(m.SupportCardId2);
            m.SupportCardModel3 = all.Card.Find(m.SupportCardId3);
            m.ChaostoneModel = all.Chaostone.Find(m.ChaostoneNo);
        });

    /// <summary>
    /// There is one model for each MResearchRequestCard row, whether or not the player has a row
    /// for it. The chaoskill reward and the player's row are fetched with Find and may be missing;
    /// the reward parameters may be many.
    /// </summary>
    public ModelSet<ResearchRequestCardModel, ResearchRequestCardModelCollection> ResearchRequestCard { get; } = new(
        rows =>
        {
            var parameters = rows.Groups((MResearchRequestCardRewardParameter p) => p.ResearchRequestCardId);
            var chaoskills = rows.By((MResearchRequestCardRewardChaoskill c) => c.ResearchRequestCardId);
            // Only rows of the card category are indexed. If the player has a row with id 5 in the
            // area category, card request 5 does not pick it up.
            var mine = RequestsOf(rows, CResearchRequestCategory.ResearchRequestCard);
            return rows.All<MResearchRequestCard>().Select(m => new ResearchRequestCardModel(
                m, [.. parameters[m.ResearchRequestCardId]], chaoskills.Find(m.ResearchRequestCardId), mine.Find(m.ResearchRequestCardId),
                rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) =>
        {
            // The chaoskill reward is optional, so the link is set inside the nested reward object
            // only when the request has one.
            if (m.RequestRewardInternal.RewardChaoskillInternal is { } reward)
            {
                reward.ChaoskillModel = all.Chaoskill.Find(reward.ChaoskillId)!;
            }
        });

    /// <summary>
    /// Works as the card requests do, but with three groups of reward rows, all keyed by the area
    /// request's id. Nothing needs linking here: areas collect their requests in their own link
    /// function.
    /// </summary>
    public ModelSet<ResearchRequestAreaModel, ResearchRequestAreaModelCollection> ResearchRequestArea { get; } = new(rows =>
    {
        var parameters = rows.Groups((MResearchRequestResearchAreaRewardParameter p) => p.ResearchRequestResearchAreaId);
        var levels = rows.Groups((MResearchRequestResearchAreaRewardResearchPlaceLv p) => p.ResearchRequestResearchAreaId);
        var bonds = rows.Groups((MResearchRequestResearchAreaRewardBond b) => b.ResearchRequestResearchAreaId);
        var mine = RequestsOf(rows, CResearchRequestCategory.ResearchRequestArea);
        return rows.All<MResearchRequestResearchArea>().Select(m =>
        {
            var id = m.ResearchRequestResearchAreaId;
            return new ResearchRequestAreaModel(
                m, [.. parameters[id]], [.. levels[id]], [.. bonds[id]], mine.Find(id), rows.Text(m.NameStringId), rows.Text(m.DetailStringId));
        });
    });

    /// <summary>
    /// The target is built without reading any row, so it starts out from its parameterless
    /// constructor alone.
    /// </summary>
    public SingleModel<ResearchTargetModel> ResearchTarget { get; } = new(_ => new ResearchTargetModel());

    /// <summary>
    /// DeckNo is the key that pairs an answered row with its deck model.
    /// </summary>
    public void Give(IEnumerable<UResearchDeck> rows) => ResearchDeck.Give(rows, r => r.DeckNo, (m, r) => m.SetUResearchDeck(r));

    /// <summary>
    /// An answer can mix both categories in one list. This method takes the card rows and
    /// GiveToAreas the area rows, so the same list can be handed to both without one kind reaching
    /// the models of the other.
    /// </summary>
    public void GiveToCards(IEnumerable<UResearchResearchRequest> rows) => ResearchRequestCard.Give(
        rows.Where(r => r.ResearchRequestCategory == (int)CResearchRequestCategory.ResearchRequestCard), r => r.ResearchRequestId,
        (m, r) => m.SetUResearchResearchRequest(r));

    public void GiveToAreas(IEnumerable<UResearchResearchRequest> rows) => ResearchRequestArea.Give(
        rows.Where(r => r.ResearchRequestCategory == (int)CResearchRequestCategory.ResearchRequestArea), r => r.ResearchRequestId,
        (m, r) => m.SetUResearchResearchRequest(r));

    /// <summary>
    /// Filters the player's request rows to one category before indexing them by ResearchRequestId.
    /// The filter has to come first, since the id alone does not tell a card request from an area
    /// request. The set builders use it, and so does the linking of the run.
    /// </summary>
    static RowIndex<UResearchResearchRequest, long> RequestsOf(ModelRows rows, CResearchRequestCategory category) =>
        new([.. rows.Mine<UResearchResearchRequest>().Where(u => u.ResearchRequestCategory == (int)category)], u => u.ResearchRequestId);
}

public sealed partial class DomainModelManager
{
    /// <summary>
    /// The All property returns the store's own collection, while GetAll copies it into a new one.
    /// Adding to or sorting the copy leaves the store as it is, but both hold the same model
    /// objects, so a change to a model shows in both. The other kinds below follow the same
    /// pattern.
    /// </summary>
    public static AreaModelCollection AllAreaModelCollection => Models.Area.All;
    public static AreaModel? GetAreaModel(long researchAreaId) => AllAreaModelCollection.FindById(researchAreaId);
    /// <summary>
    /// The numeric value of the enum member is used directly as the area id, so the two must keep
    /// matching.
    /// </summary>
    public static AreaModel? GetAreaModel(CResearchArea researchArea) => GetAreaModel((long)researchArea);
    public static AreaModelCollection GetAllAreaModelCollection() => [.. AllAreaModelCollection];

    public static PlaceModelCollection AllPlaceModelCollection => Models.Place.All;
    public static PlaceModel? GetPlaceModel(long researchPlaceId) => AllPlaceModelCollection.FindById(researchPlaceId);
    public static PlaceModelCollection GetAllPlaceModelCollection() => [.. AllPlaceModelCollection];

    public static ResearchBattleModelCollection AllResearchBattleModelCollection => Models.ResearchBattle.All;
    public static ResearchBattleModel? GetResearchBattleModel(long researchBattleId) => AllResearchBattleModelCollection.FindById(researchBattleId);
    public static ResearchBattleModelCollection GetAllResearchBattleModelCollection() => [.. AllResearchBattleModelCollection];

    public static ResearchDeckModelCollection AllResearchDeckModelCollection => Models.ResearchDeck.All;
    public static ResearchDeckModel? GetResearchDeckModel(long deckNo) => AllResearchDeckModelCollection.FindById(deckNo);
    public static ResearchDeckModelCollection GetAllResearchDeckModelCollection() => [.. AllResearchDeckModelCollection];
    public static Task UpdateResearchDeckModels(List<UResearchDeck>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Relate gets no kind and no rows, only the token, so this call and the other Relations
    /// methods here do the same thing.
    /// </summary>
    public static Task UpdateResearchDeckRelations(CancellationToken token) => Relate(token);

    public static ResearchRequestCardModelCollection AllResearchRequestCardModelCollection => Models.ResearchRequestCard.All;
    public static ResearchRequestCardModel? GetResearchRequestCardModel(long researchRequestId) =>
        AllResearchRequestCardModelCollection.FindById(researchRequestId);
    /// <summary>
    /// Takes the id of a card and can return several requests, unlike the getter above, which takes
    /// the id of one request.
    /// </summary>
    public static ResearchRequestCardModelCollection GetResearchRequestCardModelCollection(long cardId) =>
        AllResearchRequestCardModelCollection.FilterByCardId(cardId);
    public static ResearchRequestCardModelCollection GetAllResearchRequestCardModelCollection() => [.. AllResearchRequestCardModelCollection];
    public static Task UpdateResearchRequestCardModels(List<UResearchResearchRequest>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.GiveToCards(r), token);
    public static Task UpdateResearchRequestCardRelations(CancellationToken token) => Relate(token);
    /// <summary>
    /// The models stay in the set; each one is only told to drop its player data. This affects card
    /// requests alone, and area requests have their own method below.
    /// </summary>
    public static Task RemoveResearchRequestCardModelUserDatas(CancellationToken token) =>
        Change(m => m.ResearchRequestCard.All.ForEach(r => r.RemoveUserData()), token);

    public static ResearchRequestAreaModelCollection AllResearchRequestAreaModelCollection => Models.ResearchRequestArea.All;
    public static ResearchRequestAreaModel? GetResearchRequestAreaModel(long researchRequestId) =>
        AllResearchRequestAreaModelCollection.FindById(researchRequestId);
    public static ResearchRequestAreaModelCollection GetResearchRequestAreaModelCollection(long researchAreaId) =>
        AllResearchRequestAreaModelCollection.FilterByResearchAreaId(researchAreaId);
    public static ResearchRequestAreaModelCollection GetAllResearchRequestAreaModelCollection() => [.. AllResearchRequestAreaModelCollection];
    public static Task UpdateResearchRequestAreaModels(List<UResearchResearchRequest>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.GiveToAreas(r), token);
    public static Task UpdateResearchRequestAreaRelations(CancellationToken token) => Relate(token);
    public static Task RemoveResearchRequestAreaModelUserDatas(CancellationToken token) =>
        Change(m => m.ResearchRequestArea.All.ForEach(r => r.RemoveUserData()), token);

    public static ResearchTargetModel ResearchTargetModel => Models.ResearchTarget.Model;
    public static ResearchTargetModel GetResearchTargetModel() => ResearchTargetModel;
}
