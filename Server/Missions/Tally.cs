/*
 * Works out one mission's progress as a plain number, which MissionBook.Update then caps at the
 * target. The book picks the entry method for its kind, and that method switches on the mission's
 * type. Deeds are filtered by level and subject and summed over the given stretch, while cards,
 * ranks, dearness and read stories are taken from the player's present rows, whatever the stretch.
 * A type without a case throws instead of counting as 0, so a new type in the master data needs a
 * case here.
 */
using Beginner = Pelso.Definitions.CBeginnerMissionType;
using Event = Pelso.Definitions.CEventMissionType;
using Standard = Pelso.Definitions.CStandardMissionType;

namespace Pelso.Server.Missions;

/// <summary>How far a player has come with a mission: by the deeds of a stretch of time, or by how things stand.</summary>
sealed class Tally(Visit visit, Mission mission, Func<DeedCount, long> stretch)
{
    /// <summary>
    /// Scales a battle's Level before it is compared with the mission's number. For a number of
    /// 25000, Level 250 gives 25000 and counts, while 249 gives 24900 and does not.
    /// </summary>
    const int PowerUnit = 100;

    /// <summary>The daily types are the first of the weekly ones.</summary>
    public long OfRoutine() => (CWeeklyMissionType)mission.Type switch
    {
        CWeeklyMissionType.Research => Times(Deed.Research),
        CWeeklyMissionType.StandardBattle => Times(Deed.StandardBattle),
        CWeeklyMissionType.DearnessTouch => Times(Deed.Touch),
        CWeeklyMissionType.ChaostoneSell => Times(Deed.ChaostoneSell),
        var type => throw Unlisted.Value(type, nameof(mission)),
    };

    /// <summary>
    /// CardLv returns the highest level of the player's cards, not how many there are: cards at 12
    /// and 30 give 30. DefaultIfEmpty turns an empty collection into 0, where Max alone would
    /// throw.
    /// </summary>
    public long OfBeginner() => (Beginner)mission.Type switch
    {
        Beginner.Research => Times(Deed.Research),
        Beginner.BattleWin => Times(Deed.BattleWin),
        Beginner.DearnessTouch => Times(Deed.Touch),
        Beginner.DearnessItem => Times(Deed.Gift),
        Beginner.CardLv => visit.Rows<UCard>().Select(static card => card.CardLv).DefaultIfEmpty().Max(),
        Beginner.UserFollowee => Follows.Count(visit),
        Beginner.MainStoryParagraph => HasReadMainStory(),
        Beginner.UserRank => visit.Player.User.UserRank,
        Beginner.PlayerBirthday => Times(Deed.Birthday),
        var type => throw Unlisted.Value(type, nameof(mission)),
    };

    /// <summary>
    /// The filter must fit what the deed keeps as its subject. Research is recorded by character,
    /// so IsTheHero looks up the group, while ResearchInArea is compared with the option directly.
    /// Types that share a case are told apart by the mission's number, which Times holds against
    /// the deed's level. Math.Max(1, Number) keeps a number of 0 from counting cards that were
    /// never evolved or trained: 0 asks for step 1, 3 asks for step 3.
    /// </summary>
    public long OfStandard() => (Standard)mission.Type switch
    {
        Standard.UserRank => visit.Player.User.UserRank,
        Standard.Research or Standard.ResearchFirst or Standard.ChaostoneRankFirst => Times(Deed.Research),
        Standard.ResearchMainChara or Standard.ChaostoneRankChara => Times(Deed.Research, IsTheHero),
        Standard.ResearchArea or Standard.ChaostoneRankAreaFirst => Times(Deed.ResearchInArea, IsTheOne),
        Standard.EdEpOpen => Times(Deed.Ending),
        Standard.EdEpOpenChara => Times(Deed.Ending, IsTheHero),
        Standard.Battle => Times(Deed.Battle),
        Standard.BattleWin or Standard.BattleWinDifficultyFirst => Times(Deed.BattleWin),
        Standard.DearnessTouch => Times(Deed.Touch),
        Standard.DearnessTouchChara => Times(Deed.Touch, IsTheOne),
        Standard.DearnessItem => Times(Deed.Gift),
        Standard.DearnessItemChara => Times(Deed.Gift, IsTheOne),
        Standard.CharaDearnessLvChara => visit.Rows<UDearnessLvChara>().Find(mission.Option)?.DearnessLv ?? 0,
        Standard.ClassDearnessLvClass => visit.Rows<UDearnessLvClass>().Find(mission.Option)?.DearnessLv ?? 0,
        Standard.CardGetLv => Cards(card => card.CardLv >= mission.Number),
        Standard.CardEvolution or Standard.CardEvolutionFirst => Cards(card => card.Evolution >= Math.Max(1, mission.Number)),
        Standard.CardEvolutionMovingFirst => Cards(card => card.Evolution > 0 && visit.Master<MCard>(card.CardId).CardRarity == (int)CCardRarity.SSR),
        Standard.CardEvolutionFourthCard => Cards(card => IsTheOne(card.CardId) && card.Evolution >= CCardEvolution.CardEvolutionMax),
        Standard.CardTraining or Standard.CardTrainingFirst => Cards(card => card.Training >= Math.Max(1, mission.Number)),
        Standard.CardGet => visit.Rows<UCard>().Count,
        Standard.CardGetChara => Cards(card => IsTheHero(visit.Master<MCard>(card.CardId).CharaId)),
        Standard.CardGetClass => Cards(card => IsOfTheTeam(visit.Master<MCard>(card.CardId).CharaId)),
        Standard.MainStoryPart or Standard.MainStoryChapter or Standard.MainStoryParagraph => HasReadMainStory(),
        Standard.Exchange => Times(Deed.Exchange),
        Standard.Coin => Times(Deed.Coin),
        Standard.ChaostoneSell => Times(Deed.ChaostoneSell),
        Standard.TransferCode => Times(Deed.Linkage),
        Standard.HonorChange => Times(Deed.HonorChange),
        Standard.HomeChangeChara => Times(Deed.HomeHeroChange),
        Standard.HomeChangeBg => Times(Deed.HomeRoomChange),
        Standard.HomeChangeBGM => Times(Deed.HomeMusicChange),
        Standard.DearnessDeckChange => Times(Deed.DearnessDeckChange),
        Standard.VIPRoomChange => Times(Deed.VipRoomChange),
        Standard.ProfileChange => Times(Deed.ProfileChange),
        Standard.UserFollowee => Follows.Count(visit),
        Standard.BootX => Times(Deed.OpenX),
        var type => throw Unlisted.Value(type, nameof(mission)),
    };

