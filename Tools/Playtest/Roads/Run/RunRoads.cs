/*
 * Plays runs in three ways: turn by turn with every step tapped, on auto from home to the result,
 * and in repeat mode until the RP no longer suffice. The roads read the run through Runs.Current,
 * which has to be done before the run is cleared away, and compare stones or RP with values taken
 * at the start. Between turns they rely on ReachCommands to pass episodes and pages until the
 * screen takes commands again.
 */
using Pelso.CommonComponent.ResearchLog;
using Pelso.CommonComponent.ResearchRequestList;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.Option;
using Pelso.Scene.Dialog.SortFilterWithTab.ResearchRequestList;
using Pelso.Scene.Research;
using Pelso.Scene.Research.Dialog.BattleSkillList;
using Pelso.Scene.Research.Dialog.Mental;
using Pelso.Scene.Research.Dialog.SettingAuto;
using Pelso.Scene.Research.Dialog.SettingSkip;
using Pelso.Server.Books;

namespace Pelso.Playtest.Roads;

/// <summary>The first turns by hand: the opening, a training, the same again, a rest, a request, every side button, and giving up.</summary>
sealed class RunTurnsRoad : Road
{
    /// <summary>
    /// Read afresh from the current run at each use, so it needs a run that has not been given up
    /// yet.
    /// </summary>
    static int Turn => Runs.Current.CurrentTurn;

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.OpenRun((await Runs.Start()).ResearchModel);
        await walk.Stop("first turn");
        await walk.Tap("buttonResearchArea");
        await walk.Stop("places", static () => Walk.IsAtRest);
        await walk.Back();
        await walk.Train(0);
        // The repeated training takes one tap, where Train opens the places first and taps the
        // area twice. The two trainings lead from turn 1 to turn 3, which Rest checks.
        await walk.Tap("buttonArea");
        await walk.ReachCommands();
        await Rest(walk);
        Walk.Expect(Turn == 4);
        await Requests(walk);
        await SideButtons(walk);
        await walk.Tap("調査をやめる");
        await walk.Answer<TextDialogS>(1);
        await walk.PassNews();
        // Giving up must remove the run itself and also leave no fade lying over the screen.
        Walk.Expect(!DomainModelManager.IsCreatedResearchModel && !FadeResearchManager.IsIn);
    });

    static async Task Rest(Walk walk)
    {
        await walk.Tap("buttonHoliday");
        await walk.Answer<HolidayDialog>();
        // The first answer declines the rest, so the turn is still 3; answering with 1 below
        // accepts it, and the caller then finds turn 4.
        Walk.Expect(Turn == 3);
        await walk.Tap("buttonHoliday");
        await walk.Answer<HolidayDialog>(1);
        await walk.Wait(1);
        await walk.ReachCommands();
    }

    /// <summary>Taking one request leaves the reservation of another.</summary>
    static async Task Requests(Walk walk)
    {
        await walk.Tap("buttonRequest");
        await walk.Tap("buttons.2");
        await walk.Answer<SortFilterResearchRequestListDialog>();
        await Wheel(walk, Walk.All<ResearchRequestListPanel>()[0].Object, -3);
        // The request to reserve and the one to take are chosen by opposite tests on the same
        // attribute values, so they cannot be the same request. First throws if the list holds
        // none of the wanted kind.
        var wanted = await walk.SelectRequest(static request => !request.IsRequired(Runs.Current.AttributeValueSet));
        await walk.Tap("予約する");
        await walk.Stop("reserved", () => Runs.Current.ReservationResearchRequestModel == wanted && Walk.IsAtRest);
        await walk.SelectRequest(static request => request.IsRequired(Runs.Current.AttributeValueSet));
        await walk.Tap("受ける");
        await walk.ReachCommands();
        // Taking a request uses up turn 4, and the reservation made before must still be the same
        // one.
        Walk.Expect(Turn == 5 && Runs.Current.ReservationResearchRequestModel == wanted);
        Walk.Expect(Walk.All<ResearchCharaEffectBackPartBandView>()[0].GetComponent<CanvasGroup>()!.Alpha == 1);
    }

    /// <summary>Moves the list in which that row stands, and brings it back.</summary>
    static async Task Wheel(Walk walk, SceneObject row, int notches)
    {
        // The list has to stand still before its row is measured, or its own movement would pass
        // for the wheel's.
        await walk.Wait(.5);
        var place = Driver.Middle(row);
        await walk.Driver.Scroll(place, notches);
        // Any change of height proves that the wheel works. The way back scrolls at the old place,
        // not at the moved row, with the opposite count: -3 is undone by 3.
        await walk.Until(() => Driver.Middle(row).Y != place.Y, "move the list by the wheel");
        await walk.Driver.Scroll(place, -notches);
        await walk.Wait(.5);
    }

    /// <summary>
    /// Each dialog is closed before the next button is tapped, and the last Back leaves the screen
    /// on which the caller taps 調査をやめる.
    /// </summary>
    static async Task SideButtons(Walk walk)
    {
        await walk.Tap("buttonToucnArea");
        await walk.Wait(.5);
        await walk.Tap("buttonLog");
        await walk.Stop("log", "閉じる");
        await Wheel(walk, Walk.All<ResearchLogPanelResearch>()[^1].Object, 3);
        // Scrolls on in the direction of the 3 notches above, this time without coming back,
        // before an episode is unfolded.
        await walk.Driver.Scroll(Screen.Size / 2, 100);
        await walk.Wait(1);
        await walk.Tap("toggleButton");
        await walk.Stop("episode in the log", static () => Walk.All<ResearchLogPanelEpisodeLine>().Count > 0);
        await walk.Back();
        await walk.Tap("buttonBattleSkillList");
        await walk.Answer<BattleSkillListDialog>();
        await walk.Tap("体力");
        await walk.Answer<MentalDialog>();
        await walk.Tap("buttonHelp");
        await walk.Dialog<CarouselDialog>();
        await walk.Back();
        await walk.Tap("buttonLoop");
        await walk.Answer<LoopConfirmDialog>();
        await walk.Tap("buttonOption");
        await walk.Tap("オートの設定");
        await walk.Answer<SettingAutoDialog>();
        await walk.Tap("スキップの設定");
        await walk.Answer<SettingSkipDialog>();
        await walk.Tap("設定");
        await walk.Dialog<OptionDialog>();
        await walk.Back();
    }
}

