/*
 * Turns each row of signs/items.tsv into picture products, one for each path under which that
 * item's picture is wanted. Products is an iterator: the sheet is read only once somebody
 * enumerates the result, and the painting waits in a callback.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>Pictures of items: in lists, as the price of a draw, as the price of an exchange.</summary>
static class ItemMaker
{
    const int Size = 160;

    /// <summary>
    /// Paths casts some of these to CCommonRewardType, so the numbers have to agree with that enum.
    /// </summary>
    const int DiamondFree = 1, Coin = 2, DiamondPaid = 3, Item = 11, GashaTicket = 13, Sticker = 14, GashaPt = 15, GashaTicketPaid = 16;

    public static IEnumerable<Product> Products(string root)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/items.tsv"));
        foreach (var row in table.Rows)
        {
            var (kind, picture, color, shape) = (row.Int("kind"), row.Int("picture"), row.Color("colour"), row.Pick("shape", Shapes.All));
            foreach (var path in Paths(kind, picture))
                yield return Sign.Of(path, Size, Size, row.Whole(table), c => Cutout.Paint(c, Size, s => shape(s, color)));
        }
    }

    /// <summary>
    /// Kind 1 gives four paths, kind 13 two, and a kind not named here just the item icon.
    /// </summary>
    static IEnumerable<string> Paths(int kind, int picture)
    {
        yield return PelsoPathGetter.GetItemIconPath(kind, picture);
        if (kind is DiamondFree or DiamondPaid or GashaTicket or GashaTicketPaid) yield return PelsoPathGetter.GetGashaItemIconPath(kind, picture);
        if (kind is DiamondFree or Coin or DiamondPaid or Item or Sticker or GashaPt)
            yield return PelsoPathGetter.GetIconExchangePath((Definitions.CCommonRewardType)kind, picture);
        if (kind == DiamondFree) yield return PelsoPathGetter.GetDiaIconPath();
    }
}
