/*
 * Shows the coins needed and the coins owned, and recolours the owned figure when it falls short:
 * 499 for a cost of 500 takes colour 1, 500 takes 0.
 */
namespace Pelso.Scene.Dialog;

public sealed class CoinCostView : Component
{
    [Field] CommonUISptiteNum01View _consumeCoin = null!, _coin = null!;

    public void SetConsumeCoin(int cost, int coin)
    {
        _consumeCoin.SetValue(cost);
        _coin.SetValue(coin);
        _coin.SetColorIndex(coin < cost ? 1 : 0);
    }
}
