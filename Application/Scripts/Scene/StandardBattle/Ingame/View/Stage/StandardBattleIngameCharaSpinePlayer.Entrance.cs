using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    const double STANGING_STANDBY_TIME = .4, STANGING_BATTLESTART_TIME = .4;
    const float Tall = 8.7f;

    static readonly Vector2 RunIn = new(11, 0);

    /// <summary>Beside its place: where it comes in, so that nobody covers another.</summary>
    [Field] Vector2 _entrance;

    /// <summary>The same while the enemy waits for them, which needs much room.</summary>
    [Field] Vector2 _facing;

    /// <summary>How large it is in both: the one who leads stands before the others.</summary>
    [Field] float _ready = 1;

    Spot _spot;
    Vector2 _standing;

    /// <summary>The one that is its own.</summary>
    public Spot OwnSpot => new(GetOriginPosition() + _facing * _ready, _ready * Growth, DefaultSortOrder);

    /// <summary>Over its head, before the waiting enemy.</summary>
    public Vector2 Crown => _spot.At + new Vector2(0, Tall * _spot.Size);

    /// <param name="alone">where it stands as long as nobody else has come; none for those who come later</param>
    public async Task TaskPlayStangingStandBy(Vector2? alone, CancellationToken token)
    {
        SetMotionDash();
        Stance = _standing = alone ?? _entrance;
        Grow(_ready);
        await StagingMoves.Over(STANGING_STANDBY_TIME, share => Offset = RunIn * MathF.Pow(1 - share, 4), token);
        Pose();
    }

    public Task TaskMakeRoom(double seconds, CancellationToken token)
    {
        var from = _standing;
        _standing = _entrance;
        return StagingMoves.Over(seconds, share => Stance = Vector2.Lerp(from, _entrance, share * (2 - share)), token);
    }

    /// <param name="drift">how far the camera goes meanwhile</param>
    public Task TaskStayInPicture(float drift, double seconds, CancellationToken token) =>
        StagingMoves.Over(seconds, share => Stance = _standing - new Vector2(drift / _ready * share, 0), token);

    /// <summary>From there to before the enemy.</summary>
    public Task TaskTakePlace(double seconds, CancellationToken token)
    {
        _spot = OwnSpot;
        var from = Stance;
        return StagingMoves.Over(seconds, share => Stance = Vector2.Lerp(from, _facing, share), token);
    }

    /// <summary>At once, whatever it was about to do: while nobody sees it.</summary>
    public void Stand(Spot spot)
    {
        _spot = spot;
        ResetGainEffectAnimationTrigger();
        SetMotionIdle();
        SetSortingOrder(spot.Order);
        Grow(spot.Size / Growth);
        (Offset, Stance) = (Vector2.Zero, (spot.At - GetOriginPosition()) * Growth / spot.Size);
    }

    public async Task TaskPlayStangingBattleStart(CancellationToken token)
    {
        await StagingMoves.Over(STANGING_BATTLESTART_TIME, share =>
        {
            Offset = Wings * share;
            SetAlpha(1 - share);
        }, token);
        Stance = Vector2.Zero;
        Grow(1);
        ResetSortingOrder();
    }

    /// <summary>Leaves the foreground to the one who leads, while nobody sees it.</summary>
    public void StandBehind()
    {
        Stance = _facing;
        Grow(_ready);
    }

    /// <summary>A place before the waiting enemy.</summary>
    /// <param name="At">on the stage</param>
    /// <param name="Size">of whoever stands there</param>
    public readonly record struct Spot(Vector2 At, float Size, int Order);
}
