/*
 * Drives the row of stones, the link skill panels and the finish button that lie over the battle.
 * The link skill and stone data are set before their motions play, and the stone data is kept here
 * because the finish press and the link skill gain both read it. TaskPlayLinkSkill runs the whole
 * link skill sequence, and StangingSkip cuts it off.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What lies over the battle while it is staged.</summary>
public sealed class StandardBattleIngameMainInGameView
    : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameButton, IStandardBattleIngameSkip
{
    [Field] StandardBattleIngameMainInGameChaostone _chaostone = null!;
    [Field] StandardBattleIngameMainLinkSkillView _linkSkill = null!;
    [Field] StandardBattleIngameMainInGameFinishButton _finishButton = null!;

    StandardBattleIngameChaostone _ingameChaostone = null!;
    Action<BattleLinkSkillModel> _linked = null!;

    public StandardBattleIngameMainInGameChaostone Chaostone => _chaostone;
    public Action<PlayKey> ActionSkipButtonDisplay { get; set; } = null!;

    public Task TaskInitialize(CancellationToken token)
    {
        _finishButton.ActionTriggerPressedEnd = ActionTriggerFinisPressEnd;
        // Wires up the link skill view that the field holds at this moment, so a replacement has
        // to be put in place earlier.
        return Task.WhenAll(_chaostone.TaskInitialize(token), _linkSkill.TaskInitialize(token));
    }

    /// <summary>Before it is initialised.</summary>
    public void OverrideClassEventLinkSkill(StandardBattleIngameMainLinkSkillView view) => _linkSkill = view;

    public void SetButtonAction(Action<ButtonAction> action) => _finishButton.SetButtonAction(pressed =>
    {
        // Runs ahead of the caller's handler on each press. The stones are looked up at press
        // time, so SetChaostoneData has to come before the press, not before this wiring.
        _chaostone.ChaostoneActivation(_ingameChaostone.GetChaostoneDatas(CharaPosition.Chara1).Select(static stone => stone.ChaostonePosition), true);
        action(pressed);
    });

    public void SetLinked(Action<BattleLinkSkillModel> action) => _linked = action;
    public void SetLinkSkillData(StandardBattleIngameLinkSkill links) => _linkSkill.SetLinkSkillData(links);
    /// <summary>
    /// One assignment hands the same object to the row and keeps it here, so both work from the
    /// same stones.
    /// </summary>
    public void SetChaostoneData(StandardBattleIngameChaostone stones) => _chaostone.SetChaostone(_ingameChaostone = stones);
    public void ManualFinishButtonClickAction() => _finishButton.ManualButtonClickAction();

    public Task TaskPlayFinishButton(PlayKey key, CancellationToken token)
    {
        _chaostone.LeaveOnly(CharaPosition.Chara1);
        return _finishButton.TaskPlay(key, token);
    }

    public async Task TaskPlayLinkSkill(CancellationToken token)
    {
        // Without links nothing moves, and the closing SetEffectBattleSkill is left out as well.
        if (!_linkSkill.IsLinkSkillExist) return;
        _linkSkill.ActionLinked = _linked;
        // Starts out completed, so the wait further down also works if the gain was never raised.
        var gaining = Task.CompletedTask;
        // Only starts the gain, while the panels are still moving. Its task is kept to be awaited
        // later.
        _linkSkill.ActionChaostoneGain = () => gaining = _chaostone.TaskPlayChaostoneValuePlus(_ingameChaostone.LinkSkillGainDatas, token);
        await _linkSkill.TaskPlay(PlayKey.In, token);
        await _linkSkill.TaskPlayPanels(token);
        // The view slides out while the gain may still be running; both have to end before the row
        // changes its effect.
        await Task.WhenAll(gaining, _linkSkill.TaskPlay(PlayKey.Out, token));
        _chaostone.SetEffectBattleSkill();
    }

    /// <summary>
    /// The panels and the button are hidden whichever kind of skip it is; only the row needs to
    /// know whether the finish is skipped.
    /// </summary>
    public void StangingSkip(bool isFinish)
    {
        _linkSkill.Hide();
        _finishButton.Hide();
        _chaostone.StangingSkip(isFinish);
    }

    /// <summary>
    /// Reads the property when the button raises its event, so the action may be set after
    /// TaskInitialize, but before that event.
    /// </summary>
    void ActionTriggerFinisPressEnd() => ActionSkipButtonDisplay(PlayKey.In);
}
