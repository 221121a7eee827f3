using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The enemy as a dark shape that waits while the heroes get ready, and gives way to their blows.</summary>
public sealed class StandardBattleIngameCharaShadow : Component
{
    const float Looming = 1.85f, Waiting = 1.6f, Grown = .68f;
    const double Seconds = .3, StruckSeconds = .5, Together = .15, Flash = .09;

    static readonly Vector2 Pushed = new(-.8f, 0);

    readonly Cancellation _struck = new();

    [Field] Figure _figure = null!;
    [Field] SKColor _dark;
    [Field] StandardBattleIngameCharaShadowFire _fire = null!;

    double _last;

    public Figure Figure => _figure;
    
    /// <summary>Where a blow meets it.</summary>
    public Vector2 Middle => StagingMoves.PoseOf(Transform).Position + new Vector2(0, 2.6f * Transform.LocalScale.X);


    public void SetSkeletonDataAsset(Rig rig) => _figure.Rig = rig;
    public void Hide() => Object.SetActive(false);

    /// <summary>Larger than it is, before anybody has come to face it.</summary>
    public void Loom() => Stand(Looming);

    void Stand(float size)
    {
        Object.SetActive(true);
        // Those with a second crown are large by themselves.
        if (_figure.Rig?.FindNode("crown") >= 0) size *= Grown;
        Transform.LocalScale = new(size, size, 1);
        _figure.Tint = _dark;
        _fire.IsAwake = true;
        _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true);
    }

    public Task TaskRise(CancellationToken token)
    {
        Stand(Waiting);
        var size = Transform.LocalScale;
        return StagingMoves.Over(Seconds, share => Transform.LocalScale = size with { Y = size.Y * (1 - (1 - share) * (1 - share)) }, token);
    }

    /// <returns>whether it is there, and no other blow has just landed</returns>
    public bool Strike()
    {
        if (!IsActive || Clock.UnscaledTime - _last < Together) return false;
        _last = Clock.UnscaledTime;
        _struck.CreateCancellationTokenSource(Object.Token);
        _figure.Play(BattleMotion.DamageIn + BattleMotion.Invert, false);
        _fire.IsAwake = false;
        Recover(_struck.Token).Forget("struck shadow");
        return true;

        async Task Recover(CancellationToken token)
        {
            var rest = _figure.Transform.LocalPosition with { X = 0 };
            await StagingMoves.Over(StruckSeconds, share =>
            {
                var away = share < .2f ? share * 5 : 1 - (share - .2f) / .8f;
                _figure.Transform.LocalPosition = rest + new Vector3(Pushed * away, 0);
                _figure.Tint = share * StruckSeconds < Flash ? SKColors.White : _dark;
            }, token);
            _fire.IsAwake = true;
            _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true);
        }
    }
}
