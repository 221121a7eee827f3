/*
 * Checks that the odds shown on a card machine's page follow from the weights of its pool.
 */
using System.Xml.Linq;
using Pelso.Server.Pages;

namespace Pelso.Server.Tests;

public sealed class OddsPageTests
{
    [Theory]
    [InlineData(1, "SSR 2.5% 1 R 97.5% 1")]
    [InlineData(101, "SSR（1枚） 2.5% 2.5% R（1枚） 97.5% 97.5%")]
    [InlineData(103, "SSR（1枚） 100% 100%")]
    public void A_card_machine_tells_the_odds_that_it_draws_by(int category, string cells)
    {
        var world = TestServer.World();
        world.Basic.MCard!.Add(new() { CardId = 2, CardRarity = 3 });
        // The weights add up to 1000, so card 2 with 25 has 2.5% and card 4 with 975 has 97.5%.
        world.GashaPools.AddRange([new(7, 4, 975), new(7, 2, 25)]);
        // The added root element lets a fragment with several top elements parse as XML.
        var page = XDocument.Parse($"<page>{GashaPages.Find(world, 7, category)}</page>");
        Assert.Equal(cells, string.Join(' ', page.Descendants("td").Select(static cell => cell.Value)));
    }
}
