using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The first half of the guide to battles. It ends with the tap on the easiest one, and stays on for the deck screen.</summary>
static class StandardBattleLevelGuide
{
    public static Guide Script(StandardBattleLevelView view) => new Guide()
        .FilterOn().Clear().Enter(PositionB, 74, Fun).Tap()
        .Say(75)
        .Line(76).Hole(1, view.HeaderBp).Finger(1, FingerDisplayType.B, FingerDislayPosition.LeftBottom).Black().Tap()
        .Line(77, Fun).HoleOff(1).Hole(2, view.LevelSelect).Tap()
        .Hole(1, view.DeckEmotion).Hole(2, view.Panels[^1].Rect).Say(78)
        .Say(79, Fun)
        .Say(80)
        .Say(81, Joy)
        .HoleOff(1).Say(82)
        .Say(83)
        .Say(84, Joy)
        .Finger(2, FingerDisplayType.A, FingerDislayPosition.LeftTop).Line(85, Fun).Press(view.Panels[^1].SelectButton)
        .HoleOff(1, 2);
}
