/*
 * Leads the player through a story battle by a scripted guide. Prepare selects deck 0 and empties
 * its stones before the base builds the screen. TaskUpdate then plays one long chain: talk, a
 * press on the blank slot, the borrowing, a tour of the panel, a help page and a press on the
 * start button. BindSlots is left empty, so that the slot editor is opened by a step of the chain.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The first battle of the story: the first deck is shown empty, and one stone that the story lends fights alone.</summary>
public sealed class StoryBattlePresenterMainTutorial(Roles roles, StoryBattleScene.SceneArgs args) : StoryBattlePresenterMain(roles, args)
{
    const int HelpGroup = 1;

    protected override bool IsTutorial => true;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The index and the empty stones are set before base.Prepare runs, so that whatever it
        // builds from the deck starts from deck 0 without stones.
        Control.ActiveDeckIndex = 0;
        Deck.SetChaostone([]);
        return base.Prepare(cancellationToken);
    }

    protected override Task TaskUpdate()
    {
        // Panel and slot are looked up once, while the chain is built. Holes, finger and press
        // keep these same objects to the end, so they must outlast the borrowing in the middle.
        var panel = DeckView.ActivePanel;
        var leader = panel.GetChaostone(1);
        // The lambdas in Then run at their step, while plain arguments such as panel.EmotionPlate
        // are read at once. The tutorial request stands before TaskMoveBattle, so that it is made
        // before the scene is left.
        return new Guide()
            .FilterOn().Enter(PositionD, 1, Sad).Tap()
            .Say(2, Anger)
            .Say(10)
            .Say(11, Anger)
            .Hole(1, leader.Rect).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Line(12, Fun).Press(leader.BlankButton)
            .Motion(Dash, isLoop: true).Leave().HoleOff(1).Then(_ => TaskEditSlot(1, isBorrowing: true))
            .Clear().Wait(2)
            .Black().Enter(PositionD, 16, Idol).Tap()
            .Hole(1, panel.GetPanelCharacter(1).Rect).Say(176, Joy)
            .Hole(1, panel.EmotionPlate).Say(17, Joy)
            .Hole(1, leader.Rect).Say(177)
            .Say(178, Fun)
            .Say(179, Joy)
            .Hole(2, panel.EmotionPlate).Hole(3, View.RecommendEmotion).Do(PointAtAll).Say(18)
            .HoleOff(1, 2, 3).Hole(2).Hole(3).Say(19, Joy)
            .HoleOff(2, 3).Say(20, Fun)
            .Hole(1, panel.GetPanelCharacter(1).DearnessPlate).Say(25)
            .Say(184, Fun)
            .HoleOff(1).Say(26)
            .Hole(1, DeckView.AutoButton.Rect).Say(27, Fun)
            .HoleOff(1).Say(28)
            .Say(29)
            .Say(30, Fun)
            .Motion(Dash, isLoop: true).Leave().FilterOff().Help(HelpGroup)
            .FilterOn().Enter(PositionD, 31, Joy).Tap()
            .Say(32, Fun)
            .Motion(Dash, isLoop: true).Leave()
            .Hole(1, View.StartButton.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Press(View.StartButton)
            .Then(static token => APITutorialSub.Request(CSubTutorialType.StoryBattle, token))
            .HoleOff(1).FilterOff().Do(SoundManager.PlaySeConfirm).Then(_ => TaskMoveBattle())
            .Play(Token);
    }

    /// <summary>The guide opens the picker itself, once she has left.</summary>
    protected override void BindSlots() { }

    /// <summary>
    /// Needs all three holes open: the chain calls it right after opening 2 and 3, while hole 1
    /// still lies on the slot from text 177.
    /// </summary>
    static void PointAtAll()
    {
        foreach (var hole in (ITutorialManagerUnMask[])[GetUnMaskObject1(), GetUnMaskObject2(), GetUnMaskObject3()])
            hole.DisplayFinger(FingerDisplayType.A, FingerDislayPosition.LeftTop);
    }
}
