/*
 * Builds the models of gashas and of their free and paid tickets, and makes shop products on
 * request. A gasha is put together from many master tables plus three kinds of user rows, all
 * indexed before the first model is made; a second function then ties gashas, tickets and cards to
 * each other. Later user rows reach the existing models through the Update methods, Refresh and
 * the Give overload for their type. Products take another path: CreateProductModels builds them
 * from lists passed in by the caller and returns them without putting them in a ModelSet.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// Stands in as the string id when a gasha has no event row, because the expression must give
    /// Text a long and not a null.
    /// </summary>
    const long NoText = -1;

    public ModelSet<GashaModel, GashaModelCollection> Gasha { get; } = new(
        rows =>
        {
            // Groups serves the tables with several rows for one gasha, By those with a single
            // one. Building these indexes ahead of the Select avoids a scan of every table for
            // each gasha.
            var pickups = rows.Groups((MGashaPickup p) => p.GashaId);
            var free = rows.By((MGashaFree f) => f.GashaId);
            var prices = rows.Groups((MGashaConsume c) => c.GashaId);
            var pages = rows.Groups((MGashaWebview w) => w.GashaId);
            var bonuses = rows.Groups((MGashaBonus b) => b.GashaId);
            // Keyed by bonus and not by gasha, so it can only be reached through the rows in
            // bonuses.
            var bonusContents = rows.Groups((MGashaBonusRewardContent c) => c.GashaBonusId);
            var events = rows.By((MGashaEvent e) => e.GashaId);
            var mine = rows.MineBy((UGasha u) => u.GashaId);
            var daily = rows.MineBy((UGashaDiamondPaidDailyLimited u) => u.GashaId);
            // Keyed by GashaFreeId, unlike the two indexes above. The MGashaFree row of a gasha
            // has to be found first to learn that id.
            var myFree = rows.MineBy((UGashaFree u) => u.GashaFreeId);
            return rows.All<MGasha>().Select(m =>
            {
                var freeDraw = free.Find(m.GashaId);
                var ofEvent = events.Find(m.GashaId);
                // Bonus contents are flattened over all bonuses of the gasha: if it has bonuses 5
                // and 6 with two and one contents, the model gets one list of three, in the order
                // of the bonuses. Without a free draw there is no GashaFreeId to look up, so null
                // is passed for the user's row.
                return new GashaModel(
                    m, [.. pickups[m.GashaId]], freeDraw, [.. prices[m.GashaId]], [.. pages[m.GashaId]], [.. bonuses[m.GashaId]],
                    [.. bonuses[m.GashaId].SelectMany(b => bonusContents[b.GashaBonusId])], ofEvent, rows.Source.GashaPages,
                    mine.Find(m.GashaId), daily.Find(m.GashaId), freeDraw == null ? null : myFree.Find(freeDraw.GashaFreeId),
                    rows.Text(m.NameStringId), rows.Text(m.DetailStringId), rows.Text(ofEvent?.EventEndDetailStringId ?? NoText));
            });
        },
        (all, m) =>
        {
            // Keeps the order of PickupCardIdList. The code counts on each listed id having a
            // card; the ! only quiets the compiler and checks nothing.
            m.PickupCardModelCollection = m.PickupCardIdList.Select(id => all.Card.Find(id)!).ToCollection();
            m.GashaTicketModelCollection = all.GashaTicket.All.FilterByGashaId(m.GashaId);
            m.GashaTicketPaidModelCollection = all.GashaTicketPaid.All.FilterByGashaId(m.GashaId);
        });

    /// <summary>
    /// Tickets point to their gasha and the gasha to its tickets. Neither could be handed to the
    /// other's constructor, which is why both directions are set in the linking functions.
    /// </summary>
    public ModelSet<GashaTicketModel, GashaTicketModelCollection> GashaTicket { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UGashaTicket u) => u.GashaTicketId);
            return rows.All<MGashaTicket>().Select(m => new GashaTicketModel(
                m, mine.Find(m.GashaTicketId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.GashaModel = all.Gasha.Find(m.GashaId)!);

    public ModelSet<GashaTicketPaidModel, GashaTicketPaidModelCollection> GashaTicketPaid { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UGashaTicketPaid u) => u.GashaTicketPaidId);
            return rows.All<MGashaTicketPaid>().Select(m => new GashaTicketPaidModel(
                m, mine.Find(m.GashaTicketPaidId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.GashaModel = all.Gasha.Find(m.GashaId)!);

    public void Give(IEnumerable<UGasha> rows) => Gasha.Give(rows, r => r.GashaId, (m, r) => m.SetUGasha(r));
    /// <summary>
    /// These rows have no set of their own. They go to the gasha with the same GashaId, through a
    /// setter separate from the one for UGasha, so the two kinds of row can be renewed
    /// independently.
    /// </summary>
    public void Give(IEnumerable<UGashaDiamondPaidDailyLimited> rows) =>
        Gasha.Give(rows, r => r.GashaId, (m, r) => m.SetUGashaDiamondPaidDailyLimited(r));
    public void Give(IEnumerable<UGashaFree> rows)
    {
        // A UGashaFree row is matched here by its GashaFreeId, so the master row is needed to
        // translate it into a gasha. A row with GashaFreeId 7, whose master row names GashaId 3,
        // goes to gasha 3. This index is keyed by GashaFreeId, while the one used for building is
        // keyed by GashaId.
        var free = Rows.By((MGashaFree f) => f.GashaFreeId);
        Gasha.Give(rows, r => free.Need(r.GashaFreeId).GashaId, (m, r) => m.SetUGashaFree(r));
    }
    public void Give(IEnumerable<UGashaTicket> rows) => GashaTicket.Give(rows, r => r.GashaTicketId, (m, r) => m.SetUGashaTicket(r));
    public void Give(IEnumerable<UGashaTicketPaid> rows) => GashaTicketPaid.Give(rows, r => r.GashaTicketPaidId, (m, r) => m.SetUGashaTicketPaid(r));
}

public sealed partial class DomainModelManager
{
    public static GashaModelCollection AllGashaModelCollection => Models.Gasha.All;
    public static GashaModel? GetGashaModel(long gashaId) => AllGashaModelCollection.FindById(gashaId);
    public static GashaModelCollection GetAllGashaModelCollection() => [.. AllGashaModelCollection];
    /// <summary>
    /// The tutorial gasha is left out even while it is open; GetTutorialGashaModel is the way to
    /// get it. The caller supplies the time.
    /// </summary>
    public static GashaModelCollection GetAllGashaModelCollectionByTime(DateTimeOffset now) =>
        AllGashaModelCollection.FindAll(g => g.IsOpen(now) && g.GashaCategory != CGashaCategory.Tutorial);
    /// <summary>
    /// Takes the first gasha of the tutorial category and throws when there is none, so callers
    /// need no null check.
    /// </summary>
    public static GashaModel GetTutorialGashaModel() =>
        AllGashaModelCollection.Find(g => g.GashaCategory == CGashaCategory.Tutorial) ?? throw new MissingRowException("MGasha has no row of the tutorial.");
    /// <summary>
    /// HasMasterData is tested before EventId is read, and the order matters: a gasha without event
    /// data is passed over before its id is compared. Gives null when nothing matches.
    /// </summary>
    public static GashaModel? GetEventGashaModel(long eventId) =>
        AllGashaModelCollection.Find(g => g.GashaCategory == CGashaCategory.Event && g.EventInfo.HasMasterData && g.EventInfo.EventId == eventId);
    /// <summary>
    /// The three overloads differ only in their row type, which also picks the Give overload. A
    /// bare null as the first argument would therefore be ambiguous; it needs a typed variable or a
    /// cast.
    /// </summary>
    public static Task UpdateGashaModels(List<UGasha>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateGashaModels(List<UGashaDiamondPaidDailyLimited>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateGashaModels(List<UGashaFree>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Relate receives only the token, so nothing in this call limits the linking to gashas.
    /// </summary>
    public static Task UpdateGashaRelations(CancellationToken token) => Relate(token);

    public static GashaTicketModelCollection AllGashaTicketModelCollection => Models.GashaTicket.All;
    public static GashaTicketModel? GetGashaTicketModel(long gashaTicketId) => AllGashaTicketModelCollection.FindById(gashaTicketId);
    public static GashaTicketModelCollection GetAllGashaTicketModelCollection() => [.. AllGashaTicketModelCollection];
    public static Task UpdateGashaTicketModels(List<UGashaTicket>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateGashaTicketRelations(CancellationToken token) => Relate(token);

    public static GashaTicketPaidModelCollection AllGashaTicketPaidModelCollection => Models.GashaTicketPaid.All;
    public static GashaTicketPaidModel? GetGashaTicketPaidModel(long gashaTicketPaidId) => AllGashaTicketPaidModelCollection.FindById(gashaTicketPaidId);
    public static GashaTicketPaidModelCollection GetAllGashaTicketPaidModelCollection() => [.. AllGashaTicketPaidModelCollection];
    public static Task UpdateGashaTicketPaidModels(List<UGashaTicketPaid>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateGashaTicketPaidRelations(CancellationToken token) => Relate(token);

    /// <summary>The offers of the shop, which every answer brings anew and nobody keeps.</summary>
    public static ProductModelCollection CreateProductModels(
        List<MProduct> mProductList, List<MProductDelivery> mProductDeliveryList, List<MProductRewardContent> mProductRewardContentList)
    {
        // Only the offers come from the arguments. What the user has bought, the monthly pass and
        // the texts are read from Rows, so those must be current before this is called.
        var rows = Rows;
        // Several deliveries can name the same product, hence the index. Need is used because a
        // delivery cannot be turned into a model without its product.
        var products = new RowIndex<MProduct, long>(mProductList, p => p.ProductId);
        // A lookup yields an empty sequence for an unknown key, so a delivery without contents
        // gets an empty list.
        var contents = mProductRewardContentList.ToLookup(c => c.ProductDeliveryId);
        var bought = rows.MineBy((UProductDelivery u) => u.ProductDeliveryId);
        // The list pattern takes the first pass row if there is one; an empty list gives null.
        var pass = rows.Mine<UMonthlyPass>() is [var first, ..] ? first : null;
        var models = mProductDeliveryList.Select(m =>
        {
            var product = new ProductModel(
                m, products.Need(m.ProductId), [.. contents[m.ProductDeliveryId]], bought.Find(m.ProductDeliveryId), rows.Text(m.DetailStringId));
            // The setter runs for every product, with null for those outside the MonthlyPass
            // category, even when the user holds a pass.
            product.SetUMonthlyPass(product.ProductCategory == CProductCategory.MonthlyPass ? pass : null);
            return product;
        }).ToCollection();
        // Sorts in place, so it has to follow ToCollection, which has run the lazy Select by then.
        models.Sort();
        return models;
    }
}
