using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    const int SpecialVoice = 72;

    /// <summary>Of the one who awaits the finish, beside the enemy.</summary>
    static readonly Vector2 Last = new(10, 1);

    /// <summary>So that the camera, which is near then, has all of it below the gauge.</summary>
    const float BelowGauge = .94f;

    const double FlareSeconds = .8;

    /// <summary>On the wheel of colours, in degrees.</summary>
    const float Orange = 34;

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

    /// <summary>The layer of motions that only move what hangs down.</summary>
    const int Hanging = 2;

    [Field] HitEffect _fire = null!, _charge = null!;
    [Field] FloorCracks _floor = null!;

    /// <summary>Parts a burning hero from the flames of the same colour.</summary>
    [Field] Transform _edge = null!;

    readonly Cancellation _blazing = new();

    /// <summary>Its strength makes the enemy reel; the token ends with the wait for the last blow.</summary>
    public Action<CancellationToken> ActionOverawe { get; set; } = null!;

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

    /// <summary>Its strength flares up again and again, until it strikes.</summary>
    void AwaitFinish()
    {
        Stance = Last;
        Grow(BelowGauge);
        _blazing.CreateCancellationTokenSource(Object.Token);
        _floor.Mend();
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
}
