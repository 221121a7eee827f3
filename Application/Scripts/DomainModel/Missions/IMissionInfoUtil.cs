/*
 * Builds the display name of a mission by filling the numbered places of its base text.
 * GetMissionName asks ArgumentsOf, which branches on the category and then on the type to choose
 * the values and their order. Names of characters, areas, cards and story places are looked up
 * through DomainModelManager with the mission's option id. A type without a case and an id without
 * a row both throw, so no half-filled name comes out. No state is kept between calls.
 */
using Pelso.Rules;
using Beginner = Pelso.Definitions.CBeginnerMissionType;
using Event = Pelso.Definitions.CEventMissionType;
using Standard = Pelso.Definitions.CStandardMissionType;

namespace Pelso.DomainModel;

/// <summary>Names missions: a text with places for what the mission's row points to.</summary>
public static class IMissionInfoUtil
{
    /// <summary>
    /// Read only by CountOf: missions of this type number get no count in their name.
    /// </summary>
    const int AllMissions = 999;
    /// <summary>
    /// This character group is named by a text of its own instead of by its first character.
    /// </summary>
    const long GroupWithOwnName = 9;
    const long OwnNameStringId = 661979155;

    /// <summary>
    /// The order of the values is a contract with the texts: the first value fills place 0, and so
    /// on. string.Format ignores values left over but throws a FormatException when the text asks
    /// for more than it gets.
    /// </summary>
    public static string GetMissionName(IMissionInfo missionInfo) => string.Format(missionInfo.MissionNameBase, ArgumentsOf(missionInfo));

    /// <summary>
    /// A cast to an enum accepts any number, so the type is checked before a name is made. Daily
    /// and weekly models pass no mission option on, which leaves the count as the one value their
    /// names can use.
    /// </summary>
    static object[] ArgumentsOf(IMissionInfo mission) => mission.MissionCategory switch
    {
        CMissionCategory.Daily => Enum.IsDefined((CDailyMissionType)mission.MissionTypeIndex) ? CountOf(mission) : throw Nameless(mission),
        CMissionCategory.Weekly => Enum.IsDefined((CWeeklyMissionType)mission.MissionTypeIndex) ? CountOf(mission) : throw Nameless(mission),
        CMissionCategory.Beginner => (Beginner)mission.MissionTypeIndex switch
        {
            Beginner.CardLv or Beginner.PlayerBirthday => [],
            Beginner.MainStoryParagraph => PlaceOf(mission),
            var type => Enum.IsDefined(type) ? CountOf(mission) : throw Nameless(mission),
        },
        CMissionCategory.Standard => OfStandard(mission),
        CMissionCategory.Event => OfEvent(mission),
        _ => throw Unlisted.Value(mission.MissionCategory, "missionInfo.MissionCategory"),
    };

    /// <summary>
    /// Each case returns its values in the order its text expects. A new member of the enum needs a
    /// case here, or naming its missions throws.
    /// </summary>
    static object[] OfStandard(IMissionInfo mission)
    {
        var count = mission.ClearCount;
        switch ((Standard)mission.MissionTypeIndex)
        {
            case Standard.UserRank or Standard.Research or Standard.EdEpOpen or Standard.Battle or Standard.BattleWin or Standard.DearnessTouch
                or Standard.DearnessItem or Standard.CardGet or Standard.Exchange or Standard.Coin or Standard.ChaostoneSell or Standard.UserFollowee:
                return [count];
            case Standard.ResearchFirst or Standard.CardEvolutionFirst or Standard.CardEvolutionMovingFirst or Standard.CardTrainingFirst
                or Standard.TransferCode or Standard.HonorChange or Standard.HomeChangeChara or Standard.HomeChangeBg or Standard.HomeChangeBGM
                or Standard.DearnessDeckChange or Standard.VIPRoomChange or Standard.ProfileChange or Standard.BootX:
                return [];
            case Standard.ResearchMainChara or Standard.EdEpOpenChara or Standard.DearnessTouchChara or Standard.DearnessItemChara
                or Standard.CharaDearnessLvChara or Standard.CardGetChara:
                return [CharaOf(mission), count];
            case Standard.ResearchArea:
                return [AreaOf(mission), count];
            case Standard.ChaostoneRankFirst:
                return [RankOf(mission)];
            case Standard.ChaostoneRankChara:
                return [CharaOf(mission), RankOf(mission)];
            case Standard.ChaostoneRankAreaFirst:
                return [AreaOf(mission), RankOf(mission)];
            case Standard.BattleWinDifficultyFirst:
                return [DifficultyOf(mission)];
            case Standard.ClassDearnessLvClass or Standard.CardGetClass:
                return [ClassOf(mission), count];
            // The count comes first: ClearCount 5 with MissionOptionNum 40 gives 5, then 40.
            case Standard.CardGetLv or Standard.CardEvolution or Standard.CardTraining:
                return [count, mission.MissionOptionNum];
            case Standard.CardEvolutionFourthCard:
                var card = CardOf(mission);
                return [card.CardName, card.CharaModel.CharaName];
            case Standard.MainStoryPart:
                return [ParagraphOf(mission).Part];
            case Standard.MainStoryChapter:
                return ChapterOf(mission);
            case Standard.MainStoryParagraph:
                return PlaceOf(mission);
            case Standard.All:
                return [DomainModelManager.GetText(StringCategory.MissionName, "MissionName3"), count];
            default:
                throw Nameless(mission);
        }
    }

