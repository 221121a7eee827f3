/*
 * Finds, by reflection, the lists of player rows in an answer and pairs each with the code that
 * stores it and the code that refreshes the models built on it. In reads the public properties of
 * a record, keeps those whose type is in Tables and returns one Arrival for each. Nothing is
 * stored by that: ApiCall.Store first runs every Store, then starts the refreshes, then relates
 * the models. ChangesIn and RewardsIn search the same properties for the general update and the
 * rewards.
 */
using static Pelso.SystemManager.DomainModelManager;
using static Pelso.SystemManager.ServerDataManager;

namespace Pelso.SystemManager.HttpRequest;

/// <summary>Where each list of the player's rows goes when an answer carries it. A call stores any other list itself, as those of a run.</summary>
static class AnswerRows
{
    /// <summary>
    /// Both delegates already hold their rows. Store has to run before Refresh, and the caller
    /// keeps that order.
    /// </summary>
    public readonly record struct Arrival(Action Store, Func<CancellationToken, Task> Refresh);

    /// <summary>
    /// The key is the list type, such as List&lt;UCard&gt;, and a type entered twice would throw
    /// when the dictionary is built. Update, Merge or Set is chosen row type by row type. Several
    /// types may share a refresh: an answer with both UUser and UStatus starts
    /// UpdateUserStatusModel once for each list.
    /// </summary>
    static readonly Dictionary<Type, Func<object, Arrival>> Tables = new(
    [
        Table<UUser>(UpdateUUser, UpdateUserStatusModel),
        Table<UStatus>(UpdateUStatus, UpdateUserStatusModel),
        Table<UActivityStatus>(UpdateUActivityStatus, UpdateActivityStatusModel),
        Table<UHome>(UpdateUHome, UpdateHomeSettingModel),
        Table<UDearnessDeck>(UpdateUDearnessDeck, UpdateDearnessDeckModel),
        Table<UBattleDeck>(MergeUBattleDeck, UpdateBattleDeckModels),
        Table<UCard>(MergeUCard, UpdateCardModel),
        Table<UChaostone>(MergeUChaostone, UpdateChaostoneModels),
        Table<UChaostoneRanking>(SetUChaostoneRanking, UpdateChaostoneRankingModels),
        Table<UCharaEp>(MergeUCharaEp, UpdateCharaEpModels),
        Table<UClassStory>(MergeUClassStory, UpdateStoryClassModels),
        Table<UDearnessChara>(MergeUDearnessChara, UpdateCharaModels),
        Table<UDearnessItem>(MergeUDearnessItem, UpdateDearnessItemModels),
        Table<UDearnessLvChara>(MergeUDearnessLvChara, UpdateCharaModels),
        Table<UDearnessLvCharaReward>(MergeUDearnessLvCharaReward, UpdateDearnessRewardCharaModels),
        Table<UDearnessLvClass>(MergeUDearnessLvClass, UpdateClassModels),
        Table<UDearnessLvClassReward>(MergeUDearnessLvClassReward, UpdateDearnessRewardClassModels),
        Table<UDearnessStory>(MergeUDearnessStory, UpdateStoryDearnessModels),
        Table<UEvent>(MergeUEvent, UpdateClassEventModel),
        Table<UEventBattle>(MergeUEventBattle, UpdateEventBattleModel),
        Table<UEventPtLoopRewardContent>(MergeUEventPtLoopRewardContent, UpdateEventPtRewardLoopModel),
        Table<UEventPtRewardContent>(MergeUEventPtRewardContent, UpdateEventPtRewardModel),
        Table<UEventSpecialEffectChaostone>(MergeUEventSpecialEffectChaostone, NoModels),
        Table<UEventStoryParagraph>(MergeUEventStoryParagraph, UpdateStoryEventParagraphModels),
        Table<UExchangeReward>(MergeUExchangeReward, UpdateExchangeRewardModels),
        Table<UGashaDiamondPaidDailyLimited>(MergeUGashaDiamondPaidDailyLimited, UpdateGashaModels),
        Table<UGashaFree>(MergeUGashaFree, UpdateGashaModels),
        Table<UHonor>(MergeUHonor, UpdateHonorModel),
        Table<UIndividualMessage>(MergeUIndividualMessage, UpdateIndividualMessageModel),
        Table<UItem>(MergeUItem, UpdateItemModels),
        Table<ULimeMessage>(MergeULimeMessage, UpdateLimeMessageModels),
        Table<ULimeQuestion>(MergeULimeQuestion, UpdateLimeQuestionModels),
        Table<UMonthlyPass>(UpdateUMonthlyPass, NoModels),
        Table<UProductDelivery>(MergeUProductDelivery, NoModels),
        Table<UResearchAreaEp>(MergeUResearchAreaEp, UpdateAreaEpModels),
        Table<UResearchDeck>(MergeUResearchDeck, UpdateResearchDeckModels),
        Table<UResearchEp>(MergeUResearchEp, UpdateResearchEpModels),
        Table<UStandardBattle>(MergeUStandardBattle, UpdateStandardBattleModels),
        Table<UStoryBattle>(MergeUStoryBattle, UpdateStoryMainBattleModels),
        Table<UStoryMainParagraph>(MergeUStoryMainParagraph, UpdateStoryMainParagraphModels),
        Table<USupportEp>(MergeUSupportEp, UpdateSupportEpModels),
    ]);

    /// <summary>
    /// A list whose type is not in Tables is passed over without an error, so a new row type is
    /// stored only once it has an entry there. The record may be of any type with public
    /// properties, even an anonymous one, as APIChaostoneRental uses to store a single list.
    /// </summary>
    public static List<Arrival> In(object record) => [.. Members(record).Where(static rows => Tables.ContainsKey(rows.GetType())).Select(ArrivalOf)];
    /// <summary>
    /// Gives null when the record has no such property or its value is null; Apply then leaves out
    /// the general update.
    /// </summary>
    public static UpdateInfo? ChangesIn(object record) => Members(record).OfType<UpdateInfo>().FirstOrDefault();
    public static CommonRewardList? RewardsIn(object record) => Members(record).OfType<CommonRewardList>().FirstOrDefault();

    /// <summary>The shop's offers and the stones read these rows when their own models are made.</summary>
    static Task NoModels<TRow>(List<TRow> rows, CancellationToken cancellationToken) => Task.CompletedTask;

    /// <summary>
    /// Looks up the exact runtime type, so a class derived from List&lt;TRow&gt; would not be
    /// found.
    /// </summary>
    static Arrival ArrivalOf(object rows) => Tables[rows.GetType()](rows);
    static IEnumerable<object> Members(object record) => record.GetType().GetProperties().Select(member => member.GetValue(record)).OfType<object>();

    /// <summary>
    /// Wraps typed methods in delegates that take object, so that one dictionary can hold them all.
    /// The casts hold because the key is the very list type that they cast to.
    /// </summary>
    static KeyValuePair<Type, Func<object, Arrival>> Table<TRow>(Action<List<TRow>> store, Func<List<TRow>, CancellationToken, Task> refresh) =>
        new(typeof(List<TRow>), rows => new(() => store((List<TRow>)rows), token => refresh((List<TRow>)rows, token)));
}
