/*
 * Settle turns a run at the state Result into a stone, rewards, experience and affinity, and then
 * deletes it. The stone is made first, because the event's earnings, its bonus and the reported
 * deeds depend on it. Run.Drop comes after everything that reads the run's tables; a repeated
 * request then finds no run and is refused by Run's constructor.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Runs;

/// <summary>The end of a run: all that it gives is given with the request that removes it, and so only once.</summary>
static class Homecoming
{
    public static ResultResponse Settle(Visit visit)
    {
        var run = new Run(visit).At(CResearchState.Result);
        var (area, lender) = (run.Row.ResearchAreaId, run.Row.RentalUserId);
        // Taken before anything is given, so that the answer can tell the paragraphs added by this
        // request from the older ones.
        var known = visit.Rows<UStoryMainParagraph>().Select(static row => row.StoryMainParagraphId).ToHashSet();
        var stone = Chaostones.Add(visit, NewStone.Of(run));

        var rewards = visit.Give(CAllItemGetRouteType.ResearchDrop, [.. Finds.Open(run), .. EventShare.Earnings(visit, stone)]);
        if (lender != Run.None) rewards = rewards.And(visit.Give(CAllItemGetRouteType.ResearchRentalFriend, ThanksOf(visit, lender)));
        var bonus = visit.Give(CAllItemGetRouteType.ResearchDrop, EventShare.Bonus(run, stone));
        Teach(visit, run.Card, CCardExp.ResearchSuccessMainCardExp);
        // Teach looks the card up among the player's own, and a rented one belongs to the lender.
        foreach (var supporter in run.Supporters.Where(static each => !each.IsRental)) Teach(visit, supporter.Card, CCardExp.ResearchSuccessSupportCardExp);
        Ranks.Gain(visit, Campaigns.Raise(visit, CCampaignCategory.UserExpUp, CUserExp.ResearchSuccessUserExp, area));
        Affinity.Gain(visit, run.Card.CharaId, Campaigns.Raise(visit, CCampaignCategory.ResearchDearnessPtUp, CDearnessPt.ResearchSuccessDearnessPtMain, area),
            Campaigns.Raise(visit, CCampaignCategory.ResearchDearnessPtUp, CDearnessPtClass.DearnessPtClass, area));
        visit.Report(Deed.Research, subject: run.Card.CharaId, level: stone.ChaostoneRank);
        visit.Report(Deed.ResearchInArea, subject: area, level: stone.ChaostoneRank);
        // The answer below still reads the colours through the Row that run holds, but the run's
        // tables are empty from here on.
        Run.Drop(visit);
        return new()
        {
            BonusValue = NewStone.BonusOf(run, (CAttributeType)stone.Attribute), RewardList = rewards, EventSpecialEffectRewardList = bonus,
            NeedFollowDialog = lender != Run.None && !Follows.Has(visit, lender) && Follows.Count(visit) < Follows.Most,
            UChaostone = [stone], UChaostoneRanking = [.. visit.Rows<UChaostoneRanking>()],
            // Each one that is sent is announced.
            UStoryMainParagraph = [.. visit.Rows<UStoryMainParagraph>().Where(row => !known.Contains(row.StoryMainParagraphId))],
        };
    }

    static Reward ThanksOf(Visit visit, long lender) => new(CCommonRewardType.Sticker,
        visit.Masters<MExchangeSticker>().First(static row => row.ExchangeStickerCategory == (int)CExchangeStickerCategory.Friend).ExchangeStickerId,
        Follows.Has(visit, lender) ? CSticker.FriendStickerFollowed : CSticker.FriendStickerUnFollowed);

    /// <summary>Experience ends where the card's last level begins.</summary>
    static void Teach(Visit visit, MCard master, int exp)
    {
        var card = visit.Rows<UCard>().Need(master.CardId);
        var cap = CardGrowth.LevelCap((CCardRarity)master.CardRarity, card.Evolution);
        var levels = visit.Masters<MCardLv>().FindAll(level => level.CardRarity == master.CardRarity && level.CardLv <= cap);
        // The inner Min stops at the experience where the highest allowed level begins: 950 + 100
        // becomes 1000 if that level begins at 1000. The outer Max keeps a card that is already
        // beyond it from losing experience.
        card.CardExp = Math.Max(card.CardExp, Math.Min(card.CardExp + exp, levels.Max(static level => level.CardExp)));
        // The highest level whose threshold is reached, and never less than before. One level has
        // to begin at or below the card's experience, since Max throws on an empty sequence.
        card.CardLv = Math.Max(card.CardLv, levels.Where(level => level.CardExp <= card.CardExp).Max(static level => level.CardLv));
    }
}
