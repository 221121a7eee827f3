using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The fight that is always won: the hero runs in, attacks once, and cheers.</summary>
public sealed class ResearchBattleSpineView : Component
{
    const int WinVoice = 64;
    const double WinSeconds = 3, EnemiesLastSeconds = .1;

    [Field] Figure skeletonAnimation = null!;
    [Field] ResearchBattleSpineEnemyEffectView enemyEffectView = null!;
    [Field] ResearchBattleSpineEnemyView[] _enemeys = null!;
    [Field] float moveTime, startPoistion;
    readonly Cancellation _zoom = new();
    List<ResearchBattleSpineEnemyView> _activeEnemeys = [];
    ResearchBattleTorixSpineData _spineData = null!;
    Vector2 skeletonOriginalVector2;

    /// <summary>Done when the pause is over.</summary>
    public Func<ProgressStatus, CancellationToken, Task> ActionProgress { get; set; } = null!;
    public Action<CancellationToken> ActionAttackBgEffectPlay { get; set; } = null!;
    public Action<(Vector2, Vector2), bool>? ActionBackgroundZoom { get; set; }

    Vector2 DashStart => skeletonOriginalVector2 + new Vector2(startPoistion, 0);

    /// <summary>Enemies for whom there is no place stay away.</summary>
    public void SetStagingData(ResearchBattleTorixSpineData data)
    {
        (_spineData, skeletonAnimation.Rig) = (data, data.TorixSkeletonDataAsset);
        foreach (var (enemy, rig) in _enemeys.Zip(data.EneySkeletonDataAssets)) enemy.SetSkeletonDataAsset(rig);
        _activeEnemeys = [.. _enemeys.Take(data.EneySkeletonDataAssets.Count)];
    }

    public async Task TaskPlaySpineStaging(CChara chara, ResearchBattleAnimParameter parameter, CancellationToken skip)
    {
        skeletonAnimation.Play(BattleMotion.Dash, true);
        await StagingMoves.Dash(skeletonAnimation.Transform, DashStart, skeletonOriginalVector2, moveTime, skip);
        skeletonAnimation.Play(BattleMotion.Idle, true);
        await ActionProgress(ProgressStatus.StartCutin, skip);
        await ActionProgress(ProgressStatus.WaitNext, skip);
        await TaskAttack(chara, parameter, skip);
        SoundManager.PlayVoice01Type01((int)chara, WinVoice, null);
        var win = skeletonAnimation.Play(BattleMotion.Win, false)!;
        await Frames.While(() => win.Time < WinSeconds, skip);
    }

    protected override void OnCreated()
    {
        skeletonOriginalVector2 = StagingMoves.PoseOf(skeletonAnimation.Transform).Position;
        skeletonAnimation.Transform.LocalPosition = new(DashStart, 0);
    }

    Task TaskAttack(CChara chara, ResearchBattleAnimParameter parameter, CancellationToken skip)
    {
        var (rest, zooms) = (StagingMoves.PoseOf(Transform), _spineData.AttackStaging);
        SoundManager.PlayVoice01Type02((int)chara, parameter.AttackVoice, null);
        var attack = skeletonAnimation.Play(BattleMotion.AttackSp, false)!;
        attack.Passed += (_, passed) =>
        {
            if (!skip.IsCancellationRequested) SpineAttackEvent(AttackCue.Of(passed.Name));
        };
        ActionAttackBgEffectPlay(skip);
        return Frames.Until(() => attack.Progress >= 1, skip);

        void SpineAttackEvent(AttackCue cue)
        {
            switch (cue.Asks)
            {
                case AttackCue.Kind.Sound: cue.PlaySound(chara); break;
                case AttackCue.Kind.Hit01: enemyEffectView.PlayEffectHit(); break;
                case AttackCue.Kind.Explosion: TaskEnemiesDamageResult(parameter.IsExplosion, skip).Forget("last blow"); break;
                case AttackCue.Kind.ZoomIn: TaskZoom(zooms.ZoomIn, rest, skip).Forget("zoom"); break;
                case AttackCue.Kind.ZoomOut: TaskZoom(zooms.ZoomOut, rest, skip).Forget("zoom"); break;
                case AttackCue.Kind.DamageIn: _activeEnemeys.ForEach(static enemy => enemy.MotionDamageIn()); break;
                case AttackCue.Kind.DamageOut: _activeEnemeys.ForEach(static enemy => enemy.MotionDamageOut()); break;
            }
        }
    }

    /// <summary>A zoom that is still running gives way, and the background goes on from where that one has brought it.</summary>
    Task TaskZoom(PelsoBattleAttackStagingUitlity.AttackStaging.Data steps, (Vector2 Position, Vector2 Scale) rest, CancellationToken skip)
    {
        if (!steps.IsLeft) return Task.CompletedTask;
        _zoom.CreateCancellationTokenSource(skip);
        return StagingMoves.Zoom(Transform, steps, rest, (_, _) =>
        {
            var (position, scale) = StagingMoves.PoseOf(Transform);
            ActionBackgroundZoom?.Invoke((position - rest.Position, scale / rest.Scale - Vector2.One), false);
        }, _zoom.Token);
    }

    async Task TaskEnemiesDamageResult(bool isExplosion, CancellationToken skip)
    {
        if (isExplosion) enemyEffectView.PlayEffectExplosion();
        else enemyEffectView.PlayEffectHit();
        await Frames.Delay(EnemiesLastSeconds, skip);
        _activeEnemeys.ForEach(static enemy => enemy.Hidden());
    }
}
