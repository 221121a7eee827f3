/*
 * Displays an affinity gauge and counts a group of them up together. Fill gives each gauge its
 * data and shows the starting state, so it has to run before TaskCountUp. From there progress goes
 * to each gauge's update object, which calls back into SetGauge to redraw.
 */
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>An affinity's level, its bar, and the points that are missing to the next level.</summary>
public abstract class StandardBattleIngameMainGaugeBase : Component
{
    const double STAGING_TIME_DEAMESS = 1;
    const int LevelUpSound = 29, CountSound = 35;

    [Field] Image _imageGauge = null!;
    [Field] SpriteNumViewBase _numLevel = null!, _numExp = null!;
    [Field] SceneObject _objectMissing = null!, _objectMax = null!;
    [Field] Text _textAdd = null!;
    [Field] Animator _animator = null!;

    /// <summary>None for one that has nothing to count.</summary>
    StandardBattleIngameGaugeUpdateData? _update;

    /// <summary>As it is shown.</summary>
    public StandardBattleIngameGauge Gauge { get; private set; }

    /// <summary>Those that are left over are hidden.</summary>
    public static void Fill(IReadOnlyList<StandardBattleIngameMainGaugeBase> gauges, IReadOnlyList<StandardBattleIngameResult.ResultGaugeData> datas)
    {
        foreach (var (i, gauge) in gauges.Index()) gauge.Object.SetActive(i < datas.Count);
        // Zip pairs by position and stops at the shorter list, so the gauges hidden above receive
        // no data.
        foreach (var (gauge, data) in gauges.Zip(datas)) gauge.SetInitData(data);
    }

    /// <summary>A skip shows the end at once, and is no failure.</summary>
    public static async Task TaskCountUp(IEnumerable<StandardBattleIngameMainGaugeBase> gauges, CancellationToken skip)
    {
        // With nothing to count, neither the sound nor the second of waiting takes place.
        if (gauges.Where(static gauge => gauge._update != null).ToList() is not [_, ..] counting) return;
        SoundManager.PlaySe01Common(CountSound);
        try { await StagingMoves.Over(STAGING_TIME_DEAMESS, progress => counting.ForEach(gauge => gauge._update!.Update(progress)), skip); }
        catch (OperationCanceledException)
        {
            // Fix brings each gauge to its end at once. The objects may already be destroyed when
            // the token is cancelled, and those are passed over.
            foreach (var gauge in counting.Where(static gauge => !gauge.Object.IsDestroyed)) gauge._update!.Fix();
        }
        // Reached after a full count and after a skip alike, so the counting sound does not run
        // on.
        if (SoundManager.IsReady) SoundManager.StopSe01Common(CountSound);
    }

    protected virtual void SetInitData(StandardBattleIngameResult.ResultGaugeData data)
    {
        var update = new StandardBattleIngameGaugeUpdateData(data) { ActionGauge = SetGauge };
        // Draws the state before the gain, for a gauge at its maximum too, although that one is
        // then left out of the count.
        update.Update(0);
        _update = data.IsMax ? null : update;
        _textAdd.Value = data.IsMax ? "" : $"+{data.Add:N0}";
    }

    void SetGauge(StandardBattleIngameGauge gauge)
    {
        (Gauge, _imageGauge.FillAmount) = (gauge, gauge.Fill);
        _numLevel.SetValue(gauge.CountValue);
        // Shows what is missing, not what is there: Max 100 and Current 30 give 70.
        _numExp.SetValue(gauge.Max - gauge.Current);
        _objectMissing.SetActive(gauge.Max > 0);
        // A Max of 0 means that there is no next level, and swaps the missing points for the
        // maximum sign.
        _objectMax.SetActive(gauge.Max == 0);
        if (gauge.IsCountUp) PlayLevelUp();
    }

    void PlayLevelUp()
    {
        _animator.Play(nameof(PlayKey.In));
        SoundManager.PlaySe01Common(LevelUpSound);
    }
}
