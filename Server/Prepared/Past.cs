/*
 * Enters draws, growth, runs, wins and reading straight into a player's rows, and reports the
 * matching deeds so that whatever counts them moves along. The methods lean on each other's
 * results: Draw supplies the cards that Grow and Run look up, Run supplies the stones that
 * FillDecks sorts, and Win reads the best stone's card from the activity row. Callers therefore
 * draw first, then grow, run, and fill decks or win.
 */
using Pelso.ServerData;

namespace Pelso.Server.Prepared;

/// <summary>What a prepared player is taken to have done, entered in the books as the deeds themselves would be.</summary>
static class Past
{
    public static void Draw(Visit visit, params IEnumerable<long> cards)
    {
        // The cards are booked as coming from the first standard gasha in the master table; First
        // throws if there is none.
        visit.Give(new(CAllItemGetRouteType.Gasha, visit.Masters<MGasha>().First(static gasha => gasha.GashaCategory == (int)CGashaCategory.Standard).GashaId),
            cards.Select(Reward.Card));
        CardCopies.Synthesise(visit);
    }

    /// <summary>The level ends at the card's limit.</summary>
    public static void Grow(Visit visit, long cardId, int level, int training = 0)
    {
        var (card, rarity) = (visit.Rows<UCard>().Need(cardId), visit.Master<MCard>(cardId).CardRarity);
        var levels = visit.Masters<MCardLv>().FindAll(row => row.CardRarity == rarity);
        // Each step of evolution still missing takes CardEvolutionLvUp levels off the full table.
        // If the table had 80 levels, the maximum were 4 and a step were worth 5, a card at
        // evolution 1 would stop at 80 - 3 * 5 = 65.
        var limit = levels.Count - (CCardEvolution.CardEvolutionMax - card.Evolution) * CCardEvolution.CardEvolutionLvUp;
        // The level is set outright, so a lower one than the card has would bring it down, whereas
        // training below is only ever raised. Below the limit the experience lies two thirds of
        // the way to the next level: between 300 and 600 it is 500. At the limit there is no next
        // level to aim for, so it is that level's own figure.
        card.CardLv = Math.Min(level, limit);
        // below its limit it has been on a run or two since then
        card.CardExp = card.CardLv < limit ? (ExpOf(card.CardLv) + 2 * ExpOf(card.CardLv + 1)) / 3 : ExpOf(limit);
        // The level is reported once, however many levels were gained, but training is reported
        // for each step with the step just reached.
        visit.Report(Deed.CardLevelUp, subject: cardId);
        while (card.Training < training) visit.Report(Deed.CardTraining, subject: cardId, level: ++card.Training);

        int ExpOf(int reached) => levels.First(row => row.CardLv == reached).CardExp;
    }

    /// <summary>
    /// Makes a finished run's stone without playing the run, then books its episodes, deeds, rank
    /// experience and affinity. The stone is returned so that the caller can set flags on it.
    /// </summary>
    public static UChaostone Run(Visit visit, long cardId, int ending, int power)
    {
        var card = visit.Master<MCard>(visit.Rows<UCard>().Need(cardId).CardId);
        var supports = visit.Rows<UCard>().OrderByDescending(static other => other.CardLv);
        var stone = Chaostones.Add(visit, new SampleStones(visit.World.Basic, visit.World.Low).Of(card, ending, power, supports));
        // The central area is left out, and openness is asked anew for each run, so rank gained
        // from earlier runs can widen the choice. At least one area must be open, because the next
        // line divides by their number.
        var areas = visit.Masters<MResearchArea>().FindAll(area => area.ResearchAreaId != (int)CResearchArea.Central_Area && Ranks.IsOpen(visit, area));
        // Stone numbers spread the runs over the open areas: with 4 open, stone 10 falls to index
        // 2.
        var area = areas[(int)(stone.ChaostoneNo % areas.Count)].ResearchAreaId;
        Remember(visit, card, ending, stone.Support1CardId, area);
        visit.Report(Deed.Research, subject: card.CharaId, level: stone.ChaostoneRank);
        visit.Report(Deed.ResearchInArea, subject: area, level: stone.ChaostoneRank);
        Ranks.Gain(visit, CUserExp.ResearchSuccessUserExp);
        Affinity.Gain(visit, card.CharaId, CDearnessPt.ResearchSuccessDearnessPtMain);
        return stone;
    }

    /// <summary>
    /// Needs a run before it, because the hero of the best battle is looked up from the card of the
    /// best stone. The best power is overwritten without comparison, so the last battle entered
    /// decides it.
    /// </summary>
    public static void Win(Visit visit, MStandardBattle battle)
    {
        visit.Rows<UStandardBattle>().Put(new UStandardBattle { StandardBattleId = battle.StandardBattleId, IsWin = true });
        visit.Give(CAllItemGetRouteType.BattleFirstWin, battle.FirstWinReward!.Select(Reward.Of));
        var activity = visit.Rows<UActivityStatus>().Single;
        activity.BattleWinCount++;
        (activity.BestTotalCombatPower, activity.BestBattleCharaId) = (battle.Emotion, visit.Master<MCard>(activity.BestScoreChaostoneCardId).CharaId);
        // Integer division, so an Emotion of 1250 is reported as level 12.
        visit.Report(Deed.Battle, level: battle.Emotion / 100);
        visit.Report(Deed.StandardBattle, level: battle.BattleLv);
        visit.Report(Deed.BattleWin, level: battle.BattleLv);
    }

