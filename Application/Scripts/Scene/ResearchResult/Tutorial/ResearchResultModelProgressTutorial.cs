/*
 * Plays the result of the practice run with the guide's talk laid over it. The data comes from the
 * tutorial's cast and the player's present state instead of a server result.
 * TaskChaostoneIntercept explains the stone's page and waits for the Next button; TaskUpdate lets
 * the usual flow finish, explains the player's rank, and reports the step to the server. The two
 * delegates must be set before either guide starts.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;
using static Pelso.Scene.ResearchResult.Tutorial.ResearchResultDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>The result of the practice run, which was reported before: all that the player has is shown as just won, and the guide explains it.</summary>
public sealed class ResearchResultModelProgressTutorial : ResearchResultModelProgress
{
    /// <summary>
    /// Set by the tutorial's presenter once the base preparation is done, like the action below.
    /// </summary>
    public Func<UnMaskTargetType, RectTransform> FuncGetRectTransform { get; set; } = null!;
    public Action<UnMaskTargetType, Action> ActionSetButtonOneshot { get; set; } = null!;

    /// <summary>
    /// Finishes at once, so no follow dialog breaks into the guide.
    /// </summary>
    public override Task TaskOpenFollowDialog() => Task.CompletedTask;

    public override async Task<bool> TaskChaostoneIntercept()
    {
        var hero = ProgressData.Hero.Chara;
        // The chain is first built and then played, so the parts to be lit are looked up before
        // the first line is spoken and must all exist by then. Hole 2 is used twice, first for the
        // status and then for Red. Only the wait for Next is a function, which runs when its turn
        // comes.
        await new Guide().FilterOn().Clear().Wait(1).Black()
            .Enter(PositionD, Guide.Text(239, hero), Idol)
            .Hole(1, FuncGetRectTransform(UnMaskTargetType.Chaostone)).Hole(2, FuncGetRectTransform(UnMaskTargetType.Status)).Tap()
            .Say(240).Say(241).Say(242)
            .Hole(2, FuncGetRectTransform(UnMaskTargetType.Red)).Say(243)
            .Line(Guide.Text(244, hero)).Tap()
            .Say(245).Say(246, Joy).HoleOff(2)
            .Hole(1, FuncGetRectTransform(UnMaskTargetType.Next)).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop)
            .Line(247, Fun).Then(_ => TaskWait(UnMaskTargetType.Next)).Do(SoundManager.PlaySeTap)
            .FingerOff(1).HoleOff(1).Exit().Help(23).Play(Token);
        return true;
    }

    public override async Task<ResultType> TaskUpdate()
    {
        // The outcome of the usual flow is dropped, as the tutorial always ends at Home.
        await base.TaskUpdate();
        // Taps are enabled again first, because the guide needs them to go on.
        await new Guide().FilterOn().Do(ScreenTapManager.EnableTap)
            .Hole(1, FuncGetRectTransform(UnMaskTargetType.AgentExp)).Enter(PositionB, 139, Fun).Tap()
            .Say(140, Joy).Say(141, Fun).Say(142).HoleOff(1)
            .Say(143, Joy).Say(144, Fun).Say(145, Joy)
            .Motion(Dash).Exit().Play(Token);
        // From here on taps are held until the report and the download are done, and released when
        // the method ends.
        using var hold = ScreenTapManager.HoldTap();
        await APITutorialMain.Request(Token);
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.TitleTop, Token);
        return ResultType.Home;
    }

    /// <summary>
    /// Whatever the campaign's state, its mark stays off in the tutorial.
    /// </summary>
    protected override void SetDropCampaign(bool isOpen) => base.SetDropCampaign(false);

    protected override ResearchResultProgressData CreateProgressParameter()
    {
        var cast = new TutorialCast();
        // The stone was made when the practice run was reported, and is found by the main card it
        // was made with. Throws if the player has none.
        var stone = DomainModelManager.GetAllChaostoneModelCollection().First(made => made.CardModel.CardId == cast.MainCard.CardId);
        return new(stone, new ResearchResultLevelRankAddDataTutorial(cast.MainCard, cast.SupportCards), null, cast.MainCard, cast.SupportCards);
    }

    Task TaskWait(UnMaskTargetType target)
    {
        var pressed = new TaskCompletionSource();
        // SetResult may run only once, which holds because the button's action is a one-shot.
        ActionSetButtonOneshot(target, pressed.SetResult);
        // Tied to the token, so leaving the scene ends the wait even if the button is never
        // pressed.
        return pressed.Task.WaitAsync(Token);
    }
}
