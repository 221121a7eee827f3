/*
 * Closes the run and reports what it has yielded. Request first notes the levels of the cards, the
 * user, the character and the class, then sends the call, drops the run's rows and models, and
 * stores the answer. Only after that does it read the levels again, so each pair in the Result
 * holds the values before and after. Whatever is needed from the run itself must be taken before
 * RunRows.Drop.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

using Models = DomainModelManager;

/// <summary>Ends the run: its stone, its drops, and what has risen.</summary>
public static class APIResearchResult
{
    public static async Task<Result> Request(CancellationToken token)
    {
        var (run, status) = (RunRows.Run, Models.GetUserStatusModel());
        var (hero, rentalUserId) = (run.MainCardModel.CharaModel, run.RentalUserId);
        // The main card is at index 0 and the supports follow. With an own fourth support the
        // array has 5 entries; a borrowed one is left out, which leaves 4.
        CardModel[] cards = [run.MainCardModel,
            .. run.GetResearchSupportCardModelCollection().Take(rentalUserId == -1 ? 4 : 3).Select(static card => card.CardModel)];
        // levels[i] belongs to cards[i], and Level below relies on that shared order.
        var levels = Array.ConvertAll(cards, static card => card.GetCurrentLevelInfo());
        // The old rank is copied because the same status object is asked again after the store.
        var (rankBefore, rank) = (status.UserRank, status.GetCurrentUserRankInfo());
        var (heroLevel, classLevel) = (hero.GetCurrentDearnessLevelInfo(), hero.ClassModel.GetCurrentDearnessLevelInfo());

        var answer = await ResearchApi.Result.Send(token);
        // Reported only if the answer has a user row. The new rank is taken from that row, since
        // the models are not refreshed yet.
        if (answer.UUser is [var user, ..]) AdjustManager.SendAgentRankUp(rankBefore, user.UserRank);
        await RunRows.Drop(token);
        await ApiCall.Store(answer, token);

        // The new stone must be the first row of the answer. Its model is looked up after the
        // store, which is what brings the stone's row in; an empty list throws.
        var stone = Models.GetChaostoneModel(answer.UChaostone![0].ChaostoneNo)!;
        var (drops, eventDrops) = (Sort(answer.RewardList), Sort(answer.EventSpecialEffectRewardList));
        return new()
        {
            CreatedChaostoneModel = stone,
            EdEpType = stone.AttributeType == stone.CardModel.AttributeType1 ? CResearchEdEpType.EdEp1
                : stone.AttributeType == stone.CardModel.AttributeType2 ? CResearchEdEpType.EdEp2 : CResearchEdEpType.NonEdEp,
            IncreaseAttributeValue = answer.BonusValue, ItemRewardInfoList = drops.Items, EventSpecialEffectItemRewardInfoList = eventDrops.Items,
            OpenParagraphModels = (answer.UStoryMainParagraph ?? []).Select(static row => Models.GetStoryMainParagraphModel(row.StoryMainParagraphId)!)
                .ToCollection(),
            OpenAreaModels = Models.GetAllAreaModelCollection().Where(area => area.OpenRank > rankBefore && area.OpenRank <= status.UserRank).ToCollection(),
            CardLvResultMain = Level(0), CardLvResultSupport1 = Level(1), CardLvResultSupport2 = Level(2), CardLvResultSupport3 = Level(3),
            CardLvResultSupport4 = cards.Length > 4 ? Level(4) : (null, null),
            UserRankResult = (rank, status.GetCurrentUserRankInfo()), CharaDearnessLvResult = (heroLevel, hero.GetCurrentDearnessLevelInfo()),
            ClassDearnessLvResult = (classLevel, hero.ClassModel.GetCurrentDearnessLevelInfo()),
            IsNeedFollowDialog = answer.NeedFollowDialog, RentalUserId = rentalUserId,
            BossTicketNum = drops.Tickets, BossTicketNumEventSpecialEffect = eventDrops.Tickets,
        };

        (CardModel.LvInfo, CardModel.LvInfo) Level(int place) => (levels[place], cards[place].GetCurrentLevelInfo());
    }

    /// <summary>
    /// Parts boss tickets, which are added up to a number, from the other rewards, which are
    /// converted into item infos. A null list is treated as empty and gives 0 tickets.
    /// </summary>
    static (List<ICommonItemRewardInfo> Items, int Tickets) Sort(CommonRewardList? rewards)
    {
        // The key is true for an item whose model has the BossTicket effect and false for the
        // rest, an item without a model included. A key without entries gives an empty sequence,
        // so neither side needs a check; two ticket entries of 2 and 3 give 5.
        var entries = (rewards?.ItemEventInfo ?? []).ToLookup(static entry =>
            entry.CommonRewardType == (int)CCommonRewardType.Item && Models.GetItemModel(entry.OptionId)?.EffectType == CItemEffectType.BossTicket);
        return (ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(entries[false]), entries[true].Sum(static entry => entry.Num));
    }

    public sealed class Result
    {
        public required ChaostoneModel CreatedChaostoneModel { get; init; }
        /// <summary>
        /// EdEp1 if the stone's attribute is the first of its card, EdEp2 if it is the second,
        /// otherwise NonEdEp. The first is tested first and wins if both are the same.
        /// </summary>
        public CResearchEdEpType EdEpType { get; init; }
        public int IncreaseAttributeValue { get; init; }
        public required List<ICommonItemRewardInfo> ItemRewardInfoList { get; init; }
        public required List<ICommonItemRewardInfo> EventSpecialEffectItemRewardInfoList { get; init; }
        public required StoryMainParagraphModelCollection OpenParagraphModels { get; init; }
        /// <summary>
        /// Areas whose OpenRank is above the old rank and not above the new one: a rise from 10 to
        /// 12 opens those of 11 and 12, but not of 10. Without a rise it is empty.
        /// </summary>
        public required AreaModelCollection OpenAreaModels { get; init; }
        public (CardModel.LvInfo Before, CardModel.LvInfo After) CardLvResultMain { get; init; }
        public (CardModel.LvInfo Before, CardModel.LvInfo After) CardLvResultSupport1 { get; init; }
        public (CardModel.LvInfo Before, CardModel.LvInfo After) CardLvResultSupport2 { get; init; }
        public (CardModel.LvInfo Before, CardModel.LvInfo After) CardLvResultSupport3 { get; init; }

        /// <summary>Both are none for a borrowed card.</summary>
        public (CardModel.LvInfo? Before, CardModel.LvInfo? After) CardLvResultSupport4 { get; init; }
        public (UserStatusModel.UserRankInfo Before, UserStatusModel.UserRankInfo After) UserRankResult { get; init; }
        public (CharaModel.DearnessLvInfo Before, CharaModel.DearnessLvInfo After) CharaDearnessLvResult { get; init; }
        public (ClassModel.DearnessLvInfo Before, ClassModel.DearnessLvInfo After) ClassDearnessLvResult { get; init; }
        public bool IsNeedFollowDialog { get; init; }
        public long RentalUserId { get; init; }
        public int BossTicketNum { get; init; }
        public int BossTicketNumEventSpecialEffect { get; init; }
    }
}
