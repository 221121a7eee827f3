/*
 * Presents the outcome of an event battle in steps that the caller awaits one by one. Set comes
 * first: it fills in the numbers and the coming rewards and keeps the totals that the count needs.
 * TaskDisplayResult then counts the total up in time with an animation clip, TaskDisplayCardGet
 * replays the card timeline, and TaskDisplayReward brings in the reward panel and, if asked, the
 * bonus effect.
 */
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The points of a battle counted onto the event's, the rewards that come next, and what follows from them.</summary>
public sealed class StandardBattleIngameClassEventResult : Component
{
    const int CountSound = 89, BonusSound = 90;
    const string CountState = "In01";

    [Field] Animator _animator = null!, _pointPanel = null!, _rewardPanel = null!, _effectBonus = null!;
    [Field] EventTopSpriteNum _numBasePoint = null!, _numPlusPoint = null!, _numGetPoint = null!, _numTotalPoint = null!;
    [Field] EventRewardView _rewardNext = null!, _rewardFeature = null!;
    [Field] SceneObject _win = null!, _continue = null!;
    [Field] Text _textRest = null!;
    [Field] OskorButton _buttonRewardList = null!;
    [Field] GashaTimelineController _gashaTimelineController = null!;

    (int Before, int After) _points;
    int _triggers;

    public Observable<Unit> OnClickRewardList => _buttonRewardList.OnClickAsObservable();
    public GashaTimelineController Timeline => _gashaTimelineController;

    public Task Set(StandardBattleIngameScene.SceneArgsClassEvent args, CancellationToken token)
    {
        var result = args.EventBattleResult;
        var (before, after) = _points = result.EventPtResult;
        var plus = Math.Max(result.SpecialEffectBonus, 0);
        // The base is what is left after the bonus, so base and bonus add up to the points won.
        _numBasePoint.SetValue(after - before - plus);
        _numPlusPoint.SetValue(plus);
        _numGetPoint.SetValue(after - before);
        // Starts at the old total; TaskDisplayResult raises it to the new one.
        _numTotalPoint.SetValue(before);
        _win.SetActive(result.IsWin);
        _continue.SetActive(!result.IsWin);
        _textRest.Value = $"{args.RestHp:N0} / {args.MaxHp:N0}";

        var ahead = EventRewardInfo.Of(args.ClassEventModel).FindAll(reward => reward.MinEventPt > after);
        // The next reward is measured from the new total, the featured one from 0. Either view is
        // hidden when no such reward lies ahead.
        return Task.WhenAll(Show(_rewardNext, ahead.FirstOrDefault(), after), Show(_rewardFeature, ahead.Find(static reward => reward.IsFeatureReward), 0));

        Task Show(EventRewardView view, EventRewardInfo? reward, int countedFrom)
        {
            view.Object.SetActive(reward != null);
            if (reward != null) view.Set(reward, reward.Missing(countedFrom));
            return Task.CompletedTask;
        }
    }

    public async Task TaskDisplayResult(CancellationToken token)
    {
        await Enter(_pointPanel, token);
        var (before, after) = _points;
        // Without a gain the total already shows the right number.
        if (after == before) return;
        // The clip needs at least two events: the first starts the count, and the time between the
        // two is its length.
        var events = _animator.Clips.First(static clip => clip.Name == CountState).Events;
        // Hooked up before the clip starts, so that its first event is not missed.
        GetComponent<StandardBattleIngameActionTrigger>()!.ActionTrigger = () => _triggers++;
        _animator.Pose(CountState);
        await Frames.Until(() => _triggers > 0, token);
        SoundManager.PlaySe01Common(CountSound);
        // With events at 0.5 and 2.0 seconds the count lasts 1.5 seconds; going from 100 to 180, a
        // share of 0.5 shows 140. Fractions are cut off.
        try { await StagingMoves.Over(events[1].Time - events[0].Time, share => _numTotalPoint.SetValue(before + (int)((after - before) * share)), token); }
        finally
        {
            // Runs on cancellation as well, so the counting sound does not go on; the sound
            // manager may be gone by then.
            if (SoundManager.IsReady) SoundManager.StopSe01Common(CountSound);
        }
        // Sets the exact total, whatever the last step of the count has shown.
        _numTotalPoint.SetValue(after);
    }

    public async Task TaskDisplayCardGet(CancellationToken token)
    {
        Timeline.Object.SetActive(true);
        // The timeline gets one frame after being switched on before it is replayed.
        await Frames.Next(token);
        await Timeline.ReplayTimeLine(token);
        Timeline.Object.SetActive(false);
    }

    public async Task TaskDisplayReward(bool isBonus, CancellationToken token)
    {
        await Enter(_rewardPanel, token);
        if (!isBonus) return;
        SoundManager.PlaySe01Common(BonusSound);
        await Enter(_effectBonus, token);
    }

    static Task Enter(Animator part, CancellationToken token)
    {
        part.Object.SetActive(true);
        return part.In(token);
    }
}
