using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A hero on the stage, with the moves of a battle. Lengths are in units of the figures.</summary>
public sealed partial class StandardBattleIngameCharaSpinePlayer : StandardBattleIngameCharaSpineBase
{
    const float POSITION_ADD_X = 30, STANGING_ATTACK_POSITION_CORRECT = 6.15f;
    const double STANGING_ATTACK_MOVE_TIME = .35, STANGING_ATTACK_BACK_TIME = .25, STANGING_SUMMARIZE_MOVE_TIME = 2;
    const string BackStep = "01_Btlmtn_008_BackStep", FrontStep = "01_Btlmtn_010_FrontStep";

    /// <summary>The motion of who has lost, and the moments at which its knee is on the ground and at which the result comes; a little later it
    /// looks up.</summary>
    const string Lost = "01_Btlmtn_012_ResultLose";
    const float Down = .5f, Bowed = 1.5f;

    /// <summary>How slowly it lowers its head at last.</summary>
    const float Sinking = .4f;

    static readonly Vector2 Wings = new(POSITION_ADD_X, 0), Reach = new(-STANGING_ATTACK_POSITION_CORRECT, 0);

    /// <summary>Of one without comrades, who has the place beside the result for itself.</summary>
    static readonly Vector2 Lone = new(9, 3.2f);

    const float LoneBesideResult = 1.04f;

    /// <summary>The same for who has lost, and is on a knee above the buttons.</summary>
    static readonly Vector2 Beaten = new(7.9f, 3.9f);
    const float BeatenBesideResult = 1.05f;

    /// <summary>Of whoever would be too far off to be seen.</summary>
    const float Dimness = .26f;

    [Field] StandardBattleIngameCharaSpineParticleEffect[] _particleEffects = null!;
    [Field] HitEffect _aura = null!;

    /// <summary>Beside its place: where nothing of the result covers it.</summary>
    [Field] Vector2 _victory;

    Rig? _skeletonDataAssetClothes;
    CChara _chara;
    SKColor _colour;
    float _breadth;
    int _damage;

    public Action<bool> ActionEventEnemyDamageMotion { get; set; } = null!;
    public Action<CharaPosition, int, EventEffectType> ActionEventEnemyEffect { get; set; } = null!;

    public Action<CharaPosition> ActionEventTrial { get; set; } = null!;

    /// <summary>Only the special attack moves the camera.</summary>
    public Action<bool>? ActionEventCameraZoom { get; set; }

    public Action<CharaPosition, bool> ActionChaostoneActivation { get; set; } = null!;
    public Action<CharaPosition, CancellationToken> ActionChaostoneAdvantageGain { get; set; } = null!;

    public override Task TaskInitialize(CancellationToken token)
    {
        Offset = Wings;
        return base.TaskInitialize(token);
    }

    /// <summary>Put on after the battle. Until shortly before, what is seen needs their room.</summary>
    public void SetClothSpine(Rig? clothes)
    {
        _skeletonDataAssetClothes = clothes;
        if (clothes != null) Pixels.Spare(clothes.Atlas);
    }

    /// <param name="colour">of its strokes</param>
    /// <param name="breadth">of its weapon, which raised from nearby would hide the enemy</param>
    public void SetChara(CChara chara, SKColor colour, float breadth) => (_chara, _colour, _breadth) = (chara, colour, breadth);
    public void SetDamage(int damage) => _damage = damage;

    /// <summary>The stroke through the whole place is all that one sees of a blow: the weapon's own small arc would hang in the air beside it.</summary>
    public void LeaveOutArc()
    {
        if (Figure.Rig is { } rig)
            SetSkeletonDataAsset(rig with { Parameters = [.. rig.Parameters.Select(static p => p.Name == "Trail" ? p with { Max = 0 } : p)] });
    }

    /// <summary>Nobody breathes in time with another.</summary>
    public void SetMotionIdle() => SetAnimation(BattleMotion.Idle, true).Seek((int)Position * .37f);
    public void SetMotionDash() => SetAnimation(BattleMotion.Dash, true);

    public bool IsAlone { get; set; }

    /// <summary>From where it strikes for the last time.</summary>
    public Vector2 GetStrikingPosition() => GetOriginPosition() + Reach;

    /// <summary>So far from its place it waits after the last blow, out of reach of its own weapon.</summary>
    public Vector2 StepBack => _facing * _ready + new Vector2(2.5f, 0);

    /// <summary>Where it holds its weapon now, on the stage.</summary>
    public Vector2 Weapon => GetOriginPosition() + Offset + (Stance + (GetGrip() ?? default)) * Size;

    /// <summary>A point beside its place, carried out of sight to the right.</summary>
    public Vector2 GetStangingWorldPosition(Vector2 beside) => GetOriginPosition() + beside + Wings;

    /// <summary>Sees that the last blow was not enough.</summary>
    public void Despair() => SetAnimation(BattleMotion.Spent, false);

    public void Triumph() => SetAnimation(BattleMotion.Triumph, false);