/// <summary>From home through a whole run back home: auto at double speed reads, chooses and passes the check, and there is one stone more.</summary>
sealed class RunOnAutoRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // Counted before the run begins, because the last check compares against it.
        var stones = DomainModelManager.GetAllChaostoneModelCollection().Count;
        await walk.GoHome();
        await walk.Tap("researchButton");
        await walk.ReachMap();
        await walk.SetOut();
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ResearchIngame, "reach the run");
        await walk.ReachCommands();
        // The two taps bring auto to double speed; from here to the end of the run nothing more is
        // tapped.
        await walk.Tap("buttonAuto");
        await walk.Tap("buttonAuto");
        await walk.Stop("second part", static () => Runs.Current.CurrentPart == CResearchPart.Part2 && Walk.IsAtRest, 1500);
        await walk.Until(static () => RunWalk.IsOver, "end the run", 1500);
        // IsOver tells only that the run screen has been left, so the state reached is checked as
        // well. This must happen before PassNews, after which the run no longer exists.
        Walk.Expect(Runs.Current.CurrentResearchState >= CResearchState.Quarvel);
        await walk.SkipFinale();
        await walk.PassResult();
        await walk.PassNews();
        Walk.Expect(!DomainModelManager.IsCreatedResearchModel && DomainModelManager.GetAllChaostoneModelCollection().Count == stones + 1);
    });
}

/// <summary>Repeat mode plays on by itself for as long as there is RP, and leaves the last result to the player.</summary>
sealed class RunRepeatedRoad : Road
{
    const int Cost = 20;

    static int RP => DomainModelManager.GetUserStatusModel().RP;

    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        var stones = DomainModelManager.GetAllChaostoneModelCollection().Count;
        // Leaves 2 * 20 + 5 = 45 RP, enough for two runs but not three: 45, then 25, then 5, which
        // is below Cost. It has to come before Runs.Start, and the player needs at least 45 RP to
        // begin with.
        game.Arrange(static visit => visit.PayRP(RP - 2 * Cost - 5));
        await walk.OpenRun((await Runs.Start()).ResearchModel);
        await walk.Tap("buttonLoop");
        await walk.Answer<LoopConfirmDialog>(1);
        // RP are already below Cost while the second run is still being played, so the wait also
        // asks that the run is gone and that the result's button is shown.
        await walk.Stop("last result", () => RP < Cost && !DomainModelManager.IsCreatedResearchModel && walk.IsShown("buttonEventTop"), 3000);
        await walk.Tap("buttonNext");
        await walk.PassNews();
        // One stone for each of the two runs that the RP allowed.
        Walk.Expect(DomainModelManager.GetAllChaostoneModelCollection().Count == stones + 2);
        game.CheckBooks();
    });
}
