/*
 * Shows the event points won in a battle and counts them onto the event's total. Set must come
 * first, since it stores the two numbers that the count works from. TaskDisplayResult then plays
 * the first motion, whose triggers start the count and later cut it short, and TaskDisplayReward
 * plays the second motion.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The points of a battle counted onto the event's, and then the rewards that come next.</summary>
public sealed class StandardBattleIngameClassEventResult : StandardBattleIngameMainAnimationBase
{
    const int CountSound = 89;

    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;
    [Field] StandardBattleIngameClassEventEventNum01 _numBasePoint = null!, _numPlusPoint = null!, _numGetPoint = null!, _numTotalPoint = null!;
    [Field] StandardBattleIngameClassEventReward _rewardNext = null!, _rewardFeature = null!;
    [Field] StandareBattleIngameClassEventResultJudge _resultJudge = null!;
    [Field] StandardBattleIngameButton _buttonRewardList = null!;

    int _eventPointTotal, _eventPointGet;
    bool _isCountStop;

    public void SetButtonAction(Action<ButtonAction> action) => _buttonRewardList.SetButtonAction(action);

    public void Set(StandardBattleIngameClassEventResultData data)
    {
        (_eventPointTotal, _eventPointGet) = (data.EventPtTotal, data.EventPtGet);
        _numBasePoint.SetValue(data.EventPtBase);
        _numPlusPoint.SetValue(data.EventPtPlus);
        _numGetPoint.SetValue(data.EventPtGet);
        // Starts from the total before this battle: with a total of 1500 and 300 won, 1200 is
        // shown first.
        _numTotalPoint.SetValue(data.EventPtTotal - data.EventPtGet);
        _resultJudge.SetStartAnimationKey(data.Judge);
        _rewardNext.Set(data.RewardData.NextReward);
        _rewardFeature.Set(data.RewardData.FeatureReward);
    }

    public Task TaskDisplayResult(CancellationToken token)
    {
        // The first trigger starts the count and the second ends it. A third would find the queue
        // empty and throw, so the motion may fire two at most.
        Queue<Action> steps = new([() => TaskPlayCount(token).Forget("event points"), CountCommit]);
        _actionTrigger.ActionTrigger = () => steps.Dequeue()();
        return TaskPlay(PlayKey.In01, token);
    }

    public Task TaskDisplayReward(CancellationToken token) => TaskPlay(PlayKey.In02, token);

    void CountCommit() => _isCountStop = true;

    async Task TaskPlayCount(CancellationToken token)
    {
        // With 0 points won, Set has already shown the final total, so neither count nor sound is
        // needed.
        if (_eventPointGet < 1) return;
        // The count runs between the two events of the first motion.
        var events = Anim.Clips.First(static clip => clip.Name == nameof(PlayKey.In01)).Events;
        // The clip needs at least two events, in order of time: at 0.5 and 2.0 seconds they give a
        // count of 1.5 seconds.
        var (start, countUpTime) = (Clock.UnscaledTime, events[1].Time - events[0].Time);
        SoundManager.PlaySe01Common(CountSound);
        try
        {
            for (var share = 0.0; share < 1 && !_isCountStop; share = (Clock.UnscaledTime - start) / countUpTime)
            {
                // The cast drops the fraction. With 300 of 1500 won, a share of 0.5 shows 1200 +
                // 150 = 1350.
                _numTotalPoint.SetValue(_eventPointTotal - _eventPointGet + (int)(_eventPointGet * share));
                await Frames.Next(token);
            }
            // The last frame rarely falls on a share of exactly 1, and CountCommit may stop the
            // loop early, so the full total is written here.
            _numTotalPoint.SetValue(_eventPointTotal);
        }
        finally
        {
            // Reached on cancellation too, so the sound does not outlast the count.
            if (SoundManager.IsReady) SoundManager.StopSe01Common(CountSound);
        }
    }
}
