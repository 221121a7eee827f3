/*
 * Directs the front of the stage: the cut-ins with their letter and gains, the blows, and the
 * cut-in of the finish. Stones, cut-in data and callbacks are handed over first, since the playing
 * methods read them. A blow takes two calls: AwaitDamage leaves its colour, force and kind, and
 * TaskPlayDamage uses them for the number while it lowers the gauge and raises the total.
 * StangingSkip takes the parts to just before the last blow or past it.
 */
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What lies before the fighters: the cut-ins, the damage and the enemy's gauge.</summary>
public sealed class StandardBattleIngameCharaEffectFrontView : Component, IStandardBattleIngameSkip
{
    /// <summary>Numbers are read against the dark.</summary>
    const float Brightness = .12f;

    /// <summary>The last blow is seen before one reads what it has done.</summary>
    const double UntilLastNumber = .22;

    static readonly SKColor Gold = new(0xFF, 0xC8, 0x32);

    [Field] StandardBattleIngameCharaEffectFrontBattleSkill _battleSkill = null!;
    [Field] StandardBattleIngameCharaEffectFrontAnimationBase _letter = null!;
    [Field] StandardBattleIngameCharaEffectFrontEnemyGauge _enemyGauge = null!;
    [Field] StandardBattleIngameCharaEffectFrontFinishCutIn _finishCutIn = null!;
    [Field] StandardBattleIngameCharaEffectFrontDamage _damage = null!;
    [Field] StandardBattleIngameCharaEffectFrontTotalDamage _totalDamage = null!;
    [Field] StandardBattleIngameCharaEffectFrontGain _gain = null!;

    /// <summary>
    /// Its Begins() decides whether a gain opens a new sum or joins the running one.
    /// </summary>
    readonly JointGain _joint = new();
    StandardBattleIngameChaostone _stones = null!;
    int _sum;
    /// <summary>
    /// Left by AwaitDamage for TaskPlayDamage, like _isShot; both hold until the next AwaitDamage.
    /// </summary>
    float _force = 1;
    bool _isShot;
    /// <summary>
    /// Only ever lowered here, so a release that comes before TaskPlayBattleStartEnd is not lost:
    /// the wait then ends at once.
    /// </summary>
    bool _isEnemyGaugeWait = true;

    /// <summary>A cut-in is about to cover the stage.</summary>
    public Action ActionCovering { get; set; } = null!;

    /// <summary>That of a stone covers it.</summary>
    public Action<ChaostonePosition> ActionCovered { get; set; } = null!;

    /// <summary>Of the one who strikes from a place.</summary>
    public Func<CharaPosition, SKColor> FuncHeroColour { get; set; } = null!;

    public void SetFunctionPlaySkillPanel(Func<ChaostonePosition, CancellationToken, Task> play) => _battleSkill.FuncTaskPlaySkillPanelInOut = play;

    public void SetBattleSkillChaostoneValuePlus(Func<List<StandardBattleIngameChaostone.GainData>, CancellationToken, Task> count) =>
        _battleSkill.ActionCharaGain = count;

    /// <summary>Before the stones are handed over.</summary>
    public void OverrideClassEventEnemyGauge(StandardBattleIngameCharaEffectFrontEnemyGauge gauge) => _enemyGauge = gauge;

    public void SetCutInData(StandardBattleIngameCutIn cutIn, Func<CChara, SKColor> colourOf)
    {
        _battleSkill.SetCutInData(cutIn, colourOf);
        _finishCutIn.Set(cutIn, colourOf);
    }

    public void SetChaostone(StandardBattleIngameChaostone stones)
    {
        _stones = stones;
        _battleSkill.SetChaostone(stones);
        _totalDamage.SetTotalDamage(stones.TotalDamamge, stones.GetFinishBeforeTotalDamage());
        _enemyGauge.Initialize(stones.EnemyGauge);
    }

    public Task TaskChaostone08Load(CancellationToken token) => Task.WhenAll(_battleSkill.TaskChaostone08Load(token), _finishCutIn.TaskChaostone08Load(token));

    public void ReleaseChaostone08()
    {
        _battleSkill.ReleaseChaostone08();
        _finishCutIn.ReleaseChaostone08();
    }

    public void PrepareBattleSkill() => _battleSkill.PrepareCutIn();

