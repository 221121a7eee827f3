/*
 * Builds a player thirty days old by replaying that time through the server: creation at the far
 * end, a login for each day up to yesterday, then one large visit at the present. That visit draws
 * and raises cards before it makes runs, because a run needs owned cards, and fills decks after
 * the runs, because decks need stones. Wins, diary, affinity, follows and goods follow, and flags
 * on the player, cards and stones are set once those rows exist.
 */
using Pelso.Server.Areas;

namespace Pelso.Server.Prepared;

/// <summary>A month in, and not yet logged in today: something of everything, and room to grow in all of it.</summary>
static class Experienced
{
    const int Days = 30, Runs = 45, BattlesWon = 5, Followed = 6;
    const long OfferBought = 5;

    /// <summary>Copies beyond the first break the limit. The SSR 33 has a stone with another hero's face.</summary>
    static readonly (long Card, int Copies, int Level, int Training)[] Cards =
    [
        (1, 1, 85, 2), (5, 1, 60, 1), (9, 1, 1, 0), (33, 2, 70, 1), (61, 1, 30, 0),
        (2, 5, 80, 3), (6, 2, 55, 1), (10, 1, 40, 0), (14, 0, 45, 1), (18, 1, 20, 0), (22, 1, 35, 0), (31, 1, 1, 0), (38, 1, 50, 1), (50, 1, 12, 0),
        (4, 4, 60, 3), (8, 1, 40, 1), (12, 0, 25, 0), (44, 2, 30, 0), (56, 1, 1, 0), (68, 1, 15, 0),
    ];

    /// <summary>
    /// Each must be owned by the time the runs start, because Past.Run looks the card up among the
    /// player's own.
    /// </summary>
    static readonly long[] MainCards = [1, 5, 33, 2, 14, 38, 6, 61, 10, 22, 4];

    public static void Make(GameServer server, string installation)
    {
        // The first day counts too, so 30 days put the creation 29 days back. The logins then go
        // from 29 days ago to 1 day ago, which leaves today without one.
        server.Arrange(installation, Beginner.Make, server.Now.AddDays(1 - Days));
        for (var ago = Days - 1; ago > 0; ago--) server.Arrange(installation, LoginArea.Login, server.Now.AddDays(-ago));
        server.Arrange(installation, Play);
    }

    static void Play(Visit visit)
    {
        // A card listed with 0 copies is not drawn here and must be owned already, as 14 is from
        // Beginner.Make, or Grow could not look it up.
        Past.Draw(visit, Cards.SelectMany(static card => Enumerable.Repeat(card.Card, card.Copies)));
        foreach (var (card, _, level, training) in Cards) Past.Grow(visit, card, level, training);
        for (var run = 1; run <= Runs; run++)
        {
            // The index wraps over the main cards; odd runs take ending 2, even ones ending 1.
            // Power climbs by 17 a run to 779 at run 37, then by 85 from 855 at run 38 to 1450 at
            // run 45.
            var stone = Past.Run(visit, MainCards[run % MainCards.Length], 1 + run % 2, run <= Runs - 8 ? 150 + 17 * run : 1450 - 85 * (Runs - run));
            (stone.IsFavorite, stone.IsLock) = (run % 9 == 0, run % 14 == 0);
        }
        Past.FillDecks(visit, 3);
        Past.ReadDiary(visit, 1);
        foreach (var battle in visit.Masters<MStandardBattle>().Take(BattlesWon)) Past.Win(visit, battle);
        foreach (var (hero, points) in new[] { (1, 2400), (2, 1900), (3, 700), (9, 600) }) Affinity.Gain(visit, hero, points);
        foreach (var hero in new[] { 1, 2, 9 }) Affinity.ClaimOfHero(visit, hero, [2]);
        foreach (var lender in visit.World.Lenders.Take(Followed)) Follows.Add(visit, lender.User.UserId);
        Stock(visit);
        var user = visit.Player.User;
        (user.SubTutorialFlags, user.IsBeginner, user.Comment, user.FavoriteCardId) = (long.MaxValue, false, "地下二階に慣れてきました。", 1);
        foreach (var card in visit.Rows<UCard>()) (card.IsLeader, card.IsFavorite) = (card.CardId == 33, card.CardId is 1 or 33);
        var stones = visit.Rows<UChaostone>();
        foreach (var stone in stones) stone.IsRental = stone == stones.Last();
    }

    static void Stock(Visit visit)
    {
        // Goods come with a number of 1, so the factor chosen here is the amount given.
        visit.Give(CAllItemGetRouteType.ResearchDrop, Past.Goods(visit).Select(static thing => thing.Times(thing.Type switch
        {
            CCommonRewardType.Item => thing.Id > (long)CItemEffectType.BossTicket ? 60 : 12,
            CCommonRewardType.Sticker or CCommonRewardType.GashaPt => 120,
            _ => 5,
        })));
        ShopArea.Deliver(visit, visit.Master<MProductDelivery>(OfferBought));
        visit.Give(CAllItemGetRouteType.ChaostoneSell, Reward.Coins(400_000));
        visit.Give(CAllItemGetRouteType.MissionStandard, new(CCommonRewardType.Honor, 2, 1), new(CCommonRewardType.Honor, 4, 1),
            new(CCommonRewardType.BG, 19, 1), new(CCommonRewardType.BGM, 3, 1), new(CCommonRewardType.CostumeLive2D, 101, 1),
            new(CCommonRewardType.CostumeSD, 101, 1));
        // With 0 days the present is put in the box without an end date.
        foreach (var (route, days, present) in new[]
        {
            (CAllItemGetRouteType.BattleFirstWin, 0, Reward.Diamonds(100)), (CAllItemGetRouteType.MissionWeekly, 3, Reward.Item(32, 5)),
            (CAllItemGetRouteType.StoryMain, 20, Reward.Card(26)),
        }) PresentBox.Put(visit, new(route), present, days > 0 ? visit.Now.AddDays(days) : null);
    }
}
