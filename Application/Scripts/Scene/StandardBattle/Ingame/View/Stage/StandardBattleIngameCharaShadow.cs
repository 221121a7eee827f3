using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The enemy as a dark shape that waits while the heroes get ready, and gives way to their blows.</summary>
public sealed class StandardBattleIngameCharaShadow : Component
{
    const float Looming = 1.45f;
    const double Seconds = .3, StruckSeconds = .5, Together = .15;

    static readonly Vector2 Pushed = new(-1.5f, 0);

    readonly Cancellation _struck = new();

    [Field] Figure _figure = null!;
    [Field] SKColor _dark;

    double _last;

    public Figure Figure => _figure;
    public Vector2 Place => StagingMoves.PoseOf(Transform).Position;

    public void SetSkeletonDataAsset(Rig rig) => _figure.Rig = rig;
    public void Hide() => Object.SetActive(false);

    /// <summary>Larger than it is, before anybody has come to face it.</summary>
    public void Loom() => Stand(Looming);

    void Stand(float size)
    {
        Object.SetActive(true);
        Transform.LocalScale = new(size, size, 1);
        _figure.Tint = _dark;
        _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true);
    }

    public Task TaskRise(CancellationToken token)
    {
        Stand(1);
        return StagingMoves.Over(Seconds, share => _figure.Color = SKColors.White.WithAlpha((byte)(255 * share)), token);
    }

    /// <returns>whether it is there, and no other blow has just landed</returns>
    public bool Strike(SKColor colour)
    {
        if (!IsActive || Clock.UnscaledTime - _last < Together) return false;
        _last = Clock.UnscaledTime;
        _struck.CreateCancellationTokenSource(Object.Token);
        _figure.Play(BattleMotion.DamageIn + BattleMotion.Invert, false);
        Recover(_struck.Token).Forget("struck shadow");
        return true;

        async Task Recover(CancellationToken token)
        {
            var (rest, flash) = (_figure.Transform.LocalPosition with { X = 0 }, colour.Mix(SKColors.White, .5f));
            await StagingMoves.Over(StruckSeconds, share =>
            {
                var away = share < .2f ? share * 5 : 1 - (share - .2f) / .8f;
                _figure.Transform.LocalPosition = rest + new Vector3(Pushed * away, 0);
                _figure.Tint = flash.Mix(_dark, MathF.Min(1, share * 2.5f));
            }, token);
            _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true);
        }
    }
}
