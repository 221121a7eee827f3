/*
 * Sells the shop's products. List shows the offers of the moment, Check refuses a purchase
 * beforehand, and Grant turns a store receipt into goods through Deliver. Deliver counts the
 * purchase, gives the diamonds, sends the contents to the present box or extends the pass, and
 * writes the log. Check later reads that count, that log and the pass term, so the steps depend on
 * each other's rows.
 */
using Api.App.Classes.Info;
using Api.App.Classes.Shop;
using MemoryPack;

namespace Pelso.Server.Areas;

[MemoryPackable]
sealed partial class GrantedReceipt : IStoredRow
{
    public long TransactionId { get; init; }

    /// <summary>
    /// Lets Grant find a receipt already served by its transaction.
    /// </summary>
    public RowKey Key() => TransactionId;
}

[MemoryPackable]
sealed partial class PassTerm : IStoredRow
{
    public long ProductDeliveryId { get; init; }
    /// <summary>
    /// The first day no longer covered: the pass runs while today is before it.
    /// </summary>
    public DateOnly End { get; init; }

    /// <summary>
    /// A fixed key, so a player has one term at most and a new one replaces the old.
    /// </summary>
    public RowKey Key() => 0;
}

/// <summary>Lists the offers, checks before a purchase, and hands out what a receipt names.</summary>
sealed class ShopArea : IArea
{
    const int DaysOfPass = 30;

    public void Add(Routes routes)
    {
        routes
            .Add(InfoApi.Product, List)
            .Add(ShopApi.History, static visit => new() { UProductGetLog = [.. visit.Rows<UProductGetLog>().OrderByDescending(static row => row.LogNo)] })
            .Add(ShopApi.Checkandroid, static (visit, request) => Check<CheckandroidResponse>(visit, request.ProductDeliveryId))
            .Add(ShopApi.Checkios, static (visit, request) => Check<CheckiosResponse>(visit, request.ProductDeliveryId))
            .Add(ShopApi.Verifyandroid, static (visit, request) =>
                new() { PurchaseToken = $"{Grant(visit, StoreReceipt.Open(request.PurchaseData, request.Signature)).TransactionId}" })
            .Add(ShopApi.Verifyios, static (visit, request) =>
            {
                Grant(visit, StoreReceipt.Open(request.Receipt));
                return new();
            });
        // A purchase count belongs to one run of an offer. If the end date differs between the old
        // data and the new, or only one of them has the offer, the row is marked for removal and
        // the limit starts afresh.
        routes.NewTurn += static (visit, before) => visit.Rows<UProductDelivery>().RemoveForNewTurn(row =>
            before.ProductDeliveries.Find(old => old.ProductDeliveryId == row.ProductDeliveryId)?.EndDate
            != visit.FindMaster<MProductDelivery>(row.ProductDeliveryId)?.EndDate);
        // The day of purchase is served by ExtendPass; this serves the days after it, up to the
        // one before End.
        routes.NewDay += static visit =>
        {
            if (visit.Rows<PassTerm>().Find(0) is { } pass && visit.Today < pass.End)
                SendContents(visit, visit.Master<MProductDelivery>(pass.ProductDeliveryId));
        };
    }

    static ProductResponse List(Visit visit) => new()
    {
        IsMaintenance = visit.Server.Options.IsShopClosed,
        MProduct = visit.World.Products,
        MProductDelivery = visit.World.ProductDeliveries.FindAll(offer => visit.IsWithin(offer.StartDate, offer.EndDate)),
        MProductRewardContent = visit.World.ProductRewards,
    };

    /// <summary>
    /// The two stores have answer types of their own but the same rules, hence the type parameter.
    /// </summary>
    static TResponse Check<TResponse>(Visit visit, long offerId) where TResponse : new()
    {
        var offer = visit.Master<MProductDelivery>(offerId);
        var product = visit.Master<MProduct>(offer.ProductId);
        // Sums the calendar month of the present moment, not the last thirty days, and as long so
        // that it does not overflow.
        var spent = visit.Rows<UProductGetLog>().Where(row => (row.InsDate.Year, row.InsDate.Month) == (visit.Now.Year, visit.Now.Month))
            .Sum(static row => (long)row.TotalPrice);
        // Without a pass the End is null and the comparison false, so nothing is blocked. Reaching
        // the monthly limit exactly is allowed: 4000 spent and a price of 1000 pass under a limit
        // of 5000.
        if (visit.Server.Options.IsShopClosed || !visit.IsWithin(offer.StartDate, offer.EndDate)
            || !PurchaseLimit.CanBuy(offer.PurchaseLimitCount, visit.Rows<UProductDelivery>().Find(offerId)?.PurchaseCount ?? 0)
            || IsPass(product) && visit.Today < visit.Rows<PassTerm>().Find(0)?.End
            || spent + product.TotalPrice > Ages.MonthlyLimit(Ages.Of(visit.Player.User.UserBirthday, visit.Now)))
            throw new Refusal(493, 3, "not on sale, or over a limit");
        return new();
    }

