/*
 * Builds the tour of the deck screen as one chain, in which the order of the calls is the order of
 * the steps. The holes lead from the battle's details over the active deck's rows to the BP.
 * Script only returns the Guide; playing it is left to the caller. The tutorial request stands
 * behind the last tap, because StandardBattleCommon.IsGuided asks for the same tutorial type.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>The second half of the guide to battles. Until it has been heard to its end, both halves come again.</summary>
static class StandardBattleDeckGuide
{
    const int HelpGroup = 2;

    /// <summary>
    /// The places are read while the chain is built, not when a step plays, so ActivePanel must
    /// exist by then, and a later change of panel is not followed.
    /// </summary>
    public static Guide Script(StandardBattleDeckView view, BattleDeckView decks) => new Guide()
        .FilterOn().Enter(PositionA, 86).Tap()
        .Say(87, Joy)
        .Hole(1, view.BattleDetail).Say(88, Fun)
        .Hole(1, view.AdvantageousEmotion).Say(89)
        .Say(180, Joy)
        .Say(90, Joy)
        .HoleOff(1).Say(91, Anger)
        .Hole(1, decks.ActivePanel.ChaostoneRow).Enter(PositionB, 92, Fun).Tap()
        .Say(93)
        .Say(94)
        .Say(95, Anger)
        .Say(96, Fun)
        .Say(97, Joy)
        .Hole(1, decks.ActivePanel.SkillPlate).Enter(PositionA, 181).Tap()
        .Say(182, Fun)
        .Say(183, Joy)
        .Say(99)
        .Say(100, Fun)
        .Hole(1, decks.ActivePanel.CharacterRow).Say(101)
        .Say(102, Fun)
        .Say(103, Joy)
        .Hole(1, decks.ActivePanel.SkillPlate).Say(98, Fun)
        .Hole(1, view.BpUse).Say(104)
        .Say(105, Fun)
        .Enter(PositionB, 106, Joy).HoleOff(1).Tap()
        .Leave().FilterOff().Help(HelpGroup)
        .FilterOn().Enter(PositionB, 107, Joy).Tap()
        .Then(static token => APITutorialSub.Request(CSubTutorialType.StandardBattle, token))
        .Motion(Dash).Leave().FilterOff();
}
