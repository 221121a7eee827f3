/*
 * Stages the heroes' run-in, the wait before the battle and the charge that opens it. PrepareZoom
 * sets the close camera pose, from which TaskPlayStangingStandBy brings the heroes in and then
 * raises _isStandByStangingEnd. TaskStandByZoomOut waits for that flag, takes the camera back to
 * _tupleOrigin, lets the waiting enemy rise and keeps the heroes taunting it.
 * TaskPlayStangingBattleStart hides that enemy again and puts the real ones on the stage.
 */
using System.Numerics;
using Pelso.CommonComponent.BattleStaging;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const float BASE_SPINE_SCALE = 48, BASE_STANDBY_ZOOM_SCALE = 1.3f, BASE_STANDBY_X_POSITION = -500, BASE_STANDBY_Y_POSITION = -95;
    const float StandByEnd = -150;
    const double TauntEvery = .55, ThreatSeconds = 3;

    /// <summary>From the main hero's place to the middle of the entrance.</summary>
    static readonly Vector2 FirstOfAll = new(6.4f, 3.1f);

    public void PrepareEntrance()
    {
        foreach (var player in _activePlayers) player.Figure.PrepareSmall();
    }

    /// <summary>No longer only the waiting enemy.</summary>
    public void ShowWholeStage()
    {
        _enemyMenace.Hide();
        _lens.Reset();
    }

    public void PrepareZoom()
    {
        ShowWholeStage();
        // The scale comes to 48 * 1.3 = 62.4. With CancellationToken.None, no cancelled staging
        // can leave the camera halfway.
        TaskZoom(new(BASE_STANDBY_X_POSITION, BASE_STANDBY_Y_POSITION), new(BASE_SPINE_SCALE * BASE_STANDBY_ZOOM_SCALE), 0, CancellationToken.None)
            .Forget("camera");
    }

    public async Task TaskPlayStangingStandBy(CancellationToken token)
    {
        // It rises and strikes as soon as all have run in.
        _activeMainEnemey.PreparePicture();
        _blow.PreparePicture();
        await Task.WhenAll(_activePlayers.Select(async (player, i) =>
        {
            // The runs all start together and only these delays stagger them: 0 for the first
            // hero, then .5, .6 and so on.
            await Frames.Delay(i == 0 ? 0 : .4 + .1 * i, token);
            await player.TaskPlayStangingStandBy(i == 0 ? FirstOfAll : null, token);
            // Only the first hero, who ran to the middle, has to make room, and alone he may keep
            // it.
            if (i != 0 || _activePlayers.Length == 1) return;
            await Frames.Delay(.05, token);
            await player.TaskMakeRoom(.25, token);
        }));
        var (place, size) = StagingMoves.PoseOf(_spineParent);
        // The camera moves in pixels but the heroes in units of the scaled parent, hence the
        // division: from -500 to -150 at scale 62.4 is about 5.6 units. Both take .5 seconds, so
        // that they stay in step.
        await Task.WhenAll(TaskZoom(place with { X = StandByEnd }, size, .5, token),
            Task.WhenAll(_activePlayers.Select(player => player.TaskStayInPicture((StandByEnd - place.X) / size.X, .5, token))));
        _isStandByStangingEnd = true;
    }

    /// <summary>May be asked for while the heroes are still running in.</summary>
    public async Task TaskStandByZoomOut(CancellationToken token)
    {
        await Frames.Until(() => _isStandByStangingEnd, token);
        await Task.WhenAll(TaskZoom(_tupleOrigin.Position, _tupleOrigin.Scale, .2, token),
            Task.WhenAll(_activePlayers.Select(player => player.TaskTakePlace(.2, token))));
        IsStandByZoomOutEnd = true;
        await _enemyMenace.TaskRise(token);
        // IsActive is read once a round, so a round that has begun still runs through all heroes,
        // one every .55 seconds.
        while (_enemyMenace.IsActive)
            foreach (var player in _activePlayers)
            {
                await Frames.Delay(TauntEvery, token);
                player.Taunt();
            }
    }

    /// <summary>The heroes charge and fall behind, to come in again one by one.</summary>
    public async Task TaskPlayStangingBattleStart(CancellationToken token)
    {
        ShowWholeStage();
        foreach (var player in _activePlayers)
        {
            player.ResetGainEffectAnimationTrigger();
            player.SetMotionDash();
        }
        foreach (var enemy in _activeEnemies.Except([_activeMainEnemey])) enemy.Figure.PrepareSmall();
        _activeMainEnemey.PreparePicture();
        _blow.PreparePicture();
        await Frames.While(() => _isCharaMoveWait, token);
        await Task.WhenAll(_activePlayers.Select(player => player.TaskPlayStangingBattleStart(token)));
        // Not awaited: the enemies below are switched on while the glare still runs, and the
        // camera leans in only after it.
        Threaten().Forget("glare");
        foreach (var enemy in _activeEnemies)
        {
            enemy.Object.SetActive(true);
            enemy.SetParentTransform(_transformBackgroundSpineEnemy);
        }

        async Task Threaten()
        {
            await _enemyMenace.TaskGlare(token);
            LeanOnEnemy(ThreatSeconds);
        }
    }
}
