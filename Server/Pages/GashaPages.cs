using System.Globalization;
using System.Text;
using Pelso.ServerData;

namespace Pelso.Server.Pages;

/// <summary>What a card machine holds, from the very weights that it draws by.</summary>
static class GashaPages
{
    /// <summary>None when there is no such machine or page.</summary>
    public static string? Find(GameWorld world, long gashaId, int category)
    {
        var rarities = world.Basic.MCard!.ToDictionary(static card => card.CardId, static card => (CCardRarity)card.CardRarity);
        var cards = world.GashaPools.Where(card => card.GashaId == gashaId && card.Weight > 0).ToLookup(card => rarities[card.CardId]);
        var all = cards.Sum(static group => group.Sum(static card => (double)card.Weight));
        return cards.Count == 0 ? null : (CGashaWebviewCategory)category switch
        {
            CGashaWebviewCategory.GashaDetail => Detail(cards, all),
            CGashaWebviewCategory.GashaNormal => Rates(CCardRarity.R, cards, all),
            CGashaWebviewCategory.GashaSR => Rates(CCardRarity.SR, cards, all),
            CGashaWebviewCategory.GashaSSR => Rates(CCardRarity.SSR, cards, all),
            _ => null,
        };
    }

    static string Detail(ILookup<CCardRarity, GashaPoolCard> cards, double all)
    {
        var page = new StringBuilder("ガシャの詳細\n<p>廊下にあるカードの機械です。引くと、下の確率でカードが1枚出ます。</p>\n")
            .Append("<table><tr><th>種類</th><th>確率</th><th>枚数</th></tr>");
        foreach (var group in cards.OrderByDescending(static group => group.Key))
            page.Append($"<tr><td>{group.Key}</td><td>{Percent(group.Sum(static card => (double)card.Weight) / all)}</td><td>{group.Count()}</td></tr>");
        return page.Append("</table>").ToString();
    }

    static string Rates(CCardRarity rarity, ILookup<CCardRarity, GashaPoolCard> cards, double all)
    {
        var page = new StringBuilder($"{rarity}の提供割合\n");
        if (!cards.Contains(rarity)) return page.Append($"<p>このガシャから{rarity}は出ません。</p>").ToString();
        page.Append($"<p>{rarity}が出る確率は、合わせて{Percent(cards[rarity].Sum(static card => (double)card.Weight) / all)}です。</p>\n")
            .Append("<table><tr><th>カード</th><th>1枚あたりの確率</th></tr>");
        var groups = cards[rarity].GroupBy(static card => card.Weight).OrderByDescending(static group => group.Key).ToList();
        foreach (var group in groups)
        {
            var kind = groups.Count == 1 ? "すべて" : group == groups[0] ? "ピックアップ" : "そのほか";
            page.Append($"<tr><td>{kind}（{group.Count()}枚）</td><td>{Percent(group.Key / all)}</td></tr>");
        }
        return page.Append("</table>").ToString();
    }

    static string Percent(double share) => (share * 100).ToString("0.###", CultureInfo.InvariantCulture) + "%";
}
