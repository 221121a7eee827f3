using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    /// <summary>Of the last blow: where on the stage the enemy awaits it, in pixels from the middle, how far from him the hero strikes,
    /// and how much of the camera's lowness they make up for.</summary>
    const float DuelX = -140, DuelReach = 9.4f, Raised = .85f;

    const double SPECIALATTACKE_ZOOM_TIME = .3;

    /// <summary>So long the place takes to glow while the hero gathers strength for the last one.</summary>
    const double KindlingSeconds = 3.4;

    /// <summary>So soon both stand where it lands.</summary>
    const double BeforeBlow = .2;

    /// <summary>The one who leads, with the whole weapon, before the first of the last blows.</summary>
    static readonly FaceToFace LeaderComes = new(Share: .6f, Height: 5.6f, Nearness: .8f);

    /// <summary>The leap with the raised weapon, and that the enemy still stands after it: from the middle of the stage, in pixels.</summary>
    static readonly Framing Leaping = new(new(-20, -6), 0, 1.3), Unbeaten = new(new(-80, -10), .6f, 2.2);

    /// <summary>The mask of the enemy that has outlived the last blow.</summary>
    static readonly Framing Waking = new(new(.6f, .3f), 4.2f, 1.05);

    /// <summary>The zoom of most heroes' last move, and by how much farther off one sees those who come nearer by themselves, at most.</summary>
    const float UsualZoom = 60, Farther = 2.4f, Farthest = -.3f;

    /// <summary>So much sooner than the moving background would let it, so that the place is there as the enemy lands in it.</summary>
    const float PlaceComesBack = 1;

    /// <summary>The camera's scale at which a hero of the usual size fills the height of the picture.</summary>
    const float Filling = 78;

    bool _isFinishFramed;

    /// <summary>An enemy that has outlived the last blow strikes back only when it stands again.</summary>
    Task _waking = Task.CompletedTask;

    public async Task TaskPlayStangingSpecialAttackPrepare(CancellationToken token)
    {
        _finishBgEffect.PreparePicture();
        foreach (var player in _activePlayers.Except([_activeMainPlayer])) player.LookOn(TogetherSeconds, after: ComingSeconds);
        await _activeMainPlayer.TaskPlayStagingSpecialAttackPrepare(() =>
        {
            SetFinishBackground();
            var heart = HeartOf(_activeMainPlayer);
            var others = _activePlayers.Except([_activeMainPlayer]).Select(player => (HeroAt(player.Position), StoneOf(player.Position)));
            if (_activePlayers.Length > 1) _blow.Lend(others, HeroAt(CharaPosition.Chara1), heart);
        }, token);
        await TaskFrameFinish(token);
    }

    /// <summary>Both are whole in the picture, their feet above the stones and beside the button.</summary>
    async Task TaskFrameFinish(CancellationToken token)
    {
        await Task.WhenAll(
            TaskZoom(new(-360, 36), new(50), SPECIALATTACKE_ZOOM_TIME, token),
            _activeMainEnemey.TaskFaceFinish(ColourAt(_activeMainPlayer.Position), SPECIALATTACKE_ZOOM_TIME, token));
        _isFinishFramed = true;
    }

    /// <summary>Whoever has skipped comes there from elsewhere.</summary>
    public async Task TaskAwaitFinish(CancellationToken token)
    {
        if (!_isFinishFramed) await TaskFrameFinish(token);
        _framing.CreateCancellationTokenSource(token);
        _activeMainEnemey.TaskCower(_framing.Token).Forget("ever farther back");
        var fire = ColourAt(CharaPosition.Chara1);
        StagingMoves.Over(KindlingSeconds, share => _finishBgEffect.Kindle(fire, share), _framing.Token).Forget("ever hotter");
    }

    public void PrepareSpecialAttack()
    {
        _blow.PreparePicture();
        _battleAttackBgEffect.PrepareSmall();
        _activeMainPlayer.PreparePicture();
        _activeMainEnemey.PreparePicture();
    }

    public async Task TaskPlayStangingSpecialAttack(CChara mainChara, CancellationToken token)
    {
        (_cancellationToken, _force) = (token, 1);
        var staging = PelsoBattleAttackStagingUitlity.GetAttackStagingData(mainChara);
        _activeMainPlayer.ActionEventCameraZoom = isZoomIn =>
        {
            var steps = isZoomIn ? staging.ZoomIn : staging.ZoomOut;
            StagingMoves.Zoom(_spineParent, steps, _tupleOrigin, ActionBackgroundZoom, token).Forget("zoom");
            if (!isZoomIn && _activeMainEnemey.IsOut) _waking = TaskWake(token);
            if (steps.IsDefaultPositionData) FrameDuel(null, steps.Time, token).Forget("duel");
            else FrameDuel((steps.Position, steps.Scale), Math.Min(steps.Time, BeforeBlow), token).Forget("duel");
        };
        _battleAttackBgEffect.PlayFrom(PlaceComesBack);
        _finishBgEffect.LeaveSight();
        // They come back when it is over.
        foreach (var player in _activePlayers.Except([_activeMainPlayer]))
        {
            player.Figure.PrepareSmall();
            player.StandBehind();
        }
        _activeMainPlayer.LeaveForeground();
        _lens.Reset();
        _activeMainEnemey.AwaitBlow();
        FrameDuel(StagingMoves.PoseOf(_spineParent), 0, token).Forget("duel");
        TaskComeAlong(token).Forget("close by");
        await _activeMainPlayer.TaskPlayStagingSpecialAttack(() => _finishBgEffect.Object.SetActive(false),
            () => Filling / _spineParent.LocalScale.X, () => _lens.LeanIn(Leaping.Beside, Leaping.Seconds, Evenly(Leaping.Nearness)), token);
        await Frames.Until(() => _activeMainEnemey.IsExplosionEnd, token);
        await Frames.Delay(1, token);
        await _waking;
        HideBackgrounds();
    }

    /// <summary>One sees fire come back into the enemy's eyes and then what that means to the hero, who thought to have won.</summary>
    async Task TaskWake(CancellationToken token)
    {
        foreach (var player in _activePlayers) player.LookOn(Waking.Seconds + CameraSeconds);
        // the edge of the picture would cut through the others until the end
        foreach (var enemy in _activeEnemies.Except([_activeMainEnemey])) enemy.LookOn(double.PositiveInfinity);
        // from close by, whoever still lay aslant from it would not be known
        _blow.Stop();
        _activeMainEnemey.TaskWake(Waking.Seconds, token).Forget("light comes back into it");
        ActionOutlived();
        // the stage is still on its way back
        await StagingMoves.Over(Waking.Seconds, _ => _lens.Cut(OnZoomed(_activeMainEnemey.Mask + Waking.Beside), Waking.Nearness), token);
        foreach (var player in _activePlayers) player.LookOn(0);
        _activeMainPlayer.Despair();
        _lens.Cut(Unbeaten.Beside, Unbeaten.Nearness);
        _lens.LeanIn(Unbeaten.Beside, Unbeaten.Seconds, Unbeaten.Nearness);
        await _activeMainEnemey.TaskDefy(token);
    }

    /// <summary>One sees the one who leads come up to the enemy, until the weapon strikes.</summary>
    async Task TaskComeAlong(CancellationToken token)
    {
        for (var struck = _cracks; struck == _cracks; await Frames.Next(token))
        {
            var middle = LeaderComes.MiddleOf(PlaceOf(_activeMainEnemey), PlaceOf(_activeMainPlayer), _activeMainPlayer.Size);
            _lens.Cut(OnZoomed(middle), Evenly(LeaderComes.Nearness));
        }
    }

    /// <summary>Each hero's own zoom comes on top of the nearness.</summary>
    float Evenly(float nearness) => MathF.Max(Farthest, nearness - MathF.Max(0, _spineParent.LocalScale.X / UsualZoom - 1) * Farther);

    /// <summary>Each hero's zooms look somewhere else; both fighters come to where these show them whole, the enemy nearest to the middle.</summary>
    /// <param name="camera">none when it goes back to where it was before</param>
    async Task FrameDuel((Vector2 Position, Vector2 Scale)? camera, double seconds, CancellationToken token)
    {
        var (hero, enemy) = (_activeMainPlayer.StepBack, Vector2.Zero);
        if (camera is var (position, scale))
        {
            var at = new Vector2((DuelX / _blow.Transform.LocalScale.X - position.X) / scale.X, MathF.Max(0, -position.Y / scale.Y * Raised));
            enemy = at with { X = at.X - _activeMainEnemey.GetOriginPosition().X };
            hero = at with { X = at.X + DuelReach - _activeMainPlayer.GetStrikingPosition().X };
        }
        var (heroFrom, enemyFrom) = (_activeMainPlayer.Stance, _activeMainEnemey.Stance);
        _framing.CreateCancellationTokenSource(token);
        await StagingMoves.Over(seconds, share =>
        {
            var eased = share * share * (3 - 2 * share);
            (_activeMainPlayer.Stance, _activeMainEnemey.Stance) = (Vector2.Lerp(heroFrom, hero, eased), Vector2.Lerp(enemyFrom, enemy, eased));
        }, _framing.Token);
    }

    void SetFinishBackground()
    {
        _isMainEnemyOnly = true;
        _attackChangeLayers = [.. _activePlayers.Except([_activeMainPlayer]), .. _activeEnemies.Except([_activeMainEnemey])];
        _finishBgEffect.Play();
        ShowStage(0);
    }
}