    /// <summary>
    /// ActionCovering is copied at this moment, so it has to be set before the call. ActionCovered
    /// is wrapped, because a stone's cut-in must also clear the gain, which makes the next number
    /// start at its smallest size again.
    /// </summary>
    public async Task TaskPlayBattleSKill(CancellationToken token)
    {
        (_battleSkill.ActionCovering, _battleSkill.ActionCovered) = (ActionCovering, stone =>
        {
            ActionCovered(stone);
            _gain.Clear();
        });
        await _battleSkill.TaskPlay(PlayKey.In, token);
        // Has to be set before the cut-ins play: _battleSkill decides when the letter leaves. The
        // letter's entrance is not awaited, so it runs alongside the first cut-in.
        _battleSkill.FuncTaskLetterOut = () => _letter.TaskPlay(PlayKey.Out, token);
        _letter.Play(PlayKey.In);
        await _battleSkill.TaskPlayCutIn(token);
    }

    /// <summary>The row of stones tells what each has gained, and this what it comes to.</summary>
    public void ShowGain(int value)
    {
        // Returning before Begins() keeps an empty gain from opening or prolonging a group.
        if (value <= 0) return;
        var isFirst = _joint.Begins();
        // Gains of 300 and 200 in one group show 300 and then 500; a gain of 100 that opens the
        // next group shows 100.
        _sum = value + (isFirst ? 0 : _sum);
        _gain.Show(_sum, Gold, !isFirst);
    }

    /// <param name="force">1 for a usual blow</param>
    public void AwaitDamage(CharaPosition position, float force, bool isShot)
    {
        _damage.SetColor(FuncHeroColour(position).Mix(SKColors.White, Brightness));
        (_force, _isShot) = (force, isShot);
    }

    public Task BattleSkillGainAction(SkillTarget skillTarget, CancellationToken token) => _battleSkill.GainEffect(skillTarget, token);
    public void StrikeEnemyGauge() => _enemyGauge.Strike();
    public void ShowRestOfEnemyGauge() => _enemyGauge.Cling();
    public void ReleaseEnemeyGaugeWait() => _isEnemyGaugeWait = false;

    public async Task TaskPlayBattleStartEnd(CancellationToken token)
    {
        await Frames.While(() => _isEnemyGaugeWait, token);
        await TaskPlayEnemyGauge(PlayKey.In, token);
    }

    /// <summary>
    /// Out takes its own virtual method, so that a gauge put in by OverrideClassEventEnemyGauge can
    /// leave in its own way or stay.
    /// </summary>
    public Task TaskPlayEnemyGauge(PlayKey key, CancellationToken token) =>
        Task.WhenAll(_totalDamage.TaskPlay(key, token), key == PlayKey.Out ? _enemyGauge.TaskEnemyGaugeOut(token) : _enemyGauge.TaskPlay(key, token));

    public Task TaskPlayEnemyGaugeResultIn(CancellationToken token) => _enemyGauge.TaskEnemyGaugeReulstAddDisplay(token);
    public Task TaskPlayEnemyGaugeForceOut(CancellationToken token) => _enemyGauge.TaskEnemyGaugeForceOut(token);
    public void PrepareFinishCutIn() => _finishCutIn.PreparePicture();
    public Task TaskPlayFinishCutIn(CancellationToken token) => _finishCutIn.TaskEnter(PlayKey.InOut, token);

    public async Task TaskPlayDamage(int value, bool isFinish, CancellationToken token)
    {
        // Replaces the hero's colour from AwaitDamage, so it has to come after that call.
        if (isFinish) _damage.SetColor(Gold);
        // The product sets the size of a usual number: a strength of 1.2 with force 1 gives 1.15 +
        // 0.75 × 0.2 = 1.3. The last number ignores it.
        _damage.SetValue(value, isFinish, _isShot, _stones.GetStrength(value) * _force);
        _enemyGauge.Decrease(isFinish);
        _totalDamage.Add(value);
        // Only the number is held back; gauge and total have already changed. The delay is
        // unscaled, so slowed time does not stretch it.
        if (isFinish) await Frames.Delay(UntilLastNumber, token, unscaled: true);
        await _damage.TaskPlay(PlayKey.InOut, token);
    }

    public void StangingSkip(bool isFinish)
    {
        // The array takes its element type from _letter, which is declared as the base of the
        // others; without it the type would have to be written out.
        foreach (var part in new[] { _battleSkill, _letter, _enemyGauge, _totalDamage, _finishCutIn, _damage, _gain }) part.StangingSkip(isFinish);
        // Short of the finish, the last blow is still to be played, so gauge and total come back
        // in with the values the skip has just given them.
        if (isFinish) return;
        _enemyGauge.Play(PlayKey.In);
        _totalDamage.Play(PlayKey.On);
    }
}
