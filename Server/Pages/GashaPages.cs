/*
 * Builds the odds pages that WebPages serves under a machine's id and a category. Find chooses the
 * odds for the category, and Detail or Rates groups their cards into a table. The text returned
 * has its title up to the first line break and HTML after it, as WebPages.Write expects.
 */
using System.Globalization;
using System.Text;
using Pelso.Server.Draws;
using Pelso.ServerData;

namespace Pelso.Server.Pages;

/// <summary>What a card machine holds, from the very odds that it draws by.</summary>
static class GashaPages
{
    /// <summary>None when there is no such machine or page.</summary>
    public static string? Find(GameWorld world, long gashaId, int category)
    {
        var ordinary = new Odds(world, gashaId, CGashaSheetType.Single);
        // A machine without single-draw cards counts as unknown in all categories; null becomes a
        // 404.
        return ordinary.Cards.Count == 0 ? null : (CGashaWebviewCategory)category switch
        {
            CGashaWebviewCategory.GashaDetail => Detail(ordinary),
            CGashaWebviewCategory.GashaNormal => Rates("ふだんの1枚は、この確率で出ます。", ordinary),
            CGashaWebviewCategory.GashaSR => Rates("10回ガシャの10枚目は、SR以上です。", new(world, gashaId, CGashaSheetType.TenShotFixed)),
            CGashaWebviewCategory.GashaSSR => Rates("SSRゲージが満タンのとき、次の1枚はSSRです。", new(world, gashaId, CGashaSheetType.SSRFixed)),
            _ => null,
        };
    }

    static string Detail(Odds odds)
    {
        var page = new StringBuilder("ガシャの詳細\n<p>廊下にあるカードの機械です。引くと、下の確率でカードが1枚出ます。</p>\n")
            .Append("<table><tr><th>種類</th><th>確率</th><th>枚数</th></tr>");
        foreach (var group in ByRarity(odds)) page.Append($"<tr><td>{group.Key}</td><td>{Percent(Odds.Sum(group))}</td><td>{group.Count()}</td></tr>");
        return page.Append("</table>\n<p>持っているカードが出ると、限界突破に使います。限界突破が終わっていれば、アイテムになります。</p>").ToString();
    }

    /// <summary>
    /// The lead goes into the HTML unescaped, so it must be well-formed markup.
    /// </summary>
    static string Rates(string lead, Odds odds)
    {
        var page = new StringBuilder($"提供割合\n<p>{lead}</p>\n<table><tr><th>カード</th><th>合計</th><th>1枚あたり</th></tr>");
        foreach (var rarity in ByRarity(odds))
        {
            // Cards of one rarity with exactly equal shares form a group, the likeliest first.
            var groups = rarity.GroupBy(static card => card.Share).OrderByDescending(static group => group.Key).ToList();
            foreach (var group in groups)
            {
                // Shares of 0.02 and 0.01 within a rarity give two groups, and the 0.02 one is
                // marked as featured. A single group needs no mark.
                var kind = groups.Count == 1 ? "" : group == groups[0] ? " 注目" : " そのほか";
                page.Append($"<tr><td>{rarity.Key}{kind}（{group.Count()}枚）</td><td>{Percent(Odds.Sum(group))}</td><td>{Percent(group.Key)}</td></tr>");
            }
        }
        return page.Append("</table>").ToString();
    }

    /// <summary>
    /// Highest enum value first.
    /// </summary>
    static IEnumerable<IGrouping<CCardRarity, Odds.Chance>> ByRarity(Odds odds) =>
        odds.Cards.GroupBy(static card => card.Rarity).OrderByDescending(static group => group.Key);

    /// <summary>
    /// Keeps up to three decimals: 0.03 becomes 3%, 0.00123 becomes 0.123%.
    /// </summary>
    static string Percent(double share) => (share * 100).ToString("0.###", CultureInfo.InvariantCulture) + "%";
}
