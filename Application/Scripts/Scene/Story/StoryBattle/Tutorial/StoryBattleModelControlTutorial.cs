/*
 * Runs the guided story battle on the deck screen. The presenter calls PrepareAfter in place of
 * creating panel data, later sets FuncGetRectTransform and then calls TaskUpdate, which builds and
 * plays the whole script. Targets are asked for by kind through At, so that the script needs no
 * view of its own. The ordinary button handlers do nothing; the rental selection and the battle
 * are reached by steps of the script.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.RentalSelect;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;
using static Pelso.Scene.Story.StoryBattle.StoryBattleDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The first battle of the story: the first deck is shown empty, and one stone that the story lends fights alone.</summary>
public sealed class StoryBattleModelControlTutorial(StoryBattleScene.SceneArgs sceneArgs) : StoryBattleModelControl(sceneArgs, new BattleDeckControlTutorial())
{
    const int HelpGroup = 1;

    /// <summary>
    /// Turns a kind of target into its place on the screen. It starts as null and must be set
    /// before TaskUpdate, which calls it while still building the chain.
    /// </summary>
    public Func<UnMaskType, RectTransform> FuncGetRectTransform { get; set; } = null!;

    protected override bool IsRentalOnlyCheck => false;

    /// <summary>
    /// The cast relies on the constructor above, which hands the base a BattleDeckControlTutorial;
    /// with another kind of control it would throw.
    /// </summary>
    public void PrepareAfter() => ((BattleDeckControlTutorial)BattleDeckControl).Initialize();

    /// <summary>The guide opens the picker and starts the battle herself, once she has left.</summary>
    public override Task ViewButtonClick(ButtonAction action, int arg) => Task.CompletedTask;

    /// <summary>
    /// A press on start does nothing by the ordinary path, so that the battle is entered once only,
    /// by the script's last step.
    /// </summary>
    public override void ButtonClickAction(StoryBattleDefines.ButtonAction action, int arg) { }

    /// <summary>
    /// At and ButtonAt are resolved while the chain is built, before the first text shows, so the
    /// objects found must survive the borrowing. Lambdas and PointAtAll run at their step. A hole
    /// stays until it is moved or taken off: hole 1 goes from Leader to TotalEmo to Chaostone, and
    /// is still there when 2 and 3 join it for text 18. The request names the tutorial whose end
    /// StoryBattleFacilitator checks when it chooses this class, and it comes before
    /// TaskMoveBattle.
    /// </summary>
    public Task TaskUpdate() => new Guide()
        .FilterOn().Enter(PositionD, 1, Sad).Tap()
        .Say(2, Anger)
        .Say(10)
        .Say(11, Anger)
        .Hole(1, At(UnMaskType.Deck)).Finger(1, FingerDisplayType.C, FingerDislayPosition.RightTop).Line(12, Fun).Press(ButtonAt(UnMaskType.Deck))
        .Motion(Dash, isLoop: true).Leave().HoleOff(1).Then(_ => DialogOpenRentalSelect())
        .Clear().Wait(2)
        .Black().Enter(PositionD, 16, Idol).Tap()
        .Hole(1, At(UnMaskType.Leader)).Say(176, Joy)
        .Hole(1, At(UnMaskType.TotalEmo)).Say(17, Joy)
        .Hole(1, At(UnMaskType.Chaostone)).Say(177)
        .Say(178, Fun)
        .Say(179, Joy)
        .Hole(2, At(UnMaskType.TotalEmo2)).Hole(3, At(UnMaskType.RecommendEmotion)).Do(PointAtAll).Say(18)
        .HoleOff(1, 2, 3).Hole(2).Hole(3).Say(19, Joy)
        .HoleOff(2, 3).Say(20, Fun)
        .Hole(1, At(UnMaskType.Dearness)).Say(25)
        .Say(184, Fun)
        .HoleOff(1).Say(26)
        .Hole(1, At(UnMaskType.RecommendDeck)).Say(27, Fun)
        .HoleOff(1).Say(28)
        .Say(29)
        .Say(30, Fun)
        .Motion(Dash, isLoop: true).Leave().FilterOff().Help(HelpGroup)
        .FilterOn().Enter(PositionD, 31, Joy).Tap()
        .Say(32, Fun)
        .Motion(Dash, isLoop: true).Leave()
        .Hole(1, At(UnMaskType.BattleStart)).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Press(ButtonAt(UnMaskType.BattleStart))
        .Then(static token => APITutorialSub.Request(CSubTutorialType.StoryBattle, token))
        .HoleOff(1).FilterOff().Do(SoundManager.PlaySeConfirm).Then(_ => TaskMoveBattle())
        .Play(Token);

    protected override void AddChaostoneDialogArg(ChaostoneListDialog.DialogArgs dialogArgs, int col)
    {
        // The base fills the arguments first, so that the two flags set below have the last word.
        base.AddChaostoneDialogArg(dialogArgs, col);
        (dialogArgs.IsTutorial, dialogArgs.IsDisableChaostone) = (true, false);
    }

    /// <summary>
    /// Does not call the base, so IsTutorial is all that is set here.
    /// </summary>
    protected override void AddRentalSelectDialogArg(RentalSelectDialog.DialogArgs dialogArgs) => dialogArgs.IsTutorial = true;

    /// <summary>
    /// Relies on holes 1 to 3 being open, as they are at its one place in the chain.
    /// </summary>
    static void PointAtAll()
    {
        foreach (var hole in (ITutorialManagerUnMask[])[GetUnMaskObject1(), GetUnMaskObject2(), GetUnMaskObject3()])
            hole.DisplayFinger(FingerDisplayType.A, FingerDislayPosition.LeftTop);
    }

    RectTransform At(UnMaskType type) => FuncGetRectTransform(type);
    /// <summary>
    /// Fits only targets whose own object carries an OskorButton. The script uses it for Deck,
    /// which is the blank button, and for BattleStart; the other targets are only shown, through
    /// At.
    /// </summary>
    OskorButton ButtonAt(UnMaskType type) => At(type).Object.GetComponent<OskorButton>()!;
}
