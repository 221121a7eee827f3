/*
 * Numbers the steps of the main tutorial and the kinds of sub-tutorial. The main steps leave gaps
 * between their groups, with the end far off at 999, while the sub-tutorial kinds run without a
 * gap from 1 to 13.
 */
namespace Pelso.Definitions;

public enum CMainTutorialProgress
{
    TutorialStart = 0, PrologueAdv1 = 1, PrologueAdv2 = 2, PrologueAdv3 = 3, PrologueAdv4 = 4,
    OpMovie = 11,
    StoryMainAdv1 = 21, StoryMainAdv2 = 22,
    HomeTop1 = 31,
    GashaTop = 41, GashaIngame = 42,
    ResearchDeck = 51, ResearchIngame = 52, ResearchResult = 53,
    HomeTop2 = 61,
    TutorialEnd = 999,
}

public enum CSubTutorialType
{
    StoryBattle = 1, StandardBattle = 2, DearnessTop = 3, CardList = 4, ChaostoneList = 5, ChaostoneSell = 6,
    StorySelect = 7, BeginnerMission = 8, ResearchAllSelect = 9, ResearchAreaSelect = 10, ResearchStart = 11,
    TorixResearchDeck = 12, TorixTop = 13,
}
