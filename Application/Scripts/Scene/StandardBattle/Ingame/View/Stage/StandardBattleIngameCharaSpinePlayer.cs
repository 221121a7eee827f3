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
    const int SpecialVoice = 72;
    const string BackStep = "01_Btlmtn_008_BackStep", FrontStep = "01_Btlmtn_010_FrontStep";

    static readonly Vector2 Wings = new(POSITION_ADD_X, 0), Reach = new(-STANGING_ATTACK_POSITION_CORRECT, 0);

    /// <summary>Of one without comrades, who has the place beside the result for itself.</summary>
    static readonly Vector2 Lone = new(9, 3.2f);

    const float LoneBesideResult = 1.04f;

    /// <summary>Of the one who awaits the finish, beside the enemy.</summary>
    static readonly Vector2 Last = new(10, 1);

    /// <summary>So that the camera, which is near then, has all of it below the gauge.</summary>
    const float BelowGauge = .94f;

    const double FlareSeconds = .8;

    /// <summary>On the wheel of colours, in degrees.</summary>
    const float Orange = 34;

    /// <summary>Of whoever would be too far off to be seen.</summary>
    const float Dimness = .26f;

    /// <summary>By which it grows for the moment of a flare.</summary>
    const float Swelling = .03f;

    /// <summary>The flare with which it rises from its knee; with every second one from then on it thrusts at the enemy, who feels that.</summary>
    const int Rises = 2, Thrusts = 2;

    /// <summary>With so many of them the floor breaks farther.</summary>
    const int Breaks = 5;

    /// <summary>How large it then is, with each flare more, and how suddenly it becomes that.</summary>
    const float Suddenness = 6;
    static readonly float[] _sizes = [1.1f, 1.24f, 1.5f, 1.76f, 1.72f];

    /// <summary>On its knee it has room above the head.</summary>
    const float Kneeling = 1.2f;

    /// <summary>With this one it comes so near that it is seen from the waist up.</summary>
    const int ComesNear = 2;

    /// <summary>Where its face is then, whatever its size, and how high that lies above the feet.</summary>
    static readonly Vector2 Facing = new(8.3f, 5.8f);
    const float FaceHeight = 6.3f;

    /// <summary>How much farther off it stands with the weapon raised, which needs room, and how far it thrusts.</summary>
    const float Raised = 1.5f, Thrust = 1.1f;

    /// <summary>Where the light then burns, which would hide the chest.</summary>
    static readonly Vector2 BesideFist = new(-.9f, -.1f);

    /// <summary>Of the one who leaps at the enemy for the last blow, and the shares of the motion after which that begins and ends.</summary>
    const float Towering = 1.3f, LeapsAt = .62f, StepsBackAt = .88f;

    const double LeapSeconds = .2;

    /// <summary>Of the way up to the enemy: so much lies behind it as the last blow begins, for nothing of it may be out of the picture.</summary>
    const float Ahead = .55f;

    /// <summary>So long a beaten hero is seen under the blow, before that takes the suit.</summary>
    const double Struck = .48;

    /// <summary>How dense the light is in which the suit changes: eyes and mouth shine through.</summary>
    const float Dazzle = 205;

    /// <summary>The layer of motions that only move what hangs down.</summary>
    const int Hanging = 2;

    [Field] StandardBattleIngameCharaSpineEffect _effectTransformCancel = null!;
    [Field] StandardBattleIngameCharaSpineParticleEffect[] _particleEffects = null!;
    [Field] HitEffect _aura = null!, _fire = null!, _charge = null!, _tatters = null!, _embers = null!;

    [Field] FloorCracks _floor = null!;

    /// <summary>Parts a burning hero from the flames of the same colour.</summary>
    [Field] Transform _edge = null!;

    /// <summary>Beside its place: where nothing of the result covers it.</summary>
    [Field] Vector2 _victory;

    Rig? _skeletonDataAssetClothes;
    readonly Cancellation _blazing = new();
    CChara _chara;
    SKColor _colour;
    float _breadth;
    int _damage;

    public Action<bool> ActionEventEnemyDamageMotion { get; set; } = null!;
    public Action<CharaPosition, int, EventEffectType> ActionEventEnemyEffect { get; set; } = null!;

    public Action<CharaPosition> ActionEventTrial { get; set; } = null!;

    /// <summary>Its strength makes the enemy reel; the token ends with the wait for the last blow.</summary>
    public Action<CancellationToken> ActionOverawe { get; set; } = null!;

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

    public async Task TaskPlayStagingSpecialAttackPrepare(Action actionFinishBgDisplay, CancellationToken token)
    {
        AwaitFinish();
        await TaskMoveAttack(GetOriginPosition(), isPositionCorrect: false, token);
        actionFinishBgDisplay();
        SetAnimation(BattleMotion.Kneel, false);
        await Frames.Delay(1, token);
    }

    /// <summary>From close by to before the enemy, while nobody sees it.</summary>
    public void LeaveForeground()
    {
        EndBlaze();
        (Offset, Stance) = (Reach * Ahead, Last);
        Grow(1);
    }

    /// <summary>The motion strikes where it stands, so the hero is carried up to the enemy and back.</summary>
    /// <param name="filling">how large it may become before it is too tall for the picture</param>
    public async Task TaskPlayStagingSpecialAttack(Action actionFinishBgHidden, Func<float> filling, CancellationToken token)
    {
        var play = SetAnimation(BattleMotion.AttackSp);
        await Frames.Delay(.32, token);
        actionFinishBgHidden();
        Say(SpecialVoice, 3);
        await MoveTo(Reach, STANGING_ATTACK_MOVE_TIME, token);
        await Frames.Until(() => play.Progress >= LeapsAt || play.IsReplaced, token);
        await GrowTo(Math.Clamp(filling(), 1, Towering), LeapSeconds, token);
        await Frames.Until(() => play.Progress >= StepsBackAt || play.IsReplaced, token);
        GrowTo(1, STANGING_ATTACK_BACK_TIME, token).Forget("after the leap");
        await Played(play, token);
        SetAnimation(BackStep, IsWin ? SetMotionIdle : () => SetAnimation(BattleMotion.Spent, false));
        await MoveTo(Vector2.Zero, STANGING_ATTACK_BACK_TIME, token);
        ActionChaostoneActivation(Position, false);
    }

    /// <summary>Raises the weapon against a blow, too late.</summary>
    public void Guard() => SetAnimation(BattleMotion.PoseIn, false);

    public void PrepareClothes()
    {
        if (_skeletonDataAssetClothes == null) return;
        Pixels.PrepareHalf(_skeletonDataAssetClothes.Atlas);
        // They need room while that of the last blow is still taken.
        Garbage.Expect(_skeletonDataAssetClothes.Atlas.Info.BytesSize64);
    }

    public async Task TaskPlayStangingTransformCancel(CancellationToken token)
    {
        if (!IsWin)
        {
            SetAnimation(BattleMotion.DamageIn, false);
            _tatters.Play(_colour);
            await Frames.Delay(Struck, token);
        }
        _effectTransformCancel.PlayEffect();
        await Shine(true, .2, token);
        if (Figure.Rig is { } suit) Garbage.Expect(suit.Atlas.Info.BytesSize64);
        SetSkeletonDataAsset(_skeletonDataAssetClothes);
        Celebrate();
        if (IsActive) SetAnimation(BattleMotion.PlainIdle, true);
        await Shine(false, .16, token);
        await Frames.Until(() => _effectTransformCancel.IsPlayEnd, token);
    }

    /// <summary>The figure itself is the light behind which it changes, so that its face is clear until shortly before and at once after that.</summary>
    async Task Shine(bool isComing, double seconds, CancellationToken token)
    {
        try
        {
            await StagingMoves.Over(seconds, share =>
                Figure.Tint = SKColors.White.WithAlpha((byte)(Dazzle * MathF.Pow(isComing ? share : 1 - share, 4))), token);
        }
        finally
        {
            if (!isComing || token.IsCancellationRequested) Grow(Size);
        }
    }

    public void PlayStangingResultPose()
    {
        Celebrate();
        var key = IsWin ? "01_Btlmtn_011_ResultWin" : "01_Btlmtn_012_ResultLose";
        if (IsActive) SetAnimation(key + "_In", () => SetAnimation(key + "_Loop", true));
        if (IsActive && !IsWin) _embers.Play(_colour);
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
        else AwaitFinish();
        Offset = Vector2.Zero;
        foreach (var sparks in _particleEffects) sparks.Object.SetActive(false);
        if (isFinish) EndBlaze();
        if (isFinish || Position != CharaPosition.Chara1) _aura.Hide();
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

    /// <summary>Its strength flares up again and again, until it strikes.</summary>
    void AwaitFinish()
    {
        Stance = Last;
        Grow(BelowGauge);
        _blazing.CreateCancellationTokenSource(Object.Token);
        var fire = Fire(_colour);
        _fire.Play(fire);
        _charge.Play(fire);
        _edge.Object.SetActive(true);
        Figure.Player?.Switch(Hanging, true);
        Figure.Player?.Play(Hanging, BattleMotion.Updraft, true, fade: .5f);
        Blaze(_blazing.Token).Forget("strength before the finish");

        async Task Blaze(CancellationToken token)
        {
            var (at, size) = (Last, Kneeling);
            for (var flare = 0; ; flare++)
            {
                var (fromAt, fromSize) = (at, size);
                var step = flare - Rises;
                if (flare < Breaks) _floor.Deepen(fire);
                var isThrust = step >= 0 && step % Thrusts == 0;
                if (step == 0) PreparePicture();
                if (step == 1) Figure.Player?.Blinks = false;
                var isBack = isThrust && _breadth > 0;
                if (step >= 0) size = _sizes[isBack ? 0 : Math.Min(step, _sizes.Length - 1)];
                if (isBack) at = Last + new Vector2(_breadth, 0);
                else if (step >= ComesNear) at = Facing + new Vector2(isThrust ? Raised : 0, -FaceHeight * size);
                if (isThrust)
                {
                    Pose();
                    ActionOverawe(token);
                }
                else if (step > 0) SetAnimation(BattleMotion.BraceLoop, true);
                await StagingMoves.Over(FlareSeconds, share =>
                {
                    var arrived = MathF.Min(1, share * Suddenness);
                    var grown = float.Lerp(fromSize, size, arrived) * (1 + Swelling * MathF.Sin(share * MathF.PI));
                    Grow(BelowGauge * grown);
                    var thrust = isThrust ? Thrust * MathF.Sin(MathF.Min(1, share * Suddenness / 2) * MathF.PI) : 0;
                    Stance = (Vector2.Lerp(fromAt, at, arrived) - new Vector2(thrust, 0)) / grown;
                    if (GetGrip() is { } grip) _charge.Transform.LocalPosition = new(isThrust || step < 0 ? grip : grip + BesideFist, 0);
                }, token);
            }
        }
    }

    /// <summary>A red hero would melt into a fire of the same red.</summary>
    static SKColor Fire(SKColor colour)
    {
        colour.ToHsl(out var hue, out var saturation, out var light);
        return hue is < Orange or > 360 - Orange ? SKColor.FromHsl(Orange, saturation, light) : colour;
    }

    void EndBlaze()
    {
        _blazing.TaskCancel();
        Figure.Player?.Blinks = true;
        Figure.Player?.Switch(Hanging, false);
        _fire.Hide();
        _charge.Hide();
        _floor.Mend();
        _edge.Object.SetActive(false);
    }

    void Celebrate()
    {
        Stance = IsAlone ? Lone : _victory;
        Grow(IsAlone ? LoneBesideResult : 1);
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
