/*
 * Drives a run as one awaited sequence. Initialize stores the user data and pushes its values to
 * the views. TaskUpdate then rebuilds the log, takes up the step at which the run stands, loops
 * through the turns and plays the closing episode. A turn that needs a command parks in
 * TaskWaitCommand until NotificationTurnEnd clears the shared flag. The delegates start out null
 * and are called unchecked, so they must be filled in before Initialize and TaskUpdate run.
 */
using System.Text;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>
/// The timeline of a run: its start, every turn, the check between the parts, and the closing episode. It orders the steps and decides nothing.
/// </summary>
/// <param name="isLoop">repeat mode has started the run</param>
public partial class ResearchModelProgressController(bool isLoop) : ResearchModelBase
{
    /// <summary>
    /// ClosingEpisode is handed to GetResearchEpModel; the other two are ids for
    /// GetMessageWindowText, picked by the result of the target check.
    /// </summary>
    const int ClosingEpisode = 3, TargetMetText = 16, TargetMissedText = 44;

    /// <summary>The player may choose a command.</summary>
    bool isWaitNotification;

    public ResearchEpModel? ResearchEpModel { get; set; }
    public Func<PlayKey, Task> FuncTaskSupportAnimPlay { get; set; } = null!;
    public Func<Task> FuncTaskAcquireChaoskillDialog { get; set; } = null!;
    public Func<bool, Task> FuncTaskResumeZoneDisplay { get; set; } = null!;
    public Action ActionTurnStartRefreshAreaPlace { get; set; } = null!;
    public Action ActionAreaReplayDisplay { get; set; } = null!;
    public Action ActionAutoRestart { get; set; } = null!;
    public Action ActionAutoTargetCheck { get; set; } = null!;
    public Action ActionSetExclusiveReset { get; set; } = null!;
    public Action ActionSetTargetCheckLatterHalf { get; set; } = null!;
    public Action<bool> ActionEnabledSwitchTouchArea { get; set; } = null!;
    public Action<bool> ActionSetHelpCarousel { get; set; } = null!;
    public Action<bool> ActionSetSwitcherDisable { get; set; } = null!;

    public void Initialize(ResearchProgressUserData state)
    {
        // Must come first: State and Run read through this property, and the calls below depend on
        // it.
        ResearchProgressUserData = state;
        SetProgressData();
        SetRequestButtonStatus();
        state.Point.SetPoint(0);
        state.Mental.SetMentalFromStatus();
        ShowEnergy();
        SetParamValue(CreateMentalUi(state.Mental.Mental));
        SetParamValue(CreateCharaAttribute(state.Attribute));
        foreach (var rarity in (CResearchItemDropRarity[])[CResearchItemDropRarity.N, CResearchItemDropRarity.R])
            SetParamValue(CreateDropItemUI(rarity, state.DropItem.GetDropItemNum(rarity)));
        SetParamValue(CreateTargetEmotionUI(true, Run));
        if (Run.CurrentPart == CResearchPart.Part2) ActionSetTargetCheckLatterHalf();
        state.Log.MainCardId = Run.MainCardId;
    }

    /// <summary>Done when the closing episode has been read.</summary>
    public async Task<bool> TaskUpdate()
    {
        Token.ThrowIfCancellationRequested();
        EnabledSwtichTouchArea(false);
        ActionLoopConfirmLock(true);
        await TaskBeginLog();
        await TaskResumeReadResearchEp1();
        await TaskResumeStartEffect();
        await TaskResumeResearchStartPrepare();
        // A run that is already over skips the turns and goes straight to the closing episode.
        if (!IsResumeResearchEnd()) await TaskPlayTurns();
        ResearchEpModel = Run.GetResearchEpModel(ClosingEpisode);
        State.Adv.DontFadeOut();
        State.Adv.DontPlayBGM();
        await State.Adv.TaskPlayResearchEpisode(State, ResearchEpModel!, true, Token);
        return true;
    }

    /// <summary>
    /// Releases TaskWaitCommand, which keeps looking at the flag. When nothing is waiting, the call
    /// changes nothing.
    /// </summary>
    public void NotificationTurnEnd() => isWaitNotification = false;