    /// <summary>What has been paid is given, once, whatever the limits say.</summary>
    static StoreReceipt Grant(Visit visit, StoreReceipt? receipt)
    {
        if (receipt?.Buyer != visit.Player.User.OpenId || visit.World.Products.Find(product => product.ProductKey == receipt.ProductKey) is not { } product)
            throw new Refusal(493, 1, "the receipt is not valid");
        // A receipt sent again is answered like the first time, but brings nothing more.
        if (visit.Rows<GrantedReceipt>().Find(receipt.TransactionId) != null) return receipt;
        visit.Rows<GrantedReceipt>().Put(new GrantedReceipt { TransactionId = receipt.TransactionId });
        // A receipt names a product and no offer, so the product's first offer stands for it,
        // whether or not it is running.
        Deliver(visit, visit.World.ProductDeliveries.First(offer => offer.ProductId == product.ProductId));
        return receipt;
    }

    /// <summary>
    /// Checks no limit, date or payment; that is the caller's part.
    /// </summary>
    internal static void Deliver(Visit visit, MProductDelivery offer)
    {
        var product = visit.Master<MProduct>(offer.ProductId);
        visit.Rows<UProductDelivery>().FindOrAdd(new() { ProductDeliveryId = offer.ProductDeliveryId }).PurchaseCount++;
        visit.Give(SourceOf(offer),
            new[] { Reward.PaidDiamonds(product.DiamondPaid), Reward.Diamonds(product.DiamondFree) }.Where(static part => part.Num > 0));
        if (IsPass(product)) ExtendPass(visit, offer);
        else SendContents(visit, offer);
        // Check adds up these rows, so price and date here decide what the player may still buy
        // this month.
        var log = visit.Rows<UProductGetLog>();
        log.Put(new UProductGetLog
        {
            LogNo = log.NextKey, NameString = offer.NameString, InsDate = visit.Now,
            TotalPrice = product.TotalPrice, DiamondPaid = product.DiamondPaid, DiamondFree = product.DiamondFree,
        });
    }

    static void ExtendPass(Visit visit, MProductDelivery offer)
    {
        var runningUntil = visit.Rows<PassTerm>().Find(0)?.End;
        var isRunning = visit.Today < runningUntil;
        // A running pass has already brought today's contents, so only a new or lapsed one sends
        // them now.
        if (!isRunning) SendContents(visit, offer);
        // Days left are kept: on day 10 a pass that ends on day 15 moves to 45, while a lapsed one
        // starts from today and ends on 40.
        var end = (isRunning ? runningUntil!.Value : visit.Today).AddDays(DaysOfPass);
        visit.Rows<PassTerm>().Put(new PassTerm { ProductDeliveryId = offer.ProductDeliveryId, End = end });
        // The same day from which Check allows a pass again.
        visit.Rows<UMonthlyPass>().Put(new UMonthlyPass { NextPurchaseAvailableDate = GameCalendar.StartOf(end) });
    }

    static void SendContents(Visit visit, MProductDelivery offer)
    {
        // Contents wait in the present box without running out, whereas the diamonds in Deliver
        // are given at once.
        foreach (var content in visit.World.ProductRewards.Where(content => content.ProductDeliveryId == offer.ProductDeliveryId))
            PresentBox.Put(visit, SourceOf(offer), new(content.CommonRewardType, content.OptionId, content.Num), GameCalendar.Never);
    }

    static Source SourceOf(MProductDelivery offer) => new(CAllItemGetRouteType.DiamondShop, Message: offer.NameString ?? "");

    static bool IsPass(MProduct product) => product.ProductCategory == (int)CProductCategory.MonthlyPass;
}
