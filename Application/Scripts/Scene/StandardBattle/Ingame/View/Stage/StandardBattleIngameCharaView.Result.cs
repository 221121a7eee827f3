using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const double RESULT_MOVE_TIME = .5, RESULT_ZOOM_TIME = .1;
    const int WinVoice = 75, WinVoices = 3, LoseVoice = 78;

    public Task TaskPlayStangingPlayerTransformCancel(CancellationToken token) =>
        Task.WhenAll(_activePlayers.Select(player => player.TaskPlayStangingTransformCancel(token)));

    /// <summary>Done when the camera has made room for the damage.</summary>
    public async Task TaskPlayStangingPlayerResultPose(CancellationToken token)
    {
        SoundManager.PlayVoice01Type01((int)MainPlayer.Chara, _isWin ? WinVoice + Dice.Shared.Next(WinVoices) : LoseVoice, null);
        foreach (var player in _activePlayers) player.PlayStangingResultPose();
        await Frames.Delay(.2, token);
        await StagingMoves.Over(RESULT_MOVE_TIME, share =>
        {
            var position = Vector2.Lerp(_tupleOrigin.Position, new(-100, 0), ExpOut.Of(share));
            _spineParent.LocalPosition = new(position, 0);
            ActionBackgroundMove(position);
        }, token);
        await Frames.Next(token);
        TaskZoom(new(-200, -50), new(62), RESULT_ZOOM_TIME, token).Forget("zoom");
    }

    /// <summary>The heroes run in and line up across the stage.</summary>
    public Task TaskPlayStangingSummrize(CancellationToken token) => Task.WhenAll(_activePlayers.Select((player, i) =>
        player.TaskPlayStangingSummraize(
            MainPlayer.Home + new Vector2(9 * i, 0), MainPlayer.Home + new Vector2(9 * i - 4 * _activePlayers.Length - 2, 0), token)));
}