    public override void TaskCancel()
    {
        base.TaskCancel();
        _chrCancelletion.TaskCancel();
    }

    public override void Dispose()
    {
        // The user data is still null when Dispose comes before Initialize, hence the null check.
        ResearchProgressUserData?.ResourceHandler.Dispose();
        _chrCancelletion.Dispose();
        base.Dispose();
    }

    /// <summary>A run or an episode that was left in its middle has left its lines behind.</summary>
    Task TaskBeginLog()
    {
        ResearchLogManager.DeleteResearchAdv();
        ResearchLogManager.DeleteResearchResearch();
        // The run's log is created anew and given a turn before TaskLogResume starts to work on
        // it.
        ResearchLogManager.CreateResearchResearch();
        ResearchLogManager.AddTurn();
        return State.Log.TaskLogResume(Token);
    }

    /// <summary>
    /// The first pass counts as the start of a part, so TaskResumePartTurn gets true; later passes
    /// hand it what TaskTurnStart returned. A run taken up on its last turn goes through the body
    /// once and returns without calling TaskTurnStart.
    /// </summary>
    async Task TaskPlayTurns()
    {
        for (var isNextPart = true; ; isNextPart = await State.TaskTurnStart(Token, true))
        {
            await TaskResumePartTurn(isNextPart);
            if (isWaitNotification) await TaskWaitCommand();
            // Both conditions are needed: a check turn whose state is no longer TargetCheck must
            // not request the check again.
            if (State.IsCheckTurn && Run.CurrentResearchState == CResearchState.TargetCheck) await TaskTargetCheck();
            if (State.IsLastTurn) return;
        }
    }

    /// <summary>
    /// Opens the screen for the player's choice and holds the turn until NotificationTurnEnd. The
    /// unlocking has to precede the wait, or no command could be chosen to end it.
    /// </summary>
    async Task TaskWaitCommand()
    {
        ActionLoopConfirmLock(false);
        ActionSetExclusiveReset();
        ActionSetBackKeyType(BackKeyType.ToHome);
        await Frames.Until(() => !isWaitNotification, Token);
        _chrCancelletion.Dispose();
        ActionSetHelpCarousel(false);
    }

    async Task TaskTargetCheck()
    {
        State.Attribute.SetCurrentAttributeValueToData();
        var result = await APIResearchTargetCheck.Request(Token);
        ActionAutoTargetCheck();
        // The switcher is disabled just for the check's own effect, so this call and the one with
        // false belong together around it.
        ActionSetSwitcherDisable(true);
        await FuncTaskPlayParameter(CreateTargetCheck(State.Attribute, result, Run.CurrentPart));
        ActionSetSwitcherDisable(false);
        // Kept before TaskResumeResearchEp runs at the end of this method; TaskUpdate later
        // overwrites it with the closing episode.
        ResearchEpModel = result.NextResearchEp;
        var gains = result.RewardAttributeValueList;
        if (gains.Count > 0)
        {
            await FuncTaskPlayParameter(CreateHeartEffect(gains.Select(static gain => gain.AttributeType)));
            await FuncTaskPlayParameter(CreateAttributeAmount(gains, Run.AttributeValueSet));
        }
        var verdict = result.TargetCheckResult == CResearchTargetCheckResultType.Success ? TargetMetText : TargetMissedText;
        // The verdict comes first, then the text for each gain. Without gains only the verdict and
        // its line break remain, and TaskSay trims that break away.
        var text = new StringBuilder(ResearchProgressUserData.DataLog.GetMessageWindowText(verdict)).Append('\n');
        gains.ForEach(gain => State.Log.GetWindowTextAttribute(text, gain.AttributeType, gain.Value));
        await TaskSay(text);
        await State.Log.TaskSetLog(Token, true);
        await TaskResumeResearchEp();
    }

    void SetRequestButtonStatus() => SetParamValue(CreateRequestStatus());

    void SetProgressData()
    {
        SetParamValue(CreatePartTurnUi(State.Part, State.Turn));
        SetParamValue(CreatePartCharaBackEffect(State.Turn));
    }
}
