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

    const double Falling = .12, Flying = .44;

    /// <summary>From where the blow lets it fall, and where the weapon holds it, seen from where it will stand.</summary>
    static readonly Vector2 High = new(-2.6f, 2.6f), Held = new(-1.5f, 0);

    /// <summary>How high the hero's blow then throws it on its way, and how far it is turned there.</summary>
    const float Tossed = 1.5f, Turned = -22;

    Vector2 _place;

    [Field] Figure _skeletonAnimation = null!;

    public Figure Figure => _skeletonAnimation;

    public void SetSkeletonDataAsset(Rig rig)
    {
        _skeletonAnimation.Rig = rig;
        Play(BattleMotion.Idle, true);
    }

    public void MotionDamageIn() => Play(BattleMotion.DamageIn, false);
    public void MotionDamageOut() => Play(BattleMotion.DamageOut, false);

    /// <summary>The blow has met it, and the weapon is still there.</summary>
    public Task Land()
    {
        _place = StagingMoves.PoseOf(Transform).Position;
        StagingMoves.Crack(_skeletonAnimation, 2);
        MotionDamageIn();
        return StagingMoves.Dash(Transform, _place + High, _place + Held, Falling, Object.Token);
    }

    /// <summary>It lies where it comes down until the hero comes for the last time.</summary>
    public async Task FlyOff()
    {
        await StagingMoves.Over(Flying, share =>
        {
            var height = 4 * share * (1 - share);
            Transform.LocalPosition = new(_place + Held * (1 - share) + new Vector2(0, Tossed * height), 0);
            Transform.Angle = Turned * height;
        }, Object.Token);
        Play(BattleMotion.Fallen, false);
    }

    public void Stand() => Play(BattleMotion.Idle, true);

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

    RigPlay? Play(string motion, bool loops) =>
        StagingMoves.IsBroken(_skeletonAnimation) ? null : _skeletonAnimation.Play(motion + BattleMotion.Invert, loops);
}
