using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    const int AttackVoice = 70, BeforeAll = 16;
    const float Large = 1.38f;

    /// <summary>The moment of the motion from which on it would only straighten up, while the next one waits.</summary>
    const float StruckAfter = .57f;

    /// <summary>So long after it has begun to step back the next one is there.</summary>
    const double UntilHidden = .4;

    /// <summary>Beside the enemy instead of before him, so that one sees how he takes it.</summary>
    static readonly Vector2 Distance = new(6, .9f);

    /// <summary>The same for a blow that is seen from behind the hero, who fills the foreground.</summary>
    static readonly Vector2 Foreground = new(7.5f, .9f);

    /// <summary>By which shares of its breadth whatever is broad comes less near, and strikes lower: it leaves the struck face to be seen.</summary>
    static readonly Vector2 BesideFace = new(1, -.42f);

    /// <summary>Where and how large it is after its blow, as long as the one who leads has not come.</summary>
    [Field] Vector2 _struck;
    [Field] float _looking = 1;

    /// <param name="position">the place of the main hero, before which everybody strikes</param>
    /// <param name="range">by how much farther off it stands than those who strike with their hands, so that one sees its shot fly</param>
    /// <param name="from">beside where the others strike</param>
    public async Task TaskPlayStangingAttack(Vector2 position, Vector2 from, float range, bool isLast, CancellationToken token)
    {
        SparksOf(SkillTarget.Self).SetTraceBone(GetCenterBone());
        var (isNear, size) = (isLast && range == 0, Striking / Growth);
        Stance = from + BesideFace * _breadth + (isNear ? Foreground : Distance + new Vector2(range / size, 0));
        Grow(isNear ? Large : size);
        SetSortingOrder(BeforeAll);
        await TaskMoveAttack(position, isPositionCorrect: true, token);
        Say(AttackVoice, 2);
        var attack = SetAnimation(BattleMotion.Attack);
        await Frames.Until(() => attack.Time >= StruckAfter || attack.IsReplaced, token);
    }

    /// <summary>To its place behind the main hero. Done when it is half way back, and the next one may start.</summary>
    /// <param name="isLast">or else it stays close by until the next one hides it</param>
    public async Task TaskPlayStangingAttackBack(bool isLast, CancellationToken token)
    {
        SetAnimation(BackStep, SetMotionIdle);
        ResetSortingOrder();
        await Frames.Delay(.2, token);
        ActionChaostoneActivation(Position, false);
        Withdraw().Forget("back step");
        await Frames.Delay(STANGING_ATTACK_BACK_TIME / 2, token, unscaled: true);

        async Task Withdraw()
        {
            if (!isLast) await Frames.Delay(UntilHidden, token);
            var (offset, stance, size) = (Offset, Stance, Size);
            await StagingMoves.Over(STANGING_ATTACK_BACK_TIME, share =>
            {
                // nearly all of it at once: on the way it would stand in the others
                var left = MathF.Pow(1 - share, 4);
                (Offset, Stance) = (offset * left, Vector2.Lerp(_struck, stance, left));
                Grow(float.Lerp(_looking, size, left));
            }, token);
        }
    }

    /// <summary>Its stones light up, and those of the strong colour gain.</summary>
    Task TaskMoveAttack(Vector2 position, bool isPositionCorrect, CancellationToken token)
    {
        _isGainOneShot = true;
        ActionChaostoneActivation(Position, true);
        ActionChaostoneAdvantageGain(Position, token);
        var spot = position - GetOriginPosition() + (isPositionCorrect ? Reach : Vector2.Zero);
        Offset = spot + Wings;
        SetAlpha(1);
        SetAnimation(FrontStep, false);
        return MoveTo(spot, STANGING_ATTACK_MOVE_TIME, token);
    }
}
