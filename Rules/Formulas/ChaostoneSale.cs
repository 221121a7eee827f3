/*
 * Holds the limit of 20 stones for a sale.
 */
namespace Pelso.Rules;

public static class ChaostoneSale
{
    public const int MostStones = 20;
}