    /// <summary>Raises the weapon against a blow, too late.</summary>
    public void Guard() => SetAnimation(BattleMotion.Guard, false);

    public void PrepareClothes()
    {
        if (_skeletonDataAssetClothes == null) return;
        if (IsAlone && !IsWin) Pixels.Prepare(_skeletonDataAssetClothes.Atlas);
        else Pixels.PrepareHalf(_skeletonDataAssetClothes.Atlas);
        // They need room while that of the last blow is still taken.
        Garbage.Expect(_skeletonDataAssetClothes.Atlas.Info.BytesSize64);
    }

    public void PlayStangingResultPose()
    {
        if (IsWin) Celebrate();
        var key = IsWin ? "01_Btlmtn_011_ResultWin" : Lost;
        if (IsActive)
        {
            // beside comrades there is no room to reach out
            var play = SetAnimation(key + "_In", IsWin || !IsAlone ? Rest : () => SetAnimation(BattleMotion.Grasp, Rest));
            if (IsWin) return;
            // It went down when it lost the suit.
            play.Seek(Bowed);
            Figure.Player?.Blinks = false;
        }

        void Rest() => Figure.Play(key + "_Loop", true, fade: IsWin ? Blend : Sinking);
    }

    /// <summary>From where it has gone down to beside the result.</summary>
    public Task TaskSettle(double seconds, CancellationToken token)
    {
        var (from, size) = (Stance, Size);
        Celebrate();
        var (to, grown) = (Stance, Size);
        return StagingMoves.Over(seconds, share =>
        {
            Stance = Vector2.Lerp(from, to, share);
            Grow(float.Lerp(size, grown, share));
        }, token);
    }

    /// <summary>Both points are given as the places are.</summary>
    public async Task TaskPlayStangingSummraize(Vector2 set, Vector2 target, CancellationToken token)
    {
        SetMotionDash();
        Offset = set - GetOriginPosition();
        await MoveTo(target - GetOriginPosition(), STANGING_SUMMARIZE_MOVE_TIME, token);
        await Played(Pose(), token);
    }

    /// <summary>Back to its own place, for the result.</summary>
    public async Task TaskPlayStangingSummraizeEnd(double seconds, CancellationToken token)
    {
        SetAnimation(BackStep, false);
        Celebrate();
        await MoveTo(Vector2.Zero, seconds, token);
        PlayStangingResultPose();
    }

    public override void StangingSkip(bool isFinish)
    {
        SetAlpha(1);
        ResetSortingOrder();
        if (isFinish) PrepareClothes();
        if (Position != CharaPosition.Chara1) StandBehind();
        else if (isFinish) Grow(1);
        else AwaitFinish(kneels: false);
        Offset = Vector2.Zero;
        Soar(0);
        foreach (var sparks in _particleEffects) sparks.Object.SetActive(false);
        if (isFinish) EndBlaze();
        _aura.Hide();
        ResetGainEffectAnimationTrigger();
        SetAnimation(isFinish || Position != CharaPosition.Chara1 ? BattleMotion.Idle : BattleMotion.PoseLoop, true);
    }

    protected override void SetInitMotion() => SetMotionIdle();
    protected override void EventActionEffect(EventEffectType type) => ActionEventEnemyEffect(Position, _damage, type);
    protected override void EventActionTrial() => ActionEventTrial(Position);
    protected override void EventActionCamera(bool isZoomIn) => ActionEventCameraZoom?.Invoke(isZoomIn);
    protected override void PlaySound03(AttackCue cue) => cue.PlaySound(_chara);

    protected override void EventActionMotion(EventMotionType type, bool isIn)
    {
        if (type == EventMotionType.Damage) ActionEventEnemyDamageMotion(isIn);
    }

    void Celebrate()
    {
        var isBeaten = IsAlone && !IsWin;
        Stance = isBeaten ? Beaten : IsAlone ? Lone : _victory;
        Grow(isBeaten ? BeatenBesideResult : IsAlone ? LoneBesideResult : 1);
    }

    /// <summary>The farther off it stands, the smaller and the more in the dark.</summary>
    void Grow(float size)
    {
        TransformCharactor.LocalScale = new(size, size, 1);
        Shade(Math.Clamp(1 - size * Growth, 0, 1) * Dimness);
    }

    Task GrowTo(float size, double seconds, CancellationToken token)
    {
        var before = TransformCharactor.LocalScale.X;
        return StagingMoves.Over(seconds, share => Grow(float.Lerp(before, size, share)), token);
    }

    RigPlay Pose() => SetAnimation(BattleMotion.PoseIn, () => SetAnimation(BattleMotion.PoseLoop, true));

    Task MoveTo(Vector2 offset, double seconds, CancellationToken token) => StagingMoves.Dash(TransformCharactor, Offset, offset, seconds, token);
    void Say(int firstVoice, int choices) => SoundManager.PlayVoice01Type01((int)_chara, firstVoice + Dice.Shared.Next(choices), null);
    StandardBattleIngameCharaSpineParticleEffect SparksOf(SkillTarget target) => _particleEffects.First(sparks => sparks.SkillTarget == target);
}
