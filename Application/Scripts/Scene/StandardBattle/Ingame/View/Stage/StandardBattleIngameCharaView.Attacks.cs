using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    const double SPECIALATTACKE_ZOOM_TIME = .3;

    PelsoBattleAttackStagingUitlity.AttackStaging? _staging;
    bool _isMainEnemyOnly, _isDamageLock, _isFallen;

    /// <summary>Of the attacks that run; for what their events set going.</summary>
    CancellationToken _cancellationToken;

    public async Task TaskPlayStangingAttack(CancellationToken token)
    {
        _cancellationToken = token;
        foreach (var player in Supporters)
        {
            _isDamageLock = false;
            Activate(player, token);
            await player.TaskPlayStangingAttack(MainPlayer.Home, token);
            await player.TaskPlayStangingAttackBack(() => ActionChaostoneActivation(player.Position, false), token);
        }
    }

    public async Task TaskPlayStangingSpecialAttackPrepare(CancellationToken token)
    {
        Activate(MainPlayer, token);
        await MainPlayer.TaskPlayStagingSpecialAttackPrepare(SetFinishBackground, token);
        await TaskZoom(new(-400, 85), new(70), SPECIALATTACKE_ZOOM_TIME, token);
    }

    public async Task TaskPlayStangingSpecialAttack(CChara mainChara, CancellationToken token)
    {
        (_cancellationToken, _staging) = (token, PelsoBattleAttackStagingUitlity.GetAttackStagingData(mainChara));
        _battleAttackBgEffect.SetCancellationToken(token);
        _battleAttackBgEffect.ActionBgFrontAlpha = ShowStage;
        _battleAttackBgEffect.Play();
        await MainPlayer.TaskPlayStagingSpecialAttack(() => _finishBgEffect.Object.SetActive(false), token);
        ActionChaostoneActivation(CharaPosition.Chara1, false);
        await Frames.Until(() => _activeEnemies[0].IsExplosionEnd, token);
        await Frames.Delay(1, token);
        HideBackgrounds();
    }

    void Activate(StandardBattleIngameCharaSpinePlayer player, CancellationToken token)
    {
        ActionChaostoneActivation(player.Position, true);
        ActionChaostoneAdvantageGain(player.Position, token);
    }

    void SetFinishBackground()
    {
        _isMainEnemyOnly = true;
        _finishBgEffect.Play();
        ShowStage(0);
    }

    /// <summary>Before the backgrounds of the finish, only the main hero and the main enemy are seen.</summary>
    void ShowStage(float alpha)
    {
        ActionBgFrontAlpha(alpha);
        foreach (var player in Supporters) player.SetAlpha(alpha);
        foreach (var enemy in _activeEnemies.Skip(1)) enemy.SetAlpha(_isFallen ? 0 : alpha);
    }

    void HideBackgrounds()
    {
        _battleAttackBgEffect.Object.SetActive(false);
        _finishBgEffect.Object.SetActive(false);
        ShowStage(1);
    }

    void OnAttackEvent(StandardBattleIngameCharaSpinePlayer attacker, AttackCue.Kind cue)
    {
        if (_cancellationToken.IsCancellationRequested) return;
        switch (cue)
        {
            case AttackCue.Kind.DamageIn or AttackCue.Kind.DamageOut:
                foreach (var enemy in _activeEnemies) enemy.SetMotionDamage(cue == AttackCue.Kind.DamageIn);
                break;
            case AttackCue.Kind.Hit01:
                TaskPlayHitEffect(_cancellationToken).Forget("hit");
                if (attacker == MainPlayer || _isDamageLock) break;
                _isDamageLock = true;
                ActionPlayDamage(_ingameChaostone.GetChaostoneDamageTotal(attacker.Position), false);
                break;
            case AttackCue.Kind.Explosion:
                _activeEnemies[0].PlayExplosion();
                ActionPlayDamage(_ingameChaostone.GetChaostoneDamageTotal(attacker.Position), true);
                TaskEnemiesDamageResult(_cancellationToken).Forget("explosion");
                break;
            case AttackCue.Kind.ZoomIn or AttackCue.Kind.ZoomOut when _staging != null:
                StagingMoves.Zoom(_spineParent, cue == AttackCue.Kind.ZoomIn ? _staging.ZoomIn : _staging.ZoomOut, _tupleOrigin, ActionBackgroundZoom,
                    _cancellationToken).Forget("zoom");
                break;
        }
    }

    async Task TaskPlayHitEffect(CancellationToken token)
    {
        foreach (var enemy in _activeEnemies.Take(_isMainEnemyOnly ? 1 : _activeEnemies.Length))
        {
            enemy.PlayHit();
            await Frames.Delay(.01, token);
        }
    }

    async Task TaskEnemiesDamageResult(CancellationToken token)
    {
        await Frames.Delay(.1, token);
        _isFallen = _isWin;
        foreach (var enemy in _activeEnemies) enemy.SetHiddenTypeResult();
    }
}