    /// <summary>
    /// Reads every main story paragraph up to and including the given chapter; int.MaxValue takes
    /// them all.
    /// </summary>
    public static void ReadDiary(Visit visit, int lastChapter)
    {
        foreach (var paragraph in visit.Masters<MStoryMainParagraph>())
            if (visit.Master<MStoryMainChapter>(paragraph.StoryMainChapterId).Chapter <= lastChapter)
            {
                // The paragraph's battles are stored as won before it is marked as read.
                visit.Rows<UStoryBattle>().Put(visit.Masters<MStoryBattle>().Where(battle => battle.StoryMainParagraphId == paragraph.StoryMainParagraphId)
                    .Select(static battle => new UStoryBattle { StoryBattleId = battle.StoryBattleId, IsWin = true }));
                Stories.Main.Read(visit, paragraph.StoryMainParagraphId, false);
            }
    }

    /// <summary>The strongest come first, and no hero stands twice in a deck.</summary>
    public static void FillDecks(Visit visit, int decks)
    {
        // DistinctBy keeps the first of each group, so sorting by score beforehand leaves every
        // group its best stone. The cards below are thinned in the same way by level.
        List<UChaostone> stones =
            [.. visit.Rows<UChaostone>().OrderByDescending(static stone => stone.Score).DistinctBy(stone => GroupOf(visit, CardOf(stone)))];
        long[] cards =
            [.. visit.Rows<UCard>().OrderByDescending(static card => card.CardLv).Select(static card => card.CardId).DistinctBy(id => GroupOf(visit, id))];
        // The decks slide along the sorted lists by one place: deck 1 takes places 0 to 3, deck 2
        // places 1 to 4. Stones may run short and leave -1 in a slot, but the cards must cover at
        // least decks + 3 groups or the index goes out of range.
        for (var i = 0; i < decks; i++)
        {
            long Stone(int slot) => stones.ElementAtOrDefault(i + slot)?.ChaostoneNo ?? -1;
            var battle = visit.Rows<UBattleDeck>().Need(i + 1);
            (battle.ChaostoneNo1, battle.ChaostoneNo2, battle.ChaostoneNo3, battle.ChaostoneNo4) = (Stone(0), Stone(1), Stone(2), Stone(3));
            var run = visit.Rows<UResearchDeck>().Need(i + 1);
            (run.MainCardId, run.SupportCardId1, run.SupportCardId2, run.SupportCardId3) = (cards[i], cards[i + 1], cards[i + 2], cards[i + 3]);
            // The run deck carries the last stone of the thinned list, the lowest scored of the
            // groups' best, so at least one stone is needed.
            run.ChaostoneNo = stones[^1].ChaostoneNo;
        }

        long CardOf(UChaostone stone) => visit.Master<MChaostone>(stone.ChaostoneId).CardId;
    }

    /// <summary>Every thing that is counted, beside the currencies, with a number of 1.</summary>
    public static IEnumerable<Reward> Goods(Visit visit) =>
    [
        .. visit.Masters<MItem>().Select(static row => Reward.Item(row.ItemId, 1)),
        .. visit.Masters<MDearnessItem>().Select(static row => new Reward(CCommonRewardType.DearnessItem, row.DearnessItemId, 1)),
        .. visit.Masters<MGashaTicket>().Select(static row => new Reward(CCommonRewardType.GashaTicket, row.GashaTicketId, 1)),
        .. visit.Masters<MGashaTicketPaid>().Select(static row => new Reward(CCommonRewardType.GashaTicketPaid, row.GashaTicketPaidId, 1)),
        .. visit.Masters<MExchangeSticker>().Select(static row => new Reward(CCommonRewardType.Sticker, row.ExchangeStickerId, 1)),
        .. visit.Masters<MGashaEvent>().Where(static row => row.NeedGashaPt).Select(static row => new Reward(CCommonRewardType.GashaPt, row.GashaId, 1)),
    ];

    static long GroupOf(Visit visit, long cardId) => visit.Master<MChara>(visit.Master<MCard>(cardId).CharaId).CharaGroupId;

    static void Remember(Visit visit, MCard card, int ending, long support, long area)
    {
        // Takes all of the card's ordinary episodes but only the ending that was reached.
        foreach (var episode in visit.Masters<MResearchEp>().Where(row => row.CardId == card.CardId && (!row.IsEdEp || row.Num == ending)))
        {
            // Skipping known episodes keeps the ending count and the ending deed to the first time
            // each ending is seen.
            if (visit.Rows<UResearchEp>().Has(episode.ResearchEpId)) continue;
            visit.Rows<UResearchEp>().Put(new UResearchEp { ResearchEpId = episode.ResearchEpId });
            if (!episode.IsEdEp) continue;
            visit.Rows<UActivityStatus>().Single.EdEpCount++;
            visit.Report(Deed.Ending, subject: card.CharaId);
        }
        var group = GroupOf(visit, card.CardId);
        // Only the first episode of the support, the hero's group and the area is marked.
        // FindOrAdd leaves one row however often they return, and First throws if the tables hold
        // none.
        visit.Rows<USupportEp>().FindOrAdd(new() { SupportEpId = visit.Masters<MSupportEp>().First(row => row.CardId == support).SupportEpId });
        visit.Rows<UCharaEp>().FindOrAdd(new() { CharaEpId = visit.Masters<MCharaEp>().First(row => row.CharaGroupId == group).CharaEpId });
        visit.Rows<UResearchAreaEp>()
            .FindOrAdd(new() { ResearchAreaEpId = visit.Masters<MResearchAreaEp>().First(row => row.ResearchAreaId == area).ResearchAreaEpId });
    }
}
