using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchBattle;

/// <summary>One place in the enemies' line.</summary>
public sealed class ResearchBattleSpineEnemyView : Component
{
    const double Remains = .8, Rising = .9, Aloft = 12;

    /// <summary>Of what has been rescued: how much larger it is seen, how far it rises and sinks in the air, and how often in a second.</summary>
    const float Rescued = 1.3f, Sway = .16f, Pace = .4f;

    static readonly Vector2 Thrown = new(1.2f, 0);

    const double Falling = .12, Held = .2, Sliding = .4, Running = .12, Returning = .1;

    /// <summary>From where the blow lets it fall, and where it touches the ground, seen from where it will stand.</summary>
    static readonly Vector2 High = new(-2.6f, 2.6f), Down = new(-2.3f, 0);

    /// <summary>How high the hero's blow then throws it on its way.</summary>
    const float Tossed = 1.3f;

    /// <summary>How large it is over whom it strikes, and from when on its motion has the claws there.</summary>
    const float Looming = 1.36f, Lunging = .3f;

    [Field] Figure _skeletonAnimation = null!;

    /// <summary>From which it has run at somebody, and how large it is there.</summary>
    Vector2 _place, _size;

    public Figure Figure => _skeletonAnimation;

    public void SetSkeletonDataAsset(Rig rig)
    {
        _skeletonAnimation.Rig = rig;
        Play(BattleMotion.Idle, true);
    }

    public void MotionDamageIn() => Play(BattleMotion.DamageIn, false);
    public void MotionDamageOut() => Play(BattleMotion.DamageOut, false);

    /// <summary>The blow has met it in the air, holds it for a moment, and lets it slide over the ground, where it stays until it strikes back.</summary>
    public async Task Land()
    {
        var place = StagingMoves.PoseOf(Transform).Position;
        StagingMoves.Hurt(_skeletonAnimation, 2);
        MotionDamageIn();
        await StagingMoves.Dash(Transform, place + High, place + Down, Falling, Object.Token);
        await Frames.Delay(Held, Object.Token);
        Play(BattleMotion.Fallen, false);
        await StagingMoves.Over(Sliding, share =>
            Transform.LocalPosition = new(place + Down * (1 - share) * (1 - share) + new Vector2(0, Tossed * 4 * share * (1 - share)), 0), Object.Token);
    }

    public void Stand() => Play(BattleMotion.Idle, true);

    /// <summary>It is upon somebody with its claws.</summary>
    public Task Pounce(Vector2 way, CancellationToken token)
    {
        (_place, _size) = StagingMoves.PoseOf(Transform);
        Play(BattleMotion.Attack, false)?.Seek(Lunging);
        return Leap(_place + way, _size * Looming, Running, token);
    }

    public async Task Return(CancellationToken token)
    {
        await Leap(_place, _size, Returning, token);
        Stand();
    }

    /// <summary>It falls to pieces, and what it was before lies there for a moment.</summary>
    public async Task Hidden(CancellationToken token)
    {
        await StagingMoves.Shatter(Transform, _skeletonAnimation, Thrown, token);
        await Frames.Delay(Remains, token);
        _skeletonAnimation.Enabled = false;
    }

    /// <summary>What it was before does not lie there, but rises, and floats beside whoever has freed it until the scene is gone.</summary>
    public async Task Rescue(Vector2 place, CancellationToken token)
    {
        await StagingMoves.Shatter(Transform, _skeletonAnimation, Thrown, token);
        var (from, size) = StagingMoves.PoseOf(Transform);
        await StagingMoves.Over(Aloft, share =>
        {
            var time = share * Aloft;
            var risen = 1 - MathF.Pow(1 - MathF.Min(1, (float)(time / Rising)), 3);
            var swaying = new Vector2(0, Sway * MathF.Sin((float)time * Pace * MathF.Tau) * risen);
            Transform.LocalPosition = new(Vector2.Lerp(from, place, risen) + swaying, 0);
            Transform.LocalScale = new(size * float.Lerp(1, Rescued, risen), 1);
        }, Object.Token);
    }

    Task Leap(Vector2 place, Vector2 size, double seconds, CancellationToken token)
    {
        var (from, before) = StagingMoves.PoseOf(Transform);
        return StagingMoves.Over(seconds, share =>
        {
            var eased = share * (2 - share);
            (Transform.LocalPosition, Transform.LocalScale) = (new(Vector2.Lerp(from, place, eased), 0), new(Vector2.Lerp(before, size, eased), 1));
        }, token);
    }

    RigPlay? Play(string motion, bool loops) =>
        StagingMoves.IsBroken(_skeletonAnimation) ? null : _skeletonAnimation.Play(motion + BattleMotion.Invert, loops);
}
