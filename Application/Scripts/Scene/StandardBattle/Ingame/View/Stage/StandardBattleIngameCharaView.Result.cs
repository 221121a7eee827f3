using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const double RESULT_MOVE_TIME = .5, RESULT_ZOOM_TIME = .1, SUMMARIZE_END_TIME = .4;
    const int WinVoice = 75, WinVoices = 3, LoseVoice = 78;

    /// <summary>The light of a place in which heroes have lost.</summary>
    static readonly SKColor Defeated = new(0x7C, 0x6C, 0xB4);

    /// <summary>So far the enemy throws those whom it has beaten, who are seen to lose their suits.</summary>
    const float InPicture = .6f;

    /// <summary>They get up only in their everyday clothes.</summary>
    const double FallSeconds = 1.3;

    /// <summary>That blow, the fall after it, and the enemy that then towers behind the kneeling hero: from where the blow met that one.</summary>
    static readonly Framing Struck = new(new(-3.2f, 3.2f), .5f, .56), Falling = new(new(-.6f, 1.4f), .35f, 1.15), Beaten = new(new(-2.9f, 2), .94f, 1.45);

    /// <summary>So long nothing happens after that.</summary>
    const double LoomingSeconds = .5;

    /// <summary>How fast the last light of the weapon follows the hand.</summary>
    const float Settling = 9;

    /// <summary>How much brighter what is left of a weapon's light is than its hero's colour.</summary>
    const float Glimmer = .16f;

    /// <summary>From the hero's heart to where the claw meets it: beside the belt, so that the whole body is seen.</summary>
    static readonly Vector2 Claw = new(-1.2f, -.4f);

    /// <summary>The place lies in that light already.</summary>
    bool _isDark;

    /// <summary>When the camera has made room for the damage.</summary>
    public Action ActionResultDamageDisplay { get; set; } = null!;

    public async Task TaskPlayStangingPlayerTransformCancel(CancellationToken token)
    {
        if (!_isWin)
        {
            _activeMainPlayer.Guard();
            foreach (var player in _activePlayers) player.LostWeapon.Prepare();
            await _activeMainEnemey.TaskStrikeBack(PlaceOf(_activeMainPlayer), token);
            var heroes = Array.ConvertAll(_activePlayers, static player => player.Figure);
            var heart = HeartOf(_activeMainPlayer);
            _lens.LeanIn(OnStage(heart + Falling.Beside), Falling.Seconds, Falling.Nearness);
            _lens.Jolt(OnStage(heart + Struck.Beside), Struck.Seconds, Struck.Nearness);
            _blow.Suffer(heart + Claw, [.. heroes, .. _activePlayers.Select(static player => player.LostWeapon.Figure), _activeMainEnemey.Figure], heroes,
                isClaw: true, seconds: FallSeconds, farther: InPicture, fells: true);
            Come(OnStage(heart + Beaten.Beside)).Forget("camera");
            Fall().Forget("night over the beaten one");
        }
        await Task.WhenAll(_activePlayers.Select(player => player.TaskPlayStangingTransformCancel(token)));
        if (!_isWin) await Frames.Delay(LoomingSeconds, token);

        async Task Fall()
        {
            await StagingMoves.Over(Struck.Seconds, share => ActionBackgroundLight(SKColors.White.Mix(Defeated, share)), token);
            _isDark = true;
            // until then the blow itself turns everybody black
            await _activeMainEnemey.TaskTower(token);
        }

        async Task Come(Vector2 focus)
        {
            await Frames.Delay(Falling.Seconds, token);
            _lens.LeanIn(focus, Beaten.Seconds, Beaten.Nearness);
        }
    }

    public async Task TaskPlayStangingPlayerResultPose(CancellationToken token)
    {
        var speaker = _ingameChaostone.GetChaostoneData(ChaostonePosition.Position1)!.ChaostoneModel.CharaModel.Chara;
        SoundManager.PlayVoice01Type01((int)speaker, _isWin ? WinVoice + Dice.Shared.Next(WinVoices) : LoseVoice, null);
        foreach (var player in _activePlayers) player.PlayStangingResultPose();
        if (!_isWin) foreach (var enemy in _activeEnemies) enemy.TaskGo(token).Forget("victorious enemy leaves");
        await Frames.Delay(.2, token);
        await TaskResultMove(token);
    }

    /// <summary>The heroes run in and line up across the stage.</summary>
    public Task TaskPlayStangingSummrize(CancellationToken token) => Task.WhenAll(_activePlayers.Select((player, i) =>
        player.TaskPlayStangingSummraize(_activeMainPlayer.GetStangingWorldPosition(new(9 * i, 0)),
            _activeMainPlayer.GetOriginPosition() + new Vector2(9 * i - 4 * _activePlayers.Length - 3.5f, 0), token)));

    /// <summary>The line would stand behind the page that follows.</summary>
    public Task TaskPlayStangingSummrizeEnd(CancellationToken token) => Task.WhenAll(TaskResultZoom(SUMMARIZE_END_TIME, token),
        Task.WhenAll(_activePlayers.Select(player => player.TaskPlayStangingSummraizeEnd(SUMMARIZE_END_TIME, token))));

    async Task TaskResultMove(CancellationToken token)
    {
        if (!_isWin)
        {
            Task.WhenAll(_activePlayers.Select(player => player.TaskSettle(RESULT_MOVE_TIME, token))).Forget("beside the result");
            var glimmer = ColourAt(CharaPosition.Chara1).Mix(SKColors.White, Glimmer);
            _lostNight.Play(glimmer);
            // before several it would cover a face
            if (_activeMainPlayer.IsAlone) Sink(glimmer);
        }
        await StagingMoves.Over(RESULT_MOVE_TIME, share =>
        {
            var position = Vector2.Lerp(_tupleOrigin.Position, new(-100, 0), ExpOut.Of(share));
            _spineParent.LocalPosition = new(position, 0);
            ActionBackgroundMove(position);
            if (!_isWin && !_isDark) ActionBackgroundLight(SKColors.White.Mix(Defeated, share));
        }, token);
        await Frames.Next(token);
        ActionResultDamageDisplay();
        TaskResultZoom(RESULT_ZOOM_TIME, token).Forget("zoom");
    }

    /// <summary>What is left of the weapon's light comes down to the hand that reaches for it, and stays in it.</summary>
    void Sink(SKColor glimmer)
    {
        _lastLight.Play(glimmer);
        var place = _activeMainPlayer.Weapon;
        Frames.Each(FramePhase.LateUpdate, () =>
        {
            place = Vector2.Lerp(place, _activeMainPlayer.Weapon, 1 - MathF.Exp(-Settling * Clock.Delta));
            _lastLight.Transform.LocalPosition = new(place, 0);
        }, _lastLight.Object.Token);
    }

    Task TaskResultZoom(double seconds, CancellationToken token) => TaskZoom(new(-200, -50), new(62), seconds, token);
}
