/*
 * Takes the result from the end of the run to the next scene. Prepare ends the run on the server,
 * connects model and view through delegates, loads, and starts the music. Start launches
 * TaskUpdate and returns at once; TaskUpdate plays the result and then goes home, into the next
 * run, or to a variant's own ending. Two fields carry the state: _sceneArgs is replaced by the
 * server's answer, and _loopData is set only when the run is to be repeated. Leave disposes the
 * model.
 */
using Pelso.Live2D;
using Pelso.Scene.Dialog;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Research;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>Ends the run on the server, has its result shown, and leads home or into the next run.</summary>
/// <param name="sceneArgs">none from the developers' list of scenes</param>
public class ResearchResultPresenter(Roles roles, ResearchResultScene.SceneArgs? sceneArgs) : PresenterBase(roles)
{
    /// <summary>
    /// Holds at first no more than the repeat flag, or null; TaskResearchEndRequest puts the full
    /// result in its place.
    /// </summary>
    ResearchResultScene.SceneArgs? _sceneArgs = sceneArgs;
    LoopData? _loopData;

    /// <summary>
    /// Finds a variant's derived model as well, and throws if the facilitator has added none.
    /// </summary>
    protected ResearchResultModelProgress ModelProgress { get; } = roles.Models.Models.OfType<ResearchResultModelProgress>().First();
    protected ResearchResultMainView MainView { get; } = roles.View<ResearchResultMainView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        ModelProgress.CreateCancellationTokenSource(Token);
        // Must come first, since the model's Prepare below reads the arguments that this fills.
        await TaskResearchEndRequest(cancellationToken);
        ViewSwitch();
        (ModelProgress.ActionSetData, ModelProgress.ActionSetDropCampaign) = (MainView.SetData, MainView.SetDropCampaignActive);
        (ModelProgress.FuncTaskPlayProgress, ModelProgress.FuncTaskPlayProgressSecond) = (MainView.TaskPlayProgress, MainView.TaskPlayProgresSecondDefault);
        (MainView.FuncTaskOpenReleaseDialog, MainView.FuncTaskOpenFollowDialog) = (ModelProgress.TaskOpenReleaseDialog, ModelProgress.TaskOpenFollowDialog);
        (ModelProgress.ActionSetChastoneIcon, ModelProgress.ActionSetChrSprite) = (MainView.SetChasotoneIcon, MainView.SetChrSprite);
        ModelProgress.ActionSetEvoLive2d = MainView.SetEvoLive2D;
        // Lets the model step in at the stone's page; the tutorial uses this for its guide.
        MainView.SetChaostoneIntercept(ModelProgress.TaskChaostoneIntercept);
        // Not null here: the request has filled it, or the tutorial has passed its own.
        ModelProgress.Prepare(_sceneArgs!);
        await ModelProgress.TaskLoad(cancellationToken);
        ModelProgress.Initialize();
        ResearchResultCommon.PlayBGM();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // Not awaited, as the flow lasts until the player has gone through the whole result.
        TaskUpdate().Launch();
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        ModelProgress.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>For a variant that puts pages of its own in place, before anything is shown on them.</summary>
    protected virtual void ViewSwitch() { }

    /// <summary>For a variant whose flow can end elsewhere than at home.</summary>
    protected virtual void UpdateEndOther() { }

    protected virtual async Task TaskResearchEndRequest(CancellationToken cancellationToken)
    {
        // Only when the scene was opened without arguments and no run exists is one played through
        // first.
        if (_sceneArgs == null && !DomainModelManager.IsCreatedResearchModel) await StandAloneRun.Play(cancellationToken);
        var run = DomainModelManager.GetResearchModel() ?? throw new InvalidOperationException("there is no run whose result could be shown");
        var supports = run.GetResearchSupportCardModelCollection().Select(static support => support.CardModel).ToList();
        // The flag has to be read before the request, because the arguments built from the answer
        // always have IsLoop false. The list still includes a borrowed card here, as a restart
        // needs all four.
        if (_sceneArgs is { IsLoop: true }) _loopData = new(run, supports);
        // A RentalUserId of -1 means that nothing was borrowed. Otherwise the last support card is
        // the borrowed one and is left out: four cards become the first three. All of this is read
        // before the request ends the run.
        var (area, mainCard, own) = (run.AreaModel.Area, run.MainCardModel, run.RentalUserId == -1 ? supports : supports[..^1]);
        FadeResearchManager.ResetOrderInLayer();
        _sceneArgs = new(await APIResearchResult.Request(Token), area, mainCard, own);
    }

    async Task TaskUpdate()
    {
        // Read once before the result plays, so the auto button and the choice at the end rest on
        // the same answer.
        var canRepeat = DomainModelManager.GetUserStatusModel().RP >= CResearchConsumeRP.ResearchConsumeRP;
        // The saved setting counts only for a repeating run; unset, it is off.
        ModelProgress.IsAuto = _loopData != null && LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchActiveAuto, 0) != 0;
        MainView.SetActiveAuto(ModelProgress.IsAuto, !canRepeat);
        await FadeResearchManager.FadeOut(Token);
        var end = await ModelProgress.TaskUpdate();
        ResearchResultCommon.StopBGM();
        await FadeResearchManager.FadeIn(Token);
        // Released only after the fade has ended, so the model does not vanish in view.
        ChaosStoneLive2dController.Release(true);
        // An ending other than Home is left to the variant, which has to change the scene itself.
        // For Home, the run is repeated if there is both a kept setup and enough RP; if either is
        // missing, the home screen follows.
        if (end != ResultType.Home) UpdateEndOther();
        else if (canRepeat && _loopData != null) await TaskRepeat(_loopData);
        else HomeTopScene.ToNextScene();
    }

    async Task TaskRepeat(LoopData setup)
    {
        // Blocks taps until the method ends, even if the request fails, so nothing can be pressed
        // while the new run starts.
        using var hold = ScreenTapManager.HoldTap();
        var started = await setup.Start(Token);
        NotificationManager.RegisterNotification(new ResearchResultNotification(CResearchConsumeRP.ResearchConsumeRP));
        ResearchScene.ToNextScene(started.ResearchModel, started.ResearchEpModel, true);
    }

    /// <summary>The setup of the finished run, kept since the run itself is gone with its result.</summary>
    sealed class LoopData(ResearchModel run, List<CardModel> supports)
    {
        readonly CResearchArea _area = run.AreaModel.Area;
        readonly int _deckNo = (int)run.DeckNo;
        /// <summary>
        /// Copied as plain values, so this object does not hold on to the run. A _rentalUserId of
        /// -1 again stands for no borrowed card.
        /// </summary>
        readonly long _mainCardId = run.MainCardModel.CardId, _chaostoneNo = run.AmuletChaostoneModel.ChaostoneNo, _rentalUserId = run.RentalUserId;

        /// <summary>
        /// Needs four support cards, in the run's order, with a borrowed one last. The deck's name
        /// is looked up only now, so the deck must still exist under its number.
        /// </summary>
        public Task<APIResearchStart.Result> Start(CancellationToken token) => APIResearchStart.Request(_area, _deckNo,
            DomainModelManager.GetResearchDeckModel(_deckNo)!.DeckName, _mainCardId, supports[0].CardId, supports[1].CardId, supports[2].CardId,
            supports[3].CardId, _chaostoneNo, _rentalUserId, token);
    }
}
