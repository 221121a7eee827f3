using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameCharaSpineBase;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const double SPECIALATTACKE_ZOOM_TIME = .3, AttackSeconds = 1, BlowSeconds = .34, StandBySeconds = 1.9;

    static readonly Vector2 MiddleOfEnemy = new(0, 4), MiddleOfHeroes = new(4, 4), BeforeEnemy = new(-6, 4), MiddleOfTeam = new(5, 3);

    /// <summary>Those who are not seen before the backgrounds of the finish, and come back with the scenery.</summary>
    List<StandardBattleIngameCharaSpineBase> _attackChangeLayers = [];

    bool _isMainEnemyOnly, _isDamageLock;

    /// <summary>Of the attacks that run; for what their events set going.</summary>
    CancellationToken _cancellationToken;

    public async Task TaskPlayStangingAttack(CancellationToken token)
    {
        _cancellationToken = token;
        foreach (var player in _activePlayers.Except([_activeMainPlayer]))
        {
            _isDamageLock = false;
            LeanIn(_activeMainPlayer.GetOriginPosition() + BeforeEnemy, AttackSeconds);
            await player.TaskPlayStangingAttack(_activeMainPlayer.GetOriginPosition(), token);
            await player.TaskPlayStangingAttackBack(token);
        }
    }

    public async Task TaskPlayStangingSpecialAttackPrepare(CancellationToken token)
    {
        await _activeMainPlayer.TaskPlayStagingSpecialAttackPrepare(SetFinishBackground, token);
        await Task.WhenAll(TaskZoom(new(-400, 85), new(70), SPECIALATTACKE_ZOOM_TIME, token),
            _activeMainEnemey.TaskFaceFinish(SPECIALATTACKE_ZOOM_TIME, token));
    }

    public void PrepareSpecialAttack() => _battleAttackBgEffect.PreparePicture();

    public async Task TaskPlayStangingSpecialAttack(CChara mainChara, CancellationToken token)
    {
        _cancellationToken = token;
        var staging = PelsoBattleAttackStagingUitlity.GetAttackStagingData(mainChara);
        _activeMainPlayer.ActionEventCameraZoom = isZoomIn =>
        {
            var steps = isZoomIn ? staging.ZoomIn : staging.ZoomOut;
            StagingMoves.Zoom(_spineParent, steps, _tupleOrigin, ActionBackgroundZoom, token).Forget("zoom");
            RaiseDuel(steps.IsDefaultPositionData ? 0 : MathF.Max(0, -steps.Position.Y / steps.Scale.Y * .6f), steps.Time, token).Forget("raise");
        };
        _battleAttackBgEffect.Play();
        _activeMainEnemey.TaskAwaitBlow(SPECIALATTACKE_ZOOM_TIME, token).Forget("enemy");
        await _activeMainPlayer.TaskPlayStagingSpecialAttack(() => _finishBgEffect.Object.SetActive(false), token);
        await Frames.Until(() => _activeMainEnemey.IsExplosionEnd, token);
        await Frames.Delay(1, token);
        HideBackgrounds();
    }

    /// <summary>Some heroes' zooms look so low that the fighters would stand below the screen.</summary>
    Task RaiseDuel(float height, double seconds, CancellationToken token)
    {
        StandardBattleIngameCharaSpineBase[] fighters = [_activeMainPlayer, _activeMainEnemey];
        var from = _activeMainPlayer.Stance.Y;
        return StagingMoves.Over(seconds, share =>
        {
            foreach (var fighter in fighters) fighter.Stance = fighter.Stance with { Y = float.Lerp(from, height, share) };
        }, token);
    }

    void SetFinishBackground()
    {
        _isMainEnemyOnly = true;
        _attackChangeLayers = [.. _activePlayers.Except([_activeMainPlayer]), .. _activeEnemies.Except([_activeMainEnemey])];
        _finishBgEffect.Play();
        ShowStage(0);
    }

    void ShowStage(float alpha)
    {
        _actionBgFrontMaterialAlpha(alpha);
        foreach (var actor in _attackChangeLayers) actor.SetAlpha(alpha);
    }

    void HideBackgrounds()
    {
        _battleAttackBgEffect.Object.SetActive(false);
        _finishBgEffect.Object.SetActive(false);
        ShowStage(1);
    }

    void TriggerEnemyDamageAction(bool isIn)
    {
        foreach (var enemy in _activeEnemies) enemy.SetMotionDamage(isIn);
    }

    /// <summary>A supporter's damage is shown at the first hit, the main hero's at the explosion.</summary>
    void TriggerEnemyEffectAciton(CharaPosition position, int damage, EventEffectType type)
    {
        if (_cancellationToken.IsCancellationRequested) return;
        if (type != EventEffectType.None) LandBlow(position);
        ActionStriker(position);
        if (type == EventEffectType.Explosion)
        {
            _activeMainEnemey.PlayEffectAnimation(type);
            FuncTaskPlayDamage(damage, true, _cancellationToken).Forget("damage");
            TaskEnemiesDamageResult(_cancellationToken).Forget("explosion");
        }
        if (type != EventEffectType.Hit01) return;
        TaskPlayHitEffect(_cancellationToken).Forget("hit");
        if (position == CharaPosition.Chara1 || _isDamageLock) return;
        _isDamageLock = true;
        FuncTaskPlayDamage(damage, false, _cancellationToken).Forget("damage");
    }

    /// <summary>Is told whose damage comes next.</summary>
    public Action<CharaPosition> ActionStriker { get; set; } = null!;

    public SKColor ColourOf(CChara hero) => _blow.ColourOf((int)hero);
    public SKColor ColourAt(CharaPosition position) => _blow.ColourOf(HeroAt(position));

    int HeroAt(CharaPosition position) => (int)_ingameChaostone.GetChaostoneDatas(position)[0].ChaostoneModel.CharaModel.Chara;

    /// <summary>While they gain, the heroes strike at the waiting enemy. Those who strike together land one blow.</summary>
    void TriggerTrial(CharaPosition position)
    {
        if (!_enemyMenace.Strike()) return;
        LeanIn(_enemyMenace.Middle, BlowSeconds);
        _blow.Land(_enemyMenace.Middle, HeroAt(position), [.. _activePlayers.Select(static player => player.Figure), _enemyMenace.Figure], []);
    }

    /// <summary>Before the battle, the enemy shows what it can do.</summary>
    void SufferBlow()
    {
        foreach (var player in _activePlayers) player.Flinch(Object.Token).Forget("flinch");
        LeanIn(_activeMainPlayer.GetOriginPosition() + MiddleOfHeroes, BlowSeconds);
        _blow.Suffer(_activeMainPlayer.GetOriginPosition() + MiddleOfHeroes, [.. _activePlayers.Select(static player => player.Figure), _enemyMenace.Figure]);
    }

    void LeanIn(Vector2 place, double seconds) =>
        _lens.LeanIn((place * _tupleOrigin.Scale + _tupleOrigin.Position) * _blow.Transform.LocalScale.X, seconds);

    void LandBlow(CharaPosition position)
    {
        StandardBattleIngameCharaSpineEnemy[] struck = _isMainEnemyOnly ? [_activeMainEnemey] : _activeEnemies;
        _blow.Land(_activeMainEnemey.GetOriginPosition() + _activeMainEnemey.Offset + _activeMainEnemey.Stance + MiddleOfEnemy, HeroAt(position),
            [.. _activePlayers.Concat<StandardBattleIngameCharaSpineBase>(_activeEnemies).Select(static actor => actor.Figure)],
            Array.ConvertAll(struck, static enemy => enemy.Figure));
    }

    async Task TaskPlayHitEffect(CancellationToken token)
    {
        foreach (var enemy in _isMainEnemyOnly ? [_activeMainEnemey] : _activeEnemies)
        {
            enemy.PlayEffectAnimation(EventEffectType.Hit01);
            await Frames.Delay(.01, token);
        }
    }

    async Task TaskEnemiesDamageResult(CancellationToken token)
    {
        await Frames.Delay(.1, token);
        if (_isWin) _attackChangeLayers.RemoveAll(static actor => actor is StandardBattleIngameCharaSpineEnemy);
        foreach (var enemy in _activeEnemies) enemy.SetHiddenTypeResult(token).Forget("thrown back");
    }
}
