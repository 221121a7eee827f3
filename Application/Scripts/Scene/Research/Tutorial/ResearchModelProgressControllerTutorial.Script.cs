/*
 * Builds one chain of guide steps for each turn of the practice run, and one for the goodbye after
 * them. The controller calls a turn method when that turn begins and plays the Guide it returns.
 * The small helpers at the end turn masks, fingers, UI groups and taps into steps for such a
 * chain. A turn talks the player to a tap, then goes through Commit and awaits the effect it has
 * led up to. Plain arguments are worked out while the chain is built, lambdas only when their step
 * plays, so the delegates must be assigned before a turn method is called.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial.MaskTargetType;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial.RequestListFingerType;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>What the guide says and lights, turn by turn.</summary>
public sealed partial class ResearchModelProgressControllerTutorial
{
    /// <summary>
    /// Starts from a bare Guide and not from TurnStart, because TaskOpen has already brought in the
    /// TurnStart group for this turn.
    /// </summary>
    Guide FirstPlace() => new Guide().Help(15).FilterOn()
        .Enter(PositionB, 187, Fun).Then(MaskOn(RightBottomAuto)).Tap()
        .Say(188, Fun).Then(MaskOver(RightBottomAuto, CommandSelectArea))
        .Say(127, Fun)
        .Line(128, Joy).Then(Press(CommandSelectArea)).Then(Show(UIDisplayType.Area))
        .Line(129, Fun).Then(MaskOn(AreaBtnCheck)).Tap()
        .Line(Guide.Text(189, data.MainChara), Fun).Then(MaskOn(SpotGreenOnly)).Tap()
        .Do(() => ActionSetSpotFingerAttribute(CAttributeType.Green)).Line(130, Fun).Do(Finger(AreaBtnCheck)).Then(SelectAndConfirm)
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Spot));

    /// <summary>
    /// Both hole targets are arguments, so FuncGetRectTransform is asked for them before the places
    /// are opened. The mask narrows to the red spot only after the talk, just ahead of the tap that
    /// SelectAndConfirm waits for.
    /// </summary>
    Guide WithSupporters() => TurnStart().Clear().Do(() => ActionSetSpotFingerAttribute(CAttributeType.Red))
        .Enter(PositionA, 192, Fun).Tap()
        .Black().Line(193, Fun).Then(OpenPlaces)
        .Line(194, Fun).Then(MaskOn(SpotAllHidden))
        .Hole(1, FuncGetRectTransform(UnMaskTargetType.SdRed)).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop)
        .Hole(2, FuncGetRectTransform(UnMaskTargetType.SdBlue)).Finger(2, FingerDisplayType.A, FingerDislayPosition.LeftTop).Tap()
        .Say(195, Fun).Say(196, Fun).FingerOff(1).FingerOff(2).HoleOff(1, 2)
        .Then(MaskOn(SpotRedOnly)).Do(Finger(AreaBtnCheck)).Line(197, Joy).Then(SelectAndConfirm)
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Skill));

    /// <summary>
    /// TaskRest has raised the energy by the time ActionSetEnegyFix runs. ActionAreaReplayDisplay
    /// closes this turn because Again, the next one, points at the replay command.
    /// </summary>
    Guide Rest() => TurnStart()
        .Enter(PositionB, 135, Fun).Then(MaskOn(Enegy)).Tap()
        .Then(MaskOver(Enegy, CommandSelectHoliday)).Line(136, Joy).Then(Press(CommandSelectHoliday))
        .Then(Commit).Then(_ => TaskRest()).Do(ActionSetEnegyFix).Do(ActionAreaReplayDisplay);

    /// <summary>
    /// The replay supporter is read while the chain is built, so it must be known when this turn
    /// begins. PointAtReplay shows the finger with the button off; only Press, near the end, waits
    /// for the tap.
    /// </summary>
    Guide Again() => TurnStart()
        .Enter(PositionB, 203, Fun).Then(MaskOn(CommandSelectReplay)).Do(PointAtReplay).Tap()
        .Do(Finger(CommandSelectReplay, false)).Say(204, Fun)
        .Do(PointAtReplay).Line(Guide.Text(205, FuncGetReplaySuuportCard().SupportCard.CharaModel.Chara), Fun).Tap()
        .Line(206, Fun).Then(Press(CommandSelectReplay))
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Replay)).Do(ActionForceHiddenReplay);

    /// <summary>
    /// The rects of the list are fetched before the list is shown. Fingers are flags and stay until
    /// a step puts them out: ParamsChara comes on alone, Params joins it, and one call with both
    /// flags clears the two before Recive is lit.
    /// </summary>
    Guide TakeRequest() => TurnStart()
        .Enter(PositionD, 212, Fun).Then(MaskOn(Request)).Tap()
        .Say(213, Fun).Say(214, Fun).Say(215, Fun).Say(216, Fun)
        .Line(217, Fun).Then(Press(Request)).Then(Show(UIDisplayType.RequestList))
        .Hole(1, FuncGetRectTransformRequestList(UnMaskRequestListTargetType.List)).Say(218, Fun).Leave()
        // lit while she comes in, or she would stand on it until she speaks
        .Then(token => Task.WhenAll(new Guide().Enter(PositionB, 219, Fun).Play(token),
            new Guide().Hole(1, FuncGetRectTransformRequestList(UnMaskRequestListTargetType.InfoUpper)).Play(token)))
        .Do(Fingers(Reward | Params, true)).Tap()
        .Say(220, Fun).Say(221, Fun).Say(222, Fun)
        .Do(Fingers(Reward | Params, false)).Do(Fingers(ParamsChara, true)).Hole(1, FuncGetRectTransformRequestList(UnMaskRequestListTargetType.Info))
        .Line(Guide.Text(223, data.MainChara), Fun).Tap()
        .Do(Fingers(Params, true)).Say(224, Fun)
        .Do(Fingers(Params | ParamsChara, false)).Do(Fingers(Recive, true)).Line(225, Fun).Then(Accept)
        .Do(SoundManager.PlaySeTap).Do(Fingers(Recive, false)).HoleOff(1)
        .Then(Commit).Then(_ => FuncResearchRequestEffect());

    /// <summary>
    /// Sets no spot finger attribute of its own; the last one sent was Red, in WithSupporters.
    /// </summary>
    Guide Together() => TurnStart()
        .Enter(PositionB, 227, Joy).Tap()
        .Say(228, Fun).Then(OpenPlaces)
        .Then(MaskOn(SpotRedOnly)).Do(Finger(AreaBtnCheck))
        .Say(229, Fun).Say(230, Fun).Say(231, Fun).Say(232, Fun).Say(233, Fun)
        .Line(234, Fun).Then(SelectAndConfirm)
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Bond));

    /// <summary>
    /// Played after the six turns, so it has no Commit and no effect; TaskClose follows when it
    /// ends.
    /// </summary>
    Guide Farewell() => TurnStart().Clear()
        .Enter(PositionA, 138, Idol).Tap()
        .Say(238).Motion(Dash).Exit().Help(22)
        .FilterOn().Clear().Enter(PositionD, 255, Fun).Then(MaskOn(Setting)).Do(Finger(Setting)).Tap()
        .Do(Finger(Setting, false)).Then(MaskOff(Setting)).Motion(Dash).Exit();

    Guide TurnStart() => new Guide().Then(Show(UIDisplayType.TurnStart)).FilterOn();

    Task OpenPlaces(CancellationToken token) =>
        new Guide().Then(MaskOn(CommandSelectArea)).Then(Press(CommandSelectArea)).Then(Show(UIDisplayType.Area)).Play(token);

    Task SelectAndConfirm(CancellationToken token) => new Guide()
        .Do(() => ActionSetAreaBtnEnable(true)).Then(_ => TaskWaitButtonClick())
        .Do(ActionAreaConrifm).Then(MaskOn(AreaBtnConfirm)).Line(131, Joy).Then(_ => TaskWaitButtonClick())
        .Do(() => ActionSetAreaBtnEnable(false)).Play(token);

    /// <summary>
    /// Runs before the effect of a turn, so that the guide, the TurnConfirm group and the filter
    /// are dealt with before the effect starts.
    /// </summary>
    Task Commit(CancellationToken token) =>
        new Guide().Leave().Clear().Then(_ => FuncTaskUIController(UIDisplayType.TurnConfirm, PlayKey.Out)).FilterOff().Play(token);

    /// <summary>She has more to say before it may be tapped.</summary>
    void PointAtReplay()
    {
        ActionDisplayFinger(CommandSelectReplay, true);
        ActionSetReplayBtnEnable(false);
    }

    /// <summary>
    /// The tap on the list is sent to ButtonAction for one use, and that completes the wait
    /// returned here.
    /// </summary>
    Task Accept(CancellationToken token)
    {
        ActionSetButtonOneshotRequestList(UnMaskRequestListTargetType.Info, ButtonAction);
        return TaskWaitButtonClick();
    }

    /// <summary>
    /// Play is passed on as a method: the Guide is built when Press is called, but the finger and
    /// the wait start only when the step is reached.
    /// </summary>
    Func<CancellationToken, Task> Press(MaskTargetType control) => new Guide().Do(Finger(control)).Then(_ => TaskWaitButtonClick()).Play;
    Func<CancellationToken, Task> Show(UIDisplayType group) => _ => FuncTaskUIController(group, PlayKey.In);
    /// <summary>
    /// The step ends when the last of the masks is done, or at once if no control is given.
    /// </summary>
    Func<CancellationToken, Task> MaskOn(params MaskTargetType[] controls) => _ => Task.WhenAll(controls.Select(FuncTaskMaskOn));
    Func<CancellationToken, Task> MaskOff(params MaskTargetType[] controls) => _ => Task.WhenAll(controls.Select(FuncTaskMaskOff));
    /// <summary>
    /// Starts both masks together, where MaskOff followed by MaskOn would play one after the other.
    /// </summary>
    Func<CancellationToken, Task> MaskOver(MaskTargetType from, MaskTargetType to) => _ => Task.WhenAll(FuncTaskMaskOff(from), FuncTaskMaskOn(to));
    /// <summary>
    /// Returns an action, so the finger changes when the step is reached and not while the chain is
    /// built.
    /// </summary>
    Action Finger(MaskTargetType control, bool isShown = true) => () => ActionDisplayFinger(control, isShown);
    Action Fingers(RequestListFingerType fingers, bool isShown) => () => ActionDisplayRequestListFinger(fingers, isShown);
}
