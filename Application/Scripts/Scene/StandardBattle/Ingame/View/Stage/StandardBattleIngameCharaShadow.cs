using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The enemy as a dark shape that waits while the heroes get ready.</summary>
public sealed class StandardBattleIngameCharaShadow : Component
{
    const double Seconds = .6;

    [Field] Figure _figure = null!;
    [Field] SKColor _dark;

    public void SetSkeletonDataAsset(Rig rig) => _figure.Rig = rig;
    public void Hide() => Object.SetActive(false);

    public Task TaskRise(CancellationToken token)
    {
        Object.SetActive(true);
        _figure.Tint = _dark;
        _figure.Play(BattleMotion.Idle + BattleMotion.Invert, true);
        return StagingMoves.Over(Seconds, share => _figure.Color = SKColors.White.WithAlpha((byte)(255 * share)), token);
    }
}