    /// <summary>
    /// Works like OfStandard, but cases of the same name may differ: All gives a text and the count
    /// there and the text alone here.
    /// </summary>
    static object[] OfEvent(IMissionInfo mission)
    {
        var count = mission.ClearCount;
        switch ((Event)mission.MissionTypeIndex)
        {
            case Event.Research or Event.Battle or Event.BattleWin or Event.DearnessTouch or Event.DearnessItem:
                return [count];
            case Event.ResearchMainChara or Event.BattleWinChara:
                return [CharaOf(mission), count];
            case Event.ResearchArea:
                return [AreaOf(mission), count];
            case Event.ChaostoneRankClass or Event.BattleWinClass:
                return [ClassOf(mission), count];
            case Event.ChaostoneRank:
                return [RankOf(mission), count];
            case Event.ChaostoneRankChara:
                return [CharaOf(mission), RankOf(mission)];
            case Event.ChaostoneRankAreaFirst:
                return [AreaOf(mission), RankOf(mission)];
            // MissionOptionNum comes first here and the count second, the reverse of the card
            // cases in OfStandard.
            case Event.BattleTotalCombatPower:
                return [mission.MissionOptionNum, count];
            case Event.BattleWinBattleLinkSkill:
                return [Named(DomainModelManager.GetBattleLinkSkillModel(mission.MissionOptionId), mission).SkillName, count];
            case Event.CardGetLvCard:
                var card = CardOf(mission);
                return [card.CardName, card.CharaModel.CharaName, mission.MissionOptionNum];
            case Event.EventStory:
                return [Named(DomainModelManager.GetStoryEventParagraphModel(mission.MissionOptionId), mission).ParagraphName];
            case Event.MainStoryChapter:
                return ChapterOf(mission);
            case Event.MissionClear:
                return [DomainModelManager.GetText(StringCategory.MissionName, "MissionName4"), count];
            case Event.All:
                return [DomainModelManager.GetText(StringCategory.MissionName, "MissionName4")];
            default:
                throw Nameless(mission);
        }
    }

    /// <summary>
    /// A ClearCount of 3 gives the single value 3; type 999 gives no value, whatever its
    /// ClearCount.
    /// </summary>
    static object[] CountOf(IMissionInfo mission) => mission.MissionTypeIndex == AllMissions ? [] : [mission.ClearCount];

    /// <summary>
    /// The option id is a character group, and the first character found in it lends the name. An
    /// empty group yields null, which Named turns into an exception.
    /// </summary>
    static string CharaOf(IMissionInfo mission) => mission.MissionOptionId == GroupWithOwnName
        ? DomainModelManager.GetText(OwnNameStringId)
        : Named(DomainModelManager.GetCharaModelCollectionByCharaGroupId(mission.MissionOptionId).FirstOrDefault(), mission).CharaName;

    static string AreaOf(IMissionInfo mission) => Named(DomainModelManager.GetAreaModel(mission.MissionOptionId), mission).AreaName;
    static string ClassOf(IMissionInfo mission) => Named(DomainModelManager.GetClassModel(mission.MissionOptionId), mission).ClassName;
    static CardModel CardOf(IMissionInfo mission) => Named(DomainModelManager.GetCardModel(mission.MissionOptionId), mission);
    static string RankOf(IMissionInfo mission) => ((CChaostoneRank)mission.MissionOptionNum).ToString();

    static StoryMainParagraphModel ParagraphOf(IMissionInfo mission) =>
        Named(DomainModelManager.GetStoryMainParagraphModel(mission.MissionOptionId), mission);

    /// <summary>
    /// Gives chapter, then part. PlaceOf puts the paragraph between them, so a text written for one
    /// does not fit the other.
    /// </summary>
    static object[] ChapterOf(IMissionInfo mission)
    {
        var paragraph = ParagraphOf(mission);
        return [paragraph.Chapter, paragraph.Part];
    }

    static object[] PlaceOf(IMissionInfo mission)
    {
        var paragraph = ParagraphOf(mission);
        return [paragraph.Chapter, paragraph.Paragraph, paragraph.Part];
    }

    /// <summary>
    /// The text key follows from the number: 1 reads Others57 and 10 reads Others66. Anything else
    /// throws, including the -1 of a mission without an option number.
    /// </summary>
    static string DifficultyOf(IMissionInfo mission) => mission.MissionOptionNum is >= 1 and <= 10
        ? DomainModelManager.GetText(StringCategory.Others, $"Others{56 + mission.MissionOptionNum}")
        : throw new NotImplementedException($"Mission {mission.ID} asks for difficulty {mission.MissionOptionNum}, which has no name.");

    /// <summary>
    /// Turns a failed lookup into an exception that tells the mission and the id, so callers can
    /// read the result without a null check.
    /// </summary>
    static TModel Named<TModel>(TModel? model, IMissionInfo mission) where TModel : class, IDomainModel => model
        ?? throw new MissingRowException(
            $"The {mission.MissionCategory} mission {mission.ID} names {mission.MissionOptionId}, which no {typeof(TModel).Name} is.");

    /// <summary>
    /// Returns the exception instead of throwing it, so that it can stand behind throw in a switch
    /// arm.
    /// </summary>
    static NotImplementedException Nameless(IMissionInfo mission) =>
        new($"The {mission.MissionCategory} mission {mission.ID} is of type {mission.MissionTypeIndex}, which has no name.");
}
