namespace Pelso.Server.Books;

/// <summary>The one way in which a player loses anything. Each refuses a count below 1 and what the player lacks: with 441/1, or as the caller says.</summary>
public static class Paying
{
    public static void Pay(this Visit visit, Reward price, Refusal? refusal = null)
    {
        var stock = Stock.Of(visit, price.Type, price.Id) ?? throw Refusal.Unknown($"means of payment as {price.Type}");
        var bought = price.Type == CCommonRewardType.DiamondFree ? visit.Player.Status.DiamondPaid : 0;
        if (price.Num < 1 || price.Num > (long)stock.Num + bought) throw refusal ?? Refusal.Lacking($"{price.Type} {price.Id} to pay {price.Num}");
        var taken = (int)Math.Min(price.Num, stock.Num);
        stock.Num -= taken;
        visit.Player.Status.DiamondPaid -= (int)price.Num - taken;
    }

    public static void PayRP(this Visit visit, long count, Refusal? refusal = null)
    {
        if (!Stamina.TrySpendRP(visit.Player.Status, count, visit.Now)) throw refusal ?? Refusal.Lacking($"RP to pay {count}");
    }

    public static void PayBP(this Visit visit, long count, Refusal? refusal = null)
    {
        if (!Stamina.TrySpendBP(visit.Player.Status, count)) throw refusal ?? Refusal.Lacking($"BP to pay {count}");
    }
}
