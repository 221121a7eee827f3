/*
 * Builds, once per process, the registry that says which row types can be stored and how each
 * one's key is read. One, Many and Own make a RowKind for a single row, for rows with a listed key
 * and for rows that bring their own key. PlayerRows finds a kind by type when code asks for a
 * table, and PlayerStore by name when it loads rows from the file. Each kind also makes the tables
 * that hold its rows.
 */
using System.Reflection;

namespace Pelso.Server.Players;

/// <summary>Every type that can be stored, with its key: the wire's rows as listed here, and each <see cref="IStoredRow"/>.</summary>
public static class RowKinds
{
    /// <summary>
    /// List each type once, as a duplicate makes the dictionary below throw and then no lookup
    /// works. A key must be unique within one player's table and must not change while the row
    /// lives. It is also written beside the stored bytes and compared when they are loaded, so
    /// another choice of key makes existing rows count as damaged. Keys of several numbers are
    /// tuples, and a flag becomes 1 or 0: event 12 with the special effect is written as "12 1",
    /// without it as "12", since zeros at the end are left out.
    /// </summary>
    static readonly RowKind[] Wire =
    [
        One<UActivityStatus>(),
        One<UDearnessDeck>(),
        One<UHome>(),
        One<ULogin>(),
        One<UMonthlyPass>(),
        One<UResearch>(),
        One<UStatus>(),
        One<UTmpTutorialGashaResult>(),
        One<UUser>(),
        Many<UAlbum>(static row => row.AlbumId),
        Many<UAllItemGetLog>(static row => row.LogNo),
        Many<UBattleDeck>(static row => row.DeckNo),
        Many<UBeginnerLoginBonus>(static row => row.BeginnerLoginBonusId),
        Many<UBeginnerMission>(static row => row.BeginnerMissionId),
        Many<UBgGroup>(static row => row.BgGroupId),
        Many<UBGM>(static row => row.BGMId),
        Many<UCard>(static row => row.CardId),
        Many<UChaostone>(static row => row.ChaostoneNo),
        Many<UChaostoneRanking>(static row => (row.CardId, row.Ranking)),
        Many<UCharaEp>(static row => row.CharaEpId),
        Many<UClassStory>(static row => row.ClassStoryId),
        Many<UCostumeLive2D>(static row => row.CostumeLive2DId),
        Many<UCostumeSD>(static row => row.CostumeSDId),
        Many<UDailyMission>(static row => row.DailyMissionId),
        Many<UDearnessChara>(static row => row.CharaId),
        Many<UDearnessItem>(static row => row.DearnessItemId),
        Many<UDearnessLvChara>(static row => row.CharaGroupId),
        Many<UDearnessLvCharaReward>(static row => (row.CharaGroupId, row.DearnessLvCharaId)),
        Many<UDearnessLvClass>(static row => row.ClassId),
        Many<UDearnessLvClassReward>(static row => (row.ClassId, row.DearnessLvClassId)),
        Many<UDearnessStory>(static row => row.DearnessStoryId),
        Many<UEvent>(static row => row.EventId),
        Many<UEventBattle>(static row => row.EventBattleId),
        Many<UEventMission>(static row => row.EventMissionId),
        Many<UEventPtLoopRewardContent>(static row => row.EventId),
        Many<UEventPtRewardContent>(static row => row.EventPtRewardContentId),
        Many<UEventSpecialEffectChaostone>(static row => (row.ChaostoneNo, row.EventSpecialEffectCardId)),
        Many<UEventStoryParagraph>(static row => row.EventStoryParagraphId),
        Many<UExchangeReward>(static row => row.ExchangeRewardId),
        Many<UExchangeSticker>(static row => row.ExchangeStickerId),
        Many<UGasha>(static row => row.GashaId),
        Many<UGashaDiamondPaidDailyLimited>(static row => row.GashaId),
        Many<UGashaFree>(static row => row.GashaFreeId),
        Many<UGashaLog>(static row => row.LogNo),
        Many<UGashaTicket>(static row => row.GashaTicketId),
        Many<UGashaTicketPaid>(static row => row.GashaTicketPaidId),
        Many<UHonor>(static row => row.HonorId),
        Many<UIndividualMessage>(static row => row.IndividualMessageId),
        Many<UItem>(static row => row.ItemId),
        Many<ULimeMessage>(static row => row.LimeMessageId),
        Many<ULimeQuestion>(static row => row.LimeQuestionId),
        Many<ULimitedLoginBonus>(static row => row.LimitedLoginBonusId),
        Many<UNormalLoginBonus>(static row => row.NormalLoginBonusId),
        Many<UPlayerBirthdayLoginBonus>(static row => row.PlayerBirthdayLoginBonusId),
        Many<UPresentBoxContent>(static row => row.PresentBoxContentNo),
        Many<UProductDelivery>(static row => row.ProductDeliveryId),
        Many<UProductGetLog>(static row => row.LogNo),
        Many<UResearchActivatedSupportEffect>(static row => (row.SupportCardId, row.SupportEffectId)),
        Many<UResearchAreaEp>(static row => row.ResearchAreaEpId),
        Many<UResearchChaoskill>(static row => row.ChaoskillId),
        Many<UResearchDeck>(static row => row.DeckNo),
        Many<UResearchEp>(static row => row.ResearchEpId),
        Many<UResearchEventItemBox>(static row => (row.EventId, row.IsSpecialEffect ? 1 : 0)),
        Many<UResearchLog>(static row => (row.RequestId, row.LogNo)),
        Many<UResearchResearchPlace>(static row => row.ResearchPlaceId),
        Many<UResearchResearchRequest>(static row => (row.ResearchRequestCategory, row.ResearchRequestId)),
        Many<USpecialChoice>(static row => (row.SpecialChoiceId, row.ChoiceNo)),
        Many<UStandardBattle>(static row => row.StandardBattleId),
        Many<UStandardMission>(static row => row.StandardMissionId),
        Many<UStoryBattle>(static row => row.StoryBattleId),
        Many<UStoryMainParagraph>(static row => row.StoryMainParagraphId),
        Many<USupportEp>(static row => row.SupportEpId),
        Many<UTmpCard>(static row => row.No),
        Many<UVoice>(static row => row.VoiceId),
        Many<UWeeklyMission>(static row => row.WeeklyMissionId),
    ];

