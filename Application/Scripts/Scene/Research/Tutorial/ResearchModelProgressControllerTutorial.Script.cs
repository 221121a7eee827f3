using static Pelso.Definitions.CAttributeType;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>What the guide says and lights, turn by turn.</summary>
public sealed partial class ResearchModelProgressControllerTutorial
{
    Guide FirstPlace() => new Guide().Help(15).FilterOn()
        .Enter(PositionA, 187, Fun).Tap()
        .Hole(1, Targets.Modes).Say(188, Fun)
        .Hole(1, Targets.Area.Rect).Say(127, Fun)
        .Line(128, Joy).Then(OpenPlaces)
        .Hole(1, Targets.Places).Say(129, Fun)
        .Hole(1, Targets.Spot(Green).Rect).Line(Guide.Text(189, data.MainChara), Fun).Tap()
        .Line(130, Fun).PressLit(Targets.Spot(Green))
        .Line(131, Joy).PressLit(Targets.Spot(Green))
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Spot));

    Guide WithSupporters() => TurnStart().Clear()
        .Enter(PositionA, 192, Fun).Tap()
        .Black().Line(193, Fun).Then(OpenPlaces)
        .Hole(1, Targets.Faces(Red)).Hole(2, Targets.Faces(Blue)).Say(194, Fun).Say(195, Fun).Say(196, Fun).HoleOff(2)
        .Line(197, Joy).PressLit(Targets.Spot(Red))
        .Line(131).PressLit(Targets.Spot(Red))
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Skill));

    Guide Rest() => TurnStart()
        .Hole(1, Targets.Enegy).Enter(PositionB, 135, Fun).Tap()
        .Line(136, Joy).PressLit(Targets.Holiday).Do(SoundManager.PlaySeTap)
        .Then(Commit).Then(_ => TaskRest()).Do(ActionAreaReplayDisplay);

    Guide Again() => TurnStart()
        .Hole(1, Targets.Replay.Rect).Enter(PositionB, 203, Fun).Tap()
        .Say(204, Fun)
        .Line(Guide.Text(205, FuncGetReplaySuuportCard().SupportCard.CharaModel.Chara), Fun).Tap()
        .Line(206, Fun).PressLit(Targets.Replay).Do(SoundManager.PlaySeTap)
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Replay)).Do(ActionForceHiddenReplay);

    Guide Request() => TurnStart()
        .Hole(1, Targets.Request.Rect).Enter(PositionD, 212, Fun).Tap()
        .Say(213, Fun).Say(214, Fun).Say(215, Fun).Say(216, Fun)
        .Line(217, Fun).PressLit(Targets.Request).Do(SoundManager.PlaySeTap).Then(_ => FuncTaskUIController(UIDisplayType.RequestList, PlayKey.In))
        .Leave().Hole(1, Targets.Requests).Enter(PositionA, 218, Fun).Tap()
        .Hole(1, Targets.RequestDetail).Say(219, Fun)
        .Hole(1, Targets.Conditions).Say(220, Fun)
        .Hole(1, Targets.Reward).Say(221, Fun)
        .Hole(1, Targets.Requests).Say(222, Fun)
        .Hole(1, Targets.OwnValues).Line(Guide.Text(223, data.MainChara), Fun).Tap()
        .Hole(2, Targets.Conditions).Say(224, Fun).HoleOff(2)
        .Line(225, Fun).PressLit(Targets.Accept)
        .Then(Commit).Then(_ => FuncResearchRequestEffect());

    Guide Together() => TurnStart()
        .Enter(PositionA, 227, Joy).Tap()
        .Say(228, Fun).Then(OpenPlaces)
        .Hole(1, Targets.Spot(Red).Rect).Say(229, Fun).Say(230, Fun).Say(231, Fun).Say(232, Fun).Say(233, Fun)
        .Line(234, Fun).PressLit(Targets.Spot(Red))
        .Line(131).PressLit(Targets.Spot(Red))
        .Then(Commit).Then(_ => FuncAreaSuccessEffect(AreaEffectType.Bond));

    Guide Farewell() => TurnStart().Clear()
        .Enter(PositionA, 138, Idol).Tap()
        .Say(238).Motion(Dash).Exit().Help(22)
        .FilterOn().Hole(1, Targets.Setting).Finger(1, FingerDisplayType.A, FingerDislayPosition.RightTop).Enter(PositionD, 255, Fun).Tap()
        .FingerOff(1).HoleOff(1).Motion(Dash).Exit();

    Guide TurnStart() => new Guide().Then(_ => FuncTaskUIController(UIDisplayType.TurnStart, PlayKey.In)).FilterOn();

    Task OpenPlaces(CancellationToken token) =>
        new Guide().PressLit(Targets.Area).Do(SoundManager.PlaySeTap).Then(_ => FuncTaskUIController(UIDisplayType.Area, PlayKey.In)).Play(token);

    /// <summary>The filter stays until the commands have gone, so that no other place can be selected on their way out.</summary>
    Task Commit(CancellationToken token) =>
        new Guide().Leave().Clear().Then(_ => FuncTaskUIController(UIDisplayType.TurnConfirm, PlayKey.Out)).FilterOff().Play(token);
}