    /// <summary>
    /// Missions that count other missions do not get here, as Update handles them before it calls
    /// Measure. BattleTotalCombatPower sums by itself because Times would compare the unscaled
    /// Level. ChaostoneRankClass has to find the team through the character, whereas BattleWinClass
    /// has the team as its subject already. Cards and stories count even if they were gained before
    /// the turn.
    /// </summary>
    public long OfEvent() => (Event)mission.Type switch
    {
        Event.Research or Event.ChaostoneRank => Times(Deed.Research),
        Event.ResearchMainChara or Event.ChaostoneRankChara => Times(Deed.Research, IsTheHero),
        Event.ResearchArea or Event.ChaostoneRankAreaFirst => Times(Deed.ResearchInArea, IsTheOne),
        Event.ChaostoneRankClass => Times(Deed.Research, IsOfTheTeam),
        Event.Battle => Times(Deed.Battle),
        Event.BattleWin => Times(Deed.BattleWin),
        Event.BattleTotalCombatPower => visit.Counts(Deed.Battle).Where(count => count.Level * PowerUnit >= mission.Number).Sum(stretch),
        Event.BattleWinChara => Times(Deed.BattleWinWithHero, IsTheHero),
        Event.BattleWinClass => Times(Deed.BattleWinWithTeam, IsTheOne),
        Event.BattleWinBattleLinkSkill => Times(Deed.BattleWinWithLink, IsTheOne),
        Event.DearnessTouch => Times(Deed.Touch),
        Event.DearnessItem => Times(Deed.Gift),
        Event.CardGetLvCard => Cards(card => IsTheOne(card.CardId) && card.CardLv >= mission.Number),
        Event.EventStory => OnceIfRead(visit.Rows<UEventStoryParagraph>().Find(mission.Option)?.ReadState),
        Event.MainStoryChapter => HasReadMainStory(),
        var type => throw Unlisted.Value(type, nameof(mission)),
    };

    /// <summary>Deeds below the mission's rank or level do not count.</summary>
    long Times(Deed deed, Func<long, bool>? isMeant = null) =>
        visit.Counts(deed).Where(count => count.Level >= mission.Number && (isMeant == null || isMeant(count.Subject))).Sum(stretch);

    /// <summary>
    /// Counts the cards as they stand now, so the stretch has no say.
    /// </summary>
    long Cards(Func<UCard, bool> counts) => visit.Rows<UCard>().Count(counts);
    /// <summary>
    /// The option is the paragraph's id; without a row for it the state is null and the result 0.
    /// </summary>
    long HasReadMainStory() => OnceIfRead(visit.Rows<UStoryMainParagraph>().Find(mission.Option)?.ReadState);
    /// <summary>
    /// Gives at most 1, so it suits a target of 1.
    /// </summary>
    static long OnceIfRead(int? readState) => readState == (int)CReadState.Read ? 1 : 0;

    /// <summary>
    /// For subjects that are of the same kind as the option, such as an area or a card.
    /// </summary>
    bool IsTheOne(long subject) => subject == mission.Option;
    /// <summary>
    /// The option is a group, not a character: deeds with different characters of one group add up.
    /// </summary>
    bool IsTheHero(long charaId) => visit.Master<MChara>(charaId).CharaGroupId == mission.Option;
    /// <summary>
    /// Takes a character's id and compares its class, so it must not be given a class id.
    /// </summary>
    bool IsOfTheTeam(long charaId) => visit.Master<MChara>(charaId).ClassId == mission.Option;
}
