using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    /// <summary>So long all who have struck then stand beside each other, before the one comes to whom they give their strength.</summary>
    const double TogetherSeconds = .5;

    /// <summary>So far the enemy meanwhile gives way before all their weapons.</summary>
    static readonly Vector2 Cornered = new(-3.6f, 0);

    async Task TaskShowTeam(CancellationToken token)
    {
        foreach (var player in _activePlayers)
        {
            player.LookOn(0);
            player.Rally(ColourAt(player.Position));
        }
        // they have the stage to themselves
        foreach (var enemy in _activeEnemies.Except([_activeMainEnemey])) enemy.LookOn(TogetherSeconds + CameraSeconds * 2);
        LeanIn(Vector2.Zero, TogetherSeconds, 0);
        var from = _activeMainEnemey.Stance;
        await StagingMoves.Over(TogetherSeconds, share => _activeMainEnemey.Stance = Vector2.Lerp(from, Cornered, share), token);
    }
}
