using Pelso.Definitions;

namespace Pelso.Rules;

// The two shops read a limit of 0 differently: the exchange never gives such a reward, the shop sells without end.
public static class PurchaseLimit
{
    public static bool CanExchange(int limit, int exchanged) => limit == -1 || limit > exchanged;

    public static bool CanBuy(int limit, int bought) => limit < 1 || limit > bought;

    /// <summary>What a player can own only once does not come back into stock.</summary>
    public static bool IsRestocked(CCommonRewardType type) => type is < CCommonRewardType.Honor or CCommonRewardType.Card;
}
