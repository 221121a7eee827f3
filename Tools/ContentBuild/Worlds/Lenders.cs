/*
 * Makes the players whose cards can be borrowed, each from one row of the lenders sheet. Of checks
 * the row, builds the user and the card, and has Stone make the chaostone from a deck of other
 * cards. Cards, card levels and honors must be in the masters by then.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Callers in other cities, each with a card and a stone that a whole deck has made.</summary>
static class Lenders
{
    /// <summary>
    /// Select runs late: a faulty row throws when the result is walked through, and walking through
    /// it twice builds everything twice.
    /// </summary>
    public static IEnumerable<Lender> Of(World world) => world.Sheets["lenders"].Select(row =>
    {
        if (row["id"] is not { Length: 12 } or ['0', ..]) throw row.Wrong("a public id has 12 digits");
        var card = world.Masters.Of<MCard>().Find(c => c.CardId == row.Long("card")) ?? throw row.Wrong($"there is no card {row["card"]}");
        var level = world.Masters.Of<MCardLv>().Find(l => l.CardRarity == card.CardRarity && l.CardLv == row.Int("lv"))
            ?? throw row.Wrong($"the card has no level {row["lv"]}");
        // The added -1 fills the second place when a lender has one honor. With two honors it
        // comes third and is not read.
        long[] honors = [.. row.Numbers("honors", 1, 2).Select(honor => world.Known<MHonor>(honor, row)), -1];
        var user = new UUser
        {
            UserId = row.Long("id"), OpenId = row.Long("id"), UserName = row["name"], Comment = row["comment"], UserRank = row.Int("rank"),
            HonorId1 = honors[0], HonorId2 = honors[1], FavoriteCardId = card.CardId,
            PlayerProfileIllustType = (int)row.Enum<CPlayerProfileIllustType>("picture"),
        };
        // Training follows from the level, one step for each full 30 up to the maximum: level 75
        // gives 2.
        var owned = new UCard
        {
            CardId = card.CardId, CardLv = level.CardLv, CardExp = level.CardExp, Evolution = row.Int("breaks"),
            Training = Math.Min(CCardTraining.CardTrainingMax, level.CardLv / 30), IsLeader = true, InsDate = Calendar.Opening,
        };
        return new Lender(user, owned, Stone(world, row, card), row.Int("idle"));
    });

    static UChaostone Stone(World world, TextRow row, MCard card)
    {
        var stones = new SampleStones(world.Masters.Snapshot<BasicMaster>(), world.Masters.Snapshot<LowMaster>());
        var others = world.Masters.Of<MCard>().Where((_, i) => i % 3 == row.Line % 3).Skip(row.Line % 12);
        var stone = stones.Of(card, row.Int("ending"), row.Int("power"),
            others.Select(other => new UCard { CardId = other.CardId, CardLv = row.Int("lv") / 3 }));
        (stone.ChaostoneNo, stone.IsRental) = (1, true);
        return stone;
    }
}
