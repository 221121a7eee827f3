/*
 * Restores RP and BP, with items or with diamonds. Each route first checks the room left, then
 * takes the payment, then adds the points and answers with the new status. The two item routes
 * share Use, which checks and pays; the diamond routes do both themselves.
 */
using Api.App.Classes.BPRecovery;
using Api.App.Classes.RPRecovery;

namespace Pelso.Server.Areas;

/// <summary>Diamonds fill RP and BP up to the maximum, items beyond it.</summary>
sealed class RecoveryArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(RPRecoveryApi.Item, static (visit, request) =>
        {
            // Items are measured against the overflow ceiling, which diamonds do not reach. RP is
            // reckoned for the present moment, while BP needs no time.
            var room = CRPMax.RPMaxOverflow - Stamina.RP(visit.Player.Status, visit.Now);
            var points = Use(visit, request.ItemId, request.Num, room, CItemEffectType.ItemRecoveryRPSmall, CItemEffectType.ItemRecoveryRPLarge);
            Stamina.AddRP(visit.Player.Status, points, visit.Now);
            // The item row is read after Use has paid, so the client sees the number left.
            return new() { UStatus = [visit.Player.Status], UItem = [visit.Rows<UItem>().Need(request.ItemId)] };
        })
        .Add(BPRecoveryApi.Item, static (visit, request) =>
        {
            var room = CBPMax.BPMaxOverflow - Stamina.BP(visit.Player.Status);
            var points = Use(visit, request.ItemId, request.Num, room, CItemEffectType.ItemRecoveryBPSmall, CItemEffectType.ItemRecoveryBPLarge);
            Stamina.AddBP(visit.Player.Status, points);
            return new() { UStatus = [visit.Player.Status], UItem = [visit.Rows<UItem>().Need(request.ItemId)] };
        })
        .Add(RPRecoveryApi.Diamond, static (visit, request) =>
        {
            // The cast comes before the multiplication, so a large count does not overflow an int.
            var points = (long)request.Count * CRPRecovery.RPRecoveryValueDiamond;
            // RP may have grown while the player chose, so the client expects this refusal.
            if (Stamina.RP(visit.Player.Status, visit.Now) + points > CRPMax.RPMax) throw new Refusal(432, 11, "no room for the RP");
            visit.Pay(Reward.Diamonds((long)request.Count * CRPRecovery.RPRecoveryRequiredDiamond));
            Stamina.AddRP(visit.Player.Status, points, visit.Now);
            return new() { UStatus = [visit.Player.Status] };
        })
        .Add(BPRecoveryApi.Diamond, static (visit, request) =>
        {
            var points = (long)request.Count * CBPRecovery.BPRecoveryValueDiamond;
            if (Stamina.BP(visit.Player.Status) + points > CBPMax.BPMax) throw Refusal.NotNow("no room for the BP");
            // The refusal above comes first, so a purchase that does not fit costs nothing.
            visit.Pay(Reward.Diamonds((long)request.Count * CBPRecovery.BPRecoveryRequiredDiamond));
            Stamina.AddBP(visit.Player.Status, points);
            return new() { UStatus = [visit.Player.Status] };
        });

    /// <summary>The first item is never refused, and the last may pass the ceiling; but no further one is taken for nothing.</summary>
    /// <returns>the points that they bring</returns>
    static long Use(Visit visit, long itemId, int num, int room, params CItemEffectType[] effects)
    {
        var item = visit.Master<MItem>(itemId);
        // Keeps an RP item from being spent on BP, and the other way round.
        if (!effects.Contains((CItemEffectType)item.EffectType)) throw Refusal.Unknown($"item for these points as {itemId}");
        // Asks whether the items before the last already fill the room. With room 25 and 10 points
        // each, three pass, as 20 is below 25, and bring 30; four are refused, as 30 is not.
        if (num > 1 && (num - 1L) * item.EffectValue >= room) throw Refusal.NotNow($"no room for {num} of item {itemId}");
        visit.Pay(Reward.Item(itemId, num));
        return (long)num * item.EffectValue;
    }
}
