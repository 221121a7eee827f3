/*
 * Gives the battle scene one front for everything on the flat layer, so that callers need not know
 * how it is divided. Calls go on to the in-game view, to its row of stones, or to the result view
 * with its centre and its buttons; no state is kept here. Data has to be set before the matching
 * motion is played. The names tell the halves apart: InGame for the staging, Result for the pages
 * after it.
 */
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The flat layer over the battle: what lies over the staging, and the pages of the result.</summary>
public sealed class StandardBattleIngameMainView
    : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameButton, IStandardBattleIngameSkip
{
    [Field] StandardBattleIngameMainInGameView _inGameView = null!;
    [Field] StandardBattleIngameMainResultView _resultView = null!;

    /// <summary>
    /// Looked up on each use, not stored, so it follows whatever the in-game view holds.
    /// </summary>
    StandardBattleIngameMainInGameChaostone Row => _inGameView.Chaostone;
    StandardBattleIngameMainResultRightBottom Buttons => _resultView.RightBottom;

    /// <summary>
    /// Both halves are prepared side by side, and the task ends when both are ready.
    /// </summary>
    public Task TaskInitialize(CancellationToken token) => Task.WhenAll(_inGameView.TaskInitialize(token), _resultView.TaskInitialize(token));
    /// <summary>
    /// Reaches the result buttons alone; the finish button gets its own handler through
    /// SetInGameFinishButtonAction.
    /// </summary>
    public void SetButtonAction(Action<ButtonAction> action) => Buttons.SetButtonAction(action);
    /// <summary>
    /// The result pages are no part of the staging, so a skip does not touch them.
    /// </summary>
    public void StangingSkip(bool isFinish) => _inGameView.StangingSkip(isFinish);
    /// <summary>
    /// Has to precede TaskInitialize, which connects the panels of the view that is held then.
    /// </summary>
    public void OverrideClassEventLinkSkill(StandardBattleIngameMainLinkSkillView view) => _inGameView.OverrideClassEventLinkSkill(view);

    public void SetInGameSkipButtonDisplay(Action<PlayKey> action) => _inGameView.ActionSkipButtonDisplay = action;
    public void SetInGameLinkSkill(StandardBattleIngameLinkSkill links) => _inGameView.SetLinkSkillData(links);
    public void SetInGameChaostone(StandardBattleIngameChaostone stones) => _inGameView.SetChaostoneData(stones);
    public void SetInGameChaostoneGainEffect(Action<CharaPosition, SkillTarget> action) => Row.SetActionSpineGainEffect(action);
    public void SetInGameChaostoneGained(Action<CharaPosition> begins, Action<CharaPosition, int> ends) => Row.SetActionGained(begins, ends);
    public void SetInGameFinishButtonAction(Action<ButtonAction> action) => _inGameView.SetButtonAction(action);
    public void ManualFinishButtonClickAction() => _inGameView.ManualFinishButtonClickAction();
    public void InGameChaostoneActivation(IEnumerable<ChaostonePosition> stones, bool isActive) => Row.ChaostoneActivation(stones, isActive);
    public void InGameChaostoneAdvantageGain(CharaPosition position, CancellationToken token) => Row.ChaostoneAdvantageGain(position, token);
    public Task TaskClearInGameChaostone(bool isGone, CancellationToken token) => Row.TaskMakeRoom(isGone, token);
    public Task TaskStepAsideInGameChaostone(CancellationToken token) => Row.TaskStepAside(token);
    /// <summary>
    /// TaskPlayInGameFinishButton does the same before its motion; this is the way to do it without
    /// the button.
    /// </summary>
    public void LeaveFinishingChaostone() => Row.LeaveOnly(CharaPosition.Chara1);
    public void StrikeInGameChaostone() => Row.Strike();
    public Task TaskPlayInGameChaostone(PlayKey key, CancellationToken token) => Row.TaskPlay(key, token);
    /// <summary>
    /// Passed to the panels when TaskPlayInGameLinkSkill starts, so a handler set while they play
    /// has no effect on that run.
    /// </summary>
    public void SetInGameLinked(Action<BattleLinkSkillModel> action) => _inGameView.SetLinked(action);
    public Task TaskPlayInGameLinkSkill(CancellationToken token) => _inGameView.TaskPlayLinkSkill(token);
    public Task TaskPlayInGameFinishButton(PlayKey key, CancellationToken token) => _inGameView.TaskPlayFinishButton(key, token);

    /// <summary>
    /// The caller names the gains here, whereas those of the link skills are taken from the stone
    /// data.
    /// </summary>
    public Task InGameBattleSkillChaostoneValuePlus(List<StandardBattleIngameChaostone.GainData> gains, CancellationToken token) =>
        Row.TaskPlayChaostoneValuePlus(gains, token);

    public void ResultInitializeRenderTexture(int renderSpineNumPlus) => _resultView.InitializeRenderTexture(renderSpineNumPlus);
    public void DestroyRenderSpine() => _resultView.DestroyRenderSpine();
    public void SetResultIngameResult(StandardBattleIngameResult result, CancellationToken token) => _resultView.SetResultData(result, token);
    public void SetResultDearnessSkeletonDataAssets(List<Rig?> figures) => _resultView.SetDearnessSkeletonDataAsset(figures);
    public void SetResultRightButtonSubtHidden() => _resultView.SetRightButtonSubDisplay(isReplay: false, isSubButton: false);
    public void SetResultRightButtonReplayDisplay() => _resultView.SetRightButtonSubDisplay(isReplay: true, isSubButton: true);
    public void SetResultCurrentBp(int value) => Buttons.SetCurrentBp(value);
    public Task TaskPlayResultDamage(PlayKey key, CancellationToken token) => _resultView.Center.TaskPlayDamage(key, token);
    /// <summary>
    /// Coins and judge appear only after the page's motion, read from the result that the centre
    /// was given, so the result comes first.
    /// </summary>
    public Task TaskPlayResult01(PlayKey key, CancellationToken token) => _resultView.Center.TaskPlayResult01(key, token);
    public Task TaskPlayResult02(PlayKey key, CancellationToken token) => _resultView.TaskPlayResult02(key, token);
    public Task TaskPlayResultRightBottom(PlayKey key, CancellationToken token) => Buttons.TaskPlay(key, token);
    public Task TaskPlayResultSummarize(PlayKey key, CancellationToken token) => _resultView.TaskPlayResultSummarize(key, token);
    /// <summary>
    /// Cancelling this token is a request to jump to the final values, and the task then ends
    /// normally instead of throwing.
    /// </summary>
    public Task TaskPlayStangingDearness(CancellationToken skip) => _resultView.Center.TaskDearnessStaging(skip);
}
