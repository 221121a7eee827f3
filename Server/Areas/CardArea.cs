/*
 * Handles the requests that raise a card's level, training or evolution, and those that mark it as
 * favourite or leader. The three kinds of growth share one course: find the player's card and its
 * master row, let CheckSteps limit the steps, take the price, change the card's row and report the
 * deed. LevelUp also gives change for experience that was paid beyond the need. Everything is done
 * on rows of the visit, and the area keeps no state between requests.
 */
using Api.App.Classes.Card;

namespace Pelso.Server.Areas;

/// <summary>How a card grows, and the marks that a player puts on it.</summary>
sealed class CardArea : IArea
{
    static readonly Source Surplus = new(CAllItemGetRouteType.PresentBox, Message: "レベルアップで余ったぶんです。");

    public void Add(Routes routes) => routes
        .Add(CardApi.Synthesis, static visit => new() { ConversionItemList = CardCopies.Synthesise(visit) })
        .Add(CardApi.LevelUp, LevelUp)
        .Add(CardApi.Training, Training)
        .Add(CardApi.Evolution, Evolution)
        .Add(CardApi.ChangeFavorite, static (visit, request) =>
        {
            visit.Rows<UCard>().Need(request.CardId).IsFavorite = request.IsFavorite;
            return new();
        })
        .Add(CardApi.ChangeLeader, static (visit, request) =>
        {
            var leader = visit.Rows<UCard>().Need(request.CardId);
            // Goes through all the player's cards, so that marking one takes the mark off the
            // former leader.
            foreach (var card in visit.Rows<UCard>()) card.IsLeader = card == leader;
            return new();
        });

    /// <summary>
    /// Pays with notebooks for the missing experience and with coins, then returns the excess as
    /// notebooks. CardExp is a running total over all levels, not a count that starts anew at each.
    /// </summary>
    static LevelUpResponse LevelUp(Visit visit, LevelUpRequest request)
    {
        var (card, rarity) = (visit.Rows<UCard>().Need(request.CardId), visit.Master<MCard>(request.CardId).CardRarity);
        var cap = CardGrowth.LevelCap((CCardRarity)rarity, card.Evolution);
        CheckSteps(request.Level, cap - card.CardLv);
        var levels = visit.Masters<MCardLv>().FindAll(row => row.CardRarity == rarity);
        var (missing, coins) = CardCosts.LevelUp(levels, card.CardLv, card.CardExp, request.Level);
        // The dearest come first, because the change below is given greedily in this order.
        List<MItem> notebooks = [.. visit.Masters<MItem>().Where(IsNotebook).OrderByDescending(static item => item.EffectValue)];
        // Starts as a debt: with 500 missing, three notebooks worth 200 each leave 100 over.
        long surplus = -missing;
        foreach (var used in Refusal.Listed(request.UseItemList))
        {
            // Only notebooks are accepted, so no other item can be spent as experience.
            var notebook = notebooks.Find(item => item.ItemId == used.ItemId) ?? throw Refusal.Unknown($"notebook as {used.ItemId}");
            visit.Pay(Reward.Item(used.ItemId, used.Num));
            surplus += (long)notebook.EffectValue * used.Num;
        }
        if (surplus < 0) throw Refusal.Lacking($"experience for {request.Level} levels");
        PayCoins(visit, coins);

        List<Reward> fitting = [], over = [];
        foreach (var notebook in notebooks)
        {
            // Each division leaves its remainder to the next smaller notebook. With worths of
            // 1000, 200 and 50, a surplus of 1270 gives one of each and leaves 20.
            var change = Reward.Item(notebook.ItemId, Math.DivRem(surplus, notebook.EffectValue, out surplus));
            // What the player has no room for goes into the second list, so the answer can name it
            // apart.
            fitting.Add(change with { Num = Math.Min(change.Num, visit.RoomFor(change)) });
            over.Add(change with { Num = change.Num - fitting[^1].Num });
        }

        // What is too little for a notebook stays on the card, as far as the new level holds it.
        card.CardLv += request.Level;
        // At the cap the card gets just that level's total, the remainder is dropped, and no
        // higher row is looked up. Below it, with totals of 1000 and 1300 for this level and the
        // next, a remainder of 20 gives 1020 and one of 400 stops at 1299, so it never grants
        // another level.
        card.CardExp = card.CardLv == cap ? ExpOf(cap) : (int)Math.Min(ExpOf(card.CardLv) + surplus, ExpOf(card.CardLv + 1) - 1);
        // One report for the whole request, however many levels it adds, unlike training and
        // evolution.
        visit.Report(Deed.CardLevelUp, subject: card.CardId);
        return new() { ConversionItemList = visit.Give(Surplus, fitting), OverPossessionConversionItemList = visit.Give(Surplus, over) };

        int ExpOf(int level) => levels.First(row => row.CardLv == level).CardExp;
    }

    static TrainingResponse Training(Visit visit, TrainingRequest request)
    {
        var (card, master) = (visit.Rows<UCard>().Need(request.CardId), visit.Master<MCard>(request.CardId));
        CheckSteps(request.Count, CCardTraining.CardTrainingMax - card.Training);
        // The price list depends on rarity and both attributes, in their order.
        var steps = visit.Masters<MCardTraining>()
            .Where(row => (row.CardRarity, row.Attribute1, row.Attribute2) == (master.CardRarity, master.Attribute1, master.Attribute2));
        var (coins, items) = CardCosts.Training(steps, card.Training, request.Count);
        foreach (var (item, num) in items) visit.Pay(Reward.Item(item, num));
        PayCoins(visit, coins);
        // Raised one by one, so that each step is reported with the level it reaches: from 2 by 3
        // reports 3, 4 and 5.
        for (var step = 0; step < request.Count; step++) visit.Report(Deed.CardTraining, subject: card.CardId, level: ++card.Training);
        return new();
    }

    static EvolutionResponse Evolution(Visit visit, EvolutionRequest request)
    {
        var (card, rarity) = (visit.Rows<UCard>().Need(request.CardId), visit.Master<MCard>(request.CardId).CardRarity);
        CheckSteps(request.Count, CCardEvolution.CardEvolutionMax - card.Evolution);
        // The rarity alone chooses the item; each step costs the same fixed number of it.
        var item = visit.Masters<MCardEvolution>().First(row => row.CardRarity == rarity).ItemId;
        visit.Pay(Reward.Item(item, CCardEvolution.CardEvolutionItemConsumeNum).Times(request.Count));
        for (var step = 0; step < request.Count; step++) visit.Report(Deed.CardEvolution, subject: card.CardId, level: ++card.Evolution);
        return new();
    }

    static bool IsNotebook(MItem item) =>
        (CItemEffectType)item.EffectType is CItemEffectType.ItemStrengCardLarge or CItemEffectType.ItemStrengCardMiddle or CItemEffectType.ItemStrengCardSmall;

    /// <summary>
    /// Runs before anything is paid. A full card has 0 left, so even a single step is refused, with
    /// another error than a count below 1.
    /// </summary>
    static void CheckSteps(int steps, int left)
    {
        if (steps < 1) throw Refusal.Unreadable($"a card cannot grow by {steps}");
        if (steps > left) throw Refusal.NotNow($"the card can grow by only {left}");
    }

    /// <summary>
    /// Steps that cost no coins skip the payment altogether.
    /// </summary>
    static void PayCoins(Visit visit, int coins)
    {
        if (coins > 0) visit.Pay(Reward.Coins(coins));
    }
}
