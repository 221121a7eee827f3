using Pelso.ServerData;

namespace Pelso.Server.Draws;

/// <summary>How likely each card is at one place of a draw. The draws and the pages of rates both read it.</summary>
public sealed class Odds
{
    public readonly record struct Chance(long CardId, CCardRarity Rarity, double Share);

    public Odds(GameWorld world, long gashaId, CGashaSheetType sheet)
    {
        var rarities = world.Basic.MCard!.ToDictionary(static card => card.CardId, static card => (CCardRarity)card.CardRarity);
        var pool = world.GashaPools.Where(card => card.GashaId == gashaId && card.Weight > 0)
            .Select(card => new Chance(card.CardId, rarities[card.CardId], card.Weight)).ToList();
        var least = sheet switch { CGashaSheetType.TenShotFixed => CCardRarity.SR, CGashaSheetType.SSRFixed => CCardRarity.SSR, _ => CCardRarity.R };
        var kept = pool.FindAll(card => card.Rarity >= least);

        // What is ruled out goes to the lowest rarity that is left, so the tenth card is no likelier an SSR than the others.
        var lowest = kept.Select(static card => card.Rarity).DefaultIfEmpty().Min();
        var (all, ofLowest) = (Sum(pool), Sum(kept.Where(card => card.Rarity == lowest)));
        var raise = 1 + (all - Sum(kept)) / ofLowest;
        Cards = kept.ConvertAll(card => card with { Share = card.Share / all * (card.Rarity == lowest ? raise : 1) });
    }

    public List<Chance> Cards { get; }

    public static double Sum(IEnumerable<Chance> cards) => cards.Sum(static card => card.Share);

    public Chance Pick(Random random)
    {
        var left = random.NextDouble();
        foreach (var card in Cards)
            if ((left -= card.Share) < 0) return card;
        return Cards[^1];
    }
}
