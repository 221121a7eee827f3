/*
 * Plays the guide over the battle list as one chain of steps. TaskUpdate builds the chain, asks
 * FuncGetMaskTarget for the places to point at, and plays it under the control's Token. The
 * presenter has to set that function and have the panels made before it calls TaskUpdate.
 */
using static Pelso.Scene.StandardBattle.StandardBattleLevel.StarndardBattleLevelDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The first half of the guide to battles. It ends with the tap on the easiest one, and stays on for the deck screen.</summary>
public sealed class StandardBattleLevelModelControlTutorial : StandardBattleLevelModelControl
{
    public Func<MaskTarget, RectTransform> FuncGetMaskTarget { get; set; } = null!;

    /// <summary>
    /// The places are looked up while the chain is built, not when a step is played. Without levels
    /// there is no easiest panel to find, so the guide is left out.
    /// </summary>
    public Task TaskUpdate() => LevelDatas.Count == 0 ? Task.CompletedTask : new Guide()
        .FilterOn().Clear().Enter(PositionB, 74, Fun).Tap()
        .Say(75)
        .Line(76).Hole(1, FuncGetMaskTarget(MaskTarget.HeaderBp)).Finger(1, FingerDisplayType.B, FingerDislayPosition.LeftBottom).Black().Tap()
        .Line(77, Fun).HoleOff(1).Hole(2, FuncGetMaskTarget(MaskTarget.LevelSelect)).Tap()
        .Hole(1, FuncGetMaskTarget(MaskTarget.DeckEmotion)).Hole(2, FuncGetMaskTarget(MaskTarget.LevelEasy)).Say(78)
        .Say(79, Fun)
        .Say(80)
        .Say(81, Joy)
        .HoleOff(1).Say(82)
        .Say(83)
        .Say(84, Joy)
        .Finger(2, FingerDisplayType.A, FingerDislayPosition.LeftTop).Line(85, Fun)
        .Press(FuncGetMaskTarget(MaskTarget.LevelEasy).Object.GetComponent<OskorButton>()!)
        .HoleOff(1, 2)
        .Play(Token);
}
