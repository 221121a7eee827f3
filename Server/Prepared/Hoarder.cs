/*
 * Takes the fresh player of Beginner and pushes each list and number towards its upper end. All
 * cards are drawn and raised first, because the runs, decks and affinity build on them; the runs
 * then fill the stone list to one below its maximum. Goods are given after the wins, which pay
 * rewards of their own, and are measured by the room left. Names come last and go onto deck rows
 * that exist by then.
 */
namespace Pelso.Server.Prepared;

/// <summary>The longest lists, the longest names and the largest numbers, with room for one more stone.</summary>
static class Hoarder
{
    const int Stones = CChaostone.ChaostoneMaxPossession - 1, Presents = 150;

    static readonly CAllItemGetRouteType[] PresentRoutes =
        [CAllItemGetRouteType.ResearchDrop, CAllItemGetRouteType.BattleDrop, CAllItemGetRouteType.MissionDaily, CAllItemGetRouteType.DearnessLv];

    public static void Make(Visit visit)
    {
        Beginner.Make(visit);
        long[] cards = [.. visit.Masters<MCard>().Select(static card => card.CardId)];
        // One copy to own the card and one more for each step of evolution.
        Past.Draw(visit, cards.SelectMany(static card => Enumerable.Repeat(card, CCardEvolution.CardEvolutionMax + 1)));
        // The huge level relies on Grow cutting it down to the card's limit.
        foreach (var card in cards) Past.Grow(visit, card, int.MaxValue, CCardTraining.CardTrainingMax);
        // Beginner.Make has already made one run, so counting from 1 ends at Stones in all. The
        // ending changes after each full pass over the cards: with 100 cards, runs 100 to 199 take
        // ending 2. Power stays within 50 to 1499 and jumps about, as 37 and 1450 share no factor:
        // run 39 gives 1493, run 40 gives 80.
        for (var run = 1; run < Stones; run++) Past.Run(visit, cards[run % cards.Length], 1 + run / cards.Length % 2, 50 + run * 37 % 1450);
        Ranks.Gain(visit, int.MaxValue);
        foreach (var hero in visit.Masters<MChara>()) Affinity.Gain(visit, hero.CharaId, int.MaxValue);
        foreach (var group in visit.Rows<UDearnessLvChara>()) Affinity.ClaimOfHero(visit, group.CharaGroupId, [2, 3]);
        Past.FillDecks(visit, visit.Rows<UBattleDeck>().Count);
        Past.ReadDiary(visit, int.MaxValue);
        foreach (var battle in visit.Masters<MStandardBattle>()) Past.Win(visit, battle);
        foreach (var lender in visit.World.Lenders) Follows.Add(visit, lender.User.UserId);
        Stock(visit, cards);
        Name(visit);
    }

    static void Stock(Visit visit, long[] cards)
    {
        Reward[] goods = [Reward.Coins(1), Reward.Diamonds(1), Reward.PaidDiamonds(1), .. Past.Goods(visit)];
        // Each thing has a number of 1, so multiplying by the room for it gives the whole amount
        // that still fits.
        visit.Give(CAllItemGetRouteType.ResearchDrop, goods.Select(thing => thing.Times(visit.RoomFor(thing))));
        visit.Give(CAllItemGetRouteType.MissionStandard,
        [
            .. visit.Masters<MHonor>().Select(static row => new Reward(CCommonRewardType.Honor, row.HonorId, 1)),
            .. visit.Masters<MBg>().Select(static row => new Reward(CCommonRewardType.BG, row.BgGroupId, 1)),
            .. visit.Masters<MBGM>().Select(static row => new Reward(CCommonRewardType.BGM, row.BGMId, 1)),
            .. visit.Masters<MCostumeLive2D>().Select(static row => new Reward(CCommonRewardType.CostumeLive2D, row.CostumeLive2DId, 1)),
            .. visit.Masters<MCostumeSd>().Select(static row => new Reward(CCommonRewardType.CostumeSD, row.CostumeSDId, 1)),
            .. visit.Masters<MAlbum>().Select(static row => new Reward(CCommonRewardType.Album, row.AlbumId, 1)),
            .. visit.Masters<MEventStoryParagraph>().Select(static row => new Reward(CCommonRewardType.EventStory, row.EventStoryParagraphId, 1)),
        ]);
        // Starts from what the box already holds, so the total comes to 150. Every fifth present
        // is a card and every third has an end: number 3 ends after 17 hours, number 147 after
        // 593.
        for (var i = visit.Rows<UPresentBoxContent>().Count; i < Presents; i++)
            PresentBox.Put(visit, new(PresentRoutes[i % PresentRoutes.Length]),
                i % 5 == 0 ? Reward.Card(cards[i % cards.Length]) : goods[i % goods.Length].Times(99), i % 3 == 0 ? visit.Now.AddHours(5 + 4 * i) : null);
    }

    static void Name(Visit visit)
    {
        var user = visit.Player.User;
        user.UserName = user.PlayerName = Longest("鑑識課臨時職員見習筆頭", PlayerTexts.IsName);
        user.Comment = Longest("拾ったものは全部とってあります。", PlayerTexts.IsComment);
        (user.SubTutorialFlags, user.IsBeginner, user.HonorId1, user.HonorId2) = (long.MaxValue, false, 8, 101);
        var name = Longest("地下二階総力編成", PlayerTexts.IsDeckName);
        foreach (var deck in visit.Rows<UBattleDeck>()) deck.DeckName = name;
        foreach (var deck in visit.Rows<UResearchDeck>()) deck.DeckName = name;
    }

    /// <summary>
    /// Appends the words character by character, starting over when they run out, until the check
    /// refuses the next one. The words must not be empty, the first character is taken unchecked,
    /// and the check must refuse at some length or the loop would not end.
    /// </summary>
    static string Longest(string words, Func<string, bool> isAllowed)
    {
        var text = words[..1];
        while (text + words[text.Length % words.Length] is var longer && isAllowed(longer)) text = longer;
        return text;
    }
}
