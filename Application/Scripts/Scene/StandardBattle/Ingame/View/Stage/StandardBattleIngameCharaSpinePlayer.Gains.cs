using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    const double GainMotionTime = 3, ChargeTime = .24, ChargeStay = .46, FlinchTime = .42;
    const string Joy = "02_Resmtn_003_Joy";

    /// <summary>Of whoever strikes, wherever that one stood before.</summary>
    const float Striking = 1.18f;

    /// <summary>Of those who help another to strike: the larger they are seen, the farther they come, so that nobody covers another.</summary>
    const float Charge = 10, Smallest = .3f;

    readonly Cancellation _particleEffectDisposable = new();
    int _charges;
    bool _isGainOneShot, _isGainExecuted, _isGainMotionBattleSkill;

    /// <summary>How it strikes this time.</summary>
    public StrikeWay Way { get; private set; } = StrikeWay.Usual;

    public void SetGainMotionBattleSkill() => _isGainMotionBattleSkill = true;

    public void ResetGainEffectAnimationTrigger()
    {
        _particleEffectDisposable.TaskCancel();
        Overlay(null);
    }

    /// <summary>Once it has stepped out to attack, it shows one more gain, and that without a motion.</summary>
    /// <param name="spot">on the stage, from where it strikes; none for whoever only helps another from behind</param>
    public void PlayGainEffect(SkillTarget skillTarget, Vector2? spot)
    {
        if (_isGainExecuted) return;
        _isGainExecuted = _isGainOneShot;
        SparksOf(skillTarget).Play();
        if (_isGainExecuted) return;
        _particleEffectDisposable.CreateCancellationTokenSource(Object.Token);
        DashForward(_particleEffectDisposable.Token).Forget("charge");
        Rest(_particleEffectDisposable.Token).Forget("gain");

        async Task Rest(CancellationToken token)
        {
            await Frames.Delay(GainMotionTime, token);
            SetMotionIdle();
        }

        async Task DashForward(CancellationToken token)
        {
            var isLinked = !_isGainMotionBattleSkill;
            Way = StrikeWay.Of(_charges++);
            SetSortingOrder(spot == null ? _spot.Order : BeforeAll);
            if (isLinked) SetAnimation(BattleMotion.Win, false);
            else SetAnimation(Joy, SetMotionIdle);
            Overlay(isLinked || spot == null ? null : Way.Motion);
            var size = (spot == null ? _spot.Size : Striking) / Growth;
            GrowTo(size, ChargeTime, token).Forget("charge");
            var charge = spot - GetOriginPosition() - Stance * size + (isLinked ? default : Way.From);
            await MoveTo(charge ?? new(Charge * (Smallest - _spot.Size), 0), ChargeTime, token);
            // that motion has no blow of its own
            if (isLinked) ActionEventTrial(Position);
            await Frames.Delay(ChargeStay, token);
            SetSortingOrder(_spot.Order);
            Overlay(null);
            GrowTo(_spot.Size / Growth, STANGING_ATTACK_BACK_TIME, token).Forget("charge");
            await MoveTo(Vector2.Zero, STANGING_ATTACK_BACK_TIME, token);
        }
    }

    public override void LookOn(double seconds, double after = 0)
    {
        base.LookOn(seconds, after);
        if (seconds > 0) BurnOut(after, Object.Token).Forget("strength of who is not seen");
    }

    /// <summary>It burns as long as one sees it.</summary>
    async Task BurnOut(double after, CancellationToken token)
    {
        if (after > 0) await Frames.Delay(after, token, unscaled: true);
        _aura.Hide();
        foreach (var sparks in _particleEffects) sparks.Object.SetActive(false);
    }

    /// <summary>Lies over the usual motion; none leaves that alone.</summary>
    void Overlay(string? motion)
    {
        Figure.Player?.Switch(1, motion != null);
        if (motion != null) Figure.Player?.Play(1, motion, false, fade: Blend);
    }

    /// <summary>Whoever does not strike staggers under the enemy's blow.</summary>
    public async Task Flinch(CancellationToken token)
    {
        if (Figure.Player?.Playing(0) is not { } now || now.Clip.Name is not (BattleMotion.Idle or BattleMotion.Win or BattleMotion.PoseIn)) return;
        var hurt = SetAnimation(BattleMotion.DamageIn, false);
        await Frames.Delay(FlinchTime, token);
        if (!hurt.IsReplaced) SetAnimation(BattleMotion.DamageOut, SetMotionIdle);
    }

    /// <summary>A pose for whoever only waits.</summary>
    public void Taunt()
    {
        if (Figure.Player?.Playing(0)?.Clip.Name == BattleMotion.Idle) SetAnimation(BattleMotion.PoseIn, SetMotionIdle);
    }

    /// <summary>It points its weapon at the enemy, and its strength flares up.</summary>
    public void Rally(SKColor colour)
    {
        _aura.Play(colour);
        SetAnimation(BattleMotion.Rally, SetMotionIdle);
    }

    /// <summary>It draws its weapon back, and trembles with what it holds until it strikes.</summary>
    public void Gather(SKColor colour)
    {
        _aura.Play(colour);
        if (Figure.Player?.Playing(0)?.Clip.Name is BattleMotion.Idle or BattleMotion.PoseIn) SetAnimation(BattleMotion.Brace, SetMotionIdle);
    }
}
