/*
 * Runs the row of stones: their entrance, their gains, and how they make way for the fight.
 * TaskInitialize ties the entrance trigger and prepares the icons, then SetChaostone fills the
 * occupied places and queues their icons, which the trigger brings in one by one. Gains go to the
 * icon at the stone's place, which counts them and adds them to the stone. The other methods find
 * their stones through _ingameChaostone, so SetChaostone comes before them.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The row of stones, whose powers count up as the gains are played.</summary>
public sealed class StandardBattleIngameMainInGameChaostone
    : StandardBattleIngameMainAnimationBase, IStandardBattleIngameViewInitialize, IStandardBattleIngameSkip
{
    /// <summary>The row's entrance fires it once for each place.</summary>
    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;

    [Field] StandardBattleIngameMainInGameLinkChaostone[] _linkChaostones = null!;

    /// <summary>
    /// Filled in the order of _linkChaostones, which is therefore the order of entrance.
    /// </summary>
    readonly Queue<StandardBattleIngameMainInGameIconChaostone> _queueIconChoastones = [];
    StandardBattleIngameChaostone _ingameChaostone = null!;
    /// <summary>
    /// Lets LeaveOnly act once, so that repeated calls do not restart the motions; a skip lowers it
    /// again.
    /// </summary>
    bool _isAlone;

    /// <summary>A single stone is in nobody's way.</summary>
    string WhileTheyFight => _ingameChaostone.GetChaostoneDatas().Count == 1 ? nameof(PlayKey.On) : "Aside";

    public Task TaskInitialize(CancellationToken token)
    {
        _actionTrigger.ActionTrigger = DisplayIconChaostone;
        foreach (var slot in _linkChaostones) slot.IconChaostone.Initialize();
        return Task.CompletedTask;
    }

    public void SetActionSpineGainEffect(Action<CharaPosition, SkillTarget> action)
    {
        foreach (var slot in _linkChaostones) slot.IconChaostone.ActionSpineGainEffect = action;
    }

    public void SetActionGained(Action<CharaPosition> begins, Action<CharaPosition, int> ends)
    {
        foreach (var slot in _linkChaostones) (slot.IconChaostone.ActionGaining, slot.IconChaostone.ActionGained) = (begins, ends);
    }

    public void Strike()
    {
        foreach (var stone in _ingameChaostone.GetChaostoneDatas()) IconAt(stone.ChaostonePosition).Strike();
    }

    /// <summary>While one sees nothing but the enemy's face. Each stone keeps its state, which it would lose if the row were switched off.</summary>
    public Task TaskMakeRoom(bool isGone, CancellationToken token) => Anim.Play((isGone ? PlayKey.Out : PlayKey.On).ToString(), token);

    /// <summary>As soon as the team strikes.</summary>
    public Task TaskStepAside(CancellationToken token) => Anim.Play(WhileTheyFight, token);

    /// <summary>
    /// From here on the heroes answer a gain when it has been counted, not when it is added.
    /// Nothing but the icon's Initialize turns this back.
    /// </summary>
    public void SetEffectBattleSkill()
    {
        foreach (var slot in _linkChaostones) slot.IconChaostone.SetEffectBattleSkill();
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _ingameChaostone = stones;
        foreach (var slot in _linkChaostones)
        {
            var stone = stones.GetChaostoneData(slot.ChaostonePosition);
            // An empty place is switched off and not queued, so it takes no turn in the entrance.
            slot.Object.SetActive(stone != null);
            if (stone == null) continue;
            slot.IconChaostone.SetChaostone(stone);
            _queueIconChoastones.Enqueue(slot.IconChaostone);
        }
    }

    public void ChaostoneActivation(IEnumerable<ChaostonePosition> positions, bool isActive)
    {
        foreach (var position in positions) IconAt(position).Play(isActive ? PlayKey.Activation_In : PlayKey.Activation_Out);
    }

    /// <summary>The others would stand before the feet of the one who is about to finish.</summary>
    public void LeaveOnly(CharaPosition position)
    {
        if (_isAlone) return;
        _isAlone = true;
        foreach (var stone in _ingameChaostone.GetChaostoneDatas())
        {
            var icon = IconAt(stone.ChaostonePosition);
            // A hero with two stones keeps both in the row, but neither charges; a hero's only
            // stone does.
            if (stone.CharaPosition != position) icon.Play(PlayKey.Out);
            else if (_ingameChaostone.GetChaostoneDatas(position).Count == 1) icon.Charge();
        }
    }

    /// <summary>
    /// Not awaited: the count runs beside whatever the caller does next.
    /// </summary>
    public void ChaostoneAdvantageGain(CharaPosition position, CancellationToken token) =>
        TaskPlayChaostoneValuePlus(_ingameChaostone.GetAdvantageGainDatas(position), token).Forget("advantage");

    /// <summary>
    /// All gains count at the same time, and the task ends with the slowest; an empty list is done
    /// at once. An icon keeps one step counter and one number, so a list should name a stone only
    /// once.
    /// </summary>
    public Task TaskPlayChaostoneValuePlus(List<StandardBattleIngameChaostone.GainData> gains, CancellationToken token) =>
        Task.WhenAll(gains.Select(gain => IconAt(gain.Stone.ChaostonePosition).TaskPlayValueGain(gain, token)));

    public void StangingSkip(bool isFinish)
    {
        _isAlone = false;
        if (!isFinish)
        {
            // The fight goes on after this skip, so the row is switched on and put straight into
            // its fighting pose without the motion towards it.
            Object.SetActive(true);
            Anim.Pose(WhileTheyFight);
        }
        foreach (var stone in _ingameChaostone.GetChaostoneDatas())
        {
            var icon = IconAt(stone.ChaostonePosition);
            // Shows the final power at once. SetPower changes the shown number only, not the
            // stone's own value.
            icon.SetPower(_ingameChaostone.GetFinishChaostoneValue(stone.ChaostonePosition).Total);
            icon.StangingSkip(isFinish);
            // Comes after the icon's own skip, which has put its gain away. The first hero's
            // stones end up activated and the others at rest.
            if (!isFinish) icon.Play(stone.CharaPosition == CharaPosition.Chara1 ? PlayKey.Activation_In : PlayKey.On);
        }
    }

    void DisplayIconChaostone()
    {
        // The trigger fires for empty places too: with three stones in five places, the last two
        // firings find the queue empty and do nothing.
        if (_queueIconChoastones.TryDequeue(out var icon)) icon.Play(PlayKey.In);
    }

    /// <summary>
    /// First throws when no slot has the place, so callers pass places of the row.
    /// </summary>
    StandardBattleIngameMainInGameIconChaostone IconAt(ChaostonePosition position) =>
        _linkChaostones.First(slot => slot.ChaostonePosition == position).IconChaostone;
}