    /// <summary>
    /// Static fields are set in the order of the text, so this must stay below Wire and above
    /// ByName. The types are known only at run time, hence Own is called by reflection; renaming is
    /// covered by nameof, but it must stay static and not public. IsClass leaves out the interface
    /// itself. A type that is both listed above and an IStoredRow would be a duplicate and throw.
    /// </summary>
    static readonly Dictionary<Type, RowKind> ByType = Wire.Concat(
        from type in typeof(RowKinds).Assembly.GetTypes()
        where type.IsClass && type.IsAssignableTo(typeof(IStoredRow))
        select (RowKind)typeof(RowKinds).GetMethod(nameof(Own), BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(type).Invoke(null, null)!)
        .ToDictionary(static kind => kind.Type);

    /// <summary>
    /// The name without its namespace is what the file holds in its "table" column. Two types of
    /// the same name throw here, and after renaming a class its stored rows are no longer found,
    /// which PlayerStore reports as damage.
    /// </summary>
    static readonly Dictionary<string, RowKind> ByName = ByType.Values.ToDictionary(static kind => kind.Type.Name);

    /// <summary>
    /// Null for a type that is not stored: PlayerRows turns that into an exception, while RowLists
    /// passes over the member.
    /// </summary>
    public static RowKind? Find(Type type) => ByType.GetValueOrDefault(type);
    /// <summary>
    /// The name must match exactly, upper and lower case included.
    /// </summary>
    public static RowKind? Find(string name) => ByName.GetValueOrDefault(name);

    /// <summary>
    /// Every row gets the key 0, so a second one replaces the first whatever ids it carries.
    /// IsSingle further makes the kind write no number as the key.
    /// </summary>
    static RowKind One<TRow>() where TRow : class => Many<TRow>(static _ => 0) with { IsSingle = true };
    /// <summary>
    /// The key comes from the row's own Key method. IsSingle stays false, so a table of one row has
    /// its key written as "0".
    /// </summary>
    static RowKind Own<TRow>() where TRow : class, IStoredRow => Many<TRow>(static row => row.Key());

    /// <summary>
    /// The table is given the kind that is passed in, not the one made here: One copies the record
    /// to set IsSingle, and its tables must see that copy. The cast lets kinds of different row
    /// types share one untyped delegate.
    /// </summary>
    static RowKind Many<TRow>(Func<TRow, RowKey> key) where TRow : class =>
        new(typeof(TRow), row => key((TRow)row), kind => new RowTable<TRow>(kind, key));
}
